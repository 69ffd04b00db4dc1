/*
 * Decides whether an interstitial placement may show an advert now, from its balance row and the
 * counters in its state. The cooldowns and the enabled flag come first, then the request is
 * counted if the caller wants that, and the session limit and the frequency are judged with the
 * new count.
 */
#include "game/Ads/InterstitialAvailabilityChecker.h"

#include "game/Ads/AdManager.h"
#include "game/Ads/InterstitialAdsConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

bool InterstitialAvailabilityChecker::IsCanShowAccordingPlacementState(std::string_view placementId,
                                                                       AdPlacement* placement,
                                                                       bool isIncreaseShowRequests) {
    if (placementId == AdManager::DefaultInterstitialPlacementId) return true;
    if (!placement) return false;
    const InterstitialConfig* row = Game::GameBalance()->InterstitialAdsConfig()->GetPlacementConfig(placementId);
    if (!row) {
        Tirvo::LogError(fmt::format("Can't find config for interstitial with placementId: {}", placementId));
        return false;
    }
    // A refusal here comes before the counter, so requests during a cooldown don't advance the
    // frequency cycle.
    if (!IsActivationCooldownPassed(*row) || !IsShowCooldownPassed(*row, *placement) || !row->IsEnabled()) return false;
    AdPlacement::PlacementState& state = placement->State();
    if (isIncreaseShowRequests) ++state.TryToShowPerSessionCount;
    // A negative maximum means no limit, and 0 refuses every request.
    if (row->maxPerSession >= 0 && state.ViewedPerSessionCount >= row->maxPerSession) return false;
    // With a frequency of 3, the counts 3, 6 and 9 pass. So does 0, when nothing has been counted
    // yet.
    return row->frequency < 0 || state.TryToShowPerSessionCount % row->frequency == 0;
}

bool InterstitialAvailabilityChecker::IsActivationCooldownPassed(const InterstitialConfig& interstitialConfig) {
    const float hours = interstitialConfig.ActivationCooldownHours;
    return hours == 0 || Game::Player()->GetTimeSinceInstall().TotalHours() > hours;
}

bool InterstitialAvailabilityChecker::IsShowCooldownPassed(const InterstitialConfig& interstitialConfig,
                                                           const AdPlacement& placement) {
    const float minutes = interstitialConfig.CooldownMinutes;
    const Date last = placement.State().LastViewed;
    // No view yet means nothing to wait for, and 0 minutes switch the cooldown off.
    return minutes == 0 || last == Date{} || (Game::TimeManager()->UtcNow() - last).TotalMinutes() > minutes;
}
