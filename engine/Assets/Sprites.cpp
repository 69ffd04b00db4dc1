#include "engine/Assets/Sprites.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/Log.h"
#include "engine/Core/RecordJson.h"
#include "engine/Draw/PictureReader.h"

#include <map>

namespace {

constexpr std::string_view Endings = ".png .jpg .jpeg";

/// What a folder's Pictures.json says about a picture.
struct PictureInfo {
    // Used only when it has exactly four numbers; otherwise the sprite keeps its default border.
    std::vector<float> Border;  ///< left, bottom, right, top, in pixels
    std::vector<float> Pivot;
    float Density = 0;  ///< 0: as the folder says
    bool Repeats = false;
    RECORD(PictureInfo, Border, Pivot, Density, Repeats)
};
struct FolderInfo {
    float Density = 1;
    std::map<std::string, PictureInfo> Pictures;
    RECORD(FolderInfo, Density, Pictures)
};

/// In pixels.
constexpr float SmallPicture = 1024 * 1024;

// Doesn't keep sprites alive: an entry may have expired, and `Find` then reads the picture again
// and replaces it.
std::map<std::string, std::weak_ptr<const Sprite>, std::less<>> known;
// Strong references, whose only purpose is to keep the weak entries above from expiring.
std::vector<SpriteRef> smallOnes;
std::map<std::string, FolderInfo, std::less<>> folders;

// The reference stays valid while other folders are added, because a map doesn't move its
// elements; `ForgetAll` ends it.
const FolderInfo& FolderOf(std::string_view path) {
    const auto slash = path.rfind('/');
    // "Icons/gem" gives "Icons", and a path without a slash gives an empty folder name.
    const std::string folder(path.substr(0, slash == std::string_view::npos ? 0 : slash));
    if (const auto found = folders.find(folder); found != folders.end()) return found->second;
    FolderInfo info;
    try {
        const std::string file = folder + "/Pictures.json";
        if (Resources::Has(file)) info = FromJson<FolderInfo>(ParseJson(Resources::ReadText(file)));
    } catch (const std::exception& error) {
        Log::Error("Sprites", "{}/Pictures.json: {}", folder, error.what());
    }
    // Also stored when the file is absent or broken, so the defaults hold and the error isn't
    // logged for each picture.
    return folders[folder] = std::move(info);
}

SpriteRef Read(std::string_view path) {
    const std::vector<std::uint8_t> file = Resources::ReadBytes(path, Endings);
    const FolderInfo& folder = FolderOf(path);
    // Without a slash `rfind` gives npos, and adding 1 wraps it to 0, so the whole path is the
    // name.
    const auto found = folder.Pictures.find(std::string(path.substr(path.rfind('/') + 1)));
    const PictureInfo info = found == folder.Pictures.end() ? PictureInfo() : found->second;
    // Templates name many pictures that stay hidden.
    const auto picture =
        std::make_shared<Texture>(file, PictureReader(file).Size(), info.Repeats ? Wrap::Repeat : Wrap::Clamp);
    // Copied so that border and pivot can be set before the sprite is shared. A picture's own
    // density wins if it is above 0, then the folder's.
    Sprite sprite = *Sprites::Make(std::string(path), picture, info.Density > 0 ? info.Density : folder.Density);
    if (info.Border.size() == 4) sprite.Border = {info.Border[0], info.Border[1], info.Border[2], info.Border[3]};
    if (info.Pivot.size() == 2) sprite.Pivot = {info.Pivot[0], info.Pivot[1]};
    return std::make_shared<Sprite>(std::move(sprite));
}

/// A pattern of squares, which is clearly not a picture of the game.
SpriteRef MakeStandIn(std::string_view path) {
    constexpr int cells = 4;
    Pixels pixels = Pixels::Blank(cells, cells);
    for (int i = 0; i < cells * cells; ++i) {
        // Adding the row number shifts each row by one cell. Cell 0 is light and cell 4, just
        // below it, gives 4 + 1 = 5 and is dark; with `i` alone there would be stripes.
        const bool isDark = (i + i / cells) % 2;
        const std::uint8_t colour[] = {isDark ? std::uint8_t{0x75} : std::uint8_t{0xFF},
                                       isDark ? std::uint8_t{0x59} : std::uint8_t{0x4F},
                                       isDark ? std::uint8_t{0xFF} : std::uint8_t{0x79}, 0xFF};
        std::copy(std::begin(colour), std::end(colour), pixels.Rgba.begin() + i * 4);
    }
    return Sprites::Make(std::string(path), pixels, cells / 100.f);
}

}  // namespace

SpriteRef Sprites::Find(std::string_view path) {
    const auto found = known.find(path);
    if (found != known.end())
        if (SpriteRef sprite = found->second.lock()) return sprite;

    SpriteRef sprite;
    try {
        sprite = Read(path);
    } catch (const std::exception& error) {
        Log::Error("Sprites", "\"{}\": {}", path, error.what());
        sprite = MakeStandIn(path);
    }
    known[std::string(path)] = sprite;
    // Screens often show the same drawings again. A stand-in is kept too, so that it is logged only once.
    if (sprite->Part.Width() * sprite->Part.Height() <= SmallPicture) smallOnes.push_back(sprite);
    return sprite;
}

// Sprites that are in use live on with their owners, but the next `Find` makes a new one beside
// them.
void Sprites::ForgetAll() {
    known.clear();
    smallOnes.clear();
    folders.clear();
}

bool Sprites::Has(std::string_view path) {
    // Looks for the file only, so a picture that can't be decoded still counts.
    return !Resources::Find(path, Endings).empty();
}

SpriteRef Sprites::Make(std::string name, const Pixels& pixels, float density, Wrap wrap) {
    return Make(std::move(name), std::make_shared<Texture>(pixels, wrap), density);
}

SpriteRef Sprites::Make(std::string name, std::shared_ptr<Texture> picture, float density) {
    // Taken before the initializer below moves `picture` away, since `Part` is set after
    // `Picture`.
    const Vec2 size = picture->Size();
    return std::make_shared<Sprite>(
        Sprite{.Name = std::move(name), .Picture = std::move(picture), .Part = {{0, 0}, size}, .Density = density});
}
