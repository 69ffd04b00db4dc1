/*
 * Lets the player start another game or go back to the lobby, for whichever card game the token
 * selects. Both paths ask the manager first and then close the page.
 */
#include "game/Screens/LuckyHand/MetaGameFinalScreen.h"

#include "engine/Ui/Button.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/LuckyHand/IMetaGameManager.h"

REGISTER_COMPONENT(MetaGameFinalScreen)
REGISTER_COMPONENT(LuckyHandFinalScreen)
REGISTER_COMPONENT(RiskFreeLuckyHandFinalScreen)

void MetaGameFinalScreen::OnCreate() {
    Super::OnCreate();
    _playButton->OnClick.Add(this, &MetaGameFinalScreen::PlayAgain);
    _leaveButton->OnClick.Add(this, [this] {
        IMetaGameManager::Of(_token).ShowLobby();
        CloseScreen();
    });
}

void MetaGameFinalScreen::OnStart() {
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockAll);
    const int price = IMetaGameManager::Of(_token).GetPlayAgainPrice();
    _playButton->SetPrice(price > 0 ? Amounts::Write(price) : "");
    Super::OnStart();
}

void MetaGameFinalScreen::PlayAgain() {
    IMetaGameManager& manager = IMetaGameManager::Of(_token);
    // A refused attempt keeps the page open, so the player can try again or leave.
    if (!manager.TryPlayAgain()) return;
    manager.ContinueGame();
    CloseScreen();
}
