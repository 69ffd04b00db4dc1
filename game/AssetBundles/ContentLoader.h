#pragma once

#include "engine/Core/Event.h"
#include "game/AssetBundles/AssetBundleReader.h"
#include "game/AssetBundles/LoadingState.h"

/// Loads one asset of one bundle, and keeps the bundle in memory until it loads another one or is released.
///
///     Own<ContentLoader> _photo = MakeOwn<ContentLoader>();
///     …
///     _photo->OnStateChanged.Add(this, &PhotoView::ShowState);
///     if (const SpriteRef photo = co_await _photo->LoadAssetAsync<Sprite>(bundleId, photoId))
///     _image->SetSprite(photo);
class ContentLoader : public Referable {
public:
    static constexpr const char* LogChannel = "ContentLoader";

    LoadingState State() const { return _state; }
    Event<LoadingState> OnStateChanged;

    /// Null when the asset can't be loaded or the loader was released meanwhile. Errors are shown in a popup. Only one
    /// load runs at a time.
    template <class T>
    Task<std::shared_ptr<const T>> LoadAssetAsync(std::string bundleId, std::string contentName,
                                                  bool isHandleErrorWithPopup = false);
    /// Cancels a running load, drops the bundle and removes the listeners. The loader can be used again.
    void Release();

private:
    bool Begin();
    Task<BundleRef> Load(std::string bundleId, CancellationToken token, bool isHandleErrorWithPopup);
    void SetState(LoadingState state);
    static void LogUnreadable(const std::string& bundleId, const std::exception& error);

    LoadingState _state = LoadingState::None;
    CancellationSource _cancellationTokenSource;
    BundleRef _bundle;
};

template <class T>
Task<std::shared_ptr<const T>> ContentLoader::LoadAssetAsync(std::string bundleId, std::string contentName,
                                                             bool isHandleErrorWithPopup) {
    if (!Begin()) co_return nullptr;
    const CancellationToken token = _cancellationTokenSource.Token();
    const BundleRef bundle = co_await Load(bundleId, token, isHandleErrorWithPopup);
    if (HasLeft() || token.IsCancelled()) co_return nullptr;

    std::shared_ptr<const T> asset;
    try {
        if (bundle) asset = AssetBundleReader(bundle).LoadAsset<T>(contentName);
    } catch (const std::exception& error) {
        LogUnreadable(bundleId, error);
    }
    if (asset) _bundle = bundle;
    SetState(asset ? LoadingState::Ready : LoadingState::Error);
    co_return asset;
}
