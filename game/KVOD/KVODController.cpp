/*
 * Starts the publisher's services with the keys of the environment and passes on the data about
 * the installation. These data and the request for them may come in either order: whichever is
 * first is kept in a field until the other arrives.
 */
#include "game/KVOD/KVODController.h"

#include "game/KVOD/AppEnvironment.h"
#include "services/Consent.h"
#include "services/Publisher.h"

static KVODerviceParams GetServiceParams(const EnvironmentBase& environment) {
    return {.AppId = environment.AppServiceId(),
            .AppSecret = environment.AppSecret,
            .CrashReportEnabled = true,
            .BankVersionAtFirstRun = 2,
            .AndroidExtraOptions = {.DeferredPushStart = true, .Platform = KVODPlatformAndroid::Android}};
}

static std::vector<KVODExternalSDKSettings> GetExternalSdkParams(const EnvironmentBase& environment) {
    return {KVODAppsFlyerParams{.AppsFlyerDevKey = environment.TrackerDevKey,
                                .ForwardMetrics = true,
                                .AppInviteOneLinkID = environment.InviteTemplateId,
                                .WaitForTCF = 60},
            KVODFacebookParams{environment.SocialAppId}, KVODGooglePlayGamesParams{environment.GamesClientId}};
}

// The services are initialized first, and only then does this object register for their news.
void KVODController::InitOnStart() {
    const EnvironmentBase& environment = AppEnvironment::GetEnvironment();
    Services::Consent().EnableFirebaseConsentSetting(true);
    Services::Publisher().Initialize(GetServiceParams(environment), GetExternalSdkParams(environment));
    Services::InstallTracker().SetDelegate(this);
    Services::Showcase().SetDelegate(this);
}

void KVODController::SetUserId(const std::string& userId) {
    Services::Users().SetUserId(userId);
}

void KVODController::GetConversionData(Callback callback) {
    if (!_conversionData) {
        // Replaces a callback that is still waiting; an empty one cancels it.
        _onConversionDataReceived = std::move(callback);
    } else if (callback) {
        callback(*_conversionData);
    }
}

void KVODController::OnConversionDataSuccess(ConversionData info) {
    _conversionData = std::move(info);
    // The field is emptied before the call, so a callback runs once, even if the data come again,
    // and may itself ask anew without its request being wiped out.
    if (const Callback callback = std::exchange(_onConversionDataReceived, {})) callback(*_conversionData);
}
