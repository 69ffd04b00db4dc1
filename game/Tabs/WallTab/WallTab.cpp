/*
 * Turns the provider's item models into the cells of a recycling list. The list asks for a cell
 * through MakeCell, which picks the template by item type and hands rows of characters the shared
 * card pool. A change of the provider reloads the list, while a change of the resizer only sets a
 * new width.
 */
#include "game/Tabs/WallTab/WallTab.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/People/PremiumCharactersManager.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Tabs/WallTab/View/WallCharacterRowView.h"

REGISTER_COMPONENT(WallTab)

void WallTab::OnStart() {
    Super::OnStart();
    _tabResizer->OnChange.Add(this, &WallTab::ApplyScrollerSize);
    ApplyScrollerSize();

    // The pool has to know its templates before the first Reload, because MakeCell passes it to
    // the rows.
    _cardPool.Init(_inactiveItems.Get());
    _cardPool.Register(WallCharacterCardType::Premium, _premiumCard);
    _cardPool.Register(WallCharacterCardType::Epic, _epicCard);
    _cardPool.Register(WallCharacterCardType::Ultimate, _ultimateCard);

    _wallItemModelProvider->Init();
    _wallItemModelProvider->OnChange.Add(this, &WallTab::Reload);
    _scroll->SetSource(this);
    Reload();
}

void WallTab::ApplyScrollerSize() {
    _scroll->Place().SetWidth(_tabResizer->ScrollWidth());
}

void WallTab::Reload() {
    _scroll->Reload(RecyclingList::Keep::Position);
    // Only character rows count here. A list that holds nothing but other items shows the label
    // and can't be scrolled.
    const bool hasCharacters =
        std::ranges::count(_wallItemModelProvider->Items(), WallItemModelType::CharacterRow, &WallItemModel::Type) > 0;
    _scroll->SetDirections(false, hasCharacters);
    _outOfCharactersLabel->SetActive(!hasCharacters);
}

const WallItemModel& WallTab::Item(int index) const {
    // A negative index becomes a huge one in the cast, so at() throws for it just as for one past
    // the end.
    return _wallItemModelProvider->Items().at(static_cast<std::size_t>(index));
}

Object& WallTab::MakeCell(RecyclingList& list, int index) {
    const WallItemModel& item = Item(index);
    Object& cell = list.TakeCell(_viewFactory->TemplateOf(item.Type));
    // Cells without this view, such as those of other item types, skip the step.
    if (auto* row = cell.Get<WallCharacterRowView>())
        row->SetCharacters(_cardPool, item.Characters,
                           _charactersTabId == CharactersTabId::Epic
                               ? Game::EpicCharactersManager()->ViewedCharactersManager()
                               : Game::PremiumCharactersManager()->ViewedCharactersManager());
    // Runs on every request for a cell, after the row has got its characters.
    for (const auto& component : cell.Components())
        if (auto* initializable = dynamic_cast<IInitializable*>(component.Get())) initializable->Initialize();
    return cell;
}
