#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/Screens/PopupScreen.h"

class CurrenciesContainer;
class IMetaGameManager;

/// A card game was played to its end: what lay on the table, to be taken.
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

/// Adds the boxes for going all the way.
class LuckyHandWinPopup : public MetaGameWinPopup {
    COMPONENT(LuckyHandWinPopup, MetaGameWinPopup, _boxes, _boxRewardContainer)

protected:
    void OnStart() override;

private:
    Ref<Object> _boxes;
    Ref<CurrenciesContainer> _boxRewardContainer;
};
