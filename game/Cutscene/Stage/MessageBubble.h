#pragma once

#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Caption.h"

/// The plate with a line of a date, and the speaker's name on its edge.
class MessageBubble : public Component {
    COMPONENT(MessageBubble, Component, _canvasGroup, _messageText, _authorNameText)

public:
    static constexpr const char* LogChannel = "MessageBubble";

    MessageBubble& Setup(std::string_view message, std::string_view authorName);
    /// Without a text, the plate stays hidden and an error is logged.
    void Show(double duration);
    void Hide(double duration);

private:
    Ref<CanvasGroup> _canvasGroup;
    Ref<Label> _messageText;
    Ref<Caption> _authorNameText;  ///< the narrator has none

    bool _hasMessage = false;
};
