/*
 * Finds the first part that accepts an item name and lets it build into the container. The manual
 * variant also reports the row and the time left.
 */
#include "game/Tabs/StoreTab/ItemFactory.h"

REGISTER_COMPONENT(ItemFactoryConfig)
REGISTER_COMPONENT(ItemFactory)

const IItemFactoryPart* ItemFactoryConfig::FindPart(const std::string& name) const {
    for (const auto& child : GetObject().Children()) {
        const auto* part = child->Get<IItemFactoryPart>();
        // The default part may be one of the children too. It is passed over here, so that it
        // can't win against a part that stands after it.
        if (part && part != defaultPart.Get() && part->CanBeApplied(name)) return part;
    }
    return defaultPart && defaultPart->CanBeApplied(name) ? defaultPart.Get() : nullptr;
}

void ItemFactory::Create(const std::string& name, IStoreItemsContainer& container) const {
    if (const IItemFactoryPart* part = _config->FindPart(name)) part->Create(name, container);
}

ManualItemFactory::Item ManualItemFactory::Create(const std::string& name, IStoreItemsContainer& container) const {
    const IItemFactoryPart* part = _config.FindPart(name);
    if (!part) return {};
    const StoreRow* before = container.LastRow();
    part->Create(name, container);
    // Create returns nothing, so a new last row is taken as the sign that something was built.
    if (container.LastRow() == before) return {};
    return {part->GetTimer(), container.LastRow()};
}
