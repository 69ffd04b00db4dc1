/*
 * Declares a tab that is itself the source of its list. Count, height and cell are all answered
 * from the provider's current items, so the list has to be reloaded whenever these change.
 */
#pragma once

#include "engine/Ui/RecyclingList.h"
#include "game/Tabs/BaseTab.h"
#include "game/Tabs/CharactersTab/CharactersTab.h"
#include "game/Tabs/WallTab/CharacterCards/WallCharacterCard.h"
#include "game/Tabs/WallTab/Model/Providers/WallItemModelProvider.h"
#include "game/Tabs/WallTab/View/WallItemViewFactory.h"
#include "game/Tabs/WallTab/WallTabResizer.h"

/// The wall of premium or of epic characters: rows of cards, below plates with offers.
class WallTab : public BaseTab, private ListSource {
    COMPONENT(WallTab, BaseTab, _scroll, _premiumCard, _epicCard, _ultimateCard, _inactiveItems, _viewFactory,
              _wallItemModelProvider, _charactersTabId, _outOfCharactersLabel, _tabResizer)

protected:
    void OnStart() override;

private:
    void ApplyScrollerSize();
    void Reload();
    const WallItemModel& Item(int index) const;

    int CellCount() override { return static_cast<int>(_wallItemModelProvider->Items().size()); }
    // The height depends on the type alone, so items of one type are equally high.
    float CellSize(int index) override { return _viewFactory->HeightOf(Item(index).Type); }
    Object& MakeCell(RecyclingList& list, int index) override;

    Ref<RecyclingList> _scroll;
    std::string _premiumCard;
    std::string _epicCard;
    std::string _ultimateCard;
    Ref<Object> _inactiveItems;
    Ref<WallItemViewFactory> _viewFactory;
    Ref<WallItemModelProvider> _wallItemModelProvider;
    // Chooses whose viewed characters the rows get: the epic manager's for Epic, the premium
    // manager's for any other value.
    CharactersTabId _charactersTabId = CharactersTabId::Premium;
    Ref<Object> _outOfCharactersLabel;
    Ref<WallTabResizer> _tabResizer;

    // Shared by all rows of this tab; OnStart fills in its templates.
    WallCardPool _cardPool;
};
