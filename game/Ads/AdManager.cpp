/*
 * Decides whether a rewarded video may run, shows it through one provider and counts the view
 * against a limit per placement and a limit for all together. The constructor ties each placement
 * to its saved state and applies the limits of the player's segment; Init then connects the
 * offerwall and the provider, and until it has run no placement counts as ready. ShowRewardedVideo
 * blocks the input, waits for the provider's result, records the view and hands the result to the
 * caller, possibly after an interstitial. Dispose ends one manager, while the provider and the
 * offerwall live on until EndProcess.
 */
#include "game/Ads/AdManager.h"

#include "engine/Core/Log.h"
#include "game/Ads/Didomi/DidomiController.h"
#include "game/Ads/Emulator/AdsEmulator.h"
#include "game/Ads/ForceInterstitialController.h"
#include "game/Ads/InterstitialAdsConfig.h"
#include "game/Ads/IronSource/IronsourceProvider.h"
#include "game/Ads/OfferwallController.h"
#include "game/Ads/Tapjoy/TapjoyOfferwallProvider.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Analytics/PlayerSegmentationManager.h"
#include "game/Handlers/AFKHandler.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/Ads/UnavailableAdsPopup.h"
#include "game/Storage/IStorage.h"
#include "game/UI/UiBlocker.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <fmt/format.h>

static const ConfigRecord<AdManager::Config> adsRecord("ads_config_v2", "Settings/AdsConfig", "Config");

// A rewarded placement must be listed here to exist: for a missing name GetPlacement returns null,
// and ShowRewardedVideo logs an error without calling back.
static constexpr std::array rewardedPlacements{AdPlacements::CharOffline,
                                               AdPlacements::AdditionalSwipe,
                                               AdPlacements::ImproveRelationship,
                                               AdPlacements::Store,
                                               AdPlacements::StoreExit,
                                               AdPlacements::PremiumOption,
                                               AdPlacements::DailyCalendar,
                                               AdPlacements::MatchingPairsRepeat,
                                               AdPlacements::SlidePuzzleRepeat,
                                               AdPlacements::WheelOfFortuneSpin,
                                               AdPlacements::BlowAKiss,
                                               AdPlacements::MiniGamesExit,
                                               AdPlacements::CharacterProfileExit,
                                               AdPlacements::ChatExit,
                                               AdPlacements::WheelOfFortunePhoto,
                                               AdPlacements::WheelOfFortuneVoice,
                                               AdPlacements::Deposit,
                                               AdPlacements::AdCarousel};

namespace {

using PlacementStates = std::map<std::string, AdPlacement::PlacementState>;

struct AdPlacementsData : PlacementStates {
    SAVE_ITEM("AdPlacementsData")
};

Own<IAdProvider> adProvider;
Own<OfferwallController> offerwallController;

}  // namespace

// The form of the base map doesn't apply to a derived type by itself, so it is handed on here.
template <>
struct JsonForm<AdPlacementsData> : JsonForm<PlacementStates> {};

AdManager::AdManager() = default;
AdManager::~AdManager() = default;

AdManager::AdManager(IStorage& storage, GameBalance& gameBalance, const ITimeManager& time,
                     const PlayerSegmentationManager& segments, DidomiController& consent)
    : _config(gameBalance.AdsConfig()),
      _interstitialAdsConfig(gameBalance.InterstitialAdsConfig()),
      _time(&time),
      _segments(&segments),
      _didomiController(&consent) {
    const auto data = storage.GetOrNew<AdPlacementsData>();
    // The pointer leads to one entry but shares ownership of the whole data, so the entry can't
    // die before its placement. Entries of a std::map stay in place when others are added, and
    // operator[] creates a fresh state for a name that was never saved.
    const auto stateOf = [&data](const char* name) { return decltype(_globalState)(data, &(*data)[name]); };
    for (const char* name : rewardedPlacements)
        _placements.emplace(name, std::make_unique<AdPlacement>(time, stateOf(name)));
    _globalState = stateOf(GlobalPlacementName);
    // Needs the placements above, because rows are matched to them by name. A placement without a
    // row stays disabled.
    ApplySegmentConfig();

    _forceInterstitialController = std::make_unique<ForceInterstitialController>(
        *this, *gameBalance.GetConfig<AdManagerConfig>(AdManagerConfig::Key), *_interstitialAdsConfig);
    CreateInterstitialPlacements(storage);
    // A change may be announced before Init. SetUserConsent ignores it then, and Init reads the
    // current answer itself.
    consent.OnConsentPersonalizedAdsChanged.Add(this, &AdManager::SetUserConsent);
}

