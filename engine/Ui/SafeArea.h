#pragma once

#include "engine/Ui/Layout.h"

/// Fills its parent, which fills the screen, without the parts for the phone's camera, clock and home bar.
class SafeArea : public Component, public LayoutWorker {
    COMPONENT(SafeArea, Component, _sides, _top, _bottom)

public:
    /// The margin that it leaves free now: left, bottom, right, top.
    Vec4 Margin() const;
    void Arrange() override;

protected:
    void OnEnable() override { Layout::MarkAlone(GetObject()); }

private:
    bool _sides = true;  ///< off: it reaches the edges there
    bool _top = true;
    bool _bottom = true;
};
