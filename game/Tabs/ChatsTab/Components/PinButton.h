#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Image.h"

class CharacterInfo;
class TextLocalizer;

/// Lies behind a row of the chat list, and says whether a tap pins the chat or lets it go.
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
