#pragma once

#include "game/Onboarding/OnboardingSelector.h"
#include "game/Player/GenderToggle.h"

/// The first question: which characters the player wants to meet. It comes with a large welcome.
class OnboardingGenderSelector : public OnboardingSelector {
    COMPONENT(OnboardingGenderSelector, OnboardingSelector, _promoText, _background, _genderToggle, _continueButton,
              _everyoneMascot, _maleMascot, _femaleMascot, _defaultMascot)

public:
    void ApplySkipParameters() override;

protected:
    void Init() override {}
    void OnEnable() override;
    void OnDisable() override;

private:
    void RefreshContinueButton();
    void Continue();
    void ShowMascot(Gender gender);

    Ref<Object> _promoText;
    Ref<Object> _background;  ///< shown with the later questions
    Ref<GenderToggle> _genderToggle;
    Ref<Button> _continueButton;
    Ref<Object> _everyoneMascot;
    Ref<Object> _maleMascot;
    Ref<Object> _femaleMascot;
    Ref<Object> _defaultMascot;
};
