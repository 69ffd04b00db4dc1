#pragma once

#include "game/Player/GenderToggle.h"
#include "game/Tabs/ProfileTab/ProfileSelector.h"

/// Whom the player would like to meet. Both answers count together, when the button is pressed.
class GenderTab : public ProfileSelector {
    COMPONENT(GenderTab, ProfileSelector, _genderToggle, _doneButton)

protected:
    void Init() override;
    void OnEnable() override;

private:
    void Done();

    Ref<GenderToggle> _genderToggle;
    Ref<Button> _doneButton;
};
