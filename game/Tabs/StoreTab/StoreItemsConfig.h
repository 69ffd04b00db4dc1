#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Tabs/StoreTab/StoreData.h"
#include "game/Tabs/StoreTab/StoreTabId.h"

/// What the store sells for money. The bank pays the rewards of each of them.
struct StoreItemsConfig : ConfigBase {
    std::vector<StoreData> Items;

    /// The last one of this name, or null.
    const StoreData* TryGetItem(std::string_view name) const;

    RECORD_OF(StoreItemsConfig, ConfigBase, Items)
};

/// What turns in the carousel of offers.
struct StoreCarouselConfig : ConfigBase {
    std::vector<StoreData> Items;

    RECORD_OF(StoreCarouselConfig, ConfigBase, Items)
};

/// What comes with each product by which a person is bought.
struct StoreEpicCharactersConfig : ConfigBase {
    std::vector<StoreData> Items;

    RECORD_OF(StoreEpicCharactersConfig, ConfigBase, Items)
};

struct StoreTabConfig {
    StoreTabId id = StoreTabId::Deals;
    std::vector<std::string> items;  ///< names, in their order

    RECORD(StoreTabConfig, id, items)
};

struct StoreTabsConfig : ConfigBase {
    std::vector<StoreTabConfig> items;

    /// Null when there is none.
    const StoreTabConfig* TryFindTabConfig(StoreTabId id) const;

    RECORD_OF(StoreTabsConfig, ConfigBase, items)
};

/// A pack of tickets, which costs gems.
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

    /// The last one of this name, or null.
    const StoreTicketItem* TryGetItem(std::string_view name) const;

    RECORD_OF(StoreTicketItemsConfig, ConfigBase, _items)
};

/// The product that the daily gift offers on the side; none without a `Sku`.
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
