/*
 * Chooses between two captions for the discount on a card's character. It refreshes only when the
 * card is filled, so a purchase or the start of a sale shows up after the card's next Init.
 */
#include "game/Tabs/WallTab/CharacterCards/CharacterCardDiscountView.h"

#include "game/Currencies/Amounts.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/DataClasses/EpicCharacters/EpicCharactersConfig.h"
#include "game/Game.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"

REGISTER_COMPONENT(CharacterCardDiscountView)

void CharacterCardDiscountView::OnCreate() {
    Get<WallCharacterCard>()->OnInit.Add(this, &CharacterCardDiscountView::Refresh);
}

void CharacterCardDiscountView::Refresh() {
    const CharacterInfo& character = *Get<WallCharacterCard>()->Character();
    const bool isSale = EpicCharactersManager::IsSaleActual(character);
    const int discount = Game::GameBalance()->EpicCharactersConfig()->SelectDiscount(
        character, EpicCharactersManager::HasVipDiscount(), isSale);
    // A discount of 0 or an already purchased character hides both captions. Otherwise exactly one
    // is visible: with a discount of 30, the sale's caption during a sale and the subscription's
    // caption outside it.
    const bool isShown = discount > 0 && !Game::EpicCharactersManager()->ContainsInPurchasedCharacters(character.Id);
    _liveOpsSaleDiscount->GetObject().SetActive(isShown && isSale);
    _subscriptionDiscount->GetObject().SetActive(isShown && !isSale);
    (isSale ? _liveOpsSaleDiscount : _subscriptionDiscount)->SetText(Amounts::WriteDiscount(discount));
}
