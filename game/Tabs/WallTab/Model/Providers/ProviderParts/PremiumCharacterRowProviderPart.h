#pragma once

#include "game/Tabs/WallTab/Model/Providers/ProviderParts/CharacterRowProviderPart.h"

/// The premium people whom the player hasn't met yet.
class PremiumCharacterRowProviderPart : public CharacterRowProviderPart {
    COMPONENT(PremiumCharacterRowProviderPart, CharacterRowProviderPart)

protected:
    void FillCharacters(std::vector<CharacterInfo*>& characters) const override;
    bool IsSuited(const CharacterInfo& character) const override;
};
