#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// The packs whose rewards are spread over several days. The player's payer cohort says which one is offered.
struct ProlongedOfferConfig : ConfigBase {
    struct ProlongedOffer {
        std::string sku;
        std::vector<Reward> rewards;

        RECORD(ProlongedOffer, sku, rewards)
    };

    bool isEnabled = false;
    std::vector<ProlongedOffer> prolongedOffers;

    /// Null when there is no such pack.
    const ProlongedOffer* TryGetOffer(std::string_view sku) const;

    RECORD_OF(ProlongedOfferConfig, ConfigBase, isEnabled, prolongedOffers)
};
