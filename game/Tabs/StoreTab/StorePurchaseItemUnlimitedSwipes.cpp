/*
 * Switches a store tile between a sale look with a countdown and the ordinary look, depending on
 * whether the SKU of its record is a discount one. No flag holds that state: both refresh methods
 * ask the SKU again. When the countdown ends, the tile looks for another record and is set up with
 * it in place, without being created anew.
 */
#include "game/Tabs/StoreTab/StorePurchaseItemUnlimitedSwipes.h"

#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Tabs/StoreTab/StoreAndShowcaseItemNames.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/Tabs/StoreTab/StoreTag.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(StorePurchaseItemUnlimitedSwipes)

bool StorePurchaseItemUnlimitedSwipes::IsOnSale() const {
    return UnlimitedSwipesManager::IsDiscountSku(GetSku());
}

void StorePurchaseItemUnlimitedSwipes::RefreshInfo() {
    Super::RefreshInfo();
    // The former price is the bank's price text for the regular SKU, not a number worked back from
    // the discount.
    if (IsOnSale()) ShowFormerPrice(Game::BankController()->GetPriceText(UnlimitedSwipesManager::UnlimitedSwipesSku));
}

void StorePurchaseItemUnlimitedSwipes::RefreshBadge() {
    const bool isOnSale = IsOnSale();
    // The ordinary tag and the sale's discount text exclude each other. A tile may have no tag,
    // but it needs the timer and the discount text.
    if (Tag()) Tag()->GetObject().SetActive(!isOnSale);
    _localizedTimer->GetObject().SetActive(isOnSale);
    _discountTagText->GetObject().SetActive(isOnSale);
    ShowBoosterIn(_boosterTimer.Get());
    // During a sale the base class's badge is left out, because the tag was hidden above.
    if (!isOnSale) return Super::RefreshBadge();
    _discountTagText->SetText(Amounts::WriteDiscount(Data().Discount));
    // Read only once: a moment after the end, the schedule has the date of the next sale.
    const Date end = Game::EventManager()->GetEndDate(GameEventIds::UnlimitedSwipesLiveOpsSale);
    // `end` is captured by value, so the countdown keeps the date that was read here.
    _localizedTimer->Launch([end] { return end - Game::TimeManager()->Now(); }, [this] { EndSale(); });
}

void StorePurchaseItemUnlimitedSwipes::EndSale() {
    _localizedTimer->GetObject().SetActive(false);
    const std::string name = Game::UnlimitedSwipesManager()->GetStoreItemName();
    const StoreData* record = Game::StoreConfig()->TryGetItem(name);
    // The schedule may notice the end a moment later. Its discounted record would end again at once, in a loop.
    if (record && UnlimitedSwipesManager::IsDiscountSku(record->Sku))
        record = Game::StoreConfig()->TryGetItem(StoreAndShowcaseItemNames::UnlimitedSwipes);
    // Without a record the tile keeps its present data, with the timer hidden. The source info is
    // handed on, so the new record keeps the tile's purchase source.
    if (record) Setup(*record, SourceInfo());
}
