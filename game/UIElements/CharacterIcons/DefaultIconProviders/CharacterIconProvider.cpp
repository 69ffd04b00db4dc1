/*
 * Chooses the placeholder by the character's sex tag.
 */
#include "game/UIElements/CharacterIcons/DefaultIconProviders/CharacterIconProvider.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(CharacterIconProvider)

SpriteRef CharacterIconProvider::GetIcon(const ISwipeableObject& info) const {
    // Anything that isn't a `CharacterInfo` gets the male icon, and so does any tag other than
    // "female".
    const auto* character = dynamic_cast<const CharacterInfo*>(&info);
    return character && character->SexTag == "female" ? _femaleIcon : _maleIcon;
}
