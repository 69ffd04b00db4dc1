/*
 * Holds named item lists for popups and maps currencies to a store tab and a text key.
 */
#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Tabs/StoreTab/StoreTabId.h"

#include <string>
#include <vector>

struct StorePopupSettings {
    std::string Name;
    std::vector<std::string> Items;

    RECORD(StorePopupSettings, Name, Items)
};

struct StorePopupTabSettings {
    // One entry can serve several currencies. If a currency is in two entries, the earlier one in
    // TabSettings counts.
    std::vector<CurrencyType> currencyTypes;
    StoreTabId storeTabId = StoreTabId::Deals;
    std::string getMoreLocalizationKey;

    RECORD(StorePopupTabSettings, currencyTypes, storeTabId, getMoreLocalizationKey)
};

/// The items of the mini stores in popups, and the store page that sells more of a currency.
struct StorePopupItemsConfig : ConfigBase {
    // Holds copies, so a result stays valid when the configuration changes.
    struct WayToStore {
        StoreTabId Tab;
        std::string LocalizationKey;
    };

    std::vector<StorePopupSettings> Settings;
    std::vector<StorePopupTabSettings> TabSettings;
    // Used with the default key below for a currency that no entry of TabSettings lists.
    StoreTabId defaultStoreTabId = StoreTabId::Gems;
    std::string defaultGetMoreLocalizationKey;

    WayToStore GetPopupSettings(CurrencyType currency) const;

    RECORD_OF(StorePopupItemsConfig, ConfigBase, Settings, TabSettings, defaultStoreTabId,
              defaultGetMoreLocalizationKey)
};
