/*
 * Keeps one tab object at a time and holds the highlight of the bar in step with `_currentState`.
 * The toggles are built once the bar reports that it is ready, and their callbacks are the same
 * methods that other code calls. ToProfile, ToSwipe and ToChats go through SetTopMenuState, which
 * drops the old tab before it creates the new one and tells the listeners of OnTabChanged both
 * times. The store and the activities leave `_currentState` alone, so RefreshTopMenu can put the
 * highlight back on the tab below them.
 */
#include "game/Screens/MainScreen.h"

#include "engine/Scene/Template.h"
#include "game/AchievementsSystem/AchievementsManager.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/Deck/NoMatchesYetPopup.h"
#include "game/Quests/QuestsManager.h"
#include "game/Screens/ActivitiesScreen.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/CharactersTab/CharactersTab.h"
#include "game/Tabs/ChatsTab/ChatsTab.h"
#include "game/Tabs/ProfileTab/ProfileTab.h"

REGISTER_COMPONENT(MainScreen)

static constexpr double FadeSeconds = 0.16;

void MainScreen::OnCreate() {
    Super::OnCreate();
    // RefreshTopMenu uses the toggles without a null check, and they exist only after
    // CreateToggles, so the bar has to be ready before the first switch of tabs.
    _tabBarController->OnReady.Add(this, &MainScreen::CreateToggles);
}

void MainScreen::CreateToggles() {
    TabBarController& bar = *_tabBarController;
    _profileToggle =
        &bar.CreateItem(_profileToggleData, false, true, [this] { ToProfile(); }, _avatarTabToggleTemplate);
    _swipeToggle = &bar.CreateItem(_swipeToggleData, false, true, [this] { ToSwipe(); });
    _chatsToggle = &bar.CreateItem(_chatsToggleData, false, true, [this] { ToChats(); });
    // The store and the activities are no tabs: both pass false where the three toggles above pass
    // true, and their callbacks don't touch `_currentState`.
    _storeToggle = &bar.CreateItem(_storeToggleData, false, false, [this] { OpenShop(StoreTabId::Gems); });
    _activitiesToggle = &bar.CreateItem(_activitiesToggleData, false, false, [this] { OpenActivities(); });
    CreateBadges();
    _swipeToggle->SetActiveState(true, false);
}

/// Features without a manager get no badge.
void MainScreen::CreateBadges() {
    const auto swipes = Game::SwipesManager();
    const auto chats = Game::ChatsManager();
    // The assignment is meant: a toggle without a counter badge gives null, and then nothing is
    // subscribed.
    if ((_chatsBadge = _chatsToggle->GetBadge<CounterBadge>())) {
        // The number is worked out from the managers each time, so no count is kept here that
        // could go stale. Two pending matches and three online chats give "5".
        _chatsBadge->TextUpdater = [] { return std::to_string(CountWaitingPeople()); };
        if (swipes) _chatsBadge->Subscribe(swipes->OnPendingMatchesNumChanged);
        if (chats) _chatsBadge->Subscribe(chats->OnChatStatusChanged);
        if (auto* people = Game::GameBalance()->Characters()) _chatsBadge->Subscribe(people->OnCharactersListChanged);
    }
    if (auto* badge = _storeToggle->GetBadge<CounterBadge>()) {
        badge->TextUpdater = [] { return std::to_string(GetShopBadgeCount()); };
        if (const auto rewards = Game::RewardController()) {
            badge->Subscribe(rewards->OnGemsAdVideoStatusChange);
            badge->Subscribe(rewards->OnDailyRewardStatusChange);
            badge->Subscribe(rewards->OnNightRewardStatusChange);
        }
    }
    if (auto* badge = _activitiesToggle->GetBadge<CounterBadge>()) {
        // The managers are fetched anew at each update instead of being captured, and a missing
        // one counts as 0. Two finished quests and one achievement, all unclaimed, give "3".
        badge->TextUpdater = [] {
            const auto quests = Game::QuestsManager();
            const auto achievements = Game::AchievementsManager();
            return std::to_string((quests ? quests->CountCompletedNotClaimedQuests() : 0) +
                                  (achievements ? achievements->GetCompletedNotClaimedAchievementsCount() : 0));
        };
        if (const auto quests = Game::QuestsManager()) badge->Subscribe(quests->OnNumOfCompletedQuestsChanged);
        if (const auto achievements = Game::AchievementsManager()) {
            badge->Subscribe(achievements->OnAchievementCompleted);
            badge->Subscribe(achievements->OnAchievementClaimed);
        }
    }
}

int MainScreen::CountWaitingPeople() {
    const auto matches = Game::SwipesManager();
    const auto chats = Game::ChatsManager();
    return (matches ? matches->GetPendingMatchesNumber() : 0) + (chats ? chats->GetOnlineChatsNumber() : 0);
}

