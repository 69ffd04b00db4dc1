#pragma once

#include "game/Tabs/WallTab/Model/Providers/IWallItemModelProviderPart.h"
#include "game/Tabs/WallTab/WallTabResizer.h"

/// Splits characters into rows of cards. They are selected once and afterwards only removed, which keeps their order.
class CharacterRowProviderPart : public IWallItemModelProviderPart {
    COMPONENT(CharacterRowProviderPart, IWallItemModelProviderPart, _tabResizer)

public:
    void Init() override;
    void Fill(std::vector<WallItemModel>& items) override;

protected:
    virtual void FillCharacters(std::vector<CharacterInfo*>& characters) const = 0;
    /// Whether the character still belongs on this wall.
    virtual bool IsSuited(const CharacterInfo& character) const = 0;
    void RemoveIf(const std::function<bool(const CharacterInfo&)>& hasLeft);

private:
    void RemoveUnsuited();

    Ref<WallTabResizer> _tabResizer;
    std::vector<Ref<CharacterInfo>> _characters;
};
