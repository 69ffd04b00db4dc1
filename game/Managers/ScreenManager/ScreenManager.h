#pragma once

#include "game/Managers/ScreenManager/DelayedScreensQueueManager.h"
#include "game/Screens/BaseScreen.h"

class MainScreen;

/// The stack of open screens and popups. Screens are opened here by their class; the registry knows the template.
///
///     if (auto* store = Game::ScreenManager()->CreateScreen<StoreScreen>()) store->SelectTab(StoreTabId::Gems);
///
/// Only the topmost screen is awake, unless it keeps the one below it awake, too. Full screens hide the screens below
/// them, popups don't.
class ScreenManager : public Referable {
public:
    static constexpr const char* LogChannel = "ScreenManager";

    /// A screen was opened or closed, or the visibility of the screens has changed.
    Event<> OnScreensStackChanged;
    Event<> OnForceClosedScreensExceptMain;
    /// The id of the closed screen. Not raised for screens without an id.
    Event<const std::string&> OnScreenClosed;
    /// A full screen has closed, which is a good moment to synchronise the player's state.
    Event<> OnSynchronizationRequired;

    /// Opens a screen. Null when the topmost screen locks it: then it opens by itself as soon as it is allowed, without
    /// what the caller would have set up. Raises an error when the screen has no template.
    template <class T>
    T* CreateScreen() {
        return As<T>(OpenOrDelay(T::Info()));
    }
    /// These open the screen at once, ignoring locks.
    BaseScreen& CreateScreen(const ClassInfo& type);
    BaseScreen& CreateScreen(std::string_view screenId);
    BaseScreen& CreateScreen(std::string_view path, std::string_view id);
    /// The other screens are destroyed without their closing events.
    template <class T>
    T* CreateScreenAndDestroyOthers() {
        DestroyAll();
        return CreateScreen<T>();
    }
    /// The same by the name of the class, so that the caller needs no header.
    BaseScreen& CreateScreenAndDestroyOthers(std::string_view className);
    /// Adds a screen to the stack that was created elsewhere.
    void RegisterScreen(BaseScreen& screen);

    /// Removes a screen from the stack without an animation. Only screens call this. All other code calls the screen's
    /// own `CloseScreen`.
    void CloseScreen(BaseScreen& screen);
    template <class T>
    void CloseScreenIfExists() {
        if (T* screen = FindScreen<T>()) screen->CloseScreen();
    }
    /// Returns the hub, and opens it when there is none.
    template <class Main = MainScreen>
    Main* CloseScreensExceptMain() {
        Main* main = As<Main>(CloseAllBut(Main::Info()));
        return main ? main : CreateScreen<Main>();
    }

    /// All open screens, from the lowest to the topmost.
    std::vector<BaseScreen*> Screens() const;
    BaseScreen* GetTopScreen() const { return GetScreenByIndexFromTop(0); }
    /// 0 is the topmost one; null beyond the last.
    BaseScreen* GetScreenByIndexFromTop(int index) const;
    bool HasScreen(const BaseScreen& screen) const;
    template <class T>
    bool HasScreen() const {
        return FindScreen<T>();
    }
    /// The lowest one of a class, or null. With a condition, the lowest one that meets it.
    template <class T>
    T* FindScreen() const {
        return TryFindScreen<T>([](const T&) { return true; });
    }
    template <class T, class Question>
    T* TryFindScreen(Question isWanted) const;
    /// The topmost one of a class, or null.
    template <class T>
    T* TryFindLastScreen() const {
        return As<T>(GetScreenByIndexFromTop(GetScreenIndexFormTop<T>()));
    }
    /// -1 when there is none.
    template <class T>
    int GetScreenIndexFormTop() const;

    bool HasActivePopups() const;
    static bool IsScreenPopup(const BaseScreen* screen);
    bool IsScreenInDelayedQueue(const ClassInfo& type) const { return _delayedScreens.IsScreenInDelayedQueue(type); }
    /// Whether no open screen locks the one with this id.
    bool CanOpenScreen(std::string_view screenId) const;
    /// Width divided by height.
    static float ScreenRatio();

    void UpdateStackVisibility();
    void FullscreenOpaqueChanged();

private:
    template <class T>
    static T* As(BaseScreen* screen) {
        return screen && screen->GetClass().template Is<T>() ? static_cast<T*>(screen) : nullptr;
    }
    BaseScreen* OpenOrDelay(const ClassInfo& type);
    BaseScreen* CloseAllBut(const ClassInfo& main);
    void DestroyAll();
    void FollowMultiTouch() const;

    std::vector<Ref<BaseScreen>> _screens;
    int _screenStackUpdateId = 0;
    DelayedScreensQueueManager _delayedScreens{*this};
};

// ---------------------------------------------------------------------------------------------------------------------

template <class T, class Question>
T* ScreenManager::TryFindScreen(Question isWanted) const {
    for (BaseScreen* screen : Screens())
        if (T* found = As<T>(screen); found && isWanted(*found)) return found;
    return nullptr;
}

template <class T>
int ScreenManager::GetScreenIndexFormTop() const {
    for (int i = 0; const BaseScreen* screen = GetScreenByIndexFromTop(i); ++i)
        if (screen->GetClass().Is<T>()) return i;
    return -1;
}
