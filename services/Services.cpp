#include "services/Services.h"

#include "engine/Core/Error.h"
#include "services/LocalAuthentication.h"
#include "services/LocalBank.h"
#include "services/LocalGdpr.h"
#include "services/LocalServices.h"
#include "services/Sharing.h"

namespace {

std::shared_ptr<AnalyticsService> analytics;
std::shared_ptr<InstallAttribution> attribution;
std::shared_ptr<CrashReporter> crashes;
std::shared_ptr<RemoteConfiguration> remoteConfig;
std::shared_ptr<Device> device;
std::shared_ptr<PreferenceStore> preferences;
std::shared_ptr<KVODAuthentication> googleGames;
std::shared_ptr<KVODAuthentication> facebook;
std::shared_ptr<KVODGDPR> gdpr;
std::shared_ptr<Sharing> sharing;
std::shared_ptr<KVODBank> bank;

template <class T>
T& Require(const std::shared_ptr<T>& service) {
    if (!service) throw Error("the services have not been set up");
    return *service;
}

}  // namespace

void Services::UseLocal(const std::string& folder, const std::string& appVersion) {
    analytics = std::make_shared<LocalAnalytics>(folder);
    attribution = std::make_shared<LocalAttribution>(folder);
    crashes = std::make_shared<LocalCrashReporter>(folder);
    device = std::make_shared<LocalDevice>(folder, appVersion);
    remoteConfig = std::make_shared<LocalRemoteConfiguration>(
        folder + "/remote-config.json", LocalRemoteConfiguration::FromFolder(folder + "/remote-config"));
    preferences = std::make_shared<LocalPreferenceStore>(folder + "/save/preferences.json");
    googleGames = std::make_shared<LocalAuthentication>("google", folder);
    facebook = std::make_shared<LocalAuthentication>("facebook", folder);
    bank = std::make_shared<LocalBank>(folder);
    sharing = std::make_shared<LocalSharing>(folder + "/shared");
    gdpr = std::make_shared<LocalGdpr>(folder + "/save/agreement.json");
}

AnalyticsService& Services::Analytics() { return Require(analytics); }
InstallAttribution& Services::Attribution() { return Require(attribution); }
CrashReporter& Services::Crashes() { return Require(crashes); }
RemoteConfiguration& Services::RemoteConfig() { return Require(remoteConfig); }
Device& Services::Device() { return Require(device); }
PreferenceStore& Services::Preferences() { return Require(preferences); }
KVODAuthentication& Services::GoogleGames() { return Require(googleGames); }
KVODAuthentication& Services::Facebook() { return Require(facebook); }
KVODGDPR& Services::Gdpr() { return Require(gdpr); }

void Services::Use(std::shared_ptr<AnalyticsService> service) { analytics = std::move(service); }
void Services::Use(std::shared_ptr<InstallAttribution> service) { attribution = std::move(service); }
void Services::Use(std::shared_ptr<CrashReporter> service) { crashes = std::move(service); }
void Services::Use(std::shared_ptr<RemoteConfiguration> service) { remoteConfig = std::move(service); }
void Services::Use(std::shared_ptr<::Device> service) { device = std::move(service); }
void Services::Use(std::shared_ptr<PreferenceStore> service) { preferences = std::move(service); }
void Services::Use(std::shared_ptr<KVODGDPR> service) { gdpr = std::move(service); }

KVODBank& Services::Bank() {
    return Require(bank);
}

void Services::Use(std::shared_ptr<KVODBank> service) {
    bank = std::move(service);
}

Sharing& Services::Sharing() { return Require(sharing); }
void Services::Use(std::shared_ptr<::Sharing> service) { sharing = std::move(service); }
