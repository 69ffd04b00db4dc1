/*
 * Turns the button's settings into parts below it: text and icon go to a `Caption`, the price to a
 * child named Price, loading to a spinner. The price and spinner parts are made when first needed,
 * then switched on and off. A tap goes through `Click`, so it passes the same checks as a call
 * from code. A flag, set by a price or directly, makes the button hold off touches through
 * `Arrival` when it is enabled.
 */
#include "engine/Ui/Button.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Arrival.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Caption.h"
#include "engine/Ui/Ring.h"

REGISTER_COMPONENT(Button)

void Button::OnCreate() {
    if (!_text.empty()) SetText(_text);
    if (_icon) SetIcon(_icon);
    if (!_price.empty()) SetPrice(_price);
    if (_isLoading) SetLoading(true);
}

void Button::OnEnable() {
    Selectable::OnEnable();
    HoldToBeRead();
}

void Button::HoldToBeRead() {
    if (_mustBeRead) Arrival::Begin(GetObject(), Arrival::SecondsWithPrice);
}

void Button::HoldAfterReturn(const Object& page) {
    for (Button* button : page.FindAllBelow<Button>(false))
        button->HoldToBeRead();
}

void Button::SetText(std::string_view text) {
    _text = text;
    GetObject().GetOrAdd<Caption>().SetText(text);
}

void Button::SetIcon(SpriteRef icon) {
    _icon = icon;
    GetObject().GetOrAdd<Caption>().SetIcon(std::move(icon));
}

void Button::SetPrice(std::string_view price) {
    SetMustBeRead(!price.empty());
    _price = price;
    Object* pill = GetObject().FindChild("Price");
    if (!pill && !price.empty())
        pill = &Template::CreateFrom("<Caption name=\"Price\" style=\"" + _priceLook + "\"/>", "Button", &GetObject());
    if (!pill) return;
    pill->SetActive(!price.empty());
    if (Caption* caption = pill->Get<Caption>()) caption->SetText(price);
}

void Button::SetMustBeRead(bool mustBeRead) {
    // Setting the same value again must not restart the wait: a price that changes from 15 to 20
    // leaves it alone.
    if (std::exchange(_mustBeRead, mustBeRead) == mustBeRead) return;
    mustBeRead ? HoldToBeRead() : Arrival::End(GetObject());
}

void Button::SetLoading(bool isLoading) {
    _isLoading = isLoading;
    // The spinner is made once and kept. It is a child like the words, so the loop below has to
    // leave it out, or it would be hidden with them.
    if (isLoading && !_spinner) {
        _spinner =
            &Template::CreateFrom(R"(<Ring name="Spinner" style="Spinner" size="56" LayoutElement.isIgnored="true"/>)",
                                  "Button", &GetObject());
        if (const Caption* caption = Get<Caption>()) {
            _spinner->Get<Ring>()->SetColor(caption->Ink());
            _spinner->Get<Ring>()->SetTrack(caption->Ink().Faded(0.36f));
        }
    }
    if (_spinner) _spinner->SetActive(isLoading);
    // The words become invisible and keep their room.
    for (const auto& child : GetObject().Children())
        if (!(_spinner == child.Get())) child->GetOrAdd<CanvasGroup>().SetAlpha(isLoading ? 0.f : 1.f);
}

void Button::Click() {
    if (IsInteractable() && !_isLoading) OnClick();
}

void Button::OnPointerClick(PointerEvent& event) {
    if (event.IsPrimary) Click();
}
