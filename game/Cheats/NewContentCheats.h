#pragma once

#include "engine/Ui/Button.h"
#include "game/Cheats/LiveText.h"

/// Saves the list of new content, and shows its popup again.
class NewContentCheats : public LiveText {
    COMPONENT(NewContentCheats, LiveText, _keep, _showAgain)

protected:
    void OnCreate() override;
    std::string Describe() const override;

private:
    Ref<Button> _keep;
    Ref<Button> _showAgain;
};
