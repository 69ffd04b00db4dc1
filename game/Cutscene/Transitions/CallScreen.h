#pragma once

#include "game/Cutscene/Transitions/BaseCutsceneTransitionScreen.h"

/// The transition before a date, shown while its pictures load. The rings around the character's face pulse.
class CallScreen : public BaseCutsceneTransitionScreen {
    COMPONENT(CallScreen, BaseCutsceneTransitionScreen, _rings)

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    Ref<Object> _rings;

    TweenRef _breath;
};
