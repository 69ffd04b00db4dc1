/*
 * Packs bundles with `BundleWriter` and opens them again, from memory, from a file and
 * asynchronously. The first tests check what comes back and how long loaded assets live. The last
 * ones feed in foreign, shortened and altered bytes, each of which must end in an `Error` and not
 * in a crash or a wrong bundle.
 */
#include "engine/Assets/Bundle.h"
#include "tests/TempFolder.h"

#include <chrono>
#include <fstream>
#include <gtest/gtest.h>
#include <thread>
#include <zlib.h>

static std::vector<std::uint8_t> Bytes(std::string_view text) {
    return {text.begin(), text.end()};
}

// The names aren't in alphabetical order, so a writer or reader that sorts them is noticed. The
// pictures are plain words: packing and opening don't decode them, only loading does.
static std::string Sample() {
    return BundleWriter("characters/anna/descriptions")
        .AddText("zoe", "{\"name\":\"Анна\"}")
        .AddSprite("anna", "no picture at all")
        .AddIcons("icons", "i", "a", {0.5f, 0.25f})
        .AddText("empty", "")
        .Write();
}

TEST(BundleTests, GivesBackWhatWasPackedInItsOrder) {
    const BundleRef bundle = Bundle::Open(Bytes(Sample()));

    EXPECT_EQ(bundle->Name(), "characters/anna/descriptions");
    EXPECT_EQ(bundle->AssetNames(), (std::vector<std::string>{"zoe", "anna", "icons", "empty"}));
    EXPECT_EQ(bundle->Load<TextAsset>("zoe")->Text, "{\"name\":\"Анна\"}");
    EXPECT_EQ(bundle->Load<TextAsset>("empty")->Text, "");
    EXPECT_EQ(bundle->Load<TextAsset>("anna"), nullptr) << "a picture isn't a text";
    EXPECT_EQ(bundle->Load<TextAsset>("Zoe"), nullptr);
    // The same content must give the same bytes each time.
    EXPECT_EQ(Sample(), Sample());

    bundle->Unload();
    EXPECT_FALSE(bundle->IsLoaded());
    EXPECT_FALSE(bundle->Has("zoe"));
    EXPECT_EQ(bundle->Name(), "characters/anna/descriptions") << "it is given back by its name";
}

/// Runs frames until the task is done.
template <class T>
static T Await(const Task<T>& task) {
    while (!task.IsDone()) {
        Tasks::Run();
        std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    return task.Get();
}

TEST(BundleTests, PicturesAreSharedWhileTheyAreInUse) {
    const auto picture = [](int width, int height) {
        const auto png = Pixels::Blank(width, height).EncodePng();
        return std::string(png.begin(), png.end());
    };
    const TempFolder temp;
    const std::string path = temp.Path() / "pictures.bundle";
    // The stream is a temporary, so the file is written out and closed at the end of this
    // statement, before it is opened below.
    std::ofstream(path, std::ios::binary) << BundleWriter("b")
                                                 .AddSprite("smile", picture(3, 5))
                                                 .AddSprite("broken", "no picture at all")
                                                 .AddIcons("icons", picture(2, 2), picture(4, 6), {0.5f, 0.25f})
                                                 .Write();
    const BundleRef bundle = Await(Bundle::OpenAsync(path));

    const SpriteRef smile = bundle->Load<Sprite>("smile");
    EXPECT_EQ(smile->Size(), (Vec2{3, 5}));
    // The same object, not an equal one, because `smile` still holds it.
    EXPECT_EQ(bundle->Load<Sprite>("smile"), smile);
    EXPECT_EQ(bundle->Load<Sprite>("icons"), nullptr) << "icons are no sprite";
    // The damaged picture did not hinder opening the bundle; only its own loading fails.
    EXPECT_ANY_THROW(bundle->Load<Sprite>("broken"));

    const auto icons = bundle->Load<IconsAsset>("icons");
    // Unloaded before the avatar is prepared: the icons must bring all they need with them. The
    // bundle itself gives out nothing afterwards, not even the sprite that is still in use.
    bundle->Unload();
    Await(icons->PrepareAvatar());
    EXPECT_EQ(icons->Icon()->Size(), (Vec2{2, 2}));
    EXPECT_EQ(icons->Avatar()->Size(), (Vec2{4, 6}));
    EXPECT_EQ(icons->AvatarPivot(), (Vec2{0.5f, 0.25f}));
    EXPECT_EQ(bundle->Load<Sprite>("smile"), nullptr);
}

TEST(BundleTests, AWriterRefusesTwoAssetsOfOneName) {
    BundleWriter writer("a");
    writer.AddText("smile", "");
    EXPECT_THROW(writer.AddSprite("smile", ""), Error);
}

TEST(BundleTests, ForeignCutAndDamagedBytesAreOrdinaryErrors) {
    EXPECT_THROW(Bundle::Open({}), Error);
    EXPECT_THROW(Bundle::Open(Bytes("<html>404 Not Found</html> and some more text")), Error);
    EXPECT_THROW(Bundle::OpenFile("/there/is/no/such/file"), Error);
    // Linux lets a program open a folder for reading, and only the reading fails.
    EXPECT_THROW(Bundle::OpenFile("/"), Error);

    const std::string sample = Sample();
    // Every shorter length is tried, from nothing to one byte too few.
    for (std::size_t length = 0; length < sample.size(); ++length)
        EXPECT_THROW(Bundle::Open(Bytes(sample.substr(0, length))), Error) << length;
    for (std::size_t at = 0; at < sample.size(); ++at) {
        std::string damaged = sample;
        // Turns one bit of each byte in turn, header included, while the length stays right.
        damaged[at] ^= 0x40;
        EXPECT_THROW(Bundle::Open(Bytes(damaged)), Error) << at;
    }
    EXPECT_THROW(Bundle::Open(Bytes(sample + " ")), Error);
}

TEST(BundleTests, WrongLengthsAreFoundEvenWithARightChecksum) {
    // Another program may write a wrong table with a right checksum: each number of the table is made huge in turn.
    const std::string honest = BundleWriter("n").AddIcons("i", "a", "b", {}).Write();
    // The first 20 bytes are the header, whose last four hold the checksum of all that follows.
    const std::string body = honest.substr(20);
    // The pivot was given as `{}`, two floats of zero, so it is the last run of eight zero bytes.
    const std::size_t pivot = body.rfind(std::string(8, '\0'));
    for (std::size_t at = 0; at + 4 <= body.size(); ++at) {
        // From these five places the four bytes stay wholly within the pivot's eight. One place
        // further on, they would touch something else.
        if (at >= pivot && at <= pivot + 4) continue;  // its two numbers may be anything
        std::string lying = body;
        // With the lowest byte first this is 16 less than 2^32, so adding an offset in 32 bits can
        // wrap round to a small number that looks right.
        lying.replace(at, 4, "\xf0\xff\xff\xff");
        std::string bundle = honest.substr(0, 16);
        const auto sum = crc32_z(0, reinterpret_cast<const Bytef*>(lying.data()), lying.size());
        // Stored with the lowest byte first. As the sum fits the altered body, only the checks of
        // the lengths themselves can refuse it.
        for (int i = 0; i < 4; ++i)
            bundle += static_cast<char>(sum >> (8 * i));
        EXPECT_THROW(Bundle::Open(Bytes(bundle + lying)), Error) << at;
    }
}
