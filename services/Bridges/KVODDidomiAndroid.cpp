/*
 * Connects the game to the Java consent module in both directions. Calls such as Setup and
 * ShowNotice go straight to the module instance that is fetched once at construction, while events
 * come back through proxies. The proxy of an event listener calls one of the On methods of
 * KVODDidomiEventListener, and that method uses Raise to fire the matching event on the main
 * thread. SetDelegate has a separate proxy for the consent status, which makes the same move to
 * the main thread. AddEventListener keeps its list under a lock, so adding the same listener again
 * does nothing.
 */
#include "services/Bridges/KVODDidomiAndroid.h"

#include "services/Bridges/KVODHelper.h"
#include "services/Java/Packages.h"
#include "services/KVODDoOnMainThread.h"

#include <algorithm>

// The event comes as a pointer to a member, so one function serves all the On methods. The job
// holds a Ref to the listener and copies of the arguments, because it may run after this call has
// returned, and it tests the Ref before it touches the event.
template <class... Args>
void KVODDidomiEventListener::Raise(::Event<Args...> KVODDidomiEventListener::* event, Args... args) {
    KVODDoOnMainThread::Execute([self = Ref(this), event, args...] {
        if (self) ((*self).*event)(args...);
    });
}
void KVODDidomiEventListener::OnConsentChanged() {
    Raise(&KVODDidomiEventListener::ConsentChanged);
}
void KVODDidomiEventListener::OnError(std::string message) {
    // Args is deduced from the event and from the arguments alike, so both must name the same
    // type, here std::string. A plain text literal in place of the message wouldn't compile.
    Raise(&KVODDidomiEventListener::Error, std::move(message));
}
void KVODDidomiEventListener::OnReady() {
    Raise(&KVODDidomiEventListener::Ready);
}
void KVODDidomiEventListener::OnHideNotice() {
    Raise(&KVODDidomiEventListener::HideNotice);
}
void KVODDidomiEventListener::OnShowNotice() {
    Raise(&KVODDidomiEventListener::ShowNotice);
}
void KVODDidomiEventListener::OnHidePreferences() {
    Raise(&KVODDidomiEventListener::HidePreferences);
}
void KVODDidomiEventListener::OnShowPreferences() {
    Raise(&KVODDidomiEventListener::ShowPreferences);
}

KVODDidomiAndroid::KVODDidomiAndroid()
    : _nativeInstance(Java::CallStatic<Java::Object>(KVODClass("didomi.KVODDidomi"), "getInstance")) {}

void KVODDidomiAndroid::SetDelegate(Delegate<IDelegate> delegate) {
    // Captures the delegate rather than the pointer it gives now. Get is asked again inside the
    // job, and a null answer there drops the call.
    const auto onReceiveConsentStatus = [delegate] {
        KVODDoOnMainThread::Execute([delegate] {
            if (IDelegate* listener = delegate.Get()) listener->OnReceiveConsentStatus();
        });
    };
    // Without a delegate the module is given a null listener in place of a proxy.
    Java::Call(_nativeInstance, "setOnDidomiListener",
               delegate.Get() ? Java::MakeProxy(KVODClass("didomi.KVODDidomiListener"),
                                                {{"onReceiveConsentStatus", onReceiveConsentStatus}})
                              : Java::Object());
}

void KVODDidomiAndroid::EnableFirebaseConsentSetting(bool isEnabled) {
    Java::Call(_nativeInstance, "enableFirebaseConsentSetting", isEnabled);
}
bool KVODDidomiAndroid::IsConsentRequired() const {
    // The consent questions go to the module on each call and nothing is cached here, so the
    // answer may differ from one call to the next.
    return Java::Call<bool>(_nativeInstance, "isConsentRequired");
}
bool KVODDidomiAndroid::HasAcceptedAdvertising() const {
    return Java::Call<bool>(_nativeInstance, "hasAcceptedAdvertising");
}
bool KVODDidomiAndroid::HasAcceptedPersonalizedAdvertising() const {
    return Java::Call<bool>(_nativeInstance, "hasAcceptedPersonalizedAdvertising");
}

