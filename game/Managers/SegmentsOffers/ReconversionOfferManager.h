#pragma once

#include "game/Managers/SegmentsOffers/SegmentOfferManagerBase.h"

class IStorage;

struct ReconversionOfferPack {
    std::vector<Reward> rewards;
    std::string sku;  ///< a free one has none
    int discountPercent = 0;

    bool IsFree() const { return sku.empty(); }

    RECORD(ReconversionOfferPack, rewards, sku, discountPercent)
};

struct ReconversionOfferSpecialGift {
    int gems = 0;
    int boosterTimeHours = 0;

    RECORD(ReconversionOfferSpecialGift, gems, boosterTimeHours)
};

/// Three packs, of which each opens the next one, and a gift behind them.
struct ReconversionOfferContent : SegmentOfferPeriod {
    float paymentToActivate = 0;  ///< the least that somebody must have paid at once
    std::vector<ReconversionOfferPack> packs;
    ReconversionOfferSpecialGift specialGift;

    /// Whether it can be shown at all.
    bool IsComplete() const;

    RECORD_OF(ReconversionOfferContent, SegmentOfferPeriod, paymentToActivate, packs, specialGift)
};

struct ReconversionOfferConfig : SegmentOfferManagerConfigBase {
    std::vector<ReconversionOfferContent> contents = BuiltInContents();

    static std::vector<ReconversionOfferContent> BuiltInContents();

    RECORD_OF(ReconversionOfferConfig, SegmentOfferManagerConfigBase, contents)
};

/// For somebody who has paid, and lately hasn't: packs that are taken one after the other, and a gift for all of them.
class ReconversionOfferManager : public SegmentOfferManagerBase {
public:
    static constexpr int TotalPacksAvailable = 3;

    ReconversionOfferManager(const ReconversionOfferConfig& config, IStorage& storage, BankController& bank,
                             const SegmentOfferManagerBase& targetOffer);

    std::string Sku() const override;
    std::vector<Reward> GetRewards() const override;
    std::string Title() const override;
    /// "2-1": the content, and how many packs of it are taken.
    std::string AnalyticsId() const override;
    std::vector<BankStoreItem> GetAllStoreItems() const override;

    /// Null while the offer doesn't run.
    const ReconversionOfferContent* GetActiveContent() const;
    /// The number of the one that can be taken next.
    int AvailablePackIndex() const;
    bool AllPacksHasColleted() const { return AvailablePackIndex() >= TotalPacksAvailable; }
    bool SpecialGiftCollected() const;
    /// What waits behind the packs. Whoever has bought the last one gets what was promised with it.
    ReconversionOfferSpecialGift SpecialGift() const;

    /// Pays the next pack, if it costs nothing. Gives what was paid.
    std::vector<Reward> TakeFreePack();
    /// Pays the gift once all packs are taken. Gives what was paid.
    std::vector<Reward> CollectSpecialGift();

protected:
    std::string TryToFindNotActiveReason() const override;
    bool RefreshActivationCandidate() override;
    void Activate() override;
    const ReconversionOfferContent* GetLastActivated() const override;
    std::vector<std::string> GetOfferedSkus() const override;
    std::string GetPayload() const override;
    /// Whoever took all packs gets the gift, also without a tap on it.
    void PayWhatIsOwed() override { CollectSpecialGift(); }
    void OnPurchase(const PurchaseData& purchase) override;

private:
    struct ReconversionOfferManagerData;

    /// Also when the offer has ended: a payment may arrive late.
    const ReconversionOfferPack* FindAvailablePack() const;

    const ReconversionOfferConfig& _config;
    const SegmentOfferManagerBase& _targetOffer;
    std::shared_ptr<ReconversionOfferManagerData> _data;
    int _activationContentIndexCandidate = -1;
};
