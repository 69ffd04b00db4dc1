#include "engine/Assets/Bundle.h"
#include "engine/Assets/Sprites.h"
#include "engine/Draw/PictureReader.h"

// How the assets of a bundle are made. Pictures can be decoded on any thread, but become textures only on the main one.

/// A date has a dozen large pictures, and loads each before it is shown.
static constexpr int MostDecodedPixels = 2'000'000;

/// A photo comes with several others, and is shown as a tile or blurred. Icons and whole places are shown as they are.
static bool IsPhoto(std::span<const std::uint8_t> file, const Pixels& size) {
    const int count = size.Width * size.Height;
    return PictureReader::IsJpeg(file) && size.Width % 2 == 0 && size.Height % 2 == 0 && count > 500'000 &&
           count < 2'000'000;
}

static ClipPtr MakeClip(std::string_view name, std::span<const std::uint8_t> bytes) {
    return Clip::FromBytes(std::string(name), std::string(bytes.begin(), bytes.end()));
}

static SpriteRef MakeAvatar(std::span<const std::uint8_t> file, Pixels pixels) {
    return Sprites::Make("avatar", std::make_shared<Texture>(file, std::move(pixels)));
}

IconsAsset::IconsAsset(SpriteRef icon, std::vector<std::uint8_t> avatar, Vec2 avatarPivot)
    : _icon(std::move(icon)),
      _packedAvatar(std::make_shared<const std::vector<std::uint8_t>>(std::move(avatar))),
      _avatarPivot(avatarPivot) {}

const SpriteRef& IconsAsset::Avatar() const {
    if (!_avatar) _avatar = MakeAvatar(*_packedAvatar, PictureReader(*_packedAvatar).Size());
    return _avatar;
}

Task<> IconsAsset::PrepareAvatar() const {
    if (_avatar) co_return;
    const auto self = shared_from_this();
    // A task returns copies of its value, so the pixels are shared.
    const auto pixels = std::make_shared<Pixels>();
    co_await Tasks::OnWorker([pixels, packed = _packedAvatar] { *pixels = Pixels::Decode(*packed); });
    if (!_avatar) _avatar = MakeAvatar(*_packedAvatar, std::move(*pixels));
}

Task<BundleRef> Bundle::OpenAsync(std::string path) {
    return OpenOnWorker([path = std::move(path)] { return OpenFile(path); });
}

Task<BundleRef> Bundle::OpenAsync(std::vector<std::uint8_t> bytes) {
    return OpenOnWorker([bytes = std::move(bytes)]() mutable { return Open(std::move(bytes)); });
}

Task<BundleRef> Bundle::OpenOnWorker(std::function<BundleRef()> open) {
    // Emptied here, so that the last reference to a texture is never dropped on the other thread.
    const auto opened = std::make_shared<BundleRef>();
    co_await Tasks::OnWorker([opened, open = std::move(open)] {
        *opened = open();
        (*opened)->Decode();
    });
    const BundleRef bundle = std::move(*opened);
    // At once: a texture frees pixels that aren't visible.
    for (Asset& asset : bundle->_assets)
        if (asset.Decoded) PictureOf(asset);
    co_return bundle;
}

void Bundle::Decode() {
    int decoded = 0;
    for (Asset& asset : _assets) {
        if (asset.Kind == AssetKind::Clip) asset.Sound = MakeClip(asset.Name, asset.Bytes);
        if (asset.Pictures.empty()) continue;
        try {
            const auto file = asset.Pictures[0];
            const Pixels size = PictureReader(file).Size();
            if (decoded < MostDecodedPixels) {
                asset.Decoded = PictureReader(file, IsPhoto(file, size) ? 1 : 0).ReadAll();
                decoded += asset.Decoded->Width * asset.Decoded->Height;
            } else {
                PictureReader::Check(file);
                asset.Decoded = size;
            }
        } catch (const std::exception&) {
            // The error is raised when this picture is loaded; the other assets are fine.
        }
    }
}

const std::shared_ptr<Texture>& Bundle::PictureOf(Asset& asset) {
    if (asset.Picture) return asset.Picture;
    Pixels pixels = asset.Decoded ? *std::exchange(asset.Decoded, std::nullopt) : Pixels::Decode(asset.Pictures[0]);
    return asset.Picture = std::make_shared<Texture>(asset.Pictures[0], std::move(pixels));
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
                         [&](Asset& asset) { return Sprites::Make(std::string(name), PictureOf(asset)); });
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
        return std::make_shared<const IconsAsset>(Sprites::Make("icon", PictureOf(asset)),
                                                  std::vector<std::uint8_t>(avatar.begin(), avatar.end()), asset.Pivot);
    });
}
