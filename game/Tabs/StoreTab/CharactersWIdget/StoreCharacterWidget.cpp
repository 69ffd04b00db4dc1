#include "game/Tabs/StoreTab/CharactersWIdget/StoreCharacterWidget.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Tabs/StoreTab/CharactersWIdget/StoreCharacterItem.h"
#include "game/Tabs/StoreTab/CharactersWIdget/StorePremiumCharacterItemFactory.h"
#include "game/UI/CellScrollerUtils/CellScrollerAutoSwiper.h"
#include "game/UI/CellScrollerUtils/CellScrollerToggleGroup.h"

REGISTER_COMPONENT(StoreCharacterWidget)

void StoreCharacterWidget::Init(const std::vector<CharacterInfo*>& characters) {
    _characters.assign(characters.begin(), characters.end());
    if (_itemFactory) std::erase_if(_characters, [&](const auto& one) { return !_itemFactory->FindTemplate(*one); });
    _scroller->OnSnapped.Add(this, &StoreCharacterWidget::SetSelectedCharacter);
    _scroller->OnNewCell.Add(this, [this](Object& cell) {
        cell.Get<StoreCharacterItem>()->OnClick.Add(this, [this](const std::string& id) { OnCharacterClick(id); });
    });
    _scroller->SetSource(this);
    _scroller->Reload();
    _toggleGroup->Init(*this);
    OnItemsChanged();
    _autoSwiper->Init(*this);
    _autoSwiper->StartAutoSwipe();
    if (Count() > 0) SetSelectedCharacter(0);
}

float StoreCharacterWidget::CellSize(int) {
    if (Count() == 1) return _loneCellWidth;
    return Count() == 2 ? _roomyCellWidth : _cellWidth;
}

Object& StoreCharacterWidget::MakeCell(RecyclingList& list, int index) {
    CharacterInfo& character = *_characters.at(index);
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
    _scroller->Reload(RecyclingList::Keep::Position);
    SetSelectedCharacter(std::min(_selectedIndex, Count() - 1));
    OnItemsChanged();
}

CharacterInfo* StoreCharacterWidget::SelectedCharacter() const {
    return _selectedIndex < 0 ? nullptr : _characters.at(_selectedIndex).Get();
}

void StoreCharacterWidget::SelectItem(int index) {
    if (Count() == 0 || index < 0) return;
    _scroller->JumpTo(index % Count(), {.ViewOffset = 0.5f, .CellOffset = 0.5f, .Seconds = 0.3});
    SetSelectedCharacter(index % Count());
}

void StoreCharacterWidget::SetSelectedCharacter(int index) {
    if (std::exchange(_selectedIndex, index) != index) OnSelectedIndexChanged();
}
