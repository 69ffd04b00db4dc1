/*
 * Animates the sign in a single sequence, so that starting one animation ends the other. Playing
 * enlarges and moves the sign, wobbles it and brings it back to rest by itself. Reversing replaces
 * a running sequence with the last part alone, and a reset jumps to rest without any tween.
 */
#include "game/UI/ThemeCovers/ChatThemeCoverIconAnimation.h"

#include "engine/Ui/Fade.h"

REGISTER_COMPONENT(ChatThemeCoverIconAnimation)

using enum Ease::Curve;

Sequence& ChatThemeCoverIconAnimation::BeginSequence() {
    if (_sequence) _sequence->Kill();
    _sequence = Tweens::MakeSequence();
    _sequence->BindTo(*this);
    return *_sequence;
}

void ChatThemeCoverIconAnimation::PlayAnimation() {
    Object& sign = GetObject();
    Sequence& sequence = BeginSequence();
    sequence.Insert(0, Tweens::Scale(sign, 2.2f, 0.2)->SetEase(OutCubic));
    sequence.Insert(0, Tweens::Move(sign, _animationPosition, 0.2)->SetEase(OutCubic));
    sequence.Insert(0, Fade(*_shade, 0.2f, 0.25)->SetEase(Linear));
    sequence.Insert(0.2, Tweens::Scale(sign, 2, 0.05)->SetEase(InCubic));
    // The turns follow the part that ends at 0.25 s. Three of 1/6 s take 0.5 s, so they end at
    // 0.75 s, where the return begins.
    for (const float degrees : {10.f, -10.f, 0.f})
        sequence.Append(Tweens::Turn(sign, degrees, 1. / 6)->SetEase(Linear));
    Settle(sequence, 0.75);
}

void ChatThemeCoverIconAnimation::ReverseAnimation() {
    // A sequence that has run to its end has already settled, so there is nothing to reverse.
    if (_sequence && _sequence->IsPlaying()) Settle(BeginSequence(), 0);
}

// All four tweens start together at `at`, because each join takes the start of the insert before
// it.
void ChatThemeCoverIconAnimation::Settle(Sequence& sequence, double at) {
    constexpr double Seconds = 0.2;
    sequence.Insert(at, Tweens::Scale(GetObject(), 1, Seconds)->SetEase(OutCubic));
    sequence.Join(Tweens::Move(GetObject(), {}, Seconds)->SetEase(OutCubic));
    sequence.Join(Tweens::Turn(GetObject(), 0, Seconds)->SetEase(OutCubic));
    sequence.Join(Fade(*_shade, 0, Seconds)->SetEase(Linear));
}

void ChatThemeCoverIconAnimation::ResetAllAnimations() {
    if (_sequence) _sequence->Kill();
    Place().SetScale(1);
    Place().SetPosition({});
    Place().SetRotation(0);
    _shade->SetAlpha(0);
}
