/*
 * Turns a store record into a plain pack whose template follows the record's size.
 */
#include "game/Tabs/StoreTab/StoreItemFactoryParts/GemsStoreItemFactoryPart.h"

#include "game/Tabs/StoreTab/StoreAndShowcaseItemNames.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

REGISTER_COMPONENT(GemsStoreItemFactoryPart)

bool GemsStoreItemFactoryPart::CanBeApplied(const std::string& name) const {
    using namespace StoreAndShowcaseItemNames;
    // These names are refused even when no other part takes them, so an unavailable special pack
    // doesn't turn up as a plain one.
    for (const char* special : {UnlimitedSwipes, UnlimitedSwipesDiscount1, UnlimitedSwipesDiscount2,
                                UnlimitedSwipesDiscount3, SuperSaleGrand, UltraLavishPack})
        if (name == special) return false;
    return true;
}

void GemsStoreItemFactoryPart::Create(const std::string& name, IStoreItemsContainer& container) const {
    using Size = StoreItemBackroundSize;
    const StoreData* record = FindRecord(name);
    if (!record) return;
    // A small pack among only wide tiles is built as a big one, in template and in size. Medium
    // and Big records keep their size.
    const bool isWidened = record->BackgroundSize == Size::Small && container.HasOnlyWideTiles();
    const Size size = isWidened ? Size::Big : record->BackgroundSize;
    // Tiny has no template here, so it is logged and nothing is placed.
    if (size != Size::Small && size != Size::Medium && size != Size::Big)
        return Tirvo::LogError(fmt::format("There is no pack of the size {}", static_cast<int>(size)));
    const std::string& path = size == Size::Small ? _smallTemplate : size == Size::Big ? _bigTemplate : _mediumTemplate;
    Setup(container.PlaceItem(path, size), *record, container);
}
