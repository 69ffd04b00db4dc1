/*
 * Starts the Java services with the game's parameters, and passes on the user id and requests for
 * an integration check. Initialize converts the main parameters and the settings of each external
 * SDK with the overloads of ToJava, and gives them to Java in a single call. After that it
 * launches the C++ modules through MobileModuleManager. The Java instances are fetched where they
 * are needed, so nothing is kept between calls.
 */
#include "services/Bridges/KVODerviceAndroid.h"

#include "engine/Core/Log.h"
#include "services/Bridges/KVODHelper.h"
#include "services/Bridges/KVODIronSource.h"
#include "services/Java/Packages.h"

static Java::Object ToJava(const KVODerviceParams& parameters) {
    // The value of the platform is used as the position in this list, so the order must follow the
    // C++ enum: 0 gives "AMAZON", 1 "ANDROID" and 6 "ONESTORE". A value of 7 or more makes at()
    // throw instead of reading past the end.
    static constexpr std::array platforms{"AMAZON",         "ANDROID", "HUAWEI",  "SAMSUNG",
                                          "FACEBOOK_CLOUD", "RSTORE",  "ONESTORE"};
    const KVODerviceExtraOptionsAndroid& options = parameters.AndroidExtraOptions;
    // Tested before any Java object is made. The error leaves Initialize, so without a platform
    // neither the Java service nor the modules are started.
    if (!options.Platform) throw Error("AndroidExtraOptions.Platform cannot be null");
    const Java::Value platform =
        Java::GetStatic(KVODClass("KVODPlatform"), platforms.at(static_cast<std::size_t>(*options.Platform)));
    const auto native = Java::CallStatic<Java::Object>(KVODClass("KVODerviceParams"), "init", parameters.AppId,
                                                       parameters.AppSecret, platform);
    Java::Call(native, "setDebuggable", parameters.Debug);
    Java::Call(native, "setTestDevice", parameters.TestDevice);
    Java::Call(native, "setCrashReportEnabled", parameters.CrashReportEnabled);
    Java::Call(native, "setPushIcon", options.PushIcon);
    Java::Call(native, "setPushIconLarge", options.PushLargeIcon);
    Java::Call(native, "setDeferredPushStart", options.DeferredPushStart);
    Java::Call(native, "setClearNotificationTrayEnabled", options.ShouldClearNotificationsTray);
    // What is called bank on this side is called billing in Java, here and in
    // setBillingVersionAtFirstRun.
    Java::Call(native, "setBillingSubstitution", parameters.BankSubstitution);
    Java::Call(native, "setUserAnonymizationEnabled", parameters.UserAnonymization);
    Java::Call(native, "setAutomaticPaymentTracking", parameters.AutomaticPaymentTracking);
    Java::Call(native, "setBillingVersionAtFirstRun", parameters.BankVersionAtFirstRun);
    return native;
}

static Java::Object ToJava(const KVODAppsFlyerParams& parameters) {
    const auto native =
        Java::CallStatic<Java::Object>(KVODClass("KVODAppsFlyerParams"), "init", parameters.AppsFlyerDevKey);
    Java::Call(native, "setAppInviteOneLink", parameters.AppInviteOneLinkID);
    Java::Call(native, "setDebuggable", parameters.Debug);
    Java::Call(native, "setForwardMetricsEnabled", parameters.ForwardMetrics);
    // The two sides ask opposite questions, hence the negation: DontForwardReportedPayments set to
    // true turns forwarding off in Java, and false turns it on.
    Java::Call(native, "setForwardPaymentsEnabled", !parameters.DontForwardReportedPayments);
    Java::Call(native, "setUseDeviceIdAsUserId", parameters.UseDeviceIdAsUserId);
    Java::Call(native, "setWaitForCustomerUserIdEnabled", parameters.WaitForCustomerUserId);
    Java::Call(native, "setUnifiedDeepLinkingEnabled", parameters.UnifiedDeepLinkingEnabled);
    Java::Call(native, "setWaitForTCF", parameters.WaitForTCF);
    return native;
}

static Java::Object ToJava(const KVODFacebookParams& parameters) {
    return Java::CallStatic<Java::Object>(KVODClass("KVODFacebookAuthParams"), "init",
                                          parameters.FacebookApplicationIdentifier);
}

static Java::Object ToJava(const KVODGooglePlayGamesParams& parameters) {
    return Java::CallStatic<Java::Object>(KVODClass("KVODGooglePlayGamesParams"), "init", parameters.ClientIdentifier);
}

void KVODerviceAndroid::Initialize(const KVODerviceParams& parameters,
                                   const std::vector<KVODExternalSDKSettings>& externalSettings) {
    const Java::Object native = ToJava(parameters);
    std::vector<Java::Object> settings;
    // The visit picks the overload of ToJava for the type that the variant holds. A new type in
    // KVODExternalSDKSettings therefore needs an overload of its own, or this doesn't compile. The
    // order of the settings is kept.
    for (const KVODExternalSDKSettings& one : externalSettings)
        settings.push_back(std::visit([](const auto& known) { return ToJava(known); }, one));
    // The Java method has a place for a listener as its last argument, and a null object fills it.
    const Java::Object noListener;
    Java::CallStatic(KVODClass("KVODervice"), "service", KVODHelper::getCurrentActivity(), native,
                     KVODHelper::ToList(settings), noListener);
    // Comes after the call to the Java service, because the module started here sends adverts to
    // the Java side as soon as they are loaded.
    MobileModuleManager::Launch({{"KVODIronSource", &KVODIronSource::StartModule}});
}

void KVODerviceAndroid::CheckIntegration(std::function<void(KVODIntegrationCheckResult)> resultsHandler) {
    const auto accept = [resultsHandler](const Java::Object& result) {
        Log::Info("KVOD", "KVODIntegrationCheckListenerProxy onCheckIntegrationResult");
        // The number is cast to Outcome without a check, so the values of that enum must agree
        // with those of the Java side.
        const auto status = Java::Call<std::int32_t>(result, "getStatus");
        resultsHandler(
            {static_cast<KVODIntegrationCheckResult::Outcome>(status), Java::Call<std::string>(result, "getResult")});
    };
    Java::Call(Java::CallStatic<Java::Object>(KVODClass("KVODervice"), "getInstance"), "checkIntegration",
               Java::MakeProxy(KVODClass("Consumer"), {{"accept", accept}}));
}

void KVODUsersAndroid::SetUserId(const std::string& userId) {
    Java::Call(Java::CallStatic<Java::Object>(KVODClass("KVODUsers"), "getInstance"), "setUserId", userId);
}

void MobileModuleManager::Launch(const std::vector<Module>& modules) {
    for (const Module& module : modules) {
        // A module without a start function is logged and passed over, so the ones after it in the
        // list still start.
        if (module.StartModule) {
            module.StartModule();
        } else {
            Log::Error("KVOD", "Can not find KVOD module: {}", module.Name);
        }
    }
}
