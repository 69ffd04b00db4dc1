#pragma once

#include "game/Tabs/WallTab/Model/Providers/IWallItemModelProviderPart.h"

/// The line of the packs, while there are any. What happens within it, its view hears by itself.
class CharactersCardsPackProviderPart : public IWallItemModelProviderPart {
    COMPONENT(CharactersCardsPackProviderPart, IWallItemModelProviderPart)

public:
    void Init() override;
    void Fill(std::vector<WallItemModel>& items) override;

private:
    bool _isListed = false;
};
