#pragma once

#include "game/Onboarding/OnboardingSelector.h"
#include "game/Player/InterestToggle.h"

/// The last question: a fixed number of interests. With the last one the screen moves on to its final stage, where they
/// can still be changed until "done" is tapped.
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

    std::string _secondLocalizedPhraseKey;  ///< shown once enough are chosen
    std::string _element;                   ///< the template of each interest
    Ref<Label> _selectedInterestCountText;
    Ref<Button> _doneButton;

    std::vector<Ref<InterestToggle>> _instantiatedInterestElements;
    std::vector<std::string> _selectedInterestNames;
    int _selectedInterestsCount = 0;
};
