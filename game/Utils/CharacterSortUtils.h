#pragma once

#include <vector>

class CharacterInfo;

/// Sorts lists of characters.
namespace CharacterSortUtils {
/// First chats with content to load, then pinned ones (the oldest pin first), the one that was open last, those that
/// wait for a kiss, unread ones, those that wait for a payment, and the rest by the time they were open. Finished
/// stories come last.
void SortForChatsTab(std::vector<CharacterInfo*>& characters);
/// By falling priority.
void SortByPriority(std::vector<CharacterInfo*>& characters);
}  // namespace CharacterSortUtils
