/*
 * Declares the wheel of a timed event as one shared base and two small subclasses. The base holds
 * the widgets, the manager and the spin logic, and asks EventId which event it belongs to; the
 * subclasses supply only that id. TrySingleSpin, which a swipe of the wheel calls as well, leads
 * into TrySpin.
 */
#pragma once

#include "game/Screens/WheelOfFortune/BaseWheelScreen.h"

class LiveOpsWheelOfFortuneManager;
class LocalizedTimer;
class TextLocalizer;

/// The wheel of an event. It closes when the event ends, but not before the rewards of a running spin have been shown.
class LiveOpsWheelOfFortuneScreen : public BaseWheelScreen {
    COMPONENT(LiveOpsWheelOfFortuneScreen, BaseWheelScreen, _freeButton, _adsButton, _paidSingleButton,
              _paidMultipleButton, _spinsLeftText, _outOfSpins, _endsInTimer, _titleText, _hintText, _title, _hint,
              _wheelGradient)

public:
    void TrySingleSpin() override { TrySpin(true); }

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    // Pure, so another event needs a subclass that names it. A constructor here must not call it,
    // because the subclass part of the object doesn't exist yet at that point.
    virtual std::string EventId() const = 0;
    void TrySpin(bool single);
    void UpdateView() override;
    void SetCurrentRewards();
    void CloseIfInReadyState(const std::string& eventId);

    Ref<Button> _freeButton;
    Ref<Button> _adsButton;
    Ref<Button> _paidSingleButton;
    Ref<Button> _paidMultipleButton;
    Ref<Label> _spinsLeftText;
    Ref<Object> _outOfSpins;
    Ref<LocalizedTimer> _endsInTimer;
    Ref<TextLocalizer> _titleText;
    Ref<TextLocalizer> _hintText;
    std::string _title;
    std::string _hint;
    GradientRef _wheelGradient;

    Ref<LiveOpsWheelOfFortuneManager> _manager;
    bool _eventIsOver = false;
};

class LiveOpsWheelOfFortunePhotoScreen : public LiveOpsWheelOfFortuneScreen {
    COMPONENT(LiveOpsWheelOfFortunePhotoScreen, LiveOpsWheelOfFortuneScreen)
    std::string EventId() const override;
};

class LiveOpsWheelOfFortuneVoiceScreen : public LiveOpsWheelOfFortuneScreen {
    COMPONENT(LiveOpsWheelOfFortuneVoiceScreen, LiveOpsWheelOfFortuneScreen)
    std::string EventId() const override;
};
