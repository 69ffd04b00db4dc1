#pragma once

#include "engine/Ui/RecyclingList.h"
#include "game/UIElements/ISelectableItemsProvider.h"

class CellScrollerAutoSwiper;
class CellScrollerToggleGroup;
class CharacterInfo;
class StorePremiumCharacterItemFactory;

/// A strip of epic and ultimate characters, or of premium ones. It snaps to one of them, moves on by itself, and starts
/// again after the last one.
class StoreCharacterWidget : public Component, public ISelectableItemsProvider, private ListSource {
    COMPONENT(StoreCharacterWidget, Component, _scroller, _autoSwiper, _toggleGroup, _epicTemplate, _ultimateTemplate,
              _loneEpicTemplate, _loneUltimateTemplate, _itemFactory)

public:
    Event<const std::string&> OnCharacterClick;

    void Init(const std::vector<CharacterInfo*>& characters);
    void RemoveItem(const std::string& characterId);
    /// Null when the strip is empty.
    CharacterInfo* SelectedCharacter() const;

    int SelectedIndex() const override { return _selectedIndex; }
    int Count() const override { return static_cast<int>(_characters.size()); }
    /// An index beyond the last character starts again at the first.
    void SelectItem(int index) override;

private:
    int CellCount() override;
    float CellSize(int) override;
    Object& MakeCell(RecyclingList& list, int index) override;
    void UpdateItems();
    void StandAt(int cell, double seconds = 0);
    void SetSelectedCharacter(int index);

    Ref<RecyclingList> _scroller;
    Ref<CellScrollerAutoSwiper> _autoSwiper;
    Ref<CellScrollerToggleGroup> _toggleGroup;  ///< a dot for each character
    std::string _epicTemplate;
    std::string _ultimateTemplate;
    std::string _loneEpicTemplate;
    std::string _loneUltimateTemplate;
    Ref<StorePremiumCharacterItemFactory> _itemFactory;  ///< only for a strip of premium characters
    std::vector<Ref<CharacterInfo>> _characters;
    int _selectedIndex = -1;
    int _firstCell = 0;  ///< the first visible cell of the list
};
