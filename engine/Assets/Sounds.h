#pragma once

#include "engine/Core/ClassInfo.h"
#include "engine/Sound/Clip.h"

/// Packaged short sounds by their path, "Sounds/WheelTick". Each is read once and kept.
namespace Sounds {

/// A missing or broken sound is logged once and gives silence, never null.
ClipPtr Find(std::string_view path);

}  // namespace Sounds

template <>
struct FieldForm<ClipPtr> {
    static void Read(std::string_view text, ClipPtr& value, FieldContext&) {
        value = text.empty() ? nullptr : Sounds::Find(text);
    }
};