int MainScreen::GetShopBadgeCount() {
    const auto rewards = Game::RewardController();
    return rewards ? rewards->CountAvailableRewards() : 0;
}

void MainScreen::OnStart() {
    Super::OnStart();
    const auto player = Game::Player();
    const auto time = Game::TimeManager();
    if (player && time) {
        // Reaching the hub is what ends the onboarding, so this block runs on the first entry and
        // is skipped once the player counts as onboarded.
        if (!player->OnboardingCompleted()) {
            player->FinishTutorial();
            // Saved at once, so that the onboarding doesn't come again after a kill.
            if (const auto storage = Game::Storage()) storage->Save();
            if (const auto queue = Game::StartScreensQueueManager()) queue->StartShowingQueue().Forget();
        }
        const Date now = time->UtcNow();
        const Date last = player->LastEntryToGameDate();
        // The date moves on only when none is stored or more than 24 hours have passed, so it
        // isn't the time of the latest start. With Monday 10:00 stored, a start on Tuesday at 9:00
        // leaves it, and one at 11:00 replaces it.
        if (last == Date() || now - last > TimeSpan::Days(1)) player->SetLastEntryToGameDate(now);
    }
    if (const auto quests = Game::QuestsManager(); quests && !quests->CanShowNotifications())
        quests->SetCanShowNotifications(true);
}

void MainScreen::ToProfile() {
    if (_currentState != State::Menu) SetTopMenuState(State::Menu, "Prefabs/Tabs/ProfileTab");
}

void MainScreen::ToSwipe() {
    if (_currentState != State::Swipes) SetTopMenuState(State::Swipes, "Prefabs/Tabs/CharactersTab");
}

void MainScreen::ToChats() {
    if (_currentState == State::Chats) return;
    // Without a manager nobody can tell whether there are matches, so the list opens anyway.
    if (const auto swipes = Game::SwipesManager(); !swipes || swipes->IsAnyActiveMatches())
        return SetTopMenuState(State::Chats, "Prefabs/Tabs/ChatsTab");
    auto* popup = Game::ScreenManager()->CreateScreen<NoMatchesYetPopup>();
    // The chats tab was not entered, so the highlight has to return to the current tab: at once if
    // no popup could open, otherwise when the popup closes.
    if (!popup) return RefreshTopMenu();
    popup->OnClose.Add(this, &MainScreen::RefreshTopMenu);
}

void MainScreen::SetTopMenuState(State state, std::string_view tabTemplate) {
    // Must be read before the old tab is dropped below, or each tab would look like the first one.
    const bool isFirstTab = !_currentTab;
    // Set before any listener runs, so that CurrentState() already gives the new state while the
    // old tab goes.
    _currentState = state;
    if (_currentTab) {
        _currentTab->LeaveTab();
        // Listeners are called here while CurrentTab() is null, so they must be able to cope with
        // that.
        SetCurrentTab(nullptr);
    }
    RefreshTopMenu();
    // A listener may have switched to another tab.
    if (_currentState != state) return;
    auto& tab = Template::Create<BaseTab>(tabTemplate, tabHolder.Get());
    // The first tab appears at once, as there is nothing to change over from. Later ones fade in,
    // with the tween bound to the group that its callback refers to.
    if (!isFirstTab) {
        CanvasGroup& group = tab.GetObject().GetOrAdd<CanvasGroup>();
        Tweens::Value<float>(0, 1, FadeSeconds, [&group](float alpha) { group.SetAlpha(alpha); })->BindTo(group);
    }
    SetCurrentTab(&tab);
}

void MainScreen::SetCurrentTab(BaseTab* tab) {
    _currentTab = tab;
    OnTabChanged();
}

void MainScreen::RefreshTopMenu() {
    _chatsToggle->SetActiveState(_currentState == State::Chats, false);
    _profileToggle->SetActiveState(_currentState == State::Menu, false);
    _swipeToggle->SetActiveState(_currentState == State::Swipes, false);
    _storeToggle->SetActiveState(false, false);
    _activitiesToggle->SetActiveState(false, false);
}

void MainScreen::OpenShop(StoreTabId storeTabId) {
    auto* store = Game::ScreenManager()->CreateScreen<StoreScreen>();
    // No screen was opened, so the highlight goes back to the current tab.
    if (!store) return RefreshTopMenu();
    store->SelectTab(storeTabId);
    store->SetPurchaseSourceInfo(_sourceInfo);
}

void MainScreen::OpenActivities() {
    // A screen above may lock it; then it opens later.
    if (!Game::ScreenManager()->CreateScreen<ActivitiesScreen>()) RefreshTopMenu();
}

void MainScreen::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    if (_currentTab) _currentTab->OnTabFocusEnter();
    // On the way back from the store or the activities, this turns their toggles off again.
    RefreshTopMenu();
}

void MainScreen::OnScreenFocusLeave() {
    Super::OnScreenFocusLeave();
    if (_currentTab) _currentTab->OnTabFocusLeave();
}
