/*
 * Keeps typed settings in the platform's preferences, with a cache of this process in front.
 * Integers, floats and texts go straight through the templates Get and Set; a bool is kept as an
 * integer, and dates, time spans and doubles as texts. Reads try the cache first, while a change
 * goes to both the cache and the store.
 */
#include "game/Storage/AppPlayerPrefs.h"

#include "engine/Core/Error.h"
#include "game/Preferences.h"
#include "game/Utils/Tirvo.h"
#include "services/Services.h"

#include <algorithm>
#include <charconv>
#include <fmt/format.h>
#include <map>

namespace {

using Value = PreferenceStore::Value;

/// The values that this process has read or written. They outlive a reload of the game.
std::map<std::string, Value> cached;

// A missing value, or one of another kind, gives the default. The default isn't cached, so merely
// asking for a missing key doesn't fix its kind for Set.
template <class T>
T Get(const std::string& key, T defaultValue) {
    const auto known = cached.find(key);
    if (known != cached.end())
        if (const T* value = std::get_if<T>(&known->second)) return *value;

    const auto stored = Services::Preferences().Find(key);
    const T* value = stored ? std::get_if<T>(&*stored) : nullptr;
    if (!value) return defaultValue;
    cached[key] = *value;
    return *value;
}

template <class T>
void Set(const std::string& key, T value) {
    const auto known = cached.find(key);
    // Checked before anything is written, so a refused value leaves both the store and the cache
    // as they were.
    if (known != cached.end() && !std::holds_alternative<T>(known->second)) {
        const std::string message =
            fmt::format("Possible PlayerPrefs value override by key: '{}' with value: '{}'", key, value);
        Tirvo::LogError(message);
        throw Error(message);
    }
    Services::Preferences().Set(key, value);
    Preferences::Save();
    // Comes last for two reasons: an exception above must not leave an unsaved value in the cache,
    // and the move empties a text that the store still needed.
    cached[key] = std::move(value);
}

template <class Number>
bool Parse(std::string_view text, Number& number) {
    // The whole text must be the number: "12" passes, while "12x", " 12" and a number too large
    // for the type fail.
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    return error == std::errc() && end == text.data() + text.size();
}

// A date is written as its ticks, with this mark for UTC above them.
constexpr std::int64_t UtcMark = std::int64_t{1} << 62;
// Lower than UtcMark, so the ticks of a valid date don't touch the bit of the mark.
constexpr std::int64_t LastTick = 3'155'378'975'999'999'999;

}  // namespace

std::int32_t AppPlayerPrefs::GetInt(const std::string& key, std::int32_t defaultValue) {
    return Get(key, defaultValue);
}
void AppPlayerPrefs::SetInt(const std::string& key, std::int32_t value) {
    Set(key, value);
}
float AppPlayerPrefs::GetFloat(const std::string& key, float defaultValue) {
    return Get(key, defaultValue);
}
void AppPlayerPrefs::SetFloat(const std::string& key, float value) {
    Set(key, value);
}
std::string AppPlayerPrefs::GetString(const std::string& key, const std::string& defaultValue) {
    return Get(key, defaultValue);
}
void AppPlayerPrefs::SetString(const std::string& key, const std::string& value) {
    Set(key, value);
}

bool AppPlayerPrefs::GetBool(const std::string& key, bool defaultValue) {
    // Only 1 counts as true; a key that holds 2 reads as false.
    return GetInt(key, defaultValue) == 1;
}
void AppPlayerPrefs::SetBool(const std::string& key, bool value) {
    SetInt(key, value);
}

bool AppPlayerPrefs::ToggleBool(const std::string& key, bool defaultValue) {
    const bool value = !GetBool(key, defaultValue);
    SetBool(key, value);
    return value;
}

Date AppPlayerPrefs::GetDate(const std::string& key, Date defaultValue) {
    std::int64_t binary = 0;
    if (!Parse(GetString(key), binary)) return defaultValue;
    // Keeps the lower 62 bits, which removes the mark and the sign. Ticks that are still above
    // LastTick can't be a date and give the default.
    const std::int64_t ticks = binary & (UtcMark - 1);
    return ticks > LastTick ? defaultValue : Date{ticks, DateKind::Utc}.ToLocal();
}

void AppPlayerPrefs::SetDate(const std::string& key, Date value) {
    // Stored in UTC, so the moment stays the same when the device changes its time zone.
    SetString(key, std::to_string(value.ToUtc().Ticks | UtcMark));
}

TimeSpan AppPlayerPrefs::GetTimeSpan(const std::string& key, TimeSpan defaultValue) {
    return TimeSpan::Parse(GetString(key)).value_or(defaultValue);
}

void AppPlayerPrefs::SetTimeSpan(const std::string& key, TimeSpan value) {
    SetString(key, value.ToText());
}

double AppPlayerPrefs::GetDouble(const std::string& key) {
    std::string text = GetString(key, "0.0");
    // Commas count as thousands separators: "+1,234.5" becomes 1234.5, but "1,5" becomes 15. The
    // plus has to go because from_chars refuses a leading one.
    std::erase_if(text, [](char c) { return c == ',' || c == ' ' || c == '+'; });
    double number = 0;
    return Parse(text, number) ? number : 0;
}

void AppPlayerPrefs::SetDouble(const std::string& key, double value) {
    // Writes the shortest text that reads back as the same number, with a point in any locale.
    SetString(key, fmt::format("{}", value));
}

bool AppPlayerPrefs::HasKey(const std::string& key) {
    return cached.contains(key) || Services::Preferences().Find(key).has_value();
}

void AppPlayerPrefs::DeleteKey(const std::string& key) {
    // Without this, Get would go on returning the deleted value, and Set would still insist on its
    // old kind.
    cached.erase(key);
    Services::Preferences().Delete(key);
}

void AppPlayerPrefs::DeleteAll() {
    cached.clear();
    Services::Preferences().DeleteAll();
}

void AppPlayerPrefs::Save() {
    Services::Preferences().Flush();
}
