/*
 * Initialises the log manager only when BuildOnceAProcess() reports true, and lets the button
 * switch the menu object on.
 */
#include "game/Cheats/CheatsManager.h"

#include "game/Cheats/Cheats.h"
#include "game/Game.h"
#include "game/Managers/LogManager/LogManager.h"

REGISTER_COMPONENT(CheatsManager)

void CheatsManager::OnCreate() {
    if (Game::Instance()->BuildOnceAProcess<LogManager>()) Game::LogManager()->InitOnAwake();
    _cheatButton->OnClick.Add(this, [this] { _cheatMenu->GetObject().SetActive(true); });
}
