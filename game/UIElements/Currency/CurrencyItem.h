#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Currencies/Reward.h"

class ScaleAnimation;

/// A currency's picture and an amount. With nothing to show it switches itself off.
///
///     <Include name="Prize" path="Prefabs/UIElements/CurrencyItem"/>      in a line; CurrencyTile is the large one
class CurrencyItem : public Component {
    COMPONENT(CurrencyItem, Component, _currencyImage, _currencyValueText, _currencyNameText, _boosterUnits,
              _rewardScaleAnimation, _duration)

public:
    /// An icon that isn't active is pale. It counts up only where its template has an animation.
    void SetReward(Reward reward, bool isActiveIcon = true, bool isAnimate = false,
                   BoosterUnits boosterUnits = BoosterUnits::Minutes);
    void SetReward(Reward reward, SpriteRef customIcon, bool isAnimate = false,
                   BoosterUnits boosterUnits = BoosterUnits::Minutes);
    /// Only of the same currency.
    void AddReward(Reward reward, bool isAnimate = false);
    Reward GetReward() const { return _reward; }
    /// Shows it without remembering it.
    void SetCurrency(CurrencyType currency, int amount, bool isActiveIcon = true);
    void SetIcon(Reward reward, bool isActiveIcon = true);

private:
    bool SwitchFor(Reward reward);
    void ShowAmount(Reward reward, bool isAnimate);
    void Write(Reward reward);

    Ref<Image> _currencyImage;
    Ref<Label> _currencyValueText;
    Ref<Label> _currencyNameText;  ///< may be missing
    BoosterUnits _boosterUnits = BoosterUnits::Minutes;
    Ref<ScaleAnimation> _rewardScaleAnimation;
    float _duration = 0.6f;

    Reward _reward;
    int _shownAmount = 0;
    TweenRef _counting;
};
