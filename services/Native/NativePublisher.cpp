/*
 * Gives the game the classes with which it starts the publisher's services, reports ads and
 * events, makes invitation links and shows news. Start parameters are forms that are filled in and
 * then ignored, while calls with an effect go to the shared publisher, to the attribution object
 * or to the showcase. Replies that a real service would send later are given during the call
 * itself, except the end of a showcase, which is left to its presenter. The user id set through
 * the publisher's part is what the attribution part asks for.
 */
#include "services/DictionaryExtension.h"
#include "services/LocalPartners.h"
#include "services/Native/Native.h"
#include "services/Native/NativeRecords.h"
#include "services/Showcase.h"

using Native::Form;
using Native::Values;

/// A record that begins with a text. Nothing reads it, as no real service is started here.
static void DefineParameters(const std::string& name, const Values& setters) {
    // The name and the setters are captured by value, as the closure is called long after this
    // function has returned. Each init makes a new form that starts from the same defaults; the
    // text passed to it is dropped.
    Java::Define(
        KVODClass(name),
        {{{"init", [name, setters](const std::string&) { return std::make_shared<Form>(KVODClass(name), setters); }}}});
}

static void DefineStart() {
    // Each platform is a static field whose record knows only its own name, so the class has
    // fields but no methods.
    Values platforms;
    for (const char* name : {"AMAZON", "ANDROID", "HUAWEI", "SAMSUNG", "FACEBOOK_CLOUD", "RSTORE", "ONESTORE"})
        platforms[name] = Native::MakeFacts(KVODClass("KVODPlatform"), {{"name", name}});
    Java::Define(KVODClass("KVODPlatform"), {{}, platforms});
    // This init takes three arguments, so DefineParameters, whose init takes a single text, can't
    // be used for it.
    Java::Define(KVODClass("KVODerviceParams"),
                 {{{"init", [](const std::string&, const std::string&, const Java::Object&) {
                        return std::make_shared<Form>(KVODClass("KVODerviceParams"),
                                                      Values{{"setDebuggable", false},
                                                             {"setTestDevice", false},
                                                             {"setCrashReportEnabled", false},
                                                             {"setPushIcon", ""},
                                                             {"setPushIconLarge", ""},
                                                             {"setDeferredPushStart", false},
                                                             {"setClearNotificationTrayEnabled", true},
                                                             {"setBillingSubstitution", ""},
                                                             {"setUserAnonymizationEnabled", false},
                                                             {"setAutomaticPaymentTracking", true},
                                                             {"setBillingVersionAtFirstRun", 1}});
                    }}}});
    DefineParameters("KVODAppsFlyerParams", {{"setAppInviteOneLink", ""},
                                             {"setDebuggable", false},
                                             {"setForwardMetricsEnabled", false},
                                             {"setForwardPaymentsEnabled", false},
                                             {"setUseDeviceIdAsUserId", false},
                                             {"setWaitForCustomerUserIdEnabled", false},
                                             {"setUnifiedDeepLinkingEnabled", false},
                                             {"setWaitForTCF", 0}});
    // No setters are listed for these two, so their forms start without any values.
    DefineParameters("KVODFacebookAuthParams", {});
    DefineParameters("KVODGooglePlayGamesParams", {});
}

void Native::DefinePublisher(const std::shared_ptr<LocalPublisher>& publisher) {
    DefineStart();
    const std::string className = KVODClass("KVODervice");
    // The check replies before it returns, always with status 1 and the same text.
    const auto check = [](const Java::Object& proxy) {
        Java::CallBack(proxy, "accept",
                       {MakeFacts(KVODClass("KVODIntegrationCheckResult"),
                                  {{"getStatus", 1}, {"getResult", "The stand-ins of this machine answer."}})});
    };
    // One instance is made here and shared, so every getInstance returns the same object.
    const auto service = std::make_shared<Java::Instance>(className, Java::MethodTable{{"checkIntegration", check}});
    // The four arguments of service, among them the parameters built above, are ignored; the call
    // only starts the publisher.
    Java::Define(className, {{{"getInstance", [service] { return service; }},
                              {"service", [publisher](const Java::Object&, const Java::Object&, const Java::Object&,
                                                      const Java::Object&) { publisher->Start(); }}}});
    DefineSingle(KVODClass("KVODUsers"),
                 {{"setUserId", [publisher](const std::string& userId) { publisher->SetUserId(userId); }}});
    // The facts about an ad arrive as JSON text and are parsed before the publisher notes them.
    Java::Define(KVODClass("IronSourceUtils"),
                 {{{"onAdLoaded", [publisher](const std::string& json) { publisher->NoteAd(ParseJson(json)); }}}});
}

