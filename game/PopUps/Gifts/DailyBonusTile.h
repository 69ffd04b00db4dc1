#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"
#include "game/Managers/Gifts/BonusType.h"

/// The tile of the daily or the night gift: it can be claimed, waits for its hours, or was claimed today.
class DailyBonusTile : public Component {
    COMPONENT(DailyBonusTile, Component, _bonusType, _gemsText, _picture, _vipIcon, _collectButton, _collectTime,
              _tomorrow)

public:
    void Refresh();

protected:
    void OnStart() override;

private:
    void Collect();

    BonusType _bonusType = BonusType::Daily;
    Ref<Label> _gemsText;
    Ref<Object> _picture;
    Ref<Object> _vipIcon;
    Ref<Button> _collectButton;
    Ref<Label> _collectTime;
    Ref<Object> _tomorrow;
};
