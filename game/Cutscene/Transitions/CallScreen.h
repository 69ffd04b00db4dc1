#pragma once

#include "game/Cutscene/Transitions/BaseCutsceneTransitionScreen.h"

/// Stands before a date while its pictures come. The rings around her face breathe.
class CallScreen : public BaseCutsceneTransitionScreen {
    COMPONENT(CallScreen, BaseCutsceneTransitionScreen, _rings)

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    Ref<Object> _rings;

    TweenRef _breath;
};
