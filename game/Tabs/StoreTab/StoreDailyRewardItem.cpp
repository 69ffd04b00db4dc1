/*
 * Drives the StoreItem on the same object as a gift, with _bonusType choosing which one. Benefit
 * changes and slow updates both lead to Refresh, which reads the whole state again from the reward
 * controller and the clock. Collect leaves the decision to the controller and refreshes the tile
 * before it shows any effect.
 */
#include "game/Tabs/StoreTab/StoreDailyRewardItem.h"

#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Managers/Notifications/NotificationManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/PopUps/Vip/VipPopup.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/UIElements/Currency/CurrencyItem.h"
#include "game/UIElements/TextLocalizer.h"

REGISTER_COMPONENT(StoreDailyRewardItem)

void StoreDailyRewardItem::OnStart() {
    StoreItem& view = *Get<StoreItem>();
    view.OnClick.Add(this, &StoreDailyRewardItem::Collect);
    view.OnInfoClick.Add(this, [] { Game::ScreenManager()->CreateScreen<DailyVipOfferPopup>(); });
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, &StoreDailyRewardItem::Refresh);
    // The hours, the day and the player's segment may change while the tile is visible.
    Game::Instance()->OnSlowUpdate.Add(this, &StoreDailyRewardItem::Refresh);
    Refresh();
}

void StoreDailyRewardItem::RefreshInfo() {
    // Both outcomes are written out in full below, because the player can gain or lose VIP while
    // the tile is visible.
    const bool isVip = RewardController::IsVip();
    StoreItem& view = *Get<StoreItem>();
    _vipIcon->SetActive(isVip);
    _infoButton->SetActive(!isVip);
    view.SetGradientColor(isVip ? std::optional(_vipGradientColor) : std::nullopt);
    view.SetIcon(isVip ? _iconNameVip : _iconName);
    _gemsAmount->SetCurrency(CurrencyType::Gems, RewardController::GetBonusGems(_bonusType));
}

void StoreDailyRewardItem::Refresh() {
    RefreshInfo();
    const RewardController& gifts = *Game::RewardController();
    const bool isReady = gifts.IsRewardReadyCheck(_bonusType);
    const bool isTaken = gifts.IsRewardCollectedToday(_bonusType);
    _collectButton->SetActive(isReady);
    // The hours take the place of the button whenever the gift isn't ready. The collected label
    // depends on its own question, so it can stand beside them.
    _collectTimeBlock->SetActive(!isReady);
    _collectedLabel->SetActive(isTaken);

    const auto hours = RewardController::GetAllowedInterval(_bonusType);
    // Without an interval, the texts for the hours and the day stay as they were.
    if (!hours) return;
    _collectTime->SetText(fmt::format("{}:00 - {}:00", hours->startHour, hours->endHour));
    // With an end hour of 18, the text says today at 17:59, when the hour is 17, and tomorrow from
    // 18:00 on. A gift already taken says tomorrow at any hour.
    const bool isOver = isTaken || Game::TimeManager()->Now().Hour() >= hours->endHour;
    _dayTextLocalizer->Localize(isOver ? "reward_tomorrow" : "reward_today");
}

void StoreDailyRewardItem::Collect() {
    const std::optional<int> gems = Game::RewardController()->TryCollect(_bonusType);
    // Runs before the result is checked, so that a refused attempt also brings the tile up to
    // date.
    Refresh();
    if (!gems) return;
    Game::CountersManager()->AnimateTrail(CurrencyType::Gems, *gems, {}, BoosterUnits::Minutes,
                                          Place().WorldBox().Centre());
    // Reached only after a successful collection; the result isn't waited for.
    Game::NotificationManager()->ShowPushNotificationsPopupIfNeed(PushPopupSource::Reward).Forget();
}
