#pragma once

#include "game/PopUps/CharacterConfirm/CharacterConfirmPopupBase.h"

/// Asks before the story of a character is restarted.
class ResetStoryConfirmPopup : public CharacterConfirmPopupBase {
    COMPONENT(ResetStoryConfirmPopup, CharacterConfirmPopupBase)
};
