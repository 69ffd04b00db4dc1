/*
 * Plays a hug around a counter: the body fades in while the hands close, holds, then the hands
 * open and the body fades out. One number from 0 to 1 drives the whole pose through Hug. With the
 * default durations the sequence takes 0.3 + 0.3 + 0.3 + 0.3 = 1.2 seconds, and then the object is
 * destroyed and the caller's function runs.
 */
#include "game/UIElements/LoyaltySystem/LoyaltyCounterAnimation.h"

#include "game/Game.h"
#include "game/UI/UILayers.h"

REGISTER_COMPONENT(LoyaltyCounterAnimation)

void LoyaltyCounterAnimation::Animate(Object& counter, std::function<void()> onComplete) {
    _counter = &counter;
    // The hands leave this object's hierarchy to be drawn in another layer, so OnDestroy has to
    // destroy them separately.
    _hands->SetParent(Game::UILayers()->CurrencyCountersFront());
    Hug(0);
    const auto fade = [this](float alpha) { _bodyCanvasGroup->SetAlpha(alpha); };
    const auto hug = [this](float part) { Hug(part); };
    const auto sequence = Tweens::MakeSequence();
    sequence->Append(Tweens::Value<float>(0, 1, _fadeDuration, fade));
    sequence->Join(Tweens::Value<float>(0, 1, _huggingDuration, hug)->SetEase({Ease::Curve::OutBack, 2}));
    sequence->AppendPause(_huggingDuration);
    sequence->Append(Tweens::Value<float>(1, 0, _huggingDuration, hug));
    sequence->Append(Tweens::Value<float>(1, 0, _fadeDuration, fade));
    sequence->BindTo(*this)->OnComplete([this, onComplete = std::move(onComplete)] {
        GetObject().Destroy();
        onComplete();
    });
}

void LoyaltyCounterAnimation::OnDestroy() {
    if (_hands) _hands->Destroy();
}

/// Turns and scales the counter together with Vori. The counter's pivot is its corner, so Vori follows its centre.
void LoyaltyCounterAnimation::Hug(float part) {
    constexpr float HandsWay = 64;  // to the counter
    constexpr float HandsGap = 12;  // keeps the hands from covering the digits
    if (!_counter) return;
    const float scale = Mix(1.f, _huggingScale, part);
    // The counter takes its new pose first, because the followers read their centre from its world
    // box.
    _counter->Place().SetScale(scale);
    _counter->Place().SetRotation(_huggingRotation * part);
    for (Object* follower : {&GetObject(), _hands.Get()}) {
        follower->Place().SetScale(scale);
        follower->Place().SetRotation(_huggingRotation * part);
        follower->Place().SetWorldPosition(_counter->Place().WorldBox().Centre());
    }
    // OutBack overshoots, so part can exceed 1 for a moment.
    _hands->Get<CanvasGroup>()->SetAlpha(std::min(part, 1.f));
    // For a counter 200 wide, the hands move from 100 + 12 + 64 = 176 to 112 from its centre.
    const float reach = _counter->Place().Size().X / 2 + HandsGap + HandsWay * (1 - part);
    _leftHandImage->Place().SetPosition({-reach, 0});
    _rightHandImage->Place().SetPosition({reach, 0});
}
