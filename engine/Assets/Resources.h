#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

/// The files that are packaged with the program, found by their path without an ending: "Settings/BalanceConfig".
namespace Resources {

/// Adds a folder of files. Its files hide those of the same path in earlier folders.
void AddFolder(std::string folder);
const std::vector<std::string>& Folders();
void Clear();

/// The full name of the file, or "" when there is none. Without an ending, the first of `endings` that exists counts.
std::string Find(std::string_view path, std::string_view endings = ".json .txt .xml");
bool Has(std::string_view path);
/// Throw an ordinary error that names the path when there is no such file.
std::string ReadText(std::string_view path);
std::vector<std::uint8_t> ReadBytes(std::string_view path, std::string_view endings = "");
/// The paths of all files of a folder, without endings, in the order of their names.
std::vector<std::string> List(std::string_view folder);

}  // namespace Resources
