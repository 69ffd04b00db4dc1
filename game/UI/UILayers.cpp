#include "game/UI/UILayers.h"

#include "game/Game.h"

void UILayers::OnCreate() {
    if (Game::Instance()) Game::Instance()->HandOut(*this);
}
