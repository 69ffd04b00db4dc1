#pragma once

#include "engine/Core/Fingerprint.h"

#include <memory>
#include <string>

/// Gives a record its name among the saved items. The name is data: it stays when the class is renamed.
///
///     struct PlayerData {
///         int Gems = 0;
///         RECORD(PlayerData, Gems)
///         SAVE_ITEM("PlayerData")
///     };
#define SAVE_ITEM(Name) static constexpr const char* SaveName = Name;

/// For a record that is called right after it was read or created.
struct IStorageOnLoadCallback {
    virtual ~IStorageOnLoadCallback() = default;
    virtual void OnLoad() = 0;
};

/// For a record that is called right before it is written.
struct IStorageOnSaveCallback {
    virtual ~IStorageOnSaveCallback() = default;
    virtual void OnSave() = 0;
};

/// The features' access to a save file. A feature gets its record once, keeps it, changes it in place and saves.
/// `../README.md` has a table of the ways to save.
///
///     _data = storage.GetOrNew<PlayerData>();
///     _data->Gems += 5;
///     storage.Save();
class IStorage {
public:
    virtual ~IStorage() = default;

    /// All callers get the same object. The suffix distinguishes several items of one type. A stored value that can't
    /// be read is left out; its text stays in the save.
    template <class T>
    std::shared_ptr<T> GetOrNew(const std::string& suffix = "") {
        return std::static_pointer_cast<T>(Take(T::SaveName + suffix, TypeOf<T>));
    }
    template <class T>
    void RemoveSaveIfContains(const std::string& suffix = "") {
        Remove(T::SaveName + suffix);
    }
    virtual void Save() = 0;

protected:
    struct ItemType {
        std::shared_ptr<void> (*Make)(const Json* stored);
        Fingerprint (*Look)(void* record);  ///< called before `Write`
        std::string (*Write)(const void* record);
    };

    virtual std::shared_ptr<void> Take(const std::string& key, const ItemType& type) = 0;
    virtual void Remove(const std::string& key) = 0;

private:
    template <class T>
    static std::shared_ptr<void> MakeRecord(const Json* stored) {
        const auto record = std::make_shared<T>();
        if (stored) FromJson(*stored, *record);
        if constexpr (std::derived_from<T, IStorageOnLoadCallback>) record->OnLoad();
        return record;
    }
    template <class T>
    static Fingerprint LookAtRecord(void* record) {
        T& item = *static_cast<T*>(record);
        if constexpr (std::derived_from<T, IStorageOnSaveCallback>) item.OnSave();
        return Fingerprint::Of(item);
    }
    template <class T>
    static std::string WriteRecord(const void* record) {
        return WriteJson(*static_cast<const T*>(record));
    }
    template <class T>
    static constexpr ItemType TypeOf{&MakeRecord<T>, &LookAtRecord<T>, &WriteRecord<T>};
};
