/*
 * Keeps one visible plate for each template that has something to offer, and makes the root as
 * high as those plates. Changes of the discount and of the children lead back here, and listeners
 * are told after each new height.
 */
#include "game/Tabs/ChatsTab/Components/ChatsTabPlatesRoot.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/DynamicDiscountPaidInteractives/DynamicDiscountPaidInteractivesManager.h"
#include "game/Tabs/ChatsTab/Components/ChatsTabPlateBase.h"

REGISTER_COMPONENT(ChatsTabPlateBase)
REGISTER_COMPONENT(ChatsTabPlatesRoot)

void ChatsTabPlatesRoot::OnCreate() {
    Refresh();
    Game::DynamicDiscountPaidInteractivesManager()->OnDiscountAvailabilityChanged.Add(this,
                                                                                      [this](bool) { Refresh(); });
}

void ChatsTabPlatesRoot::Refresh() {
    for (const std::string& path : _plateTemplates) {
        // A plate is recognised by its name, which is the path of its template. A hidden one
        // doesn't count, so a plate that has ended can't block its successor.
        const auto isShown = [&](const Own<Object>& child) { return child->IsActive() && child->Name() == path; };
        if (std::ranges::any_of(GetObject().Children(), isShown)) continue;

        auto& plate = Template::Create<ChatsTabPlateBase>(path, &GetObject());
        plate.GetObject().SetName(path);
        if (!plate.IsAvailable()) plate.GetObject().Destroy();
    }
    SetLayoutVertical();
}

void ChatsTabPlatesRoot::SetLayoutVertical() {
    if (!_verticalLayoutGroup) return;
    const Vec4 padding = _verticalLayoutGroup->Padding();
    float height = 0;
    for (const Own<Object>& plate : GetObject().Children()) {
        if (!plate->IsActive() || plate->HasLeft()) continue;
        // The first visible plate brings the vertical padding, later ones the spacing. With
        // padding 10 and 10, spacing 8 and two plates of 100, the height is 20 + 100 + 8 + 100 =
        // 228. Without plates it stays 0.
        height += height > 0 ? _verticalLayoutGroup->Spacing() : padding.Y + padding.W;
        height += plate->Place().Size().Y;
    }
    Place().SetHeight(height);
    OnLayoutUpdated();
}

float ChatsTabPlatesRoot::GetVerticalOffset() const {
    const float height = Place().Size().Y;
    return height > 0 ? height + _spaceBelow : 0;
}
