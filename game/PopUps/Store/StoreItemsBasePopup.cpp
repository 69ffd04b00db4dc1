/*
 * Fills a popup with store items and leads on to the whole store. Fill finds a configured list by
 * its name and passes it to FillWith, which remembers the first item so that GoToStore can open
 * the store there.
 */
#include "game/PopUps/Store/StoreItemsBasePopup.h"

#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Screens/Store/StoreScreen.h"
#include "game/Tabs/StoreTab/MiniStore.h"
#include "game/Tabs/StoreTab/StoreItem.h"
#include "game/Tabs/StoreTab/StorePopupItemsConfig.h"

REGISTER_COMPONENT(StoreItemsBasePopup)

void StoreItemsBasePopup::OnCreate() {
    Super::OnCreate();
    if (_storeButton) _storeButton->OnClick.Add(this, &StoreItemsBasePopup::GoToStore);
}

void StoreItemsBasePopup::Fill(std::string_view popupName, const PurchaseSourceInfo& info) {
    const auto& lists = Game::GameBalance()->StorePopupConfig()->Settings;
    const auto list = std::ranges::find(lists, popupName, &StorePopupSettings::Name);
    // An unknown name isn't an error: FillWith gets an empty list, and _firstItem stays empty.
    FillWith(list == lists.end() ? std::vector<std::string>() : list->Items, info);
}

void StoreItemsBasePopup::FillWith(const std::vector<std::string>& names, const PurchaseSourceInfo& info) {
    if (!names.empty()) _firstItem = names.front();
    _miniStore->SetSourceInfo(info);
    _miniStore->Create(names);
    // Must follow Create, since it restyles the items that exist below the mini store at that
    // moment.
    for (StoreItem* item : _miniStore->GetObject().FindAllBelow<StoreItem>())
        item->SetStyle(StoreItemStyle::MiniStore);
}

void StoreItemsBasePopup::GoToStore() {
    CloseScreen();
    // The page of gems starts at its top, where the free ones are.
    StoreScreen::OpenStore(_storeTabId, _storeTabId == StoreTabId::Gems ? "" : _firstItem);
}
