/*
 * Waits for the game to load, then hands control to the first component of the given object that
 * implements IScreenWithDebugStart.
 */
#include "game/Cheats/GameDebugStarter.h"

#include "game/Game.h"
#include "game/GameScene.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(GameDebugStarter)

Task<> GameDebugStarter::StartScreen() {
    // The ordinary scene is turned away before the load, so this component starts nothing there.
    if (GameScene::Template == GameScene::Ordinary) {
        Tirvo::LogError("GameDebugStarter should not be used in main scene! It should be used only in debug scenes!");
        co_return;
    }
    co_await Game::LoadIfNeed();
    for (const auto& component : _debugStartScreen->Components()) {
        if (auto* screen = dynamic_cast<IScreenWithDebugStart*>(component.Get())) {
            screen->SetDebugStart();
            screen->DebugStart();
            co_return;
        }
    }
    Tirvo::LogError(_debugStartScreen->Name() + "doesn't implement IScreenWithDebugStart");
}
