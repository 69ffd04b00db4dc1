#pragma once

#include "engine/Scene/Component.h"
#include "engine/Sound/Clip.h"
#include "game/Managers/Audio/SoundPack.h"

/// Plays a sound effect. Silent in a scene without an `AudioManager`.
class SoundPlayer : public Component {
    COMPONENT(SoundPlayer, Component, sound)

public:
    void PlaySound();
    static void Play(SoundEffectEnum sound);
    /// Plays a clip that a template has set. Null is silent.
    static void Play(const ClipPtr& clip, float volume = 1);

private:
    SoundEffectEnum sound = SoundEffectEnum::ButtonClick;
};

/// Plays the effect when the button on the same object is tapped.
///
///     <Button style="Primary" text="collect" ButtonSoundPlayer.sound="AddGems"/>
class ButtonSoundPlayer : public SoundPlayer {
    COMPONENT(ButtonSoundPlayer, SoundPlayer)

protected:
    void OnCreate() override;
};
