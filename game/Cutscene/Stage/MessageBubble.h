#pragma once

#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Caption.h"

/// The plate on which somebody's words stand on a date, with a name on its edge.
class MessageBubble : public Component {
    COMPONENT(MessageBubble, Component, _canvasGroup, _messageText, _authorNameText)

public:
    static constexpr const char* LogChannel = "MessageBubble";

    MessageBubble& Setup(std::string_view message, std::string_view authorName);
    /// Without words it stays away, and the log hears of it.
    void Show(double duration);
    void Hide(double duration);

private:
    Ref<CanvasGroup> _canvasGroup;
    Ref<Label> _messageText;
    Ref<Caption> _authorNameText;  ///< the narrator has none

    bool _hasMessage = false;
};
