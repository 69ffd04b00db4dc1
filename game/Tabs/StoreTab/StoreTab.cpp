/*
 * Fills a store page with the items that its configuration lists, in that order, and scrolls to a
 * requested one. Init has to run before CreateItems, which uses the page id, the factory and the
 * item name stored there.
 */
#include "game/Tabs/StoreTab/StoreTab.h"

#include "game/Ads/AdManager.h"
#include "game/Ads/OfferwallController.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(StoreTab)

void StoreTab::Init(StoreTabId id, const ItemFactory& factory, std::string itemToSee) {
    _storeTabId = id;
    _factory = &factory;
    _itemToSee = std::move(itemToSee);
}

void StoreTab::CreateItems() {
    const StoreTabConfig* config = Game::GameBalance()->StoreTabsConfig()->TryFindTabConfig(_storeTabId);
    if (!config)
        return Tirvo::LogError(std::string("Unable to find tab config, storeTabId = ") + NameOf(_storeTabId),
                               LogChannel);
    const Object* rowToSee = nullptr;
    for (const std::string& name : config->items) {
        _factory->Create(name, *this);
        // Tiles can share a row, so the item itself isn't searched for: right after its creation,
        // the last child of the content is taken as its row.
        if (name == _itemToSee && Content().ChildCount() > 0) rowToSee = Content().Children().back().Get();
    }
    if (rowToSee) ScrollTo(*rowToSee);
}

void StoreTab::ScrollTo(const Object& row) {
    // The rows have only just been created, so the layout has to be computed before their
    // positions are measured.
    Layout::RebuildNow(GetObject());
    const float lowest = row.Place().ToParent().Around(row.Place().Local()).Min.Y;
    // Compares the distance from the content's top to the row's bottom with the page's height.
    // With 900 and 1000 the row fits and nothing scrolls; with 1200 it does.
    if (Content().Place().Local().Max.Y - lowest <= Place().Size().Y) return;  // it is visible already
    ScrollRect()->SetNormalizedPosition(ScrollRect()->PositionOf(row));
}

void StoreTab::OnEnable() {
    Super::OnEnable();
    AdManager::OfferwallController().GetCurrency();
}

void StoreTab::OnDisable() {
    Super::OnDisable();
    AdManager::OfferwallController().GetCurrency();
}
