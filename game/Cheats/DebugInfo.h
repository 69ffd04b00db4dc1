#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/Toggle.h"

/// Shows facts about the build, the characters and the player.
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
    std::string _sexTag;  ///< the gender that is counted; "" for all
};
