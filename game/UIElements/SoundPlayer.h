#pragma once

#include "engine/Scene/Component.h"
#include "game/Managers/Audio/SoundPack.h"

/// Plays one effect. Silent where nobody makes sounds yet.
class SoundPlayer : public Component {
    COMPONENT(SoundPlayer, Component, sound)

public:
    void PlaySound();

private:
    SoundEffectEnum sound = SoundEffectEnum::ButtonClick;
};

/// The same when the button on its object is tapped.
///
///     <Button style="Primary" text="collect" ButtonSoundPlayer.sound="AddGems"/>
class ButtonSoundPlayer : public SoundPlayer {
    COMPONENT(ButtonSoundPlayer, SoundPlayer)

protected:
    void OnCreate() override;
};
