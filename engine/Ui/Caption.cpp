/*
 * Keeps an icon and a label as children and brings them in line with the fields. The setters store
 * a value and call `Refresh`, which can run any number of times: it creates a missing part once
 * and afterwards only updates or hides it.
 */
#include "engine/Ui/Caption.h"

#include "engine/Ui/Selectable.h"

REGISTER_COMPONENT(Caption)

void Caption::OnCreate() {
    Refresh();
}

void Caption::SetText(std::string_view text) {
    _text = text;
    Refresh();
}

void Caption::SetIcon(SpriteRef icon) {
    _icon = std::move(icon);
    Refresh();
}

void Caption::SetInk(Color ink) {
    _ink = ink;
    Refresh();
}

/// Creates only the parts that are needed: most buttons have no icon.
void Caption::Refresh() {
    // Taken before anything is created, so it tells at the end whether this call adds a part.
    const bool isWhole = (!_icon || _image) && (_text.empty() || _label);
    if (_icon && !_image) {
        Object& object = Object::Create("Icon", &GetObject());
        object.SetSiblingIndex(0);
        _image = &object.Add<Image>();
        // Otherwise `Canvas::FindAt` would find the icon instead of what lies behind it.
        _image->SetCatchesTouches(false);
    }
    if (!_text.empty() && !_label) {
        Object& object = Object::Create("Text", &GetObject());
        object.SetSiblingIndex(_image ? 1 : 0);
        _label = &object.Add<Label>();
        _label->SetCatchesTouches(false);
        _label->SetAlign({{0.5f, 0.5f}});
    }
    const float pull = _icon ? _iconPull : 0;
    // Only the difference from the last pull is applied. With a pull of 12, a left padding of 40
    // becomes 28, stays 28 on the next call, and returns to 40 when the icon goes.
    const float further = pull - std::exchange(_pulled, pull);
    const Vec4 padding = Padding();
    SetPadding({padding.X - further, padding.Y, padding.Z, padding.W});
    if (_image) {
        _image->GetObject().SetActive(_icon != nullptr);
        if (_icon) _image->SetSprite(_icon);
        _image->SetColor(_iconColor.A > 0 ? _iconColor : _ink);
        _image->Place().SetSizeDelta({_iconSize, _iconSize});
    }
    if (_label) {
        _label->GetObject().SetActive(!_text.empty());
        _label->SetFont(_font);
        _label->SetWraps(_mostLines > 1);
        _label->SetMostLines(_mostLines > 1 ? _mostLines : 0);
        _label->SetSmallestSize(_smallestSize);
        _label->SetColor(_ink);
        _label->SetText(_text);
    }
    auto* const control = isWhole ? nullptr : Get<Selectable>();
    if (control) control->HearOfParts();
}
