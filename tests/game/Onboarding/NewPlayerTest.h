/*
 * Sets up a game scene with an empty hub page, a player on fresh storage and a loaded balance, for
 * tests that start before the first question.
 */
#pragma once

#include "game/Managers/GameBalance.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"
#include "tests/game/Player/AnalyticsEar.h"
#include "tests/game/Screens/GameSceneTest.h"

/// A game that has only created its player. The hub is an empty page.
class NewPlayerTest : public GameSceneTest {
protected:
    NewPlayerTest() {
        WriteScreen("MainScreen", R"(<TestPage name="MainScreen" stretch="all"/>)");
        // Follows the writing of the page, so that no template read earlier stands in for the
        // empty hub.
        Template::ForgetAll();
        Services::Use<AnalyticsService>(Ear);
        Scene::LoadNow([] { Template::Create("Prefabs/GameScene", nullptr); });
        Pass();
        auto& storage = Game::Instance()->Build<Storage>(Folder + "/test");
        Who = &Game::Instance()->Build<Player>(storage, *Game::AnalyticsController(), Time);
        Wait(Game::RemoteConfig()->LoadRemoteConfig());
        Game::GameBalance()->Initialize(*Game::RemoteConfig());
        // Errors from the setup are dropped, so a test sees only its own.
        Errors.clear();
    }
    static std::string Top() { return Game::ScreenManager()->GetTopScreen()->GetName(); }

    std::shared_ptr<AnalyticsEar> Ear = std::make_shared<AnalyticsEar>();
    HandClock Time;
    Player* Who = nullptr;
};
