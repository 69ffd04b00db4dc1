#pragma once

#include "engine/Ui/Label.h"

class CanvasGroup;

/// Names the servers on the screen. As every build talks to those for players, it removes itself when it starts.
class ServerEnvironmentIndicator : public Component {
    COMPONENT(ServerEnvironmentIndicator, Component, _label, _canvasGroup)

public:
    void UpdateText();

protected:
    void OnStart() override { GetObject().Destroy(); }

private:
    Ref<Label> _label;
    Ref<CanvasGroup> _canvasGroup;
};
