/*
 * Writes the sources of a few people into a folder, turns them into recipes and publishes these
 * with some spoiled on purpose. WritePerson and WriteChapter write sources that can be read
 * without mistakes; PublishEdgeSet reads them back with ReadPeople, has Catalogue make the
 * recipes, changes the recipes and hands them to a Shelf. The order matters: sources are only
 * spoiled after they were read, as recipes, and the two broken bundles are written last, over
 * whole ones.
 */
#include "tests/studio/Packer/EdgeSet.h"

#include "engine/Assets/Bundle.h"
#include "studio/Packer/Catalogue.h"
#include "studio/Packer/Disk.h"
#include "studio/Packer/Shelf.h"

#include <fmt/format.h>

namespace fs = std::filesystem;

// The kit is read at the first call and then shared by all callers.
const Kit& TheKit() {
    static const Kit kit(SOURCE_DIR "/studio");
    return kit;
}

// `more` goes right behind the 0 of lastChapter, so it must be empty or begin with a comma.
// `group` names the photo: "twin" in the group "gia" gets giap1, not twinp1.
static void WritePerson(const fs::path& people, const std::string& id, const std::string& group,
                        std::initializer_list<const char*> languages, const std::string& more) {
    const fs::path folder = people / id;
    Disk::Write(folder / "character.json",
                fmt::format("{{\"sexTag\": \"female\",\n \"zodiac\": \"Leo\",\n \"lastChapter\": 0{}}}\n", more));
    for (const char* language : languages)
        Disk::Write(folder / fmt::format("about.{}.json", language),
                    "{\"name\": \"Gia\",\n \"fullName\": \"Gia Reed\",\n \"age\": 30,\n \"short\": \"s\",\n \"long\": "
                    "\"l\"}\n");
    Disk::Write(folder / "figure.json",
                "{\"parts\": {\"neck\": \"f\",\n \"face\": \"oval\",\n \"eyes\": \"cat\"},\n \"colours\": {\"skin\": "
                "\"#F0BE9C\", \"hair\": \"#2A2128\", \"iris\": \"#7A5230\"}}\n");
    Disk::Write(
        folder / "photos.json",
        fmt::format("[\n {{\"id\": \"{}p1\", \"free\": true, \"hot\": false,\n  \"place\": \"cafe\", \"view\": [0, 0, "
                    "1080], \"size\": [54, 68],\n  \"camera\": \"scale(0.05)\"}}\n]\n",
                    group));
}

// Chapter n has the single session Sn, so chapters written with rising numbers go on where the
// last one ended. The date is named after the person alone: chapters 1 and 2 of gia both list
// giad1.
void WriteChapter(const fs::path& person, int number, const char* language, bool hasDate) {
    const std::string id = person.filename().string();
    std::string text = fmt::format(
        "VAR player_name = \"you\"\nVAR character_name = \"Gia\"\nVAR character_name_short = \"Gia\"\n-> S{0}\n\n=== "
        "S{0}\n"
        "CMD # statusOnline\nNPC: Hello.\n* [ID s{0}_c1_a &Yes]\n  NPC: Good.\n* [ID s{0}_c1_b &No]\n  NPC: Good.\n"
        "- NPC: Look.\n",
        number);
    // A photo may be sent once in a story, so it stands in the first chapter only.
    if (number == 1) text += fmt::format("CMD # image={}p1\n", id);
    if (hasDate)
        text += fmt::format(
            "CMD # startCutscene # cutscene_id={}d1 # type=cutscene_date_start\nCMD # changeBG=cafe\n"
            "NPC: You came. # emotion=smile\nCMD # changeBG=rooftop\nNPC: The city. # emotion=smile\n"
            "CMD # endCutscene # type=cutscene_date_end # progressPoints=5\nNPC: Home.\n",
            id);
    // The ending is added to the finished text and not formatted. It must come last, since a
    // chapter closes with statusOffline and END.
    Disk::Write(person / fmt::format("chapter-{}.{}.story", number, language), text + "CMD # statusOffline\n-> END\n");
}

void WriteSmallSources(const fs::path& people) {
    WritePerson(people, "gia", "gia", {"en"}, "");
    WriteChapter(people / "gia", 1, "en", true);
}

