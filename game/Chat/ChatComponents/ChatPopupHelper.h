#pragma once

#include "engine/Draw/Texture.h"
#include "engine/Scene/Object.h"

class CharacterInfo;
class ChatBottomMenu;
class ChatInputBlocker;

/// Opens the popups of a chat. Popups after a message wait until the player has had time to read it.
class ChatPopupHelper : public Component {
    COMPONENT(ChatPopupHelper, Component, _chatBottomMenu, _chatInputBlocker)

public:
    void Init(CharacterInfo& characterInfo, SpriteRef characterArt);

    /// Says that the chat can't be loaded.
    static void ShowErrorPopup();
    void ShowChapterResetPopup(std::function<void()> onAccept);
    /// Shows the tutorial and then the kiss control, or neither when the character is back by then.
    void ShowBlowAKissTutorial(std::function<bool()> isStillAway);
    void ShowOfflinePopup();
    /// Drops the popups that are still delayed.
    void ForgetWaitingPopups() { StopRoutines(); }
    static void ProposeEnglishIfStoryGoesOnThere(const CharacterInfo& characterInfo);

private:
    Routine ShowAfterPause(std::function<void()> show);

    Ref<ChatBottomMenu> _chatBottomMenu;
    Ref<ChatInputBlocker> _chatInputBlocker;

    Ref<CharacterInfo> _characterInfo;
    SpriteRef _characterArt;
};
