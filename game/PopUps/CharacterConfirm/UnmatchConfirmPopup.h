#pragma once

#include "game/PopUps/CharacterConfirm/CharacterConfirmPopupBase.h"

/// Asks before the match with a character ends.
class UnmatchConfirmPopup : public CharacterConfirmPopupBase {
    COMPONENT(UnmatchConfirmPopup, CharacterConfirmPopupBase)

protected:
    void UpdateInfo() override;
};
