#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

class Caption;
class CharacterInfo;
class LoadableIcon;

/// Somebody in the store's strip of people, with her price.
class StoreCharacterItem : public Component {
    COMPONENT(StoreCharacterItem, Component, _characterIcon, _characterName, _price, _button)

public:
    /// Hears her id.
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
    Ref<Caption> _price;  ///< a premium person has a `StoreCharacterItemButtonLabel` for it
    Ref<Button> _button;
    Ref<CharacterInfo> _characterInfo;
};
