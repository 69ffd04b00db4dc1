#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Ref.h"
#include "game/Currencies/Reward.h"
#include "game/Purchases/IProductAvailabilityProvider.h"

#include <vector>

/// The pack whose rewards come day by day, as the store knows it. It isn't built yet: `Game::ProlongedOfferManager()`
/// is empty, which the store takes for "not running".
class ProlongedOfferManager : public Referable, public IProductAvailabilityProvider {
public:
    virtual bool IsActive() const = 0;
    virtual bool IsOfferBought() const = 0;
    virtual std::string GetStoreItemName() const = 0;
    /// All that the pack brings, and what of it is due and not yet claimed.
    virtual std::vector<Reward> GetActualOfferRewards() const = 0;
    virtual std::vector<Reward> GetRewardsAvailableToClaim() const = 0;
    /// Until the next reward, and until the last; zero when there is none to wait for.
    virtual TimeSpan GetNextClaimTimer() const = 0;
    virtual TimeSpan GetAvailableToClaimTimer() const = 0;
    /// Where it is bought and claimed.
    virtual void ShowPopup() = 0;
};
