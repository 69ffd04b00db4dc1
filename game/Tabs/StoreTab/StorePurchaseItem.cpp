/*
 * Fills a purchase tile from its product record and starts the purchase on a click. Setup stores
 * the record and calls Refresh, which redraws the tile part by part; while the tile is enabled,
 * events of the bank, the offers and the loyalty system lead to the same Refresh. Which offer
 * claims the product is asked from the managers at each step and isn't stored. The payload of a
 * purchase is read from the badges on show instead.
 */
#include "game/Tabs/StoreTab/StorePurchaseItem.h"

#include "game/Currencies/RewardExtensions.h"
#include "game/Extensions/ColorExtension.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/CashbackOffer/CashbackOfferManager.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Managers/DoubleOffer/DoubleOfferManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/LoyaltySystem/LoyaltySystemManager.h"
#include "game/Purchases/StoreManager.h"
#include "game/Tabs/StoreTab/StoreItemLoyaltyView.h"
#include "game/Tabs/StoreTab/StoreTag.h"
#include "game/Tabs/StoreTab/StoreTagManager.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"
#include "game/UIElements/Icons/StoreCashbackOfferIcon.h"
#include "game/UIElements/LocalizedTimer.h"
#include "game/UIElements/TextLocalizer.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(StorePurchaseItem)

static void Show(const Ref<Object>& part, bool isShown) {
    if (part) part->SetActive(isShown);
}

// A currency that the rewards don't contain counts as 0, which the callers use to hide its part of
// the tile.
static int AmountOf(const std::vector<Reward>& rewards, CurrencyType currency) {
    return RewardExtensions::TryGetRewardAmount(rewards, currency).value_or(0);
}

void StorePurchaseItem::OnCreate() {
    if (!_storeItem) _storeItem = Get<StoreItem>();
    _storeItem->OnClick.Add(this, &StorePurchaseItem::Buy);
}

void StorePurchaseItem::OnEnable() {
    if (Game::BankController()) {
        Game::BankController()->OnPurchaseSuccessReceived.Add(this, &StorePurchaseItem::OnPurchaseSuccessReceived);
        Game::BankController()->OnPurchasesRestored.Add(this, &StorePurchaseItem::Refresh);
    }
    if (Game::DoubleOfferManager()) {
        Game::DoubleOfferManager()->onDoubleOfferFinished.Add(this, &StorePurchaseItem::Refresh);
        Game::DoubleOfferManager()->onDoubleOfferPaid.Add(this, &StorePurchaseItem::Refresh);
    }
    if (Game::CashbackOfferManager()) Game::CashbackOfferManager()->OnOfferEnded.Add(this, &StorePurchaseItem::Refresh);
    if (Game::LoyaltySystemManager())
        Game::LoyaltySystemManager()->OnLoyaltyProgressChanged.Add(this, &StorePurchaseItem::Refresh);
    // An offer that the tile showed may have ended while the tile was hidden.
    Refresh();
}

// Mirrors OnEnable: an event that is added there has to be removed here, or each new enabling
// would add another handler and a disabled tile would go on refreshing.
void StorePurchaseItem::OnDisable() {
    if (Game::BankController()) {
        Game::BankController()->OnPurchaseSuccessReceived.RemoveAllOf(this);
        Game::BankController()->OnPurchasesRestored.RemoveAllOf(this);
    }
    if (Game::DoubleOfferManager()) {
        Game::DoubleOfferManager()->onDoubleOfferFinished.RemoveAllOf(this);
        Game::DoubleOfferManager()->onDoubleOfferPaid.RemoveAllOf(this);
    }
    if (Game::CashbackOfferManager()) Game::CashbackOfferManager()->OnOfferEnded.RemoveAllOf(this);
    if (Game::LoyaltySystemManager()) Game::LoyaltySystemManager()->OnLoyaltyProgressChanged.RemoveAllOf(this);
}

void StorePurchaseItem::Setup(const StoreData& data, const PurchaseSourceInfo& sourceInfo) {
    _data = data;
    _sourceInfo = sourceInfo;
    Refresh();
}

