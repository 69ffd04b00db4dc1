#pragma once

#include "game/Screens/BaseScreen.h"

class Button;
class FadeAnimator;
class ISwipeableObject;
class Label;
class SwipeBackCard;

/// Returns the last declined card to the top of the deck. Common characters cost gems, unless the player has VIP.
class SwipeBackScreen : public BaseScreen {
    COMPONENT(SwipeBackScreen, BaseScreen, _freeReturnButton, _paidReturnButton, _subscribeButton, _backButton, _text,
              _previousCard, _currentCard, _fade)

public:
    static constexpr const char* LogChannel = "SwipeBackScreen";

    static void Open();
    /// Whether the card is free also without VIP.
    static bool IsFree(const ISwipeableObject* card);

    void OnScreenFocusEnter() override;

private:
    void Init();
    bool IsPaid() const;
    void UpdateView();
    void OnBenefitsChanged();
    void ReturnLastCard();

    Ref<Button> _freeReturnButton;
    Ref<Button> _paidReturnButton;
    Ref<Button> _subscribeButton;
    Ref<Button> _backButton;
    Ref<Label> _text;
    Ref<SwipeBackCard> _previousCard;
    Ref<SwipeBackCard> _currentCard;
    Ref<FadeAnimator> _fade;

    Ref<ISwipeableObject> _previousCharacter;
    Ref<ISwipeableObject> _currentCharacter;
    int _price = 0;
    bool _wasVip = false;
    bool _isReturned = false;
};
