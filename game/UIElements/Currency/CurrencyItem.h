#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Currencies/Reward.h"

class ScaleAnimation;

/// The icon and the amount of a reward. It is inactive when the amount is 0.
///
///     <Include name="Prize" path="Prefabs/UIElements/CurrencyItem"/>      in a line; CurrencyTile is the large one
class CurrencyItem : public Component {
    COMPONENT(CurrencyItem, Component, _currencyImage, _currencyValueText, _currencyNameText, _boosterUnits,
              _rewardScaleAnimation, _duration)

public:
    /// With `isActiveIcon` false the icon is pale. `isAnimate` counts up, if the template has an animation for it.
    void SetReward(Reward reward, bool isActiveIcon = true, bool isAnimate = false,
                   BoosterUnits boosterUnits = BoosterUnits::Minutes);
    void SetReward(Reward reward, SpriteRef customIcon, bool isAnimate = false,
                   BoosterUnits boosterUnits = BoosterUnits::Minutes);
    /// Ignored for another currency.
    void AddReward(Reward reward, bool isAnimate = false);
    Reward GetReward() const { return _reward; }
    /// Shows an amount without changing the stored reward.
    void SetCurrency(CurrencyType currency, int amount, bool isActiveIcon = true);
    void SetIcon(Reward reward, bool isActiveIcon = true);

private:
    bool SwitchFor(Reward reward);
    void ShowAmount(Reward reward, bool isAnimate);
    void Write(Reward reward);

    Ref<Image> _currencyImage;
    Ref<Label> _currencyValueText;
    Ref<Label> _currencyNameText;  ///< some templates have none
    BoosterUnits _boosterUnits = BoosterUnits::Minutes;
    Ref<ScaleAnimation> _rewardScaleAnimation;
    float _duration = 0.6f;

    Reward _reward;
    int _shownAmount = 0;
    TweenRef _counting;
};
