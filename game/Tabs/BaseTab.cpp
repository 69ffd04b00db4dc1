/*
 * Turns focus changes of a page into its enter and leave hooks, and reports each entry to
 * analytics.
 */
#include "game/Tabs/BaseTab.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"

REGISTER_COMPONENT(BaseTab)

void BaseTab::SetFocus(bool hasFocus) {
    hasFocus ? GoToFocusEnter() : OnTabFocusLeave();
}

void BaseTab::GoToFocusEnter() {
    // OnStart and SetFocus may both enter; the second call is ignored until OnTabFocusLeave clears
    // the flag.
    if (_isActive) return;
    OnTabFocusEnter();
    _isActive = true;
}

void BaseTab::LeaveTab() {
    OnTabFocusLeave();
    BeforeDestroy();
    GetObject().Destroy();
}

void BaseTab::OnTabFocusEnter() {
    Game::AnalyticsController()->SendEvent("tab_focus_enter", "tab_name", std::string(GetClass().Name));
}
