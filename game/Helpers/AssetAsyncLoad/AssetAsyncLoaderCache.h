#pragma once

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

#include <map>

class INetworkConnection;

/// Keeps one loader for each character, which all screens share. The loader is destroyed when no screen uses it any
/// more.
template <class Loader>
class AssetAsyncLoaderCache : public Referable {
public:
    explicit AssetAsyncLoaderCache(const INetworkConnection& connection) : _connection(connection) {}

    std::shared_ptr<Loader> Get(CharacterInfo& characterInfo) {
        std::weak_ptr<Loader>& known = _items[characterInfo.Id];
        if (auto loader = known.lock()) return loader;
        // The loader's memory must stay valid while it still loads something.
        const auto owner = std::make_shared<Own<Loader>>(MakeOwn<Loader>(characterInfo, _connection));
        std::shared_ptr<Loader> loader(owner, owner->Get());
        known = loader;
        return loader;
    }

private:
    const INetworkConnection& _connection;
    std::map<std::string, std::weak_ptr<Loader>> _items;
};
