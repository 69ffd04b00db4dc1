#pragma once

#include "game/Tabs/WallTab/Model/Providers/IWallItemModelProviderPart.h"

/// The item with the packs, while there are any. Its view follows changes of the packs itself.
class CharactersCardsPackProviderPart : public IWallItemModelProviderPart {
    COMPONENT(CharactersCardsPackProviderPart, IWallItemModelProviderPart)

public:
    void Init() override;
    void Fill(std::vector<WallItemModel>& items) override;

private:
    bool _isListed = false;
};
