#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/Toggle.h"

/// What this build is, whom it knows, and what it thinks of the player.
class DebugInfo : public Component {
    COMPONENT(DebugInfo, Component, _text, _everyoneToggle, _maleToggle, _femaleToggle)

protected:
    void OnCreate() override;
    void OnEnable() override { Show(); }

private:
    void Show();

    Ref<Label> _text;
    Ref<Toggle> _everyoneToggle;
    Ref<Toggle> _maleToggle;
    Ref<Toggle> _femaleToggle;
    std::string _sexTag;  ///< only they are counted; "" for everybody
};