// Goes on behind the inserted text, so a replacement that contains `from` isn't replaced again.
// `from` must not be empty, or the search would find a match at each step without end.
static void Replace(std::string& text, std::string_view from, std::string_view to) {
    for (std::size_t at = text.find(from); at != text.npos; at = text.find(from, at + to.size()))
        text.replace(at, from.size(), to);
}

void PublishEdgeSet(const fs::path& folder) {
    const fs::path people = folder / "people";
    WritePerson(people, "gia", "gia", {"en", "ru"}, ", \"languages\": {\"en\": 11, \"ru\": 10}");
    for (int chapter = 1; chapter <= 11; ++chapter)
        for (const char* language : {"en", "ru"})
            if (chapter <= 10 || std::string_view(language) == "en")
                WriteChapter(people / "gia", chapter, language, chapter <= 2);
    WritePerson(people, "twin", "gia", {"en", "ru"}, ", \"group\": \"gia\"");
    for (const char* id : {"solo", "anna"}) {
        WritePerson(people, id, id, {"en"}, ", \"languages\": {\"en\": 1}");
        WriteChapter(people / id, 1, "en", false);
    }

    Mistakes mistakes;
    const auto sources = ReadPeople(people, TheKit(), mistakes);
    std::vector<Recipe> recipes;
    // Recipes are only made from sources without mistakes; otherwise the first mistake is thrown
    // below, with its file and line.
    if (mistakes.empty()) recipes = Catalogue(TheKit(), sources).Write(mistakes);
    if (!mistakes.empty()) throw Error(mistakes[0].ToString());
    // Of the graphics, those ending in "/cafe" or "_turned" stay. The settings were written before
    // this, so solo's chapter is missing without a change to what they say.
    std::erase_if(recipes, [](const Recipe& one) {
        const bool isUnusedPlace =
            one.Id.starts_with("graphics/") && !one.Id.ends_with("/cafe") && !one.Id.ends_with("_turned");
        return isUnusedPlace || one.Id == "stories/solo/chapters/en/1";
    });

    // Copies are gathered apart, since adding to `recipes` inside the loop could move the recipe
    // that is being read.
    std::vector<Recipe> styled;
    for (Recipe& recipe : recipes) {
        for (Recipe::Asset& asset : recipe.Assets) {
            // Changes the names and texts inside a bundle. Assets that hold no text, such as
            // drawings, keep their content.
            Replace(asset.Name, "anna", "AnNa");
            if (auto* text = std::get_if<std::string>(&asset.What)) Replace(*text, "anna", "AnNa");
        }
        // Just the photo's part of the id changes: characters/anna/photos/annap1 becomes
        // characters/anna/photos/AnNap1, and the folder keeps its small letters.
        Replace(recipe.Id, "photos/anna", "photos/AnNa");

        const bool isOfStyle = recipe.Id.ends_with("character_icons") || recipe.Id.ends_with("chat_preview_image") ||
                               recipe.Id.find("/photos/") != recipe.Id.npos;
        if (recipe.Id == "settings/game_settings") {
            // The copy is taken before the manifest is added, so the settings of the style don't
            // list styles themselves.
            styled.push_back(recipe);
            styled.back().Id = "settings/styles/winter/game_settings";
            recipe.Assets.push_back(
                {"styles_manifest",
                 "{\"version\":{\"major\":1,\"minor\":0,\"patch\":0},\"configurations\":[{\"styleId\":"
                 "\"winter\",\"languages\":[\"en\"]}]}"});
        } else if (isOfStyle) {
            styled.push_back(recipe);
            // Puts the style behind the second part of the id: characters/gia/chat_preview_image
            // becomes characters/gia/styles/winter/chat_preview_image. The id needs two slashes,
            // or insert throws.
            styled.back().Id.insert(recipe.Id.find('/', recipe.Id.find('/') + 1), "/styles/winter");
        }
    }
    recipes.insert(recipes.end(), styled.begin(), styled.end());

    Shelf shelf(folder);
    shelf.Publish(recipes);
    // A real bundle without assets, and below it a text that is no bundle. Both replace whole
    // ones, so they must come after the recipes are published.
    shelf.Publish("characters/solo/chat_preview_image", BundleWriter("characters/solo/chat_preview_image").Write());
    shelf.Publish("characters/solo/photos/solop1", "<html>404</html>");
}
