#pragma once

#include "engine/Ui/Layout.h"

/// Keeps the shape of its object in the middle of the parent: as large as fits into it, or as covers it.
class AspectFit : public Component, public LayoutWorker {
    COMPONENT(AspectFit, Component, _ratio, _covers)

public:
    void Arrange() override;

protected:
    void OnEnable() override { Layout::MarkAlone(GetObject()); }
    void OnSizeChanged() override { Layout::MarkAlone(GetObject()); }

private:
    float _ratio = 1;  ///< width divided by height
    bool _covers = false;
};
