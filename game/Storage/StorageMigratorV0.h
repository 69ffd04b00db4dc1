#pragma once

#include "game/Storage/StorageMigrator.h"

/// Collects the items from the first layout of the game.
class StorageMigratorV0 : public IStorageVersionMigrator {
public:
    /// Skips missing and damaged files. Without files of the first layout the content stays as it is.
    Json Migrate(const Json& data, const std::filesystem::path& folder) const override;
    int ToVersion() const override { return 1; }

    static void DeleteFiles(const std::filesystem::path& folder);
};
