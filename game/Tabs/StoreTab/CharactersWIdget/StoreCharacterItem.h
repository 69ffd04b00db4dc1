#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

class Caption;
class CharacterInfo;
class LoadableIcon;

/// One cell in the store's strip of characters, with picture, name and price.
class StoreCharacterItem : public Component {
    COMPONENT(StoreCharacterItem, Component, _characterIcon, _characterName, _price, _button)

public:
    /// Gets the character's id.
    Event<const std::string&> OnClick;

    Event<> OnCharacterSet;

    void SetCharacter(CharacterInfo& characterInfo);
    /// Null before it is set.
    const CharacterInfo* Character() const;

protected:
    void OnCreate() override;

private:
    void Refresh();

    Ref<LoadableIcon> _characterIcon;
    Ref<Label> _characterName;
    Ref<Caption> _price;  ///< unused for a premium character, whose cell has a `StoreCharacterItemButtonLabel`
    Ref<Button> _button;
    Ref<CharacterInfo> _characterInfo;
};
