#pragma once

#include "engine/Core/Date.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/Ring.h"

class LocalizedTimer;

/// Says in a chat for how long bold answers still cost less. A tap explains it.
class DynamicDiscountPaidInteractivesChatIcon : public Component {
    COMPONENT(DynamicDiscountPaidInteractivesChatIcon, Component, _button, _progressBar, _localizedTimer)

protected:
    void OnCreate() override;

private:
    void Show(bool isActive);
    void ShowProgress(TimeSpan left);

    Ref<Button> _button;  ///< all that is seen
    Ref<Ring> _progressBar;
    Ref<LocalizedTimer> _localizedTimer;
};
