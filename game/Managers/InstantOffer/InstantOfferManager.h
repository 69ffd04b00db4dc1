#pragma once

#include "engine/Core/Task.h"
#include "game/KVOD/Bank/IStoreItemsProvider.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Tabs/StoreTab/StoreData.h"

#include <memory>

class BankController;
class Game;
class IStorage;
class SolvencyCohortManager;
struct PurchaseData;

struct InstantOfferConfig : ConfigBase {
    std::vector<StoreData> offers;  ///< a `Discount` of 0.5 is shown as 50 % more

    /// Null when there is no such pack.
    const StoreData* GetStoreData(const std::string& sku) const;

    RECORD_OF(InstantOfferConfig, ConfigBase, offers)
};

/// Offers one more pack right after a purchase on the store's gems page, once in each scoring period of the payer
/// cohorts.
class InstantOfferManager : public Referable, public IStoreItemsProvider {
public:
    /// A step of the game's start.
    static Task<> Build(::Game& game);
    InstantOfferManager(const InstantOfferConfig& config, IStorage& storage, SolvencyCohortManager& cohorts,
                        BankController& bank);

    bool IsOfferReady() const;
    std::vector<BankStoreItem> GetAllStoreItems() const override;

private:
    struct InstantOfferData;

    void TryShowInstantOffer(const PurchaseData& purchase);
    static bool IsGemsTabOpen();

    const InstantOfferConfig& _config;
    SolvencyCohortManager& _cohorts;
    std::shared_ptr<InstantOfferData> _data;
};
