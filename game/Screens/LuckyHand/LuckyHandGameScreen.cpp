/*
 * Runs "Lucky hand" from the state that its manager has saved. GoOn reads that state and takes one
 * step: the win popup, a new round, the cards of a resumed round, the failure popup or the
 * player's choice. LayOut turns the saved round into card faces before they are dealt. Leaving
 * early completes the game through the manager, returns to the lobby and sends the prizes to the
 * counters.
 */
#include "game/Screens/LuckyHand/LuckyHandGameScreen.h"

#include "engine/Ui/Caption.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/LuckyHand/LuckyHandManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/MiniGames/LuckyHandBonusInfoPopup.h"
#include "game/PopUps/MiniGames/LuckyHandClaimAndLeavePopup.h"
#include "game/PopUps/MiniGames/LuckyHandFailPopup.h"
#include "game/PopUps/MiniGames/MetaGameWinPopup.h"

#include <fmt/format.h>

REGISTER_COMPONENT(LuckyHandGameScreen)

IMetaGameManager& LuckyHandGameScreen::Manager() const {
    return *Game::LuckyHandManager();
}

void LuckyHandGameScreen::OnCreate() {
    Super::OnCreate();
    _bonusInfoButton->OnClick.Add(this, [] { Game::ScreenManager()->CreateScreen<LuckyHandBonusInfoPopup>(); });
    _claimAndLeaveButton->OnClick.Add(this, [this] {
        auto* popup = Game::ScreenManager()->CreateScreen<LuckyHandClaimAndLeavePopup>();
        // If no popup was created, there is nothing to listen to.
        if (popup) popup->OnLeave.Add(this, &LuckyHandGameScreen::ClaimAndLeave);
    });
}

void LuckyHandGameScreen::OnStart() {
    const int boxes = Game::LuckyHandManager()->LootBoxesCount();
    _bonusInfoButton->SetText(fmt::format("x{}", boxes));
    _bonusInfoButton->GetObject().SetActive(boxes > 0);
    Super::OnStart();
}

void LuckyHandGameScreen::GoOn() {
    LuckyHandManager& manager = *Game::LuckyHandManager();
    // The won game is checked first, so no further round is requested after it.
    if (manager.IsGameWon()) {
        Game::ScreenManager()->CreateScreen<LuckyHandWinPopup>();
    } else if (manager.IsRoundWon() || manager.GetSavedRound().empty()) {
        // The returned rewards aren't needed, because LayOut reads the round from GetSavedRound.
        manager.GetRoundRewards();
        SelectNextSection();
        GreetLevel([this] { LayOut(); });
    } else if (!AreCardsDealt()) {
        // A saved round without dealt cards means that the page was opened in the middle of it.
        // Cards opened earlier come back face up.
        LayOut();
    } else if (manager.IsFailureOpen()) {
        Game::ScreenManager()->CreateScreen<LuckyHandFailPopup>();
    } else {
        LetChoose();
    }
}

void LuckyHandGameScreen::LayOut() {
    const auto& round = Game::LuckyHandManager()->GetSavedRound();
    // Stops at the shorter of the two lists, so neither is read past its end.
    for (std::size_t i = 0; i < Cards().size() && i < round.size(); ++i) {
        Cards()[i]->Prepare(Manager().Level(), round[i].isOpen);
        Cards()[i]->SetFace(round[i].reward);
    }
    Deal();
}

bool LuckyHandGameScreen::TakeCard(std::size_t index) {
    Game::LuckyHandManager()->OpenCard(index);
    // Asked after OpenCard, so the answer includes the card just opened.
    return Game::LuckyHandManager()->IsRoundWon();
}

/// The player can claim and leave from the second round on, but not after paying for another card.
void LuckyHandGameScreen::UpdateButtons() {
    const LuckyHandManager& manager = *Game::LuckyHandManager();
    // With a progress of 1 the hint is shown and the button hidden; with 2 they swap, unless the
    // round was paid for.
    const bool canLeave = manager.GetProgress() > 1 && !manager.IsRoundPayed();
    ShowHint(!canLeave);
    _claimAndLeaveButton->GetObject().SetActive(canLeave);
}

/// The first prize also points to the boxes that wait at the end.
void LuckyHandGameScreen::Collect(const Image& prize) {
    Super::Collect(prize);
    if (Manager().GetProgress() > 1) return;
    Object& box = _bonusInfoButton->Get<Caption>()->IconImage()->GetObject();
    Tweens::Scale(box, 1.4f, 0.25)->SetLoops(2, true);
}

void LuckyHandGameScreen::ClaimAndLeave() {
    // The button was pressed while the last card turned. Its popup comes first.
    const LuckyHandManager& manager = *Game::LuckyHandManager();
    if (manager.IsFailureOpen() || manager.IsGameWon()) return;
    const std::vector<Reward> prizes = Manager().CompleteSuccessGame(LuckyHandResult::Left);
    // Without prizes the page stays open and the lobby isn't shown.
    if (prizes.empty()) return;
    Manager().ShowLobby();
    CloseScreen();
    // The prizes are a local list, so this loop needs nothing from the page that was just closed.
    for (const Reward& prize : prizes)
        Game::CountersManager()->AnimateTrail(prize, {}, BoosterUnits::Hours);
}
