/*
 * Declares a control that holds the terms of one sale until its button is pressed and the payment
 * succeeds.
 */
#pragma once

#include "engine/Ui/Button.h"
#include "game/Chat/ChatBottomControls/ChatFootNote.h"

class StoryScreen;

/// Sells the next session for gems.
class PaidSessionWidget : public Component {
    COMPONENT(PaidSessionWidget, Component, _note, _continueButton)

public:
    // A further call replaces the terms and makes the button sell again after a purchase.
    void Init(int price, int nextSessionId, StoryScreen& sourceScreen, std::function<void()> onPurchased);

protected:
    void OnCreate() override;

private:
    void Buy();

    Ref<ChatFootNote> _note;
    Ref<Button> _continueButton;

    int _price = 0;
    int _nextSessionId = 0;
    Ref<StoryScreen> _sourceScreen;
    std::function<void()> _paidSessionSuccessPurchaseCallback;  ///< empty after the purchase
};
