#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Caption.h"
#include "game/Managers/MiniGames/DailyCalendarManager.h"
#include "game/UIElements/LocalizedTimer.h"

/// One day of the calendar: what it pays, and how it stands. A tap takes its present, if it can be taken; that of a
/// coming Sunday tells about full weeks.
class DailyCalenradDayPanel : public Component {
    COMPONENT(DailyCalenradDayPanel, Component, _claimButton, _dayText, _gift, _rewardImage, _amountText, _rewards,
              _tick, _streakText, _statusText, _countdown, _timerIcon, _adsIcon, _claimed, _missed, _today, _yesterday,
              _later)

public:
    void SetDay(Date day);
    Date Day() const { return _day; }
    void UpdateState();

    /// Shows an advert first where one is asked for and is ready.
    static void Claim(Date day);

protected:
    void OnCreate() override;

private:
    bool IsTomorrow() const;
    void ShowRewards(DailyCalendarManager::ClaimType type);
    void ShowStatus(DailyCalendarManager::ClaimType type);
    void SwingGift();
    static void ClaimRewards(Date day, bool withAds);

    Ref<Button> _claimButton;
    Ref<Label> _dayText;
    Ref<CanvasGroup> _gift;  ///< all that it pays
    Ref<Image> _rewardImage;
    Ref<Label> _amountText;
    std::vector<Ref<Caption>> _rewards;  ///< in place of both, for several rewards
    Ref<Object> _tick;
    Ref<Label> _streakText;
    Ref<Label> _statusText;
    Ref<LocalizedTimer> _countdown;  ///< in place of the status of tomorrow
    Ref<Image> _timerIcon;
    Ref<Image> _adsIcon;
    // Its looks, of which one is seen.
    Ref<Object> _claimed;
    Ref<Object> _missed;
    Ref<Object> _today;
    Ref<Object> _yesterday;
    Ref<Object> _later;

    Date _day;
    bool _hasSwung = false;
};
