/*
 * Plays the hearts and the glow for each progress notification of the character. Init subscribes
 * Play, which builds one timed sequence that calls SetBeating twice, first to start the effect and
 * then to end it.
 */
#include "game/Chat/ChatComponents/ChatProgressEffect.h"

#include "engine/Ui/Fade.h"
#include "game/Characters/CharacterProgressController.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(ChatProgressEffect)

void ChatProgressEffect::Init(CharacterInfo& characterInfo) {
    characterInfo.CharacterProgressController().OnProgressChanged.Add(this, [this](float) { Play(); });
}

void ChatProgressEffect::Play() {
    // The old sequence would otherwise switch off the new effect too early. With the default
    // times, gains at seconds 0 and 1 end the beating at 3.5 instead of 2.5.
    if (_relationshipProgressAnimationSequence) _relationshipProgressAnimationSequence->Kill();
    _relationshipProgressAnimationSequence = Tweens::MakeSequence()
                                                 ->AppendPause(_relationshipAnimationDelay)
                                                 ->AppendCall([this] { SetBeating(true); })
                                                 ->AppendPause(_relationshipDelayToAnimationEnd)
                                                 ->AppendCall([this] { SetBeating(false); })
                                                 ->BindTo(*this);
}

void ChatProgressEffect::SetBeating(bool isBeating) {
    isBeating ? _heartsParticleSystem->Play() : _heartsParticleSystem->Stop();
    // A fade that is still running would compete with the new one for the same group.
    Tweens::KillOf(*_heartBeatEffectCanvasGroup);
    Fade(*_heartBeatEffectCanvasGroup, isBeating ? 1.f : 0.f, _heartBeatFadeDuration);
}
