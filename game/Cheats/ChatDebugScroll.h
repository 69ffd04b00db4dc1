#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/TextInput.h"

class ChatScrollController;

/// Scrolls a chat to the message with this number, counted from 0. The testers' menus add it to chats.
class ChatDebugScroll : public Component {
    COMPONENT(ChatDebugScroll, Component, _indexField, _scrollToIndexButton)

public:
    static constexpr const char* EnabledKey = "IsDebugScrollEnabled";

    static void AddIfEnabled(ChatScrollController& messages);

private:
    Ref<TextInput> _indexField;
    Ref<Button> _scrollToIndexButton;
};
