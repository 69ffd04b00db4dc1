/*
 * Declares the store of the player's progress. To the items of its base it adds a version and an
 * origin, which ties the file to a state of the server. SaveComparedItems writes the present items
 * with a new origin, while SaveStateToFileSystem replaces all items with the server's.
 */
#pragma once

#include "game/Storage/MultipleItemsStorageBase.h"
#include "game/Synchronization/ISynchronizationStateStorage.h"

/// The player's progress: one item for each feature. The synchronisation sends it to the server and brings it back.
class Storage final : public MultipleItemsStorageBase, public ISynchronizationStateStorage {
public:
    explicit Storage(std::filesystem::path folder) : MultipleItemsStorageBase(std::move(folder)) { Load(); }

    void DeleteData() override;
    SsaPublicPlayerState GetFullState() override;
    SsaPublicPlayerState GetPartialState(const std::set<std::string>& ids) override;
    std::optional<SaveOrigin> Origin() const override { return _origin; }
    Task<> SaveComparedItems(std::int64_t stateId, Date saveDate) override;
    void SaveStateToFileSystem(const SsaRestLongUserState& state) override;

protected:
    std::string FileName() const override { return "data"; }
    void CreateEmptyData() override;
    void ApplyLoadedData(std::string_view data) override;
    std::string SerializedCache() override;

private:
    SaveOrigin NextOrigin(std::int64_t stateId, Date saveDate) const;
    static std::string JoinWithOrigin(const Items& items, const std::optional<SaveOrigin>& origin);

    // Empty until a file is loaded or one of the two saves above sets it. NextOrigin counts its
    // Exchange up, from 4 to 5 for example, and starts at 1 without it.
    std::optional<SaveOrigin> _origin;
};
