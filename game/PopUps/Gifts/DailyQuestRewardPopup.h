#pragma once

#include "game/Screens/PopupScreen.h"

/// The day's quests are done, and their gift waits on the list.
class DailyQuestRewardPopup : public PopupScreen {
    COMPONENT(DailyQuestRewardPopup, PopupScreen, _goButton)

public:
    void GoToRewardList() { CloseScreen(); }

protected:
    void OnCreate() override;

private:
    Ref<Button> _goButton;
};
