#pragma once

#include "engine/Ui/Caption.h"
#include "engine/Ui/ScrollView.h"
#include "game/Screens/BaseScreen.h"
#include "game/UIElements/DailyCalendar/DailyCalendarWeekPanel.h"
#include "game/UIElements/LocalizedTimer.h"
#include "game/UIElements/TextLocalizer.h"

class UITransitionCircle;

/// Shows this month's page of the daily calendar, and below it the reward that can be claimed.
class DailyCalendarScreen : public BaseScreen {
    COMPONENT(DailyCalendarScreen, BaseScreen, _closeButton, _monthTitleText, _weekdayTexts, _weeksScrollRect,
              _weeksParent, _passMultiplierTexts, _inactivePassBanner, _activePassBanner, _buyPassButton, _giftBlock,
              _giftTitle, _giftRewards, _giftNote, _nextGiftBlock, _nextGiftTimer, _takeButton, _watchButton,
              _uiTransitionCircle, _month)

public:
    void OnScreenFocusEnter() override;

protected:
    void OnCreate() override;
    void OnStart() override;
    void Appear() override;

private:
    void BuildPage();
    void FollowDay();
    void UpdateAll();
    void UpdateBanner();
    void UpdateGift();
    void ShowGift(Date day);
    std::optional<Date> FindOpenDay() const;
    void ShowPass();
    TweenRef SlideMonth(bool isShown);

    Ref<Button> _closeButton;
    Ref<Label> _monthTitleText;
    std::vector<Ref<Label>> _weekdayTexts;
    Ref<ScrollView> _weeksScrollRect;
    Ref<Object> _weeksParent;
    std::vector<Ref<Label>> _passMultiplierTexts;
    Ref<Button> _inactivePassBanner;
    Ref<Button> _activePassBanner;
    Ref<Button> _buyPassButton;  ///< shows the price, if it is known
    Ref<Object> _giftBlock;
    Ref<TextLocalizer> _giftTitle;
    std::vector<Ref<Caption>> _giftRewards;
    Ref<TextLocalizer> _giftNote;
    Ref<Object> _nextGiftBlock;
    Ref<LocalizedTimer> _nextGiftTimer;
    Ref<Button> _takeButton;
    Ref<Button> _watchButton;
    Ref<UITransitionCircle> _uiTransitionCircle;
    Ref<CanvasGroup> _month;  ///< slides away before the page of the pass opens, and back after it

    Ref<DailyCalendarManager> _manager;
};
