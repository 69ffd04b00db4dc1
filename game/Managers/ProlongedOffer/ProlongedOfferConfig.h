#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// The packs whose rewards come one a day. The payer cohorts say who gets which.
struct ProlongedOfferConfig : ConfigBase {
    struct ProlongedOffer {
        std::string sku;
        std::vector<Reward> rewards;

        RECORD(ProlongedOffer, sku, rewards)
    };

    bool isEnabled = false;
    std::vector<ProlongedOffer> prolongedOffers;

    /// Null when there is none.
    const ProlongedOffer* TryGetOffer(std::string_view sku) const;

    RECORD_OF(ProlongedOfferConfig, ConfigBase, isEnabled, prolongedOffers)
};
