#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Task.h"
#include "game/Ads/TicketsForAdConfig.h"

#include <map>
#include <memory>

class AdManager;
class Game;
class ITimeManager;
class SolvencyCohortManager;
class Storage;

/// Offers a few tickets for a rewarded video when the player leaves a chat, a profile or the little games. The screen
/// calls it when it closes:
///
///     Super::CloseScreen();
///     TicketsForAdManager::OfferOnExit(ScreenIds::ChatScreen);
class TicketsForAdManager : public Referable {
public:
    static constexpr const char* LogChannel = "TicketsForAdManager";

    TicketsForAdManager(const TicketsForAdConfig& config, Storage& storage, const ITimeManager& time,
                        SolvencyCohortManager& cohorts, const AdManager& ads);
    /// A step of the start.
    static Task<> Build(Game& game);

    static void OfferOnExit(const char* screenId);
    bool TryShowPopup(std::string_view screenId);
    bool IsEventActive() const;

    /// The current reward; empty when there is none.
    Reward GetActualReward() const;
    /// Moves on to the next reward, also when this one wasn't taken.
    void NotifyTicketsForAdPopupClosed();

private:
    struct TicketsForAdData;

    bool IsForThisPlayer() const;

    const TicketsForAdConfig& _config;
    const ITimeManager& _time;
    SolvencyCohortManager& _cohorts;
    const AdManager& _ads;
    const std::shared_ptr<TicketsForAdData> _data;
    Date _popupLastViewedDate;                                        ///< local time; not saved
    std::map<std::string, int, std::less<>> _screensDisplayAttempts;  ///< by screen id; not saved
};