void StorePurchaseItem::Refresh() {
    // OnEnable can run before Setup, when there is no product to show yet.
    if (_data.Sku.empty()) return;
    // The order matters. RefreshBadge may create the tag that RefreshOfferBadges then looks for,
    // and a subclass may hide the booster label in RefreshBadge, which RefreshBonus would show
    // again if it came later.
    RefreshInfo();
    RefreshBonus();
    RefreshBadge();
    RefreshOfferBadges();
    // Hidden beside doubled gems, to keep the tile readable.
    if (_loyaltyBonusView)
        _loyaltyBonusView->UpdateBonusIfNeed(IsClaimedByDoubleOffer() ? std::vector<Reward>() : _data.ActualRewards());
}

bool StorePurchaseItem::IsClaimedByCashback() const {
    return Game::CashbackOfferManager() && Game::CashbackOfferManager()->IsOfferItemAvailable(_data.Sku);
}

// Cashback wins when both offers cover the SKU, so at most one of the two checks is true.
bool StorePurchaseItem::IsClaimedByDoubleOffer() const {
    return Game::DoubleOfferManager() && Game::DoubleOfferManager()->IsOfferItemAvailable(_data.Sku) &&
           !IsClaimedByCashback();
}

void StorePurchaseItem::RefreshInfo() {
    const int gems = AmountOf(_data.ActualRewards(), CurrencyType::Gems);
    const bool isDoubled = IsClaimedByDoubleOffer();
    if (_gemsAmount) _gemsAmount->SetCurrency(CurrencyType::Gems, gems);
    Show(_bonusGemsContainer, isDoubled);
    // The doubling is shown as two equal amounts: a pack of 500 gems gets 500 in the normal place
    // and 500 in the bonus container.
    if (_bonusGemsAmount && isDoubled) _bonusGemsAmount->SetCurrency(CurrencyType::Gems, gems);

    _storeItem->SetIcon(_data.Name);
    _storeItem->SetTitle(_data.SpecialText.empty() ? "" : Localize(_data.SpecialText));
    _storeItem->SetDescription("");
    _storeItem->UpdateDescription(_data.DescriptionKey);
    const Color accent = ParseHtmlColor(_data.GradientColor, Color::Clear);
    // A colour with zero alpha is passed on as no colour at all, not as a transparent gradient.
    _storeItem->SetGradientColor(accent.A > 0 ? std::optional(accent) : std::nullopt);
    if (_currenciesContainer) _currenciesContainer->SetUp(_data.ProcessedRewards(), BoosterUnits::Hours);

    // Null has two causes: the pack brings nothing, or the bank doesn't know the product. Both
    // disable the button and replace the price with the unavailable text.
    const BankProduct* product = BringsAnything() ? Game::BankController()->GetProduct(_data.Sku) : nullptr;
    _storeItem->SetInteractable(product != nullptr);
    _storeItem->SetButtonText(product ? product->Price : Localize("store_unavailable"));
    // With doubled gems the former price is left out, even if the record has a discount.
    ShowFormerPrice(product && !isDoubled ? Store::GetFormerPriceText(*product, _data.Discount) : std::nullopt);
}

bool StorePurchaseItem::BringsAnything() const {
    // The bank's list counts: the tile's own record may come from another configuration.
    if (RewardExtensions::HasAnyReward(Game::BankController()->GetStoreItem(_data.Sku).Rewards)) return true;
    // Unlimited cards, or no adverts.
    if (Game::StoreManager()->FindProvider(_data.Sku)) return true;
    Tirvo::LogError(_data.Sku + " has no goods, so it isn't sold", BankController::LogChannel);
    return false;
}

void StorePurchaseItem::ShowFormerPrice(const std::optional<std::string>& price) {
    if (!_discountText) return;
    Show(_discountTextContainer, price.has_value());
    _discountText->GetObject().SetActive(price.has_value());
    if (price) _discountText->SetText("<s>" + *price + "</s>");
}

