/*
 * Shows the sign of a character's type, or hides it when the settings have none for that
 * character.
 */
#include "game/UIElements/CharacterIcons/CharacterTypeIcon.h"

#include "game/DataClasses/CharacterInfo/CharacterTypeSettings.h"

REGISTER_COMPONENT(CharacterTypeIcon)

void CharacterTypeIcon::OnCreate() {
    // Stays hidden until `Show` finds a sign.
    Shown().SetActive(false);
    if (_loadableIcon) _loadableIcon->OnInfoSet.Add(this, &CharacterTypeIcon::Show);
}

void CharacterTypeIcon::Show(ISwipeableObject& info) {
    const SpriteRef sign = CharacterTypeSettings::Instance().TryGetCharacterTypeIcon(info);
    Shown().SetActive(sign != nullptr);
    if (sign) _typeIcon->SetSprite(sign);
}
