#include "game/Storage/StorageBase.h"

#include "engine/Core/Files.h"
#include "engine/Core/Gzip.h"
#include "engine/Core/Json.h"
#include "game/Utils/Tirvo.h"

#include <atomic>
#include <charconv>
#include <fmt/format.h>
#include <limits>
#include <mutex>

namespace fs = std::filesystem;

static fs::path With(fs::path path, const char* ending) {
    return path += ending;
}

/// Writes the versions of the file in their order. Shared with the threads that write in the background.
struct StorageBase::Writer {
    std::mutex Busy;
    int Newest = 0;
    std::atomic<bool> HasFailed = false;

    void Write(const fs::path& path, const fs::path& backup, const std::string& text, int number) {
        const std::lock_guard lock(Busy);
        if (number <= Newest) return;
        try {
            Files::Write(path, text, backup);
        } catch (...) {
            HasFailed = true;
            throw;
        }
        HasFailed = false;
        Newest = number;
    }
    void End() {
        const std::lock_guard lock(Busy);
        Newest = std::numeric_limits<int>::max();
    }
};

static std::string Pack(const std::string& data) {
    std::string text = Gzip::CompressBase64(data);
    return text += fmt::format(";{}", text.size());
}

StorageBase::StorageBase(fs::path folder) : _folder(std::move(folder)), _writer(std::make_shared<Writer>()) {}

StorageBase::~StorageBase() {
    _writer->End();
}

fs::path StorageBase::SavePath() const {
    return _folder / (FileName() + (UseGzip() ? "" : ".json"));
}

fs::path StorageBase::BackupPath() const {
    return With(SavePath(), ".b");
}

void StorageBase::Save() {
    if (_openChanges == 0) TrySave();
}

bool StorageBase::SaveTogether(const std::function<void()>& change) {
    ++_openChanges;
    try {
        change();
    } catch (...) {
        --_openChanges;
        throw;
    }
    return --_openChanges > 0 || TrySave();
}

bool StorageBase::TrySave() {
    if (_dataDeleted) return false;
    try {
        Write(GetSaveData());
        return true;
    } catch (const std::exception& error) {
        Tirvo::LogError(fmt::format("Storage: saving done with exception: {}", error.what()));
        return false;
    }
}

void StorageBase::Write(const std::string& data) {
    if (_dataDeleted) return;
    _writer->Write(SavePath(), BackupPath(), UseGzip() ? Pack(data) : ParseJson(data).dump(2), ++_saves);
}

Task<> StorageBase::WriteInBackground(std::string data) {
    if (_dataDeleted) co_return;
    const auto writing = Tasks::OnWorker(
        [writer = _writer, path = SavePath(), backup = BackupPath(), data = std::move(data), number = ++_saves,
         packs = UseGzip()] { writer->Write(path, backup, packs ? Pack(data) : ParseJson(data).dump(2), number); });
    co_await writing;
}

bool StorageBase::HasLastWriteFailed() const {
    return _writer->HasFailed;
}

void StorageBase::DeleteData() {
    _dataDeleted = true;
    _writer->End();
    // Half-written and damaged versions contain the player's data, too.
    const std::string name = SavePath().filename();
    std::error_code error;
    for (const auto& entry : fs::directory_iterator(_folder, error)) {
        const std::string other = entry.path().filename();
        const bool isOurs =
            other == name || other == name + ".b" || other == name + ".temp" || other.starts_with(name + ".bad");
        if (isOurs && !fs::remove(entry.path(), error))
            Tirvo::LogError(fmt::format("Storage: can't delete {}: {}", entry.path().string(), error.message()));
    }
}

void StorageBase::Load() {
    const fs::path path = SavePath();
    const fs::path backup = BackupPath();
    if (TryLoadingFrom(path)) return;
    std::error_code error;
    // The next saves would overwrite a file that may be readable again later.
    const auto setAside = [&](const fs::path& unread) {
        if (fs::exists(fs::symlink_status(unread, error))) Files::SetAside(unread);
    };
    setAside(path);
    if (TryLoadingFrom(backup)) return fs::rename(backup, path, error);
    setAside(backup);
    CreateEmptyData();
}

bool StorageBase::TryLoadingFrom(const fs::path& path) {
    std::string data;
    try {
        std::optional<std::string> text = Files::Read(path);
        if (!text) return false;
        std::error_code error;
        fs::permissions(path, fs::perms::owner_read | fs::perms::owner_write, error);
        data = Unpack(path, std::move(*text));
    } catch (const std::exception& error) {
        Tirvo::LogError(fmt::format("Exception while loading from {}\n{}", path.string(), error.what()));
        return false;
    }
    if (data.empty()) return false;
    try {
        ApplyLoadedData(data);
        return true;
    } catch (const std::exception& error) {
        Tirvo::LogError(fmt::format("Error applying data from {}:\n{}", path.string(), error.what()));
        return false;
    }
}

std::string StorageBase::Unpack(const fs::path& path, std::string text) const {
    if (!UseGzip()) return text;
    const std::size_t end = text.find(';');
    if (end != std::string::npos) {
        std::int64_t length = -1;
        const char* last = text.data() + text.size();
        const auto [stop, error] = std::from_chars(text.data() + end + 1, last, length);
        if (error != std::errc() || stop != last || length != static_cast<std::int64_t>(end))
            Tirvo::LogError(fmt::format("Save file size mismatch - {}", path.string()));
        text.resize(end);
    }
    return Gzip::DecompressBase64(text);
}
