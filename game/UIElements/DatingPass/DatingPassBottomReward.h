#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Button.h"
#include "game/Managers/DatingPass/DatingPassManager.h"

class Label;
class LoadableIcon;

/// A panel at the bottom of the screen that points to the next highlighted reward further down. A tap scrolls to it.
class DatingPassBottomReward : public Component {
    COMPONENT(DatingPassBottomReward, Component, _pixelsVisibleInSafeArea, _animationTime, _text, _button, _face,
              _picture)

public:
    Event<int> OnRewardIndexSelected;

    void Show(DatingPassManager::PassType passType, int rewardIndex);
    void Hide();
    float ShownHeight() const { return _pixelsVisibleInSafeArea; }

protected:
    void OnCreate() override;

private:
    void MoveTo(float y);

    float _pixelsVisibleInSafeArea = 200;
    double _animationTime = 0.2;
    Ref<Label> _text;
    Ref<Button> _button;
    Ref<LoadableIcon> _face;
    Ref<Object> _picture;  ///< of gems

    int _rewardIndex = 0;
    TweenRef _move;
};
