/*
 * Puts the character's name in the title, again whenever its texts change.
 */
#include "game/PopUps/CharacterConfirm/UnmatchConfirmPopup.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(UnmatchConfirmPopup)

void UnmatchConfirmPopup::UpdateInfo() {
    _titleField->SetText(_characterInfo->CharName);
}
