/*
 * Serves several card games with one implementation: the token selects the game's manager, which
 * tells whether to show the note about lost tokens.
 */
#include "game/PopUps/MiniGames/MetaGameInfoPopup.h"

#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/LuckyHand/IMetaGameManager.h"

REGISTER_COMPONENT(MetaGameInfoPopup)
REGISTER_COMPONENT(LuckyHandInfoPopup)
REGISTER_COMPONENT(RiskFreeLuckyHandInfoPopup)

void MetaGameInfoPopup::OnCreate() {
    Super::OnCreate();
    _goItButton->OnClick.Add(this, &MetaGameInfoPopup::CloseScreen);
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockAll);
    // Read once, so _token must have its final value before OnCreate runs.
    _tokenLostInfo->SetActive(IMetaGameManager::Of(_token).AreTokensLostAfterEvent());
}
