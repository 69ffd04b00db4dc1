#pragma once

#include "game/Player/InterestToggle.h"
#include "game/Tabs/ProfileTab/ProfileSelector.h"

/// The page for the player's interests. They can be saved only when the full number is chosen.
class ProfileInterestsSelector : public ProfileSelector {
    COMPONENT(ProfileInterestsSelector, ProfileSelector, _gridContainer, _element, _selectedInterestCountText,
              _doneButton)

protected:
    void Init() override;
    void OnEnable() override;

private:
    std::vector<std::string> SelectedInterestNames() const;
    void ShowSelection();
    void Done();

    Ref<Object> _gridContainer;
    std::string _element;
    Ref<Label> _selectedInterestCountText;
    Ref<Button> _doneButton;
    std::vector<Ref<InterestToggle>> _instantiatedInterestElements;
};
