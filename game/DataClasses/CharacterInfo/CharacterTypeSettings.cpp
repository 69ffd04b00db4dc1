/*
 * Chooses the badge of a card by names read once from a JSON resource and kept for the whole run.
 */
#include "game/DataClasses/CharacterInfo/CharacterTypeSettings.h"

#include "engine/Assets/Resources.h"
#include "engine/Assets/Sprites.h"
#include "engine/Core/RecordJson.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

const CharacterTypeSettings& CharacterTypeSettings::Instance() {
    static const auto settings = ReadJson<CharacterTypeSettings>(Resources::ReadText(LocalPath));
    return settings;
}

SpriteRef CharacterTypeSettings::TryGetCharacterTypeIcon(const ISwipeableObject& card) const {
    const auto* person = dynamic_cast<const CharacterInfo*>(&card);
    if (!person || !person->IsSpecial()) return nullptr;
    // IsSpecial has left three kinds, so whatever is neither premium nor epic gets the ultimate
    // badge.
    return Sprites::Find(person->IsPremium() ? _premiumIcon : person->IsEpic() ? _epicIcon : _ultimateIcon);
}
