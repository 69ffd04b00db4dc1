#pragma once

#include "engine/Core/Record.h"

#include <filesystem>
#include <memory>
#include <mutex>
#include <optional>
#include <string>
#include <unordered_map>

/// The published bundles: a folder with an `index.json`. A new index is read with the next request.
class Publication {
public:
    struct Bundle {
        std::string id;
        std::string hash;
        std::string urlSuffix;
        std::string file;
        RECORD(Bundle, id, hash, urlSuffix, file)
    };

    explicit Publication(std::filesystem::path folder) : _folder(std::move(folder)) {}

    /// The bundles of one index; it stays valid while a new one is published.
    using Edition = std::unordered_map<std::string, Bundle>;
    std::shared_ptr<const Edition> Current();
    /// The file for an address, also for one of an earlier index as long as the file exists.
    std::optional<std::filesystem::path> FileAt(const std::string& urlSuffix);

private:
    void Look();
    void Read(const std::filesystem::path& index);

    const std::filesystem::path _folder;
    std::mutex _mutex;
    std::pair<std::filesystem::file_time_type, std::uintmax_t> _seen{};
    std::shared_ptr<const Edition> _edition = std::make_shared<Edition>();
    std::unordered_map<std::string, std::string> _files;  // by address
};
