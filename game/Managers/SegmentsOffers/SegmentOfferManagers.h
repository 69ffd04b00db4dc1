#pragma once

#include "engine/Core/Task.h"
#include "game/Managers/SegmentsOffers/ConversionOfferManager.h"
#include "game/Managers/SegmentsOffers/ReconversionOfferManager.h"
#include "game/Managers/SegmentsOffers/StarterOfferManager.h"
#include "game/Managers/SegmentsOffers/TargetOfferManager.h"

class Game;

/// The four offers for certain players, in the order in which they begin and greet:
///
/// | who | first | then |
/// |---|---|---|
/// | has never paid | the starter offer, once | conversion packs, with a pause between them |
/// | has paid | the target offer, after each purchase | the reconversion offer |
class SegmentOfferManagers : public Referable, public IStoreItemsProvider {
public:
    /// The steps of the game's start: they exist before the bank asks for its products, and begin near the end.
    static Task<> Build(::Game& game);
    static Task<> RefreshActivation(::Game& game);

    SegmentOfferManagers(IStorage& storage, BankController& bank);

    ::StarterOfferManager StarterOfferManager;
    ::ConversionOfferManager ConversionOfferManager;
    ::TargetOfferManager TargetOfferManager;
    ::ReconversionOfferManager ReconversionOfferManager;

    /// By its name, which must be one of theirs.
    SegmentOfferManagerBase& GetOffer(std::string_view name) const;
    const std::array<SegmentOfferManagerBase*, 4>& GetAllOffers() const { return _managers; }
    std::vector<SegmentOfferManagerBase*> GetAllActiveOffers() const;
    std::vector<BankStoreItem> GetAllStoreItems() const override;

private:
    const std::array<SegmentOfferManagerBase*, 4> _managers{&StarterOfferManager, &ConversionOfferManager,
                                                            &TargetOfferManager, &ReconversionOfferManager};
};
