/*
 * Builds a carousel with one tile per store record and takes tiles out as purchases make their
 * products unavailable. Init picks a template by SKU, sets up the tile and then subscribes to the
 * bank's successful purchases. The check for removal looks at availability, not at which product
 * was bought.
 */
#include "game/Tabs/StoreTab/StoreWidget.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Purchases/NoAdsManager.h"
#include "game/Purchases/StoreManager.h"
#include "game/UI/Carousel.h"

REGISTER_COMPONENT(StoreWidget)

bool StoreWidget::IsOnSale(const std::string& sku) {
    // One provider that hides the SKU is enough to take it off sale. Without providers everything
    // is on sale.
    return std::ranges::none_of(Game::StoreManager()->ProductAvailabilityProviders(),
                                [&](const auto* provider) { return provider->Hides(sku); });
}

void StoreWidget::Init(const std::vector<StoreData>& storeData) {
    for (const StoreData& record : storeData) {
        auto& item = Template::Create<StorePurchaseItem>(GetTemplate(record.Sku), &GetObject());
        item.Setup(record, PurchaseSourceInfo());
        _items.emplace_back(&item);
        // Inserting at the front reverses the order: records A, B, C become C, B, A.
        _carousel->Insert(item.GetObject(), 0);
    }
    _carousel->StartAutoSwipe();
    Game::BankController()->OnAnyPurchaseSuccess.Add(this, &StoreWidget::RemoveWhatIsSold);
}

const std::string& StoreWidget::GetTemplate(const std::string& sku) const {
    // The manager may be absent; the choice then falls to the two templates below.
    if (Game::UnlimitedSwipesManager() && Game::UnlimitedSwipesManager()->IsResponsible(sku)) return _unlimitedSwipes;
    return sku == NoAdsManager::Sku ? _noAds : _storePurchaseItem;
}

/// Checks all tiles, because one purchase may end the sale of another product.
void StoreWidget::RemoveWhatIsSold() {
    for (const Ref<StorePurchaseItem>& item : _items) {
        // Entries stay in the list after their tile is destroyed, so the null check has to come
        // before the SKU is read.
        if (!item || IsOnSale(item->GetSku())) continue;
        _carousel->Remove(item->GetObject());
        item->GetObject().Destroy();
    }
    if (_carousel->IsEmpty()) GetObject().Destroy();
}
