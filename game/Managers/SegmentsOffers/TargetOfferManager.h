/*
 * Declares an offer with several packs, of which one at a time is on sale. What was activated is
 * held in _data by its id, while the candidate for the next activation is a plain pointer that
 * doesn't outlast the session.
 */
#pragma once

#include "game/Managers/SegmentsOffers/SinglePackOfferManager.h"

class IStorage;

struct TargetOfferPack : SegmentOfferPack {
    std::string id;
    std::string titleLocalizationKey;
    float paymentToActivate = 0;  ///< the player's largest payment must be at least this

    RECORD_OF(TargetOfferPack, SegmentOfferPack, id, titleLocalizationKey, paymentToActivate)
};

struct TargetOfferConfig : SegmentOfferManagerConfigBase {
    // Starts with the built-in packs, so a default-made config already has something to sell.
    std::vector<TargetOfferPack> packs = BuiltInPacks();

    static std::vector<TargetOfferPack> BuiltInPacks();

    RECORD_OF(TargetOfferConfig, SegmentOfferManagerConfigBase, packs)
};

/// Offers a pack after each purchase; its size depends on the player's largest payment.
class TargetOfferManager : public SinglePackOfferManager {
public:
    TargetOfferManager(const TargetOfferConfig& config, IStorage& storage, BankController& bank);

    std::string AnalyticsId() const override;
    std::string Title() const override;
    std::string Description() const override;
    // Lists every pack and not just the active one, incomplete packs included.
    std::vector<BankStoreItem> GetAllStoreItems() const override { return ListStoreItems(_config.packs); }
    std::vector<std::string> GetCheatMenuAdditionalLines() const override;

protected:
    std::string TryToFindNotActiveReason() const override;
    bool RefreshActivationCandidate() override;
    void Activate() override;
    const TargetOfferPack* GetLastActivated() const override;

private:
    struct TargetOfferManagerData;

    // Held by reference: the config must outlive the manager, and changing its packs may
    // invalidate pointers to them.
    const TargetOfferConfig& _config;
    std::shared_ptr<TargetOfferManagerData> _data;
    const TargetOfferPack* _activationPackCandidate = nullptr;
};
