#pragma once

#include "engine/Core/Ref.h"

/// Tells the social network that the game has been started.
class FacebookController : public Referable {
public:
    void InitOnStart();
};
