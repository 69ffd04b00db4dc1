#pragma once

#include "game/PopUps/People/CharacterPopup.h"
#include "game/UIElements/CharacterIcons/CharacterTypeIcon.h"

/// The preview of a character whom the player hasn't matched yet, with the sign of the character's kind.
///
///     if (auto* preview = Game::ScreenManager()->CreateScreen<CharacterPreviewPopup>()) preview->Setup(character);
class CharacterPreviewPopup : public CharacterPopup {
    COMPONENT(CharacterPreviewPopup, CharacterPopup, _lgbtText, _characterTypeIcon)

protected:
    void Show(CharacterInfo& info) override;

private:
    Ref<Object> _lgbtText;
    Ref<CharacterTypeIcon> _characterTypeIcon;
};
