#pragma once

#include "game/Currencies/Reward.h"
#include "game/UIElements/Reminders/ReminderPlate.h"

class ActivitiesScreen;
class Caption;
class CurrencyItem;
class Label;

/// The base of the plates for quests and achievements, on which the reward can be claimed.
class GoalReminderPlate : public ReminderPlate {
    COMPONENT(GoalReminderPlate, ReminderPlate, _sign, _title, _claimButton, _claimReward)

protected:
    void OnCreate() override;
    void ShowGoal(std::string_view icon, const std::string& title, bool isReadyToClaim, Reward reward,
                  BoosterUnits boosterUnits = BoosterUnits::Minutes);
    virtual void Claim() {}
    /// Called once the reward is claimed, here or on another page.
    void SwitchClaimOff();
    /// Null when the screen manager queues the page, and above the daily wheel.
    static ActivitiesScreen* OpenActivities();

private:
    Ref<Caption> _sign;
    Ref<Label> _title;
    Ref<Button> _claimButton;
    Ref<CurrencyItem> _claimReward;
};
