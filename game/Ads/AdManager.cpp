#include "game/Ads/AdManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"

bool AdManager::IsPlacementReadyAndAvailable(std::string_view) const {
    return false;
}

int AdManager::GetReward(std::string_view) const {
    return 0;
}

TimeSpan AdManager::GetCooldownTimeLeft(std::string_view) const {
    return {};
}

TimeSpan AdManager::GetCooldownTime(std::string_view) const {
    return TimeSpan::Days(1);
}

void AdManager::ShowInterstitial(std::string_view, Callback callback) {
    if (callback) callback(AdvertisementResult::NotAvailable);
}

void AdManager::ShowRewardedVideo(std::string_view placementId, Callback callback, bool) {
    Game::AnalyticsController()->SendEvent("rewarded_video_show_requested", "placement", std::string(placementId));
    if (callback) callback(AdvertisementResult::NotAvailable);
}

bool AdManager::IsInterstitialEnabled(std::string_view) const {
    return false;
}

bool AdManager::IsCanShowInterstitial(std::string_view, bool) {
    return false;
}

void AdManager::ShowInterstitial(std::string_view, Callback callback, bool, bool) {
    if (callback) callback(AdvertisementResult::NotAvailable);
}

void AdManager::SendRewardedAd(std::string_view placementName, int reward) const {
    AnalyticsController::Parameters parameters{{"placement", std::string(placementName)}, {"multiplier", 1}};
    if (reward >= 1) parameters.emplace_back("reward", reward);
    Game::AnalyticsController()->SendEvent("Adv_reward_video", parameters);
}
