#pragma once

#include "game/Screens/PopupScreen.h"

class CurrenciesContainer;

/// Which adverts end with the purchase, and what comes with it.
class NoAdsInfoPopup : public PopupScreen {
    COMPONENT(NoAdsInfoPopup, PopupScreen, _currenciesContainer)

protected:
    void OnStart() override;

private:
    Ref<CurrenciesContainer> _currenciesContainer;
};
