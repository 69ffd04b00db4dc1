/*
 * Recolours a global counter when the screen stack changes. The search for a `NightGround` runs
 * from the top screen downwards, and the first marker found selects the night colours; without one
 * the day colours apply.
 */
#include "game/UIElements/Currency/GlobalCounterLook.h"

#include "engine/Ui/Plate.h"
#include "game/Managers/ScreenManager/ScreenManager.h"

REGISTER_COMPONENT(NightGround)
REGISTER_COMPONENT(GlobalCounterLook)

static const NightGround* FindNight(const ScreenManager& screens) {
    for (int i = 0; const BaseScreen* screen = screens.GetScreenByIndexFromTop(i); ++i) {
        if (const auto* night = screen->FindBelow<NightGround>()) return night;
        // The search passes through popups and ends at the first screen that isn't one, after
        // checking that screen too. Markers further down have no effect.
        if (!ScreenManager::IsScreenPopup(screen)) break;
    }
    return nullptr;
}

void GlobalCounterLook::Follow(ScreenManager& screens) {
    // The handler keeps a reference to `screens`, which must outlive the subscription.
    screens.OnScreensStackChanged.Add(this, [this, &screens] { Dress(FindNight(screens)); });
}

void GlobalCounterLook::Dress(const NightGround* night) {
    const auto paint = [&](const char* part, const char* byDay, const char* byNight) {
        // Parts that a counter's template lacks are skipped.
        if (Object* found = GetObject().FindByName(part))
            found->Get<Graphic>()->SetColor(Style::FindColor(night ? byNight : byDay));
    };
    Get<Plate>()->SetColor(Style::FindColor(night ? night->CounterColor() : "White"));
    Get<Plate>()->SetShadowAlpha(night ? 0 : 1);
    paint("CounterAmount", "Ink", "White");
    paint("CounterInfinity", "Ink", "White");
    paint("CounterArrow", "Quiet", "Mist");
}