static Java::Object MakeLinkGenerator() {
    // Of these values only the customer id of the referrer and the brand domain get into the link;
    // the rest are accepted so that the game can set them.
    const auto generator = std::make_shared<Form>(KVODClass("KVODAppsFlyerLinkGenerator"),
                                                  Values{{"setDeeplinkPath", ""},
                                                         {"setBaseDeeplink", ""},
                                                         {"setChannel", ""},
                                                         {"setCampaign", ""},
                                                         {"setReferrerName", ""},
                                                         {"setReferrerImageURL", ""},
                                                         {"setReferrerCustomerId", ""},
                                                         {"setReferrerUID", ""},
                                                         {"setBrandDomain", ""},
                                                         {"addParameters", std::make_shared<Native::Map>()}});
    // The closure is stored in the generator itself, so it holds a bare pointer: a shared one
    // would form a cycle and the generator would never be freed. The pointer is valid as long as
    // the generator lives. The values are read when the link is asked for, so setters called until
    // then count.
    generator->Methods.emplace(
        "generateLink", [form = generator.get()](const Java::Object&, const Java::Object& proxy) {
            Java::CallBack(proxy, "onResponse",
                           {LocalAttribution::InviteLink(form->Get<std::string>("setReferrerCustomerId"),
                                                         form->Get<std::string>("setBrandDomain"))});
        });
    return generator;
}

void Native::DefineAttribution(const std::shared_ptr<LocalAttribution>& attribution,
                               const std::shared_ptr<LocalPublisher>& publisher) {
    // The listener isn't stored: it gets the conversion data once, as JSON, while it is being set.
    const auto listen = [](const Java::Object& listener) {
        Java::CallBack(listener, "onConversionDataSuccess",
                       {DictionaryExtension::ToJson(LocalAttribution::ConversionData())});
    };
    // The parameters come as JSON text and are parsed here, so the attribution object gets a value
    // and not a string.
    const auto send = [attribution](const std::string& name, const std::string& json) {
        attribution->TrackEvent(name, ParseJson(json));
    };
    // The user id is asked of the publisher at each call and not copied here, since the game may
    // set it after this definition.
    const auto tracker = std::make_shared<Java::Instance>(
        KVODClass("KVODAppsFlyer"),
        Java::MethodTable{{"setConversionListener", listen}, {"sendEvent", send}, {"getCustomerUserId", [publisher] {
                                                                                       return publisher->UserId();
                                                                                   }}});
    // The tracker is made once and shared by all calls of getAppsFlyer.
    DefineSingle(KVODClass("KVODAnalytics"), {{"getAppsFlyer", [tracker] { return tracker; }}});
    // Each call makes a new generator, so the settings of one link don't leak into the next. The
    // argument is ignored.
    Java::Define(KVODClass("KVODAppsFlyerLinkGenerator"),
                 {{{"generateInviteUrl", [](const Java::Object&) { return MakeLinkGenerator(); }}}});
}

void Native::DefineShowcase() {
    // Both closures below share this one slot, which is why it is a pointer to an object: what
    // setShowListener stores, showContent sees. A later listener replaces the earlier one.
    const auto listener = std::make_shared<Java::Object>();
    // showContent copies the listener when the show begins, so the one set at that moment hears of
    // the end, even if another is set meanwhile.
    DefineSingle(KVODClass("KVODShowcase"),
                 {// There is never anything new.
                  {"setNewContentListener", [](const Java::Object&) {}},
                  {"setShowListener", [listener](const Java::Object& proxy) { *listener = proxy; }},
                  {"showContent", [listener] {
                       LocalShowcase::Present([proxy = *listener] { Java::CallBack(proxy, "onShowFinished"); });
                   }}});
}
