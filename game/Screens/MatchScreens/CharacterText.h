#pragma once

#include "engine/Scene/Object.h"

class CharacterInfo;

/// Writes a text with her name in it on the label beside it, also when the name is still to be loaded. A match screen
/// tells all of its own who is meant.
///
///     <Label style="Body" CharacterText.key="match_text"/>
class CharacterText : public Component {
    COMPONENT(CharacterText, Component, _key)

public:
    void Show(CharacterInfo& character);

private:
    void Write();

    std::string _key;
    Ref<CharacterInfo> _character;
};
