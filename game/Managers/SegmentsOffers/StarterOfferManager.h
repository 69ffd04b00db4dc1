/*
 * Describes a single-pack offer whose pack is fixed at construction. The same completeness test
 * decides both whether there is an activation candidate and whether there is a last activated
 * pack, so an incomplete config leaves the offer with neither.
 */
#pragma once

#include "game/Managers/SegmentsOffers/SinglePackOfferManager.h"

class IStorage;

struct StarterOfferConfig : SegmentOfferManagerConfigBase {
    std::string sku = "com.brakvold.halvoria.starter_pack";
    int bonusPercent = 100;
    float activityTimeHours = 48;
    float cooldownHours = 24;  ///< the pause before the conversion offer
    // Empty unless the config fills it, and IsComplete() asks for a reward.
    std::vector<Reward> rewards;

    RECORD_OF(StarterOfferConfig, SegmentOfferManagerConfigBase, sku, bonusPercent, activityTimeHours, cooldownHours,
              rewards)
};

/// Sells one pack, once, to players who have collected the welcome bonus and never paid.
class StarterOfferManager : public SinglePackOfferManager {
public:
    StarterOfferManager(const StarterOfferConfig& config, IStorage& storage, BankController& bank);

    std::string AnalyticsId() const override { return "starter"; }
    std::string Title() const override;
    std::string Description() const override;
    std::vector<BankStoreItem> GetAllStoreItems() const override;
    std::vector<std::string> GetCheatMenuAdditionalLines() const override;

protected:
    std::string TryToFindNotActiveReason() const override;
    bool RefreshActivationCandidate() override { return GetLastActivated() != nullptr; }
    // Can be non-null even before the first activation; the pointer leads into this manager and
    // lives as long as it does.
    const SegmentOfferPack* GetLastActivated() const override { return _pack.IsComplete() ? &_pack : nullptr; }

private:
    SegmentOfferPack _pack;
};
