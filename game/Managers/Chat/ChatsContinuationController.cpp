/*
 * Compares how many chapters of a story were played with how many are published, and moves chats
 * between `Offline` and `Inactive` accordingly. Each pass calls `Continue` for the chats one by
 * one; it reopens a chat through `UpdateInactiveStatus` or sets it offline, and both ways end in
 * `UpdateCharacterStatus`. An offline chat has an online time moved `OfflineYearsOffset` years
 * ahead, from which `WithoutMarker` can win back the moment when the wait began. The public
 * queries use the same two counts.
 */
#include "game/Managers/Chat/ChatsContinuationController.h"

#include "game/Characters/CharacterInfoDB.h"
#include "game/Chat/InkSave/ChatHistoryData.h"
#include "game/Chat/InkSave/ChatsHistoryManagersCache.h"
#include "game/Chat/InkTags/TagsUtil.h"
#include "game/DataClasses/Chat/StoryTimings.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

static const ChatHistoryData& HistoryOf(const CharacterInfo& character) {
    return ChatsHistoryManagersCache::GetChatHistoryManagerForCharacter(character.Id).GetChatHistoryData();
}

static ChatChapterHistoryData* LastPlayedChapterOf(const CharacterInfo& character) {
    const ChatHistoryData& history = HistoryOf(character);
    // Chapters are looked up by their number as text: with 3 played chapters, this is "3". The
    // count includes a chapter that was begun but not completed.
    return history.GetChapterHistoryWithId(std::to_string(history.GetPlayedChaptersCount()));
}

/// For a date that means "never", the time at which it was set. Empty for any other date.
static std::optional<Date> WithoutMarker(Date date) {
    constexpr int years = TagsUtil::OfflineYearsOffset;
    // With an offset of 1000 years, a date set in 2025 reads 3025; 500 years less is still in the
    // future, so it is a marker and 2025 comes back. An ordinary date fails that test. The year is
    // checked first because early dates, such as an unset one, can't be moved back that far.
    if (date.Year() <= years || date.AddYears(-years / 2) <= Game::TimeManager()->Now()) return std::nullopt;
    return date.AddYears(-years);
}

ChatsContinuationController::ChatsContinuationController(ChatsManager& chatsManager, CharacterInfoDB& characterInfoDB)
    : _chatsManager(chatsManager), _characterInfoDB(characterInfoDB) {
    // Both arguments are kept as references, so they have to outlive this controller.
    characterInfoDB.OnStoriesDataChanged.Add(this, &ChatsContinuationController::ProcessPotentialContinuation);
    ProcessPotentialContinuation();
}

void ChatsContinuationController::ProcessPotentialContinuation() {
    for (const CharacterInfo* character : _chatsManager.GetAllChats()) {
        try {
            // Dummies are left out here, as `GetAvailableChaptersCount` would log an error for
            // each of them. The `try` is inside the loop so that one failing chat doesn't stop the
            // rest.
            if (!character->IsDummy()) Continue(*character);
        } catch (const Error&) {
            // A damaged history must not keep the game from starting.
            Tirvo::LogError(Describe(std::current_exception()), LogChannel);
        }
    }
}

void ChatsContinuationController::Continue(const CharacterInfo& character) {
    const ChatState state = _chatsManager.GetCharacterState(character);
    if (state == ChatState::Completed) return;
    ChatChapterHistoryData* last = LastPlayedChapterOf(character);
    if (!last) return;
    const int played = HistoryOf(character).GetPlayedChaptersCount();
    const int available = GetAvailableChaptersCount(character);

    // In old saves, only the chat's record says that its single chapter was completed.
    if (state == ChatState::Offline && played == 1 && !last->IsCompleted()) {
        // Has to come before `isMoreToPlay`, which asks whether the last chapter is completed. The
        // marker goes into `nextOnlineDate`, because `UpdateInactiveStatus` later works out the
        // wait from it.
        const Date onlineTime = _chatsManager.GetCharacterOnlineTime(character);
        if (const auto ended = WithoutMarker(onlineTime)) {
            last->SaveChapterCompletedDate(*ended);
            last->SaveNextOnlineDate(onlineTime);
        }
    }

    // With 3 chapters played, there is more to play if 4 are published, or if 3 are and the third
    // isn't completed. If fewer are published than were played, there is nothing to play.
    const bool isMoreToPlay = played < available || (played == available && !last->IsCompleted());
    // A chat that is already in the right state matches neither condition, so repeated passes
    // don't move its online time.
    if (state == ChatState::Offline && isMoreToPlay) UpdateInactiveStatus(character, last->nextOnlineDate);
    if (state != ChatState::Offline && !isMoreToPlay)
        UpdateCharacterStatus(character, Game::TimeManager()->Now().AddYears(TagsUtil::OfflineYearsOffset), true);
}

