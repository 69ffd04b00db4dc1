/*
 * Reads whole files, replaces files in one step and makes short names from contents.
 */
#include "studio/Packer/Disk.h"

#include "engine/Core/Digest.h"
#include "engine/Core/Error.h"

#include <atomic>
#include <fmt/format.h>
#include <fstream>

namespace fs = std::filesystem;

std::string Disk::Read(const fs::path& path) {
    std::ifstream file(path, std::ios::binary);
    std::string bytes(std::istreambuf_iterator<char>(file), {});
    // An empty file passes and gives an empty string.
    if (!file) throw Error("can't read " + path.string());
    return bytes;
}

void Disk::Write(const fs::path& path, std::string_view bytes) {
    fs::create_directories(path.parent_path());
    // Two threads may write the same picture at once.
    static std::atomic<int> written = 0;
    // The counter gives each write its own name, such as "a.png.1.new", in the same folder, so the
    // rename needn't cross file systems.
    const fs::path aside = fmt::format("{}.{}.new", path.string(), ++written);
    {
        std::ofstream file(aside, std::ios::binary);
        file.write(bytes.data(), static_cast<std::streamsize>(bytes.size()));
        if (!file.flush()) throw Error("can't write " + aside.string());
    }
    fs::rename(aside, path);
}

std::string Disk::Hash(std::string_view bytes) {
    return Sha256(bytes).substr(0, 32);
}
