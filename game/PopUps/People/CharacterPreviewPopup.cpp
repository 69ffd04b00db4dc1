#include "game/PopUps/People/CharacterPreviewPopup.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(CharacterPreviewPopup)

void CharacterPreviewPopup::Show(CharacterInfo& info) {
    Super::Show(info);
    _lgbtText->SetActive(info.IsLgbt);
    _characterTypeIcon->Show(info);
}
