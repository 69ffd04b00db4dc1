#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Image.h"

class CharacterInfo;
class TextLocalizer;

/// The button behind a row of the chat list that pins or unpins the chat.
class PinButton : public Component {
    COMPONENT(PinButton, Component, _button, _image, _label, _pinIcon, _unpinIcon, _pinLocKey, _unpinLocKey)

public:
    Event<> OnClick;

    void UpdateState(const CharacterInfo& character);

protected:
    void OnCreate() override;

private:
    Ref<Button> _button;
    Ref<Image> _image;
    Ref<TextLocalizer> _label;
    SpriteRef _pinIcon;
    SpriteRef _unpinIcon;
    std::string _pinLocKey;
    std::string _unpinLocKey;
};
