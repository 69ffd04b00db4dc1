#pragma once

#include "game/Onboarding/OnboardingSelector.h"

struct PlayerAvatarData;

/// The player's own picture: all the free ones.
class OnboardingAvatarSelector : public OnboardingSelector {
    COMPONENT(OnboardingAvatarSelector, OnboardingSelector, _element)

public:
    void ApplySkipParameters() override;

protected:
    void Init() override;
    void OnEnable() override;

private:
    static void Select(const PlayerAvatarData& avatar);

    std::string _element;  ///< the template of each one
};
