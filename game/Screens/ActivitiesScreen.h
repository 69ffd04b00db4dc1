#pragma once

#include "engine/Ui/Button.h"
#include "game/Screens/BaseScreen.h"

/// The place of games, quests and achievements, which are still to be built: it says so.
class ActivitiesScreen : public BaseScreen {
    COMPONENT(ActivitiesScreen, BaseScreen, _backButton)

protected:
    void OnCreate() override { _backButton->OnClick.Add(this, &ActivitiesScreen::CloseScreen); }

private:
    Ref<Button> _backButton;
};
