/*
 * Shows two texts from the character database: the characters in use and those waiting to be
 * unloaded. They are a snapshot, taken when the component is enabled and again on each tap of the
 * refresh button.
 */
#include "game/Cheats/CharacterInfoRequestStatusCheat.h"

#include "game/Characters/CharacterInfoDB.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"

REGISTER_COMPONENT(CharacterInfoRequestStatusCheat)

void CharacterInfoRequestStatusCheat::OnCreate() {
    _refresh->OnClick.Add(this, &CharacterInfoRequestStatusCheat::Show);
}

void CharacterInfoRequestStatusCheat::Show() {
    const auto [inUse, pendingUnload] = Game::GameBalance()->Characters()->GetCharactersUsageInfo();
    _inUse->SetText(inUse);
    _pendingUnload->SetText(pendingUnload);
}
