#pragma once

#include "engine/Core/Task.h"
#include "game/Ads/TicketsForAdConfig.h"

#include <map>
#include <memory>

class AdManager;
class Game;
class ITimeManager;
class SolvencyCohortManager;
class Storage;

/// Offers a few tickets for an advert, now and then, to who leaves a screen by its own button. On the way to another
/// screen the offer would only be in the way, so nobody else asks:
///
///     TicketsForAdManager::OfferOnExit(ScreenIds::ChatScreen);
class TicketsForAdManager : public Referable {
public:
    static constexpr const char* LogChannel = "TicketsForAdManager";

    TicketsForAdManager(const TicketsForAdConfig& config, Storage& storage, const ITimeManager& time,
                        SolvencyCohortManager& cohorts, const AdManager& ads);
    /// A step of the start.
    static Task<> Build(Game& game);

    static void OfferOnExit(std::string_view screenId);
    bool TryShowPopup(std::string_view screenId);
    bool IsEventActive() const;

    /// Whose turn it is. Nothing when there are none.
    Reward GetActualReward() const;
    /// The next one is another, whether this one was taken or not.
    void NotifyTicketsForAdPopupClosed();

private:
    struct TicketsForAdData;

    bool IsForThisPlayer() const;

    const TicketsForAdConfig& _config;
    const ITimeManager& _time;
    SolvencyCohortManager& _cohorts;
    const AdManager& _ads;
    const std::shared_ptr<TicketsForAdData> _data;
    std::map<std::string, int, std::less<>> _screensDisplayAttempts;  ///< by screen, since this start
};
