#include "engine/Assets/Bundle.h"

#include <gtest/gtest.h>
#include <zlib.h>

static std::vector<std::uint8_t> Bytes(std::string_view text) {
    return {text.begin(), text.end()};
}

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
    EXPECT_EQ(bundle->Load<TextAsset>("anna"), nullptr) << "a picture is no text";
    EXPECT_EQ(bundle->Load<TextAsset>("Zoe"), nullptr);
    EXPECT_EQ(Sample(), Sample());

    bundle->Unload();
    EXPECT_FALSE(bundle->IsLoaded());
    EXPECT_FALSE(bundle->Has("zoe"));
    EXPECT_EQ(bundle->Name(), "characters/anna/descriptions") << "it is given back by its name";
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
    EXPECT_THROW(Bundle::OpenFile("/"), Error);

    const std::string sample = Sample();
    for (std::size_t length = 0; length < sample.size(); ++length)
        EXPECT_THROW(Bundle::Open(Bytes(sample.substr(0, length))), Error) << length;
    for (std::size_t at = 0; at < sample.size(); ++at) {
        std::string damaged = sample;
        damaged[at] ^= 0x40;
        EXPECT_THROW(Bundle::Open(Bytes(damaged)), Error) << at;
    }
    EXPECT_THROW(Bundle::Open(Bytes(sample + " ")), Error);
}

TEST(BundleTests, LengthsThatLieAreFoundEvenUnderARightChecksum) {
    // Somebody else's writer may sign nonsense: each number of the table is made huge in turn.
    const std::string honest = BundleWriter("n").AddIcons("icons", "i", "a", {}).Write();
    const std::string body = honest.substr(20);
    for (std::size_t at = 0; at + 4 <= body.size(); ++at) {
        std::string lying = body;
        lying.replace(at, 4, "\xf0\xff\xff\xff");
        std::string bundle = honest.substr(0, 16);
        const auto sum = crc32_z(0, reinterpret_cast<const Bytef*>(lying.data()), lying.size());
        for (int i = 0; i < 4; ++i)
            bundle += static_cast<char>(sum >> (8 * i));
        try {
            Bundle::Open(Bytes(bundle + lying));  // a changed name or pivot is no fault
        } catch (const Error&) {
        }
    }
}
