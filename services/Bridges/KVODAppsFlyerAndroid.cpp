/*
 * Connects the game to the Java side of the AppsFlyer install tracker. Events and attribution data
 * cross the border as JSON text, while invite links are built by a separate Java generator.
 * Answers from Java are handed to the main thread before they reach the delegate or complete a
 * task. Java classes and methods are named by strings, so the compiler can't notice when a name no
 * longer matches.
 */
#include "services/Bridges/KVODAppsFlyerAndroid.h"

#include "engine/Core/Log.h"
#include "services/Bridges/KVODHelper.h"
#include "services/DictionaryExtension.h"
#include "services/Java/Packages.h"
#include "services/KVODDoOnMainThread.h"

using Attribution = InstallAttribution::Parameters;

KVODAppsFlyerAndroid::KVODAppsFlyerAndroid()
    : _native(Java::Call<Java::Object>(Java::CallStatic<Java::Object>(KVODClass("KVODAnalytics"), "getInstance"),
                                       "getAppsFlyer")) {}

/// The link that led the player here is given as JSON. It comes from outside, so it isn't trusted.
static Java::Method Tell(Delegate<IKVODAppsFlyerDelegate> delegate,
                         void (IKVODAppsFlyerDelegate::*method)(Attribution info)) {
    // Parsing happens in the Java callback itself; only the finished parameters go on to the main
    // thread.
    return [delegate, method](const std::optional<std::string>& json) {
        // Null or empty text is dropped silently, without the warning below.
        if (!json || json->empty()) return;
        Attribution info;
        try {
            info = DictionaryExtension::FromJson(*json);
        } catch (const Error&) {
            // The warning leaves out the received text, and the delegate isn't called.
            return Log::Warning("KVOD", "what the install tracker tells is no JSON object");
        }
        // The delegate is looked up only when the main thread runs this, because the listener may
        // be gone by then.
        KVODDoOnMainThread::Execute([delegate, method, info] {
            if (IKVODAppsFlyerDelegate* listener = delegate.Get()) (listener->*method)(info);
        });
    };
}

void KVODAppsFlyerAndroid::SetDelegate(Delegate<IKVODAppsFlyerDelegate> delegate) {
    // Both failure calls are answered by doing nothing, so the delegate hears only of successes.
    const auto ignore = [](const Java::Args&) {};
    Java::Call(
        _native, "setConversionListener",
        Java::MakeProxy(KVODClass("KVODAppsFlyer$KVODAppsFlyerConversionListener"),
                        {{"onConversionDataSuccess", Tell(delegate, &IKVODAppsFlyerDelegate::OnConversionDataSuccess)},
                         {"onAppOpenAttribution", Tell(delegate, &IKVODAppsFlyerDelegate::OnAppOpenAttribution)},
                         {"onConversionDataFail", ignore},
                         {"onAttributionFailure", ignore}}));
}

void KVODAppsFlyerAndroid::TrackEvent(std::string_view name, const Parameters& parameters) {
    // The parameters are turned into a JSON object first and travel as a single text.
    Java::Call(_native, "sendEvent", std::string(name),
               DictionaryExtension::ToJson(DictionaryExtension::ToObject(parameters)));
}

std::string KVODAppsFlyerAndroid::CustomerUserID() const {
    return Java::Call<std::string>(_native, "getCustomerUserId");
}

Task<std::string> KVODAppsFlyerAndroid::GenerateUserInviteLink(const KVODAppsFlyerLinkOptions& options) {
    const Java::Object activity = KVODHelper::getCurrentActivity();
    // Each call gets its own generator, so options of an earlier link can't carry over.
    const auto generator =
        Java::CallStatic<Java::Object>(KVODClass("KVODAppsFlyerLinkGenerator"), "generateInviteUrl", activity);
    Java::Call(generator, "setDeeplinkPath", options.DeeplinkPath);
    Java::Call(generator, "setBaseDeeplink", options.BaseDeeplink);
    Java::Call(generator, "setChannel", options.Channel);
    Java::Call(generator, "setCampaign", options.Campaign);
    Java::Call(generator, "setReferrerName", options.ReferrerName);
    Java::Call(generator, "setReferrerImageURL", options.ReferrerImageURL);
    Java::Call(generator, "setReferrerCustomerId", options.ReferrerCustomerId);
    Java::Call(generator, "setReferrerUID", options.ReferrerUID);
    Java::Call(generator, "setBrandDomain", options.BrandDomain);
    // Without added parameters the call is left out, so no empty map is sent.
    if (!options.AddedParameters.empty())
        Java::Call(generator, "addParameters", KVODHelper::ToMap(options.AddedParameters));

    // Both callbacks hold a copy of this completion, and the task is returned before the answer
    // comes. There is no time limit here: the task stays open until one callback arrives.
    Completion<std::string> answer;
    const auto onResponse = [answer](const std::optional<std::string>& link) {
        // A null link completes the task with an empty text, so callers must expect one.
        KVODDoOnMainThread::Execute([answer, link]() mutable { answer.Complete(link.value_or("")); });
    };
    const auto onError = [answer](const std::optional<std::string>& text) {
        KVODDoOnMainThread::Execute([answer, text]() mutable {
            // The caller gets the failure as a KVODError with code 1 when it awaits the task; a
            // missing description becomes empty.
            answer.Fail(std::make_exception_ptr(KVODError(1, text.value_or(""), KVODPackage)));
        });
    };
    Java::Call(generator, "generateLink", activity,
               Java::MakeProxy(KVODClass("KVODAppsFlyerLinkGenerator$ResponseListener"),
                               {{"onResponse", onResponse}, {"onResponseError", onError}}));
    return answer.GetTask();
}
