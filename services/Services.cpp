#include "services/Services.h"

#include "engine/Core/Error.h"
#include "services/Bridges/KVODAppsFlyerAndroid.h"
#include "services/Bridges/KVODAuthenticationAndroid.h"
#include "services/Bridges/KVODDeviceAndroid.h"
#include "services/Bridges/KVODDidomiAndroid.h"
#include "services/Bridges/KVODGDPRAndroid.h"
#include "services/Bridges/KVODNotificationCenterAndroid.h"
#include "services/Bridges/KVODShowcaseAndroid.h"
#include "services/Bridges/KVODerviceAndroid.h"
#include "services/Forgetting.h"
#include "services/LocalAds.h"
#include "services/LocalAuthentication.h"
#include "services/LocalBank.h"
#include "services/LocalClipboard.h"
#include "services/LocalConsent.h"
#include "services/LocalGdpr.h"
#include "services/LocalNotifications.h"
#include "services/LocalOfferwall.h"
#include "services/LocalPartners.h"
#include "services/LocalServices.h"
#include "services/Native/Native.h"
#include "services/Sharing.h"

#include <filesystem>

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
std::shared_ptr<AdMediation> ads;
std::shared_ptr<Offerwall> offerwall;
std::shared_ptr<KVODDidomi> consent;
std::shared_ptr<SocialNetwork> socialNetwork;
std::shared_ptr<KVODervice> publisher;
std::shared_ptr<KVODUsers> users;
std::shared_ptr<KVODAppsFlyer> installTracker;
std::shared_ptr<KVODShowcase> showcase;
std::shared_ptr<KVODNotificationCenter> notifications;
std::shared_ptr<KVODDevice> systemTools;
std::shared_ptr<Clipboard> clipboard;

std::shared_ptr<LocalNotifications> phoneNotifications;
/// Of all stand-ins that note what they are told.
std::vector<std::shared_ptr<Diary>> diaries;

template <class T>
T& Require(const std::shared_ptr<T>& service) {
    if (!service) throw Error("the services have not been set up");
    return *service;
}

/// A stand-in that notes something only where the player allows it for this purpose.
template <class Local>
std::shared_ptr<Local> MakeGuarded(const std::string& folder, LocalConsent& guard,
                                   bool LocalConsent::Choice::* purpose) {
    const auto service = std::make_shared<Local>(folder);
    diaries.emplace_back(service, &service->GetDiary());
    guard.Guard(diaries.back(), purpose);
    return service;
}

}  // namespace

void Services::ForgetPlayer() {
    for (const auto& diary : diaries)
        diary->Erase();
    preferences = std::make_shared<LocalPreferenceStore>();
    Notifications().RemoveAllPendingNotifications();
    std::error_code ignored;
    for (const char* name :
         {"google.json", "facebook.json", "shared", "save/preferences.json", "save/agreement.json", "save/consent.json",
          "save/offerwall.json", "save/notifications.json", "clipboard.txt", "logs"})
        std::filesystem::remove_all(std::filesystem::path(Device().DataFolder()) / name, ignored);
}

/// Makes the stand-ins behind the publisher's services known to the phone's side.
static void DefineNativeClasses(const std::string& folder, const std::shared_ptr<LocalConsent>& guard) {
    using Choice = LocalConsent::Choice;
    const auto local = MakeGuarded<LocalPublisher>(folder, *guard, &Choice::visits);
    phoneNotifications = std::make_shared<LocalNotifications>(folder);
    Native::DefineCommon();
    Native::DefinePublisher(local);
    Native::DefineAttribution(MakeGuarded<LocalAttribution>(folder, *guard, &Choice::adverts), local);
    Native::DefineShowcase();
    Native::DefineAgreement(std::make_shared<LocalGdpr>(folder + "/save/agreement.json"));
    Native::DefineConsent(guard);
    Native::DefineLogin("KVODGooglePlayGames", KVODAuthenticationGoogleGames::SocialID,
                        std::make_shared<LocalAuthentication>("google", folder));
    Native::DefineLogin("KVODFacebook", KVODAuthenticationFacebook::SocialID,
                        std::make_shared<LocalAuthentication>("facebook", folder));
    Native::DefineNotifications(phoneNotifications);
}

static void UseBridges() {
    const auto tracker = std::make_shared<KVODAppsFlyerAndroid>();
    attribution = tracker;
    installTracker = tracker;
    publisher = std::make_shared<KVODerviceAndroid>();
    users = std::make_shared<KVODUsersAndroid>();
    gdpr = std::make_shared<KVODGDPRAndroid>();
    consent = std::make_shared<KVODDidomiAndroid>();
    showcase = std::make_shared<KVODShowcaseAndroid>();
    googleGames = std::make_shared<KVODAuthenticationAndroid>("KVODGooglePlayGames");
    facebook = std::make_shared<KVODAuthenticationAndroid>("KVODFacebook");
    notifications = std::make_shared<KVODNotificationCenterAndroid>();
    systemTools = std::make_shared<KVODDeviceAndroid>();
}

