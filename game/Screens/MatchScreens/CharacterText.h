#pragma once

#include "engine/Scene/Object.h"

class CharacterInfo;

/// Fills the label of its object with a text that contains the character's name, also when the name is loaded later.
/// The match screen sets the character.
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
