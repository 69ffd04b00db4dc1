#pragma once

#include "game/UIElements/Currency/CurrencyItem.h"

class CurrenciesContainerRow;

/// A list of rewards in rows. With a fixed width, the rows break there.
///
///     <Include name="Rewards" path="Prefabs/UIElements/CurrenciesContainer" width="888"/>
class CurrenciesContainer : public Component {
    COMPONENT(CurrenciesContainer, Component, _itemTemplate, _rowTemplate)

public:
    /// An empty list changes nothing.
    void SetUp(const std::vector<Reward>& rewards, BoosterUnits boosterUnits = BoosterUnits::Minutes);
    /// The same, but returns the item of each reward, or null where the item isn't a `T`.
    template <class T>
    void SetUp(const std::vector<Reward>& rewards, std::vector<T*>& currencyItemInstances) {
        currencyItemInstances.clear();
        if (!rewards.empty()) Clear();
        for (const Reward& reward : rewards)
            currencyItemInstances.push_back(AddItemToRow(reward).template Get<T>());
    }
    void Clear();

    CurrenciesContainerRow& AddRow();
    CurrencyItem& AddItemToRow(Reward reward, BoosterUnits boosterUnits = BoosterUnits::Minutes);
    CurrencyItem& AddCustomItem(Reward reward, SpriteRef sprite);
    /// Adds all rewards as one item, from the template of a `LoyaltyBonusCurrencyItem`.
    void AddBonusItems(const std::vector<Reward>& rewards, std::string_view bonusTemplate, bool isNeedNewRow);

private:
    Object& ActualRow();
    void WrapIfFull(Object& item);

    std::string _itemTemplate = "Prefabs/UIElements/CurrencyItem";
    std::string _rowTemplate = "Prefabs/UIElements/CurrenciesContainerRow";
    std::vector<Ref<CurrenciesContainerRow>> _rowInstances;
};
