#pragma once

#include "engine/Core/Record.h"

#include <compare>
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

/// The version of the game, of a save file, of a configuration record or of a story.
struct Version {
    std::int32_t major = 0;
    std::int32_t minor = 0;
    std::int32_t patch = 0;

    static const Version Default;  ///< 1.0.0
    static const Version Zero;

    friend constexpr auto operator<=>(const Version&, const Version&) = default;
    bool IsGreaterThan(const Version& compared) const { return *this > compared; }
    /// Whether the current version is new enough.
    static bool IsGreaterThanOrEqual(const Version& baseVersion, const Version& currentVersion) {
        return currentVersion >= baseVersion;
    }

    std::string ToString() const;
    /// "2.5" is 2.5.0. Anything after a third dot is ignored.
    static std::optional<Version> FromString(std::string_view version);

    RECORD(Version, major, minor, patch)
};

inline constexpr Version Version::Default{1, 0, 0};
inline constexpr Version Version::Zero{0, 0, 0};
