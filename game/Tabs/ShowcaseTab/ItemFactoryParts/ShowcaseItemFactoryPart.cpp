/*
 * Inserts the part's template into the container; an item without a ShowcasePlate is still
 * inserted, just not initialised.
 */
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

#include "game/UI/Showcase/ShowcasePlate.h"

REGISTER_COMPONENT(ShowcaseItemFactoryPart)

void ShowcaseItemFactoryPart::Create(const std::string&, IStoreItemsContainer& container) const {
    Object& item = container.InsertItem(ItemTemplate());
    if (auto* plate = item.Get<ShowcasePlate>()) plate->Init(container, *this);
}
