/*
 * Startup coroutines that build the economy's managers inside Game and hook two of them to its
 * per-second update. They reach one another through Game's static accessors, so the order of the
 * calls matters. BuildCurrenciesManager dereferences the booster manager, for example, and
 * therefore has to run after BuildBoosterManager.
 */
#include "game/Currencies/EconomyStartup.h"

#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/Gifts/BoosterSettings.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"

Task<> EconomyStartup::BuildRewardController(Game& game) {
    auto& gifts = game.Build<RewardController>(*Game::TimeManager());
    gifts.NoteAbsence();
    game.CallEverySecond(SlowUpdateStep::Bonuses, gifts, &RewardController::RefreshBonusesStatus);
    co_return;
}

Task<> EconomyStartup::BuildBoosterManager(Game& game) {
    const auto* settings = Game::GameBalance()->BoosterSettings();
    // Without booster settings in the balance, the manager starts with default-constructed ones.
    // The balance itself has to exist by now, because it is dereferenced unchecked.
    auto& booster = game.Build<BoosterManager>(settings ? *settings : BoosterSettings(), *Game::TimeManager());
    booster.InitOnStart(*Game::Storage());
    game.CallEverySecond(SlowUpdateStep::Booster, booster, &BoosterManager::CheckBoosterTime);
    co_return;
}

Task<> EconomyStartup::BuildCurrenciesManager(Game& game) {
    game.Build<CurrenciesManager>(*Game::Storage(), *Game::Player(), *Game::BoosterManager(),
                                  *Game::SwipesCurrencyManager());
    co_return;
}

Task<> EconomyStartup::InitCounters(Game&) {
    CountersManager& counters = *Game::CountersManager();
    counters.InitCounters();
    counters.UpdateDisplayValues();
    // The handler ignores the sum and the reason, and refreshes only the gems counter. It captures
    // `counters` by reference, so the subscription must not outlive that manager.
    Game::Player()->OnGemsSpent.Add(
        &counters, [&counters](int, GemsSpentReason) { counters.UpdateDisplayValue(CurrencyType::Gems, true); });
    co_return;
}
