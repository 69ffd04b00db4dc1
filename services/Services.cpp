#include "services/Services.h"

#include "engine/Core/Log.h"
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

#include <functional>

namespace {

// Both logins have the same interface, and Services::Get finds a service by its type alone, so
// these two are kept here instead.
std::shared_ptr<KVODAuthentication> googleGames;
std::shared_ptr<KVODAuthentication> facebook;

/// One call for each stand-in that stores data about the player.
std::vector<std::function<void()>> forgetting;

/// A stand-in whose `Forget` is called when the player's account is deleted.
template <class Local, class... Words>
std::shared_ptr<Local> Make(Words&&... words) {
    const auto service = std::make_shared<Local>(std::forward<Words>(words)...);
    forgetting.push_back([service] { service->Forget(); });
    return service;
}

/// A stand-in that records something only if the player allows this purpose.
template <class Local>
std::shared_ptr<Local> MakeGuarded(const std::string& folder, LocalConsent& guard,
                                   bool LocalConsent::Choice::* purpose) {
    const auto service = Make<Local>(folder);
    // This pointer leads to the diary but shares ownership of the whole service, so the diary
    // can't be left without its owner. The purpose is a pointer to a member: it names one flag,
    // such as Choice::crashes, that can be read from any Choice.
    guard.Guard({service, &service->GetDiary()}, purpose);
    return service;
}

}  // namespace

void Services::ForgetPlayer() {
    for (const auto& forget : forgetting) {
        // The try block is inside the loop so that one file that can't be erased doesn't stop the
        // others. The caller learns of a failure only through the log.
        try {
            forget();
        } catch (const std::exception& error) {
            Log::Error("Services", "a file about the player can't be erased: {}", error.what());
        }
    }
}

/// Defines the phone's classes, which use the stand-ins behind the publisher's services.
static void DefineNativeClasses(const std::string& folder, const std::shared_ptr<LocalConsent>& guard) {
    using Choice = LocalConsent::Choice;
    // The publisher and the attribution classes share this one object.
    const auto local = MakeGuarded<LocalPublisher>(folder, *guard, &Choice::visits);
    // Stored under its own type, because DefineNotifications below takes it from that slot. The
    // game's KVODNotificationCenter is the bridge instead.
    Services::Use<LocalNotifications>(Make<LocalNotifications>(folder));
    Native::DefineCommon();
    Native::DefinePublisher(local);
    Native::DefineAttribution(MakeGuarded<LocalAttribution>(folder, *guard, &Choice::adverts), local);
    Native::DefineShowcase();
    Native::DefineAgreement(Make<LocalGdpr>(folder + "/save/agreement.json"));
    Native::DefineConsent(guard);
    Native::DefineLogin("KVODGooglePlayGames", KVODAuthenticationGoogleGames::SocialID,
                        Make<LocalAuthentication>("google", folder));
    Native::DefineLogin("KVODFacebook", KVODAuthenticationFacebook::SocialID,
                        Make<LocalAuthentication>("facebook", folder));
    Native::DefineNotifications(Services::Slot<LocalNotifications>());
}

static void UseBridges() {
    // One tracker serves both interfaces, so they share its state.
    const auto tracker = std::make_shared<KVODAppsFlyerAndroid>();
    Services::Use<InstallAttribution>(tracker);
    Services::Use<KVODAppsFlyer>(tracker);
    Services::Use<KVODervice>(std::make_shared<KVODerviceAndroid>());
    Services::Use<KVODUsers>(std::make_shared<KVODUsersAndroid>());
    Services::Use<KVODGDPR>(std::make_shared<KVODGDPRAndroid>());
    Services::Use<KVODDidomi>(std::make_shared<KVODDidomiAndroid>());
    Services::Use<KVODShowcase>(std::make_shared<KVODShowcaseAndroid>());
    googleGames = std::make_shared<KVODAuthenticationAndroid>("KVODGooglePlayGames");
    facebook = std::make_shared<KVODAuthenticationAndroid>("KVODFacebook");
    Services::Use<KVODNotificationCenter>(std::make_shared<KVODNotificationCenterAndroid>());
    Services::Use<KVODDevice>(std::make_shared<KVODDeviceAndroid>());
}

void Services::UseLocal(const std::string& folder, const std::string& appVersion) {
    using Choice = LocalConsent::Choice;
    forgetting.clear();
    const auto guard = Make<LocalConsent>(folder);
    Services::Use<CrashReporter>(MakeGuarded<LocalCrashReporter>(folder, *guard, &Choice::crashes));
    Services::Use<AnalyticsService>(MakeGuarded<LocalAnalytics>(folder, *guard, &Choice::visits));
    Services::Use<::SocialNetwork>(MakeGuarded<LocalSocialNetwork>(folder, *guard, &Choice::adverts));
    // The classes are defined before the bridges are created, so a bridge can find its class from
    // the start.
    DefineNativeClasses(folder, guard);
    UseBridges();
    // Created without Make, so ForgetPlayer leaves it alone; the same holds for the device, the
    // remote configuration and the bank below.
    Services::Use<AdMediation>(std::make_shared<LocalAds>(folder));
    Services::Use<::Offerwall>(Make<LocalOfferwall>(folder));
    Services::Use<::Device>(std::make_shared<LocalDevice>(folder, appVersion));
    Services::Use<RemoteConfiguration>(std::make_shared<LocalRemoteConfiguration>(
        folder + "/remote-config.json", LocalRemoteConfiguration::FromFolder(folder + "/remote-config")));
    // After ForgetPlayer this store stays in use but no longer writes to a file, until UseLocal
    // creates a new one.
    Services::Use<PreferenceStore>(Make<LocalPreferenceStore>(folder + "/save/preferences.json"));
    Services::Use<KVODBank>(std::make_shared<LocalBank>(folder));
    Services::Use<::Sharing>(Make<LocalSharing>(folder + "/shared"));
    Services::Use<::Clipboard>(Make<LocalClipboard>(folder));
}

KVODAuthentication& Services::GoogleGames() {
    return *googleGames;
}

KVODAuthentication& Services::Facebook() {
    return *facebook;
}
