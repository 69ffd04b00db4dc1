#pragma once

#include "game/Currencies/Reward.h"
#include "game/UIElements/Reminders/ReminderPlate.h"

class ActivitiesScreen;
class Caption;
class CurrencyItem;
class Label;

/// What the plates of quests and achievements share: something is done, and its reward can be taken on the spot.
class GoalReminderPlate : public ReminderPlate {
    COMPONENT(GoalReminderPlate, ReminderPlate, _sign, _title, _claimButton, _claimReward)

protected:
    void OnCreate() override;
    void ShowGoal(std::string_view icon, const std::string& title, bool isReadyToClaim, Reward reward,
                  BoosterUnits boosterUnits = BoosterUnits::Minutes);
    virtual void Claim() {}
    /// Once the reward is claimed, here or elsewhere.
    void SwitchClaimOff();
    /// Null when it has to wait for the topmost screen.
    static ActivitiesScreen* OpenActivities();

private:
    Ref<Caption> _sign;
    Ref<Label> _title;
    Ref<Button> _claimButton;
    Ref<CurrencyItem> _claimReward;
};
