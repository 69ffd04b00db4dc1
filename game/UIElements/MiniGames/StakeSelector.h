#pragma once

#include "engine/Scene/Object.h"
#include "engine/Ui/TextInput.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/UIElements/HoldableButton.h"

/// Sets the stake in gems, with two buttons and an input field.
class StakeSelector : public Component {
    COMPONENT(StakeSelector, Component, _minusButton, _plusButton, _stakeField, _initialDelay, _delayDecayMultiplier,
              _maxChangePerFrame)

public:
    int Stake = 1;
    Event<> OnValueChanged;
    PurchaseSourceInfo ministorePurchaseSourceInfo;

    /// The stake is at least 1. With the check, a stake above the player's gems opens the mini store, and is then
    /// lowered to the balance.
    void SetStake(int stake, bool checkIfPlayerHasGems);
    /// When true, the minus button isn't interactable at a stake of 1. When false, it always is.
    void SetContainerFaded(bool containerFaded);

protected:
    void OnStart() override;

private:
    void FollowHolding(HoldableButton& button, int direction);
    Routine ChangeWhileHeld(int direction);
    Task<> OfferGems(int stake);
    void ReadField();
    void ApplyStake(int stake);
    static int MostStake();

    Ref<HoldableButton> _minusButton;
    Ref<HoldableButton> _plusButton;
    Ref<TextInput> _stakeField;
    float _initialDelay = 0.5f;
    float _delayDecayMultiplier = 0.95f;
    int _maxChangePerFrame = 3;

    int _stakeBeforeTyping = 1;
    bool _isFaded = true;
    bool _isOffering = false;
};
