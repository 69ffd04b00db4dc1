/*
 * Shows the gifts due at the start of a session, one after another. StartShowingQueue() calls the
 * functions in steps in turn, waits until an opened screen closes, and goes on while the main
 * screen is on top. A step checks its own condition at the moment it is called, so it sees what
 * the earlier steps have changed.
 */
#include "game/Managers/StartGameQueue/GiftGreetings.h"

#include "game/Extensions/ScreenExtensions.h"
#include "game/Game.h"
#include "game/Managers/DailyBonusConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RetentionBonusSettings.h"
#include "game/Managers/RewardController.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/BoosterExpiredPopup.h"
#include "game/PopUps/BoosterInfoPopup.h"
#include "game/PopUps/DailyBonusPopup.h"
#include "game/PopUps/RetentionBonusPopup.h"
#include "game/Screens/CharacterSelectionScreen/CharacterSelectionScreen.h"
#include "game/Screens/MainScreen.h"
#include "game/Screens/WelcomeBonusScreen.h"

// Each step gives the screen that it has opened, or null when nothing is due.

static BaseScreen* ShowWelcomeBonusIfNeed() {
    if (Game::Player()->WelcomeBonusCollected()) return nullptr;
    return Game::ScreenManager()->CreateScreen<WelcomeBonusScreen>();
}

static BaseScreen* ShowCharacterSelectionIfNeed() {
    if (!CharacterSelectionScreen::IsNeedToShow()) return nullptr;
    return Game::ScreenManager()->CreateScreen<CharacterSelectionScreen>();
}

static BaseScreen* ShowBoosterInfoPopupIfNeed() {
    // The optional is tested for presence, so even a value of 0 hours would open the popup.
    const std::optional<int> hours = Game::RewardController()->TryGrantVipDailyBooster();
    auto* popup = hours ? Game::ScreenManager()->CreateScreen<BoosterInfoPopup>() : nullptr;
    if (popup) popup->SetTime(*hours, false);
    return popup;
}

static BaseScreen* ShowRetentionBonusIfNeed() {
    // A null level means no popup, so the later check of popup covers the use of level too.
    const RetentionBonusData* level = Game::RewardController()->TakeRetentionLevel();
    auto* popup = level ? Game::ScreenManager()->CreateScreen<RetentionBonusPopup>() : nullptr;
    if (popup) popup->Fill(level->Gems, level->BoosterHours);
    return popup;
}

static BaseScreen* ShowDailyBonusPopupIfNeed() {
    const auto* config = Game::GameBalance()->DailyBonus();
    const RewardController& gifts = *Game::RewardController();
    // Once the welcome screen was shown, this popup is ruled out for the session; otherwise a
    // daily or a nightly reward alone is enough.
    if (!config || !config->shouldBeShownPopupAtStartup || WelcomeBonusScreen::WasShownInCurrentSession() ||
        !(gifts.IsDailyRewardReady() || gifts.IsNightyRewardReady()))
        return nullptr;
    return Game::ScreenManager()->CreateScreen<DailyBonusPopup>();
}

static BaseScreen* ShowBoosterExpiredIfNeed() {
    if (!Game::BoosterManager()->NeedShowBoosterExpiredOnStart()) return nullptr;
    return Game::BoosterManager()->TryShowExpiredPopup(BoosterManager::ExpiredPopupSourceInfo());
}

// The order here is the order of showing.
static constexpr BaseScreen* (*steps[])() = {ShowWelcomeBonusIfNeed,     ShowCharacterSelectionIfNeed,
                                             ShowBoosterInfoPopupIfNeed, ShowRetentionBonusIfNeed,
                                             ShowDailyBonusPopupIfNeed,  ShowBoosterExpiredIfNeed};

Task<> GiftGreetings::StartShowingQueue() {
    for (const auto step : steps) {
        // The first booster explains itself over the gift that brought it.
        for (BaseScreen* screen = step(); screen; screen = Game::ScreenManager()->FindScreen<BoosterInfoPopup>())
            co_await WaitForClose(*screen);
        // Who has gone elsewhere isn't called back.
        const BaseScreen* top = Game::ScreenManager()->GetTopScreen();
        // Tested after each step, even one that showed nothing: no top screen, or one other than
        // the main screen, ends the queue.
        if (!top || !top->GetClass().Is<MainScreen>()) break;
    }
    // Set after an early stop as well as after the last step.
    _isQueueEnded = true;
}
