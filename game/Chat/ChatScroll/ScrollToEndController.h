#pragma once

#include "engine/Ui/Button.h"

class ChatScrollController;

/// The button that leads to the newest message. It shows only far up in a chat, while the player scrolls down.
class ScrollToEndController : public Component {
    COMPONENT(ScrollToEndController, Component, _scrollToEndButton, _messagesFromHeadToShowScrollButton)

public:
    static constexpr const char* LogChannel = "ScrollToEndController";

    void Init(ChatScrollController& chatScrollController);

protected:
    void OnCreate() override;

private:
    void UpdateScrollToHeadButton();

    Ref<Button> _scrollToEndButton;
    int _messagesFromHeadToShowScrollButton = 10;

    Ref<ChatScrollController> _chatScrollController;
    int _cachedVisibleLastIndex = 0;
};
