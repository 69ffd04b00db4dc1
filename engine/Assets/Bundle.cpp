/*
 * Packs named assets into one block of bytes and reads them back. `BundleWriter` gathers the
 * entries in one string and puts the head before it in `Write`; `Bundle::Open` checks that head
 * and then walks through the entries with a `BundleReader`. The assets' bytes aren't copied: they
 * are views into the buffer that the bundle owns, so they last only as long as it does. Writer and
 * reader must agree on every field and its order.
 */
#include "engine/Assets/Bundle.h"

#include <algorithm>
#include <bit>
#include <cstring>
#include <filesystem>
#include <fstream>
#include <zlib.h>

// A bundle is: the mark, the length of the whole file (8 bytes), a checksum of everything after it (4 bytes), the name,
// the number of assets, and for each one its kind (1 byte), name and bytes. Names and bytes begin with their length.
// Numbers have 4 bytes where nothing else is said, the lowest byte first.

static constexpr std::string_view Mark = "BUNDLE 1";
// The 8 characters of the mark, the length and the checksum. It has to change along with any of
// them, since it is part of the length that `Write` stores.
static constexpr std::size_t Head = 8 + 8 + 4;

static std::uint32_t ChecksumOf(const void* bytes, std::size_t length) {
    return static_cast<std::uint32_t>(crc32_z(0, static_cast<const Bytef*>(bytes), length));
}

// Shifting makes the result independent of the machine's own byte order: 258 becomes the bytes 2,
// 1, 0, 0.
static void AppendNumber(std::string& out, std::uint64_t number, int size = 4) {
    for (int i = 0; i < size; ++i)
        out += static_cast<char>(number >> (8 * i));
}

static void AppendBytes(std::string& out, std::string_view bytes) {
    // The length is stored in 4 bytes, and a larger one would be cut off without notice.
    if (bytes.size() > UINT32_MAX) throw Error("an asset is too large for a bundle");
    AppendNumber(out, bytes.size());
    out += bytes;
}

namespace {

/// Reads one value after the other, and never beyond the end.
class BundleReader {
public:
    explicit BundleReader(std::span<const std::uint8_t> bytes) : _left(bytes) {}

    std::span<const std::uint8_t> Take(std::size_t length) {
        // Compares with what is left rather than adding to a position, so even a huge damaged
        // length can't overflow the check.
        if (length > _left.size()) throw Error("the bundle is damaged: it ends too early");
        const auto taken = _left.first(length);
        _left = _left.subspan(length);
        return taken;
    }
    std::uint64_t TakeNumber(int size = 4) {
        std::uint64_t number = 0;
        const auto bytes = Take(size);
        for (int i = 0; i < size; ++i)
            number |= std::uint64_t{bytes[i]} << (8 * i);
        return number;
    }
    std::span<const std::uint8_t> TakeBytes() { return Take(TakeNumber()); }
    std::string_view TakeText() {
        const auto bytes = TakeBytes();
        return {reinterpret_cast<const char*>(bytes.data()), bytes.size()};
    }
    std::span<const std::uint8_t> Left() const { return _left; }

private:
    std::span<const std::uint8_t> _left;
};

}  // namespace

BundleRef Bundle::Open(std::vector<std::uint8_t> bytes) {
    const auto bundle = std::make_shared<Bundle>();
    // The buffer must be in its final place before anything is read, because the assets will point
    // into it.
    bundle->_bytes = std::move(bytes);

    BundleReader reader(bundle->_bytes);
    // The size is tested first, so a file shorter than the head is called no bundle instead of a
    // damaged one.
    if (bundle->_bytes.size() < Head || std::memcmp(reader.Take(Mark.size()).data(), Mark.data(), Mark.size()) != 0)
        throw Error("this is no bundle");
    if (reader.TakeNumber(8) != bundle->_bytes.size()) throw Error("the bundle is damaged: its length is wrong");
    const std::uint64_t checksum = reader.TakeNumber();
    // Nothing but the head has been taken so far, so what is left is exactly the part that `Write`
    // summed up. Reading anything more before this line would break the comparison.
    if (ChecksumOf(reader.Left().data(), reader.Left().size()) != checksum)
        throw Error("the bundle is damaged: its checksum is wrong");

    bundle->_name = reader.TakeText();
    for (std::uint64_t left = reader.TakeNumber(); left > 0; --left) {
        Asset asset;
        asset.Kind = static_cast<AssetKind>(reader.TakeNumber(1));
        asset.Name = reader.TakeText();
        asset.Bytes = reader.TakeBytes();
        if (asset.Kind == AssetKind::Sprite) asset.Pictures = {asset.Bytes};
        // Icons are a small record within the asset's bytes, in the order of `AddIcons`: the
        // avatar's pivot as the bits of two floats, then the icon, then the avatar.
        if (asset.Kind == AssetKind::Icons) {
            BundleReader icons(asset.Bytes);
            asset.Pivot.X = std::bit_cast<float>(static_cast<std::uint32_t>(icons.TakeNumber()));
            asset.Pivot.Y = std::bit_cast<float>(static_cast<std::uint32_t>(icons.TakeNumber()));
            asset.Pictures.push_back(icons.TakeBytes());
            asset.Pictures.push_back(icons.TakeBytes());
        }
        bundle->_names.emplace_back(asset.Name);
        bundle->_assets.push_back(std::move(asset));
    }
    return bundle;
}

