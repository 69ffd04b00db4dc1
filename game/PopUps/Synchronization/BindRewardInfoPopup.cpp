/*
 * Leads to the account page or lets the player put it off; the popup counts as seen as soon as it
 * starts.
 */
#include "game/PopUps/Synchronization/BindRewardInfoPopup.h"

#include "game/Game.h"
#include "game/Synchronization/BindRewardManager.h"
#include "game/Tabs/ProfileTab/ProfileTab.h"

REGISTER_COMPONENT(BindRewardInfoPopup)

void BindRewardInfoPopup::OnStart() {
    Super::OnStart();
    _linkAccountButton->OnClick.Add(this, &BindRewardInfoPopup::OpenProfileTab);
    _remindLaterButton->OnClick.Add(this, &BindRewardInfoPopup::CloseScreen);
    Game::BindRewardManager()->SetInfoPopupSeen();
}

void BindRewardInfoPopup::OpenProfileTab() {
    if (ProfileTab* tab = ProfileTab::GoTo()) tab->OpenSynchronizationScreen();
    // Closes even when there is no profile tab.
    CloseScreen();
}
