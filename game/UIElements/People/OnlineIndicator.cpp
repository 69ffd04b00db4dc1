/*
 * Hides both dots at creation; each `UpdateState` then derives them and the visibility of the
 * whole object from the chat state.
 */
#include "game/UIElements/People/OnlineIndicator.h"

#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"

REGISTER_COMPONENT(OnlineIndicator)

void OnlineIndicator::OnCreate() {
    _onlineIndicator->SetActive(false);
    _offlineIndicator->SetActive(false);
}

void OnlineIndicator::UpdateState(const CharacterInfo& character) {
    const ChatsManager& chats = *Game::ChatsManager();
    const ChatState state = chats.GetCharacterState(character);
    // A completed story keeps its pale dot until the reward is claimed.
    const bool isOver = state == ChatState::Completed && chats.IsStoryCompletionRewardClaimed(character);
    GetObject().SetActive(state != ChatState::Offline && !isOver);
    _onlineIndicator->SetActive(state == ChatState::Online);
    _offlineIndicator->SetActive(state != ChatState::Online);
}
