/*
 * Adds to the base popup an extra text for LGBT characters, with a comma after the sign's caption,
 * and the type icon.
 */
#include "game/PopUps/People/CharacterPreviewPopup.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(CharacterPreviewPopup)

void CharacterPreviewPopup::Show(CharacterInfo& info) {
    Super::Show(info);
    _lgbtText->SetActive(info.IsLgbt);
    Caption& sign = *_zodiac->Get<Caption>();
    if (info.IsLgbt) sign.SetText(sign.Text() + ",");
    _characterTypeIcon->Show(info);
}
