#pragma once

#include "engine/Ui/Button.h"
#include "game/Tabs/CharacterChooserTab/CardSwiper.h"

/// The two buttons below the deck. They answer for the card on top, and fade away while it is dragged. A blind date's
/// price stands on the like.
class CardFooter : public Component {
    COMPONENT(CardFooter, Component, _likeButton, _dislikeButton, _fadeButtonsSeconds)

public:
    /// Without a card they fade away.
    void Follow(CardSwiper* card);

protected:
    void OnCreate() override;

private:
    void Choose(CardChoose choice);
    void Show(bool isShown);

    Ref<Button> _likeButton;
    Ref<Button> _dislikeButton;
    double _fadeButtonsSeconds = 0.3;

    Ref<CardSwiper> _cardSwiper;
};
