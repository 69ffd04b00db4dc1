/*
 * Fills the note and gives the button the caller's handler, removing the earlier one so that
 * repeated Init calls don't stack handlers.
 */
#include "game/Chat/ChatBottomControls/PremiumCharacterAccessWidget.h"

REGISTER_COMPONENT(PremiumCharacterAccessWidget)

void PremiumCharacterAccessWidget::Init(CharacterInfo& characterInfo, std::function<void()> onPressed) {
    _note->Show(characterInfo, "chat_door_title", "chat_door_text");
    _continueButton->OnClick.RemoveAllOf(this);
    _continueButton->OnClick.Add(this, std::move(onPressed));
}
