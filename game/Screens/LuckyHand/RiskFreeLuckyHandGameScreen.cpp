/*
 * Runs "Kind hand", where each choice wins and payment is asked for between levels. GoOn deals a
 * round, and when it is called again with the cards on the table, it lets the player choose. The
 * rewards of the round are kept on the page until TakeCard spreads them over the cards. The gate
 * calls GoOn after a payment, and a restart replaces the whole page.
 */
#include "game/Screens/LuckyHand/RiskFreeLuckyHandGameScreen.h"

#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/LuckyHand/RiskFreeLuckyHandManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/MiniGames/FinalLevelPopup.h"
#include "game/PopUps/MiniGames/MetaGameWinPopup.h"
#include "game/Screens/LuckyHand/LevelGate.h"

REGISTER_COMPONENT(RiskFreeLuckyHandGameScreen)

IMetaGameManager& RiskFreeLuckyHandGameScreen::Manager() const {
    return *Game::RiskFreeLuckyHandManager();
}

void RiskFreeLuckyHandGameScreen::OnCreate() {
    Super::OnCreate();
    _closeButton->OnClick.Add(this, [] { Game::RiskFreeLuckyHandManager()->LeaveTable(); });
    _gate->OnPassed.Add(this, &RiskFreeLuckyHandGameScreen::GoOn);
    _gate->OnRestarted.Add(this, &RiskFreeLuckyHandGameScreen::Reopen);
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockAll);
}

void RiskFreeLuckyHandGameScreen::Reopen() {
    // The old page closes first, so its dealt cards, progress bar and collected rewards don't
    // carry over into the restarted game.
    Game::RiskFreeLuckyHandManager()->CloseTable();
    Game::RiskFreeLuckyHandManager()->ContinueGame();
}

void RiskFreeLuckyHandGameScreen::GoOn() {
    RiskFreeLuckyHandManager& manager = *Game::RiskFreeLuckyHandManager();
    // Checked first, since a dealt round must be played before the manager is asked what follows.
    if (AreCardsDealt()) return LetChoose();
    if (manager.IsGameWon()) {
        Game::ScreenManager()->CreateScreen<RiskFreeLuckyHandWinPopup>();
    } else if (manager.IsLevelLocked()) {
        // After the popup was closed, the page itself offers the same two choices.
        if (!IsLevelNew()) return SetLocked(true);
        GreetLevel([this] {
            SetLocked(true);
            Game::ScreenManager()->CreateScreen<FinalLevelPopup>();
        });
    } else {
        SetLocked(false);
        // Kept for TakeCard. The faces stay unset here, because which card wins depends on the
        // player's touch.
        _roundRewards = manager.GetRoundRewards();
        SelectNextSection();
        for (const auto& card : Cards())
            card->Prepare(manager.Level());
        Deal();
    }
}

void RiskFreeLuckyHandGameScreen::SetLocked(bool isLocked) {
    _gameLockedGroup->SetActive(isLocked);
    // The hint depends on the lock, so both change together.
    UpdateButtons();
}

/// The touched card shows the first dealt card, which wins; the others show the rest.
bool RiskFreeLuckyHandGameScreen::TakeCard(std::size_t index) {
    Game::RiskFreeLuckyHandManager()->TakePrize();
    std::size_t next = 1;
    for (std::size_t i = 0; i < Cards().size(); ++i) {
        // With index 2, card 2 gets reward 0 and cards 0, 1 and 3 get rewards 1, 2 and 3. The
        // round needs at least as many rewards as there are cards.
        const RiskFreeLuckyHandReward& shown = _roundRewards[i == index ? 0 : next++];
        // A multiplier of 1 is passed as 0, so the card shows its reward instead of "×1".
        Cards()[i]->SetFace(shown.reward, shown.multiplier > 1 ? shown.multiplier : 0);
    }
    // One choice ends the round, as the touched card is the winning one.
    return true;
}

void RiskFreeLuckyHandGameScreen::UpdateButtons() {
    // The hint is limited to round 0 and hidden while the next level waits for payment.
    ShowHint(Manager().Round() == 0 && !Game::RiskFreeLuckyHandManager()->IsLevelLocked());
}
