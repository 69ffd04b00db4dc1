/*
 * Builds the economy on top of the hub's game in the order in which its parts depend on each
 * other. The balance needs the remote config, and the wallet needs the booster and the swipes, so
 * they come first. The analytics ear is in place before the managers are built. Tests then act
 * through the managers and read the outcome from the player, the counters, the ear or `Errors`.
 */
#pragma once

#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Currencies/CurrencyCounterManager.h"
#include "game/Managers/Deck/SwipesCurrencyManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/Gifts/BoosterSettings.h"
#include "game/Managers/Gifts/RewardController.h"
#include "tests/game/Change.h"
#include "tests/game/HubTest.h"

/// A game with a player without any currency, and the managers of the economy. Gifts and the booster use a clock that
/// the test sets; it starts at noon.
class EconomyTest : public HubTest {
protected:
    EconomyTest() {
        Wait(Game::RemoteConfig()->LoadRemoteConfig());
        Game::GameBalance()->Initialize(*Game::RemoteConfig());
        Services::Use<AnalyticsService>(Ear);
        Game& game = *Game::Instance();
        Booster = &game.Build<BoosterManager>(BoosterSettings(), Time);
        Booster->InitOnStart(*Game::Storage());
        auto& swipes = game.Build<SwipesCurrencyManager>(*Game::Storage(), *Game::AnalyticsController());
        Wallet = &game.Build<CurrenciesManager>(*Game::Storage(), *Who, *Booster, swipes);
        Gifts = &game.Build<RewardController>(Time);
        // The counters take over the amounts once the managers behind them exist. Errors collected
        // up to here are dropped, so a test can compare the whole list with its own.
        Counters.UpdateDisplayValues();
        Errors.clear();
    }

    const std::string& Shown(CurrencyType type) const { return Counters.GetCounterManager(type).DisplayValue(); }

    // Both times come from the one field, so moving it keeps local time and UTC in step.
    struct WallClock : ITimeManager {
        Date Time = Date::Of(2026, 2, 14, 12, 0, 0, 0, DateKind::Local);
        Date Now() const override { return Time; }
        Date UtcNow() const override { return Time.ToUtc(); }
        void Add(double hours) { Time = Time + TimeSpan::Hours(hours); }
    } Time;
    std::shared_ptr<AnalyticsEar> Ear = std::make_shared<AnalyticsEar>();
    CountersManager& Counters = *Game::CountersManager();
    ScreenManager& Screens = *Game::ScreenManager();
    // These three are set in the constructor's body, after the other members. They don't own what
    // they point to; the game builds it.
    BoosterManager* Booster;
    CurrenciesManager* Wallet;
    RewardController* Gifts;
    // Stands for the owner of handlers and modifications that a test registers.
    Referable Listener;
};
