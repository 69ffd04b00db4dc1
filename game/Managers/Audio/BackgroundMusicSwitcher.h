#pragma once

#include "game/Managers/Audio/AudioManager.h"

/// Chooses the background music by the topmost screen that has its own.
class BackgroundMusicSwitcher : public Referable {
public:
    BackgroundMusicSwitcher(AudioManager& audioManager, ScreenManager& screenManager);

    void ChangeBgMusicIfNeed();

private:
    AudioManager& _audioManager;
    ScreenManager& _screenManager;
};
