/*
 * Defines each id as a constant whose text equals its own name, so that code can name a screen
 * without repeating a string literal.
 */
#pragma once

/// The ids of the screens that can lock others or be locked.
namespace ScreenIds {

// `#Name` turns the argument into text: `SCREEN_ID(ChatScreen)` gives `ChatScreen = "ChatScreen"`.
// `ScreensRegistry` spells the same ids as literals of its own, so a renamed id has to change in
// both places.
#define SCREEN_ID(Name) inline constexpr const char* Name = #Name;
SCREEN_ID(ActivitiesScreen)
SCREEN_ID(BoosterExpiredPopup)
SCREEN_ID(BoosterInfoPopup)
SCREEN_ID(CharacterSelectionScreen)
SCREEN_ID(ChatScreen)
SCREEN_ID(GoldVipStatusReceivedPopup)
SCREEN_ID(LiveOpsWheelOfFortunePhotoScreen)
SCREEN_ID(LiveOpsWheelOfFortuneVoiceScreen)
SCREEN_ID(LuckyChanceScreen)
SCREEN_ID(LuckyHandFinalScreen)
SCREEN_ID(LuckyHandGameScreen)
SCREEN_ID(LuckyHandLobbyScreen)
SCREEN_ID(LuckyHandStoreScreen)
SCREEN_ID(MatchingPairsScreen)
SCREEN_ID(MiniGameEndScreen)
SCREEN_ID(PaidInteractivesLiveOpsPopup)
SCREEN_ID(ProfileScreen)
SCREEN_ID(RiskFreeLuckyHandFinalScreen)
SCREEN_ID(RiskFreeLuckyHandGameScreen)
SCREEN_ID(RiskFreeLuckyHandLobbyScreen)
SCREEN_ID(RiskFreeLuckyHandStoreScreen)
SCREEN_ID(SilverVipEndPopup)
SCREEN_ID(SlidePuzzleMiniGameTutorialPopup)
SCREEN_ID(SlidePuzzleScreen)
SCREEN_ID(StartGameScreen)
SCREEN_ID(UltimateCharactersLiveOpsSalePopup)
SCREEN_ID(WelcomeBonusScreen)
SCREEN_ID(WheelOfFortuneScreen)
#undef SCREEN_ID

}  // namespace ScreenIds
