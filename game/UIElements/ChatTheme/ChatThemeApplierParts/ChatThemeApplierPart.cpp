/*
 * Paints graphics with the named colours and gradients of a theme, and remembers the look each
 * graphic had before, so that an empty name can bring it back.
 */
#include "game/UIElements/ChatTheme/ChatThemeApplierParts/ChatThemeApplierPart.h"

#include <algorithm>

REGISTER_COMPONENT(ChatThemeApplierPart)

Color ChatThemeApplierPart::ColorOr(const std::string& name, Color other) {
    return name.empty() ? other : FieldHelp::ReadColor(name);
}

const ChatThemeApplierPart::Unthemed& ChatThemeApplierPart::Remember(const Graphic& graphic, GradientRef gradient) {
    const auto found = std::ranges::find(_unthemed, &graphic, &Unthemed::Of);
    if (found != _unthemed.end()) return *found;
    // Must run before the first SetColor on the graphic, or a theme's colour would be remembered
    // as the template's. The returned reference holds only until the next insertion into the
    // vector.
    return _unthemed.emplace_back(Unthemed{&graphic, graphic.GetColor(), std::move(gradient)});
}

void ChatThemeApplierPart::Paint(Graphic& graphic, const std::string& color) {
    graphic.SetColor(ColorOr(color, Remember(graphic).Tint));
}

void ChatThemeApplierPart::PaintGradient(Plate& plate, const std::string& gradient) {
    const Unthemed& unthemed = Remember(plate, plate.GetGradient());
    plate.SetGradient(gradient.empty() ? unthemed.Gradient : Style::FindGradient(gradient));
    plate.SetColor(gradient.empty() ? unthemed.Tint : Color::White);
}
