/*
 * Gives the profile pages a late, single setup and sends every way of closing them through the
 * tab.
 */
#include "game/Tabs/ProfileTab/ProfileSelector.h"

#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Tabs/ProfileTab/ProfileTab.h"

REGISTER_COMPONENT(ProfileSelector)

void ProfileSelector::OnEnable() {
    // Only the first showing gets past this line, so the listeners are added once and Init runs
    // once.
    if (std::exchange(_isInitialized, true)) return;
    _backButton->OnClick.Add(this, &ProfileSelector::Close);
    Game::ScreenManager()->OnForceClosedScreensExceptMain.Add(this, &ProfileSelector::Close);
    Init();
}

void ProfileSelector::Close() {
    // SwitchSelectorState toggles, so without this check closing a hidden page would open it.
    if (GetObject().IsActive()) Tab().SwitchSelectorState(GetObject());
}

ProfileTab& ProfileSelector::Tab() const {
    return *Ref<ProfileTab>(FindAbove<ProfileTab>());
}
