/*
 * Answers the game's questions about the privacy agreement and about consent to advertising. Calls
 * from the bridges arrive as closures that share the local agreement or consent object, and
 * answers go back through methods of the Java objects passed in. The agreement is answered at
 * once, during the call, while news about consent travels through events to which listeners are
 * attached.
 */
#include "services/LocalConsent.h"
#include "services/LocalGdpr.h"
#include "services/Native/Native.h"
#include "services/Native/NativeRecords.h"

void Native::DefineAgreement(const std::shared_ptr<LocalGdpr>& agreement) {
    const auto ask = [agreement](const Java::Object&, const Java::Object& answer) {
        static constexpr std::array names{"NONE", "INITIAL", "VERSION_UPDATE", "PUBLISHER_UPDATE"};
        // The number of the reason is an index into the names, so their order must match that of
        // the enumeration: 2 gives "VERSION_UPDATE". A number above 3 makes at() throw.
        const char* reason = names.at(static_cast<std::size_t>(agreement->ReasonToAsk()));
        const Java::Object law = MakeFacts(KVODClass("KVODGDPR$Regulation"), {{"name", "GDPR"}});
        Java::CallBack(answer, "accept",
                       {MakeFacts(KVODClass("KVODGDPR$ShowReason"), {{"name", reason}}),
                        MakeFacts(KVODClass("KVODGDPRAgreement"), {{"getVersion", std::int64_t{1}},
                                                                   {"getDate", std::int64_t{0}},
                                                                   {"getPublisher", "Halvoria"},
                                                                   {"getRegulation", law}})});
    };
    // Of an accepted agreement only the choice about advertising is passed on; the agreement
    // object itself is ignored.
    DefineSingle(KVODClass("KVODGDPR"), {{"setDelegate", [](const Java::Object&) {}},
                                         {"setup", [](const Java::Object&, const std::string&, const std::string&) {}},
                                         {"shouldShowAgreement", ask},
                                         {"onAgreementAccepted", [agreement](const Java::Object&, bool advertising) {
                                              agreement->Accept(advertising);
                                          }}});
}

/// All listeners get the events of the notice; a second subscription tells them about each new answer.
static void Subscribe(LocalConsent& consent, const Java::Object& listener) {
    // The listener is copied into the handler, which runs long after this call. Nothing is cleared
    // first, so subscriptions add up. The method name is kept as a bare pointer, so it must be a
    // literal.
    const auto tell = [&](Event<>& event, const char* method) {
        event.Add(&consent.Life, [listener, method] { Java::CallBack(listener, method, {Java::Object()}); });
    };
    tell(consent.OnReady, "ready");
    tell(consent.OnConsentChanged, "consentChanged");
    tell(consent.OnShowNotice, "showNotice");
    tell(consent.OnHideNotice, "hideNotice");
    tell(consent.OnShowPreferences, "showPreferences");
    tell(consent.OnHidePreferences, "hidePreferences");
}

void Native::DefineConsent(const std::shared_ptr<LocalConsent>& consent) {
    const std::string className = KVODClass("didomi.KVODDidomi");
    // The pages are plain texts, as showPreferences below takes a string.
    Java::Define(className + "$Views", {{},
                                        {{"PURPOSES", "PURPOSES"},
                                         {"SENSITIVE_PERSONAL_INFORMATION", "SENSITIVE_PERSONAL_INFORMATION"},
                                         {"VENDORS", "VENDORS"}}});
    Java::Define("io.didomi.sdk.DidomiInitializeParameters",
                 {{{Java::Class::Constructor,
                    [](const std::string&, const Text&, const Text&, const Text&, bool, const Text&, const std::string&,
                       const Text&, bool) { return MakeFacts("io.didomi.sdk.DidomiInitializeParameters", {}); }}}});

    const auto setListener = [consent](const Java::Object& listener) {
        // Unlike the subscriptions above, this listener is a single one: a new one replaces the
        // old, and null only removes it.
        consent->OnReceiveConsentStatus.Clear();
        if (!listener) return;
        consent->OnReceiveConsentStatus.Add(&consent->Life,
                                            [listener] { Java::CallBack(listener, "onReceiveConsentStatus"); });
    };
    // Both questions about advertising get the same answer, since the consent object keeps no
    // separate one for personalized advertising here. The closures own a share of it, so it lives
    // as long as they do.
    DefineSingle(
        className,
        {{"setOnDidomiListener", setListener},
         {"addEventListener", [consent](const Java::Object& listener) { Subscribe(*consent, listener); }},
         // Here every service gets the answer, from the start.
         {"enableFirebaseConsentSetting", [](bool) {}},
         {"isConsentRequired", [consent] { return consent->IsConsentRequired(); }},
         {"hasAcceptedAdvertising", [consent] { return consent->HasAcceptedAdvertising(); }},
         {"hasAcceptedPersonalizedAdvertising", [consent] { return consent->HasAcceptedAdvertising(); }},
         {"setup", [consent](const Java::Object&, const Java::Object&) { consent->Setup(); }},
         {"showNotice", [consent](const Java::Object&) { consent->ShowNotice(); }},
         // There is only one page for everything.
         {"showPreferences", [consent](const Java::Object&, const std::string&) { consent->ShowPreferences(); }}});
}
