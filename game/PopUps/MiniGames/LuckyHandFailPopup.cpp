/*
 * Offers a paid way on or a way out. OnStart fills the popup from the manager, and whether
 * anything was won decides both the text and the visibility of the rewards. The buttons hand the
 * outcome to the manager: Continue asks it to take the payment, and AskToLeave resets the game
 * after a second question.
 */
#include "game/PopUps/MiniGames/LuckyHandFailPopup.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/LuckyHand/LuckyHandManager.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"

REGISTER_COMPONENT(LuckyHandFailPopup)

void LuckyHandFailPopup::OnCreate() {
    Super::OnCreate();
    _continueButton->OnClick.Add(this, &LuckyHandFailPopup::Continue);
    _exitButton->OnClick.Add(this, &LuckyHandFailPopup::AskToLeave);
}

void LuckyHandFailPopup::OnStart() {
    const LuckyHandManager& manager = *Game::LuckyHandManager();
    const bool hasWon = !manager.GetCollectedRewards().empty();
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockAll);
    _text->SetText(Localize(hasWon ? "luckyhand_fail_text" : "luckyhand_fail_text_empty"));
    _rewardContainer->GetObject().SetActive(hasWon);
    _rewardContainer->SetUp(manager.GetCollectedRewards(), BoosterUnits::Hours);
    const int price = manager.GetFailurePrice();
    // The price is written on the button if it is above zero; otherwise the button gets an empty
    // text.
    _continueButton->SetPrice(price > 0 ? Amounts::Write(price) : "");
    Super::OnStart();
}

void LuckyHandFailPopup::Continue() {
    // If the payment fails, the popup stays open and the player can still choose.
    if (Game::LuckyHandManager()->TryPayFailure()) CloseScreen();
}

void LuckyHandFailPopup::AskToLeave() {
    // The leave callback captures nothing, so it does not depend on this popup still existing.
    UniversalPopUpView::Create(UniversalPopUpView::LuckyHandWarningPopup)
        .ShowErrorPopupTwoButtons(
            Localize("luckyhand_abort_subtitle"), Localize("leave_btn"),
            [] { Game::LuckyHandManager()->ExitGameAndResetProgress(); }, Localize("luckyhand_back_btn"), {},
            Localize("luckyhand_abort"), true);
}
