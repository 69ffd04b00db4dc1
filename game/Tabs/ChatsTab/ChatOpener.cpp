#include "game/Tabs/ChatsTab/ChatOpener.h"

#include "game/Chat/ChatScreen.h"
#include "game/Chat/ContentLoading/ChatContentLoader.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/TimeMarkers/TimeMarkerManager.h"
#include "game/Player/Player.h"

Task<bool> LoadAndOpenChat(Ref<CharacterInfo> character, std::string source, std::function<void()> onLoaded) {
    if (Game::ChatsManager()->IsChatLoading()) co_return true;
    const auto loading = Game::ChatsManager()->RegisterChatLoading();
    const TimeMarkerHandler marker = Game::TimeMarkerManager()->StartMarkerAtChatOpen(*character, source);
    const std::optional<ChatContent> content =
        co_await Game::ChatContentLoader()->LoadContent(*character, 1, Game::GetCancellationToken());
    if (!content || !character) {
        marker.Cancel();
        co_return false;
    }

    // The match screen may have failed to open the first chat. A save without this mark is given up unasked.
    Game::Player()->SetFirstChatStarted(true);
    if (onLoaded) onLoaded();
    ChatScreen::Open(*character, content->Bundles);
    marker.Finish();
    co_return true;
}
