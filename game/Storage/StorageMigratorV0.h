#pragma once

#include "game/Storage/StorageMigrator.h"

/// Collects the items from the first layout of the game.
class StorageMigratorV0 : public IStorageVersionMigrator {
public:
    /// Files that are missing or damaged are passed over. Where there never was a first layout, the content stays.
    Json Migrate(const Json& data, const std::filesystem::path& folder) const override;
    int ToVersion() const override { return 1; }

    static void DeleteFiles(const std::filesystem::path& folder);
};
