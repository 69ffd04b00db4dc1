#pragma once

#include "engine/Assets/Bundle.h"
#include "engine/Ui/Button.h"
#include "game/Screens/BaseScreen.h"

class CharacterInfo;

/// The page on which the player writes with one person. So far it only opens and closes.
class ChatScreen : public BaseScreen {
    COMPONENT(ChatScreen, BaseScreen, _quitButton)

public:
    /// The only way into a chat, once `ChatContentLoader` has brought its bundles. Null when the screen must wait.
    static ChatScreen* Open(::CharacterInfo& info, std::vector<BundleRef> bundlesList, bool selectThemeMode = false);

    ::CharacterInfo& CharacterInfo() const;
    void CloseScreen() override;

protected:
    void OnCreate() override;

private:
    Ref<Button> _quitButton;
    Ref<::CharacterInfo> _characterInfo;
};
