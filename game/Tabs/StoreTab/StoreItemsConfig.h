#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Tabs/StoreTab/StoreData.h"
#include "game/Tabs/StoreTab/StoreTabId.h"

/// The products that the store sells for money, with their rewards.
struct StoreItemsConfig : ConfigBase {
    std::vector<StoreData> Items;

    /// The last record with this name, or null.
    const StoreData* TryGetItem(std::string_view name) const;

    RECORD_OF(StoreItemsConfig, ConfigBase, Items)
};

/// The products in the carousel of offers.
struct StoreCarouselConfig : ConfigBase {
    std::vector<StoreData> Items;

    RECORD_OF(StoreCarouselConfig, ConfigBase, Items)
};

/// The rewards of the products that sell an epic or ultimate character.
struct StoreEpicCharactersConfig : ConfigBase {
    std::vector<StoreData> Items;

    RECORD_OF(StoreEpicCharactersConfig, ConfigBase, Items)
};

struct StoreTabConfig {
    StoreTabId id = StoreTabId::Deals;
    std::vector<std::string> items;  ///< item names in display order

    RECORD(StoreTabConfig, id, items)
};

struct StoreTabsConfig : ConfigBase {
    std::vector<StoreTabConfig> items;

    /// Null when there is none.
    const StoreTabConfig* TryFindTabConfig(StoreTabId id) const;

    RECORD_OF(StoreTabsConfig, ConfigBase, items)
};

/// A pack of tickets that is sold for gems.
struct StoreTicketItem {
    std::string name;
    std::string prefabId;
    std::string iconId;
    std::vector<Reward> rewards;
    int gemsPrice = 0;
    int crossedOutGemsPrice = 0;
    std::string nameLocalizationKey;
    int discount = 0;
    std::string tagId;
    int boosterHours = 0;

    RECORD(StoreTicketItem, name, prefabId, iconId, rewards, gemsPrice, crossedOutGemsPrice, nameLocalizationKey,
           discount, tagId, boosterHours)
};

struct StoreTicketItemsConfig : ConfigBase {
    std::vector<StoreTicketItem> _items;

    /// The last record with this name, or null.
    const StoreTicketItem* TryGetItem(std::string_view name) const;

    RECORD_OF(StoreTicketItemsConfig, ConfigBase, _items)
};

/// The product that the popup of the daily gift offers as an extra; without a `Sku` there is none.
struct SpecialBonusConfig : ConfigBase {
    std::string Name = "Huge";
    std::string Sku = "com.brakvold.halvoria.huge_diamond_pack";
    int Gems = 6250;
    float Discount = 37.5f;
    StoreItemBackroundSize BackgroundSize = StoreItemBackroundSize::Big;
    std::string TagId = "sale";
    std::string SpecialText = "store_best_offer";
    std::string DescriptionKey;
    int Booster = 48;
    std::string GradientColor = "#007B56";
    bool IsDisabledInStore = false;

    RECORD_OF(SpecialBonusConfig, ConfigBase, Name, Sku, Gems, Discount, BackgroundSize, TagId, SpecialText,
              DescriptionKey, Booster, GradientColor, IsDisabledInStore)
};
