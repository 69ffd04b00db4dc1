#pragma once

#include "engine/Ui/Button.h"
#include "game/Chat/ChatBottomControls/ChatFootNote.h"

/// Stands in the chat of a premium person who isn't open to the player, and leads to the ways of opening her.
class PremiumCharacterAccessWidget : public Component {
    COMPONENT(PremiumCharacterAccessWidget, Component, _note, _continueButton)

public:
    void Init(CharacterInfo& characterInfo, std::function<void()> onPressed);

private:
    Ref<ChatFootNote> _note;
    Ref<Button> _continueButton;
};
