/*
 * Brings the JSON of a save up to date by running, in order, the steps whose target version is
 * above the one in the data. The version is a member of the data itself, and is stamped again
 * after each step.
 */
#include "game/Storage/StorageMigrator.h"

#include "engine/Core/Error.h"
#include "game/Storage/StorageMigratorV0.h"

#include <algorithm>
#include <charconv>

Json StorageMigrator::Migrate(Json data, const std::filesystem::path& folder) {
    static const StorageMigratorV0 toFirst;
    static const std::array<const IStorageVersionMigrator*, 1> steps{&toFirst};  // in the order of their versions

    // Null is what Storage passes when no file could be loaded; the steps then start from nothing.
    if (!data.is_null() && !data.is_object()) throw Error("the save file holds no items");
    const int version = TryReadVersion(data);
    for (const IStorageVersionMigrator* step : steps) {
        if (step->ToVersion() <= version) continue;
        data = step->Migrate(data, folder);
        SetVersion(data, step->ToVersion());
    }
    return data;
}

int StorageMigrator::TryReadVersion(const Json& data) {
    const auto tag = data.is_object() ? data.find(VersionTag) : data.end();
    if (tag == data.end() || !tag->is_string()) return -1;
    const auto& text = tag->get_ref<const std::string&>();
    // Reads what follows the last dot, so "0.0.3" gives 3. Without a dot, npos + 1 is 0 and the
    // whole text is read. A rest such as "3b" gives -1, like a missing tag.
    const char* start = text.data() + (text.rfind('.') + 1);
    const char* end = text.data() + text.size();
    int version = -1;
    const auto [stop, error] = std::from_chars(start, end, version);
    return error == std::errc() && stop == end ? version : -1;
}

void StorageMigrator::SetVersion(Json& data, int version) {
    data[VersionTag] = "0.0." + std::to_string(version);
}

bool StorageMigrator::HasFilesVer0(const std::filesystem::path& folder) {
    std::error_code error;
    return std::filesystem::exists(folder / "Player/PlayerData.json", error);
}

void StorageMigrator::DeleteFilesVer0(const std::filesystem::path& folder) {
    StorageMigratorV0::DeleteFiles(folder);
}
