#pragma once

#include "game/PopUps/LiveOps/BaseEventPopup.h"

/// Tells that the wheel of an event turns, and leads to it; or that it will.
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
