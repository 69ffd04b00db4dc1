#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/Screens/PopupScreen.h"

class CurrenciesContainer;
class IMetaGameManager;

/// Shows the rewards of a won card game, and lets the player claim them.
class MetaGameWinPopup : public PopupScreen {
    COMPONENT(MetaGameWinPopup, PopupScreen, _token, _claimButton, _gameRewardContainer, _currencyAnimationDelay)

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    void Claim();
    IMetaGameManager& Manager() const;

    CurrencyType _token = CurrencyType::LuckyToken;
    Ref<Button> _claimButton;
    Ref<CurrenciesContainer> _gameRewardContainer;
    double _currencyAnimationDelay = 0.3;
};

class RiskFreeLuckyHandWinPopup : public MetaGameWinPopup {
    COMPONENT(RiskFreeLuckyHandWinPopup, MetaGameWinPopup)
};

/// The popup of "Lucky hand", which adds the boxes for the last round.
class LuckyHandWinPopup : public MetaGameWinPopup {
    COMPONENT(LuckyHandWinPopup, MetaGameWinPopup, _boxes, _boxRewardContainer)

protected:
    void OnStart() override;

private:
    Ref<Object> _boxes;
    Ref<CurrenciesContainer> _boxRewardContainer;
};
