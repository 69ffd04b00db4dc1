/*
 * Draws small copies of the pictures in the recipes and writes one page that shows them under four
 * headings. First each recipe's id is tied to a picture file; the page then finds people, photos,
 * faces and places by these ids, so both sides must build them alike. New pictures are written
 * before the page and unneeded ones removed after it, so the page on the disk keeps its pictures
 * if a run stops halfway.
 */
#include "studio/Packer/ContactSheet.h"

#include "engine/Core/Ascii.h"
#include "studio/Packer/Catalogue.h"
#include "studio/Packer/Disk.h"
#include "studio/Packer/Parallel.h"

#include <fmt/format.h>

namespace fs = std::filesystem;

// Added to the page as it stands, without fmt, so the braces of the rules need no doubling.
static constexpr std::string_view Head = R"(<!doctype html>
<html lang="en"><meta charset="utf-8"><title>Everybody</title>
<style>
body { font: 500 15px/1.45 Manrope, sans-serif; color: #5B4A66; background: #FFF8F5; margin: 48px; }
h1, h2, b { color: #2A1B34; font-weight: 800; letter-spacing: -.02em; }
section { display: flex; flex-wrap: wrap; gap: 24px; margin-bottom: 64px; }
figure { margin: 0; width: 220px; }
img { display: block; width: 100%; border-radius: 24px; box-shadow: 0 8px 24px #2A1B340F; }
figcaption { padding: 10px 4px; }
.photos figure, .faces figure { width: 180px; }
.faces img { background: center 58% / 150%; }
</style>
)";

void WriteContactSheet(const fs::path& folder, const std::vector<PersonSource>& people,
                       const std::vector<Recipe>& recipes) {
    const fs::path pictures = folder / "contact";
    fs::create_directories(pictures);

    std::vector<std::string> files(recipes.size());
    // Each call writes only its own element of the list, so no lock is needed. A recipe must have
    // at least one asset; if the first is no picture, the name stays empty.
    ForEachInParallel(recipes.size(), [&](std::size_t i) {
        const auto& what = recipes[i].Assets.front().What;
        const auto* icons = std::get_if<Recipe::Icons>(&what);
        const auto* drawing = icons ? &icons->Avatar : std::get_if<Drawing>(&what);
        if (!drawing) return;
        // The name depends only on the SVG text and the format: equal drawings share a file, and a
        // changed one gets a new name. Another width or JPEG quality keeps the name, so existing
        // copies stay as they are.
        files[i] = Disk::Hash(drawing->Svg) + (drawing->As == Drawing::Format::Png ? ".png" : ".jpg");
        if (!fs::exists(pictures / files[i])) Disk::Write(pictures / files[i], drawing->Scaled(360).Encode());
    });
    std::map<std::string, std::string, std::less<>> byId;
    std::set<std::string> needed;
    for (std::size_t i = 0; i < recipes.size(); ++i) {
        byId[recipes[i].Id] = "contact/" + files[i];
        needed.insert(files[i]);
    }

    std::string page(Head);
    const auto begin = [&](std::string_view name, std::string_view title) {
        page += fmt::format("<h2>{}</h2>\n<section class=\"{}\">\n", title, name);
    };
    // The caption goes in as markup, so the caller escapes the texts of people.
    const auto show = [&](const std::string& id, std::string_view caption, std::string_view style = "") {
        page +=
            fmt::format("<figure><img loading=\"lazy\" src=\"{}\" style=\"{}\"><figcaption>{}</figcaption></figure>\n",
                        byId[id], style, caption);
    };

    begin("people", "People");
    for (const PersonSource& person : people) {
        const PersonAbout& about = person.About.begin()->second;
        show("characters/" + person.Id + "/character_icons",
             fmt::format("<b>{}, {}</b><br>{}", Ascii::EscapeMarkup(about.Name), about.Age,
                         Ascii::EscapeMarkup(about.Short)));
    }
    page += "</section>\n";
    begin("photos", "Photos");
    for (const PersonSource& person : people)
        for (const PhotoSource& photo : person.Photos)
            show("characters/" + person.Id + "/photos/" + photo.Id,
                 photo.Id + (photo.IsFree ? ", free" : "") + (photo.IsHot ? ", hot" : ""));
    page += "</section>\n";
    begin("faces", "Dates");
    for (const PersonSource& person : people) {
        for (const auto& [id, date] : person.Dates) {
            for (const auto& [look, place] : date.Emotions) {
                const std::string name = Catalogue::EmotionFor(person, look, place);
                // The place lies behind the face, at the position and size that the style in Head
                // sets for faces.
                show("characters/" + person.Id + "/emotions/" + name, person.Id + ", " + name,
                     fmt::format("background-image: url({})", byId["graphics/backgrounds/" + place]));
            }
        }
    }
    page += "</section>\n";
    begin("places", "Places");
    for (const auto& [id, file] : byId)
        if (id.starts_with("graphics/backgrounds/")) show(id, id.substr(id.rfind('/') + 1));
    page += "</section>\n</html>\n";
    Disk::Write(folder / "contact.html", page);

    std::vector<fs::path> old;
    // Collected first, because it is unspecified what a directory iterator finds after files are
    // removed.
    for (const auto& file : fs::directory_iterator(pictures))
        if (!needed.contains(file.path().filename().string())) old.push_back(file.path());
    for (const fs::path& file : old)
        fs::remove(file);
}
