#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Image.h"
#include "game/Managers/MiniGames/DailyCalendarManager.h"

/// One day of the calendar. A tap takes its present, if it can be taken; that of a coming Sunday tells about full
/// weeks.
class DailyCalenradDayPanel : public Component {
    COMPONENT(DailyCalenradDayPanel, Component, _claimButton, _dayText, _rewardImage, _amountText, _claimed, _missed,
              _missedSign, _today, _yesterday, _later)

public:
    void SetDay(Date day);
    Date Day() const { return _day; }
    void UpdateState();

    /// For a film, where one is asked for and can be had.
    static void Claim(Date day);

protected:
    void OnCreate() override;

private:
    void ShowReward(DailyCalendarManager::ClaimType type);
    void SwingGift();
    static void ClaimRewards(Date day, bool withAds);

    Ref<Button> _claimButton;
    Ref<Label> _dayText;
    Ref<Image> _rewardImage;
    Ref<Label> _amountText;
    // Its looks, of which one is seen.
    Ref<Object> _claimed;
    Ref<Object> _missed;
    Ref<Object> _missedSign;  ///< not of the days before the player came
    Ref<Object> _today;
    Ref<Object> _yesterday;
    Ref<Object> _later;

    Date _day;
    bool _hasSwung = false;
};
