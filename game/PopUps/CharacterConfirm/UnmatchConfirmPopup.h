#pragma once

#include "game/PopUps/CharacterConfirm/CharacterConfirmPopupBase.h"

/// Asks whether the match with her shall really end.
class UnmatchConfirmPopup : public CharacterConfirmPopupBase {
    COMPONENT(UnmatchConfirmPopup, CharacterConfirmPopupBase)

protected:
    void UpdateInfo() override;
};
