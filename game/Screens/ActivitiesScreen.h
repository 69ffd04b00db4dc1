#pragma once

#include "engine/Ui/Button.h"
#include "game/Screens/BaseScreen.h"
#include "game/Tabs/BaseTab.h"
#include "game/UI/TabBar/TabBarController.h"

/// The tabs of the level games, the quests of the day and the achievements. The last two have badges with the number of
/// rewards to claim.
class ActivitiesScreen : public BaseScreen {
    COMPONENT(ActivitiesScreen, BaseScreen, _closeButton, _tabBarController, _miniGamesTabToggleData,
              _questsTabToggleData, _achievementsTabToggleData, _miniGamesTab, _dailyQuestsTab, _achievementsTab)

public:
    static constexpr const char* LogChannel = "ActivitiesScreen";

    void OpenMiniGames();
    void OpenQuests() { OpenTargetTabToggle(*_questsTabToggle); }
    void OpenAchievements() { OpenTargetTabToggle(*_achievemenetsTabToggle); }

    void CloseScreen() override;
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
    TabToggleData _miniGamesTabToggleData;
    TabToggleData _questsTabToggleData;
    TabToggleData _achievementsTabToggleData;
    Ref<BaseTab> _miniGamesTab;
    Ref<BaseTab> _dailyQuestsTab;
    Ref<BaseTab> _achievementsTab;
    Ref<TabToggle> _miniGamesTabToggle;  ///< null while there is no level game
    Ref<TabToggle> _questsTabToggle;
    Ref<TabToggle> _achievemenetsTabToggle;
};
