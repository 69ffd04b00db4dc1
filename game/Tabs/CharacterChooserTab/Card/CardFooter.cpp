/*
 * Passes taps on the two buttons to the followed card, and shows the buttons only while that card
 * can be answered. Follow moves the subscriptions from the old card to the new one and sets the
 * price; after that the card's events drive ShowOrHide.
 */
#include "game/Tabs/CharacterChooserTab/Card/CardFooter.h"

#include "engine/Ui/Arrival.h"
#include "engine/Ui/Fade.h"
#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"

REGISTER_COMPONENT(CardFooter)

void CardFooter::OnCreate() {
    _likeButton->OnClick.Add(this, [this] { Choose(CardChoose::Approve); });
    _dislikeButton->OnClick.Add(this, [this] { Choose(CardChoose::Decline); });
}

void CardFooter::Choose(CardChoose choice) {
    if (_cardSwiper) _cardSwiper->Choose(choice);
}

void CardFooter::Follow(CardSwiper* card) {
    // Null isn't stopped here, so that it still reaches the cleanup and the fade below.
    if (card && _cardSwiper == card) return;
    // The buttons appear where the player has just tapped to buy a card.
    if (card && !_cardSwiper) Arrival::Begin(GetObject());
    // Otherwise the card before would go on changing the buttons.
    if (_cardSwiper) {
        _cardSwiper->OnDragBegin.RemoveAllOf(this);
        _cardSwiper->OnPositionReset.RemoveAllOf(this);
        _cardSwiper->OnStateChange.RemoveAllOf(this);
    }
    _cardSwiper = card;
    ShowOrHide();
    if (!card) return;

    const bool isBlindDate = Game::SwipesManager()->IsBlindDateByCharId(card->Card().Id);
    const int cost = isBlindDate ? Game::GameBalance()->GeneralSettings()->BlindDateCost : 0;
    _likeButton->SetPrice(cost > 0 ? Amounts::Write(cost) : "");
    // Needs the new card in _cardSwiper, so it can't move above that assignment.
    if (cost > 0) HoldPrice();

    card->OnDragBegin.Add(this, &CardFooter::ShowOrHide);
    card->OnPositionReset.Add(this, &CardFooter::ShowOrHide);
    card->OnStateChange.Add(this, [this, cost](LoadingState) {
        Arrival::Begin(GetObject());  // a quick tap was meant for the card before
        if (cost > 0) HoldPrice();
        ShowOrHide();
    });
}

/// The player may still be liking free cards quickly.
void CardFooter::HoldPrice() {
    // There are two ways to like, so both are held: the button here and the swipe through the
    // card.
    Arrival::Begin(_likeButton->GetObject(), Arrival::SecondsToRead);
    _cardSwiper->HoldApproval();
}

void CardFooter::ShowOrHide() {
    const bool isShown = _cardSwiper && !_cardSwiper->IsDragging() && _cardSwiper->State() != LoadingState::Loading;
    CanvasGroup& group = *Get<CanvasGroup>();
    // The touch flag also records what was last shown, so a repeated event doesn't restart the
    // fade.
    if (group.CatchesTouches() == isShown) return;
    group.SetCatchesTouches(isShown);
    Tweens::KillOf(group);
    Fade(group, isShown ? 1 : 0, _fadeButtonsSeconds);
}
