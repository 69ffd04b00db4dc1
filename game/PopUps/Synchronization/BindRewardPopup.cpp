/*
 * Fills in the parts that both reward popups share.
 */
#include "game/PopUps/Synchronization/BindRewardPopup.h"

#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Player/Player.h"
#include "game/Synchronization/BindRewardManager.h"

REGISTER_COMPONENT(BindRewardPopup)

void BindRewardPopup::OnStart() {
    Super::OnStart();
    _gemsReward->SetText(Amounts::Write(Game::BindRewardManager()->GetRewardAmount()));
    // Only a preference for exactly Male shows the man; Everyone gets the woman too.
    const bool meetsMen = Game::Player()->PreferredGender() == Gender::Male;
    _mascotMan->SetActive(meetsMen);
    _mascotWoman->SetActive(!meetsMen);
}
