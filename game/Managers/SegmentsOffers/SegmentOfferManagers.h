#pragma once

#include "engine/Core/Task.h"
#include "game/Managers/SegmentsOffers/ConversionOfferManager.h"
#include "game/Managers/SegmentsOffers/ReconversionOfferManager.h"
#include "game/Managers/SegmentsOffers/StarterOfferManager.h"
#include "game/Managers/SegmentsOffers/TargetOfferManager.h"

class Game;

/// Owns the four offers that depend on what the player has paid, in the order in which they begin and are shown:
///
/// | players | first | then |
/// |---|---|---|
/// | who have never paid | the starter offer, once | conversion packs, with a pause between them |
/// | who have paid | the target offer, after each purchase | the reconversion offer |
class SegmentOfferManagers : public Referable, public IStoreItemsProvider {
public:
    /// Two steps of the game's start: the offers are built before the bank loads its products, and activated near the
    /// end.
    static Task<> Build(::Game& game);
    static Task<> RefreshActivation(::Game& game);

    SegmentOfferManagers(IStorage& storage, BankController& bank);

    ::StarterOfferManager StarterOfferManager;
    ::ConversionOfferManager ConversionOfferManager;
    ::TargetOfferManager TargetOfferManager;
    ::ReconversionOfferManager ReconversionOfferManager;

    /// Throws when there is no offer of this name.
    SegmentOfferManagerBase& GetOffer(std::string_view name) const;
    const std::array<SegmentOfferManagerBase*, 4>& GetAllOffers() const { return _managers; }
    std::vector<SegmentOfferManagerBase*> GetAllActiveOffers() const;
    std::vector<BankStoreItem> GetAllStoreItems() const override;

private:
    const std::array<SegmentOfferManagerBase*, 4> _managers{&StarterOfferManager, &ConversionOfferManager,
                                                            &TargetOfferManager, &ReconversionOfferManager};
};
