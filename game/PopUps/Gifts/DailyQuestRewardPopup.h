#pragma once

#include "game/Screens/PopupScreen.h"

/// Tells that all quests of the day are completed and the final reward can be claimed.
class DailyQuestRewardPopup : public PopupScreen {
    COMPONENT(DailyQuestRewardPopup, PopupScreen, _goButton)

public:
    void GoToRewardList() { CloseScreen(); }

protected:
    void OnCreate() override;

private:
    Ref<Button> _goButton;
};
