#pragma once

#include "engine/Core/Task.h"
#include "engine/Draw/Texture.h"
#include "engine/Sound/Clip.h"

#include <cstdint>
#include <memory>
#include <optional>
#include <span>
#include <string>
#include <string_view>
#include <vector>

enum class AssetKind : std::uint8_t { Text = 1, Sprite = 2, Clip = 3, Icons = 4 };

struct TextAsset {
    std::string Text;
};

/// A person's pictures: a small one for lists, and a large one that becomes a texture when it is first needed.
class IconsAsset : public std::enable_shared_from_this<IconsAsset> {
public:
    IconsAsset(SpriteRef icon, std::vector<std::uint8_t> avatar, Vec2 avatarPivot);

    const SpriteRef& Icon() const { return _icon; }
    const SpriteRef& Avatar() const;
    Vec2 AvatarPivot() const { return _avatarPivot; }
    /// Decodes the large picture on another thread, so that `Avatar` costs little afterwards.
    Task<> PrepareAvatar() const;

private:
    SpriteRef _icon;
    mutable SpriteRef _avatar;
    std::shared_ptr<const std::vector<std::uint8_t>> _packedAvatar;
    Vec2 _avatarPivot;
};

class Bundle;
using BundleRef = std::shared_ptr<Bundle>;

/// Downloaded content in one file: assets in their order, under the name that the bundle was built with.
class Bundle {
public:
    /// Unknown, cut or damaged bytes raise an ordinary error that says what is wrong.
    static BundleRef Open(std::vector<std::uint8_t> bytes);
    static BundleRef OpenFile(const std::string& path);
    /// Reads, checks and decodes on another thread, so that loading an asset afterwards costs little.
    static Task<BundleRef> OpenAsync(std::string path);
    static Task<BundleRef> OpenAsync(std::vector<std::uint8_t> bytes);

    const std::string& Name() const { return _name; }
    const std::vector<std::string>& AssetNames() const { return _names; }
    bool Has(std::string_view asset) const { return Find(asset); }

    /// `T` is `TextAsset`, `Sprite`, `Clip` or `IconsAsset`. Null when there is no asset of this name and kind; a
    /// picture that can't be decoded raises an error. While an asset is in use, every call returns the same one.
    template <class T>
    std::shared_ptr<const T> Load(std::string_view asset);

    /// Empties the bundle, also for all other owners. Assets that are in use stay.
    void Unload();
    bool IsLoaded() const { return !_bytes.empty(); }

private:
    struct Asset {
        std::string_view Name;
        AssetKind Kind;
        std::span<const std::uint8_t> Bytes;
        std::vector<std::span<const std::uint8_t>> Pictures;  // one for a sprite, or icon and avatar
        Vec2 Pivot;
        std::optional<Pixels> Decoded;     // the first picture, until it becomes a texture
        std::shared_ptr<Texture> Picture;  // made of it
        ClipPtr Sound;                     // decoded, until it is first loaded
        std::weak_ptr<const void> InUse;
    };

    const Asset* Find(std::string_view name) const;
    Asset* Find(std::string_view name, AssetKind kind);
    /// The asset that is in use already, or a new one from `make`.
    template <class T, class Make>
    std::shared_ptr<const T> Share(std::string_view name, AssetKind kind, Make make);
    static const std::shared_ptr<Texture>& PictureOf(Asset& asset);
    static Task<BundleRef> OpenOnWorker(std::function<BundleRef()> open);
    void Decode();

    std::vector<std::uint8_t> _bytes;
    std::string _name;
    std::vector<std::string> _names;
    std::vector<Asset> _assets;
};

template <>
std::shared_ptr<const TextAsset> Bundle::Load(std::string_view asset);
template <>
std::shared_ptr<const Sprite> Bundle::Load(std::string_view asset);
template <>
std::shared_ptr<const Clip> Bundle::Load(std::string_view asset);
template <>
std::shared_ptr<const IconsAsset> Bundle::Load(std::string_view asset);

/// Builds a bundle. The same assets in the same order give the same bytes.
class BundleWriter {
public:
    explicit BundleWriter(std::string_view name);

    /// Pictures are PNG or JPEG, clips OGG. Using a name twice raises an error.
    BundleWriter& AddText(std::string_view name, std::string_view text);
    BundleWriter& AddSprite(std::string_view name, std::string_view picture);
    BundleWriter& AddClip(std::string_view name, std::string_view sound);
    BundleWriter& AddIcons(std::string_view name, std::string_view icon, std::string_view avatar, Vec2 avatarPivot);

    std::string Write() const;

private:
    BundleWriter& Add(std::string_view name, AssetKind kind, std::string_view bytes);

    std::string _name;
    std::string _assets;
    std::vector<std::string> _names;
};
