/*
 * Ties each achievement id to the event whose occurrences it counts. The templates build the
 * `CountedAction` values at compile time from a manager, one of its events and, where needed, a
 * filter on the event's arguments. `AchievementKind::Find` hands out rows of the table; an
 * achievement passes its counter to the row's `Action` and adds the row's `Step` at each call.
 * Guards are plain functions in the same rows, asked before an achievement is created.
 */
#include "game/AchievementsSystem/Achievements/AchievementKind.h"

#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/AdCarousel/AdCarouselManager.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/MiniGames/WheelOfFortuneManager.h"
#include "game/MiniGames/MiniGamesManager.h"
#include "game/Player/Player.h"
#include "game/Quests/Prospects.h"
#include "game/Quests/QuestsManager.h"

#include <algorithm>

namespace {

// An empty answer counts as no first chat, so it adds no progress.
bool IsFirstTimeChat(const std::string& characterId) {
    return Game::ChatsManager()->IsFirstTimeChat(characterId).value_or(false);
}

// Its row also sets `IsAlwaysGuarded`, so this is asked at each start and not just before the
// first offer.
bool HasAdCarousel() {
    return Game::AdCarouselManager()->IsAvailable();
}

template <auto event>
constexpr CountedAction InChats = Each<Game::ChatsManager, event>;

// Counts a start only when `IsFirstTimeChat` accepts the character id that the event carries.
template <auto event>
constexpr CountedAction FirstStarts = EachWhere<Game::ChatsManager, event, IsFirstTimeChat>;

// The game id is a reference to a named constant, since a string literal can't be a template
// argument. Comparing it with a `std::string` compares the text, not the pointer.
template <const char* const& gameId>
bool IsWonIn(const std::string& id, MiniGameState state) {
    return id == gameId && state == MiniGameState::Won;
}

template <const char* const& gameId>
bool IsIn(const std::string& id) {
    return id == gameId;
}

template <const char* const& gameId>
constexpr CountedAction WonRounds =
    EachWhere<Game::MiniGamesManager, &MiniGamesManager::OnMiniGameEnded, IsWonIn<gameId>>;

template <const char* const& gameId>
constexpr CountedAction StreakPrizes =
    EachWhere<Game::MiniGamesManager, &MiniGamesManager::OnMiniGameStreakClaimed, IsIn<gameId>>;

using namespace Prospects;
// One event stands for one minute, so the progress is in hours: 90 events give about 1.5.
constexpr float HoursInAMinute = 1.f / 60;

// The fields are id, action, guard, step and `IsAlwaysGuarded`. A row that sets a later field must
// fill those before it, hence the `nullptr` guard in the first row. Rows without a step add 1 for
// each event.
constexpr AchievementKind AchievementKinds[] = {
    {"ChatForHoursAchievement", InChats<&ChatsManager::OnChatMinutePassed>, nullptr, HoursInAMinute},
    {"CollectAdCarouselRewardAchievement", Each<Game::AdCarouselManager, &AdCarouselManager::OnAnyItemClaimed>,
     HasAdCarousel, 1, true},
    {"CollectImprovedRewardForRelationshipGrowthAchievement",
     InChats<&ChatsManager::OnRelationshipImprovedRewardCollected>},
    {"CollectMatchingPairsStreakPrizesAchievement", StreakPrizes<MiniGamesIds::MatchingPairs>},
    {"CollectSlidePuzzleStreakPrizesAchievement", StreakPrizes<MiniGamesIds::SlidePuzzle>},
    {"CompleteCharactersToEndAchievement", InChats<&ChatsManager::OnAnyChatStoryCompleted>},
    {"CompleteChatSessionAchievement", InChats<&ChatsManager::OnChatSessionCompleted>},
    {"CompleteDailyQuestsAchievement", Each<Game::QuestsManager, &QuestsManager::OnDailyCompleted>},
    {"GetMatchesAchievement", Each<Game::SwipesManager, &SwipesManager::OnAnyCharacterMatched>},
    {"GoOnDatesAchievement", InChats<&ChatsManager::OnCutsceneCompleted>},
    {"LevelUpRelationshipAchievement", InChats<&ChatsManager::OnRelationshipLevelIncreased>},
    {"MakeShopPurchasesAchievement", Each<Game::BankController, &BankController::OnAnyPurchaseSuccess>},
    {"MakeSwipesAchievement", Each<Game::SwipesManager, &SwipesManager::OnAnyCharacterSwiped>},
    {"PlayGameForDaysAchievement", Each<Game::Player, &Player::OnLastEntryToGameDateChanged>},
    {"ReduceBlowKissTimeAchievement", InChats<&ChatsManager::OnBlowKissReduced>},
    {"RevealExtraHotPhotoAchievement", InChats<&ChatsManager::OnHotPhotoRevealed>},
    {"RevealPhotoAchievement", InChats<&ChatsManager::OnPhotoRevealed>},
    {"SendBlowKissAchievement", InChats<&ChatsManager::OnBlowKissSent>},
    {"SendEmojiReactionsAchievement", InChats<&ChatsManager::OnEmojiReactionSent>},
    {"SendFreeMessagesAchievement", InChats<&ChatsManager::OnFreeMessageSent>},
    {"SendPremiumMessagesAchievement", InChats<&ChatsManager::OnPremiumMessageSent>},
    {"StartBlindDateChatAchievement", InChats<&ChatsManager::OnBlindDateChatStarted>},
    {"StartEpicChatAchievement", FirstStarts<&ChatsManager::OnEpicChatStarted>, CanMatchEpic},
    {"StartPremiumChatAchievement", FirstStarts<&ChatsManager::OnPremiumChatStarted>, CanMatchPremium},
    {"StartUltimateChatAchievement", FirstStarts<&ChatsManager::OnUltimateChatStarted>, CanMatchUltimate},
    {"UnlockExtraHotVoiceMessagesAchievement", InChats<&ChatsManager::OnHotVoiceMessageUnlocked>,
     HasUnboughtVoiceMessage},
    {"UnlockVoiceMessagesAchievement", InChats<&ChatsManager::OnVoiceMessageUnlocked>, HasUnboughtVoiceMessage},
    {"UseWheelOfFortuneAchievement", Each<Game::WheelOfFortuneManager, &WheelOfFortuneManager::OnWheelOfFortuneUsed>},
    {"WinMatchingPairsRoundsAchievement", WonRounds<MiniGamesIds::MatchingPairs>},
    {"WinSlidePuzzleRoundsAchievement", WonRounds<MiniGamesIds::SlidePuzzle>},
};

}  // namespace

// The pointer leads into a static table and stays valid for the whole run, so `Achievement` can
// keep the row as a reference.
const AchievementKind* AchievementKind::Find(std::string_view id) {
    const auto* kind = std::ranges::find(AchievementKinds, id, &AchievementKind::Id);
    return kind != std::end(AchievementKinds) ? kind : nullptr;
}
