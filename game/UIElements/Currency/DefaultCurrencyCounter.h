#pragma once

#include "game/UIElements/Currency/CurrencyCounter.h"

/// The usual counter. Its plus sign opens the store, its arrow the panel with all currencies.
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
    bool _forceShowArrow = false;  ///< when false, only a global counter has the arrow
};
