#pragma once

#include "game/Managers/SegmentsOffers/SegmentOfferManagerBase.h"

struct SegmentOfferPack : SegmentOfferPeriod {
    std::string sku;
    int bonusPercent = 0;  ///< how much more it brings than the store's packs do for that money
    std::vector<Reward> rewards;

    /// Whether it can be shown at all.
    bool IsComplete() const;

    RECORD_OF(SegmentOfferPack, SegmentOfferPeriod, sku, bonusPercent, rewards)
};

/// An offer of one pack that ends when that is bought.
class SinglePackOfferManager : public SegmentOfferManagerBase {
public:
    std::string Sku() const override;
    std::vector<Reward> GetRewards() const override;
    int BonusPercent() const override;
    /// What the player reads below its title.
    virtual std::string Description() const = 0;

protected:
    SinglePackOfferManager(std::string offerName, std::shared_ptr<SegmentOfferManagerDataBase> data,
                           const SegmentOfferManagerConfigBase& config, BankController& bank);

    const SegmentOfferPack* GetLastActivated() const override = 0;
    void OnPurchase(const PurchaseData& purchase) override;

    template <class Pack>
    static std::vector<BankStoreItem> ListStoreItems(const std::vector<Pack>& packs) {
        std::vector<BankStoreItem> items;
        for (const SegmentOfferPack& pack : packs)
            items.push_back({pack.sku, ProductType::Consumable, pack.rewards});
        return items;
    }

private:
    const SegmentOfferPack* GetActivePack() const { return IsActive() ? GetLastActivated() : nullptr; }
    void EndIfBought(const PurchaseData& purchase);
};
