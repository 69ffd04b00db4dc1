#pragma once

#include "game/PopUps/CharacterConfirm/CharacterConfirmPopupBase.h"

/// Asks for a confirmation before a character is unmatched.
class UnmatchConfirmPopup : public CharacterConfirmPopupBase {
    COMPONENT(UnmatchConfirmPopup, CharacterConfirmPopupBase)

protected:
    void UpdateInfo() override;
};
