/*
 * Shows the player's loyalty level and progress in the store, and opens an info popup from a
 * button. While enabled, the panel listens to the loyalty manager and redraws itself completely at
 * each change of progress.
 */
#include "game/UIElements/LoyaltySystem/LoyaltySystemStoreView.h"

#include "engine/Ui/Label.h"
#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/LoyaltySystem/LoyaltySystemManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/LiveOps/LoyaltySystemInfoPopup.h"

REGISTER_COMPONENT(LoyaltySystemStoreView)

void LoyaltySystemStoreView::OnCreate() {
    _infoButton->OnClick.Add(this, &LoyaltySystemStoreView::ShowInfoPopup);
}

void LoyaltySystemStoreView::OnEnable() {
    const auto loyalty = Game::LoyaltySystemManager();
    // Without a ready manager the panel hides itself before subscribing. It doesn't wait for the
    // manager, so something else has to activate it again.
    if (!loyalty || !loyalty->IsInitialized()) return GetObject().SetActive(false);
    loyalty->OnLoyaltyProgressChanged.Add(this, &LoyaltySystemStoreView::UpdateProgressView);
    UpdateProgressView();
}

void LoyaltySystemStoreView::OnDisable() {
    // The manager may be gone by the time the panel is disabled.
    if (Game::LoyaltySystemManager()) Game::LoyaltySystemManager()->OnLoyaltyProgressChanged.RemoveAllOf(this);
}

void LoyaltySystemStoreView::UpdateProgressView() {
    const LoyaltySystemManager& loyalty = *Game::LoyaltySystemManager();
    // Index 2 is shown as level 3, with 4 as the next one.
    const int level = loyalty.LoyaltyLevelIndex() + 1;
    _currentLevelText->SetText(Localize("trust_lvl", {{"num", level}}));
    const bool isNext = loyalty.IsNextLevelAvailable();
    _nextLevelText->GetObject().SetActive(isNext);
    _progressText->GetObject().SetActive(isNext);
    _completedText->SetActive(!isNext);
    // On the last level there is no next requirement to read, so the bar is simply full.
    if (!isNext) return _progressSlider->SetValue(1);
    const int gems = loyalty.GemsInCurrentLevelReceived(), required = loyalty.GemsToNextLevelRequired();
    _nextLevelText->SetText(std::to_string(level + 1));
    _progressText->SetText(Amounts::Write(gems) + " / " + Amounts::Write(required));
    // With 30 of 120 gems the bar is at 0.25. The lower bound of 1 prevents a division by zero.
    _progressSlider->SetValue(static_cast<float>(gems) / static_cast<float>(std::max(1, required)));
}

void LoyaltySystemStoreView::ShowInfoPopup() {
    Game::ScreenManager()->CreateScreen<LoyaltySystemInfoPopup>();
}
