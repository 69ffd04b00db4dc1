/*
 * Turns a portrait frame over in an endless tween and swaps the picture between rounds.
 */
#include "game/Screens/CharacterSelectionScreen/CharacterSelectionImage.h"

REGISTER_COMPONENT(CharacterSelectionImage)

/// The part of a round that each half of the turn takes.
static constexpr float TurnPart = 0.16f;

void CharacterSelectionImage::Setup(ISpriteSource& spriteSource) {
    _spriteSource = &spriteSource;
    SetSprite(spriteSource.GetSprite());
}

void CharacterSelectionImage::OnEnable() {
    const auto turn = [this](float part) {
        // Narrow at both ends of a round and full in between: part 0.08 gives 0.08 / 0.16, half
        // the width, and 0.16 to 0.84 the full width.
        Place().SetScale({std::max(0.02f, Clamp01(std::min(part, 1 - part) / TurnPart)), 1});
    };
    _flip = Tweens::Value<float>(0, 1, _flipSeconds, turn);
    // A new round starts where the frame is narrowest, which hides the swap.
    _flip->SetEase(Ease::Curve::Linear)->SetLoops(-1)->BindTo(*this)->OnLoop([this] { ShowNext(); });
}

void CharacterSelectionImage::ShowNext() {
    if (_overrideSprite) {
        SetSprite(_overrideSprite);
    } else if (_spriteSource) {
        SetSprite(_spriteSource->GetSprite());
    }
}

void CharacterSelectionImage::Rest() {
    if (_flip) _flip->Kill();
    // The tween may have been stopped in mid-turn, with the frame still narrow.
    Place().SetScale(1);
}
