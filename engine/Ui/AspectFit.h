#pragma once

#include "engine/Ui/Layout.h"

/// Keeps the shape of its object in the middle of the parent: as large as fits into it, or as covers it.
class AspectFit : public Component, public LayoutWorker {
    COMPONENT(AspectFit, Component, _ratio, _covers)

public:
    /// Width divided by height.
    float Ratio() const { return _ratio; }
    void Arrange() override;

protected:
    void OnEnable() override { Layout::MarkAlone(GetObject()); }
    void OnSizeChanged() override { Layout::MarkAlone(GetObject()); }

private:
    float _ratio = 1;
    bool _covers = false;
};
