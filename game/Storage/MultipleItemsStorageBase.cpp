#include "game/Storage/MultipleItemsStorageBase.h"

#include "game/Storage/ReadablePart.h"
#include "game/Utils/Tirvo.h"

/// The prefix for the original text of an item that couldn't be read completely. Support can repair it from that.
static constexpr const char* UnreadPrefix = "Unread.";

void MultipleItemsStorageBase::Save() {
    if (IsChanging()) return;
    CacheCaptured();
    if (_isChanged || HasLastWriteFailed()) Finish(WriteInBackground()).Forget();
}

/// Static, so that it doesn't need this object any more.
Task<> MultipleItemsStorageBase::Finish(Task<> writing) {
    try {
        co_await writing;
    } catch (const std::exception& error) {
        LogFailure(error);
    }
}

void MultipleItemsStorageBase::ChangeInPassing(std::string_view name, const std::function<void()>& change) {
    const auto isThatOne = [name](const std::string& key) { return key == name; };
    CacheCaptured(isThatOne);
    const bool wasChanged = _isChanged;
    change();
    CacheCaptured(isThatOne);
    _isChanged = wasChanged;
}

void MultipleItemsStorageBase::DeleteData() {
    StorageBase::DeleteData();
    _cache.clear();
    _captured.clear();
}

std::string MultipleItemsStorageBase::GetSaveData() {
    _isChanged = false;
    return SerializedCache();
}

std::shared_ptr<void> MultipleItemsStorageBase::Take(const std::string& key, const ItemType& type) {
    if (const auto found = _captured.find(key); found != _captured.end()) {
        if (found->second.Type != &type) throw Error(key + " was asked for as another type of record");
        return found->second.Record;
    }
    const auto stored = _cache.find(key);
    const Json json = stored == _cache.end() ? Json() : ParseJson(stored->second);
    std::shared_ptr<void> record;
    try {
        record = type.Make(json.is_null() ? nullptr : &json);
    } catch (const std::exception&) {
        // The item is on all phones of the player. An error here would keep the game from starting on each of them.
        Tirvo::LogError("StorageError: " + key + ": " + Describe(std::current_exception()));
        const Json readable = ReadablePart(json, [&type](const Json& part) {
            try {
                return type.Make(&part) != nullptr;
            } catch (const std::exception&) {
                return false;
            }
        });
        record = type.Make(readable.is_null() ? nullptr : &readable);
        _cache[UnreadPrefix + key] = json.dump();
    }
    _captured[key] = {record, &type};
    return record;
}

void MultipleItemsStorageBase::Remove(const std::string& key) {
    _captured.erase(key);
    if (_cache.erase(key) > 0) _isChanged = true;
}

void MultipleItemsStorageBase::CacheCaptured(const std::function<bool(const std::string&)>& isWanted) {
    for (auto& [key, captured] : _captured) {
        if (isWanted && !isWanted(key)) continue;
        try {
            const Fingerprint now = captured.Type->Look(captured.Record.get());
            if (captured.Cached == now) continue;
            std::string text = captured.Type->Write(captured.Record.get());
            captured.Cached = now;
            std::string& cached = _cache[key];
            if (text == cached) continue;
            cached = std::move(text);
            _isChanged = true;
        } catch (...) {
            // One broken record must not keep the others from being saved.
            Tirvo::LogError("StorageError: " + key + ": " + Describe(std::current_exception()));
        }
    }
}

// Items are parsed only when they are requested, so that a start doesn't parse all chats. These two functions find the
// ends of values in a text that is known to be valid JSON.
static std::size_t EndOfString(std::string_view json, std::size_t at) {
    for (++at; json[at] != '"'; ++at)
        if (json[at] == '\\') ++at;
    return at + 1;
}

static std::size_t EndOfValue(std::string_view json, std::size_t at) {
    for (int depth = 0;; ++at) {
        const char mark = json[at];
        if (mark == '"') at = EndOfString(json, at) - 1;
        if (mark == '{' || mark == '[') ++depth;
        if (depth == 0 && (mark == ',' || mark == '}')) return at;
        if (mark == '}' || mark == ']') --depth;
    }
}

MultipleItemsStorageBase::Items MultipleItemsStorageBase::Split(std::string_view object) {
    constexpr const char* blanks = " \t\r\n";
    if (!IsJson(object)) throw Error("the save file is no JSON");
    std::size_t at = object.find_first_not_of(blanks);
    if (object[at] != '{') throw Error("the save file holds no items");

    Items items;
    while (object[at = object.find_first_of("\"}", at)] != '}') {
        const std::size_t end = EndOfString(object, at);
        const auto key = ParseJson(object.substr(at, end - at)).get<std::string>();
        at = object.find_first_not_of(blanks, object.find(':', end) + 1);
        const std::size_t next = EndOfValue(object, at);
        items[key] = object.substr(at, next - at);
        at = next;
    }
    return items;
}

std::string MultipleItemsStorageBase::Join(const Items& items) {
    std::size_t length = 200;  // room for what is added to the items
    for (const auto& [key, text] : items)
        length += key.size() + text.size() + 4;
    std::string all = "{";
    all.reserve(length);
    for (const auto& [key, text] : items) {
        if (all.size() > 1) all += ',';
        JsonHelp::AppendName(all, key);
        all += text;
    }
    all += '}';
    return all;
}

std::string MultipleItemsStorageBase::ItemText(std::string_view name) {
    CacheCaptured();
    const auto found = _cache.find(name);
    return found == _cache.end() ? "" : found->second;
}
