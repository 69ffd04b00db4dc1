#include "engine/Assets/Bundle.h"
#include "engine/Assets/Sprites.h"

// What the assets of a bundle become for the game. Pictures can turn into pixels on any thread, but into textures only
// on the main one.

static ClipPtr MakeClip(std::string_view name, std::span<const std::uint8_t> bytes) {
    return Clip::FromBytes(std::string(name), std::string(bytes.begin(), bytes.end()));
}

IconsAsset::IconsAsset(Pixels icon, std::vector<std::uint8_t> avatar, Vec2 avatarPivot)
    : _icon(Sprites::Make("icon", icon)),
      _packedAvatar(std::make_shared<const std::vector<std::uint8_t>>(std::move(avatar))),
      _avatarPivot(avatarPivot) {}

const SpriteRef& IconsAsset::Avatar() const {
    if (!_avatar) _avatar = Sprites::Make("avatar", Pixels::Decode(*_packedAvatar));
    return _avatar;
}

Task<> IconsAsset::PrepareAvatar() const {
    if (_avatar) co_return;
    const auto self = shared_from_this();
    const auto decoding = Tasks::OnWorker([packed = _packedAvatar] { return Pixels::Decode(*packed); });
    const Pixels pixels = co_await decoding;
    if (!_avatar) _avatar = Sprites::Make("avatar", pixels);
}

Task<BundleRef> Bundle::OpenAsync(std::string path) {
    return Tasks::OnWorker([path = std::move(path)] {
        BundleRef bundle = OpenFile(path);
        bundle->Decode();
        return bundle;
    });
}

Task<BundleRef> Bundle::OpenAsync(std::vector<std::uint8_t> bytes) {
    return Tasks::OnWorker([bytes = std::move(bytes)]() mutable {
        BundleRef bundle = Open(std::move(bytes));
        bundle->Decode();
        return bundle;
    });
}

void Bundle::Decode() {
    for (Asset& asset : _assets) {
        if (asset.Kind == AssetKind::Clip) asset.Sound = MakeClip(asset.Name, asset.Bytes);
        if (asset.Pictures.empty()) continue;
        try {
            asset.Decoded = Pixels::Decode(asset.Pictures[0]);
        } catch (const std::exception&) {
            // Whoever loads this picture hears of it; the other assets are fine.
        }
    }
}

Pixels Bundle::TakePicture(Asset& asset) {
    if (!asset.Decoded) return Pixels::Decode(asset.Pictures[0]);
    return *std::exchange(asset.Decoded, std::nullopt);
}

template <class T, class Make>
std::shared_ptr<const T> Bundle::Share(std::string_view name, AssetKind kind, Make make) {
    Asset* asset = Find(name, kind);
    if (!asset) return nullptr;
    if (const auto held = asset->InUse.lock()) return std::static_pointer_cast<const T>(held);
    const std::shared_ptr<const T> made = make(*asset);
    asset->InUse = made;
    return made;
}

template <>
std::shared_ptr<const Sprite> Bundle::Load(std::string_view name) {
    return Share<Sprite>(name, AssetKind::Sprite,
                         [&](Asset& asset) { return Sprites::Make(std::string(name), TakePicture(asset)); });
}

template <>
std::shared_ptr<const Clip> Bundle::Load(std::string_view name) {
    return Share<Clip>(name, AssetKind::Clip, [](Asset& asset) {
        return asset.Sound ? std::exchange(asset.Sound, nullptr) : MakeClip(asset.Name, asset.Bytes);
    });
}

template <>
std::shared_ptr<const IconsAsset> Bundle::Load(std::string_view name) {
    return Share<IconsAsset>(name, AssetKind::Icons, [](Asset& asset) {
        const auto avatar = asset.Pictures[1];
        return std::make_shared<const IconsAsset>(TakePicture(asset),
                                                  std::vector<std::uint8_t>(avatar.begin(), avatar.end()), asset.Pivot);
    });
}
