#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"

class CharacterInfo;

/// The character's face, a title and a sentence above the buttons of a chat's bottom menu.
class ChatFootNote : public Component {
    COMPONENT(ChatFootNote, Component, _face, _title, _text)

public:
    /// Both texts may contain the character's name as "${name}".
    void Show(CharacterInfo& characterInfo, std::string_view titleKey, std::string_view textKey);

private:
    Ref<Image> _face;
    Ref<Label> _title;
    Ref<Label> _text;
};
