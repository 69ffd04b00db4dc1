#pragma once

#include "engine/Ui/Button.h"
#include "game/Cheats/LiveText.h"

/// How far today's little games are; and the lucky drum, which else comes by itself, with pauses.
class MiniGamesCheats : public LiveText {
    COMPONENT(MiniGamesCheats, LiveText, _luckyChance)

protected:
    void OnCreate() override;
    std::string Describe() const override;

private:
    Ref<Button> _luckyChance;
};
