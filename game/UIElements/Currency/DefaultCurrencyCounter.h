#pragma once

#include "game/UIElements/Currency/CurrencyCounter.h"

/// The usual counter: its plus leads to the store, its arrow to everything that the player has.
class DefaultCurrencyCounter : public CurrencyCounter {
    COMPONENT(DefaultCurrencyCounter, CurrencyCounter, _storePlusSign, _currenciesPanelButtonContainer, _forceShowArrow)

protected:
    bool LeftActionIsAvailable() const override;
    bool RightActionIsAvailable() const override;
    void LeftSideClickAction() override;
    void RightSideClickAction() override;
    void UpdateCounterElements() override;

private:
    Ref<Object> _storePlusSign;
    Ref<Object> _currenciesPanelButtonContainer;
    bool _forceShowArrow = false;  ///< otherwise only a global counter has it
};
