#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

struct PopupPlacement {
    std::string screenId;       ///< the screen that closes
    std::string adPlacementId;  ///< the placement that counts the advert
    int frequency = 0;          ///< 3 for every third close; 0 never, below 0 always

    RECORD(PopupPlacement, screenId, adPlacementId, frequency)
};

/// The offer of tickets for an advert that appears when the player leaves a screen.
struct TicketsForAdConfig : ConfigBase {
    static constexpr const char* Key = "tickets_for_ad_config";

    bool isEnabled = false;
    int activationDelayInHours = 6;  ///< after the installation
    int delayBetweenShowsInMinutes = 5;
    bool isAvailableIfSubscriptionIsActive = false;
    bool isAvailableIfNoAdsPurchased = false;
    std::vector<Reward> rewards;  ///< offered one after the other
    std::vector<PopupPlacement> popupPlacements;

    /// Null when the screen has no offer.
    const PopupPlacement* TryGetPopupPlacementByScreenId(std::string_view screenId) const;

    RECORD_OF(TicketsForAdConfig, ConfigBase, isEnabled, activationDelayInHours, delayBetweenShowsInMinutes,
              isAvailableIfSubscriptionIsActive, isAvailableIfNoAdsPurchased, rewards, popupPlacements)
};
