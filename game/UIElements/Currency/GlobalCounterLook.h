#pragma once

#include "engine/Scene/Object.h"

class ScreenManager;

/// Says of its screen that it is dark.
class NightGround : public Component {
    COMPONENT(NightGround, Component)
};

/// A global counter stands above all pages, and is dressed for the one that is seen: white by day, glass by night.
class GlobalCounterLook : public Component {
    COMPONENT(GlobalCounterLook, Component)

public:
    void Follow(ScreenManager& screens);

private:
    void Dress(bool isNight);
};
