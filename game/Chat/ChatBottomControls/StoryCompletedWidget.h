#pragma once

#include "engine/Ui/Button.h"
#include "game/Chat/ChatBottomControls/ChatFootNote.h"

class MainScreen;

/// The control below a completed story. It leads to the other chats or to the deck, or restarts the story.
class StoryCompletedWidget : public Component {
    COMPONENT(StoryCompletedWidget, Component, _note, _restartButton, _goToChatListButton, _goToSwipesButton)

public:
    void Init(CharacterInfo& characterInfo);

protected:
    void OnCreate() override;

private:
    void LeaveFor(void (MainScreen::*openTab)());
    void OnRestartButtonClick();

    Ref<ChatFootNote> _note;
    Ref<Button> _restartButton;
    Ref<Button> _goToChatListButton;
    Ref<Button> _goToSwipesButton;

    Ref<CharacterInfo> _characterInfo;
};
