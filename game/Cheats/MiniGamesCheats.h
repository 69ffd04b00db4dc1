#pragma once

#include "game/Cheats/LiveText.h"

/// How far today's little games are.
class MiniGamesCheats : public LiveText {
    COMPONENT(MiniGamesCheats, LiveText)

protected:
    std::string Describe() const override;
};
