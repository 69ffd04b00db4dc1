/*
 * Shows a character's name, description, zodiac and picture, and follows its updates. `Setup` must
 * run before `OnStart`, or the popup closes at once.
 */
#include "game/PopUps/People/CharacterPopup.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

REGISTER_COMPONENT(CharacterPopup)

void CharacterPopup::Setup(CharacterInfo& info, SpriteRef avatar) {
    // On a second call the former character must no longer redraw this popup.
    if (_info) _info->OnUpdated.RemoveAllOf(this);
    _info = &info;
    info.OnUpdated.Add(this, [this] {
        Show(*_info);
        // On a slow connection the popup can open before the picture is loaded.
        if (_image->GetSprite()) return;
        _image->SetSprite(_info->TryGetAvatar());
        _image->SetEnabled(_image->GetSprite() != nullptr);
    });
    Show(info);

    // A picture passed in has priority over the character's own. If neither exists, the image
    // stays disabled until an update brings one.
    if (!avatar) avatar = info.TryGetAvatar();
    if (!avatar)
        Tirvo::LogError(fmt::format("Can't get character info avatar for {}!", GetClass().Name), GetClass().Name);
    // Must come before the next line, which moves `avatar` away.
    _image->SetEnabled(avatar != nullptr);
    _image->SetSprite(std::move(avatar));
}

void CharacterPopup::OnStart() {
    _info ? Super::OnStart() : CloseImmediately();
}

void CharacterPopup::Show(CharacterInfo& info) {
    _nameText->SetText(info.CharName);
    _description->SetText(info.DescLong);
    _zodiac->Show(info);
}
