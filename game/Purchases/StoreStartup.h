#pragma once

#include "engine/Core/Task.h"

class Game;

/// The steps by which the game builds its store, in their order.
namespace StoreStartup {

Task<> BuildSegmentation(Game& game);
Task<> BuildBenefits(Game& game);
Task<> BuildBank(Game& game);
Task<> BuildSubscriptions(Game& game);
Task<> BuildSilverVip(Game& game);
Task<> BuildStoreManager(Game& game);
Task<> BuildNoAds(Game& game);
Task<> StartSubscriptions(Game& game);
Task<> BuildDeposits(Game& game);
/// Done when the prices are known.
Task<> StartBank(Game& game);
Task<> RestorePurchases(Game& game);
/// The tags of the tiles, and the mini store for whoever lacks something.
Task<> BuildShopWindow(Game& game);

}  // namespace StoreStartup
