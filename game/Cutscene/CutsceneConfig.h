/*
 * Holds the durations as a list of keys and values, together with an optional table of progress
 * points. Code asks for a duration by one of the key constants, and the lookup searches the list
 * each time.
 */
#pragma once

#include "game/DataClasses/Chat/RelationshipProgressConfig.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <optional>

/// The durations of a date, and its progress points.
struct CutsceneConfig : ConfigBase {
    // These strings are compared with Seconds::Key as they are. If one is changed here but not in
    // the configuration, GetValue logs an error and returns 0.
    static constexpr const char* ChangeBackgroundDurationKey = "ChangeBackgroundDuration";
    static constexpr const char* ChangeBackgroundColorDurationKey = "ChangeBackgroundColorDuration";
    static constexpr const char* ChangeNpcEmotionDurationKey = "ChangeNpcEmotionDuration";
    static constexpr const char* ShowNPCDurationKey = "ShowNPCDuration";
    static constexpr const char* HideNpcDurationKey = "HideNpcDuration";
    static constexpr const char* TapHintFadeDurationKey = "TapHintFadeDuration";
    static constexpr const char* DelayToShowNavbarKey = "DelayToShowNavbar";

    struct Seconds {
        std::string Key;
        float Value = 0;
        RECORD(Seconds, Key, Value)
    };
    std::vector<Seconds> Values;
    // The leading colons are needed, because the member has the same name as its type and hides it
    // inside this struct.
    std::optional<::RelationshipProgressConfig> RelationshipProgressConfig;
    RECORD_OF(CutsceneConfig, ConfigBase, Values, RelationshipProgressConfig)

    static const CutsceneConfig& Current();

    // For keys that may be absent: the empty result tells a missing entry from a duration of 0.
    std::optional<float> TryGetValue(std::string_view key) const;
    /// Logs an unknown key and returns 0.
    float GetValue(std::string_view key) const;
    /// Below 0, the points on the date's last line count.
    int GetProgressPoints(std::string_view groupId, std::string_view cutsceneId) const;
};
