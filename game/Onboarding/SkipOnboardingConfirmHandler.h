#pragma once

#include "engine/Assets/Sprites.h"
#include "engine/Scene/Object.h"

/// Asks for confirmation before the rest of the onboarding is skipped.
class SkipOnboardingConfirmHandler : public Component {
    COMPONENT(SkipOnboardingConfirmHandler, Component, _background, _maleMascot, _femaleMascot)

public:
    /// `skipCallback` runs when the player confirms.
    void ShowConfirm(std::function<void()> skipCallback);

private:
    SpriteRef _background;
    SpriteRef _maleMascot;
    SpriteRef _femaleMascot;
};
