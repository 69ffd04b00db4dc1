#pragma once

#include "engine/Core/Ref.h"

/// The wheel of fortune, as the store knows it. It isn't built yet: `Game::WheelOfFortuneManager()` is empty, and the
/// store leaves its tile out.
class WheelOfFortuneManager : public Referable {
public:
    virtual bool IsEnabled() const = 0;
    /// In place of one that is open already.
    virtual void OpenScreen() = 0;
};
