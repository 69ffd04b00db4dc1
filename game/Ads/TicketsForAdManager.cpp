/*
 * Decides at the closing of a screen whether to offer tickets for an advert, and which reward to
 * offer. `OfferOnExit` leads to `TryShowPopup`, which checks the settings, the player, the
 * placement, the reward and the advert before it counts the attempt and opens the popup. The
 * position in the reward list is saved, while the counters and the time of the last offer start
 * anew with each manager. `NotifyTicketsForAdPopupClosed` has to follow a closed popup, or the
 * same reward is offered again.
 */
#include "game/Ads/TicketsForAdManager.h"

#include "game/Ads/AdManager.h"
#include "game/Analytics/SolvencyCohortManager.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/Extensions/StringExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/GameEventIds.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/Ads/TicketsForAdPopup.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/NoAdsManager.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Tirvo.h"

static const ConfigRecord<TicketsForAdConfig> ticketsRecord(TicketsForAdConfig::Key, "Settings/BalanceConfig",
                                                            "TicketsForAdConfig");

const PopupPlacement* TicketsForAdConfig::TryGetPopupPlacementByScreenId(std::string_view screenId) const {
    // Upper and lower case don't matter, and of two entries for one screen the first wins.
    for (const PopupPlacement& placement : popupPlacements)
        if (EqualsIgnoreCase(placement.screenId, screenId)) return &placement;
    return nullptr;
}

struct TicketsForAdManager::TicketsForAdData {
    int closedPopupCount = 0;  ///< the position in the list of rewards

    RECORD(TicketsForAdData, closedPopupCount)
    SAVE_ITEM("TicketsForAdData")
};

Task<> TicketsForAdManager::Build(Game& game) {
    game.Build<TicketsForAdManager>(*Game::GameBalance()->GetConfig<TicketsForAdConfig>(TicketsForAdConfig::Key),
                                    *Game::Storage(), *Game::TimeManager(), *Game::SolvencyCohortManager(),
                                    *Game::AdManager());
    co_return;
}

TicketsForAdManager::TicketsForAdManager(const TicketsForAdConfig& config, Storage& storage, const ITimeManager& time,
                                         SolvencyCohortManager& cohorts, const AdManager& ads)
    : _config(config), _time(time), _cohorts(cohorts), _ads(ads), _data(storage.GetOrNew<TicketsForAdData>()) {}

void TicketsForAdManager::OfferOnExit(const char* screenId) {
    if (const auto manager = Game::TicketsForAdManager()) manager->TryShowPopup(screenId);
}

bool TicketsForAdManager::IsEventActive() const {
    return _config.isEnabled &&
           Game::Player()->GetTimeSinceInstall() >= TimeSpan::Hours(_config.activationDelayInHours) &&
           _cohorts.IsGameEventAvailable(GameEventIds::TicketsForAd, true);
}

// Each exclusion is lifted by its own setting, so a player with both the paid removal of adverts
// and the VIP pass needs both settings.
bool TicketsForAdManager::IsForThisPlayer() const {
    if (Game::NoAdsManager()->HasNoAdsBeenPaid() && !_config.isAvailableIfNoAdsPurchased) return false;
    return !Game::BenefitsManager()->HasBenefits(SubscriptionBenefits::VipPass) ||
           _config.isAvailableIfSubscriptionIsActive;
}

bool TicketsForAdManager::TryShowPopup(std::string_view screenId) {
    const Date now = _time.Now();
    const bool isTooSoon = now - _popupLastViewedDate < TimeSpan::Minutes(_config.delayBetweenShowsInMinutes);
    if (!IsEventActive() || isTooSoon || !IsForThisPlayer()) return false;
    const PopupPlacement* placement = _config.TryGetPopupPlacementByScreenId(screenId);
    // Besides switching the screen off, leaving at 0 keeps the remainder below from dividing by
    // zero.
    if (!placement || placement->frequency == 0) return false;
    if (placement->adPlacementId.empty()) {
        Tirvo::LogError("Can't show TicketsForAdPopup. Parameter: adPlacementId is null or empty!", LogChannel);
        return false;
    }
    const Reward reward = GetActualReward();
    if (!_ads.IsPlacementReadyAndAvailable(placement->adPlacementId) || reward.amount < 1) return false;

    // Only closes that passed all checks above are counted, so closes during the delay don't bring
    // the next offer nearer. With a frequency of 3, attempts 1 and 2 end here and 3 and 6 show the
    // popup. The configured id is the key, so spellings that differ in case share a counter.
    const int attempts = ++_screensDisplayAttempts[placement->screenId];
    if (placement->frequency > 0 && attempts % placement->frequency != 0) return false;
    // Set before the popup is created, so the delay also runs when no popup comes of it.
    _popupLastViewedDate = now;
    auto* popup = Game::ScreenManager()->CreateScreen<TicketsForAdPopup>();
    if (popup) popup->SetPlacement(placement->adPlacementId);
    return popup;
}

/// Skips rewards that can't be paid.
Reward TicketsForAdManager::GetActualReward() const {
    if (_config.rewards.empty()) {
        Tirvo::LogError("Can't get actual reward, reward list is null or empty!", LogChannel);
        return {};
    }
    // A reference into the saved data: skipping a reward moves the saved position, although the
    // method is const.
    int& place = _data->closedPopupCount;
    // At most one round through the list, so a list without a payable reward ends with an empty
    // one. With three rewards, a position of 3 wraps to 0; if that can't be paid, 1 is tried.
    for (std::size_t tries = 0; tries < _config.rewards.size(); ++tries, ++place) {
        if (place < 0 || place >= std::ssize(_config.rewards)) place = 0;
        const Reward reward = _config.rewards[static_cast<std::size_t>(place)];
        if (reward.amount > 0 && CurrenciesSettings::Has(reward.currency)) return reward;
    }
    return {};
}

void TicketsForAdManager::NotifyTicketsForAdPopupClosed() {
    // May run past the end of the list; `GetActualReward` wraps it on the next use.
    ++_data->closedPopupCount;
}
