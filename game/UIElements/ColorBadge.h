#pragma once

#include "engine/Ui/Caption.h"
#include "engine/Ui/Plate.h"

#include <string_view>
#include <vector>

/// From which value on a badge looks how.
struct BadgeColors {
    float thresholdValue = 0;
    Color Plate;
    Color Ink;
};

/// "10 Dew Pine 30 Pine White": a value, the plate and the text of each step.
template <>
struct FieldForm<std::vector<BadgeColors>> {
    static void Read(std::string_view text, std::vector<BadgeColors>& value, FieldContext&);
};

/// A discount, the stronger the larger it is. Stands beside the caption that it colours.
class ColorBadge : public Component {
    COMPONENT(ColorBadge, Component, _badgeColors)

public:
    /// The first step that reaches the value counts, else the last one.
    void Setup(float discountValue, std::string_view textValue);

private:
    std::vector<BadgeColors> _badgeColors;
    bool _isSorted = false;
};
