/*
 * Gives screens their shared behaviour for opening, sleeping, waking and closing. At the start a
 * screen reports its opening, enters focus and then plays its animation. Sleep and WakeUp are a
 * pair and must undo each other's changes to visibility, touches and flags.
 */
#include "game/Screens/BaseScreen.h"

#include "engine/Motion/Tween.h"
#include "engine/Scene/Style.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"

REGISTER_COMPONENT(BaseScreen)

void BaseScreen::SetFullscreenOpaque(bool isOpaque) {
    const bool wasOpaque = IsFullscreenOpaque();
    _isFullscreenOpaqueValue = isOpaque;
    // The manager hears only of a change in the effective value. Setting true on a screen that is
    // opaque by default stores the value but reports nothing.
    if (wasOpaque != isOpaque && Game::ScreenManager()) Game::ScreenManager()->FullscreenOpaqueChanged();
}

void BaseScreen::CloseScreen() {
    if (Game::ScreenManager()) Game::ScreenManager()->CloseScreen(*this);
}

CanvasGroup& BaseScreen::Group() const {
    return GetObject().GetOrAdd<CanvasGroup>();
}

void BaseScreen::Sleep(bool stayVisible) {
    if (DeactivateOnSleep()) {
        GetObject().SetActive(stayVisible);
    } else {
        Group().SetAlpha(stayVisible ? 1.f : 0.f);
    }
    // Touches are turned off even if the screen stays visible, so a sleeping screen can be seen
    // but not used.
    Group().SetCatchesTouches(false);
    _isVisible = stayVisible;
    _isSleeping = true;
}

void BaseScreen::WakeUp() {
    if (DeactivateOnSleep()) {
        GetObject().SetActive(true);
    } else {
        Group().SetAlpha(1);
    }
    Group().SetCatchesTouches(true);
    _isVisible = true;
    _isSleeping = false;
}

void BaseScreen::OnStart() {
    SendOpenEvent();
    OnScreenFocusEnter();
    Appear();
}

void BaseScreen::Appear() {
    // With fewer than two screens on the stack, the screen appears without moving.
    if (!Game::ScreenManager() || Game::ScreenManager()->Screens().size() < 2) return;
    const float rest = Place().Position().Y;
    Place().SetPosition({Place().Position().X, rest - Style::FindNumber("ScreenRise")});
    Tweens::MoveY(GetObject(), rest, Style::FindNumber("ScreenTime"))->SetEase(Ease::Out);
}

void BaseScreen::SendOpenEvent() {
    if (const auto analytics = Game::AnalyticsController())
        analytics->SendEvent("screen_open", "screen_name", std::string(GetClass().Name));
}

void BaseScreen::SendFocusEnterEvent() {
    if (const auto analytics = Game::AnalyticsController())
        analytics->SendEvent("screen_focus_enter", "screen_name", std::string(GetClass().Name));
}
