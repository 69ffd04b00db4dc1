#pragma once

#include "game/Onboarding/OnboardingSelector.h"
#include "game/Zodiacs/ZodiacSelectorElement.h"

/// The player's sign.
class OnboardingZodiacSelector : public OnboardingSelector {
    COMPONENT(OnboardingZodiacSelector, OnboardingSelector, _element)

public:
    void ApplySkipParameters() override;

protected:
    void Init() override;
    void OnEnable() override;

private:
    void Select(Zodiacs zodiac);

    std::string _element;  ///< the template of each one
    std::vector<Ref<ZodiacSelectorElement>> _elements;
};
