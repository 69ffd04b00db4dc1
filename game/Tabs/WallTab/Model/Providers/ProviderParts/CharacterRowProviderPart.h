#pragma once

#include "game/Tabs/WallTab/Model/Providers/IWallItemModelProviderPart.h"
#include "game/Tabs/WallTab/WallTabResizer.h"

/// Cuts people into rows of cards. They are chosen once; after that they only leave, so nobody jumps about.
class CharacterRowProviderPart : public IWallItemModelProviderPart {
    COMPONENT(CharacterRowProviderPart, IWallItemModelProviderPart, _tabResizer)

public:
    void Init() override;
    void Fill(std::vector<WallItemModel>& items) override;

protected:
    virtual void FillCharacters(std::vector<CharacterInfo*>& characters) const = 0;
    /// Whether she can still be met here.
    virtual bool IsSuited(const CharacterInfo& character) const = 0;
    void RemoveIf(const std::function<bool(const CharacterInfo&)>& hasLeft);

private:
    void RemoveUnsuited();

    Ref<WallTabResizer> _tabResizer;
    std::vector<Ref<CharacterInfo>> _characters;
};
