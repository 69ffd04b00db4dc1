#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Image.h"
#include "game/UIElements/Animations/TurningCard.h"

/// One tile of the board. Once its pair is found it shines for a moment and disappears.
class MatchingPairsTile : public Component {
    COMPONENT(MatchingPairsTile, Component, _card, _button, _contentImage, _matchedVfx, _delayToHide,
              _matchedAnimationDuration)

public:
    /// It was tapped while it was face down.
    Event<MatchingPairsTile&> OnSelected;
    /// It has finished turning face up.
    Event<> OnFlipped;

    void SetImageSprite(SpriteRef sprite) { _contentImage->SetSprite(std::move(sprite)); }
    const SpriteRef& StoredSprite() const { return _contentImage->GetSprite(); }
    bool IsFaceUp() const { return _card->IsFaceUp() && !_card->IsTurning(); }

    void Flip();
    void FlipBack() { _card->Turn(false); }
    void MarkAsMatched();

protected:
    void OnCreate() override;

private:
    Ref<TurningCard> _card;
    Ref<Button> _button;
    Ref<Image> _contentImage;
    Ref<Object> _matchedVfx;
    double _delayToHide = 1;
    double _matchedAnimationDuration = 0.3;
};
