/*
 * Records analytics and crash calls as dated JSON lines and answers questions about a Linux
 * machine. Both recorders turn a call into a small object and pass it to their own diary, which
 * queues it and writes the queue once permission is known. The device part keeps one random id in
 * its folder and derives the public id from it.
 */
#include "services/LocalServices.h"

#include "engine/Core/Clock.h"
#include "engine/Core/Digest.h"
#include "engine/Core/Files.h"
#include "engine/Core/Log.h"
#include "services/Desktop.h"
#include "services/DictionaryExtension.h"

#include <array>
#include <cstdlib>
#include <fstream>
#include <random>
#include <sys/utsname.h>

void Diary::Write(Json line) {
    // The time goes in first, so a key "at" in the line itself would replace it.
    Json dated{{"at", Clock::UtcNow().ToText()}};
    dated.update(line);
    std::lock_guard lock(_mutex);
    // Once 1000 lines wait, later ones are dropped and the earliest kept. Invalid UTF-8 is
    // replaced, as the default handler would throw.
    if (_waiting.size() < MostWaiting) _waiting.push_back(dated.dump(-1, ' ', false, Json::error_handler_t::replace));
    Flush();
}

void Diary::Allow(std::optional<bool> isAllowed) {
    std::lock_guard lock(_mutex);
    _isAllowed = isAllowed;
    Flush();
}

void Diary::Flush() {
    // The caller must hold the mutex. While the answer is unknown the queue stays; after "no", or
    // once the file name is empty, it is cleared unwritten.
    if (!_isAllowed.has_value()) return;
    if (*_isAllowed && !_waiting.empty() && !_file.empty()) {
        std::ofstream file(_file, std::ios::app);
        for (const std::string& line : _waiting)
            file << line << '\n';
    }
    _waiting.clear();
}

void Diary::Erase() {
    std::lock_guard lock(_mutex);
    std::remove(std::exchange(_file, "").c_str());
}

void LocalAnalytics::LogEvent(std::string_view name, const Parameters& parameters) {
    _diary.Write({{"event", name}, {"parameters", DictionaryExtension::ToObject(parameters)}});
}

void LocalAnalytics::SetUserProperty(std::string_view name, std::string_view value) {
    _diary.Write({{"property", name}, {"value", value}});
}

void LocalCrashReporter::Log(std::string_view text) {
    _diary.Write({{"log", text}});
}

void LocalCrashReporter::RecordError(std::string_view text, std::string_view stack) {
    _diary.Write({{"error", text}, {"stack", stack}});
}

void LocalCrashReporter::SetKey(std::string_view key, std::string_view value) {
    _diary.Write({{"key", key}, {"value", value}});
}

void LocalCrashReporter::SetUserId(std::string_view id) {
    _diary.Write({{"user", id}});
}

/// Half of a digest, from which the secret id can't be found.
std::string LocalDevice::UniqueId() const {
    return Sha256("public " + SecretId()).substr(0, 32);
}

std::string LocalDevice::SecretId() const {
    const std::string file = _folder + "/device-id";
    std::string id;
    if (std::ifstream(file) >> id) return id;
    // An id that couldn't be saved earlier is used again, so it stays the same while this object
    // lives, and saving is tried anew.
    id = std::exchange(_unsavedId, "");
    std::random_device random;
    // Each round adds 8 hex digits, padded with zeros, so four rounds make 32. A reused id skips
    // the loop.
    while (id.size() < 32)
        id += fmt::format("{:08x}", random());
    try {
        Files::Write(file, id);
    } catch (const Error& error) {
        Log::Warning("Services", "{} can't be written: {}", file, error.what());
        _unsavedId = id;
    }
    return id;
}

std::string LocalDevice::Model() const {
    return "Linux desktop";
}

std::string LocalDevice::SystemName() const {
    utsname name{};
    uname(&name);
    return fmt::format("{} {}", name.sysname, name.release);
}

std::string LocalDevice::SystemLanguage() const {
    static constexpr std::array<std::pair<std::string_view, std::string_view>, 15> names{
        {{"en", "English"},
         {"ru", "Russian"},
         {"fr", "French"},
         {"de", "German"},
         {"es", "Spanish"},
         {"it", "Italian"},
         {"pt", "Portuguese"},
         {"tr", "Turkish"},
         {"pl", "Polish"},
         {"cs", "Czech"},
         {"el", "Greek"},
         {"ro", "Romanian"},
         {"ja", "Japanese"},
         {"zh_TW", "ChineseTraditional"},
         {"zh", "ChineseSimplified"}}};
    // The first variable that is set and not empty decides, even if its language isn't listed:
    // LC_ALL "C" gives English whatever LANG says. Codes match as prefixes, so "zh_TW" must stand
    // before "zh".
    for (const char* variable : {"LC_ALL", "LC_MESSAGES", "LANG"}) {
        const char* value = std::getenv(variable);
        if (!value || !*value) continue;
        for (const auto& [code, name] : names)
            if (std::string_view(value).starts_with(code)) return std::string(name);
        break;
    }
    return "English";
}

bool LocalDevice::OpenUrl(const std::string& url) {
    const bool isKnown = url.starts_with("https://") || url.starts_with("http://") || url.starts_with("mailto:");
    if (!isKnown) {
        Log::Error("Device", "a link of this kind is not opened");
        return false;
    }
    return Desktop::Start({"xdg-open", url});
}