/// The module calls each method with an event; only that of an error has content.
static Java::Object MakeListenerProxy(const Ref<KVODDidomiEventListener>& listener) {
    // Makes the handlers for events without content: they ignore the event object and call the
    // given On method. The inner lambda takes copies of the listener and the method, since it
    // lives on in the proxy after this function has returned.
    const auto tell = [listener](void (KVODDidomiEventListener::*method)()) {
        return [listener, method](const Java::Object&) {
            if (listener) ((*listener).*method)();
        };
    };
    // Both the event and its message may be null. Either case gives an empty text, and the error
    // is still raised.
    const auto error = [listener](const Java::Object& event) {
        using Text = std::optional<std::string>;
        const Text message = event ? Java::Call<Text>(event, "getErrorMessage") : Text();
        if (listener) listener->OnError(message.value_or(""));
    };
    // The keys are names of methods in the Java interface, and the seven here lead to the game.
    // The names added afterwards get empty handlers, so that they have an entry too. Because
    // emplace leaves an existing entry alone, a name in both lists would keep its real handler.
    const Java::Object proxy =
        Java::MakeProxy("io.didomi.sdk.functionalinterfaces.DidomiEventListener",
                        {{"consentChanged", tell(&KVODDidomiEventListener::OnConsentChanged)},
                         {"error", error},
                         {"hideNotice", tell(&KVODDidomiEventListener::OnHideNotice)},
                         {"ready", tell(&KVODDidomiEventListener::OnReady)},
                         {"showNotice", tell(&KVODDidomiEventListener::OnShowNotice)},
                         {"hidePreferences", tell(&KVODDidomiEventListener::OnHidePreferences)},
                         {"showPreferences", tell(&KVODDidomiEventListener::OnShowPreferences)}});
    // The game ignores the single taps.
    for (const char* method : {"noticeClickAgree",
                               "noticeClickDisagree",
                               "noticeClickMoreInfo",
                               "noticeClickViewVendors",
                               "noticeClickPrivacyPolicy",
                               "noticeClickViewSPIPurposes",
                               "preferencesClickAgreeToAll",
                               "preferencesClickDisagreeToAll",
                               "preferencesClickViewPurposes",
                               "preferencesClickAgreeToAllPurposes",
                               "preferencesClickDisagreeToAllPurposes",
                               "preferencesClickResetAllPurposes",
                               "preferencesClickPurposeAgree",
                               "preferencesClickPurposeDisagree",
                               "preferencesClickCategoryAgree",
                               "preferencesClickCategoryDisagree",
                               "preferencesClickViewSPIPurposes",
                               "preferencesClickViewVendors",
                               "preferencesClickSaveChoices",
                               "preferencesClickSPIPurposeAgree",
                               "preferencesClickSPIPurposeDisagree",
                               "preferencesClickSPICategoryAgree",
                               "preferencesClickSPICategoryDisagree",
                               "preferencesClickSPIPurposeSaveChoices",
                               "preferencesClickAgreeToAllVendors",
                               "preferencesClickDisagreeToAllVendors",
                               "preferencesClickVendorAgree",
                               "preferencesClickVendorDisagree",
                               "preferencesClickVendorSaveChoices",
                               "syncDone",
                               "syncError",
                               "languageUpdated",
                               "languageUpdateFailed",
                               "syncReady"})
        proxy->Methods.emplace(method, [](const Java::Object&) {});
    return proxy;
}

void KVODDidomiAndroid::AddEventListener(KVODDidomiEventListener* listener) {
    if (!listener) return;
    // Held over the check, the insertion and the Java call, so two threads that add the same
    // listener at once can't both pass the check.
    std::lock_guard lock(_lock);
    // A second registration would give the listener a second proxy, and each of its events would
    // then be raised twice.
    if (std::ranges::count(_listeners, listener)) return;
    _listeners.emplace_back(listener);
    Java::Call(_nativeInstance, "addEventListener", MakeListenerProxy(listener));
}

static Java::Value ToText(const std::optional<std::string>& text) {
    // An absent text becomes an empty Java::Value, which keeps it apart from a text that is
    // present but has no characters.
    return text ? Java::Value(*text) : Java::Value();
}

void KVODDidomiAndroid::Setup(const KVODDidomiInitializeParameters& parameters) {
    // The arguments are matched by position with the Java constructor. Several neighbours have the
    // same type, so two swapped ones would still compile and only show up as a wrong
    // configuration.
    const Java::Object native =
        Java::New("io.didomi.sdk.DidomiInitializeParameters", parameters.ApiKey,
                  ToText(parameters.LocalConfigurationPath), ToText(parameters.RemoteConfigurationUrl),
                  ToText(parameters.ProviderId), parameters.DisableDidomiRemoteConfig, ToText(parameters.LanguageCode),
                  parameters.NoticeId, ToText(parameters.TvNoticeId), parameters.AndroidTvEnabled);
    // The activity is asked for at each call and not stored, since Android may destroy it and
    // create another while the app runs.
    Java::Call(_nativeInstance, "setup", KVODHelper::getCurrentActivity(), native);
}

void KVODDidomiAndroid::ShowNotice() {
    Java::Call(_nativeInstance, "showNotice", KVODHelper::getCurrentActivity());
}

void KVODDidomiAndroid::ShowPreferences(Views view) {
    // Whatever isn't one of the two named views falls through to PURPOSES, so a constant added to
    // Views opens that page until it gets a case here. For example, Views::Vendors gives
    // "VENDORS".
    const char* name = view == Views::Vendors                        ? "VENDORS"
                       : view == Views::SensitivePersonalInformation ? "SENSITIVE_PERSONAL_INFORMATION"
                                                                     : "PURPOSES";
    // The second argument is a constant of a nested Java enum. Java joins the names of the outer
    // and the nested class with "$" at run time, so a dot wouldn't find it.
    Java::Call(_nativeInstance, "showPreferences", KVODHelper::getCurrentActivity(),
               Java::GetStatic(KVODClass("didomi.KVODDidomi$Views"), name));
}
