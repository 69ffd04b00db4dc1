#pragma once

#include "engine/Scene/Object.h"
#include "game/Managers/Audio/SoundPack.h"

/// One of the game's sounds, to be played by whoever has it.
class SoundPlayer : public Component {
    COMPONENT(SoundPlayer, Component, sound)

public:
    /// Nothing is heard before there is an audio manager.
    void PlaySound();

private:
    SoundEffectEnum sound = SoundEffectEnum::PopupAppear;
};

/// Gives the button beside it a sound: `<Button style="Primary" ButtonSoundPlayer.sound="ButtonClick"/>`.
class ButtonSoundPlayer : public SoundPlayer {
    COMPONENT(ButtonSoundPlayer, SoundPlayer)

protected:
    void OnCreate() override;
};
