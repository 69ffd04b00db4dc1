/*
 * Compares gift rewards with and without VIP, in two variants of text and look. `InitControls`
 * takes the numbers from the subscription reminder manager, and `OnDisable` resets the collected
 * reward there, so the next reminder starts a new count.
 */
#include "game/UIElements/Reminders/SubscriptionReminderPlate.h"

#include "engine/Ui/Label.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Managers/Reminders/SubscriptionReminderManager.h"
#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"

REGISTER_COMPONENT(SubscriptionReminderPlate)

void SubscriptionReminderPlate::OnCreate() {
    Super::OnCreate();
    // Needs no check of its own for a closing plate, because `Lead` ignores such taps.
    _actionButton->OnClick.Add(this, [this] { Lead([] { SubscriptionScreen::Open("vip_benefits_notification"); }); });
}

bool SubscriptionReminderPlate::InitControls() {
    const SubscriptionReminderManager& gifts = *Game::ReminderManager()->SubscriptionReminderManager();
    // Without a normal maximum there is nothing to compare, and the division for `coeff` would
    // have a zero divisor.
    if (gifts.NormalRewardsMax() <= 0) return false;
    const bool isVip = RewardController::IsVip();
    const int most = gifts.VipRewardsMax();
    const int days = Game::GameBalance()->SubscriptionReminderConfig()->remindIntervalDays;
    // The key `vip_true` changes its meaning: with VIP it is what was collected, without VIP the
    // most that VIP would have given. A VIP maximum of 300 against a normal one of 60 gives a
    // `coeff` of 5.
    const std::vector<LocPair> values =
        isVip ? std::vector<LocPair>{{"vip_true", gifts.CollectedRewards()}, {"coeff", most / gifts.NormalRewardsMax()}}
              : std::vector<LocPair>{{"vip_false", gifts.CollectedRewards()}, {"vip_true", most}, {"days", days}};
    _title->SetText(Localize(isVip ? "gems_notif_vip" : "gems_notif_novip", values));
    _message->SetText(Localize(isVip ? "gems_notif_vip_text" : "gems_notif_novip_text", values));
    _actionButton->GetObject().SetActive(!isVip);
    _vipLook->SetActive(isVip);
    return true;
}

void SubscriptionReminderPlate::OnDisable() {
    if (auto* counted = Game::ReminderManager()->SubscriptionReminderManager()) counted->ResetCollectedReward();
}
