/*
 * Sells a character together with gems while the offer is active. OnStart fills the gems and the
 * price, and ShowCharacter draws what depends on the character: the card, the texts and the
 * comparison of prices. ShowCharacter runs again whenever the manager reports another character,
 * and ShowTexts also when a character's localized data is updated. Both ask the manager for the
 * current character instead of keeping one in the popup.
 */
#include "game/PopUps/Offers/LegendaryCharacterConversionOfferPopup.h"

#include "engine/Scene/Template.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/KVOD/Bank/BankProduct.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/LegendaryCharacterConversionOffer/LegendaryCharacterConversionOfferManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/People/CharacterPreviewPopup.h"
#include "game/Tabs/WallTab/CharacterCards/WallMiniCard.h"
#include "game/UIElements/Currency/CurrencyItem.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(LegendaryCharacterConversionOfferPopup)

void LegendaryCharacterConversionOfferPopup::OnStart() {
    Super::OnStart();
    auto& offer = *Game::LegendaryCharacterConversionOfferManager();
    // Returns before a timer or handler is set up, so none of the code below has to deal with an
    // inactive offer at the start.
    if (!offer.IsOfferActive()) return CloseImmediately();
    _timer->Launch([] { return Game::LegendaryCharacterConversionOfferManager()->GetTimer(); });
    _gems->SetReward({CurrencyType::Gems, offer.Gems()});
    Store::ShowPrice(*_buyButton, offer.Sku(), "exl_offer_buy");
    // The popup only starts the purchase and then closes; it doesn't wait for the result.
    _buyButton->OnClick.Add(this, [this] {
        Game::LegendaryCharacterConversionOfferManager()->PurchaseOffer();
        CloseScreen();
    });
    offer.OnCharacterChanged.Add(this, &LegendaryCharacterConversionOfferPopup::ShowCharacter);
    ShowCharacter();
    Game::AnalyticsController()->SendEvent("legendary_conversion_offer_popup", "character_id",
                                           offer.GetCharacterInfo()->Id);
}

void LegendaryCharacterConversionOfferPopup::ShowCharacter() {
    CharacterInfo* character = Game::LegendaryCharacterConversionOfferManager()->GetCharacterInfo();
    // Without a character there is nothing to sell, whether at the start or after a change.
    if (!character) return CloseScreen();
    // A change of character would otherwise leave the former card beside the new one.
    for (const Own<Object>& card : _cardPlace->Children())
        card->Destroy();
    Template::Create<WallMiniCard>(_cardTemplate, _cardPlace.Get()).Init(*character, true, [character] {
        if (auto* preview = Game::ScreenManager()->CreateScreen<CharacterPreviewPopup>()) preview->Setup(*character);
    });
    // The texts are written at once and again after each update of the character's data. ShowTexts
    // reads the current character, so an update of a former one can't bring its name back.
    character->OnLocalizedInfoUpdated.Add(this, &LegendaryCharacterConversionOfferPopup::ShowTexts);
    ShowTexts();
    // Compared with the price of the character alone, because the wall's pack has more gems. For VIP players that price
    // may be the lower one.
    const BankController& bank = *Game::BankController();
    const BankProduct* alone = bank.GetProduct(Game::EpicCharactersManager()->SelectSku(*character, false));
    const BankProduct* pack = bank.GetProduct(Game::LegendaryCharacterConversionOfferManager()->Sku());
    // PriceMicros decides, and Price is only shown. A pack at 7990000 against 9990000 for the
    // character alone shows the usual price; an equal price doesn't, nor does a product that the
    // bank can't find.
    const bool isCheaper = alone && pack && pack->PriceMicros < alone->PriceMicros;
    // The empty text matters after a change of character, since it clears the price that the
    // former one may have left.
    _usualPriceText->SetText(isCheaper ? Localize("exl_offer_usual", {{"price", alone->Price}}) : "");
}

void LegendaryCharacterConversionOfferPopup::ShowTexts() {
    const CharacterInfo* character = Game::LegendaryCharacterConversionOfferManager()->GetCharacterInfo();
    // Unlike ShowCharacter, this leaves the popup open and keeps the texts as they are.
    if (!character) return;
    _titleText->SetText(Localize("exl_offer_title", {{"name", character->CharNameShort}}));
    _descriptionText->SetText(Localize("exl_offer_subtitle", {{"name", character->CharName}}));
}
