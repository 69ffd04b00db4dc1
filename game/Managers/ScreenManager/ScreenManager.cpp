/*
 * Opens screens from templates, stacks them and decides which of them are awake and visible. Every
 * creation by class, id or path ends in the same overload, which registers the screen, updates the
 * stack and then raises the event. Closing takes the screen off the stack first, so that the next
 * one can wake up, and tries the delayed screens last. Hooks of screens may open or close others
 * in the middle of all this, hence the copies of the stack and the update counter.
 */
#include "game/Managers/ScreenManager/ScreenManager.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Arrival.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/Canvas.h"
#include "engine/Ui/Pointer.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreensRegistry.h"
#include "game/Screens/DisplayRules/ScreenLockDependencyController.h"
#include "game/Screens/PopupScreen.h"
#include "game/Storage/Storage.h"
#include "game/UI/UILayers.h"
#include "game/Utils/Tirvo.h"

#include <fmt/ranges.h>

/// An exception in one screen must not stop the others.
template <class... Args>
static void Tell(BaseScreen& screen, void (BaseScreen::*hook)(Args...), std::type_identity_t<Args>... args) {
    // `Args` is deduced from the hook alone, so the passed values simply convert to its parameter
    // types.
    try {
        (screen.*hook)(args...);
    } catch (...) {
        ReportEscaped(fmt::format("{} failed while screens changed", screen.GetClass().Name));
    }
}

// Asks only the topmost screen, while the delayed queue later asks all of them through
// `CanOpenScreen`. The registry lookup comes first, so an unregistered class raises an error and
// never enters the queue.
BaseScreen* ScreenManager::OpenOrDelay(const ClassInfo& type) {
    const ScreensRegistry::Screen& info = ScreensRegistry::GetScreenInfo(type.Name);
    const BaseScreen* top = GetTopScreen();
    if (!top || ScreenLockDependencyController::IsPossibleToShowAnotherScreen(top->Id(), info.Id))
        return &CreateScreen(info.Path, info.Id);
    _delayedScreens.TryAddToQueue(type);
    return nullptr;
}

BaseScreen& ScreenManager::CreateScreen(const ClassInfo& type) {
    const ScreensRegistry::Screen& info = ScreensRegistry::GetScreenInfo(type.Name);
    return CreateScreen(info.Path, info.Id);
}

// The lookup precedes the destruction: an unknown name raises an error while the stack is still
// intact.
BaseScreen& ScreenManager::CreateScreenAndDestroyOthers(std::string_view className) {
    const ScreensRegistry::Screen& info = ScreensRegistry::GetScreenInfo(className);
    DestroyAll();
    return CreateScreen(info.Path, info.Id);
}

BaseScreen& ScreenManager::CreateScreen(std::string_view screenId) {
    return CreateScreen(ScreensRegistry::GetPathById(screenId), screenId);
}

BaseScreen& ScreenManager::CreateScreen(std::string_view path, std::string_view id) {
    const std::string file = fmt::format("Prefabs/Screens/{}", path);
    Object& object =
        Template::Create(file, Game::UILayers() ? Game::UILayers()->Screens() : &Canvas::Main()->GetObject());
    BaseScreen* screen = object.Get<BaseScreen>();
    if (!screen) {
        object.Destroy();
        throw Error(fmt::format("\"{}\" holds no screen", file));
    }
    if (!object.IsActiveInScene())
        Tirvo::LogError(fmt::format("Screen with path {} is inactive during creation", path));
    // Set before any hook or event runs, because locks identify an open screen by its id.
    screen->_id = id;
    RegisterScreen(*screen);
    UpdateStackVisibility();
    OnScreensStackChanged();
    return *screen;
}

void ScreenManager::RegisterScreen(BaseScreen& screen) {
    // The old top must be told before the new screen is added and takes its place.
    if (BaseScreen* top = GetTopScreen()) Tell(*top, &BaseScreen::OnScreenFocusLeave);
    if (HasScreen(screen)) {
        Tirvo::LogError(fmt::format("Trying to register a screen, but it's already registered: {}", screen.GetName()));
    } else {
        _screens.emplace_back(&screen);
        Arrival::Begin(screen.GetObject());
    }
    FollowMultiTouch();
}

void ScreenManager::FollowMultiTouch() const {
    const BaseScreen* top = GetTopScreen();
    Pointers::Main().SetMultiTouch(top && top->IsMultiTouch());
}

