#include "game/Chat/ChatScreen.h"

#include "game/Chat/ContentLoading/ChatContentLoader.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"

REGISTER_COMPONENT(ChatScreen)

ChatScreen* ChatScreen::Open(::CharacterInfo& info, std::vector<BundleRef>, bool) {
    auto* screen = Game::ScreenManager()->CreateScreen<ChatScreen>();
    if (screen) screen->_characterInfo = &info;
    return screen;
}

CharacterInfo& ChatScreen::CharacterInfo() const {
    return *_characterInfo;
}

void ChatScreen::OnCreate() {
    Super::OnCreate();
    _quitButton->OnClick.Add(this, &ChatScreen::CloseScreen);
}

void ChatScreen::CloseScreen() {
    if (_characterInfo) _characterInfo->Unload(ChatContentLoader::CharacterUsageReference);
    Super::CloseScreen();
}
