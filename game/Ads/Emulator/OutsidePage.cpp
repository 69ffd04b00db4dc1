/*
 * Fades a new page in from transparent to opaque. A derived page with its own `OnCreate` must call
 * this one to get that.
 */
#include "game/Ads/Emulator/OutsidePage.h"

#include "engine/Scene/Style.h"
#include "engine/Ui/Arrival.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Fade.h"

REGISTER_COMPONENT(OutsidePage)

void OutsidePage::OnCreate() {
    Arrival::Begin(GetObject());
    auto& group = GetObject().Add<CanvasGroup>();
    group.SetAlpha(0);
    Fade(group, 1, Style::FindNumber("FadeTime"));
}
