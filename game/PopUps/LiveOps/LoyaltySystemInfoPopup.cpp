/*
 * Builds the list of loyalty levels when the popup is created, one row per level in the manager's
 * order.
 */
#include "game/PopUps/LiveOps/LoyaltySystemInfoPopup.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/LoyaltySystem/LoyaltySystemManager.h"
#include "game/UIElements/LoyaltySystem/LoyaltySystemLevelInfoView.h"

REGISTER_COMPONENT(LoyaltySystemInfoPopup)

void LoyaltySystemInfoPopup::OnCreate() {
    Super::OnCreate();
    _awesomeButton->OnClick.Add(this, &LoyaltySystemInfoPopup::CloseScreen);
    UpdateView();
}

// Rows are only added, so a second call would repeat the list. Indices start from zero, like the
// first row's.
void LoyaltySystemInfoPopup::UpdateView() {
    const LoyaltySystemManager& loyalty = *Game::LoyaltySystemManager();
    for (int index = 0; const LoyaltySystemLevel& level : loyalty.Levels())
        Template::Create<LoyaltySystemLevelInfoView>(_originalRow, _levelsParrent.Get())
            .UpdateView(index++, loyalty.LoyaltyLevelIndex(), level);
}
