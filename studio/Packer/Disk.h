#pragma once

#include <filesystem>
#include <string>
#include <string_view>

/// What the packer reads and writes.
namespace Disk {

/// Throws an ordinary error that names the file.
std::string Read(const std::filesystem::path& path);
/// The whole file or nothing: it is written aside and then takes its place.
void Write(const std::filesystem::path& path, std::string_view bytes);
/// Hexadecimal digits that tell any two contents apart.
std::string Hash(std::string_view bytes);

}  // namespace Disk
