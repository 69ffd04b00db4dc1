/*
 * Shows the ladder of levels, the rewards collected so far and a gate that decides how the popup
 * ends. OnCreate binds the gate's two outcomes, and OnStart draws the rest from the manager's
 * current level. Nothing is redrawn later, so the popup shows the state at the time it started.
 */
#include "game/PopUps/MiniGames/FinalLevelPopup.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Caption.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/LuckyHand/RiskFreeLuckyHandManager.h"
#include "game/Screens/LuckyHand/LevelGate.h"
#include "game/Screens/LuckyHand/RiskFreeLuckyHandGameScreen.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"

REGISTER_COMPONENT(FinalLevelPopup)

void FinalLevelPopup::OnCreate() {
    Super::OnCreate();
    _gate->OnPassed.Add(this, &FinalLevelPopup::CloseScreen);
    // A restart reopens the game screen first and then removes this popup at once.
    _gate->OnRestarted.Add(this, [this] {
        RiskFreeLuckyHandGameScreen::Reopen();
        CloseImmediately();
    });
}

void FinalLevelPopup::OnStart() {
    const RiskFreeLuckyHandManager& manager = *Game::RiskFreeLuckyHandManager();
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockAll);
    const int now = manager.Level();
    for (int level = 1; level <= static_cast<int>(manager.GetLevels().size()); ++level) {
        // At level 3 of 5, steps 1 and 2 are Done, 3 is Now, and 4 and 5 are Ahead; the word
        // completes the prefab's name.
        const char* look = level < now ? "Done" : level == now ? "Now" : "Ahead";
        auto& step = Template::Create<Caption>("Prefabs/MiniGames/HandStep" + std::string(look), _steps.Get());
        // Done steps are given no number.
        if (level >= now) step.SetText(std::to_string(level));
    }
    _title->SetText(Localize("luckyhand_level", {{"level", std::to_string(now)}}));
    _gameRewardContainer->SetUp(manager.GetCollectedRewards(), BoosterUnits::Hours);
    Super::OnStart();
}
