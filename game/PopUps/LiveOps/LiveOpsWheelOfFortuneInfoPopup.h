/*
 * Declares one popup for event wheels and two thin subclasses, which add nothing but the id of
 * their event. That id also selects the wheel to open.
 */
#pragma once

#include "game/PopUps/LiveOps/BaseEventPopup.h"

/// The popup of an event wheel: announces it, and opens it while the event runs.
class LiveOpsWheelOfFortuneInfoPopup : public BaseEventPopup {
    COMPONENT(LiveOpsWheelOfFortuneInfoPopup, BaseEventPopup, _descriptionText, _okButtonText, _runningText,
              _upcomingText)

public:
    void ShowAsUpcoming() override;

protected:
    void OnCreate() override;
    void ShowAsRunning() override;

private:
    void OnSpinClick();

    Ref<TextLocalizer> _descriptionText;
    Ref<TextLocalizer> _okButtonText;
    // This and the next field hold localization keys, not finished texts. They are passed to
    // Localize when the popup shows its running or upcoming state.
    std::string _runningText;
    std::string _upcomingText;
};

class LiveOpsWheelOfFortunePhotoInfoPopup : public LiveOpsWheelOfFortuneInfoPopup {
    COMPONENT(LiveOpsWheelOfFortunePhotoInfoPopup, LiveOpsWheelOfFortuneInfoPopup)

public:
    std::string EventId() const override;
};

class LiveOpsWheelOfFortuneVoiceInfoPopup : public LiveOpsWheelOfFortuneInfoPopup {
    COMPONENT(LiveOpsWheelOfFortuneVoiceInfoPopup, LiveOpsWheelOfFortuneInfoPopup)

public:
    std::string EventId() const override;
};
