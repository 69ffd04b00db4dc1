#pragma once

#include "engine/Ui/Button.h"
#include "game/Tabs/CharacterChooserTab/CardSwiper.h"

/// The like and dislike buttons below the deck. They act on the top card, and fade out while it loads or is dragged.
/// The like button shows the price of a blind date.
class CardFooter : public Component {
    COMPONENT(CardFooter, Component, _likeButton, _dislikeButton, _fadeButtonsSeconds)

public:
    /// Null fades the buttons out.
    void Follow(CardSwiper* card);

protected:
    void OnCreate() override;

private:
    void Choose(CardChoose choice);
    void HoldPrice();
    void ShowOrHide();

    Ref<Button> _likeButton;
    Ref<Button> _dislikeButton;
    double _fadeButtonsSeconds = 0.3;

    Ref<CardSwiper> _cardSwiper;
};
