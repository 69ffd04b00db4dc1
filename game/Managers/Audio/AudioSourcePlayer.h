#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Sound/Source.h"

/// Plays voice messages, one at a time. Starting another one ends the current one.
class AudioSourcePlayer : public Component {
    COMPONENT(AudioSourcePlayer, Component)

public:
    enum class State { Paused = 0, Playing = 1, DraggingPause = 2 };

    Event<float> OnChangeCurrentTimeEvent;  ///< in seconds, every frame while it plays
    Event<bool> OnChangeIsCompletedEvent;
    Event<> OnAudioHasReachedTheEndEvent;
    Event<> OnChangeStateEvent;

    /// Plays another clip from `fromProgress` on, a part from 0 to 1. If that is the clip's end, it starts from the
    /// beginning.
    void ChangeClip(ClipPtr newClip, double fadeOutDuration, double fadeInDuration, float fromProgress, bool loop);
    void Pause();
    /// Moves to a part of the clip, from 0 to 1. At 1 the clip is completed.
    void SetProgress(float value);
    /// Mutes the clip while the player drags its position.
    void SetDraggingPauseState(bool value);
    void StopAndClear();
    /// `duration` is that of a fade over the whole range; a shorter fade takes less.
    void FadeToTargetVolume(float targetVolume, double duration);

    const Source& AudioSource() const { return _source; }
    double CurrentClipTotalTime() const { return _source.CurrentClip() ? _source.CurrentClip()->Seconds() : 0; }
    bool IsCompleted() const { return _isCompleted; }
    State CurrentState() const { return _state; }
    bool IsDraggingPauseState() const { return _state == State::DraggingPause; }

protected:
    void OnUpdate() override;

private:
    void Play();
    void SetPlaying(bool isPlaying);
    void SetState(State state);
    void SetCompleted(bool isCompleted);
    void BeginNextClip(float fromProgress);
    void Fade(float targetVolume, double duration, std::function<void()> then = nullptr);

    Source _source{"Voice"};
    State _state = State::Paused;
    bool _isCompleted = false;

    TweenRef _fade;
    float _fadeTargetVolume = 1;
    bool _previousClipFadingOutIsInProgress = false;
    ClipPtr _nextClip;
    float _nextClipTargetVolume = 1;
    double _nextClipFadeInDuration = 0;
    bool _nextClipLoop = false;
};
