#pragma once

#include "engine/Core/Date.h"

#include <cstdint>
#include <string>

/// Small settings of this device that outlive a restart but don't belong to the player's progress. Each change is kept
/// at once.
///
/// A key has one kind: once this process has used it as a number, setting it as a text raises an error.
class AppPlayerPrefs {
public:
    static constexpr const char* LogChannel = "AppPlayerPrefs";

    static std::int32_t GetInt(const std::string& key, std::int32_t defaultValue = 0);
    static void SetInt(const std::string& key, std::int32_t value);
    static float GetFloat(const std::string& key, float defaultValue = 0);
    static void SetFloat(const std::string& key, float value);
    static std::string GetString(const std::string& key, const std::string& defaultValue = "");
    static void SetString(const std::string& key, const std::string& value);

    static bool GetBool(const std::string& key, bool defaultValue = false);
    static void SetBool(const std::string& key, bool value);
    /// Returns the new value.
    static bool ToggleBool(const std::string& key, bool defaultValue = false);
    /// Always in the device's local time.
    static Date GetDate(const std::string& key, Date defaultValue = {});
    static void SetDate(const std::string& key, Date value);
    static TimeSpan GetTimeSpan(const std::string& key, TimeSpan defaultValue = {});
    static void SetTimeSpan(const std::string& key, TimeSpan value);
    static double GetDouble(const std::string& key);
    static void SetDouble(const std::string& key, double value);

    static bool HasKey(const std::string& key);
    static void DeleteKey(const std::string& key);
    static void DeleteAll();
    static void Save();
};
