/*
 * Shows two packs with their store prices and requests the purchase of the chosen one. Refresh
 * rebuilds the texts and the button from the current choice, so it runs again after a change of
 * choice, name or prices. The panel buys nothing itself: a tap just raises OnPurchaseRequested
 * with the choice.
 */
#include "game/Screens/EpicCharacter/EpicCharacterOfferPanel.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/DataClasses/EpicCharacters/EpicCharactersConfig.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"

REGISTER_COMPONENT(EpicCharacterOfferPanel)

static constexpr const char* NoPrice = "—";

void EpicCharacterOfferPanel::OnCreate() {
    _toggle->OnChanged.Add(this, [this](bool) { Refresh(); });
    _buyButton->OnClick.Add(this, [this] { OnPurchaseRequested(WithDiamonds()); });
}

void EpicCharacterOfferPanel::Init(CharacterInfo& character) {
    _characterInfo = &character;
    character.OnLocalizedInfoUpdated.Add(this, &EpicCharacterOfferPanel::Refresh);
    Game::EpicCharactersManager()->OnPricesChanged.Add(this, &EpicCharacterOfferPanel::Refresh);
    _face->SetupIcon(character);
    const bool beginsWithGems = Game::GameBalance()->EpicCharactersConfig()->isDefaultDiscountSkuWithDiamonds;
    (beginsWithGems ? _toggle : _onlyCharacterToggle)->SetOnSilently(true);
    Refresh();
}

void EpicCharacterOfferPanel::Refresh() {
    // OnEnable also leads here, possibly before Init has given a character.
    if (!_characterInfo) return;
    const CharacterInfo& character = *_characterInfo;
    const BankController& bank = *Game::BankController();
    const std::string fullSku = Game::EpicCharactersManager()->SelectSku(character, true);
    const auto gems = RewardExtensions::TryGetRewardAmount(bank.GetStoreItem(fullSku).Rewards, CurrencyType::Gems);
    // The pack with gems counts as available only if its store item lists gems. Otherwise its
    // price is dropped, its label shows a dash, and choosing it disables the button, while the
    // other pack can still be bought if it has a price.
    const auto fullPrice = gems ? bank.GetPriceText(fullSku) : std::nullopt;
    const auto ownPrice = bank.GetPriceText(Game::EpicCharactersManager()->SelectSku(character, false));
    const auto& price = WithDiamonds() ? fullPrice : ownPrice;

    // Without a connection, the name isn't known yet.
    const std::string name =
        character.IsLocalizedInfoLoaded() ? character.CharNameShort : Localize("epic_pack_unnamed");
    // The fallbacks give the texts something to fill in: 0 when there are no gems, and an empty
    // string when there is no price.
    const std::vector<LocPair> pairs{
        {"name", name}, {"gems", Amounts::Write(gems.value_or(0))}, {"price", price.value_or("")}};
    _fullTitle->SetText(Localize("epic_pack_full", pairs));
    _onlyCharacterTitle->SetText(Localize("epic_pack_alone", pairs));
    _fullPrice->Show(character, fullPrice.value_or(NoPrice), WithDiamonds());
    _onlyCharacterPrice->Show(character, ownPrice.value_or(NoPrice), !WithDiamonds());
    _buyButton->SetInteractable(price.has_value());
    _buyButton->SetText(Localize(!price           ? "epic_unavailable"
                                 : WithDiamonds() ? "epic_buy_both"
                                                  : "epic_buy_alone",
                                 pairs));
}
