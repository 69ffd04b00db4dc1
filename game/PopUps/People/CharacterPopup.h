#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"
#include "game/Zodiacs/CharacterZodiacView.h"

/// Shows the picture, the name, the zodiac sign and the long description of a character.
class CharacterPopup : public PopupScreen {
    COMPONENT(CharacterPopup, PopupScreen, _image, _nameText, _description, _zodiac)

public:
    /// Without `avatar` it shows the character's own picture once that is loaded.
    void Setup(CharacterInfo& info, SpriteRef avatar = nullptr);

protected:
    void OnStart() override;
    virtual void Show(CharacterInfo& info);

    Ref<CharacterZodiacView> _zodiac;

private:
    Ref<Image> _image;
    Ref<Label> _nameText;
    Ref<Label> _description;

    Ref<CharacterInfo> _info;
};
