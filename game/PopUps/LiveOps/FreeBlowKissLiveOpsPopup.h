#pragma once

#include "game/PopUps/LiveOps/BaseEventPopup.h"

/// Tells of the hours in which a kiss costs nothing.
class FreeBlowKissLiveOpsPopup : public BaseEventPopup {
    COMPONENT(FreeBlowKissLiveOpsPopup, BaseEventPopup, _titleText, _descriptionText, _okButtonText)

public:
    std::string EventId() const override;
    void ShowAsUpcoming() override;

protected:
    void OnCreate() override;
    void ShowAsRunning() override;

private:
    Ref<TextLocalizer> _titleText;
    Ref<TextLocalizer> _descriptionText;
    Ref<TextLocalizer> _okButtonText;
};
