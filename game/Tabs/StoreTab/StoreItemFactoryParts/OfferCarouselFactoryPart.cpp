/*
 * Gathers the carousel's records that are on sale and gives them to a single widget.
 */
#include "game/Tabs/StoreTab/StoreItemFactoryParts/OfferCarouselFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Tabs/StoreTab/StoreAndShowcaseItemNames.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/Tabs/StoreTab/StoreWidget.h"

REGISTER_COMPONENT(OfferCarouselFactoryPart)

bool OfferCarouselFactoryPart::CanBeApplied(const std::string& name) const {
    return name == StoreAndShowcaseItemNames::OfferCarousel;
}

void OfferCarouselFactoryPart::Create(const std::string&, IStoreItemsContainer& container) const {
    // This is a copy, so erasing records leaves the configuration complete, and a later call can
    // include those that are on sale by then.
    std::vector<StoreData> records = Game::GameBalance()->CarouselConfig()->Items;
    std::erase_if(records, [](const StoreData& record) { return !StoreWidget::IsOnSale(record.Sku); });
    if (!records.empty()) container.PlaceItem(_widgetTemplate).Get<StoreWidget>()->Init(records);
}
