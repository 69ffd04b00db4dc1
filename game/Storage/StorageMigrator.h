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

/// Brings the player's progress into today's form, whatever version of the game wrote it.
class StorageMigrator {
public:
    static constexpr const char* VersionTag = "__version";
    static constexpr const char* CurrentVersion = "0.0.1";

    /// Raises an error when the content is no object. Without any content it looks for the first layout.
    static Json Migrate(Json data, const std::filesystem::path& folder);
    /// -1 when the content doesn't say. Only the number behind the last point counts.
    static int TryReadVersion(const Json& data);
    static void SetVersion(Json& data, int version);

    /// The first layout had a file for each feature, in folders of their own.
    static bool HasFilesVer0(const std::filesystem::path& folder);
    static void DeleteFilesVer0(const std::filesystem::path& folder);
};
