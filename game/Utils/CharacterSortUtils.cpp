/*
 * Gives each chat a rank made of several criteria and sorts by it. Both sorts are stable, so
 * characters that tie keep the order they came in.
 */
#include "game/Utils/CharacterSortUtils.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"

#include <algorithm>

namespace {
/// The sort key of a chat. Members are compared in this order, and false comes first.
struct Rank {
    bool IsUpToDate;
    bool IsCompleted;
    bool IsUnpinned;
    // Decides only between chats that agree on everything above; the earlier time comes first.
    Date PinTime;
    bool IsNotLastOpened;
    bool NeedsNoKiss;
    bool IsRead;
    bool NeedsNoPayment;
    TimeSpan SinceOpened;

    // Compares the members from top to bottom, so moving one changes the order of the chats.
    auto operator<=>(const Rank&) const = default;
};

Rank RankOf(const ChatsManager& chats, const CharacterInfo& character, const CharacterInfo* lastOpened) {
    const StoryState state = chats.GetStoryState(character);
    return {.IsUpToDate = state != StoryState::Unknown,
            .IsCompleted = state == StoryState::Completed,
            .IsUnpinned = !chats.IsPinned(character),
            .PinTime = chats.GetPinTimeStamp(character),
            .IsNotLastOpened = &character != lastOpened,
            .NeedsNoKiss = !chats.IsBlowKissState(character),
            .IsRead = chats.IsLastMessageRead(character),
            .NeedsNoPayment = !chats.IsNextSessionPaid(character),
            .SinceOpened = Date{} - chats.GetLastOpenedDate(character)};
}
}  // namespace

void CharacterSortUtils::SortForChatsTab(std::vector<CharacterInfo*>& characters) {
    const ChatsManager& chats = *Game::ChatsManager();
    const CharacterInfo* lastOpened = nullptr;
    for (const CharacterInfo* one : chats.GetAllChats())
        if (!lastOpened || chats.GetLastOpenedDate(*one) > chats.GetLastOpenedDate(*lastOpened)) lastOpened = one;

    // The ranks are worked out once for each character instead of at every comparison.
    std::vector<std::pair<Rank, CharacterInfo*>> ranked;
    for (CharacterInfo* character : characters)
        ranked.emplace_back(RankOf(chats, *character, lastOpened), character);
    // Compares the ranks alone; comparing whole pairs would settle ties by address.
    std::ranges::stable_sort(ranked, [](const auto& left, const auto& right) { return left.first < right.first; });
    std::ranges::transform(ranked, characters.begin(), [](const auto& entry) { return entry.second; });
}

void CharacterSortUtils::SortByPriority(std::vector<CharacterInfo*>& characters) {
    std::ranges::stable_sort(characters, std::greater(), &CharacterInfo::priority);
}
