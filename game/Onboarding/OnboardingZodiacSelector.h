#pragma once

#include "game/Onboarding/OnboardingSelector.h"
#include "game/Zodiacs/ZodiacSelectorElement.h"

/// The question for the player's zodiac sign.
class OnboardingZodiacSelector : public OnboardingSelector {
    COMPONENT(OnboardingZodiacSelector, OnboardingSelector, _element)

public:
    void ApplySkipParameters() override;

protected:
    void Init() override;
    void OnEnable() override;

private:
    void Select(Zodiacs zodiac);

    std::string _element;  ///< the template of each sign
    std::vector<Ref<ZodiacSelectorElement>> _elements;
};
