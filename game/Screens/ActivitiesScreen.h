#pragma once

#include "engine/Ui/Button.h"
#include "game/Screens/BaseScreen.h"
#include "game/Tabs/BaseTab.h"
#include "game/UI/TabBar/TabBarController.h"

/// The quests of the day and the achievements, each with the number of what can be claimed there. The mini games will
/// have their page here too.
class ActivitiesScreen : public BaseScreen {
    COMPONENT(ActivitiesScreen, BaseScreen, _closeButton, _tabBarController, _questsTabToggleData,
              _achievementsTabToggleData, _dailyQuestsTab, _achievementsTab)

public:
    void OpenQuests() { OpenTargetTabToggle(*_questsTabToggle); }
    void OpenAchievements() { OpenTargetTabToggle(*_achievemenetsTabToggle); }

    void OnScreenFocusEnter() override;
    void OnScreenFocusLeave() override;

protected:
    void OnCreate() override;

private:
    void CreateToggles();
    void CreateBadges();
    void OpenTargetTabToggle(TabToggle& toggle);
    void HandleTabs();

    Ref<Button> _closeButton;
    Ref<TabBarController> _tabBarController;
    TabToggleData _questsTabToggleData;
    TabToggleData _achievementsTabToggleData;
    Ref<BaseTab> _dailyQuestsTab;
    Ref<BaseTab> _achievementsTab;
    Ref<TabToggle> _questsTabToggle;
    Ref<TabToggle> _achievemenetsTabToggle;
};
