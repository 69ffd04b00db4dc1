#include "game/Tabs/StoreTab/StoreTab.h"

#include "game/Ads/AdManager.h"
#include "game/Ads/OfferwallController.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(StoreTab)

void StoreTab::Init(StoreTabId id, const ItemFactory& factory) {
    _storeTabId = id;
    _factory = &factory;
}

void StoreTab::CreateItems() {
    const StoreTabConfig* config = Game::GameBalance()->StoreTabsConfig()->TryFindTabConfig(_storeTabId);
    if (!config)
        return Tirvo::LogError(std::string("Unable to find tab config, storeTabId = ") + NameOf(_storeTabId),
                               LogChannel);
    for (const std::string& name : config->items)
        _factory->Create(name, *this);
}

void StoreTab::OnEnable() {
    Super::OnEnable();
    AdManager::OfferwallController().GetCurrency();
}

void StoreTab::OnDisable() {
    Super::OnDisable();
    AdManager::OfferwallController().GetCurrency();
}
