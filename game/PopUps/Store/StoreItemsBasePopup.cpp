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
    FillWith(list == lists.end() ? std::vector<std::string>() : list->Items, info);
}

void StoreItemsBasePopup::FillWith(const std::vector<std::string>& names, const PurchaseSourceInfo& info) {
    _miniStore->SetSourceInfo(info);
    _miniStore->Create(names);
    for (StoreItem* item : _miniStore->GetObject().FindAllBelow<StoreItem>())
        item->SetStyle(StoreItemStyle::MiniStore);
}

void StoreItemsBasePopup::GoToStore() {
    CloseScreen();
    StoreScreen::OpenStore(_storeTabId);
}
