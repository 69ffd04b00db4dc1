#pragma once

#include "game/Managers/Gifts/BonusType.h"
#include "game/Tabs/StoreTab/StoreItem.h"

class CurrencyItem;
class TextLocalizer;

/// Turns the tile on its object into the gift of the day or of the night: ready, waiting for its hours, or collected.
class StoreDailyRewardItem : public Component {
    COMPONENT(StoreDailyRewardItem, Component, _gemsAmount, _vipGradientColor, _vipIcon, _infoButton, _iconName,
              _iconNameVip, _collectButton, _bonusType, _collectedLabel, _collectTimeBlock, _dayTextLocalizer,
              _collectTime)

protected:
    void OnStart() override;

private:
    void Refresh();
    void RefreshInfo();
    void Collect();

    Ref<CurrencyItem> _gemsAmount;
    Color _vipGradientColor{0.62f, 0.49f, 0.22f, 1};
    Ref<Object> _vipIcon;
    Ref<Object> _infoButton;
    std::string _iconName = "DailyReward";
    std::string _iconNameVip = "DailyRewardVIP";
    Ref<Object> _collectButton;
    BonusType _bonusType = BonusType::Daily;
    Ref<Object> _collectedLabel;
    Ref<Object> _collectTimeBlock;
    Ref<TextLocalizer> _dayTextLocalizer;
    Ref<Label> _collectTime;
};
