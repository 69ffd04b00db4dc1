/*
 * Writes a folder of pictures with a description beside them, and checks the sizes, borders and
 * complaints that `Sprites::Find` derives from it.
 */
#include "engine/Assets/Resources.h"
#include "engine/Assets/Sprites.h"
#include "engine/Core/Log.h"
#include "tests/TempFolder.h"

#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>

namespace fs = std::filesystem;

TEST(SpritesTest, FoldersSayHowTheirPicturesAreMeant) {
    const TempFolder temp;
    const fs::path& folder = temp.Path();
    fs::create_directories(folder / "Frames");
    const auto write = [&](const char* name, const auto& bytes) {
        std::ofstream(folder / "Frames" / name, std::ios::binary)
            .write(reinterpret_cast<const char*>(bytes.data()), static_cast<std::streamsize>(bytes.size()));
    };
    const auto png = Pixels::Blank(60, 30).EncodePng();
    write("plain.png", png);
    write("bubble.png", png);
    // Forty bytes hold the signature (8) and the whole header chunk (25), so the size can be read
    // but the pixels can't.
    write("torn.png", std::vector<std::uint8_t>(png.begin(), png.begin() + 40));
    // Where the size usually stands, another chunk says 1024 by 1024; the decoder skips it.
    auto odd = png;
    // Put after the signature: a length of 8, a name, two numbers of 1024 and a checksum. The
    // small first letter marks a chunk that decoders may skip.
    odd.insert(odd.begin() + 8, {0, 0, 0, 8, 'o', 'd', 'D', 'd', 0, 0, 4, 0, 0, 0, 4, 0, 0, 0, 0, 0});
    write("odd.png", odd);
    // The folder's density halves 60 by 30 to 30 by 15; the bubble's own density of 3 makes it 20
    // by 10.
    write("Pictures.json",
          std::string(R"({"Density": 2, "Pictures": {"bubble": {"Border": [1, 2, 3, 4], "Density": 3}}})"));
    Resources::AddFolder(folder);

    EXPECT_EQ(Sprites::Find("Frames/plain")->Size(), (Vec2{30, 15}));
    const SpriteRef bubble = Sprites::Find("Frames/bubble");
    EXPECT_EQ(bubble->Size(), (Vec2{20, 10}));
    EXPECT_EQ(bubble->Border, (Vec4{1, 2, 3, 4}));
    EXPECT_EQ(bubble, Sprites::Find("Frames/bubble"));

    std::vector<std::string> complaints;
    const int listener = Log::Listen([&](const LogLine& line) { complaints.push_back(line.Text); });
    EXPECT_TRUE(Sprites::Find("Frames/torn"));
    EXPECT_TRUE(Sprites::Find("Frames/torn"));
    Log::Remove(listener);
    // A torn picture still gives a sprite, and the second request finds it without complaining
    // again.
    EXPECT_EQ(complaints.size(), 1u);
    EXPECT_NE(Sprites::Find("Frames/odd")->Picture->Width(), 1024) << "drawing would read beyond its pixels";
    // Both stores outlast the test, while its folder doesn't.
    Resources::Clear();
    Sprites::ForgetAll();
}
