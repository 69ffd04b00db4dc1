/*
 * A command-line tool that draws one person from a figure file and writes the encoded picture to a
 * file. Draw loads the kit and the figure, checks that the kit has the figure's parts, lets
 * Compose choose the frame and writes the result. Small frames with a plain ground are composed
 * here, while cards and photos come from Pictures. Errors of any step reach main as exceptions and
 * become a message and an exit code.
 */
#include "engine/Core/Error.h"
#include "engine/Core/Json.h"
#include "studio/Packer/Disk.h"
#include "studio/Packer/Pictures.h"

#include <algorithm>
#include <filesystem>
#include <fmt/format.h>
#include <fstream>
#include <iostream>
#include <iterator>

// portrait SOURCES avatar|wide|card|LOOK|PHOTO FIGURE OUT

/// Smaller in its frame than the characters, on a plain background.
static Drawing Avatar(const Kit& kit, Figure person, int width, int height, std::string_view placement) {
    // The colour is read for the plain rectangle, and the part is emptied so the kit draws no
    // backdrop over it. `person` is a copy.
    const std::string ground = person.Colours["backdrop"];
    person.Parts["backdrop"] = {};
    // The light circle scales with the frame: at 984 by 720 its centre is 492, 417.6 and its
    // radius (984 + 720) / 4 = 426.
    return {
        fmt::format("<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 {0} {1}\" width=\"{0}\" height=\"{1}\">"
                    "<rect width=\"{0}\" height=\"{1}\" fill=\"{2}\"/><circle cx=\"{3}\" cy=\"{4}\" r=\"{5}\" "
                    "fill=\"#fff\" opacity=\".35\"/><g transform=\"{6}\">{7}</g></svg>",
                    width, height, ground, width / 2, height * 0.58, (width + height) / 4, placement,
                    kit.Draw(person, person.Look, "p")),
        width, height, Drawing::Format::Jpeg};
}

static void Check(const Kit& kit, const Figure& person, const std::string& file) {
    // An empty name means that nothing is missing.
    if (const std::string missing = kit.MissingPart(person); !missing.empty())
        throw Error(fmt::format("{}: there is no {}", file, missing));
}

static Drawing Photo(const Kit& kit, const Figure& person, const std::string& photos, std::string_view id) {
    for (const Json& photo : ParseJson(Disk::Read(photos))) {
        if (photo.at("id") != id) continue;
        // The photo may dress the person in other parts than the figure file, so these are checked
        // again, and the error names the photos file.
        Check(kit, person.Dressed(photo), photos);
        return Pictures(kit).Photo(person, photo);
    }
    throw Error(fmt::format("{}: there is no photo \"{}\"", photos, id));
}

static Drawing Compose(const Kit& kit, Figure person, const std::string& frame, const std::string& photos) {
    if (frame == "avatar") return Avatar(kit, person, 480, 480, "translate(-20 -26) scale(.52)");
    if (frame == "wide") return Avatar(kit, person, 984, 720, "translate(82 -16) scale(.82)");
    // The card is composed at 984 wide and scaled to half of that.
    if (frame == "card") return Pictures(kit).Card(person).Scaled(492);
    // Whatever is neither a frame above nor a look counts as a photo's id, so a misspelt look is
    // reported as a missing photo.
    if (std::ranges::find(Kit::Looks, frame) == Kit::Looks.end()) return Photo(kit, person, photos, frame);
    person.Look = frame;
    return Pictures(kit).Card(person);
}

static void Draw(const std::string& sources, const std::string& frame, const std::string& figure,
                 const std::string& out) {
    const Kit kit(sources);
    const Figure person = Figure::Read(ParseJson(Disk::Read(figure)));
    Check(kit, person, figure);
    // The photos file is expected in the figure's folder; it is read only if a photo is asked for.
    const std::string photos = std::filesystem::path(figure).replace_filename("photos.json");
    // Composing comes before the output is opened, so an unknown photo or a missing part leaves an
    // existing file untouched.
    const Drawing drawing = Compose(kit, person, frame, photos);
    if (!(std::ofstream(out, std::ios::binary) << drawing.Encode())) throw Error("can't write " + out);
}

int main(int count, char** words) {
    // The program's own name and four arguments. Wrong usage ends with 2, a failure while drawing
    // with 1.
    if (count != 5) {
        std::cerr
            << "portrait SOURCES avatar|wide|card|LOOK|PHOTO FIGURE OUT\n\n"
               "Draws one person: in a frame of the pictures that ship inside the game or, to check new drawings,\n"
               "at full size with a look (smile), or in a photo (marenp1) of the photos.json beside FIGURE.\n";
        return 2;
    }
    try {
        Draw(words[1], words[2], words[3], words[4]);
        return 0;
    } catch (const std::exception&) {
        std::cerr << Describe(std::current_exception()) << "\n";
        return 1;
    }
}