// Walks from the topmost screen down. An opaque screen hides everything below it; a full one that
// isn't opaque hides only the popups below it. With a hub, an opaque store and a popup on top, the
// popup is awake, the store sleeps visibly and the hub sleeps hidden.
void ScreenManager::UpdateStackVisibility() {
    // A nested update raises the counter: if this one took 5 and a hook causes 6, the comparison
    // fails and this outdated pass stops.
    const int id = ++_screenStackUpdateId;
    bool keepsAwake = true;
    bool isFullAbove = false;
    bool isOpaqueAbove = false;
    const std::vector<BaseScreen*> screens = Screens();
    for (std::size_t i = screens.size(); i-- > 0;) {
        BaseScreen& screen = *screens[i];
        // Asked first, because the answers may change when the screen is notified.
        const bool isPopup = IsScreenPopup(&screen);
        // A sleeping screen can't keep the one below it awake, so the chain ends at the first
        // screen that doesn't ask for it.
        const bool keepsBelowAwake = keepsAwake && screen.KeepScreenBelowInteractable();
        const bool isOpaque = screen.IsFullscreenOpaque();
        const bool staysVisible = !isOpaqueAbove && !(isFullAbove && isPopup);

        // A notified screen may open or close others, which updates the whole stack. This update ends then.
        if (keepsAwake && screen.IsSleeping()) {
            if (!screen.IsVisible()) Arrival::Begin(screen.GetObject());
            Button::HoldAfterReturn(screen.GetObject());
            Tell(screen, &BaseScreen::WakeUp);
            if (id != _screenStackUpdateId) return;
            Tell(screen, &BaseScreen::OnScreenFocusEnter);
        } else if (!keepsAwake && (!screen.IsSleeping() || screen.IsVisible() != staysVisible)) {
            Tell(screen, &BaseScreen::Sleep, staysVisible);
        }
        if (id != _screenStackUpdateId) return;

        isFullAbove |= !isPopup;
        isOpaqueAbove |= isOpaque;
        keepsAwake = keepsBelowAwake;
    }
}

void ScreenManager::FullscreenOpaqueChanged() {
    UpdateStackVisibility();
    OnScreensStackChanged();
}

void ScreenManager::CloseScreen(BaseScreen& screen) {
    // Makes a second call for a screen that has already left harmless.
    if (screen.HasLeft()) return;
    Tell(screen, &BaseScreen::OnScreenFocusLeave);
    std::erase_if(_screens, [&](const auto& one) { return one == &screen; });
    if (Game::Storage()) Game::Storage()->Save();
    if (!IsScreenPopup(&screen)) OnSynchronizationRequired();
    UpdateStackVisibility();
    screen.OnClose();
    if (!screen.Id().empty()) OnScreenClosed(screen.Id());
    OnScreensStackChanged();
    FollowMultiTouch();
    screen.Discard();
    // Comes last, when the closed screen is off the stack and its lock no longer counts.
    _delayedScreens.TryShowScreensInQueue();
}

BaseScreen* ScreenManager::CloseAllBut(const ClassInfo& main) {
    BaseScreen* topmost = nullptr;
    // References instead of pointers, so that a screen destroyed by the closing of another is
    // skipped below.
    std::vector<Ref<BaseScreen>> others;
    for (BaseScreen* screen : Screens()) {
        if (screen->GetClass().Is(main)) {
            // The order is from lowest to topmost, so the last match wins. Further screens of this
            // class stay open.
            topmost = screen;
        } else {
            others.emplace_back(screen);
        }
    }
    // A closing screen may close others.
    for (const auto& screen : others)
        if (screen) Tell(*screen, &BaseScreen::CloseScreen);
    OnForceClosedScreensExceptMain();
    return topmost;
}

void ScreenManager::DestroyAll() {
    // The stack is emptied before the hooks run, so they find no open screens. The delayed queue
    // is left as it is.
    for (const auto& screen : std::exchange(_screens, {})) {
        if (!screen) continue;
        Tell(*screen, &BaseScreen::OnScreenFocusLeave);
        screen->GetObject().Destroy();
    }
}

std::vector<BaseScreen*> ScreenManager::Screens() const {
    std::vector<BaseScreen*> living;
    for (const auto& screen : _screens)
        if (screen) living.push_back(screen.Get());
    return living;
}

BaseScreen* ScreenManager::GetScreenByIndexFromTop(int index) const {
    // Destroyed screens don't count. With A, a destroyed one and C on the stack, index 1 is A. A
    // negative index gives null, which `TryFindLastScreen` relies on when there is no match.
    for (std::size_t i = _screens.size(); index >= 0 && i-- > 0;)
        if (_screens[i] && index-- == 0) return _screens[i].Get();
    return nullptr;
}

bool ScreenManager::HasScreen(const BaseScreen& screen) const {
    return std::ranges::any_of(_screens, [&](const auto& one) { return one == &screen; });
}

bool ScreenManager::HasActivePopups() const {
    // A popup that sleeps beneath another screen isn't counted.
    return std::ranges::any_of(Screens(), [](auto* screen) { return IsScreenPopup(screen) && !screen->IsSleeping(); });
}

bool ScreenManager::IsScreenPopup(const BaseScreen* screen) {
    return screen && screen->GetClass().Is<PopupScreen>();
}

bool ScreenManager::CanOpenScreen(std::string_view screenId) const {
    return std::ranges::all_of(Screens(), [&](const BaseScreen* screen) {
        return ScreenLockDependencyController::IsPossibleToShowAnotherScreen(screen->Id(), screenId);
    });
}

float ScreenManager::ScreenRatio() {
    const Vec2 size = Canvas::Main()->ScreenSize();
    return size.X / size.Y;
}
