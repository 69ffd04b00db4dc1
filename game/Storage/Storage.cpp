#include "game/Storage/Storage.h"

#include "game/Player/PlayerData.h"
#include "game/Storage/StorageMigrator.h"
#include "game/Synchronization/SsaPublicPlayerStateExtensions.h"
#include "game/Utils/Tirvo.h"

/// A member of the file that isn't an item, and is never uploaded.
static constexpr const char* OriginTag = "__origin";

static const std::string& Version() {
    static const std::string text = Json(StorageMigrator::CurrentVersion).dump();
    return text;
}

void Storage::CreateEmptyData() {
    _cache = Split(StorageMigrator::Migrate(nullptr, Folder()).dump());
}

void Storage::ApplyLoadedData(std::string_view data) {
    Items items = Split(data);
    const auto written = items.find(OriginTag);
    const auto origin = written == items.end() ? SaveOrigin() : ReadJson<SaveOrigin>(written->second);
    // Name and gems must not fall back to defaults while the backup or the server may still have them.
    if (const auto player = items.find(PlayerData::SaveName); origin.StateId != 0 && player != items.end())
        ReadJson<std::optional<PlayerData>>(player->second);
    const auto version = items.find(StorageMigrator::VersionTag);
    const bool isCurrent = version != items.end() && version->second == Version();
    _cache = isCurrent ? std::move(items) : Split(StorageMigrator::Migrate(ParseJson(data), Folder()).dump());
    _cache.erase(OriginTag);
    _origin = origin;
}

void Storage::DeleteData() {
    MultipleItemsStorageBase::DeleteData();
    StorageMigrator::DeleteFilesVer0(Folder());
}

std::string Storage::SerializedCache() {
    _cache.try_emplace(StorageMigrator::VersionTag, Version());
    return JoinWithOrigin(_cache, _origin);
}

std::string Storage::JoinWithOrigin(const Items& items, const std::optional<SaveOrigin>& origin) {
    std::string text = Join(items);
    if (!origin || origin->Exchange == 0) return text;
    text.back() = ',';  // the items always have the version
    JsonHelp::AppendName(text, OriginTag);
    AppendJson(text, *origin);
    text += '}';
    return text;
}

SaveOrigin Storage::NextOrigin(std::int64_t stateId, Date saveDate) const {
    return {_origin ? _origin->Exchange + 1 : 1, stateId, saveDate};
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

Task<> Storage::SaveComparedItems(std::int64_t stateId, Date saveDate) {
    _origin = NextOrigin(stateId, saveDate);
    return WriteInBackground();
}

void Storage::SaveStateToFileSystem(const SsaRestLongUserState& state) {
    Items items{{StorageMigrator::VersionTag, Version()}};
    for (const auto& [key, text] : state.playerState) {
        if (StateKeys::IsMetadataKey(key) || key == OriginTag) continue;
        try {
            items[key] = ParseJson(text).dump();
        } catch (const Error&) {
            std::throw_with_nested(Error("the server's " + key + " can't be read"));
        }
    }
    const auto origin = NextOrigin(state.stateId, SsaPublicPlayerStateExtensions::GetLastSaveDate(state.playerState));
    try {
        Write(JoinWithOrigin(items, origin));
        // The backup is from before the server's state, and must not be loaded any more.
        std::error_code error;
        std::filesystem::remove(BackupPath(), error);
    } catch (const std::exception& error) {
        // Without this, the game wouldn't start while the disk is full. The server keeps this state, too.
        LogFailure(error);
    }
    _origin = origin;
    _cache = std::move(items);
    _captured.clear();
}
