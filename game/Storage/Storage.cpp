#include "game/Storage/Storage.h"

#include "game/Storage/StorageMigrator.h"

static const std::string& Version() {
    static const std::string text = Json(StorageMigrator::CurrentVersion).dump();
    return text;
}

void Storage::CreateEmptyData() {
    _cache = Split(StorageMigrator::Migrate(nullptr, Folder()).dump());
}

void Storage::ApplyLoadedData(std::string_view data) {
    Items items = Split(data);
    const auto version = items.find(StorageMigrator::VersionTag);
    const bool isCurrent = version != items.end() && version->second == Version();
    _cache = isCurrent ? std::move(items) : Split(StorageMigrator::Migrate(ParseJson(data), Folder()).dump());
}

void Storage::DeleteData() {
    MultipleItemsStorageBase::DeleteData();
    StorageMigrator::DeleteFilesVer0(Folder());
}

std::string Storage::SerializedCache() {
    _cache.try_emplace(StorageMigrator::VersionTag, Version());
    return MultipleItemsStorageBase::SerializedCache();
}

SsaPublicPlayerState Storage::GetFullState() {
    CacheCaptured();
    return {_cache.begin(), _cache.end()};
}

SsaPublicPlayerState Storage::GetPartialState(const std::set<std::string>& ids) {
    const auto isWanted = [&](const std::string& key) {
        return !key.starts_with("ChatHistoryData") || ids.contains(key);
    };
    CacheCaptured(isWanted);
    SsaPublicPlayerState state;
    for (const auto& [key, text] : _cache)
        if (isWanted(key)) state.emplace_hint(state.end(), key, text);
    return state;
}

Task<> Storage::SaveComparedItems() {
    return WriteInBackground(SerializedCache());
}

void Storage::SaveStateToFileSystem(const SsaRestLongUserState& state) {
    Items items{{StorageMigrator::VersionTag, Version()}};
    for (const auto& [key, text] : state.playerState) {
        if (StateKeys::IsMetadataKey(key)) continue;
        try {
            items[key] = ParseJson(text).dump();
        } catch (const Error&) {
            std::throw_with_nested(Error("the server's " + key + " can't be read"));
        }
    }
    Write(Join(items));
    // The version before the server's must not come back.
    std::error_code error;
    std::filesystem::remove(BackupPath(), error);
    _cache = std::move(items);
    _captured.clear();
}
