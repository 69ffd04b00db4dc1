/*
 * Passes on taps on a face-down card and the end of its turn, and plays the vanishing of a matched
 * tile.
 */
#include "game/MiniGames/MatchingPairs/MatchingPairsTile.h"

REGISTER_COMPONENT(MatchingPairsTile)

void MatchingPairsTile::OnCreate() {
    _button->OnClick.Add(this, [this] {
        if (!_card->IsTurning() && !_card->IsFaceUp()) OnSelected(*this);
    });
}

void MatchingPairsTile::Flip() {
    // Draw the tile above its neighbours.
    GetObject().MoveToEnd();
    _card->Turn(true, [this] { OnFlipped(); });
}

void MatchingPairsTile::MarkAsMatched() {
    _button->SetEnabled(false);
    _matchedVfx->SetActive(true);
    // Only the card shrinks and is switched off; the tile object itself stays, so the board keeps
    // its places.
    Tweens::Scale(_card->GetObject(), 0, _matchedAnimationDuration)
        ->SetDelay(_delayToHide)
        ->SetEase(Ease::In)
        ->OnComplete([this] { _card->GetObject().SetActive(false); });
}
