#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Toggle.h"
#include "game/Managers/DatingPass/DatingPassManager.h"
#include "game/Screens/BaseScreen.h"
#include "game/UIElements/CounterBadge.h"

class DatingPassScreenTab;

/// The screen of the dating passes, with a tab for each.
class DatingPassScreen : public BaseScreen {
    COMPONENT(DatingPassScreen, BaseScreen, _closeButton, _crushPassTabToggle, _lovePassTabToggle, _crushPassTab,
              _lovePassTab, _crushPassBadge, _lovePassBadge)

public:
    /// Opens the tab of a pass and scrolls to a level.
    void OpenTab(DatingPassManager::PassType passType, int rewardIndex);

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    static void CountRewards(CounterBadge& badge, DatingPassManager::PassType passType);

    Ref<Button> _closeButton;
    Ref<Toggle> _crushPassTabToggle;
    Ref<Toggle> _lovePassTabToggle;
    Ref<DatingPassScreenTab> _crushPassTab;
    Ref<DatingPassScreenTab> _lovePassTab;
    Ref<CounterBadge> _crushPassBadge;  ///< the number of rewards that can be claimed
    Ref<CounterBadge> _lovePassBadge;
};
