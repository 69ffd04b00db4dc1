/*
 * Shares one background among trails by counting them. `_holders` covers every `Hold` until its
 * `Release`, but `_tapTakers` only the darkening ones, so a trail that didn't darken must not call
 * `LetTapsThrough`.
 */
#include "game/UIElements/Currency/RewardBackdrop.h"

REGISTER_COMPONENT(RewardBackdrop)

void RewardBackdrop::Hold(bool darken) {
    ++_holders;
    if (!darken) return;
    ++_tapTakers;
    GetObject().SetActive(true);
    Get<CanvasGroup>()->SetCatchesTouches(true);
    FadeTo(1);
}

void RewardBackdrop::LetTapsThrough() {
    if (--_tapTakers == 0) Get<CanvasGroup>()->SetCatchesTouches(false);
}

void RewardBackdrop::Release() {
    if (--_holders > 0) return;
    // A darkening `Hold` during the delay or the fade replaces this tween and continues from the
    // current alpha.
    FadeTo(0)->SetDelay(_fadeDuration)->OnComplete([this] { GetObject().SetActive(false); });
}

TweenRef RewardBackdrop::FadeTo(float alpha) {
    if (_fade) _fade->Kill();
    CanvasGroup& group = *Get<CanvasGroup>();
    _fade = Tweens::Value<float>(group.GetAlpha(), alpha, _fadeDuration, [&group](float now) { group.SetAlpha(now); });
    return _fade->BindTo(*this);
}
