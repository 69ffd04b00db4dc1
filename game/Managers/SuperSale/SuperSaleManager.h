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
    /// A `Discount` of 30 adds 30 % to each reward. A product that the store has, too, brings the store's rewards. Any
    /// other pack without rewards has those of the store's item of its name.
    std::vector<StoreData> offers;

    RECORD_OF(SuperSaleConfig, ConfigBase, isEnabled, offers)
};

/// Sells packs with a bonus while the super sale event runs. The first purchase ends the sale until the next event.
class SuperSaleManager : public Referable, public IStoreItemsProvider, public ITimerHandler {
public:
    static constexpr const char* Source = "super_sale";

    /// A step of the game's start.
    static Task<> Build(::Game& game);
    SuperSaleManager(const SuperSaleConfig& config, IStorage& storage, BankController& bank);

    virtual bool IsEventAvailable() const;
    /// The packs whose price the store knows.
    std::vector<StoreData> GetOffersWithPrice() const;
    /// Null when no pack of the sale has this product.
    virtual const StoreData* TryGetStoreData(const std::string& sku) const;
    /// What the sale adds to an amount.
    static int GetBonus(float percent, int amount);
    /// Sent to the store with an order, so that the promised bonus is paid even if the payment arrives after the sale.
    std::string GetPayload(const std::string& sku) const;

    /// Zero while there is no sale.
    TimeSpan GetTimer() const override;
    /// Closes the popup of the sale, and rebuilds an open store without the sale's packs.
    virtual void FinishSuperSale();

    std::vector<BankStoreItem> GetAllStoreItems() const override;

private:
    struct SuperSaleData;

    bool IsPaidInCurrentPeriod() const;
    void PayBonus(const PurchaseData& purchase);

    const bool _isEnabled;
    std::vector<StoreData> _offers;
    std::shared_ptr<SuperSaleData> _data;
    bool _isFinished = false;  ///< not saved
};
