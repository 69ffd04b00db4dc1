#include "game/KVOD/KVODController.h"

#include "game/KVOD/AppEnvironment.h"
#include "services/Consent.h"
#include "services/Publisher.h"
#include "services/Services.h"

static KVODerviceParams GetServiceParams(const EnvironmentBase& environment) {
    return {.AppId = environment.AppServiceId(),
            .AppSecret = environment.AppSecret,
            .CrashReportEnabled = true,
            .BankVersionAtFirstRun = 2,
            .DeferredPushStart = true};
}

static KVODExternalSDKSettings GetExternalSdkParams(const EnvironmentBase& environment) {
    return {.Tracker = {.DevKey = environment.TrackerDevKey,
                        .ForwardMetrics = true,
                        .AppInviteOneLinkID = environment.InviteTemplateId,
                        .WaitForTCF = 60},
            .SocialAppId = environment.SocialAppId,
            .GamesClientId = environment.GamesClientId};
}

void KVODController::InitOnStart() {
    const EnvironmentBase& environment = AppEnvironment::GetEnvironment();
    Services::Consent().EnableFirebaseConsentSetting(true);
    Services::Publisher().Initialize(GetServiceParams(environment), GetExternalSdkParams(environment));
    AwaitConversionData().Forget();
}

Task<> KVODController::AwaitConversionData() {
    OnConversionDataSuccess(co_await Services::Attribution().GetConversionData());
}

void KVODController::SetUserId(const std::string& userId) {
    Services::Publisher().SetUserId(userId);
}

void KVODController::GetConversionData(Callback callback) {
    if (!_conversionData) {
        _onConversionDataReceived = std::move(callback);
    } else if (callback) {
        callback(*_conversionData);
    }
}

void KVODController::OnConversionDataSuccess(ConversionData info) {
    _conversionData = std::move(info);
    if (const Callback callback = std::exchange(_onConversionDataReceived, {})) callback(*_conversionData);
}
