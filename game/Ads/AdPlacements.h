/*
 * Gives each placement the text that links code, configuration rows and saved view states.
 * Changing a value cuts a rewarded placement off from its saved count and cooldown, so it would
 * start again from zero.
 */
#pragma once

/// The ids of the advert placements, as configurations and saves name them.
namespace AdPlacements {

/// Rewarded videos.
inline constexpr const char* CharOffline = "CharOffline";
inline constexpr const char* AdditionalSwipe = "AdditionalSwipe";
inline constexpr const char* ImproveRelationship = "ImproveRelationship";
inline constexpr const char* Store = "Store";
inline constexpr const char* StoreExit = "StoreExit";
inline constexpr const char* PremiumOption = "PremiumOption";
inline constexpr const char* DailyCalendar = "DailyCalendar";
inline constexpr const char* MatchingPairsRepeat = "MatchingPairsRepeat";
inline constexpr const char* SlidePuzzleRepeat = "SlidePuzzleRepeat";
inline constexpr const char* WheelOfFortuneSpin = "WheelOfFortuneSpin";
inline constexpr const char* BlowAKiss = "BlowAKiss";
inline constexpr const char* MiniGamesExit = "MiniGamesExit";
inline constexpr const char* CharacterProfileExit = "CharacterProfileExit";
inline constexpr const char* ChatExit = "ChatExit";
inline constexpr const char* WheelOfFortunePhoto = "WheelOfFortunePhoto";
inline constexpr const char* WheelOfFortuneVoice = "WheelOfFortuneVoice";
inline constexpr const char* Deposit = "Deposit";
// A new rewarded id must also join the rewardedPlacements list in AdManager.cpp, or no placement
// is built for it.
inline constexpr const char* AdCarousel = "AdCarousel";

/// Interstitials.
inline constexpr const char* ImproveRelationshipInt = "ImproveRelationshipInt";
// Interstitial ids aren't in that list, so AdManager::GetPlacement returns null for them;
// GetInterstitialPlacement is the lookup to use.
inline constexpr const char* ChatSessionEndedInterstitial = "ChatSessionEndedInterstitial";
inline constexpr const char* DailyQuestsExitInterstitial = "DailyQuestsExitInterstitial";
inline constexpr const char* AfkInterstitial = "AfkInterstitial";
inline constexpr const char* ForceInterstitialAfterRV = "ForceInterstitialAfterRV";

}  // namespace AdPlacements
