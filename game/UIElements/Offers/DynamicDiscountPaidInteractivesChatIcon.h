#pragma once

#include "engine/Core/Date.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/Ring.h"

class LocalizedTimer;

/// Counts down the discount on paid answers in a chat. A tap opens the popup of the discount.
class DynamicDiscountPaidInteractivesChatIcon : public Component {
    COMPONENT(DynamicDiscountPaidInteractivesChatIcon, Component, _button, _progressBar, _localizedTimer)

protected:
    void OnCreate() override;

private:
    void Show(bool isActive);
    void ShowProgress(TimeSpan left);

    Ref<Button> _button;  ///< contains all visible elements
    Ref<Ring> _progressBar;
    Ref<LocalizedTimer> _localizedTimer;
};
