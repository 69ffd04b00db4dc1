/*
 * Declares a small label component that tells which build is running.
 */
#pragma once

#include "engine/Ui/Label.h"

/// "1.0.0 #42"
class ApplicationVersion : public Component {
    COMPONENT(ApplicationVersion, Component, _text)

protected:
    void OnStart() override;

private:
    Ref<Label> _text;
};
