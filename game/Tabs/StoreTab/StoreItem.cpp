/*
 * Puts texts, pictures, colours and a style on a store tile and passes its button clicks on as
 * events. Setters skip parts that the template leaves out. OnCreate has to run before SetStyle,
 * because it saves the background colour to which the store style returns.
 */
#include "game/Tabs/StoreTab/StoreItem.h"

#include "engine/Scene/Style.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Tabs/StoreTab/ItemIconSettings.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(StoreItem)

static void Write(const Ref<Label>& label, std::string_view text) {
    if (!label) return;
    label->SetText(text);
    label->GetObject().SetActive(!text.empty());
}

void StoreItem::OnCreate() {
    if (_background) _storeBackground = _background->GetColor();
    if (_button) _button->OnClick.Add(this, [this] { OnClick(); });
    if (!_infoButton) return;
    _infoButton->GetObject().SetActive(true);
    _infoButton->OnClick.Add(this, [this] { OnInfoClick(); });
}

void StoreItem::SetTitle(std::string_view title) {
    Write(_title, title);
}

void StoreItem::SetDescription(std::string_view description) {
    Write(_description, description);
}

void StoreItem::UpdateDescription(std::string_view locKey) {
    if (!_description) return;
    // An empty key is logged and the previous description stays as it was.
    if (locKey.empty()) return Tirvo::LogError("Trying localize empty key!", LogChannel);
    SetDescription(Localize(locKey));
}

void StoreItem::SetIcon(std::string_view name) {
    SetIcon(ItemIconSettings::GetSprite(name));
}

void StoreItem::SetIcon(SpriteRef picture) {
    if (!_icon) return;
    // Visibility is decided before the move below, which may leave the picture empty.
    _icon->GetObject().SetActive(picture != nullptr);
    _icon->SetSprite(std::move(picture));
}

void StoreItem::SetButtonText(std::string_view text) {
    if (_button) _button->SetText(text);
}

void StoreItem::SetInteractable(bool interactable) {
    if (_button) _button->SetInteractable(interactable);
}

void StoreItem::SetGradientColor(std::optional<Color> color) {
    if (!_gradient) return;
    _gradient->GetObject().SetActive(color.has_value());
    if (!color || !_gradient->GetGradient()) return;
    // The tint goes into a copy, so a gradient shared with other plates keeps its colours.
    auto own = std::make_shared<Gradient>(*_gradient->GetGradient());
    // Only the first stop changes, and it keeps its own alpha: a stop at 0.4 gets the new colour
    // at 0.4. The gradient must have at least one stop.
    own->Stops[0].Tint = color->WithAlpha(own->Stops[0].Tint.A);
    _gradient->SetGradient(std::move(own));
}

void StoreItem::SetStyle(StoreItemStyle style) {
    if (!_background) return;
    const bool isMini = style == StoreItemStyle::MiniStore;
    _background->SetColor(isMini ? _miniStoreBackground : _storeBackground);
    _background->SetRadius(Style::FindNumber(isMini ? "Inner" : "Card"));
    _background->SetShadowAlpha(isMini ? 0 : 1);
}
