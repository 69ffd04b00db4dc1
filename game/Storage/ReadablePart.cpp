/*
 * Cuts an item down to what its record can read: a value that fails as a whole is taken apart and
 * rebuilt from the members that pass.
 */
#include "game/Storage/ReadablePart.h"

#include <optional>

using Test = std::function<bool(const Json&)>;

/// Tests each member on its own, so that a long history isn't read again for each of its lines.
static std::optional<Json> Sift(const Json& value, const Test& fits) {
    if (fits(value)) return std::optional<Json>(std::in_place, value);
    if (!value.is_structured()) return std::nullopt;

    const Json empty = value.is_array() ? Json::array() : Json::object();
    Json kept = empty;
    for (const auto& member : value.items()) {
        const auto add = [&](Json& whole, const Json& part) {
            if (whole.is_array()) return whole.push_back(part);
            whole[member.key()] = part;
        };
        // Wraps the part in an otherwise empty parent, level by level, so that the caller's test
        // always gets a whole item.
        const Test fitsHere = [&](const Json& part) {
            Json alone = empty;
            add(alone, part);
            return fits(alone);
        };
        if (const auto part = Sift(member.value(), fitsHere)) add(kept, *part);
    }
    // Members that pass one by one may still fail together, so what was kept is tested once more.
    if (!fits(kept)) return std::nullopt;
    return std::optional<Json>(std::in_place, std::move(kept));
}

Json ReadablePart(const Json& item, const Test& canBeRead) {
    const std::optional<Json> part = Sift(item, canBeRead);
    return part ? *part : Json();
}
