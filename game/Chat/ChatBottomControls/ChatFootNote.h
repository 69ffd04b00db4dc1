#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"

class CharacterInfo;

/// A face, a title and a sentence: what a chat's foot says above its buttons.
class ChatFootNote : public Component {
    COMPONENT(ChatFootNote, Component, _face, _title, _text)

public:
    /// Both texts may name the person: "${name}".
    void Show(CharacterInfo& characterInfo, std::string_view titleKey, std::string_view textKey);

private:
    Ref<Image> _face;
    Ref<Label> _title;
    Ref<Label> _text;
};
