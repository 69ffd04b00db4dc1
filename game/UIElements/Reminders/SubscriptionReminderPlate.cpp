#include "game/UIElements/Reminders/SubscriptionReminderPlate.h"

#include "engine/Ui/Label.h"
#include "game/Currencies/Amounts.h"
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
    _actionButton->OnClick.Add(this, [this] { Lead([] { SubscriptionScreen::Open("vip_benefits_notification"); }); });
}

bool SubscriptionReminderPlate::InitControls() {
    const SubscriptionReminderManager& gifts = *Game::ReminderManager()->SubscriptionReminderManager();
    if (gifts.NormalRewardsMax() <= 0) return false;
    const bool isVip = RewardController::IsVip();
    const std::string collected = Amounts::Write(gifts.CollectedRewards());
    const std::string most = Amounts::Write(gifts.VipRewardsMax());
    const int days = Game::GameBalance()->SubscriptionReminderConfig()->remindIntervalDays;
    if (isVip) {
        _title->SetText(Localize("gems_notif_vip", {{"vip_true", collected}}));
        _message->SetText(
            Localize("gems_notif_vip_text", {{"coeff", gifts.VipRewardsMax() / gifts.NormalRewardsMax()}}));
    } else {
        _title->SetText(Localize("gems_notif_novip", {{"vip_true", most}}));
        _message->SetText(Localize("gems_notif_novip_text", {{"days", days}, {"vip_false", collected}}));
    }
    _actionButton->GetObject().SetActive(!isVip);
    return true;
}

void SubscriptionReminderPlate::OnDisable() {
    if (auto* counted = Game::ReminderManager()->SubscriptionReminderManager()) counted->ResetCollectedReward();
}
