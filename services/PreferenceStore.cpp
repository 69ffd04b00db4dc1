/*
 * Holds settings in a map and writes them to a JSON file only on Flush, so changes without a later
 * Flush are lost when the program ends. The constructor loads the file. An empty _file means
 * memory only: loading and Flush then do nothing, and Forget switches to this state.
 */
#include "services/PreferenceStore.h"

#include "engine/Core/Files.h"
#include "engine/Core/Log.h"
#include "engine/Core/RecordJson.h"

LocalPreferenceStore::LocalPreferenceStore(std::string file) : _file(std::move(file)) {
    if (_file.empty()) return;
    try {
        const auto text = Files::Read(_file);
        if (!text) return;
        const Json json = ParseJson(*text);
        for (const auto& [key, value] : json.items()) {
            // Values of other kinds, such as true or null, are skipped and are missing from the
            // next Flush.
            if (value.is_number_integer()) _values[key] = FromJson<std::int32_t>(value);
            if (value.is_number_float()) _values[key] = value.get<float>();
            if (value.is_string()) _values[key] = value.get<std::string>();
        }
    } catch (const std::exception& error) {
        Log::Error("Preferences", "{} can't be read: {}", _file, error.what());
        Files::SetAside(_file);
    }
}

std::optional<PreferenceStore::Value> LocalPreferenceStore::Find(const std::string& key) const {
    const auto found = _values.find(key);
    return found == _values.end() ? std::nullopt : std::optional(found->second);
}

void LocalPreferenceStore::Set(const std::string& key, Value value) {
    _values[key] = std::move(value);
}

void LocalPreferenceStore::Forget() {
    _values.clear();
    // _file is emptied before anything is removed, so a later Flush can't bring the file back,
    // even if a removal throws.
    const std::filesystem::path file = std::exchange(_file, "");
    std::filesystem::remove(file);
    // Half-written and damaged versions hold the player's values, too.
    const std::string versions = file.filename().string() + ".";
    // A folder that can't be opened gives an empty loop instead of an exception.
    std::error_code ignored;
    for (const auto& entry : std::filesystem::directory_iterator(file.parent_path(), ignored))
        if (entry.path().filename().string().starts_with(versions)) std::filesystem::remove(entry);
}

void LocalPreferenceStore::Flush() {
    if (_file.empty()) return;
    Json json = Json::object();
    for (const auto& [key, value] : _values)
        std::visit([&](const auto& one) { json[key] = ToJson(one); }, value);
    // Invalid UTF-8 is written as a replacement character; by default dump would throw, and one
    // bad text would keep all settings from being saved.
    Files::Write(_file, json.dump(2, ' ', false, Json::error_handler_t::replace));
}
