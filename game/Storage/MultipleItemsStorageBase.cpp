#include "game/Storage/MultipleItemsStorageBase.h"

#include "game/Utils/Tirvo.h"

static std::string ToText(const Json& json) { return json.dump(-1, ' ', false, Json::error_handler_t::replace); }

void MultipleItemsStorageBase::DeleteData() {
    StorageBase::DeleteData();
    _cache.clear();
    _captured.clear();
}

std::string MultipleItemsStorageBase::GetSaveData() {
    CacheCaptured();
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
    } catch (...) {
        Tirvo::LogError("StorageError: " + key + ": " + Describe(std::current_exception()));
        throw;
    }
    _captured[key] = {record, &type};
    return record;
}

void MultipleItemsStorageBase::Remove(const std::string& key) {
    _captured.erase(key);
    _cache.erase(key);
}

void MultipleItemsStorageBase::CacheCaptured() {
    for (const auto& [key, captured] : _captured) {
        try {
            _cache[key] = captured.Type->Write(captured.Record.get());
        } catch (...) {
            // One broken record must not keep all others from being saved.
            Tirvo::LogError("StorageError: " + key + ": " + Describe(std::current_exception()));
        }
    }
}

MultipleItemsStorageBase::Items MultipleItemsStorageBase::Split(const Json& object) {
    if (!object.is_object()) throw Error("the save file holds no items");
    Items items;
    for (const auto& [key, value] : object.items()) items[key] = ToText(value);
    return items;
}

std::string MultipleItemsStorageBase::Join(const Items& items) {
    std::size_t length = 2;
    for (const auto& [key, text] : items) length += key.size() + text.size() + 4;
    std::string all = "{";
    all.reserve(length);
    for (const auto& [key, text] : items) {
        if (all.size() > 1) all += ',';
        all += ToText(key);
        all += ':';
        all += text;
    }
    return all += '}';
}
