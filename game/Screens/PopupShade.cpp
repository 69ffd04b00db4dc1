#include "game/Screens/PopupShade.h"

#include "engine/Scene/Style.h"
#include "engine/Ui/Canvas.h"
#include "engine/Ui/CanvasGroup.h"
#include "game/Screens/PopupScreen.h"

REGISTER_COMPONENT(PopupShade)

void PopupShade::OnLateUpdate() {
    CoverLayer();
    const Color shade = Style::FindColor("Dim").WithAlpha(Darkness());
    SetColor(shade);
    // A popup that a full screen hides can stay active.
    const float alpha = CanvasGroup::AlphaOf(GetObject());
    if (Canvas* canvas = Canvas::Main()) canvas->ShadeSides(shade.WithAlpha(shade.A * alpha));
}

/// The popup's size and position change during its animation.
void PopupShade::CoverLayer() {
    const Placement& popup = GetObject().Parent()->Place();
    const Placement& layer = GetObject().Parent()->Parent()->Place();
    if (popup.Scale().X == 0 || popup.Scale().Y == 0) return;
    Place().SetScale({1 / popup.Scale().X, 1 / popup.Scale().Y});
    Place().SetSizeDelta(layer.Size());
    Place().SetWorldPosition(layer.WorldBox().Centre());
}

/// Two popups don't darken the screen twice: the lower shade fades out while the upper one is shown.
float PopupShade::Darkness() const {
    const Object& popup = *GetObject().Parent();
    const float dim = Style::FindColor("Dim").A;
    float above = 0;
    const auto popups = popup.Parent()->Children();
    for (std::size_t i = static_cast<std::size_t>(popup.SiblingIndex()) + 1; i < popups.size(); ++i)
        if (const auto* other = popups[i]->Get<PopupScreen>(); other && other->IsWorking())
            above = std::max(above, other->Dimming());
    const float wanted = std::max(above, popup.Get<PopupScreen>()->Dimming());
    return 1 - (1 - dim * wanted) / (1 - dim * above);
}
