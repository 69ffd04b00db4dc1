/*
 * Creates history managers on first use and owns them in one map for the whole process, so a
 * returned reference is valid until that character is removed or the cache is cleared.
 */
#include "game/Chat/InkSave/ChatsHistoryManagersCache.h"

#include "game/Game.h"
#include "game/Storage/Storage.h"
#include "game/Synchronization/SynchronizationWrapper.h"

static std::map<std::string, Own<ChatHistoryManager>> historyManagerByCharacterId;

ChatHistoryManager& ChatsHistoryManagersCache::GetChatHistoryManagerForCharacter(const std::string& characterId) {
    Own<ChatHistoryManager>& manager = historyManagerByCharacterId[characterId];
    // If the constructor throws, the empty entry stays in the map and the next request tries
    // again.
    if (!manager) {
        SynchronizationWrapper* synchronization = Game::Synchronization();
        manager = MakeOwn<ChatHistoryManager>(characterId, *Game::Storage(), synchronization);
    }
    return *manager;
}

void ChatsHistoryManagersCache::ResetChatHistory(const std::string& characterId) {
    GetChatHistoryManagerForCharacter(characterId).ResetHistory();
}

void ChatsHistoryManagersCache::RemoveChatHistory(const std::string& characterId) {
    // Creates the manager if needed, since it deletes the saves; erasing the entry alone would
    // leave them in storage.
    GetChatHistoryManagerForCharacter(characterId).DeleteSaves();
    historyManagerByCharacterId.erase(characterId);
}

void ChatsHistoryManagersCache::Clear() {
    historyManagerByCharacterId.clear();
}
