#include "game/Ads/AdsStartup.h"

#include "game/Ads/AdManager.h"
#include "game/Ads/Didomi/ConsentPage.h"
#include "game/Ads/Didomi/DidomiController.h"
#include "game/Ads/Emulator/AdsEmulator.h"
#include "game/Ads/Emulator/FullScreenAdsEmulation.h"
#include "game/Ads/Emulator/OfferwallPage.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Analytics/SolvencyCohortManager.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/KVOD/Bank/ProductsConfig.h"
#include "game/KVOD/FacebookController.h"
#include "game/KVOD/KVODController.h"
#include "game/Managers/Audio/AudioManager.h"
#include "game/Managers/FeaturesConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/TimeManager.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/Storage/Storage.h"
#include "services/LocalNotifications.h"
#include "services/Showcase.h"

static void ShowEmptyShowcase(std::function<void()> onClosed) {
    UniversalPopUpView& page = UniversalPopUpView::Create(UniversalPopUpView::NoSubType);
    page.ShowErrorPopup(Localize("profile_showcase_text"), Localize("popup_OK_button"), {},
                        Localize("profile_showcase_title"));
    page.OnClose.Add(&page, std::move(onClosed));
}

void AdsStartup::LendWindow() {
    LocalAds::Lent.Show = [](LocalAds::Advert advert, std::function<void(bool)> onEnd) {
        // The borrower only learns whether the advert succeeded: Success arrives as true, and
        // every other result as false.
        FullScreenAdsEmulation::Emulate(
            advert, [onEnd](AdvertisementResult result) { onEnd(result == AdvertisementResult::Success); });
    };
    LocalAds::Lent.SetBannerShown = &AdsEmulator::SetBannerSimulated;
    LocalOfferwall::Lent = &OfferwallPage::Show;
    LocalConsent::Lent = &ConsentPage::Ask;
    LocalShowcase::Lent = &ShowEmptyShowcase;
}

/// Reports where the installation came from. The data comes from outside, so only known parameters are sent.
static void ReportConversion(const KVODController::ConversionData& data) {
    AnalyticsController::Parameters parameters;
    // A missing parameter is skipped, so the event may carry fewer than four of them, or none.
    for (const char* key : {"af_status", "campaign", "media_source", "orig_cost"})
        if (const auto found = data.find(key); found != data.end())
            std::visit([&](const auto& value) { parameters.emplace_back(key, EventParameter::Any(value)); },
                       found->second);
    // Without an analytics controller the report is dropped.
    if (Game::AnalyticsController()) Game::AnalyticsController()->SendEvent("appsflyer_att", parameters);
}

static Routine DeliverNotifications() {
    // The condition is always false, so the wait never ends, and Update runs each time it is
    // tested.
    co_await Wait::Until([] {
        Services::PhoneNotifications().Update();
        return false;
    });
}

void AdsStartup::StartPublisherServices(Game& game) {
    Routines::Start(&game, DeliverNotifications());
    game.Build<FacebookController>().InitOnStart();
    // False when an earlier start in this process has built it already; going on would initialise
    // it and report the conversion a second time.
    if (!game.BuildOnceAProcess<KVODController>()) return;
    Game::KVODController()->InitOnStart();
    Game::KVODController()->GetConversionData(ReportConversion);
}

Task<> AdsStartup::BuildConsent(Game& game) {
    const bool isEnabled = Game::GameBalance()->Features()->IsEnabled(Feature::DidomiTCF);
    // The controller is built even when the feature is off, because BuildAdManager needs one in
    // either case.
    if (!game.BuildOnceAProcess<DidomiController>(isEnabled)) co_return;
    Game::DidomiController()->Init();
    if (!isEnabled) LocalConsent::Skip();
}

Task<> AdsStartup::BuildCohorts(Game& game) {
    GameBalance& balance = *Game::GameBalance();
    game.Build<SolvencyCohortManager>(*balance.SolvencyCohortConfig(), *balance.ProductsConfig(), *Game::Storage(),
                                      *Game::TimeManager(), *Game::AnalyticsController());
    co_return;
}

// The bank controller must exist by now, because its purchase event is handed to the cohorts.
Task<> AdsStartup::StartCohorts(Game& game) {
    SolvencyCohortManager& cohorts = *Game::SolvencyCohortManager();
    cohorts.Init(Game::BankController()->OnPurchaseSuccessReceived);
    game.CallEverySecond(SlowUpdateStep::SolvencyCohort, cohorts, &SolvencyCohortManager::DefineCohort);
    co_return;
}

Task<> AdsStartup::BuildAdManager(Game& game) {
    auto& ads = game.Build<AdManager>(*Game::Storage(), *Game::GameBalance(), *Game::TimeManager(),
                                      *Game::SegmentationManager(), *Game::DidomiController());
    game.RegisterAsDisposable(ads);
    ads.Init();
    AudioManager* audio = Game::AudioManager();
    // The events are static and outlive the manager, so the audio manager is named as the owner of
    // its handlers.
    AdManager::OnAdsStarted.Add(audio, &AudioManager::PauseForVideo);
    AdManager::OnAdsEnded.Add(audio, &AudioManager::ResumeAfterVideo);
    co_return;
}
