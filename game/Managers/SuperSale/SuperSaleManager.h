#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Task.h"
#include "game/KVOD/Bank/IStoreItemsProvider.h"
#include "game/Managers/Offers/ITimerHandler.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Tabs/StoreTab/StoreData.h"

#include <memory>

class BankController;
class Game;
class IStorage;
struct PurchaseData;

struct SuperSaleConfig : ConfigBase {
    bool isEnabled = false;
    /// A `Discount` of 30 is 30 % more of everything. One without rewards brings what the store's record says.
    std::vector<StoreData> offers;

    RECORD_OF(SuperSaleConfig, ConfigBase, isEnabled, offers)
};

/// While its event runs, some packs bring more. The first one that is bought ends the sale until the next time.
class SuperSaleManager : public Referable, public IStoreItemsProvider, public ITimerHandler {
public:
    static constexpr const char* Source = "super_sale";

    /// The step of the game's start.
    static Task<> Build(::Game& game);
    SuperSaleManager(const SuperSaleConfig& config, IStorage& storage, BankController& bank);

    virtual bool IsEventAvailable() const;
    /// What the phone's store has.
    std::vector<StoreData> GetOffersWithPrice() const;
    /// Null for what isn't on sale.
    virtual const StoreData* TryGetStoreData(const std::string& sku) const;
    /// How much comes on top.
    static int GetBonus(float percent, int amount);
    /// Sent along with a purchase: it is paid what its tile has promised, also when the sale is over by then.
    std::string GetPayload(const std::string& sku) const;

    /// Zero while there is no sale.
    TimeSpan GetTimer() const override;
    /// Takes its popup away, and its packs from an open store.
    virtual void FinishSuperSale();

    std::vector<BankStoreItem> GetAllStoreItems() const override;

private:
    struct SuperSaleData;

    bool IsPaidInCurrentPeriod() const;
    void PayBonus(const PurchaseData& purchase);

    const bool _isEnabled;
    std::vector<StoreData> _offers;
    std::shared_ptr<SuperSaleData> _data;
    bool _isFinished = false;  ///< in this run
};
