#pragma once

#include "engine/Sound/Source.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Image.h"
#include "game/UIElements/UIKeyboardLocking/UIKeyboardLocker.h"

class Film;

/// Plays a packaged video over all screens, with its own music instead of the game's. It pauses while the game isn't
/// focused.
class VideoRunner : public Component, public IKeyboardLocker {
    COMPONENT(VideoRunner, Component, _clip, _music, _rawImage, _canvas, _animationDuration)

public:
    VideoRunner();
    ~VideoRunner() override;

    static inline Event<> OnVideoStarted;
    static inline Event<> OnVideoEnded;
    /// Raised after the last picture.
    Event<> OnVideoLoopPointAchieved;
    /// Raised when the video is missing or damaged; the log has the reason.
    Event<> OnVideoFailed;

    void Play();
    /// Fades the video out, and then calls back. A second call does nothing.
    void Stop(std::function<void()> onHideCallback);

    std::string Id() const override { return "StartGameVideoRunner"; }
    void LockKeyboard() override { UIKeyboardLocker::LockKeyboard(*this); }
    void UnlockKeyboard() override { UIKeyboardLocker::UnlockKeyboard(*this); }

protected:
    void OnUpdate() override;

private:
    /// False when the video is over.
    bool ShowPictureAt(double seconds);
    void FollowFocus(bool hasFocus);

    std::string _clip;
    std::string _music;
    Ref<Image> _rawImage;
    Ref<CanvasGroup> _canvas;
    double _animationDuration = 0.3;

    std::unique_ptr<Film> _film;
    Source _sound{"Music"};
    bool _isPlaying = false;
    double _position = 0;
    int _shownFrames = 0;
};
