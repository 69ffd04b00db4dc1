#pragma once

#include "game/UIElements/Currency/CurrencyItem.h"

#include <map>

/// Winnings that pile up: one item for each currency, in the rows of its template. Boosters are hours here.
class RewardsContainer : public Component {
    COMPONENT(RewardsContainer, Component, _itemTemplate, _rows, _rowLimit, _disableEmptyRows, _controlScrollViewHeight,
              _scrollViewHeightTransform, _contentTransform)

public:
    void AddRewardToView(Reward reward, bool isAnimate = false);
    /// Joins the item of its currency, where there is one.
    void AddIfNotPresent(Reward reward, bool isAnimate = false);
    void MultiplyRewards(int multiplier);
    void ClearRewards();

private:
    Object& ChooseRow() const;
    void RefreshScrollViewHeight();

    std::string _itemTemplate = "Prefabs/UIElements/CurrencyItem";
    std::vector<Ref<Object>> _rows;
    std::size_t _rowLimit = 3;  ///< when all rows have that many, they take turns
    bool _disableEmptyRows = true;
    bool _controlScrollViewHeight = false;
    Ref<Object> _scrollViewHeightTransform;
    Ref<Object> _contentTransform;

    std::map<CurrencyType, Ref<CurrencyItem>> _rewards;
};
