/*
 * Builds a tile for a ticket pack from the balance configuration, with a template chosen by the
 * pack's prefab id.
 */
#include "game/Tabs/StoreTab/StoreItemFactoryParts/TicketsStoreItemsFactoryPart.h"

#include "game/Currencies/RewardExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Tabs/StoreTab/StorePurchaseItemTickets.h"

REGISTER_COMPONENT(TicketsStoreItemsFactoryPart)

static const StoreTicketItem* FindPack(const std::string& name) {
    return Game::GameBalance()->StoreTicketItemsConfig()->TryGetItem(name);
}

bool TicketsStoreItemsFactoryPart::CanBeApplied(const std::string& name) const {
    return FindPack(name);
}

void TicketsStoreItemsFactoryPart::Create(const std::string& name, IStoreItemsContainer& container) const {
    const StoreTicketItem& pack = *FindPack(name);
    const auto look = std::ranges::find(_prefabIds, pack.prefabId);
    // A price of zero passes. An unknown id, a negative price or a pack without rewards gives no
    // tile.
    if (look == _prefabIds.end() || pack.gemsPrice < 0 || !RewardExtensions::HasAnyReward(pack.rewards)) return;
    // Both lists run in parallel: an id at index 2 takes the third template. If the template list
    // is shorter, at() throws.
    container.PlaceItem(_itemTemplates.at(look - _prefabIds.begin())).Get<StorePurchaseItemTickets>()->SetItem(pack);
}
