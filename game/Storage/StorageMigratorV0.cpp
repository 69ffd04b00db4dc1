/*
 * Turns the separate JSON files of the first layout into one object with an item per feature. The
 * table OldFiles joins the parts: Migrate reads the path of a row, has its converter reshape the
 * parsed JSON and stores the result under the row's item name, and DeleteFiles removes the same
 * paths. Converters signal unusable content by throwing, and Migrate catches that for each file
 * separately.
 */
#include "game/Storage/StorageMigratorV0.h"

#include "engine/Core/Error.h"
#include "engine/Core/Files.h"

#include <algorithm>
#include <array>
#include <span>

// Those files store the states by name. The index is the number that is stored now.
static constexpr std::array<std::string_view, 7> CharacterStates{
    "InPool", "InQueue", "PendingMatch", "Matched", "Disliked", "BlindDateDisliked", "SecondaryPool"};
static constexpr std::array<std::string_view, 4> ChatStates{"Online", "Inactive", "Offline", "Completed"};

// The position is returned as text, so "Matched" becomes the string "3". Reordering a table would
// change what migrated saves mean.
static std::string NumberOf(const Json& name, std::span<const std::string_view> names) {
    const auto found = std::find(names.begin(), names.end(), name.get_ref<const std::string&>());
    if (found == names.end()) throw Error("there is no such state");
    return std::to_string(found - names.begin());
}

/// A list of objects with one member each becomes one object.
static Json Merge(const Json& list) {
    if (!list.is_array()) throw Error("expected a list");
    Json merged = Json::object();
    // [{"a": 1}, {"b": 2}] gives {"a": 1, "b": 2}; for a repeated key the later entry wins.
    for (const Json& one : list)
        merged.update(one);
    return merged;
}

static Json Data(const Json& file) {
    return file.at("data");
}

static Json BundleHashes(const Json& file) {
    return file.at("data").at("BundleIdToHash");
}

static Json Deck(const Json& file) {
    Json deck = file.at("data");
    Json states = Merge(deck.at("charStates"));
    for (auto& [id, state] : states.items())
        state = NumberOf(state, CharacterStates);
    deck["charStates"] = states;

    // Only the first entry is examined, so a list is taken to be wholly old or wholly new. A
    // missing or empty list stays untouched.
    const auto startsOld = [&](const char* name, auto isOld) {
        const auto list = deck.find(name);
        return list != deck.end() && list->is_array() && !list->empty() && isOld(list->front());
    };
    if (startsOld("charQueue", [](const Json& first) { return first.is_string(); }))
        for (Json& one : deck["charQueue"])
            one = {{"id", one}, {"isBlindDate", false}};
    if (startsOld("matches", [](const Json& first) { return !first.contains("id"); }))
        for (Json& one : deck["matches"]) {
            // An empty object has no first member to read below. {"a7": t} becomes an entry with
            // the id "a7" and the matchEndTime t.
            if (!one.is_object() || one.empty()) throw Error("expected a match");
            const auto match = one.begin();
            one = Json{{"id", match.key()}, {"isBlindDate", false}, {"matchEndTime", *match}};
        }
    return deck;
}

static Json Chats(const Json& file) {
    Json chats = file.at("data");
    Json states = Merge(chats.at("chatStates"));
    for (auto& [id, chat] : states.items())
        chat["state"] = NumberOf(chat.at("state"), ChatStates);
    chats["chatStates"] = states;
    return chats;
}

struct OldFile {
    const char* Item;
    const char* Path;
    Json (*Convert)(const Json& file);
};
static constexpr std::array<OldFile, 7> OldFiles{{
    {"AdPlacementList", "Ads/AdsData.json", Data},
    {"BoosterData", "Boosts/BoostManager.json", Data},
    {"BundlesCache", "Bundles/BundlesDownloading.json", BundleHashes},
    {"CharactersStoreData", "Characters/Characters.json", Deck},
    {"ChatsManagerData", "Chats/ChatStates.json", Chats},
    {"PlayerData", "Player/PlayerData.json", Data},
    {"QuestManagerData", "Quests/QuestManagerData.json", Data},
}};

Json StorageMigratorV0::Migrate(const Json& data, const std::filesystem::path& folder) const {
    // Once old files exist, they alone make up the result and the passed content is ignored.
    if (!StorageMigrator::HasFilesVer0(folder)) return data.is_null() ? Json::object() : data;
    Json items = Json::object();
    for (const OldFile& file : OldFiles) {
        try {
            const auto text = Files::Read(folder / file.Path);
            // The right side is evaluated before the item is created, so a converter that throws
            // leaves no null entry behind.
            if (text && !text->empty()) items[file.Item] = file.Convert(ParseJson(*text));
        } catch (const std::exception&) {
            // A damaged file must not cost the other features.
        }
    }
    return items;
}

// Because an error code is passed, a file that is missing or can't be removed doesn't stop the
// loop.
void StorageMigratorV0::DeleteFiles(const std::filesystem::path& folder) {
    std::error_code error;
    for (const OldFile& file : OldFiles)
        std::filesystem::remove(folder / file.Path, error);
}
