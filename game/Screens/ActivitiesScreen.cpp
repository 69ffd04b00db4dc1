/*
 * Switches between three pages by means of toggles in a tab bar. The toggles exist only after the
 * tab bar's OnReady has led to CreateToggles, so opening the quests or achievements needs that
 * first. The Open methods change only the toggles, and HandleTabs then copies each toggle's state
 * to its page. Losing the screen focus takes the focus from the pages, and regaining it runs
 * HandleTabs again.
 */
#include "game/Screens/ActivitiesScreen.h"

#include "game/AchievementsSystem/AchievementsManager.h"
#include "game/Ads/TicketsForAdManager.h"
#include "game/Managers/ScreenManager/ScreenIds.h"
#include "game/MiniGames/MiniGamesManager.h"
#include "game/Quests/QuestsManager.h"
#include "game/UIElements/CounterBadge.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(ActivitiesScreen)

void ActivitiesScreen::OnCreate() {
    Super::OnCreate();
    _closeButton->OnClick.Add(this, &ActivitiesScreen::CloseScreen);
    _tabBarController->OnReady.Add(this, &ActivitiesScreen::CreateToggles);
}

void ActivitiesScreen::CloseScreen() {
    if (HasLeft()) return;
    // Read before the base class closes the screen, so that the offer depends on the tab the
    // player was leaving.
    const bool wasPlaying = _miniGamesTabToggle && _miniGamesTabToggle->Toggle().IsOn();
    Super::CloseScreen();
    if (wasPlaying) TicketsForAdManager::OfferOnExit(ScreenIds::ActivitiesScreen);
}

void ActivitiesScreen::CreateToggles() {
    const auto handleTabs = [this] { HandleTabs(); };
    const bool hasGames = Game::MiniGamesManager()->IsMiniGamesAvailable();
    // Without games the toggle stays null. HandleTabs then keeps that page hidden, and the quests
    // become the first tab.
    if (hasGames)
        _miniGamesTabToggle = &_tabBarController->CreateItem(_miniGamesTabToggleData, false, true, handleTabs);
    _questsTabToggle = &_tabBarController->CreateItem(_questsTabToggleData, false, true, handleTabs);
    _achievemenetsTabToggle = &_tabBarController->CreateItem(_achievementsTabToggleData, false, true, handleTabs);
    CreateBadges();
    hasGames ? OpenMiniGames() : OpenQuests();
}

void ActivitiesScreen::CreateBadges() {
    CounterBadge& quests = *_questsTabToggle->GetBadge<CounterBadge>();
    quests.TextUpdater = [] { return std::to_string(Game::QuestsManager()->CountCompletedNotClaimedQuests()); };
    // The count is computed by TextUpdater, and the event only tells when it may have changed.
    // Achievements need two subscriptions, because both completing and claiming change their
    // count.
    quests.Subscribe(Game::QuestsManager()->OnNumOfCompletedQuestsChanged);

    CounterBadge& achievements = *_achievemenetsTabToggle->GetBadge<CounterBadge>();
    achievements.TextUpdater = [] {
        return std::to_string(Game::AchievementsManager()->GetCompletedNotClaimedAchievementsCount());
    };
    achievements.Subscribe(Game::AchievementsManager()->OnAchievementCompleted);
    achievements.Subscribe(Game::AchievementsManager()->OnAchievementClaimed);
}

void ActivitiesScreen::OpenMiniGames() {
    if (_miniGamesTabToggle) return OpenTargetTabToggle(*_miniGamesTabToggle);
    Tirvo::LogError("Mini games is unavailable! Can't open mini games.", LogChannel);
}

void ActivitiesScreen::OpenTargetTabToggle(TabToggle& toggle) {
    // The others go off first, so that two tabs are never on together during the switch.
    for (const Ref<TabToggle>& other : _tabBarController->TabInstances())
        if (other != &toggle) other->SetActiveState(false, false);
    toggle.SetActiveState(true, false);
}

void ActivitiesScreen::HandleTabs() {
    const auto follow = [](BaseTab& tab, const Ref<TabToggle>& toggle) {
        // A missing toggle counts as off. Before CreateToggles has run, this hides all three
        // pages.
        const bool isOn = toggle && toggle->Toggle().IsOn();
        tab.GetObject().SetActive(isOn);
        tab.SetFocus(isOn);
    };
    follow(*_miniGamesTab, _miniGamesTabToggle);
    follow(*_dailyQuestsTab, _questsTabToggle);
    follow(*_achievementsTab, _achievemenetsTabToggle);
}

void ActivitiesScreen::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    HandleTabs();
}

void ActivitiesScreen::OnScreenFocusLeave() {
    Super::OnScreenFocusLeave();
    _miniGamesTab->SetFocus(false);
    _dailyQuestsTab->SetFocus(false);
    _achievementsTab->SetFocus(false);
}
