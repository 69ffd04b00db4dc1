#pragma once

#include "game/AssetBundles/ContentLoader.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Helpers/AssetAsyncLoad/IAssetLoader.h"
#include "game/Managers/InternetConnection/InternetConnectionCheckManager.h"
#include "game/Utils/Tirvo.h"

#include <map>

/// Loads one kind of media of one character. Each asset is loaded at its first request and stays in memory as long as
/// the loader. The loaders come from a cache, see `PhotoAsyncLoaderCache`.
template <class T>
class AssetAsyncLoader : public IAssetLoader<std::shared_ptr<const T>> {
public:
    using Asset = std::shared_ptr<const T>;

    AssetAsyncLoader(CharacterInfo& characterInfo, const INetworkConnection& connection)
        : _characterInfo(&characterInfo), _connection(connection) {}

    /// The result comes through the event, often before this returns. A failed asset is loaded again at the next
    /// request, unless the phone is offline.
    void Request(const std::string& assetId) override {
        if (_connection.IsInternetAvailable())
            for (const std::string& failed : FindFailed())
                RequestAsync(failed).Forget();
        RequestAsync(assetId).Forget();
    }

protected:
    virtual std::string GetAssetBundlePath(const std::string& assetId) const = 0;
    /// Null when the asset can't be loaded.
    virtual Task<Asset> LoadAsset(std::string assetId) {
        const auto loader = MakeOwn<ContentLoader>();
        co_return co_await loader->template LoadAssetAsync<T>(GetAssetBundlePath(assetId), assetId);
    }

    Ref<CharacterInfo> _characterInfo;

private:
    struct Item {
        LoadingState State = LoadingState::None;
        ::AssetAsyncLoader<T>::Asset Asset;
    };

    std::vector<std::string> FindFailed() const {
        std::vector<std::string> ids;
        for (const auto& [id, item] : _items)
            if (item.State == LoadingState::Error) ids.push_back(id);
        return ids;
    }
    Task<> RequestAsync(std::string assetId);
    /// The state is stored first, because a listener may request the same asset again.
    void UpdateState(const std::string& assetId, LoadingState state, Asset asset = nullptr) {
        _items[assetId] = {state, asset};
        this->OnAssetLoadingStateChanged(assetId, state, asset);
    }

    const INetworkConnection& _connection;
    std::map<std::string, Item> _items;
};

template <class T>
Task<> AssetAsyncLoader<T>::RequestAsync(std::string assetId) {
    const Item known = _items[assetId];
    const bool canBeLoaded =
        known.State == LoadingState::None || (known.State == LoadingState::Error && _connection.IsInternetAvailable());
    if (!canBeLoaded) {
        this->OnAssetLoadingStateChanged(assetId, known.State, known.Asset);
        co_return;
    }
    UpdateState(assetId, LoadingState::Loading);
    Asset asset;
    try {
        asset = co_await LoadAsset(assetId);
    } catch (...) {
        Tirvo::LogError(Describe(std::current_exception()), "AssetAsyncLoader");
    }
    if (!this->HasLeft()) UpdateState(assetId, asset ? LoadingState::Ready : LoadingState::Error, asset);
}
