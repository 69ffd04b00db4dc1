/*
 * Turns short resource paths into real files by walking one shared list of folders and testing the
 * disk on each call. Both readers go through `Find`, so the first folder with a match supplies the
 * content, while `List` merges the names from all folders. Nothing is cached here, so a folder
 * added or cleared changes the very next lookup.
 */
#include "engine/Assets/Resources.h"

#include "engine/Core/ClassInfo.h"
#include "engine/Core/Error.h"
#include "engine/Core/Files.h"

#include <filesystem>
#include <set>

namespace fs = std::filesystem;

static std::vector<std::string> resourceFolders;

void Resources::AddFolder(std::string folder) {
    // Put at the front because `Find` stops at its first hit.
    resourceFolders.insert(resourceFolders.begin(), std::move(folder));
}

const std::vector<std::string>& Resources::Folders() {
    return resourceFolders;
}

void Resources::Clear() {
    resourceFolders.clear();
}

std::string Resources::Find(std::string_view path, std::string_view endings) {
    for (const std::string& folder : resourceFolders) {
        // The path as given is tried first, then each ending, before the next folder gets its
        // turn. So `a.txt` in a newer folder wins over `a.json` in an older one, although .json
        // comes first among the endings.
        const std::string file = folder + "/" + std::string(path);
        if (fs::is_regular_file(file)) return file;
        for (const std::string_view ending : FieldHelp::Words(endings))
            if (fs::is_regular_file(file + std::string(ending))) return file + std::string(ending);
    }
    return "";
}

// Only the default text endings are tried, so a picture's path needs its own ending here.
bool Resources::Has(std::string_view path) {
    return !Find(path).empty();
}

static std::string ReadWhole(std::string_view path, std::string_view endings) {
    const std::string file = Resources::Find(path, endings);
    // A file that is found but yields no bytes ends in the same error as one that isn't found.
    std::optional<std::string> bytes = file.empty() ? std::nullopt : Files::Read(file);
    if (!bytes) throw Error("there is no resource \"" + std::string(path) + "\"");
    return std::move(*bytes);
}

std::string Resources::ReadText(std::string_view path) {
    return ReadWhole(path, ".json .txt .xml");
}

std::vector<std::uint8_t> Resources::ReadBytes(std::string_view path, std::string_view endings) {
    const std::string bytes = ReadWhole(path, endings);
    return {bytes.begin(), bytes.end()};
}

std::vector<std::string> Resources::List(std::string_view folder) {
    std::set<std::string> paths;
    for (const std::string& root : resourceFolders) {
        std::error_code error;
        // With the error code, a root that lacks this folder gives an empty iteration instead of
        // an exception. The set merges equal names, so `a.json` and `a.txt` are listed once.
        for (const auto& entry : fs::directory_iterator(root + "/" + std::string(folder), error))
            if (entry.is_regular_file()) paths.insert(std::string(folder) + "/" + entry.path().stem().string());
    }
    return {paths.begin(), paths.end()};
}
