#pragma once

#include "game/PopUps/CharacterConfirm/CharacterConfirmPopupBase.h"

/// Asks for a confirmation before a character's story is restarted.
class ResetStoryConfirmPopup : public CharacterConfirmPopupBase {
    COMPONENT(ResetStoryConfirmPopup, CharacterConfirmPopupBase)
};
