/*
 * Adds to a scene test the managers for time, storage, showcase, player and texts. The constructor
 * creates them in the order of their dependencies and waits for the asynchronous ones, so a test
 * begins with a ready game. Server time and languages come from small local classes, without a
 * network.
 */
#pragma once

#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/Offers/ShowcaseConfig.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Storage/Storage.h"
#include "tests/game/Managers/Deck/TestDeck.h"
#include "tests/game/Screens/GameSceneTest.h"

/// A started game with a player, and a deck whose cards the test chooses.
class HubTest : public GameSceneTest {
protected:
    HubTest() {
        Pass(0.5);
        Game& game = *Game::Instance();
        // Time comes first, because the showcase and the player are built with it; both need the
        // storage as well.
        auto& time = game.Build<TimeManager>(_phone, [] { return Tasks::Delay(1); }, game.OnSlowUpdate);
        Wait(time.InitOnLoad());
        auto& storage = game.Build<Storage>(Folder + "/test");
        game.Build<ShowcaseManager>(_showcase, storage, time);
        Who = &game.Build<Player>(storage, *Game::AnalyticsController(), time);
        Wait(Game::LocalizationManager()->Init(_languages, *Game::RemoteConfig(),
                                               []() -> Task<std::string> { co_return R"({"timestamp": 0})"; }));
    }
    /// The managers that the profile tab needs as well.
    static void PrepareProfile() {
        Game::GameBalance()->Initialize(*Game::RemoteConfig());
        Game::Instance()->Build<BenefitsManager>();
    }
    static std::string Top() { return std::string(Game::ScreenManager()->GetTopScreen()->GetClass().Name); }

    TestDeck Deck;
    // Not owned here. BankTest points it at the player of its current Life, so there it changes
    // with each start.
    Player* Who;

private:
    struct PhoneTime : IServerTime {
        // Reads the same Clock that tests move with Clock::Step, so server time moves along.
        Task<std::int64_t> GetServerTime() override { co_return Clock::UtcNow().ToUnixMilliseconds(); }
    };
    struct TwoLanguages : ILanguageProvider {
        Languages Codes{{"EN", "RU"}};
        // Both lists are the same, so the set of languages never seems to have changed.
        const Languages& PreviousAvailableLanguageCodes() const override { return Codes; }
        const Languages& AvailableLanguageCodes() const override { return Codes; }
    };
    PhoneTime _phone;
    ShowcaseConfig _showcase;
    TwoLanguages _languages;
};
