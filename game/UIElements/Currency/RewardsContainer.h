#pragma once

#include "game/UIElements/Currency/CurrencyItem.h"

#include <map>

/// A list of rewards that grows, with one item for each currency. Booster amounts are hours.
class RewardsContainer : public Component {
    COMPONENT(RewardsContainer, Component, _itemTemplate, _rows, _rowLimit, _disableEmptyRows, _controlScrollViewHeight,
              _scrollViewHeightTransform, _contentTransform)

public:
    void AddRewardToView(Reward reward, bool isAnimate = false);
    /// Adds the reward to the item of its currency, or creates one.
    void AddIfNotPresent(Reward reward, bool isAnimate = false);
    void MultiplyRewards(int multiplier);
    void ClearRewards();

private:
    Object& ChooseRow() const;
    void RefreshScrollViewHeight();

    std::string _itemTemplate = "Prefabs/UIElements/CurrencyItem";
    std::vector<Ref<Object>> _rows;
    std::size_t _rowLimit = 3;  ///< once all rows have this many items, new ones are spread evenly
    bool _disableEmptyRows = true;
    bool _controlScrollViewHeight = false;
    Ref<Object> _scrollViewHeightTransform;
    Ref<Object> _contentTransform;

    std::map<CurrencyType, Ref<CurrencyItem>> _rewards;
};
