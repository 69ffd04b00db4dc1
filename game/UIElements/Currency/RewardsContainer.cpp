/*
 * Keeps one item for each currency and spreads the items over rows. A reward of a known currency
 * raises the amount of its item; a new currency gets an item in the row that `ChooseRow` picks
 * from the current count. `_rewards` is both the lookup and the list of what `ClearRewards`
 * destroys.
 */
#include "game/UIElements/Currency/RewardsContainer.h"

#include "engine/Scene/Template.h"
#include "game/Currencies/Amounts.h"

REGISTER_COMPONENT(RewardsContainer)

Object& RewardsContainer::ChooseRow() const {
    if (_rows.empty()) return GetObject();
    const std::size_t count = _rewards.size();
    // With two rows and a limit of 3, items 0 to 2 go to the first row and 3 to 5 to the second;
    // then item 6 goes to the first and 7 to the second. A limit of 0 never reaches the division.
    return *_rows[count < _rowLimit * _rows.size() ? count / _rowLimit : count % _rows.size()];
}

void RewardsContainer::AddRewardToView(Reward reward, bool isAnimate) {
    // A second item of the same currency would replace the first one in `_rewards` and never be removed.
    if (const auto found = _rewards.find(reward.currency); found != _rewards.end())
        return found->second->AddReward(reward, isAnimate);

    Object& row = ChooseRow();
    // An earlier pass may have switched the row off while it was empty.
    row.SetActive(true);
    auto& item = Template::Create<CurrencyItem>(_itemTemplate, &row);
    item.SetReward(reward, true, isAnimate, BoosterUnits::Hours);
    _rewards[reward.currency] = &item;
    if (_disableEmptyRows)
        for (const auto& one : _rows)
            one->SetActive(one->ChildCount() > 0);
    if (_controlScrollViewHeight) RefreshScrollViewHeight();
}

void RewardsContainer::AddIfNotPresent(Reward reward, bool isAnimate) {
    AddRewardToView(reward, isAnimate);
}

void RewardsContainer::MultiplyRewards(int multiplier) {
    if (multiplier <= 0) return;
    // `AddReward` adds to what is there, so only the missing multiples are passed: 20 times 3 adds
    // 40.
    for (const auto& [currency, item] : _rewards)
        item->AddReward({currency, Amounts::Clamp(std::int64_t{multiplier - 1} * item->GetReward().amount)}, true);
}

void RewardsContainer::ClearRewards() {
    // The map is emptied before the items are destroyed, so it never refers to a destroyed one.
    for (const auto& [currency, item] : std::exchange(_rewards, {}))
        item->GetObject().Destroy();
}

void RewardsContainer::RefreshScrollViewHeight() {
    // The content's size must include the new item before it is copied to the view.
    Layout::RebuildNow(*_contentTransform);
    const Placement& content = _contentTransform->Place();
    Placement& view = _scrollViewHeightTransform->Place();
    if (view.SizeDelta() == content.SizeDelta()) return;
    view.SetAnchors(content.AnchorMin(), content.AnchorMax());
    view.SetPivot(content.Pivot());
    view.SetPosition(content.Position());
    view.SetHeight(content.Size().Y);
}
