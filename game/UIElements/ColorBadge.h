#pragma once

#include "engine/Ui/Caption.h"
#include "engine/Ui/Plate.h"

#include <string_view>
#include <vector>

/// The colours of a badge from a certain value on.
struct BadgeColors {
    float thresholdValue = 0;
    Color Plate;
    Color Ink;
};

/// "10 Dew Pine 30 Pine White": for each step the value, the colour of the plate and that of the text.
template <>
struct FieldForm<std::vector<BadgeColors>> {
    static void Read(std::string_view text, std::vector<BadgeColors>& value, FieldContext&);
};

/// Colours a discount by its size. It belongs on the same object as the caption.
class ColorBadge : public Component {
    COMPONENT(ColorBadge, Component, _badgeColors)

public:
    /// Uses the first step that reaches the value, otherwise the last one.
    void Setup(float discountValue, std::string_view textValue);

private:
    std::vector<BadgeColors> _badgeColors;
    bool _isSorted = false;
};
