/*
 * Fills rows with reward items and breaks to a new row when one overflows. The add methods create
 * their item in the last row and fill it first; only then does WrapIfFull measure the row, because
 * the width depends on the content.
 */
#include "game/UIElements/Currency/CurrenciesContainer.h"

#include "engine/Scene/Template.h"
#include "game/UIElements/Currency/CurrenciesContainerRow.h"
#include "game/UIElements/Currency/LoyaltyBonusCurrencyItem.h"

REGISTER_COMPONENT(CurrenciesContainer)

void CurrenciesContainer::SetUp(const std::vector<Reward>& rewards, BoosterUnits boosterUnits) {
    if (!rewards.empty()) Clear();
    for (const Reward& reward : rewards)
        AddItemToRow(reward, boosterUnits);
}

void CurrenciesContainer::Clear() {
    // The list is emptied first, so that an item added next gets a fresh row instead of one being
    // destroyed.
    for (const auto& row : std::exchange(_rowInstances, {}))
        if (row) row->GetObject().Destroy();
}

CurrenciesContainerRow& CurrenciesContainer::AddRow() {
    return *_rowInstances.emplace_back(&Template::Create<CurrenciesContainerRow>(_rowTemplate, &GetObject()));
}

Object& CurrenciesContainer::ActualRow() {
    return (_rowInstances.empty() ? AddRow() : *_rowInstances.back()).GetObject();
}

CurrencyItem& CurrenciesContainer::AddItemToRow(Reward reward, BoosterUnits boosterUnits) {
    auto& item = Template::Create<CurrencyItem>(_itemTemplate, &ActualRow());
    item.SetReward(reward, true, false, boosterUnits);
    WrapIfFull(item.GetObject());
    return item;
}

CurrencyItem& CurrenciesContainer::AddCustomItem(Reward reward, SpriteRef sprite) {
    auto& item = Template::Create<CurrencyItem>(_itemTemplate, &ActualRow());
    item.SetReward(reward, std::move(sprite));
    WrapIfFull(item.GetObject());
    return item;
}

void CurrenciesContainer::AddBonusItems(const std::vector<Reward>& rewards, std::string_view bonusTemplate,
                                        bool isNeedNewRow) {
    if (isNeedNewRow) AddRow();
    auto& bonus = Template::Create<LoyaltyBonusCurrencyItem>(bonusTemplate, &ActualRow());
    bonus.SetUp(rewards);
    WrapIfFull(bonus.GetObject());
}

void CurrenciesContainer::WrapIfFull(Object& item) {
    // The item already counts in its row: with a maximum of 3, the fourth makes the row full and
    // moves on alone. A single item wider than the list stays, since the width test needs more
    // than one.
    if (_rowInstances.back()->IsFull()) item.SetParent(&AddRow().GetObject());
}