void StorePurchaseItem::RefreshBonus() {
    const int hours = AmountOf(_data.ActualRewards(), CurrencyType::Booster);
    Show(_bonus, hours > 0 && !IsClaimedByDoubleOffer() && !IsClaimedByCashback());
    if (_bonusText && hours > 0) _bonusText->Localize({{"hours", hours}});
}

// Has to run after RefreshBonus, which would show the label again. Without a timer the booster
// isn't shown at all. A booster of 48 hours sets the timer to 48 hours, and one of 0 hides it.
void StorePurchaseItem::ShowBoosterIn(LocalizedTimer* timer) {
    Show(_bonus, false);
    if (!timer) return;
    const int hours = AmountOf(_data.ActualRewards(), CurrencyType::Booster);
    timer->GetObject().SetActive(hours > 0);
    if (hours > 0) timer->SetTimer(TimeSpan::Hours(hours));
}

StoreTag* StorePurchaseItem::Tag() const {
    return _storeTag.Get();
}

void StorePurchaseItem::RefreshBadge() {
    // The tag is created once and then kept. While an offer claims the product none is created, so
    // a tile that starts with an offer gets its tag from the first Refresh after the offer has
    // ended. When the creation yields nothing, the next Refresh tries again.
    if (_storeTag || !_tagContainer || _data.TagId.empty() || IsClaimedByCashback() || IsClaimedByDoubleOffer()) return;
    _storeTag = Game::StoreTagManager()->TryCreateTag(_data.TagId, *_tagContainer, {{"discount", _data.Discount}});
}

void StorePurchaseItem::RefreshOfferBadges() {
    const bool hasCashback = IsClaimedByCashback();
    Show(_doubleOfferBadge, IsClaimedByDoubleOffer());
    Show(_tagContainer, _storeTag && !hasCashback);
    if (!_cashbackOfferBadge) return;
    _cashbackOfferBadge->GetObject().SetActive(hasCashback);
    if (!hasCashback) return;
    // The amount comes from the processed rewards, while the gem number in RefreshInfo comes from
    // the actual ones.
    _cashbackOfferBadge->Setup(AmountOf(_data.ProcessedRewards(), CurrencyType::Gems),
                               Game::CashbackOfferManager()->GetCashbackDaysAmountBySku(_data.Sku));
}

void StorePurchaseItem::PlayStoreCashbackOfferIconAnimation() {
    if (_cashbackOfferBadge && _cashbackOfferBadge->GetObject().IsActiveInScene()) _cashbackOfferBadge->PlayAnimation();
}

void StorePurchaseItem::OnPurchaseSuccessReceived(const PurchaseData& purchaseData) {
    // The event also reports other products, which don't change this tile.
    if (purchaseData.ProductID == _data.Sku) Refresh();
}

// Reads the badges and not the managers, so the payload fits what the player sees, even if an
// offer has ended since the last Refresh. Cashback is tested first, as in the rest of the tile,
// and without a visible badge the payload is empty.
std::string StorePurchaseItem::GetPayload() const {
    if (_cashbackOfferBadge && _cashbackOfferBadge->GetObject().IsActiveInScene())
        return CashbackOfferManager::GetPayload(_cashbackOfferBadge->TotalDays());
    return _doubleOfferBadge && _doubleOfferBadge->IsActiveInScene() ? DoubleOfferManager::GetPayload() : "";
}

void StorePurchaseItem::Buy() {
    // Unlimited cards are sold alone and in a pack, and must not be bought twice.
    const auto cards = Game::UnlimitedSwipesManager();
    if (cards && cards->TellIfPending(_data.Sku)) return;
    // The callback holds its own copy of the SKU and doesn't capture the tile, so it still works
    // if the tile is destroyed before the bank calls it. Without a manager for unlimited cards it
    // agrees to the purchase.
    Game::BankController()->PurchaseProduct(_data.Sku, _sourceInfo, GetPayload(),
                                            [cards, sku = _data.Sku] { return !cards || cards->IsStillWanted(sku); });
}
