/*
 * Fills the popup from the manager once, in OnStart, and closes it from its button.
 */
#include "game/PopUps/MiniGames/LuckyHandBonusInfoPopup.h"

#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/LuckyHand/LuckyHandManager.h"
#include "game/UIElements/Currency/RewardsContainer.h"

REGISTER_COMPONENT(LuckyHandBonusInfoPopup)

void LuckyHandBonusInfoPopup::OnCreate() {
    Super::OnCreate();
    _okButton->OnClick.Add(this, &LuckyHandBonusInfoPopup::CloseScreen);
}

void LuckyHandBonusInfoPopup::OnStart() {
    const LuckyHandManager& manager = *Game::LuckyHandManager();
    // The boxes' rewards come as one list, in which a reward may repeat; AddIfNotPresent keeps the
    // container from showing it twice.
    for (const Reward& reward : manager.GetAllBoxRewards())
        _rewardContainer->AddIfNotPresent(reward);
    _text->SetText(Localize("luckyhand_boxes_text", {{"num", std::to_string(manager.LootBoxesCount())}}));
    Super::OnStart();
}
