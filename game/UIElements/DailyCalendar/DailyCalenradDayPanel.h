#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Caption.h"
#include "game/Managers/MiniGames/DailyCalendarManager.h"
#include "game/UIElements/LocalizedTimer.h"

/// Shows the rewards and the state of one day of the calendar. A tap claims the rewards if that is possible.
class DailyCalenradDayPanel : public Component {
    COMPONENT(DailyCalenradDayPanel, Component, _claimButton, _dayText, _gift, _rewardImage, _amountText, _rewards,
              _tick, _streakText, _streakButton, _statusText, _countdown, _timerIcon, _adsIcon, _claimed, _missed,
              _today, _yesterday, _later)

public:
    void SetDay(Date day);
    Date Day() const { return _day; }
    void UpdateState();

    /// Claims the day's rewards, after an advert if one is needed and ready.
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
    Ref<CanvasGroup> _gift;  ///< holds the rewards
    Ref<Image> _rewardImage;
    Ref<Label> _amountText;
    std::vector<Ref<Caption>> _rewards;  ///< used instead of the two above for several rewards
    Ref<Object> _tick;
    Ref<Label> _streakText;
    Ref<Button> _streakButton;  ///< explains the bonus of a full week, on a Sunday that can't be claimed now
    Ref<Label> _statusText;
    Ref<LocalizedTimer> _countdown;  ///< replaces the status of tomorrow
    Ref<Image> _timerIcon;
    Ref<Image> _adsIcon;
    // The backgrounds of its states, of which one is shown.
    Ref<Object> _claimed;
    Ref<Object> _missed;
    Ref<Object> _today;
    Ref<Object> _yesterday;
    Ref<Object> _later;

    Date _day;
    bool _hasSwung = false;
};
