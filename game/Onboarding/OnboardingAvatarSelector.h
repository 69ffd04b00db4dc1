#pragma once

#include "game/Onboarding/OnboardingSelector.h"

struct PlayerAvatarData;

/// The question for the player's avatar, with all free avatars.
class OnboardingAvatarSelector : public OnboardingSelector {
    COMPONENT(OnboardingAvatarSelector, OnboardingSelector, _element)

public:
    void ApplySkipParameters() override;

protected:
    void Init() override;
    void OnEnable() override;

private:
    static void Select(const PlayerAvatarData& avatar);

    std::string _element;  ///< the template of each avatar
};
