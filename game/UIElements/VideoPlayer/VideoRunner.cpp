/*
 * Advances its own clock in each update, decodes the film up to that time and shows the newest
 * picture. The music runs beside it and follows the focus of the app. Play and Stop frame this
 * with a fade and the keyboard lock.
 */
#include "game/UIElements/VideoPlayer/VideoRunner.h"

#include "engine/App/App.h"
#include "engine/Assets/Resources.h"
#include "engine/Assets/Sprites.h"
#include "engine/Core/Alarm.h"
#include "engine/Core/Clock.h"
#include "engine/Draw/Film.h"
#include "engine/Ui/Fade.h"
#include "game/Game.h"
#include "game/Managers/Audio/AudioManager.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(VideoRunner)

/// After a long frame, the video continues where it was instead of skipping ahead.
static constexpr double LongestStep = 0.1;
static constexpr float FilmMusicVolume = 0.1f;

// The constructor and destructor are defined here because the header only declares Film, and the
// unique_ptr needs the whole type.
VideoRunner::VideoRunner() = default;
VideoRunner::~VideoRunner() = default;

void VideoRunner::Play() {
    if (std::exchange(_isPlaying, true)) return;
    LockKeyboard();
    _canvas->SetAlpha(0);
    Fade(*_canvas, 1, _animationDuration);
    OnVideoStarted();
    // Without active music the film stays silent, and OnUpdate checks the focus itself.
    if (!Game::AudioManager()->IsMusicActive()) return;
    _sound.SetClip(Clip::Load(Resources::Find(_music, ".ogg .wav"), Clip::Kind::Streamed));
    _sound.SetVolume(FilmMusicVolume);
    FollowFocus(App::Current().HasFocus());
    App::Current().OnFocusChanged.Add(this, &VideoRunner::FollowFocus);
}

void VideoRunner::Stop(std::function<void()> onHideCallback) {
    if (!std::exchange(_isPlaying, false)) return;
    // Ends a fade-in that is still running, which would otherwise compete for the same alpha.
    Tweens::KillOf(*_canvas);
    Fade(*_canvas, 0, _animationDuration)
        ->OnStep([this] { _sound.SetVolume(FilmMusicVolume * _canvas->GetAlpha()); })
        ->OnComplete([this, onHideCallback] {
            // The callback comes last because it may destroy this object.
            _sound.Stop();
            UnlockKeyboard();
            onHideCallback();
        });
    OnVideoEnded();
}

void VideoRunner::OnUpdate() {
    if (!_isPlaying || !App::Current().HasFocus()) return;
    Alarm::StayAwake();
    _position += std::min(Clock::FrameSeconds(), LongestStep);
    // The film is opened at the first picture, so this also catches a missing file.
    try {
        if (ShowPictureAt(_position)) return;
    } catch (const std::exception& error) {
        Tirvo::LogError("Can't play " + _clip + ": " + error.what());
        return OnVideoFailed();
    }
    // Playing goes on until a listener calls Stop.
    OnVideoLoopPointAchieved();
}

bool VideoRunner::ShowPictureAt(double seconds) {
    if (!_film) _film = std::make_unique<Film>(Resources::ReadBytes(_clip, ".ivf"));
    const int before = _shownFrames;
    // Frames count from 0: at 25 per second, 0.1 seconds gives 2.5, so frames 0 to 2 are decoded
    // and the counter is 3.
    for (; _shownFrames <= seconds * _film->FramesPerSecond(); ++_shownFrames)
        if (!_film->Advance()) return false;
    if (_shownFrames == before) return true;
    if (const SpriteRef& shown = _rawImage->GetSprite()) {
        shown->Picture->Update(0, 0, _film->Picture());
    } else {
        // The first picture creates the sprite and reveals the image; later ones overwrite its
        // pixels.
        _rawImage->SetSprite(Sprites::Make(_clip, _film->Picture()));
        _rawImage->GetObject().SetActive(true);
    }
    return true;
}

void VideoRunner::FollowFocus(bool hasFocus) {
    if (_isPlaying && hasFocus != _sound.IsPlaying()) hasFocus ? _sound.Play() : _sound.Pause();
}
