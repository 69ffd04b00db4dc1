#include "engine/Core/Error.h"
#include "engine/Core/Json.h"
#include "studio/Packer/Pictures.h"

#include <fmt/format.h>
#include <fstream>
#include <iostream>
#include <iterator>

// portrait SOURCES avatar|card FIGURE OUT

static std::string ReadFile(const std::string& path) {
    std::ifstream file(path, std::ios::binary);
    if (!file) throw Error("can't read " + path);
    return {std::istreambuf_iterator<char>(file), {}};
}

/// Smaller in its frame than the people one meets, on a plain ground.
static Drawing Avatar(const Kit& kit, Figure person) {
    constexpr int kSize = 480;
    const std::string ground = person.Colours["backdrop"];
    person.Parts["backdrop"] = {};
    return {
        fmt::format("<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 {0} {0}\" width=\"{0}\" height=\"{0}\">"
                    "<rect width=\"{0}\" height=\"{0}\" fill=\"{1}\"/><circle cx=\"{2}\" cy=\"{3}\" r=\"{2}\" "
                    "fill=\"#fff\" opacity=\".35\"/><g transform=\"translate(-20 -26) scale(.52)\">{4}</g></svg>",
                    kSize, ground, kSize / 2, kSize * 0.58, kit.Draw(person, person.Look, "p")),
        kSize, kSize, Drawing::Format::Jpeg};
}

static void Draw(const std::string& sources, std::string_view frame, const std::string& figure,
                 const std::string& out) {
    const Kit kit(sources);
    const Figure person = Figure::Read(ParseJson(ReadFile(figure)));
    if (const std::string missing = kit.MissingPart(person); !missing.empty())
        throw Error(fmt::format("{}: there is no {}", figure, missing));
    const Drawing drawing = frame == "avatar" ? Avatar(kit, person) : Pictures(kit).Card(person).Scaled(492);
    if (!(std::ofstream(out, std::ios::binary) << drawing.Encode())) throw Error("can't write " + out);
}

int main(int count, char** words) {
    if (count != 5) {
        std::cerr << "portrait SOURCES avatar|card FIGURE OUT\n\nDraws one person for the pictures that ship inside "
                     "the game.\n";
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
