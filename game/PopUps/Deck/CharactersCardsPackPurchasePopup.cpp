/*
 * Sells one pack: Setup fills the popup, builds the cards and subscribes to the bank. The button
 * just starts the purchase, and its outcome arrives through the bank's events. A success hides the
 * button, and the popup waits until the bank's success popup is closed before it opens the match
 * screen. A pending purchase closes it at once. The bank reports purchases of other products too,
 * so each handler compares the product with the pack's sku.
 */
#include "game/PopUps/Deck/CharactersCardsPackPurchasePopup.h"

#include "engine/Scene/Template.h"
#include "game/Currencies/Amounts.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/CharactersCardsPackManager/CharactersCardsPackManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/People/CharacterPreviewPopup.h"
#include "game/Screens/MatchScreens/MultipleMatchScreen.h"
#include "game/Tabs/WallTab/CharacterCards/WallMiniCard.h"
#include "game/UI/Carousel.h"
#include "game/UIElements/ColorBadge.h"
#include "game/UIElements/Currency/CurrencyItem.h"

REGISTER_COMPONENT(CharactersCardsPackPurchasePopup)

static constexpr float FanDegrees = 5;
// The height between the middle of the fan and a card half a step away from it, times two.
static constexpr float FanDrop = 40;

// The badge is filled even when it is hidden. Zero or a negative percent hides it.
void CharactersCardsPackPurchasePopup::ShowDiscount(ColorBadge& badge, float percent) {
    badge.GetObject().SetActive(percent > 0);
    badge.Setup(percent, Localize("char_pack_value", {{"coefficent", Amounts::WritePercent(percent)}}));
}

void CharactersCardsPackPurchasePopup::Setup(std::string_view header, std::string_view description,
                                             std::vector<CharacterInfo*> characters, std::string_view dealDescription,
                                             const CharacterPackConfig& pack) {
    // Both are kept, because the cards and the later purchase events read them after the arguments
    // are gone.
    _characters = std::move(characters);
    _pack = pack;
    // One ultimate character is enough to give the whole pack the ultimate look.
    const bool isUltimate = std::ranges::any_of(_characters, &CharacterInfo::IsUltimate);
    _background->SetGradient(isUltimate ? _ultimateBackground : _epicBackground);
    _raysImage->SetColor(isUltimate ? _ultimateRaysColor : _epicRaysColor);
    _headerText->SetText(header);
    _descriptionText->SetText(description);
    _dealDescriptionText->SetText(dealDescription);
    _currencyItem->SetReward(pack.additionalReward.ConvertIfNeeded());
    Store::ShowPrice(*_purchaseButton, _pack.sku, "char_pack_buy");
    ShowDiscount(*_purchaseButtonColorBadge, _pack.discountSize);
    CreateMiniCards();

    _purchaseButton->OnClick.Add(this,
                                 [this] { Game::CharactersCardsPackManager()->PurchasePack(_pack.sku, _characters); });
    BankController& bank = *Game::BankController();
    bank.OnPurchaseSuccessReceived.Add(this, &CharactersCardsPackPurchasePopup::OnPurchaseSuccess);
    bank.OnPendingPurchaseReceived.Add(this, [this](const PurchaseData& purchase) {
        if (purchase.ProductID == _pack.sku) CloseImmediately();
    });
    bank.OnPurchaseSuccessPopupClosed.Add(this, &CharactersCardsPackPurchasePopup::OnSuccessPopupClosed);
}

// A small pack is laid out as a fan, a larger one as pages. With the default minimum of 3, one or
// two cards make a fan, and three or more are paged.
void CharactersCardsPackPurchasePopup::CreateMiniCards() {
    const auto count = static_cast<int>(_characters.size());
    const bool isPaged = count >= _minCharactersAmountForPagination;
    _carouselPaginationRoot->SetActive(isPaged);
    // The carousel is made just wide enough for the cards: two cards with a step of 300 give a
    // width of 600.
    if (!isPaged) _miniCardsCarousel->Place().SetWidth(_miniCardStep * static_cast<float>(count));

    // The card's distance from the middle, in cards. Two cards have -0.5 and 0.5, which gives
    // turns of 2.5 and -2.5 degrees, both at height 0. A single card has 0: no turn, and a height
    // of 20.
    float fromMiddle = static_cast<float>(1 - count) / 2;
    for (CharacterInfo* character : _characters) {
        // The carousel gets the panel, not the card, so the card can be turned and moved inside
        // its place.
        Object& panel = Object::Create(character->Id, &GetObject());
        auto& card = Template::Create<WallMiniCard>(_miniCardTemplate, &panel);
        card.Init(*character, true, [character] {
            if (auto* preview = Game::ScreenManager()->CreateScreen<CharacterPreviewPopup>())
                preview->Setup(*character);
        });
        if (!isPaged) {
            card.Place().SetRotation(-FanDegrees * fromMiddle);
            card.Place().SetPosition({0, FanDrop * (0.5f - std::abs(fromMiddle))});
        }
        ++fromMiddle;
        _miniCardsCarousel->Add(panel);
    }
}

// Prevents a second purchase while the success popup is still open above this one.
void CharactersCardsPackPurchasePopup::OnPurchaseSuccess(const PurchaseData& purchase) {
    if (purchase.ProductID == _pack.sku) _purchaseButton->GetObject().SetActive(false);
}

void CharactersCardsPackPurchasePopup::OnSuccessPopupClosed(const PurchaseData& purchase) {
    // Another purchase may have changed the characters of the pack.
    if (purchase.ProductID != _pack.sku) return CloseScreen();
    // The characters are fetched while the popup still holds its pack, before it closes.
    const auto bought = Game::CharactersCardsPackManager()->GetPurchasedCharactersFromPack(_pack.sku);
    CloseImmediately();
    if (auto* matches = Game::ScreenManager()->CreateScreen<MultipleMatchScreen>()) matches->Init(bought);
}
