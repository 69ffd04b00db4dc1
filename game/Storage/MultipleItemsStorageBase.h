#pragma once

#include "game/Storage/IStorage.h"
#include "game/Storage/StorageBase.h"

#include <functional>
#include <map>

/// A save file with one item for each feature. Items that weren't requested are written back unchanged.
class MultipleItemsStorageBase : public StorageBase, public IStorage {
public:
    /// Saves the items as they are now, if any has changed. Another thread packs and writes them, so they are in the
    /// file a moment later. After a failure, the next save tries again.
    void Save() override;
    /// Changes an item without causing a write. The change is saved with the next one.
    void ChangeInPassing(std::string_view name, const std::function<void()>& change);
    void DeleteData() override;
    /// The text of an item as it would be written now; "" when there is none.
    std::string ItemText(std::string_view name);

protected:
    /// The JSON text of each item, by its name.
    using Items = std::map<std::string, std::string, std::less<>>;

    using StorageBase::StorageBase;

    void CreateEmptyData() override { _cache.clear(); }
    void ApplyLoadedData(std::string_view data) override { _cache = Split(data); }
    std::string GetSaveData() override;
    virtual std::string SerializedCache() { return Join(_cache); }

    std::shared_ptr<void> Take(const std::string& key, const ItemType& type) override;
    void Remove(const std::string& key) override;

    /// Writes the live records into the cache: all of them, or those whose names are wanted.
    void CacheCaptured(const std::function<bool(const std::string& key)>& isWanted = {});
    /// Splits the text of a JSON object into the texts of its members.
    static Items Split(std::string_view object);
    static std::string Join(const Items& items);

    static Task<> Finish(Task<> writing);

    struct Captured {
        std::shared_ptr<void> Record;
        const ItemType* Type;
        std::optional<Fingerprint> Cached = {};  ///< of the record as it is in the cache
    };
    Items _cache;
    std::map<std::string, Captured, std::less<>> _captured;
    /// The cache, since it was written. The first save also writes what an update of the game has converted.
    bool _isChanged = true;
};
