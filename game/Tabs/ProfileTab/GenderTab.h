#pragma once

#include "game/Player/GenderToggle.h"
#include "game/Tabs/ProfileTab/ProfileSelector.h"

/// The page for the player's preferred gender and for LGBT characters. The button stores both answers.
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
