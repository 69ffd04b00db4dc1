#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"

class CharacterInfo;
class ChatConversation;
class GoldenTicketIcon;

/// The head of a chat: the character's face and name, and whether the character is online, typing or away.
class ChatHead : public Component {
    COMPONENT(ChatHead, Component, _face, _nameText, _status, _onlineDot, _typeIcon, _goldenTicketIcon, _presentColor,
              _absentColor)

public:
    void Init(CharacterInfo& character, SpriteRef art, ChatConversation& conversation);

protected:
    void OnLateUpdate() override;

private:
    std::string_view StatusKey() const;

    Ref<Image> _face;
    Ref<Label> _nameText;
    Ref<Label> _status;
    Ref<Object> _onlineDot;
    Ref<Image> _typeIcon;
    Ref<GoldenTicketIcon> _goldenTicketIcon;
    Color _presentColor;
    Color _absentColor;

    Ref<ChatConversation> _conversation;
    std::string_view _shownKey;
    double _typingUntil = 0;
};
