#pragma once

#include "engine/Ui/Layout.h"

/// Fills its parent, which fills the screen, except what the phone keeps for its camera, clock and home bar.
class SafeArea : public Component, public LayoutWorker {
    COMPONENT(SafeArea, Component, _top, _bottom)

public:
    void Arrange() override;

protected:
    void OnEnable() override { Layout::MarkAlone(GetObject()); }

private:
    bool _top = true;
    bool _bottom = true;
};
