/*
 * Registers the store's configuration structs under their remote keys, each paired with a section
 * of the same packaged settings, and finds records in them by name or tab id.
 */
#include "game/Tabs/StoreTab/StoreItemsConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

static constexpr const char* Packaged = "Settings/Store";
static const ConfigRecord<StoreItemsConfig> forMoney("store_items_config", Packaged, "Items");
static const ConfigRecord<StoreCarouselConfig> carousel("store_carousel_config", Packaged, "StoreCarouselConfig");
static const ConfigRecord<StoreEpicCharactersConfig> people("store_epic_characters_config", Packaged,
                                                            "StoreEpicCharacters");
static const ConfigRecord<StoreTabsConfig> tabs("store_tabs_config", Packaged, "StoreTabsConfig");
static const ConfigRecord<StoreTicketItemsConfig> tickets("store_ticket_items_config", Packaged,
                                                          "StoreTicketItemsConfig");
static const ConfigRecord<SpecialBonusConfig> specialBonus("special_bonus_config", Packaged, "SpecialBonus");

// Searches from the back, so the later of two records with the same name wins: in A, B, A a search
// for A returns the third. The pointer leads into the vector itself, so it must not be kept once
// the vector changes.
template <class Item>
static const Item* FindLast(const std::vector<Item>& items, std::string Item::* member, std::string_view name) {
    const auto found =
        std::find_if(items.rbegin(), items.rend(), [&](const Item& item) { return item.*member == name; });
    return found == items.rend() ? nullptr : &*found;
}

const StoreData* StoreItemsConfig::TryGetItem(std::string_view name) const {
    return FindLast(Items, &StoreData::Name, name);
}

const StoreTicketItem* StoreTicketItemsConfig::TryGetItem(std::string_view name) const {
    return FindLast(_items, &StoreTicketItem::name, name);
}

// Unlike the lookups by name, this returns the first entry when an id occurs twice.
const StoreTabConfig* StoreTabsConfig::TryFindTabConfig(StoreTabId id) const {
    const auto found = std::ranges::find(items, id, &StoreTabConfig::id);
    return found == items.end() ? nullptr : &*found;
}
