#pragma once

#include "engine/Draw/Texture.h"
#include "engine/Scene/Object.h"

class CharacterInfo;
class ChatBottomMenu;
class ChatInputBlocker;

/// Opens the popups of a chat. Those that follow a message wait until the player has had time to read it.
class ChatPopupHelper : public Component {
    COMPONENT(ChatPopupHelper, Component, _chatBottomMenu, _chatInputBlocker)

public:
    void Init(CharacterInfo& characterInfo, SpriteRef characterArt);

    /// The chat can't be loaded.
    static void ShowErrorPopup();
    void ShowChapterResetPopup(std::function<void()> onAccept);
    /// And then the kiss itself; neither, when she has come back meanwhile.
    void ShowBlowAKissTutorial(std::function<bool()> isStillAway);
    void ShowOfflinePopup();
    /// What they were to say isn't true any more.
    void ForgetWaitingPopups() { StopRoutines(); }
    static void ProposeEnglishIfStoryGoesOnThere(const CharacterInfo& characterInfo);

private:
    Routine ShowAfterPause(std::function<void()> show);

    Ref<ChatBottomMenu> _chatBottomMenu;
    Ref<ChatInputBlocker> _chatInputBlocker;

    Ref<CharacterInfo> _characterInfo;
    SpriteRef _characterArt;
};
