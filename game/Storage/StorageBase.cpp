/*
 * Moves one save file between memory and disk. On the way out, the text from GetSaveData goes to a
 * Writer, which holds only the newest text, packs it and replaces the file; Save does this on the
 * calling thread, WriteInBackground on a worker. On the way in, Load tries the file, then the
 * backup, and otherwise asks for empty data. Load also creates the Writer, so it must run before
 * any other call that saves, flushes or deletes.
 */
#include "game/Storage/StorageBase.h"

#include "engine/Core/Files.h"
#include "engine/Core/Gzip.h"
#include "engine/Core/Json.h"
#include "game/Utils/Tirvo.h"

#include <atomic>
#include <charconv>
#include <fmt/format.h>
#include <mutex>

namespace fs = std::filesystem;

static fs::path With(fs::path path, const char* ending) {
    return path += ending;
}

static std::string Pack(const std::string& data) {
    // The number is the length of the Base64 text alone: 8 characters get the ending ";8". Unpack
    // compares the two.
    std::string text = Gzip::CompressBase64(data);
    return text += fmt::format(";{}", text.size());
}

/// Brings the newest data to the disk. Shared with the threads that write in the background.
class StorageBase::Writer {
public:
    Writer(fs::path path, fs::path backup, bool packs)
        : _path(std::move(path)), _backup(std::move(backup)), _packs(packs) {}

    void Take(std::string data) {
        const std::lock_guard lock(_access);
        // Replaces a text that wasn't written yet. The shared pointer keeps the old one alive for
        // a Write that is still busy with it.
        _newest = std::make_shared<const std::string>(std::move(data));
    }
    /// Returns when all that was taken is on the disk. Saves that follow each other quickly share a write. After an
    /// error, the next call tries again.
    void Write() {
        // Held during the whole write, while _access is held only for a moment, so Take doesn't
        // wait for the disk. A second thread waits here and, if nothing new has come, finds null
        // and returns.
        const std::lock_guard lock(_writing);
        const auto data = Newest();
        if (!data) return;
        try {
            Files::Write(_path, _packs ? Pack(*data) : ParseJson(*data).dump(2), _backup);
        } catch (...) {
            _hasFailed = true;
            throw;
        }
        _hasFailed = false;
        Forget(data);
    }
    /// Nothing is written after this, not even what was taken.
    void Discard() {
        // Lets a running write end first, so that DeleteData looks for files only after it.
        const std::lock_guard lock(_writing);
        Forget(Newest());
    }
    bool HasFailed() const { return _hasFailed; }

private:
    using Data = std::shared_ptr<const std::string>;

    Data Newest() {
        const std::lock_guard lock(_access);
        return _newest;
    }
    void Forget(const Data& data) {
        const std::lock_guard lock(_access);
        // Compares pointers, not texts: data that Take brought during the write is another object
        // and stays for the next call.
        if (_newest == data) _newest = nullptr;
    }

    const fs::path _path, _backup;
    const bool _packs;
    std::mutex _writing;
    std::mutex _access;
    Data _newest;  ///< null once it is on the disk
    // Atomic because HasFailed reads it without a lock.
    std::atomic<bool> _hasFailed = false;
};

StorageBase::StorageBase(fs::path folder) : _folder(std::move(folder)) {}

StorageBase::~StorageBase() {
    // The derived class is already gone, so GetSaveData can't be called here. Only what the Writer
    // has taken is written.
    Flush();
    _writer->Discard();  // after a failure, a late write would replace newer data
}

fs::path StorageBase::SavePath() const {
    return _folder / (FileName() + (UseGzip() ? "" : ".json"));
}

fs::path StorageBase::BackupPath() const {
    return With(SavePath(), ".b");
}

void StorageBase::Save() {
    if (IsChanging() || _dataDeleted) return;
    _writer->Take(GetSaveData());
    Flush();
}

void StorageBase::SaveTogether(const std::function<void()>& change) {
    ++_openChanges;
    try {
        change();
    } catch (...) {
        --_openChanges;
        throw;
    }
    // Calls may be nested: the count then goes 1, 2, 1, 0, and only the outermost call saves.
    if (--_openChanges == 0) Save();
}

bool StorageBase::Flush() {
    try {
        _writer->Write();
        // After Deletedata the Writer has nothing to do and raises no error, but nothing was saved
        // either, so this is false.
        return !_dataDeleted;
    } catch (const std::exception& error) {
        LogFailure(error);
        return false;
    }
}

void StorageBase::LogFailure(const std::exception& error) {
    Tirvo::LogError(fmt::format("Storage: saving done with exception: {}", error.what()));
}

void StorageBase::Write(std::string data) {
    if (_dataDeleted) return;
    _writer->Take(std::move(data));
    _writer->Write();
}

Task<> StorageBase::WriteInBackground() {
    if (!_dataDeleted) _writer->Take(GetSaveData());
    // The task has its own share of the Writer, so it can still finish when this object is gone.
    return Tasks::OnWorker([writer = _writer] { writer->Write(); });
}

bool StorageBase::HasLastWriteFailed() const {
    return _writer->HasFailed();
}

void StorageBase::DeleteData() {
    _dataDeleted = true;
    _writer->Discard();
    // Half-written and damaged versions contain the player's data, too.
    const std::string name = SavePath().filename();
    std::error_code error;
    for (const auto& entry : fs::directory_iterator(_folder, error)) {
        const std::string other = entry.path().filename();
        // For the name "data", this takes "data.b" and "data.bad1", but leaves "metadata" alone.
        const bool isOurs =
            other == name || other == name + ".b" || other == name + ".temp" || other.starts_with(name + ".bad");
        if (isOurs && !fs::remove(entry.path(), error))
            Tirvo::LogError(fmt::format("Storage: can't delete {}: {}", entry.path().string(), error.message()));
    }
}

void StorageBase::Load() {
    const fs::path path = SavePath();
    const fs::path backup = BackupPath();
    _writer = std::make_shared<Writer>(path, backup, UseGzip());
    if (TryLoadingFrom(path)) return;
    std::error_code error;
    // The next saves would overwrite a file that may be readable again later.
    const auto setAside = [&](const fs::path& unread) {
        // symlink_status looks at the link itself, so a link whose target is missing counts as
        // existing, too.
        if (fs::exists(fs::symlink_status(unread, error))) Files::SetAside(unread);
    };
    setAside(path);
    // The data is already applied at this point, so a failed rename is ignored.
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
    // An empty text counts as no file, so that Load goes on to the next source.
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
    // Base64 has no ';', so the first one ends the data. With 8 characters and ";8", `end` is 8
    // and the length fits. A mismatch is only logged, and a text without the ending is unpacked as
    // it is.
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