void ChatsContinuationController::UpdateInactiveStatus(const CharacterInfo& character, Date onlineTime) {
    // The wait counts from the end of the chapter, not from the publication of the next one. A
    // chapter that ended at 10:00, without a timing for its session, gives 12:00 of that day,
    // which may be long past. A date that isn't a marker is used as it is.
    if (const auto ended = WithoutMarker(onlineTime)) {
        const int session = _chatsManager.GetCurrentSessionNumber(character);
        const auto minutes = StoryTimings::Current().TryGetCharOfflineTime(character.GroupId, session);
        onlineTime = *ended + TimeSpan::Minutes(minutes.value_or(DefaultInactiveDurationMin));
    }
    // Set first: otherwise a past time would end the wait at once, although the next session may be a paid one.
    _chatsManager.SetRefreshRequired(character, true);
    UpdateCharacterStatus(character, onlineTime, false);
}

// The time has to fit the state: a marker for `Offline`, a real time for `Inactive`.
void ChatsContinuationController::UpdateCharacterStatus(const CharacterInfo& character, Date onlineTime,
                                                        bool isOffline) {
    _chatsManager.SetCharacterOnlineTime(character, onlineTime);
    _chatsManager.SetNewChatStatus(character, isOffline ? ChatState::Offline : ChatState::Inactive, true);
}

bool ChatsContinuationController::IsNextStoryChapterAvailable(const CharacterInfo& character) const {
    const int available = GetAvailableChaptersCount(character);
    // Stricter than the test in `Continue`: an unfinished last chapter, 3 played of 3, gives
    // false.
    return available > 0 && HistoryOf(character).GetPlayedChaptersCount() < available;
}

bool ChatsContinuationController::IsNextStoryChapterAvailableInEnglish(const CharacterInfo& character) const {
    const CharactersManifest* english = _characterInfoDB.GetCharactersManifest("en");
    if (!IsCharacterValid(character) || !english) return false;
    for (const StoryManifestVO& story : english->storiesManifest.charactersForStoriesId)
        if (story.groupId == character.GroupId)
            return std::cmp_greater(story.chaptersAmount, HistoryOf(character).GetPlayedChaptersCount());
    return false;
}

bool ChatsContinuationController::IsLastStoryChapterCompleted(const CharacterInfo& character) const {
    if (!IsCharacterValid(character)) return false;
    const ChatChapterHistoryData* last = LastPlayedChapterOf(character);
    // Speaks of the last chapter played, not the last published: with 2 played of 4 and the second
    // completed, this is true.
    return HistoryOf(character).GetPlayedChaptersCount() > GetAvailableChaptersCount(character) ||
           (last && last->IsCompleted());
}

int ChatsContinuationController::GetAvailableChaptersCount(const CharacterInfo& character) const {
    if (!IsCharacterValid(character)) return 0;
    const StoryManifestVO* story = _characterInfoDB.GetStoryManifest(character.GroupId);
    // 0 stands for an invalid character as well as for one without a story.
    return story ? static_cast<int>(story->chaptersAmount) : 0;
}

bool ChatsContinuationController::IsCharacterValid(const CharacterInfo& character) const {
    if (_characterInfoDB.IsCharacterExist(character.Id) && !character.IsDummy()) return true;
    Tirvo::LogError(fmt::format("Try get chat data for unavailable character {}, check yours logic!!!", character.Id),
                    LogChannel);
    return false;
}
