/*
 * Turns one of nine exact, case-sensitive words into a point of the unit square, with x growing to
 * the right and y upwards; on any other text the value stays as it was.
 */
#include "engine/Scene/Anchor.h"

void FieldForm<Anchor>::Read(std::string_view text, Anchor& value, FieldContext&) {
    static constexpr struct {
        std::string_view Name;
        Vec2 Point;
    } anchors[] = {{"centre", {0.5f, 0.5f}}, {"top", {0.5f, 1}},     {"bottom", {0.5f, 0}},
                   {"left", {0, 0.5f}},      {"right", {1, 0.5f}},   {"topLeft", {0, 1}},
                   {"topRight", {1, 1}},     {"bottomLeft", {0, 0}}, {"bottomRight", {1, 0}}};
    for (const auto& anchor : anchors) {
        if (anchor.Name != text) continue;
        value.Point = anchor.Point;
        return;
    }
    FieldHelp::Expected("centre, top, bottomLeft …", text);
}
