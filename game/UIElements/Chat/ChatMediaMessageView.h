#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"

/// An icon and a word in the list of chats, for a photo or a voice message as the last message.
///
///     <Include name="Media" path="UIElements/ChatMediaMessage"/>
class ChatMediaMessageView : public Component {
    COMPONENT(ChatMediaMessageView, Component, _photoImage, _audioImage, _hotImage, _text, _photoKey, _hotPhotoKey,
              _audioKey, _hotAudioKey)

public:
    /// One of the words of `MediaMessageHelper`.
    void Init(std::string_view lastMessage);
    /// Sets the colour of the word and its icon. The flame keeps its own.
    void SetColor(Color color);
    void SetFont(const TextStyle& font) { _text->SetFont(font); }

private:
    Ref<Image> _photoImage;
    Ref<Image> _audioImage;
    Ref<Object> _hotImage;
    Ref<Label> _text;
    std::string _photoKey;
    std::string _hotPhotoKey;
    std::string _audioKey;
    std::string _hotAudioKey;
};
