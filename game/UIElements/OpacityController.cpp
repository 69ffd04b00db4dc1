/*
 * Applies one shade to a list of objects: a graphic takes the whole color, a canvas group only its
 * alpha.
 */
#include "game/UIElements/OpacityController.h"

#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Graphic.h"

REGISTER_COMPONENT(OpacityController)

void OpacityController::Show(Color shade) {
    for (const auto& item : uiItems) {
        if (auto* graphic = item->Get<Graphic>()) graphic->SetShade(shade);
        if (auto* group = item->Get<CanvasGroup>()) group->SetAlpha(shade.A);
    }
}
