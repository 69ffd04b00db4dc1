#pragma once

#include "engine/Scene/Object.h"

class ScreenManager;

/// Marks a screen with a dark background.
class NightGround : public Component {
    COMPONENT(NightGround, Component, _counterColor)

public:
    const std::string& CounterColor() const { return _counterColor; }

private:
    std::string _counterColor = "Glass";  ///< of a global counter's plate
};

/// Adapts a global counter to the screen below it: white on a light background, like glass on a dark one.
class GlobalCounterLook : public Component {
    COMPONENT(GlobalCounterLook, Component)

public:
    void Follow(ScreenManager& screens);

private:
    void Dress(const NightGround* night);
};
