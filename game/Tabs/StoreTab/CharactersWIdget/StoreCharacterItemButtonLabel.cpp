/*
 * Keeps the button's text in step with two things that can change it: the player's benefits and
 * the character in the cell.
 */
#include "game/Tabs/StoreTab/CharactersWIdget/StoreCharacterItemButtonLabel.h"

#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/People/PremiumCharactersManager.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Tabs/StoreTab/CharactersWIdget/StoreCharacterItem.h"

REGISTER_COMPONENT(StoreCharacterItemButtonLabel)

void StoreCharacterItemButtonLabel::OnStart() {
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, &StoreCharacterItemButtonLabel::Refresh);
    _characterItem->OnCharacterSet.Add(this, &StoreCharacterItemButtonLabel::Refresh);
    // Covers a character that was set before this component subscribed.
    Refresh();
}

void StoreCharacterItemButtonLabel::Refresh() {
    const CharacterInfo* character = _characterItem->Character();
    // Any VIP opens every character; without VIP, a missing character counts as locked.
    const bool isOpen =
        Game::BenefitsManager()->IsAnyVip() || (character && Game::PremiumCharactersManager()->IsPurchased(*character));
    _field->SetText(Localize(isOpen ? _matchKey : _unblockKey));
}
