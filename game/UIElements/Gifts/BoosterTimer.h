#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

/// The booster's icon in a chat and on a person's page while a booster runs. A tap shows or hides the time left. The
/// first chat with a booster shows it by itself.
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
    Ref<Button> _button;  ///< contains all visible parts

    bool _isHidden = true;
    RoutineRef _refresh;
};
