#pragma once

#include "engine/Ui/Button.h"
#include "game/Chat/ChatBottomControls/ChatFootNote.h"

/// The control in the chat of a locked premium character. It opens the screen that unlocks the character.
class PremiumCharacterAccessWidget : public Component {
    COMPONENT(PremiumCharacterAccessWidget, Component, _note, _continueButton)

public:
    void Init(CharacterInfo& characterInfo, std::function<void()> onPressed);

private:
    Ref<ChatFootNote> _note;
    Ref<Button> _continueButton;
};
