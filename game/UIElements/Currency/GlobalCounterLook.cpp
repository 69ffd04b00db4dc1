#include "game/UIElements/Currency/GlobalCounterLook.h"

#include "engine/Ui/Plate.h"
#include "game/Managers/ScreenManager/ScreenManager.h"

REGISTER_COMPONENT(NightGround)
REGISTER_COMPONENT(GlobalCounterLook)

static bool IsNight(const ScreenManager& screens) {
    for (int i = 0; const BaseScreen* screen = screens.GetScreenByIndexFromTop(i); ++i) {
        if (screen->FindBelow<NightGround>()) return true;
        if (!ScreenManager::IsScreenPopup(screen)) break;
    }
    return false;
}

void GlobalCounterLook::Follow(ScreenManager& screens) {
    screens.OnScreensStackChanged.Add(this, [this, &screens] { Dress(IsNight(screens)); });
}

void GlobalCounterLook::Dress(bool isNight) {
    const auto paint = [&](const char* part, const char* byDay, const char* byNight) {
        if (Object* found = GetObject().FindByName(part))
            found->Get<Graphic>()->SetColor(Style::FindColor(isNight ? byNight : byDay));
    };
    Get<Plate>()->SetColor(Style::FindColor(isNight ? "Glass" : "White"));
    Get<Plate>()->SetShadowAlpha(isNight ? 0 : 1);
    paint("CounterAmount", "Ink", "White");
    paint("CounterInfinity", "Ink", "White");
    paint("CounterArrow", "Quiet", "Mist");
}
