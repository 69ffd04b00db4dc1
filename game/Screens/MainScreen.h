#pragma once

#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/BaseScreen.h"
#include "game/Screens/Store/StoreScreen.h"
#include "game/Tabs/BaseTab.h"
#include "game/UI/TabBar/TabBarController.h"
#include "game/UIElements/CounterBadge.h"

/// The hub of the game: a bar with five toggles, and above it the profile, the deck or the chats. The store and the
/// activities open as separate screens. Other code opens its tabs like this:
///
///     Game::ScreenManager()->CloseScreensExceptMain()->ToChats();
class MainScreen : public BaseScreen {
    COMPONENT(MainScreen, BaseScreen, _tabBarController, _avatarTabToggleTemplate, _profileToggleData, _swipeToggleData,
              _chatsToggleData, _storeToggleData, _activitiesToggleData, tabHolder)

public:
    enum class State { Menu = 0, Swipes = 1, Chats = 2, Store = 3 };

    MainScreen() : _sourceInfo("main_screen_store_tab") {}

    void ToProfile();
    void ToSwipe();
    /// Without any match, a popup opens instead.
    void ToChats();
    void OpenShop(StoreTabId storeTabId);
    void OpenActivities();
    /// Shows or hides the bar, for a page that needs its space.
    void SetTopButtonsActive(bool active) { _tabBarController->GetObject().SetActive(active); }

    State CurrentState() const { return _currentState; }
    BaseTab* CurrentTab() const { return _currentTab.Get(); }
    Event<> OnTabChanged;

    /// The number of pending matches and online chats.
    static int CountWaitingPeople();
    static int GetShopBadgeCount();

    /// The tabs keep working below other screens.
    bool DeactivateOnSleep() const override { return false; }
    void OnScreenFocusEnter() override;
    void OnScreenFocusLeave() override;

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    void CreateToggles();
    void CreateBadges();
    void SetTopMenuState(State state, std::string_view tabTemplate);
    void SetCurrentTab(BaseTab* tab);
    void RefreshTopMenu();

    State _currentState = State::Menu;
    Ref<TabBarController> _tabBarController;
    std::string _avatarTabToggleTemplate;
    TabToggleData _profileToggleData;
    TabToggleData _swipeToggleData;
    TabToggleData _chatsToggleData;
    TabToggleData _storeToggleData;
    TabToggleData _activitiesToggleData;
    Ref<TabToggle> _profileToggle;
    Ref<TabToggle> _swipeToggle;
    Ref<TabToggle> _chatsToggle;
    Ref<TabToggle> _storeToggle;
    Ref<TabToggle> _activitiesToggle;
    Ref<CounterBadge> _chatsBadge;
    PurchaseSourceInfo _sourceInfo;
    Ref<Object> tabHolder;
    Ref<BaseTab> _currentTab;
};
