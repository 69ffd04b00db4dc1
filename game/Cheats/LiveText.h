#pragma once

#include "engine/Ui/Label.h"

/// A menu whose text is updated every second while it is visible.
class LiveText : public Component {
    COMPONENT(LiveText, Component, _text)

protected:
    void OnEnable() override { Run(Refresh()); }
    virtual std::string Describe() const { return ""; }

private:
    Routine Refresh();

    Ref<Label> _text;
};
