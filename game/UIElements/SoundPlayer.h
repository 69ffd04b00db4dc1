#pragma once

#include "engine/Scene/Component.h"
#include "engine/Sound/Clip.h"
#include "game/Managers/Audio/SoundPack.h"

/// Plays one effect. Silent until the game has its sounds, which is after the first questions.
class SoundPlayer : public Component {
    COMPONENT(SoundPlayer, Component, sound)

public:
    void PlaySound();
    static void Play(SoundEffectEnum sound);
    /// A clip that a template has named, or none.
    static void Play(const ClipPtr& clip, float volume = 1);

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
