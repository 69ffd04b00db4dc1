#pragma once

#include "game/Onboarding/OnboardingSelector.h"
#include "game/Player/InterestToggle.h"

/// What the player likes: a fixed number of things. With the last one the questions are over; until "done" is tapped,
/// each can still be taken back.
class OnboardingInterestsSelector : public OnboardingSelector {
    COMPONENT(OnboardingInterestsSelector, OnboardingSelector, _secondLocalizedPhraseKey, _element,
              _selectedInterestCountText, _doneButton)

public:
    void ApplySkipParameters() override;

protected:
    void Init() override;
    void OnEnable() override;

private:
    int Wanted() const;
    void OnToggled(bool isOn);
    void ShowCount();
    void LockOthers();
    void UnlockAll();
    void Done();

    std::string _secondLocalizedPhraseKey;  ///< once there are enough
    std::string _element;                   ///< the template of each one
    Ref<Label> _selectedInterestCountText;
    Ref<Button> _doneButton;

    std::vector<Ref<InterestToggle>> _instantiatedInterestElements;
    std::vector<std::string> _selectedInterestNames;
    int _selectedInterestsCount = 0;
};
