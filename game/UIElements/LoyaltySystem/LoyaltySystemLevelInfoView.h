#pragma once

#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Label.h"

struct LoyaltySystemLevel;

/// One level of trust with its bonuses.
class LoyaltySystemLevelInfoView : public Component {
    COMPONENT(LoyaltySystemLevelInfoView, Component, _selectObject, _bonusSection, _ticketsSection, _lockClosedImage,
              _lockOpenImage, _levelText, _noBonusesText, _gemsDiscountText, _ticketsDiscountText)

public:
    /// `index` is this level and `current` the player's; both start at 0.
    void UpdateView(int index, int current, const LoyaltySystemLevel& level);

private:
    Ref<Object> _selectObject;
    Ref<Object> _bonusSection;
    Ref<Object> _ticketsSection;
    Ref<Object> _lockClosedImage;
    Ref<Object> _lockOpenImage;
    Ref<Label> _levelText;
    Ref<Object> _noBonusesText;
    Ref<Label> _gemsDiscountText;
    Ref<Label> _ticketsDiscountText;
};