// Runs in the constructor and again when the player's segment changes. If neither that segment nor
// the default one has an entry, all limits stay as they were.
void AdManager::ApplySegmentConfig() {
    const auto find = [this](const std::string& id) {
        return std::ranges::find_if(_config->Configs,
                                    [&](const auto& one) { return std::ranges::count(one.Segments, id); });
    };
    auto chosen = find(_segments->CurrentSegment().Id);
    if (chosen == _config->Configs.end()) chosen = find(PlayerSegmentationManager::Default);
    if (chosen == _config->Configs.end()) return;
    for (const AdPlacement::PlacementConfig& row : chosen->Placements)
        if (AdPlacement* placement = GetPlacement(row.Name)) placement->SetConfig(row);
    _maxPerDay = chosen->MaxPerDay;
}

// Lifecycle -----------------------------------------------------------------------------------------------------------

IAdProvider& AdManager::Provider() {
    // There is a provider from the first Init until EndProcess, which is why callers test
    // _initialized before they come here.
    return *adProvider;
}

OfferwallController& AdManager::OfferwallController() {
    if (!offerwallController) offerwallController = MakeOwn<::OfferwallController>();
    return *offerwallController;
}

void AdManager::EndProcess() {
    adProvider = {};
    offerwallController = {};
}

void AdManager::Init() {
    // A second call does nothing until Dispose has cleared the flag; otherwise the handlers below
    // would be added again.
    if (std::exchange(_initialized, true)) return;
    _hasConsent = _didomiController->HasAcceptedPersonalizedAds();
    // Before the offerwall connects. Also after a reload, because the consent may have changed.
    TapjoyOfferwallProvider::SetConsent(_hasConsent);
    OfferwallController().Init();
    ConnectProvider();
    Game::Instance()->OnApplicationFocusChanged.Add(this, &AdManager::OnApplicationFocusChanged);
    Game::Instance()->ApplicationWillReload.Add(this, &AdManager::Dispose);
    PlayerSegmentationManager::OnSegmentChanged.Add(this, [this](const auto&) { ApplySegmentConfig(); });
}

// The first manager of the process creates and initialises the provider; a later one finds it and
// only passes on the consent. Handlers are added in both cases, since Dispose removed those of the
// previous manager.
void AdManager::ConnectProvider() {
    if (adProvider) {
        adProvider->SetUserConsent(_hasConsent);
    } else {
        adProvider =
            Services::Ads().IsEmulated() ? Own<IAdProvider>(MakeOwn<AdsEmulator>()) : MakeOwn<IronsourceProvider>();
        adProvider->Init(_hasConsent);
    }
    adProvider->Subscribe();
    adProvider->OnAdsStared.Add(this, [] { OnAdsStarted(); });
    adProvider->OnAdsEnded.Add(this, [] { OnAdsEnded(); });
    if (IsInterstitialEnabled()) adProvider->LoadInterstitial();
}

void AdManager::Dispose() {
    if (!std::exchange(_initialized, false)) return;
    if (_afkHandler) _afkHandler->Dispose();
    if (offerwallController) offerwallController->Reset();
    if (!adProvider) return;
    // Removed before ResetState, so a video that closes there no longer raises OnAdsStarted or
    // OnAdsEnded.
    adProvider->OnAdsStared.RemoveAllOf(this);
    adProvider->OnAdsEnded.RemoveAllOf(this);
    adProvider->Unsubscribe();
    try {
        // A rewarded video that has earned its reward is paid now, while the game's managers still exist.
        adProvider->ResetState();
        // Comes after ResetState, because a video paid there hands its callback to this
        // controller, where it could be left waiting.
        _forceInterstitialController->RunWaitingCallback();
    } catch (...) {
        ReportEscaped("the last rewarded video couldn't be paid");
    }
}

void AdManager::OnApplicationFocusChanged(bool hasFocus) {
    if (!_initialized) return;
    Provider().OnApplicationPause(!hasFocus);
    OfferwallController().GetCurrency();
}

void AdManager::SetUserConsent(bool hasAcceptedPersonalizedAds) {
    // Before Init the exchange isn't reached, so the value isn't stored. Afterwards it stores the
    // new answer and compares the old one: false followed by true is passed on, a second true
    // stops here.
    if (!_initialized || std::exchange(_hasConsent, hasAcceptedPersonalizedAds) == hasAcceptedPersonalizedAds) return;
    Provider().SetUserConsent(_hasConsent);
    TapjoyOfferwallProvider::SetConsent(_hasConsent);
}

void AdManager::BlockInput() {
    _isShowing = true;
    Game::UIBlocker()->Block(*this, 1);
}

void AdManager::UnblockInput(AdvertisementResult result) {
    // The other advert that is on the screen still needs the blocker.
    if (result == AdvertisementResult::AlreadyShowing) return;
    _isShowing = false;
    Game::UIBlocker()->Unblock(*this);
}

// Rewarded videos -----------------------------------------------------------------------------------------------------

