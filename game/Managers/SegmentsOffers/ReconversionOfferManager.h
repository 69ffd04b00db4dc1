#pragma once

#include "game/Managers/SegmentsOffers/SegmentOfferManagerBase.h"

class IStorage;

struct ReconversionOfferPack {
    std::vector<Reward> rewards;
    std::string sku;  ///< empty for a free pack
    int discountPercent = 0;

    bool IsFree() const { return sku.empty(); }

    RECORD(ReconversionOfferPack, rewards, sku, discountPercent)
};

struct ReconversionOfferSpecialGift {
    int gems = 0;
    int boosterTimeHours = 0;

    RECORD(ReconversionOfferSpecialGift, gems, boosterTimeHours)
};

/// Three packs that are taken in their order, and a gift for taking all of them.
struct ReconversionOfferContent : SegmentOfferPeriod {
    float paymentToActivate = 0;  ///< the player's largest payment must be at least this
    std::vector<ReconversionOfferPack> packs;
    ReconversionOfferSpecialGift specialGift;

    /// False when a value is missing without which it can't be shown.
    bool IsComplete() const;

    RECORD_OF(ReconversionOfferContent, SegmentOfferPeriod, paymentToActivate, packs, specialGift)
};

struct ReconversionOfferConfig : SegmentOfferManagerConfigBase {
    std::vector<ReconversionOfferContent> contents = BuiltInContents();

    static std::vector<ReconversionOfferContent> BuiltInContents();

    RECORD_OF(ReconversionOfferConfig, SegmentOfferManagerConfigBase, contents)
};

/// Offers three packs and a gift to players who have paid before, but not since their last target offer began.
class ReconversionOfferManager : public SegmentOfferManagerBase {
public:
    static constexpr int TotalPacksAvailable = 3;

    ReconversionOfferManager(const ReconversionOfferConfig& config, IStorage& storage, BankController& bank,
                             const SegmentOfferManagerBase& targetOffer);

    std::string Sku() const override;
    std::vector<Reward> GetRewards() const override;
    std::string Title() const override;
    /// Like "2-1": the index of the content, and how many of its packs are taken.
    std::string AnalyticsId() const override;
    std::vector<BankStoreItem> GetAllStoreItems() const override;
    std::vector<std::string> GetCheatMenuAdditionalLines() const override;

    /// Null while the offer isn't active.
    const ReconversionOfferContent* GetActiveContent() const;
    /// The index of the pack that can be taken next.
    int AvailablePackIndex() const;
    bool AllPacksHasColleted() const { return AvailablePackIndex() >= TotalPacksAvailable; }
    bool SpecialGiftCollected() const;
    /// The gift for taking all packs. Once the last pack is bought, it is the gift that was promised with that pack.
    ReconversionOfferSpecialGift SpecialGift() const;

    /// Pays out the next pack if it is free. Returns what was paid.
    std::vector<Reward> TakeFreePack();
    /// Pays out the gift once all packs are taken. Returns what was paid.
    std::vector<Reward> CollectSpecialGift();

protected:
    std::string TryToFindNotActiveReason() const override;
    bool RefreshActivationCandidate() override;
    void Activate() override;
    const ReconversionOfferContent* GetLastActivated() const override;
    std::vector<std::string> GetOfferedSkus() const override;
    std::string GetPayload() const override;
    /// When all packs are taken, the gift is paid even if the player hasn't collected it.
    void PayWhatIsOwed() override;
    void OnPurchase(const PurchaseData& purchase) override;

private:
    struct ReconversionOfferManagerData;

    /// Works after the end of the offer, too, because a payment may arrive late.
    const ReconversionOfferPack* FindAvailablePack() const;

    const ReconversionOfferConfig& _config;
    const SegmentOfferManagerBase& _targetOffer;
    std::shared_ptr<ReconversionOfferManagerData> _data;
    int _activationContentIndexCandidate = -1;
};