BundleRef Bundle::OpenFile(const std::string& path) {
    if (!std::filesystem::is_regular_file(path)) throw Error("there is no bundle at " + path);
    std::ifstream file(path, std::ios::binary);
    std::vector<std::uint8_t> bytes(std::filesystem::file_size(path));
    if (!file.read(reinterpret_cast<char*>(bytes.data()), static_cast<std::streamsize>(bytes.size())))
        throw Error("can't read " + path);
    try {
        return Open(std::move(bytes));
    } catch (const Error&) {
        // Adds the path and keeps the actual reason as the nested error.
        std::throw_with_nested(Error("can't open " + path));
    }
}

void Bundle::Unload() {
    // The assets go before the bytes they point into. Afterwards `Find` returns null for every
    // name, and views taken earlier must not be used.
    _assets.clear();
    _names.clear();
    _bytes = {};
}

const Bundle::Asset* Bundle::Find(std::string_view name) const {
    const auto found = std::ranges::find(_assets, name, &Asset::Name);
    return found == _assets.end() ? nullptr : &*found;
}

Bundle::Asset* Bundle::Find(std::string_view name, AssetKind kind) {
    const Asset* asset = Find(name);
    // An asset of another kind counts as missing. The cast is sound because this overload is
    // called on a bundle that isn't const.
    return asset && asset->Kind == kind ? const_cast<Asset*>(asset) : nullptr;
}

template <>
std::shared_ptr<const TextAsset> Bundle::Load(std::string_view name) {
    Asset* asset = Find(name, AssetKind::Text);
    if (!asset) return nullptr;
    // The text is copied, so it stays valid after `Unload`.
    return std::make_shared<TextAsset>(TextAsset{std::string(asset->Bytes.begin(), asset->Bytes.end())});
}

BundleWriter::BundleWriter(std::string_view name) : _name(name) {
    if (name.empty()) throw Error("a bundle needs a name");
}

BundleWriter& BundleWriter::AddText(std::string_view name, std::string_view text) {
    return Add(name, AssetKind::Text, text);
}

BundleWriter& BundleWriter::AddSprite(std::string_view name, std::string_view picture) {
    return Add(name, AssetKind::Sprite, picture);
}

BundleWriter& BundleWriter::AddClip(std::string_view name, std::string_view sound) {
    return Add(name, AssetKind::Clip, sound);
}

BundleWriter& BundleWriter::AddIcons(std::string_view name, std::string_view icon, std::string_view avatar,
                                     Vec2 avatarPivot) {
    std::string bytes;
    AppendNumber(bytes, std::bit_cast<std::uint32_t>(avatarPivot.X));
    AppendNumber(bytes, std::bit_cast<std::uint32_t>(avatarPivot.Y));
    AppendBytes(bytes, icon);
    AppendBytes(bytes, avatar);
    return Add(name, AssetKind::Icons, bytes);
}

BundleWriter& BundleWriter::Add(std::string_view name, AssetKind kind, std::string_view bytes) {
    if (name.empty()) throw Error("an asset of " + _name + " has no name");
    // Names are unique across all kinds, since `Find` looks for the name alone and would never get
    // to a second one.
    if (std::ranges::find(_names, name) != _names.end())
        throw Error(_name + " holds two assets called " + std::string(name));
    // `Write` takes the number of assets from `_names`, so each entry in `_assets` needs exactly
    // one name here.
    _names.emplace_back(name);
    AppendNumber(_assets, static_cast<std::uint8_t>(kind), 1);
    AppendBytes(_assets, name);
    AppendBytes(_assets, bytes);
    return *this;
}

std::string BundleWriter::Write() const {
    // The body comes first because the head holds its length and checksum. For the name "ui"
    // without assets it has 4 + 2 + 4 = 10 bytes, and the stored length is 30.
    std::string body;
    AppendBytes(body, _name);
    AppendNumber(body, _names.size());
    body += _assets;

    std::string bundle(Mark);
    AppendNumber(bundle, Head + body.size(), 8);
    AppendNumber(bundle, ChecksumOf(body.data(), body.size()));
    return bundle + body;
}
