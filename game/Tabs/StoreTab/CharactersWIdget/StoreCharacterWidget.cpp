/*
 * Feeds a recycling list with character cells and tracks which character is selected. Longer lists
 * repeat their characters over many rounds, so a cell number and a character index differ: the
 * index is the cell number modulo Count(). Snapping, clicks on the toggles or a removal can change
 * the selection, and UpdateItems reloads the list and places it again.
 */
#include "game/Tabs/StoreTab/CharactersWIdget/StoreCharacterWidget.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Tabs/StoreTab/CharactersWIdget/StoreCharacterItem.h"
#include "game/Tabs/StoreTab/CharactersWIdget/StorePremiumCharacterItemFactory.h"
#include "game/UI/CellScrollerUtils/CellScrollerAutoSwiper.h"
#include "game/UI/CellScrollerUtils/CellScrollerToggleGroup.h"

REGISTER_COMPONENT(StoreCharacterWidget)

/// This many cells fit in without scrolling.
static constexpr int FitIn = 3;
/// How often the list repeats its characters, so that the player doesn't reach an end.
static constexpr int Rounds = 21;

void StoreCharacterWidget::Init(const std::vector<CharacterInfo*>& characters) {
    _characters.assign(characters.begin(), characters.end());
    // MakeCell dereferences the template it finds, so characters without one must go first.
    if (_itemFactory) std::erase_if(_characters, [&](const auto& one) { return !_itemFactory->FindTemplate(*one); });
    _scroller->OnSnapped.Add(this, [this](int cell) {
        // SelectItem measures its way from this cell, so it has to follow the player's own
        // scrolling.
        _firstCell = cell;
        SetSelectedCharacter(cell % Count());
    });
    _scroller->OnNewCell.Add(this, [this](Object& cell) {
        cell.Get<StoreCharacterItem>()->OnClick.Add(this, [this](const std::string& id) { OnCharacterClick(id); });
    });
    _scroller->SetSource(this);
    _toggleGroup->Init(*this);
    UpdateItems();
    _autoSwiper->Init(*this);
    _autoSwiper->StartAutoSwipe();
    if (Count() > 0) SetSelectedCharacter(0);
}

void StoreCharacterWidget::UpdateItems() {
    _scroller->Reload();
    // Start in the middle round, so that there are cells on both sides.
    if (Count() > 0) StandAt(std::max(_selectedIndex, 0) + CellCount() / Count() / 2 * Count());
    // The toggles are of no use when all cells fit in.
    _toggleGroup->GetObject().SetActive(Count() > FitIn);
    OnItemsChanged();
}

void StoreCharacterWidget::StandAt(int cell, double seconds) {
    // Stored at once, so a call during the scroll counts from its destination.
    _firstCell = cell;
    _scroller->JumpTo(cell, {.Seconds = seconds});
}

// Five characters make 105 cells, and the middle round starts at cell 105 / 5 / 2 * 5 = 50. Three
// characters make just 3 cells, starting at 0.
int StoreCharacterWidget::CellCount() {
    return Count() > FitIn ? Count() * Rounds : Count();
}

float StoreCharacterWidget::CellSize(int) {
    // Fewer characters get wider cells.
    constexpr float Width = 312, WidthOfTwo = 480, WidthOfOne = 984;
    if (Count() == 1) return WidthOfOne;
    return Count() == 2 ? WidthOfTwo : Width;
}

Object& StoreCharacterWidget::MakeCell(RecyclingList& list, int index) {
    // Maps a cell of any round back to its character: with five characters, cell 52 shows index 2.
    CharacterInfo& character = *_characters.at(index % Count());
    if (_itemFactory) {
        auto& cell = list.TakeCell<StoreCharacterItem>(*_itemFactory->FindTemplate(character));
        cell.SetCharacter(character);
        return cell.GetObject();
    }
    const std::string& epic = Count() == 1 ? _loneEpicTemplate : _epicTemplate;
    const std::string& ultimate = Count() == 1 ? _loneUltimateTemplate : _ultimateTemplate;
    auto& cell = list.TakeCell<StoreCharacterItem>(character.IsUltimate() ? ultimate : epic);
    cell.SetCharacter(character);
    return cell.GetObject();
}

void StoreCharacterWidget::RemoveItem(const std::string& characterId) {
    if (!std::erase_if(_characters, [&](const auto& character) { return character->Id == characterId; })) return;
    // Keeps the index inside the shortened list; removing the only character gives -1, which means
    // no selection.
    SetSelectedCharacter(std::min(_selectedIndex, Count() - 1));
    UpdateItems();
}

CharacterInfo* StoreCharacterWidget::SelectedCharacter() const {
    return _selectedIndex < 0 ? nullptr : _characters.at(_selectedIndex).Get();
}

void StoreCharacterWidget::SelectItem(int index) {
    const int count = Count();
    if (count == 0 || index < 0) return;
    index %= count;
    // Near an end of the list, jump back to the middle round, which looks the same.
    if (const int all = CellCount(); all > count && (_firstCell < count || _firstCell >= all - 2 * count))
        StandAt(all / count / 2 * count + _firstCell % count);
    // Take the shorter way round.
    int way = index - _firstCell % count;
    // With five characters, going from cell 50 to index 4 gives a way of 4, which becomes -1 and
    // leads to cell 49. A list without repeated rounds can't wrap.
    if (CellCount() > count && std::abs(way) > count / 2) way += way > 0 ? -count : count;
    StandAt(_firstCell + way, 0.3);
    SetSelectedCharacter(index);
}

void StoreCharacterWidget::SetSelectedCharacter(int index) {
    // The new index is stored before the notification, which is left out if nothing changed.
    if (std::exchange(_selectedIndex, index) != index) OnSelectedIndexChanged();
}
