#pragma once

#include "engine/Assets/Bundle.h"
#include "engine/Core/RecordJson.h"

/// Reads assets and records from a bundle, and keeps it in memory meanwhile.
///
///     const auto manifest = AssetBundleReader(bundle).ReadText<StoryChapterManifest>();
class AssetBundleReader {
public:
    /// Raises an error when the bundle is null.
    explicit AssetBundleReader(BundleRef bundle);

    bool HasAsset(std::string_view name) const { return _assetBundle->Has(name); }
    const std::vector<std::string>& AllAssetNames() const { return _assetBundle->AssetNames(); }
    /// "", with a line in the log, when the bundle is empty.
    std::string TryToGetFirstAssetName() const;

    /// Null when there is no asset of this name and type.
    template <class T>
    std::shared_ptr<const T> LoadAsset(std::string_view name) const {
        return _assetBundle->Load<T>(name);
    }
    template <class T>
    std::shared_ptr<const T> LoadAsset() const {
        return LoadAsset<T>(TryToGetFirstAssetName());
    }

    /// Raises an error when there is no such text, or when it can't be parsed.
    template <class T>
    T ReadText(std::string_view name) const {
        return ReadJson<T>(TextOf(name));
    }
    /// Reads the first asset; empty when the bundle is empty.
    template <class T>
    std::optional<T> ReadText() const {
        const std::string name = TryToGetFirstAssetName();
        if (name.empty()) return std::nullopt;
        return ReadJson<std::optional<T>>(TextOf(name));
    }

private:
    std::string TextOf(std::string_view name) const;

    BundleRef _assetBundle;
};
