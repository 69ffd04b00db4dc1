#pragma once

#include "game/PopUps/LiveOps/BaseEventPopup.h"

/// The popup of the event during which kisses are free.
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
