#pragma once

#include "game/PopUps/People/CharacterPopup.h"
#include "game/UIElements/CharacterIcons/CharacterTypeIcon.h"

/// A closer look at somebody whom the player hasn't met yet, with what kind of person she is.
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
