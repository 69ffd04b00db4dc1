/*
 * Registers the popup, which takes all its behaviour from the base.
 */
#include "game/PopUps/CharacterConfirm/ResetStoryConfirmPopup.h"

REGISTER_COMPONENT(ResetStoryConfirmPopup)
