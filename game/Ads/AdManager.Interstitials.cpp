/*
 * Decides whether an interstitial may be shown, shows it and records the view.
 * `CreateInterstitialPlacements` gives each placement a stored state, and the first
 * `OnStartSession` starts the watch for an idle player. `ShowInterstitial` goes from the general
 * checks to those of the placement, then blocks input and hands over to the provider. The result
 * comes back in a callback, which unblocks input, updates the placement and tells the caller.
 */
#include "game/Ads/AdManager.h"

#include "engine/App/App.h"
#include "game/Ads/ForceInterstitialController.h"
#include "game/Ads/IAdProvider.h"
#include "game/Ads/InterstitialAdsConfig.h"
#include "game/Ads/InterstitialAvailabilityChecker.h"
#include "game/Handlers/AFKHandler.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/NoAdsManager.h"
#include "game/Screens/People/CharacterGalleryScreen.h"
#include "game/Screens/People/ProfileScreen.h"
#include "game/Screens/Store/StoreScreen.h"
#include "game/Storage/IStorage.h"
#include "game/UI/UiBlocker.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <fmt/format.h>

// A name outside this list has no state, so `ShowInterstitial` answers `Failure` once its earlier
// checks pass, except for `DefaultInterstitialPlacementId`.
static constexpr std::array InterstitialPlacements{
    AdPlacements::ImproveRelationshipInt,      AdPlacements::ChatSessionEndedInterstitial,
    AdPlacements::DailyQuestsExitInterstitial, AdPlacements::AfkInterstitial,
    AdPlacements::WheelOfFortuneSpin,          AdPlacements::ForceInterstitialAfterRV};

void AdManager::CreateInterstitialPlacements(IStorage& storage) {
    for (const std::string name : InterstitialPlacements)
        _interstitialPlacements.emplace(
            name, std::make_unique<AdPlacement>(*_time, storage.GetOrNew<AdPlacement::PlacementState>("." + name)));
    Game::GameStateHandler()->OnCurrentStateChanged.Add(this, &AdManager::OnGameStateChanged);
    // The session may have begun already, so the present state is handled at once. The
    // subscription comes first, because the handler removes it.
    OnGameStateChanged(Game::GameStateHandler()->State());
}

void AdManager::OnGameStateChanged(GameState state) {
    if (state != GameState::OnStartSession) return;
    // Makes this a single run: later sessions neither reset the placement nor create a second
    // `AFKHandler`.
    Game::GameStateHandler()->OnCurrentStateChanged.Remove(this, &AdManager::OnGameStateChanged);
    // The cooldown of this placement starts anew in every run.
    GetInterstitialPlacement(AdPlacements::DailyQuestsExitInterstitial)->State().Reset();
    const int seconds = _interstitialAdsConfig->SecondsToDetectUserAsAFK;
    // Zero or a negative number of seconds switches the idle watch off.
    if (seconds <= 0) return;
    _afkHandler = MakeOwn<AFKHandler>(static_cast<float>(seconds), AFKHandler::DefaultDelayInSeconds);
    _afkHandler->OnUserBecameAfk.Add(this, &AdManager::OnUserBecameAfk);
}

void AdManager::OnUserBecameAfk() {
    // The player isn't idle while waiting for an advert, a payment or a loading screen, or while the game is in the
    // background.
    if (!App::Current().HasFocus() || Game::UIBlocker()->IsBlockerActive()) return;
    // An idle player on one of these three screens gets no advert. Without a top screen the advert
    // is still tried.
    if (const BaseScreen* top = Game::ScreenManager()->GetTopScreen()) {
        const ClassInfo& kind = top->GetClass();
        if (kind.Is<ProfileScreen>() || kind.Is<CharacterGalleryScreen>() || kind.Is<StoreScreen>()) return;
    }
    ShowInterstitial(AdPlacements::AfkInterstitial);
}

AdPlacement* AdManager::GetInterstitialPlacement(std::string_view name) const {
    const auto found = _interstitialPlacements.find(name);
    if (found != _interstitialPlacements.end()) return found->second.get();
    // The default id is an expected miss and gives null without an error.
    if (name != DefaultInterstitialPlacementId)
        Tirvo::LogError(fmt::format("Cannot find interstitial placement {}", name));
    return nullptr;
}

bool AdManager::IsInterstitialEnabled(std::string_view placementId) const {
    if (!_initialized) return false;
    // Stands before the purchase check, so an enabled controller lets this advert through even for
    // players who have bought something.
    if (placementId == AdPlacements::ForceInterstitialAfterRV && _forceInterstitialController->IsEnabled()) return true;
    if (Game::Player()->HasBoughtSomething() || Game::BenefitsManager()->HasBenefits(SubscriptionBenefits::VipPass))
        return false;
    // A placement with a row of its own follows that row; one without a row is enabled as soon as
    // some other row is.
    if (const InterstitialConfig* row = _interstitialAdsConfig->Find(placementId)) return row->IsEnabled();
    return std::ranges::any_of(_interstitialAdsConfig->InterstitialConfigs, &InterstitialConfig::IsEnabled);
}

bool AdManager::IsCanShowInterstitial(std::string_view placementId, bool isIncreaseShowRequests) {
    return !placementId.empty() && IsInterstitialEnabled(placementId) &&
           InterstitialAvailabilityChecker::IsCanShowAccordingPlacementState(
               placementId, GetInterstitialPlacement(placementId), isIncreaseShowRequests);
}

void AdManager::ShowInterstitial(std::string_view placementId, Callback callback, bool isNeedToShowNoAdsPopup,
                                 bool isIncreaseShowRequests) {
    // An empty callback is replaced, so the exits below can call it unchecked.
    if (!callback) callback = [](AdvertisementResult) {};
    if (!_initialized) return callback(AdvertisementResult::NotAvailable);
    if (!IsInterstitialEnabled(placementId)) return callback(AdvertisementResult::None);
    if (!Provider().IsInterstitialAvailable()) return callback(AdvertisementResult::NotAvailable);
    AdPlacement* placement = GetInterstitialPlacement(placementId);
    if (!placement && placementId != DefaultInterstitialPlacementId) {
        Tirvo::LogError(fmt::format("Cannot find placement {}", placementId), LogChannel);
        return callback(AdvertisementResult::Failure);
    }
    // Counts the attempt even if it ends in `AlreadyShowing` or is turned down below. The checker
    // then gets false, as the request isn't to be counted there.
    if (placement && isIncreaseShowRequests) ++placement->State().TryToShowPerSessionCount;
    // A chat goes on below an advert and may end there. The provider would treat a second request as an error.
    if (_isShowing) return callback(AdvertisementResult::AlreadyShowing);
    if (!InterstitialAvailabilityChecker::IsCanShowAccordingPlacementState(placementId, placement, false))
        return callback(AdvertisementResult::NotAvailable);

    BlockInput();
    // The captures are copies, because the result may arrive after this method has returned. The
    // object behind `placement` belongs to `_interstitialPlacements`, not to this call.
    Provider().ShowInterstitial(std::string(placementId), [=, this](AdvertisementResult result) {
        // Unblock first: the callback may start the next advert.
        UnblockInput(result);
        if (result == AdvertisementResult::Success && placement) {
            AdPlacement::SetStateViewed(placement->State(), _time->UtcNow());
            if (isNeedToShowNoAdsPopup) Game::NoAdsManager()->TryShowNoAdsPopup();
        }
        callback(result);
    });
}
