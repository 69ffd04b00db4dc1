#pragma once

#include "engine/Core/Task.h"

class Game;

/// The steps of the start that build the store, in their order.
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
/// Ends when the prices are known.
Task<> StartBank(Game& game);
Task<> RestorePurchases(Game& game);
/// Builds the tags of the tiles, and the mini store that opens when the player lacks a currency.
Task<> BuildShopWindow(Game& game);

}  // namespace StoreStartup