AdPlacement* AdManager::GetPlacement(std::string_view name) const {
    if (const auto found = _placements.find(name); found != _placements.end()) return found->second.get();
    // A published configuration may contain placements of later versions.
    const auto hasRow = [name](const Config::SegmentConfig& one) {
        return std::ranges::count(one.Placements, name, &AdPlacement::PlacementConfig::Name) > 0;
    };
    // A name that some segment lists is thus answered with null silently, and without a
    // configuration nothing is logged either.
    if (_config && std::ranges::none_of(_config->Configs, hasRow))
        Tirvo::LogError(fmt::format("Cannot find placement {}", name), LogChannel);
    return nullptr;
}

bool AdManager::HasGlobalViewsLeft() const {
    return !_globalState || AdPlacement::HasAnyViewsLeftToday(*_globalState, _maxPerDay, _time->UtcNow());
}

bool AdManager::IsAvailable(const AdPlacement& placement) {
    // Lock types not named below, including an empty one, count as open. For the second chat, a
    // count of 1 gives false and 2 gives true.
    const std::string& lock = placement.GetLockType();
    if (lock == AdPlacementLockTypes::DailyBonusCollected) return Game::Player()->DailyBonusCollected();
    if (lock == AdPlacementLockTypes::SecondChatStarted) return Game::ChatsManager()->ChatsCount() > 1;
    return true;
}

bool AdManager::IsPlacementReadyAndAvailable(std::string_view name) const {
    const AdPlacement* placement = GetPlacement(name);
    return placement && _initialized && Provider().IsRewardedVideoOrInterstitialAvailable() && HasGlobalViewsLeft() &&
           IsAvailable(*placement) && placement->IsReady();
}

int AdManager::GetReward(std::string_view name) const {
    const AdPlacement* placement = GetPlacement(name);
    return placement ? placement->GetReward() : 0;
}

TimeSpan AdManager::GetCooldownTimeLeft(std::string_view name) const {
    const AdPlacement* placement = GetPlacement(name);
    // With the daily total used up at 22:30 UTC this is 1 h 30 min, and it wins over a placement
    // that would be free in 10 minutes. Otherwise it is zero, which keeps a negative cooldown from
    // getting out.
    const TimeSpan ofAll = HasGlobalViewsLeft() ? TimeSpan{} : TimeSpan::Days(1) - _time->UtcNow().TimeOfDay();
    return std::max(ofAll, placement ? placement->GetCooldownRemainingTime() : TimeSpan{});
}

TimeSpan AdManager::GetCooldownTime(std::string_view name) const {
    const AdPlacement* placement = GetPlacement(name);
    return std::max(TimeSpan::Days(1), placement ? placement->GetCooldownRemainingTime() : TimeSpan{});
}

void AdManager::ShowRewardedVideo(std::string_view placementId, Callback callback, bool shouldShowUnavailableAdsPopup) {
    if (!callback) callback = [](AdvertisementResult) {};
    // The default id has no placement behind it: its views aren't counted, and no interstitial
    // follows them.
    const bool isCounted = placementId != DefaultRewardedVideoPlacementId;
    AdPlacement* placement = isCounted ? GetPlacement(placementId) : nullptr;
    if (isCounted && !placement)
        return Tirvo::LogError(fmt::format("Cannot find placement {}", placementId), LogChannel);
    Game::AnalyticsController()->SendEvent("rewarded_video_show_requested", "placement", std::string(placementId));
    if (!_initialized) return callback(AdvertisementResult::NotAvailable);

    // Comes before the request because the result may arrive during that call; blocking afterwards
    // would leave the input locked.
    BlockInput();
    Provider().ShowRewardedVideo(std::string(placementId), [=, this](AdvertisementResult result) {
        UnblockInput(result);
        if (result == AdvertisementResult::Success && placement) {
            // Counted before the callback runs, so a caller must read GetReward before the show.
            // With rewards 10 and 20, the first view is worth 10, but inside its callback
            // GetReward already says 20.
            placement->SetViewed();
            AdPlacement::SetStateViewed(*_globalState, _time->UtcNow());
            return _forceInterstitialController->TryShowInterstitialAfterRewardedVideo([=] { callback(result); });
        }
        const bool isMissing = result == AdvertisementResult::NotAvailable || result == AdvertisementResult::Failure;
        if (isMissing && shouldShowUnavailableAdsPopup) Game::ScreenManager()->CreateScreen<UnavailableAdsPopup>();
        callback(result);
    });
}

void AdManager::SendRewardedAd(std::string_view placementName, int reward) const {
    const AdPlacement* placement = GetPlacement(placementName);
    if (!placement) return;
    AnalyticsController::Parameters parameters{{"placement", std::string(placementName)}, {"multiplier", 1}};
    // A reward below 1 is left out of the event instead of being sent as a zero.
    if (reward >= 1) parameters.emplace_back("reward", reward);
    if (!placement->GetLockType().empty()) parameters.emplace_back("condition", placement->GetLockType());
    Game::AnalyticsController()->SendEvent("Adv_reward_video", parameters);
}
