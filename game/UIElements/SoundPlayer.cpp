/*
 * Passes effects on to the audio manager if there is one. The button variant only connects the
 * click to the inherited method, which reads the chosen effect at each tap.
 */
#include "game/UIElements/SoundPlayer.h"

#include "engine/Ui/Button.h"
#include "game/Game.h"
#include "game/Managers/Audio/AudioManager.h"

REGISTER_COMPONENT(SoundPlayer)
REGISTER_COMPONENT(ButtonSoundPlayer)

void SoundPlayer::PlaySound() {
    Play(sound);
}

void SoundPlayer::Play(SoundEffectEnum sound) {
    if (AudioManager* audio = Game::AudioManager()) audio->PlaySoundEffect(sound);
}

void SoundPlayer::Play(const ClipPtr& clip, float volume) {
    if (AudioManager* audio = Game::AudioManager(); audio && clip) audio->PlaySoundEffect(clip, volume);
}

void ButtonSoundPlayer::OnCreate() {
    Get<Button>()->OnClick.Add(this, &SoundPlayer::PlaySound);
}
