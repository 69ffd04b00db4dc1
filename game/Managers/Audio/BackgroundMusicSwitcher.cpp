/*
 * Ties the background music to the stack of screens: each change of the stack starts a search from
 * its last screen to its first, and the first one that maps to a music type decides.
 */
#include "game/Managers/Audio/BackgroundMusicSwitcher.h"

#include "game/Managers/ScreenManager/ScreenManager.h"

#include <ranges>

/// By class name, so that the music doesn't depend on these screens.
static BackgroundMusicType MusicOf(const BaseScreen& screen) {
    // Goes up through the base classes, so a subclass of a listed screen gets its music too.
    for (const ClassInfo* info = &screen.GetClass(); info; info = info->Base) {
        if (info->Name == "MainScreen") return BackgroundMusicType::Background;
        if (info->Name == "ChatScreen") return BackgroundMusicType::Chat;
        if (info->Name == "CutsceneScreen") return BackgroundMusicType::Cutscene;
    }
    return BackgroundMusicType::None;
}

BackgroundMusicSwitcher::BackgroundMusicSwitcher(AudioManager& audioManager, ScreenManager& screenManager)
    : _audioManager(audioManager), _screenManager(screenManager) {
    _screenManager.OnScreensStackChanged.Add(this, &BackgroundMusicSwitcher::ChangeBgMusicIfNeed);
    // Covers the screens that were on the stack before the subscription.
    ChangeBgMusicIfNeed();
}

void BackgroundMusicSwitcher::ChangeBgMusicIfNeed() {
    if (!_audioManager.IsMusicActive()) return;
    for (const BaseScreen* screen : std::views::reverse(_screenManager.Screens())) {
        const BackgroundMusicType music = MusicOf(*screen);
        if (music != BackgroundMusicType::None) return _audioManager.PlayBackgroundMusic(music);
    }
    // Reached when no screen has music of its own, also with an empty stack.
    _audioManager.PlayBackgroundMusic(BackgroundMusicType::Background);
}
