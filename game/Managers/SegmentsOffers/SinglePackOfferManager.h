#pragma once

#include "game/Managers/SegmentsOffers/SegmentOfferManagerBase.h"

struct SegmentOfferPack : SegmentOfferPeriod {
    std::string sku;
    int bonusPercent = 0;  ///< how much more it brings than the store's packs of the same price
    std::vector<Reward> rewards;

    /// False when a value is missing without which it can't be shown.
    bool IsComplete() const;

    RECORD_OF(SegmentOfferPack, SegmentOfferPeriod, sku, bonusPercent, rewards)
};

/// An offer that sells one pack and ends when it is bought.
class SinglePackOfferManager : public SegmentOfferManagerBase {
public:
    std::string Sku() const override;
    std::vector<Reward> GetRewards() const override;
    int BonusPercent() const override;
    /// The localized text below the title.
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
