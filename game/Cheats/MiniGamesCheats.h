#pragma once

#include "engine/Ui/Button.h"
#include "game/Cheats/LiveText.h"

/// Shows the progress of today's mini games, and opens the lucky drum without its usual pause.
class MiniGamesCheats : public LiveText {
    COMPONENT(MiniGamesCheats, LiveText, _luckyChance)

protected:
    void OnCreate() override;
    std::string Describe() const override;

private:
    Ref<Button> _luckyChance;
};
