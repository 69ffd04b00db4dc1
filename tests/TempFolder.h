#pragma once

#include <filesystem>
#include <unistd.h>

/// A new folder that goes with its owner, and that no test in another process can meet.
class TempFolder {
public:
    explicit TempFolder(const std::filesystem::path& parent = std::filesystem::temp_directory_path()) {
        std::string name = parent / "test-XXXXXX";
        if (!mkdtemp(name.data())) throw std::runtime_error("can't make a folder in " + parent.string());
        _path = name;
    }
    TempFolder(const TempFolder&) = delete;
    ~TempFolder() { std::filesystem::remove_all(_path); }

    const std::filesystem::path& Path() const { return _path; }

private:
    std::filesystem::path _path;
};
