/*
 * Registers the configuration of the popups' stores and finds the store tab and text key for a
 * currency: the first entry that lists the currency wins, else the defaults apply.
 */
#include "game/Tabs/StoreTab/StorePopupItemsConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<StorePopupItemsConfig> popupItemsRecord("store_popup_items_configs", "Settings/Store",
                                                                  "StorePopupItems");

StorePopupItemsConfig::WayToStore StorePopupItemsConfig::GetPopupSettings(CurrencyType currency) const {
    for (const StorePopupTabSettings& tab : TabSettings)
        if (std::ranges::count(tab.currencyTypes, currency)) return {tab.storeTabId, tab.getMoreLocalizationKey};
    return {defaultStoreTabId, defaultGetMoreLocalizationKey};
}
