/*
 * Shows the won rewards and runs the claim. OnStart fills the containers, and Claim completes the
 * game in the manager, plays one trail per prize and then leaves the table. LuckyHandWinPopup adds
 * its boxes before the shared OnStart.
 */
#include "game/PopUps/MiniGames/MetaGameWinPopup.h"

#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/LuckyHand/LuckyHandManager.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"

REGISTER_COMPONENT(MetaGameWinPopup)
REGISTER_COMPONENT(LuckyHandWinPopup)
REGISTER_COMPONENT(RiskFreeLuckyHandWinPopup)

IMetaGameManager& MetaGameWinPopup::Manager() const {
    return IMetaGameManager::Of(_token);
}

void MetaGameWinPopup::OnCreate() {
    Super::OnCreate();
    _claimButton->OnClick.Add(this, &MetaGameWinPopup::Claim);
}

void MetaGameWinPopup::OnStart() {
    _gameRewardContainer->SetUp(Manager().GetCollectedRewards(), BoosterUnits::Hours);
    Super::OnStart();
}

/// All rewards are granted at once; their animations follow each other.
void MetaGameWinPopup::Claim() {
    // Blocks a second click while the animations run, since a claim completes the game.
    _claimButton->SetInteractable(false);
    double delay = 0;
    for (const Reward& prize : Manager().CompleteSuccessGame(LuckyHandResult::Won)) {
        // The prize is captured by value because the callback runs after the loop has ended.
        CallAfter(delay, [prize] { Game::CountersManager()->AnimateTrail(prize, {}, BoosterUnits::Hours); });
        delay += _currencyAnimationDelay;
    }
    constexpr double flight = 1.5;
    // With three prizes and the default delay of 0.3, trails start at 0, 0.3 and 0.6 s, and the
    // popup closes at 0.9 + 1.5 = 2.4 s.
    CallAfter(delay + flight, [this] {
        Manager().ShowFinalScreen();
        Manager().CloseTable();
        CloseImmediately();
    });
}

void LuckyHandWinPopup::OnStart() {
    const std::vector<Reward>& boxes = Game::LuckyHandManager()->GetWonBoxes();
    _boxes->SetActive(!boxes.empty());
    for (const Reward& box : boxes) {
        // Each box gets a row of its own.
        _boxRewardContainer->AddRow();
        _boxRewardContainer->AddItemToRow(box, BoosterUnits::Hours);
    }
    Super::OnStart();
}
