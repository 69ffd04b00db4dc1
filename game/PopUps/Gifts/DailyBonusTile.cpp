/*
 * Draws a gift's tile from the state in `RewardController` and collects the gift on a click. The
 * tile keeps no copy of that state, so `Refresh` runs at the start, with the slow update and after
 * each attempt to collect.
 */
#include "game/PopUps/Gifts/DailyBonusTile.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Managers/Notifications/NotificationManager.h"

#include <fmt/format.h>

REGISTER_COMPONENT(DailyBonusTile)

void DailyBonusTile::OnStart() {
    _collectButton->OnClick.Add(this, &DailyBonusTile::Collect);
    // The hours of the gift can begin or end while the tile is on screen.
    Game::Instance()->OnSlowUpdate.Add(this, &DailyBonusTile::Refresh);
    Refresh();
}

void DailyBonusTile::Refresh() {
    const RewardController& gifts = *Game::RewardController();
    const auto hours = RewardController::GetAllowedInterval(_bonusType);
    GetObject().SetActive(hours.has_value());
    if (!hours) return;
    const bool isReady = gifts.IsRewardReadyCheck(_bonusType);
    const bool isTaken = gifts.IsRewardCollectedToday(_bonusType);
    _gemsText->SetText(Amounts::Write(RewardController::GetBonusGems(_bonusType)));
    _vipIcon->SetActive(RewardController::IsVip());
    _collectButton->GetObject().SetActive(isReady);
    _tomorrow->SetActive(isTaken);
    // The hours are shown only when the gift is neither ready nor taken. A start of 8 and an end
    // of 12 give "8:00 - 12:00".
    _collectTime->GetObject().SetActive(!isReady && !isTaken);
    _collectTime->SetText(fmt::format("{}:00 - {}:00", hours->startHour, hours->endHour));
}

void DailyBonusTile::Collect() {
    // The controller decides again, because the tile may be older than its state. The refresh
    // comes before the check, so a refused claim also corrects the tile.
    const std::optional<int> gems = Game::RewardController()->TryCollect(_bonusType);
    Refresh();
    if (!gems) return;
    Game::CountersManager()->AnimateTrail(CurrencyType::Gems, *gems, {}, BoosterUnits::Minutes,
                                          _picture->Place().WorldBox().Centre());
    Game::NotificationManager()->ShowPushNotificationsPopupIfNeed(PushPopupSource::Reward).Forget();
}
