#pragma once

#include "engine/Core/Record.h"
#include "studio/Compiler/StoryMistake.h"
#include "studio/Packer/Kit.h"

#include <filesystem>
#include <map>
#include <set>

/// `character.json`: the person's data for the catalogue.
struct PersonFacts {
    std::string sexTag;
    bool isLgbt = false;
    std::string zodiac;
    std::vector<std::string> passionTags;
    int characterType = 0;
    int heatLevel = 0;
    std::string rarity = "1";
    std::string epicPriceTier;
    int lastChapter = 0;

    int priority = 0;                      // among premium and epic people
    std::string group;                     // the person whose story is shared
    std::map<std::string, int> languages;  // how many chapters each one has; empty: all have all
    std::vector<std::string> versions;     // of the chapters, when a later one was published
    std::vector<int> paidSessions;
    RECORD(PersonFacts, sexTag, isLgbt, zodiac, passionTags, characterType, heatLevel, rarity, epicPriceTier,
           lastChapter, priority, group, languages, versions, paidSessions)
};

/// `about.en.json`
struct PersonAbout {
    std::string Name;
    std::string FullName;
    int Age = 0;
    std::string Short;  // fits on a card
    std::string Long;
    std::vector<std::string> Tags;
};

struct PhotoSource {
    std::string Id;
    bool IsFree = false;
    bool IsHot = false;
    Json Composition;
};

struct Speaker {
    std::map<std::string, std::string> Voices;  // of the synthesiser, by language
    int Pitch = 50;
    int Speed = 150;
    double Pause = 0.4;
};

struct VoiceSource {
    std::string Id;
    int Type = 0;
    Speaker Who;
    std::map<std::string, std::string> Text;  // by language
};

struct DateSource {
    std::vector<std::string> Backgrounds;
    std::vector<std::pair<std::string, std::string>> Emotions;  // and the place where it is seen
    std::set<std::string> Languages;
};

struct ChapterSourceFile {
    std::string File;
    std::string Text;
};

struct ChapterFacts {
    std::map<std::string, ChapterSourceFile> Texts;  // by language
    std::vector<std::string> Photos;
    std::vector<std::string> Voices;
    std::vector<std::string> Dates;
    std::vector<int> Sessions;
};

/// The checked content of a person's folder.
struct PersonSource {
    std::string Id;
    PersonFacts Facts;
    std::map<std::string, PersonAbout> About;  // by language
    Figure Looks;
    Json DateClothes;  // what `figure.json` says under "date"
    std::vector<PhotoSource> Photos;
    std::vector<VoiceSource> Voices;
    std::vector<ChapterFacts> Chapters;
    std::map<std::string, DateSource> Dates;

    bool HasStory() const { return !Chapters.empty(); }
    /// The person on a date, with the changes of `at` for the place where it is now.
    Figure OnDate(const std::string& place) const;
    /// How many chapters there are in a language, and -1 where the person isn't known in it.
    int ChaptersIn(const std::string& language) const;
};

using Mistakes = std::vector<StoryMistake>;

/// Reads and checks a folder of people; mistakes are added to `mistakes`, with file and line.
std::vector<PersonSource> ReadPeople(const std::filesystem::path& folder, const Kit& kit, Mistakes& mistakes,
                                     const std::string& only = "");
