/*
 * Writes a localized text with the character's short name, or the full one if that is empty, and
 * repeats it whenever the character reports new localized info.
 */
#include "game/Screens/MatchScreens/CharacterText.h"

#include "engine/Ui/Label.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Managers/Localization/LocalizationExtension.h"

REGISTER_COMPONENT(CharacterText)

void CharacterText::Show(CharacterInfo& character) {
    // Otherwise a character shown earlier would still trigger rewrites.
    if (_character) _character->OnLocalizedInfoUpdated.RemoveAllOf(this);
    _character = &character;
    character.OnLocalizedInfoUpdated.Add(this, &CharacterText::Write);
    Write();
}

void CharacterText::Write() {
    const std::string& name = _character->CharNameShort.empty() ? _character->CharName : _character->CharNameShort;
    Get<Label>()->SetText(name.empty() ? "" : Localize(_key, {{"name", name}}));
}
