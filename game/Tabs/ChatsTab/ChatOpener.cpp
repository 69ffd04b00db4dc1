#include "game/Tabs/ChatsTab/ChatOpener.h"

#include "game/Chat/ChatScreen.h"
#include "game/Chat/ContentLoading/ChatContentLoader.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/TimeMarkers/TimeMarkerManager.h"
#include "game/Player/Player.h"

Task<> LoadAndOpenChat(Ref<CharacterInfo> character, ChatOpening opening) {
    if (Game::ChatsManager()->IsChatLoading()) co_return;
    const auto loading = Game::ChatsManager()->RegisterChatLoading();
    TimeMarkerHandler marker;
    if (!opening.Source.empty()) marker = Game::TimeMarkerManager()->StartMarkerAtChatOpen(*character, opening.Source);
    const CancellationToken token = Game::GetCancellationToken();
    const std::optional<ChatContent> content = co_await Game::ChatContentLoader()->LoadContent(*character, 1, token);
    if (token.IsCancelled()) co_return;
    if (!content || !character) {
        if (opening.OnFailed) opening.OnFailed();
        co_return marker.Cancel();
    }

    // Also for a chat that wasn't opened from a match screen: in a conflict, a save without this mark is replaced
    // without asking the player.
    if (!opening.IsSelectThemeMode) Game::Player()->SetFirstChatStarted(true);
    // The chat counts as being loaded until this function is destroyed.
    const auto open = [character, marker, loading, bundles = content->Bundles, isForTheme = opening.IsSelectThemeMode] {
        if (character) ChatScreen::Open(*character, bundles, isForTheme);
        marker.Finish();
    };
    opening.OnLoaded ? opening.OnLoaded(open) : open();
}
