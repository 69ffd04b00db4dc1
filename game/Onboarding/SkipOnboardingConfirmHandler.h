#pragma once

#include "engine/Assets/Sprites.h"
#include "engine/Scene/Object.h"

/// Asks once more before all the questions are left out.
class SkipOnboardingConfirmHandler : public Component {
    COMPONENT(SkipOnboardingConfirmHandler, Component, _background, _maleMascot, _femaleMascot)

public:
    /// `skipCallback` runs when the player is sure.
    void ShowConfirm(std::function<void()> skipCallback);

private:
    SpriteRef _background;
    SpriteRef _maleMascot;
    SpriteRef _femaleMascot;
};
