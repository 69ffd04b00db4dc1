#pragma once

#include "engine/Core/Json.h"

#include <filesystem>

/// One step from an older form of the player's progress to a newer one.
class IStorageVersionMigrator {
public:
    virtual ~IStorageVersionMigrator() = default;
    /// Gets the whole content, or null when there is none.
    virtual Json Migrate(const Json& data, const std::filesystem::path& folder) const = 0;
    virtual int ToVersion() const = 0;
};

/// Converts the player's progress from the form of any older version to the current one.
class StorageMigrator {
public:
    static constexpr const char* VersionTag = "__version";
    static constexpr const char* CurrentVersion = "0.0.1";

    /// Raises an error when the content is no object. Without any content it looks for the first layout.
    static Json Migrate(Json data, const std::filesystem::path& folder);
    /// -1 when the content has no version. Only the number after the last point counts.
    static int TryReadVersion(const Json& data);
    static void SetVersion(Json& data, int version);

    /// The first layout had a file for each feature, in folders of their own.
    static bool HasFilesVer0(const std::filesystem::path& folder);
    static void DeleteFilesVer0(const std::filesystem::path& folder);
};
