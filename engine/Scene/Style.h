#pragma once

#include "engine/Core/ClassInfo.h"
#include "engine/Draw/Renderer.h"
#include "engine/Draw/Text.h"

#include <map>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

using GradientRef = std::shared_ptr<const Gradient>;

/// All colours, text styles, shadows, numbers and looks of whole elements. Templates use them by name.
///
///     <Style>
///       <Font name="Manrope" weight="500" file="truetype/manrope/Manrope-Medium.ttf"/>
///       <Color name="Ink" value="2A1B34"/>
///       <Gradient name="Heart" angle="105" colors="FF4F79 FF8B5E"/>       (or stops="0 0.62 1")
///       <Shadow name="Rest" offset="0 -8" blur="24" color="Ink" alpha="0.06"/>
///       <Text name="Body" size="42" line="60" weight="500" tracking="-0.005"/>
///       <Number name="Margin" value="48"/>
///       <Button name="Primary" gradient="Heart" shadow="Glow"/>           what style="Primary" sets on a Button
///       <Button name="Soft" like="Primary" …/>                            the same, with some things different
///     </Style>
namespace Style {

/// Adds to the known style. Mistakes are logged with file and line.
void Read(std::string_view xml, std::string_view fileName);
/// Logs misspelt elements: those that are neither a kind of style nor a class. For a program that links all classes.
void CheckElements(std::string_view xml, std::string_view fileName);

/// Raise an ordinary error when the name is unknown.
::Color FindColor(std::string_view name);
GradientRef FindGradient(std::string_view name);
::Shadow FindShadow(std::string_view name);
TextStyle FindText(std::string_view name);
float FindNumber(std::string_view name);

struct Attribute {
    std::string Name;
    std::string Value;
};
/// The attributes that a named look sets on an element, or null.
const std::vector<Attribute>* FindLook(std::string_view element, std::string_view name);

}  // namespace Style

template <>
struct FieldForm<GradientRef> {
    static void Read(std::string_view text, GradientRef& value, FieldContext&) {
        value = text.empty() ? nullptr : Style::FindGradient(text);
    }
};
template <>
struct FieldForm<Shadow> {
    static void Read(std::string_view text, Shadow& value, FieldContext&) {
        value = text.empty() ? Shadow() : Style::FindShadow(text);
    }
};
template <>
struct FieldForm<TextStyle> {
    /// The tint is set by the element that shows the text.
    static void Read(std::string_view text, TextStyle& value, FieldContext&) { value = Style::FindText(text); }
};
