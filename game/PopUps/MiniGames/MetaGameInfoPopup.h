/*
 * Declares one rules popup and a named variant of it for each of two card games, which add no
 * members of their own.
 */
#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/Screens/PopupScreen.h"

/// Explains the rules of a card game.
class MetaGameInfoPopup : public PopupScreen {
    COMPONENT(MetaGameInfoPopup, PopupScreen, _token, _goItButton, _tokenLostInfo)

protected:
    void OnCreate() override;

private:
    // Selects the game's manager; the variants inherit this default too, as neither sets another
    // in code.
    CurrencyType _token = CurrencyType::LuckyToken;
    Ref<Button> _goItButton;
    Ref<Object> _tokenLostInfo;
};

class LuckyHandInfoPopup : public MetaGameInfoPopup {
    COMPONENT(LuckyHandInfoPopup, MetaGameInfoPopup)
};

class RiskFreeLuckyHandInfoPopup : public MetaGameInfoPopup {
    COMPONENT(RiskFreeLuckyHandInfoPopup, MetaGameInfoPopup)
};
