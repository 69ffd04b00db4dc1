/*
 * Resolves a mechanic's id to its screen class and passes that to the screen manager; an unknown
 * id throws before that call.
 */
#include "game/Utils/GameMechanicsGroup/GameMechanicsGroupComponents.h"

#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"

GameMechanicsGroupScreens::GameMechanicsGroupScreens(Elements screens)
    : GameMechanicsGroupComponents("screens", std::move(screens)) {}

BaseScreen& GameMechanicsGroupScreens::CreateScreen(std::string_view id) const {
    return Game::ScreenManager()->CreateScreen(*Get(id));
}
