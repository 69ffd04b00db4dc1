#pragma once

#include <vector>

class CharacterInfo;

/// The orders in which people are listed.
namespace CharacterSortUtils {
/// News to load, pinned chats (the oldest pin first), the chat that was open last, those who wait for a kiss, unread
/// ones, those that wait to be paid, and the rest by when they were open. A finished story is below all of them.
void SortForChatsTab(std::vector<CharacterInfo*>& characters);
/// The highest priority first.
void SortByPriority(std::vector<CharacterInfo*>& characters);
}  // namespace CharacterSortUtils