void Services::UseLocal(const std::string& folder, const std::string& appVersion) {
    using Choice = LocalConsent::Choice;
    const auto guard = std::make_shared<LocalConsent>(folder);
    diaries.clear();
    crashes = MakeGuarded<LocalCrashReporter>(folder, *guard, &Choice::crashes);
    analytics = MakeGuarded<LocalAnalytics>(folder, *guard, &Choice::visits);
    socialNetwork = MakeGuarded<LocalSocialNetwork>(folder, *guard, &Choice::adverts);
    DefineNativeClasses(folder, guard);
    UseBridges();
    ads = std::make_shared<LocalAds>(folder);
    offerwall = std::make_shared<LocalOfferwall>(folder);
    device = std::make_shared<LocalDevice>(folder, appVersion);
    remoteConfig = std::make_shared<LocalRemoteConfiguration>(
        folder + "/remote-config.json", LocalRemoteConfiguration::FromFolder(folder + "/remote-config"));
    preferences = std::make_shared<LocalPreferenceStore>(folder + "/save/preferences.json");
    bank = std::make_shared<LocalBank>(folder);
    sharing = std::make_shared<LocalSharing>(folder + "/shared");
    clipboard = std::make_shared<LocalClipboard>(folder);
}

AnalyticsService& Services::Analytics() {
    return Require(analytics);
}
InstallAttribution& Services::Attribution() {
    return Require(attribution);
}
CrashReporter& Services::Crashes() {
    return Require(crashes);
}
RemoteConfiguration& Services::RemoteConfig() {
    return Require(remoteConfig);
}
Device& Services::Device() {
    return Require(device);
}
PreferenceStore& Services::Preferences() {
    return Require(preferences);
}
KVODAuthentication& Services::GoogleGames() {
    return Require(googleGames);
}
KVODAuthentication& Services::Facebook() {
    return Require(facebook);
}
KVODGDPR& Services::Gdpr() {
    return Require(gdpr);
}

void Services::Use(std::shared_ptr<AnalyticsService> service) {
    analytics = std::move(service);
}
void Services::Use(std::shared_ptr<InstallAttribution> service) {
    attribution = std::move(service);
}
void Services::Use(std::shared_ptr<CrashReporter> service) {
    crashes = std::move(service);
}
void Services::Use(std::shared_ptr<RemoteConfiguration> service) {
    remoteConfig = std::move(service);
}
void Services::Use(std::shared_ptr<::Device> service) {
    device = std::move(service);
}
void Services::Use(std::shared_ptr<PreferenceStore> service) {
    preferences = std::move(service);
}
void Services::Use(std::shared_ptr<KVODGDPR> service) {
    gdpr = std::move(service);
}

KVODBank& Services::Bank() {
    return Require(bank);
}

void Services::Use(std::shared_ptr<KVODBank> service) {
    bank = std::move(service);
}

Sharing& Services::Sharing() {
    return Require(sharing);
}
void Services::Use(std::shared_ptr<::Sharing> service) {
    sharing = std::move(service);
}

AdMediation& Services::Ads() {
    return Require(ads);
}
void Services::Use(std::shared_ptr<::AdMediation> service) {
    ads = std::move(service);
}
Offerwall& Services::Offerwall() {
    return Require(offerwall);
}
void Services::Use(std::shared_ptr<::Offerwall> service) {
    offerwall = std::move(service);
}
KVODDidomi& Services::Consent() {
    return Require(consent);
}
void Services::Use(std::shared_ptr<::KVODDidomi> service) {
    consent = std::move(service);
}
SocialNetwork& Services::SocialNetwork() {
    return Require(socialNetwork);
}
void Services::Use(std::shared_ptr<::SocialNetwork> service) {
    socialNetwork = std::move(service);
}
KVODervice& Services::Publisher() {
    return Require(publisher);
}
void Services::Use(std::shared_ptr<::KVODervice> service) {
    publisher = std::move(service);
}
KVODAppsFlyer& Services::InstallTracker() {
    return Require(installTracker);
}
void Services::Use(std::shared_ptr<KVODAppsFlyer> service) {
    installTracker = std::move(service);
}
KVODShowcase& Services::Showcase() {
    return Require(showcase);
}
void Services::Use(std::shared_ptr<KVODShowcase> service) {
    showcase = std::move(service);
}
KVODNotificationCenter& Services::Notifications() {
    return Require(notifications);
}
void Services::Use(std::shared_ptr<KVODNotificationCenter> service) {
    notifications = std::move(service);
}
KVODDevice& Services::SystemTools() {
    return Require(systemTools);
}
void Services::Use(std::shared_ptr<KVODDevice> service) {
    systemTools = std::move(service);
}
Clipboard& Services::Clipboard() {
    return Require(clipboard);
}
KVODUsers& Services::Users() {
    return Require(users);
}
LocalNotifications& Services::PhoneNotifications() {
    return Require(phoneNotifications);
}
