#pragma once

#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

/// Files that must never be lost or half written. Only their owner may read them.
namespace Files {

/// Nothing when there is no such file. Raises an error when there is one that can't be read.
std::optional<std::string> Read(const std::filesystem::path& path);

/// Replaces a file by a new version that is safely on the disk when this returns. Whenever the program is killed or the
/// power fails, the old version or the new one is there as a whole. With a backup the old version moves there, and for
/// a moment it is only there. Raises an error when it fails; then nothing has changed. Makes the folder when there is
/// none.
void Write(const std::filesystem::path& path, std::string_view bytes, const std::filesystem::path& backup = {});

/// Whether a path that was put together from names from outside leads to something below the folder where it begins. It
/// doesn't with empty, "." or ".." parts, with "\\" or with a zero byte.
bool StaysInside(std::string_view path);

/// Renames a file that can't be used to "<name>.bad", so that it isn't overwritten and can still be restored.
void SetAside(const std::filesystem::path& path);

}  // namespace Files
