#pragma once

#include "game/Screens/PopupScreen.h"

class CurrenciesContainer;

/// Explains which adverts the purchase removes, and lists its rewards.
class NoAdsInfoPopup : public PopupScreen {
    COMPONENT(NoAdsInfoPopup, PopupScreen, _currenciesContainer)

protected:
    void OnStart() override;

private:
    Ref<CurrenciesContainer> _currenciesContainer;
};
