/*
 * Moves a card between its place on the table and one below the page, and turns it to show a
 * prize, a multiplier or nothing. Prepare resets what the last round left, SetFace fills the
 * front, and FadeIn brings the card in. A touch is passed on through OnClick; the owner then calls
 * Open for the chosen card or Reveal for the others. SetFace must come before Open, which picks
 * the sound and the glow by the face that was set.
 */
#include "game/Screens/LuckyHand/LuckyHandCard.h"

#include "engine/Ui/Fade.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/UIElements/SoundPlayer.h"

#include <fmt/format.h>

REGISTER_COMPONENT(LuckyHandCard)

static constexpr float WayHome = 2000;

void LuckyHandCard::OnCreate() {
    Super::OnCreate();
    // Read once, before Prepare first moves the card away from its template position.
    _tablePosition = Place().Position();
    _border->SetColor(_accent);
    _glowImage->SetColor(_accent);
    _button->OnClick.Add(this, [this] { OnClick(); });
}

CanvasGroup& LuckyHandCard::Group() const {
    return GetObject().GetOrAdd<CanvasGroup>();
}

void LuckyHandCard::Prepare(int level, bool isOpen) {
    // A move or scale still running from the last round would override the position and scale set
    // below.
    Tweens::KillOf(GetObject());
    // Levels count from 1: with three backs, level 2 takes index 1 and level 5 stays at index 2.
    // Level 0 would wrap the unsigned index.
    _backImage->SetSprite(_backs[std::min(static_cast<std::size_t>(level), _backs.size()) - 1]);
    _border->GetObject().SetActive(false);
    _glowImage->GetObject().SetActive(false);
    SetAngle(isOpen ? FaceUp : 0);
    Group().SetAlpha(0);
    Place().SetScale(1);
    Place().SetPosition(_tablePosition - Vec2{0, WayHome});
}

void LuckyHandCard::SetFace(Reward reward, int multiplier) {
    _isFail = reward.amount == 0;
    _fail->SetActive(_isFail);
    _prize->SetActive(!_isFail && multiplier == 0);
    _times->SetActive(multiplier > 0);
    for (const auto& text : _timesTexts)
        text->SetText(fmt::format("×{}", multiplier));
    // The empty card keeps its old sprites and text, which stay hidden with the prize.
    if (_isFail) return;
    const CurrencySettings& currency = CurrenciesSettings::Get(reward.currency);
    _rewardImage->SetSprite(Sprites::Find(currency.luckyHandSprite));
    for (const auto& corner : _cornerImages)
        corner->SetSprite(Sprites::Find(currency.luckyHandIconSprite));
    _rewardText->SetText(reward.GetFormattedReward(BoosterUnits::Hours));
}

void LuckyHandCard::FadeIn(double delay, std::function<void()> onComplete) {
    Tweens::Move(GetObject(), _tablePosition, _animationDuration)
        ->SetEase(Ease::Out)
        ->SetDelay(delay)
        ->OnComplete([this, onComplete = std::move(onComplete)] {
            SoundPlayer::Play(_cardDrawAudioClip);
            if (onComplete) onComplete();
        });
    Fade(Group(), IsFaceUp() ? DimmedAlpha : 1, _animationDuration / 2)->SetDelay(delay);
}

void LuckyHandCard::FadeOut(double delay) {
    Tweens::Move(GetObject(), _tablePosition - Vec2{0, WayHome}, _animationDuration)
        ->SetEase(Ease::Curve::InQuad)
        ->SetDelay(delay);
    Dim(0);
}

void LuckyHandCard::Open(std::function<void()> onComplete) {
    GetObject().SetSiblingIndex(GetObject().Parent()->ChildCount() - 1);
    Turn(true, [this, onComplete = std::move(onComplete)] {
        if (_isFail) {
            SoundPlayer::Play(_failCardAudioClip);
        } else {
            Celebrate();
        }
        // Unlike in FadeIn, the callback isn't checked, so it must not be empty.
        onComplete();
    });
}

void LuckyHandCard::Celebrate() {
    _border->GetObject().SetActive(true);
    _glowImage->GetObject().SetActive(true);
    _sparks->Play();
    Tweens::Scale(GetObject(), _openCardScale, 0.3)->SetEase({Ease::Curve::OutBack, 2});
    SoundPlayer::Play(_winCardAudioClip);
}

const Image* LuckyHandCard::Prize() const {
    return _prize->IsActive() ? _rewardImage.Get() : nullptr;
}

void LuckyHandCard::Reveal() {
    Turn(true);
    Dim(MissedAlpha);
}

void LuckyHandCard::Dim(float alpha) {
    // Stops an earlier fade, so that two don't write the same alpha.
    Tweens::KillOf(Group());
    Fade(Group(), alpha, 0.2);
}
