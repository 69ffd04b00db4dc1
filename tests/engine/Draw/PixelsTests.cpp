/*
 * Checks that pictures survive encoding and decoding, exactly as PNG and nearly as JPEG, and that
 * unusable files raise an error whose text names the cause.
 */
#include "engine/Draw/Texture.h"

#include <gmock/gmock.h>
#include <stdexcept>

namespace {

TEST(PixelsTest, PngKeepsEveryPixelAndJpegNearlyDoes) {
    // The second pixel has an alpha of 40, so multiplying colours by alpha on the way would lose
    // digits and be noticed.
    const Pixels picture{2, 2, {255, 0, 0, 255, 10, 20, 30, 40, 0, 0, 0, 0, 1, 2, 3, 255}};
    const Pixels again = Pixels::Decode(picture.EncodePng());
    EXPECT_EQ(again.Width, 2);
    EXPECT_EQ(again.Height, 2);
    EXPECT_EQ(again.Rgba, picture.Rgba);

    Pixels plain = Pixels::Blank(32, 16);
    for (std::size_t i = 0; i < plain.Rgba.size(); i += 4) {
        plain.Rgba[i] = 200;
        plain.Rgba[i + 3] = 255;
    }
    const Pixels jpeg = Pixels::Decode(plain.EncodeJpeg());
    EXPECT_EQ(jpeg.Width, 32);
    EXPECT_EQ(jpeg.Height, 16);
    EXPECT_NEAR(jpeg.Rgba[0], 200, 3);
    EXPECT_NEAR(jpeg.Rgba[1], 0, 3);
}

TEST(PixelsTest, DamagedFilesRaiseAnError) {
    // Gives the message of the error, or "none" if decoding succeeds, so that a missing error
    // fails the comparison too.
    const auto reason = [](std::vector<std::uint8_t> file) -> std::string {
        try {
            Pixels::Decode(file);
        } catch (const std::exception& error) {
            return error.what();
        }
        return "none";
    };
    std::vector<std::uint8_t> cut = Pixels::Blank(64, 64).EncodePng();
    // Half the file still begins like a PNG, so it is recognised first and fails only while being
    // read.
    cut.resize(cut.size() / 2);
    std::vector<std::uint8_t> cutJpeg = Pixels::Blank(256, 256).EncodeJpeg();
    // Only the end is missing here: a picture that could be decoded for the most part still counts
    // as damaged.
    cutJpeg.resize(cutJpeg.size() - 100);
    EXPECT_THAT(reason(cutJpeg), testing::HasSubstr("JPEG picture is damaged"));
    EXPECT_THAT(reason({}), testing::HasSubstr("empty"));
    EXPECT_THAT(reason({'G', 'I', 'F', '8', '9', 'a', 0, 0}), testing::HasSubstr("neither PNG nor JPEG"));
    EXPECT_THAT(reason(cut), testing::HasSubstr("PNG picture is damaged"));
    EXPECT_THAT(reason({0xFF, 0xD8, 0xFF, 0xE0, 0, 16, 'J', 'F', 'I', 'F', 0}),
                testing::HasSubstr("JPEG picture is damaged"));
}

}  // namespace
