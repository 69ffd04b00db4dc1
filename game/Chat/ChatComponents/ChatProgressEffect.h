#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Particles.h"

class CharacterInfo;

/// Plays when relationship progress is gained: small hearts fly up to the heart at the head of the chat, which glows.
class ChatProgressEffect : public Component {
    COMPONENT(ChatProgressEffect, Component, _heartsParticleSystem, _heartBeatEffectCanvasGroup, _heartBeatFadeDuration,
              _relationshipAnimationDelay, _relationshipDelayToAnimationEnd)

public:
    void Init(CharacterInfo& characterInfo);

private:
    void Play();
    void SetBeating(bool isBeating);

    Ref<Particles> _heartsParticleSystem;
    Ref<CanvasGroup> _heartBeatEffectCanvasGroup;
    double _heartBeatFadeDuration = 0.5;
    double _relationshipAnimationDelay = 0.5;
    double _relationshipDelayToAnimationEnd = 2;

    TweenRef _relationshipProgressAnimationSequence;
};
