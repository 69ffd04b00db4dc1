#pragma once

#include "game/PopUps/CharacterConfirm/CharacterConfirmPopupBase.h"

/// Asks whether her story shall really begin again.
class ResetStoryConfirmPopup : public CharacterConfirmPopupBase {
    COMPONENT(ResetStoryConfirmPopup, CharacterConfirmPopupBase)
};
