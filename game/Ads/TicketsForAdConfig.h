#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

struct PopupPlacement {
    std::string screenId;       ///< of the screen that is left
    std::string adPlacementId;  ///< where the advert counts
    int frequency = 0;          ///< every third time it is left; 0 never, below 0 always

    RECORD(PopupPlacement, screenId, adPlacementId, frequency)
};

/// The tickets that are offered for an advert on the way out of a screen.
struct TicketsForAdConfig : ConfigBase {
    static constexpr const char* Key = "tickets_for_ad_config";

    bool isEnabled = false;
    int activationDelayInHours = 6;  ///< after the first start of all
    int delayBetweenShowsInMinutes = 5;
    bool isAvailableIfSubscriptionIsActive = false;
    bool isAvailableIfNoAdsPurchased = false;
    std::vector<Reward> rewards;  ///< in turn
    std::vector<PopupPlacement> popupPlacements;

    /// Null when nothing is offered there.
    const PopupPlacement* TryGetPopupPlacementByScreenId(std::string_view screenId) const;

    RECORD_OF(TicketsForAdConfig, ConfigBase, isEnabled, activationDelayInHours, delayBetweenShowsInMinutes,
              isAvailableIfSubscriptionIsActive, isAvailableIfNoAdsPurchased, rewards, popupPlacements)
};
