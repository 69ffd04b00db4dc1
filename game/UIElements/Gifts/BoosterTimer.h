#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

/// The bolt in a chat while a booster runs. A tap unfolds the time that is left; the very first time it unfolds by
/// itself.
///
///     <Include path="Prefabs/UIElements/BoosterTimer"/>
class BoosterTimer : public Component {
    COMPONENT(BoosterTimer, Component, _counterText, _button)

public:
    void BoosterIconOnClick();
    void Show();
    void Hide();
    void HideIfNotHidden();

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnStart() override;

private:
    Routine RefreshText();
    void FollowBooster();

    Ref<Label> _counterText;
    Ref<Button> _button;  ///< everything that is seen

    bool _isHidden = true;
    RoutineRef _refresh;
};
