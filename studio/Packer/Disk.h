#pragma once

#include <filesystem>
#include <string>
#include <string_view>

/// Reads and writes the packer's files.
namespace Disk {

/// Throws an ordinary error that names the file.
std::string Read(const std::filesystem::path& path);
/// Writes a temporary file that then replaces the old one, so the file is always complete.
void Write(const std::filesystem::path& path, std::string_view bytes);
/// Hexadecimal digits that differ for any two contents.
std::string Hash(std::string_view bytes);

}  // namespace Disk
