#pragma once

#include "engine/Scene/Object.h"
#include "engine/Ui/TextInput.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/UIElements/HoldableButton.h"

/// How many gems the player wants to play for: less, more, or written down.
class StakeSelector : public Component {
    COMPONENT(StakeSelector, Component, _minusButton, _plusButton, _stakeField, _initialDelay, _delayDecayMultiplier,
              _maxChangePerFrame)

public:
    int Stake = 1;
    Event<> OnValueChanged;
    PurchaseSourceInfo ministorePurchaseSourceInfo;

    /// At least 1. Asked to check, it offers gems for a stake that is more than the player has, and then takes what
    /// there is.
    void SetStake(int stake, bool checkIfPlayerHasGems);
    /// On, "less" is muted at a stake of 1. Off, it never is: all of it is pale already.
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

    bool _isFaded = true;
    bool _isOffering = false;
};
