#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"
#include "game/Zodiacs/CharacterZodiacView.h"

/// Somebody's picture, name and sign, and all that she says about herself.
class CharacterPopup : public PopupScreen {
    COMPONENT(CharacterPopup, PopupScreen, _image, _nameText, _description, _zodiac)

public:
    /// Without a picture it shows her own, when that is in memory.
    void Setup(CharacterInfo& info, SpriteRef avatar = nullptr);

protected:
    void OnStart() override;
    virtual void Show(CharacterInfo& info);

private:
    Ref<Image> _image;
    Ref<Label> _nameText;
    Ref<Label> _description;
    Ref<CharacterZodiacView> _zodiac;

    Ref<CharacterInfo> _info;
};
