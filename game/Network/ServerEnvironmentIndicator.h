#pragma once

#include "engine/Ui/Label.h"

class CanvasGroup;

/// Shows the name of the server environment. As every build uses the players' servers, it removes itself at once.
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
