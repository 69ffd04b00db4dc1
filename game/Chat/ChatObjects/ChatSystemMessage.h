#pragma once

#include "engine/Ui/Label.h"
#include "game/Chat/ChatObjects/ChatObject.h"

/// A notice of the game between the messages, with or without a title.
class ChatSystemMessage : public ChatObject {
    COMPONENT(ChatSystemMessage, ChatObject, _headerText, _descriptionText)

public:
    /// Hides both lines.
    void Reset();
    void AddHeader(std::string_view text);
    void AddDescription(std::string_view text);

private:
    Ref<Label> _headerText;
    Ref<Label> _descriptionText;
};
