/*
 * Turns the words of the command line into options and publishes a folder of people as bundles.
 * `main` only checks the words; `Pack` reads the people, lets the catalogue turn them into recipes
 * and hands these to the shelf. Reading and writing share one list of mistakes, and the shelf is
 * opened only if that list is still empty. The exit code is 0 after publishing, 1 after a mistake
 * or an exception, and 2 for wrong words.
 */
#include "engine/Core/Error.h"
#include "studio/Packer/Catalogue.h"
#include "studio/Packer/ContactSheet.h"
#include "studio/Packer/Disk.h"
#include "studio/Packer/Shelf.h"

#include <chrono>
#include <fmt/format.h>
#include <iostream>
#include <map>

// studio-packer SOURCES OUT [--only PERSON] [--texts FILE] [--style NAME]

static StyleSource ReadStyle(const std::string& sources, const std::string& name) {
    const Json style = Json::parse(Disk::Read(sources + "/styles/" + name + ".json"));
    return {name, style.at("languages").get<std::vector<std::string>>(), style.at("figure")};
}

static int Pack(const std::string& sources, const std::string& out, const std::string& only, const std::string& texts,
                const std::string& style) {
    const auto start = std::chrono::steady_clock::now();
    const Kit kit(sources);
    Mistakes mistakes;
    const std::vector<PersonSource> people = ReadPeople(sources + "/people", kit, mistakes, only);
    std::vector<Recipe> recipes;
    Catalogue catalogue(kit, people);
    if (!style.empty()) catalogue.AddStyle(ReadStyle(sources, style));
    // Writing can add mistakes of its own, so the list is tested again afterwards.
    if (mistakes.empty()) recipes = catalogue.Write(mistakes);
    if (!mistakes.empty()) {
        for (const StoryMistake& mistake : mistakes)
            std::cerr << mistake.ToString() << "\n";
        std::cerr << "Nothing was published.\n";
        return 1;
    }

    if (!texts.empty()) recipes.push_back({"settings/localization", {{"localization.txt", Disk::Read(texts)}}});

    Shelf shelf(out);
    // With `only` = "mia", "characters/mia/icons" gives false and "characters/mia2/icons" true:
    // the slash after the name keeps longer names apart.
    const auto stays = [&](const std::string& id) {
        if (id == "settings/localization") return true;
        return !only.empty() && !id.starts_with("characters/" + only + "/") && !id.starts_with("stories/" + only + "/");
    };
    // The catalogue of all people can't be made from a single folder.
    if (!only.empty() && shelf.Has("settings/game_settings"))
        std::erase_if(recipes, [](const Recipe& one) { return one.Id.find("settings") != one.Id.npos; });
    // A copy from before `Publish`; the loop below needs it to find the ids that are gone
    // afterwards.
    const auto before = shelf.Entries();
    const Shelf::Result result = shelf.Publish(recipes, stays);
    if (only.empty()) WriteContactSheet(out, people, recipes);
    const std::chrono::duration<double> time = std::chrono::steady_clock::now() - start;
    std::cout << fmt::format("{} bundles packed, {} unchanged, {:.1f} s\n", result.Baked, result.Kept, time.count());
    // The person is the folder above the icons: "characters/mia/character_icons" gives "mia".
    // Icons of styles don't count.
    for (const auto& [id, entry] : before)
        if (id.ends_with("/character_icons") && id.find("/styles/") == id.npos && !shelf.Has(id))
            std::cout << fmt::format("{} is withdrawn: players don't see this chat until the folder is back\n",
                                     std::filesystem::path(id).parent_path().filename().string());
    return 0;
}

int main(int count, char** words) {
    std::map<std::string_view, std::string> options{{"--only", ""}, {"--texts", ""}, {"--style", ""}};
    // The program's name, SOURCES and OUT make 3 words and each option adds 2, so a valid count is
    // odd. This also keeps `words[i + 1]` within the array.
    bool isClear = count >= 3 && count % 2 == 1;
    for (int i = 3; isClear && i < count; i += 2) {
        const auto option = options.find(words[i]);
        isClear = option != options.end();
        if (isClear) option->second = words[i + 1];
    }
    if (!isClear) {
        std::cerr << "studio-packer SOURCES OUT [--only PERSON] [--texts FILE] [--style NAME]\n\n"
                     "Packs the people of SOURCES/people for the game and publishes them in the folder OUT.\n"
                     "--only renews what belongs to one person, and leaves the rest as it was published.\n"
                     "--texts publishes the game's texts, too, for games that have older ones.\n"
                     "--style publishes SOURCES/styles/NAME.json, too: new players see everybody in that look.\n";
        return 2;
    }
    try {
        return Pack(words[1], words[2], options["--only"], options["--texts"], options["--style"]);
    } catch (const std::exception&) {
        std::cerr << "Nothing was published: " << Describe(std::current_exception()) << "\n";
        return 1;
    }
}
