#pragma once

#include "engine/Core/Task.h"

#include <filesystem>
#include <memory>
#include <string>
#include <string_view>

/// One save file. It is always replaced as a whole, and the version before it is kept as a backup. What was saved is
/// also written when this object ends.
class StorageBase : public Referable {
public:
    ~StorageBase() override;

    /// Waits for the disk, except where a class says otherwise. A failure is logged; the file stays as it was.
    virtual void Save();
    /// Makes a change of several steps and saves it as a whole. Saves that are requested in between would contain half
    /// of it, so they wait. After an error in `change`, what was done until then stays, and is saved like any other
    /// change.
    void SaveTogether(const std::function<void()>& change);
    /// Returns when all that was saved is on the disk. Needed only before something outside the game relies on it, such
    /// as a store that forgets a delivered purchase. False, with a message in the log, when the file can't be written.
    bool Flush();
    /// Removes the file for good: from now on this object writes nothing.
    virtual void DeleteData();
    /// Whether the file is outdated because the last write failed.
    bool HasLastWriteFailed() const;

protected:
    explicit StorageBase(std::filesystem::path folder);

    virtual std::string FileName() const = 0;
    /// Called when no file could be loaded.
    virtual void CreateEmptyData() = 0;
    /// Raises an error when the text can't be used.
    virtual void ApplyLoadedData(std::string_view data) = 0;
    virtual std::string GetSaveData() = 0;
    /// Without it the file is plain JSON that a person can read.
    virtual bool UseGzip() const { return true; }

    /// Belongs at the end of the constructor of each final class, because it calls the hooks above.
    void Load();
    /// Raises an error when the file couldn't be written.
    void Write(std::string data);
    /// Takes the data as it is now. Another thread packs and writes it.
    Task<> WriteInBackground();
    static void LogFailure(const std::exception& error);
    /// Whether a change of several steps is being made.
    bool IsChanging() const { return _openChanges > 0; }

    const std::filesystem::path& Folder() const { return _folder; }
    std::filesystem::path SavePath() const;
    std::filesystem::path BackupPath() const;

private:
    class Writer;

    bool TryLoadingFrom(const std::filesystem::path& path);
    std::string Unpack(const std::filesystem::path& path, std::string text) const;

    std::filesystem::path _folder;
    std::shared_ptr<Writer> _writer;
    int _openChanges = 0;
    bool _dataDeleted = false;
};
