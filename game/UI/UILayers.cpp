/*
 * Hands the layers to the game instance when they are created.
 */
#include "game/UI/UILayers.h"

#include "game/Game.h"

REGISTER_COMPONENT(UILayers)

void UILayers::OnCreate() {
    Game::Instance()->HandOut(*this);
}
