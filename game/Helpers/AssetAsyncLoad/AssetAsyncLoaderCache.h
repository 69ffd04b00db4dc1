#pragma once

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

#include <map>

class INetworkConnection;

/// One loader for each person, shared by all screens that show her media now. It goes with the last one who has it.
template <class Loader>
class AssetAsyncLoaderCache : public Referable {
public:
    explicit AssetAsyncLoaderCache(const INetworkConnection& connection) : _connection(connection) {}

    std::shared_ptr<Loader> Get(CharacterInfo& characterInfo) {
        std::weak_ptr<Loader>& known = _items[characterInfo.Id];
        if (auto loader = known.lock()) return loader;
        // Its memory must stay as long as it still loads something.
        const auto owner = std::make_shared<Own<Loader>>(MakeOwn<Loader>(characterInfo, _connection));
        std::shared_ptr<Loader> loader(owner, owner->Get());
        known = loader;
        return loader;
    }

private:
    const INetworkConnection& _connection;
    std::map<std::string, std::weak_ptr<Loader>> _items;
};
