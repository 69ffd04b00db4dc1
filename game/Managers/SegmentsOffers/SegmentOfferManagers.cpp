/*
 * Creates the four segment offers and treats them as one list for lookup, store items and updates.
 * Build must run before RefreshActivation, which fetches the built object from the game.
 */
#include "game/Managers/SegmentsOffers/SegmentOfferManagers.h"

#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Storage/Storage.h"

Task<> SegmentOfferManagers::Build(::Game& game) {
    game.Build<SegmentOfferManagers>(*Game::Storage(), *Game::BankController());
    co_return;
}

Task<> SegmentOfferManagers::RefreshActivation(::Game& game) {
    SegmentOfferManagers& offers = *Game::SegmentOfferManagers();
    // The reconversion offer reads the state of the target offer, so the order of the list decides
    // whether it sees the result of this start or the one before.
    for (SegmentOfferManagerBase* offer : offers._managers)
        offer->RefreshActivation();
    for (SegmentOfferManagerBase* offer : offers._managers) {
        // Inactive offers are added too; their SlowUpdate returns at once.
        game.OnSlowUpdate.Add(offer, &SegmentOfferManagerBase::SlowUpdate);
        Game::ShowcaseManager()->AddTimer(*offer);
    }
    co_return;
}

// The conversion and reconversion offers keep references to the starter and target offers, which
// must therefore live as long as they do.
SegmentOfferManagers::SegmentOfferManagers(IStorage& storage, BankController& bank)
    : StarterOfferManager(*Game::GameBalance()->StarterOfferConfig(), storage, bank),
      ConversionOfferManager(*Game::GameBalance()->ConversionOfferConfig(), storage, bank, StarterOfferManager),
      TargetOfferManager(*Game::GameBalance()->TargetOfferConfig(), storage, bank),
      ReconversionOfferManager(*Game::GameBalance()->ReconversionOfferConfig(), storage, bank, TargetOfferManager) {}

SegmentOfferManagerBase& SegmentOfferManagers::GetOffer(std::string_view name) const {
    const auto found = std::ranges::find(_managers, name, &SegmentOfferManagerBase::OfferName);
    // An unknown name throws, so the returned reference is always valid.
    if (found == _managers.end()) throw Error("there is no offer \"" + std::string(name) + "\"");
    return **found;
}

std::vector<SegmentOfferManagerBase*> SegmentOfferManagers::GetAllActiveOffers() const {
    std::vector<SegmentOfferManagerBase*> active;
    std::ranges::copy_if(_managers, std::back_inserter(active), &SegmentOfferManagerBase::IsActive);
    return active;
}

std::vector<BankStoreItem> SegmentOfferManagers::GetAllStoreItems() const {
    std::vector<BankStoreItem> items;
    // Includes offers that aren't active.
    for (const SegmentOfferManagerBase* offer : _managers)
        std::ranges::copy(offer->GetAllStoreItems(), std::back_inserter(items));
    return items;
}
