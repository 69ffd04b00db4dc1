#pragma once

#include "game/Tabs/WallTab/Model/Providers/ProviderParts/CharacterRowProviderPart.h"

/// The epic and ultimate characters that can still be bought.
class EpicCharacterRowProviderPart : public CharacterRowProviderPart {
    COMPONENT(EpicCharacterRowProviderPart, CharacterRowProviderPart)

public:
    void Init() override;

protected:
    void FillCharacters(std::vector<CharacterInfo*>& characters) const override;
    bool IsSuited(const CharacterInfo& character) const override;
};
