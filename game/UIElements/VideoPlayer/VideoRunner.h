#pragma once

#include "engine/Sound/Source.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Image.h"
#include "game/UIElements/UIKeyboardLocking/UIKeyboardLocker.h"

class Film;

/// Shows a packaged film over everything, with its own music in place of the game's. It stands still while the game
/// hasn't the focus.
class VideoRunner : public Component, public IKeyboardLocker {
    COMPONENT(VideoRunner, Component, _clip, _music, _musicVolume, _rawImage, _canvas, _animationDuration)

public:
    VideoRunner();
    ~VideoRunner() override;

    static inline Event<> OnVideoStarted;
    static inline Event<> OnVideoEnded;
    /// Behind its last picture.
    Event<> OnVideoLoopPointAchieved;
    /// It is missing or damaged; the log knows more.
    Event<> OnVideoFailed;

    void Play();
    /// Calls back when it has faded out. A second call does nothing.
    void Stop(std::function<void()> onHideCallback);

    std::string Id() const override { return "StartGameVideoRunner"; }
    void LockKeyboard() override { UIKeyboardLocker::LockKeyboard(*this); }
    void UnlockKeyboard() override { UIKeyboardLocker::UnlockKeyboard(*this); }

protected:
    void OnUpdate() override;

private:
    /// False when the film is over.
    bool ShowPictureAt(double seconds);
    void FollowFocus(bool hasFocus);

    std::string _clip;
    std::string _music;
    float _musicVolume = 0.1f;
    Ref<Image> _rawImage;
    Ref<CanvasGroup> _canvas;
    double _animationDuration = 0.3;

    std::unique_ptr<Film> _film;
    Source _sound{"Music"};
    bool _isPlaying = false;
    double _position = 0;
    int _shownFrames = 0;
};
