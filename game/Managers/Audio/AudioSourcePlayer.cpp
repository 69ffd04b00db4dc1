/*
 * Runs one source through the states Paused, Playing and DraggingPause, with completion as a
 * separate flag. A new clip waits until the fade-out of the current one is over, then starts and
 * fades in. Changes of state pass through SetState, which tells the listeners. OnUpdate notices
 * the end of a clip when the source has stopped although the state is still Playing.
 */
#include "game/Managers/Audio/AudioSourcePlayer.h"

#include "engine/Core/Alarm.h"
#include "game/Extensions/VectorExtensions.h"

REGISTER_COMPONENT(AudioSourcePlayer)

void AudioSourcePlayer::ChangeClip(ClipPtr newClip, double fadeOutDuration, double fadeInDuration, float fromProgress,
                                   bool loop) {
    if (!newClip) return;
    _nextClip = std::move(newClip);
    _nextClipFadeInDuration = fadeInDuration;
    _nextClipLoop = loop;
    // A fade-out is already running and will pick up the clip that was stored last.
    if (_previousClipFadingOutIsInProgress) return;

    // During a fade, the volume to restore is the fade's target.
    _nextClipTargetVolume = _fade && !_fade->IsOver() ? _fadeTargetVolume : _source.Volume();
    // Has to be set before Fade, which calls BeginNextClip at once if there is nothing to fade;
    // set afterwards, the flag would stay true.
    _previousClipFadingOutIsInProgress = true;
    Fade(0, fadeOutDuration, [this, fromProgress] { BeginNextClip(fromProgress); });
}

void AudioSourcePlayer::BeginNextClip(float fromProgress) {
    _previousClipFadingOutIsInProgress = false;
    SetPlaying(false);
    _source.SetClip(std::move(_nextClip));
    _source.SetLooping(_nextClipLoop);
    SetProgress(fromProgress);
    if (_isCompleted) SetProgress(0);
    Play();
    Fade(_nextClipTargetVolume, _nextClipFadeInDuration);
}

void AudioSourcePlayer::Pause() {
    if (_state != State::Playing) return;
    SetPlaying(false);
    _source.Pause();
}

void AudioSourcePlayer::SetProgress(float value) {
    const int64_t length = _source.CurrentClip() ? _source.CurrentClip()->Length() : 0;
    const int64_t last = std::max<int64_t>(length - 1, 0);
    // For a length of 1000, 0.5 gives position 500, while 1 gives 1000, which is past the last
    // position 999 and completes the clip. Without a clip, both values are 0 and it counts as
    // completed.
    const auto target = static_cast<int64_t>(static_cast<double>(length) * Clamp01(value));
    if (target < last) _source.SetPosition(target);
    SetCompleted(target >= last);
}

void AudioSourcePlayer::SetDraggingPauseState(bool value) {
    if (value == IsDraggingPauseState()) return;
    if (value) {
        _source.Pause();
        SetState(State::DraggingPause);
    } else if (_isCompleted || !_source.CurrentClip()) {
        SetState(State::Paused);
    } else {
        // Playback goes on after the drag even if the clip was paused before it.
        Play();
    }
}

void AudioSourcePlayer::StopAndClear() {
    // Drops a pending change of clip and restores the volume that its fade-out had lowered.
    if (std::exchange(_previousClipFadingOutIsInProgress, false)) {
        _fade->Kill();
        _source.SetVolume(_nextClipTargetVolume);
        _nextClip = nullptr;
    }
    SetPlaying(false);
    _source.SetClip(nullptr);
}

void AudioSourcePlayer::FadeToTargetVolume(float targetVolume, double duration) {
    if (_previousClipFadingOutIsInProgress) {
        // Fade would kill the fade-out whose end starts the next clip, so only the volume that
        // this clip rises to is changed.
        _nextClipTargetVolume = targetVolume;
    } else {
        Fade(targetVolume, duration);
    }
}

void AudioSourcePlayer::OnUpdate() {
    if (_state != State::Playing) return;
    Alarm::StayAwake();
    if (_source.IsPlaying()) return OnChangeCurrentTimeEvent(static_cast<float>(_source.Seconds()));
    SetCompleted(true);
    OnAudioHasReachedTheEndEvent();
}

void AudioSourcePlayer::Play() {
    if (_state == State::Playing) return;
    // The source has to play before SetPlaying, which calls OnUpdate at once; a silent source
    // would be taken for a finished clip.
    _source.Play();
    SetPlaying(true);
}

void AudioSourcePlayer::SetPlaying(bool isPlaying) {
    if (isPlaying == (_state == State::Playing)) return;
    if (!isPlaying && IsDraggingPauseState()) return;
    SetState(isPlaying ? State::Playing : State::Paused);
    if (isPlaying) OnUpdate();
}

void AudioSourcePlayer::SetState(State state) {
    _state = state;
    OnChangeStateEvent();
}

void AudioSourcePlayer::SetCompleted(bool isCompleted) {
    if (isCompleted == _isCompleted) return;
    _isCompleted = isCompleted;
    if (isCompleted) {
        SetPlaying(false);
        _source.Stop();
        if (_source.CurrentClip()) _source.SetPosition(_source.CurrentClip()->Length() - 1);
    }
    OnChangeIsCompletedEvent(isCompleted);
}

void AudioSourcePlayer::Fade(float targetVolume, double duration, std::function<void()> then) {
    if (_fade) _fade->Kill();
    _fadeTargetVolume = targetVolume;
    const float volume = _source.Volume();
    if (duration <= 0 || Approximately(volume, targetVolume)) {
        _source.SetVolume(targetVolume);
        if (then) then();
        return;
    }
    // The time shrinks with the distance: a duration of 2 from volume 1 to 0.5 takes 1 second.
    _fade = Tweens::Value<float>(volume, targetVolume, duration * std::abs(targetVolume - volume),
                                 [this](float now) { _source.SetVolume(now); });
    _fade->SetEase(Ease::Curve::Linear)->BindTo(*this);
    if (then) _fade->OnComplete(std::move(then));
}
