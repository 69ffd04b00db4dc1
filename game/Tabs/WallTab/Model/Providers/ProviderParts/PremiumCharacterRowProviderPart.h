#pragma once

#include "game/Tabs/WallTab/Model/Providers/ProviderParts/CharacterRowProviderPart.h"

/// The premium characters that the player hasn't matched yet.
class PremiumCharacterRowProviderPart : public CharacterRowProviderPart {
    COMPONENT(PremiumCharacterRowProviderPart, CharacterRowProviderPart)

protected:
    void FillCharacters(std::vector<CharacterInfo*>& characters) const override;
    bool IsSuited(const CharacterInfo& character) const override;
};
