#pragma once

#include "game/Managers/SegmentsOffers/SinglePackOfferManager.h"

class IStorage;

using ConversionOfferPack = SegmentOfferPack;

struct ConversionOfferConfig : SegmentOfferManagerConfigBase {
    std::vector<ConversionOfferPack> packs = BuiltInPacks();  ///< offered one after the other; the last one repeats

    static std::vector<ConversionOfferPack> BuiltInPacks();

    RECORD_OF(ConversionOfferConfig, SegmentOfferManagerConfigBase, packs)
};

/// Sells one pack after another to players who haven't paid yet, once the starter offer is over.
class ConversionOfferManager : public SinglePackOfferManager {
public:
    ConversionOfferManager(const ConversionOfferConfig& config, IStorage& storage, BankController& bank,
                           const SegmentOfferManagerBase& starterOffer);

    /// The index of the pack.
    std::string AnalyticsId() const override;
    std::string Title() const override;
    std::string Description() const override;
    std::vector<BankStoreItem> GetAllStoreItems() const override { return ListStoreItems(_config.packs); }
    std::vector<std::string> GetCheatMenuAdditionalLines() const override;

protected:
    std::string TryToFindNotActiveReason() const override;
    bool RefreshActivationCandidate() override;
    void Activate() override;
    const ConversionOfferPack* GetLastActivated() const override;

private:
    struct ConversionOfferManagerData;

    const ConversionOfferPack* FindPack(int index) const;

    const ConversionOfferConfig& _config;
    const SegmentOfferManagerBase& _starterOffer;
    std::shared_ptr<ConversionOfferManagerData> _data;
    int _activationPackIndexCandidate = -1;
};
