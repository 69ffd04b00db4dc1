/*
 * Turns the people, styles and places into recipes, each a path with the named assets that belong
 * there. `Write` runs the steps in order, and the places come last because `WriteStory` collects
 * in `_turnedPlaces` which of them are also needed mirrored. Names of backgrounds and emotions
 * come from `BackgroundFor` and `EmotionFor` wherever they occur: in the story texts, the
 * manifests and the pictures. Whoever changes a name there changes all three together, and a name
 * built elsewhere would no longer match.
 */
#include "studio/Packer/Catalogue.h"

#include "engine/Core/Ascii.h"
#include "engine/Core/Error.h"
#include "studio/Compiler/StoryCompiler.h"
#include "studio/Packer/Parallel.h"

#include <algorithm>
#include <fmt/format.h>

static constexpr std::string_view Turned = "_turned";

static Json Version(int major = 1, int minor = 0, int patch = 0) {
    return {{"major", major}, {"minor", minor}, {"patch", patch}};
}

static Json VersionOf(const PersonSource& person, std::size_t chapter) {
    // Stays 1.0.0 for a chapter without an entry. Parts that can't be read keep their defaults
    // too, so "2.3" gives 2.3.0. The chapter counts from 0 here.
    int major = 1, minor = 0, patch = 0;
    if (chapter < person.Facts.versions.size())
        std::sscanf(person.Facts.versions[chapter].c_str(), "%d.%d.%d", &major, &minor, &patch);
    return Version(major, minor, patch);
}

std::vector<Recipe> Catalogue::Write(Mistakes& mistakes) {
    WriteSettings();
    for (const PersonSource& person : _people) {
        WritePerson(person);
        // People without a story of their own still get their pictures and descriptions above.
        if (!person.HasStory()) continue;
        WriteStory(person, mistakes);
        WriteVoices(person);
    }
    WritePlaces();
    // Moves the recipes out of the member, so the result of a run can be taken only once.
    return std::move(_recipes);
}

void Catalogue::WriteSettings() {
    // Every language in which at least one person is described gets a list of characters, even if
    // others lack it.
    std::set<std::string> languages;
    for (const PersonSource& person : _people)
        for (const auto& [language, about] : person.About)
            languages.insert(language);
    std::vector<Recipe::Asset> settings;
    for (const std::string& language : languages)
        settings.push_back({"characters_" + language, Characters(language).dump()});
    Json styles = Json::array();
    for (const StyleSource& style : _styles) {
        // Each style gets a copy of the settings as they are now. The manifest of the styles is
        // added after this loop, so that it ends up only in the general settings.
        Add("settings/styles/" + style.Id + "/game_settings", settings);
        styles.push_back({{"styleId", style.Id}, {"languages", style.Languages}});
    }
    if (!styles.empty()) settings.push_back({"styles_manifest", Json{{"configurations", styles}}.dump()});
    Add("settings/game_settings", std::move(settings));
    Add("characters/settings/characters_settings",
        {{"characters_priority",
          Json{{"premiumCharacterPriorities", Priorities(1)}, {"epicCharacterPriorities", Priorities(2)}}.dump()}});
}

Json Catalogue::Characters(const std::string& language) const {
    Json characters = Json::array(), groups = Json::array(), dummies = Json::array();
    for (const PersonSource& person : _people) {
        const int chapters = person.ChaptersIn(language);
        // A negative number leaves the person out for this language; zero keeps the person in the
        // list of characters, but without a group.
        if (chapters < 0) continue;
        const PersonFacts& facts = person.Facts;
        characters.push_back({{"id", person.Id},
                              {"rarity", facts.rarity},
                              {"sexTag", facts.sexTag},
                              {"isLgbt", facts.isLgbt},
                              {"passionTags", facts.passionTags},
                              {"zodiac", facts.zodiac},
                              {"heatLevel", facts.heatLevel},
                              {"characterType", facts.characterType},
                              {"epicPriceTier", facts.epicPriceTier}});
        // Someone without chapters is a dummy only if they belong to no group. Members of a group
        // are listed with its leader below instead.
        if (chapters == 0) {
            if (facts.group.empty()) dummies.push_back(person.Id);
            continue;
        }
        // The leader comes first, then those whose group is the leader's id and who are described
        // in this language. If B names A as group and A has 3 chapters, the entry is A with 3
        // chapters and the members A and B.
        std::vector<std::string> members = {person.Id};
        for (const PersonSource& other : _people)
            if (other.Facts.group == person.Id && other.About.contains(language)) members.push_back(other.Id);
        groups.push_back({{"groupId", person.Id},
                          {"chaptersAmount", chapters},
                          {"targetGender", "any"},
                          {"charactersIds", members}});
    }
    return {{"characters", characters},
            {"storiesManifest", {{"charactersForStoriesId", groups}, {"dummyCharactersId", dummies}}}};
}

std::vector<std::string> Catalogue::Priorities(int characterType) const {
    std::vector<const PersonSource*> chosen;
    for (const PersonSource& person : _people)
        if (person.Facts.characterType == characterType) chosen.push_back(&person);
    // Highest priority first. The sort is stable, so people with equal priority keep their order
    // in `_people` and the output doesn't change from run to run.
    std::ranges::stable_sort(chosen, std::greater(), [](const PersonSource* one) { return one->Facts.priority; });
    std::vector<std::string> ids;
    for (const PersonSource* person : chosen)
        ids.push_back(person->Id);
    return ids;
}

const PersonSource& Catalogue::OwnerOfStory(const PersonSource& person) const {
    // The group holds the id of the person whose story is shared. Without a match, as for people
    // outside a group, the person is their own owner. The result refers to `_people` or to the
    // argument, so it mustn't outlive them.
    const auto owner = std::ranges::find(_people, person.Facts.group, &PersonSource::Id);
    return owner == _people.end() ? person : *owner;
}

std::string Catalogue::BackgroundFor(const PersonSource& owner, const std::string& place) const {
    // The owner's looks decide, not those of another group member, because the whole group shares
    // one story text.
    return _kit.IsMirroredFor(owner.Looks, place) ? place + std::string(Turned) : place;
}

static std::string HomeOf(const PersonSource& owner) {
    // The first background of the first date counts as home. It is empty when there are no dates
    // or the first one has no background.
    const auto& dates = owner.Dates;
    return dates.empty() || dates.begin()->second.Backgrounds.empty() ? "" : dates.begin()->second.Backgrounds[0];
}

std::string Catalogue::EmotionFor(const PersonSource& owner, const std::string& look, const std::string& place) {
    // At home the look needs no suffix. With the home "cafe", "laugh" stays "laugh" there and
    // becomes "laugh_beach" at "beach".
    return place.empty() || place == HomeOf(owner) ? look : look + "_" + place;
}

std::string Catalogue::Staged(const PersonSource& owner, std::string_view text) const {
    std::string staged, place;
    // Copies the text character by character and replaces only the names behind the two tags. If
    // "beach" is mirrored for the owner and isn't home, "changeBG=beach #emotion=laugh" becomes
    // "changeBG=beach_turned #emotion=laugh_beach".
    for (std::size_t at = 0; at < text.size();) {
        constexpr std::string_view placeTag = "changeBG=", lookTag = "emotion=";
        const bool isPlace = text.substr(at).starts_with(placeTag);
        if (!isPlace && !text.substr(at).starts_with(lookTag)) {
            staged += text[at++];
            continue;
        }
        const std::string_view tag = isPlace ? placeTag : lookTag;
        const std::size_t start = at + tag.size();
        // The name ends at white space, at the next # or at the end of the text, where the search
        // finds nothing and the minimum gives the size.
        at = std::min(text.find_first_of(" \t\r\n#", start), text.size());
        const std::string name(text.substr(start, at - start));
        // Keeps the plain name, since `EmotionFor` compares it with the home and would miss it
        // with the suffix. It holds for all emotions further down in the text, whichever branch
        // they are in; before the first change of place, looks stay without a suffix.
        if (isPlace) place = name;
        staged += tag;
        staged += isPlace ? BackgroundFor(owner, name) : EmotionFor(owner, name, place);
    }
    return staged;
}

void Catalogue::WritePlaces() {
    for (const std::string& place : _kit.Places())
        Add("graphics/backgrounds/" + place, {{place, _pictures.Place(place, false)}});
    // Only places that some date shows mirrored are drawn a second time.
    for (const std::string& place : _turnedPlaces) {
        const std::string name = place + std::string(Turned);
        Add("graphics/backgrounds/" + name, {{name, _pictures.Place(place, true)}});
    }
}

// Runs once for the person's own looks and once for each style. Asset names are the same each time
// and only `root` differs, which has to end with a slash.
void Catalogue::WritePictures(const PersonSource& person, const Figure& looks, const std::string& root) {
    Add(root + "character_icons",
        {{"character_icons", Recipe::Icons{_pictures.Icon(looks), _pictures.Card(looks), Pictures::kCardPivot}}});
    Add(root + "chat_preview_image", {{"chat_preview_image", _pictures.Portrait(looks)}});
    if (person.Photos.empty()) return;

    Json all = Json::array(), hot = Json::array(), infos = Json::array();
    for (const PhotoSource& photo : person.Photos) {
        all.push_back(photo.Id);
        if (photo.IsHot) hot.push_back(photo.Id);
        infos.push_back({{"photoId", photo.Id}, {"isHot", photo.IsHot}, {"isFree", photo.IsFree}});
        Add(root + "photos/" + photo.Id, {{photo.Id, _pictures.Photo(looks, photo.Composition)}});
    }
    Add(root + "photos/photo_manifest",
        {{"photo_manifest",
          Json{{"characterId", person.Id}, {"photoIds", all}, {"hotPhotoIds", hot}, {"photoInfos", infos}}.dump()}});
}

void Catalogue::WritePerson(const PersonSource& person) {
    const std::string root = "characters/" + person.Id + "/";
    WritePictures(person, person.Looks, root);
    // Styles dress the person anew but keep the photos' ids, so each style folder has the same
    // contents as the plain one.
    for (const StyleSource& style : _styles)
        WritePictures(person, person.Looks.Dressed(style.Looks), root + "styles/" + style.Id + "/");
    for (const auto& [language, about] : person.About) {
        const std::string name = language + "_character_info";
        // The card shows the age and the three chips.
        const Json info = {{"language", language},
                           {"characterId", person.Id},
                           {"characterName", about.FullName},
                           {"characterNameShort", about.Name},
                           {"descriptionShort", about.Short},
                           {"descriptionLong", about.Long},
                           {"age", about.Age},
                           {"tags", about.Tags}};
        Add(root + "descriptions/" + name, {{name, info.dump()}});
    }
    // Emotions and faces are made only for people with photos.
    if (person.Photos.empty()) return;

    // A group member plays the owner's dates, so the list of emotions and their names come from
    // the owner, while the figure drawn is the member.
    const PersonSource& owner = OwnerOfStory(person);
    std::set<std::string> faces;
    for (const auto& [date, scene] : owner.Dates) {
        for (const auto& [look, place] : scene.Emotions) {
            const std::string name = EmotionFor(owner, look, place);
            // Several dates can use the same emotion, and an empty place means the same as the
            // home: "laugh" without a place and "laugh" at home share one name. Only the first of
            // them adds a recipe.
            if (!faces.insert(name).second) continue;
            // The name may leave the place out, but the picture needs a real one, for the clothes
            // as well as for the light or view it is drawn with.
            const std::string where = place.empty() ? HomeOf(owner) : place;
            Add(root + "emotions/" + name, {{name, _pictures.Emotion(person.OnDate(where), look, where)}});
        }
    }
    WriteFaces(person, root);
}

/// The person's card and round picture with other emotions, for a match, a kiss and the end of a date. They are never
/// shown as large as the card in the deck.
void Catalogue::WriteFaces(const PersonSource& person, const std::string& root) {
    constexpr int kWidth = 615;
    const auto add = [&](const std::string& look, const auto& draw) {
        // Works on a copy, as the person's own look must stay as it is for the other pictures.
        Figure figure = person.Looks;
        figure.Look = look;
        const std::string name = look + "_face";
        Add(root + "emotions/" + name, {{name, draw(figure)}});
    };
    for (const char* look : {"laugh", "flirty"})
        add(look, [&](const Figure& figure) { return _pictures.Card(figure).Scaled(kWidth); });
    add("shy", [&](const Figure& figure) { return _pictures.Icon(figure); });
}

void Catalogue::WriteStory(const PersonSource& person, Mistakes& mistakes) {
    const std::string root = "stories/" + person.Id + "/";

    // One chapter in one language. It owns the staged text and the result, so the jobs can be
    // compiled independently of each other.
    struct Job {
        std::size_t Chapter;
        std::string Language;
        std::string Text;
        CompiledStory Story;
    };
    std::vector<Job> jobs;
    for (std::size_t i = 0; i < person.Chapters.size(); ++i) {
        const ChapterFacts& chapter = person.Chapters[i];
        for (const auto& [language, source] : chapter.Texts) {
            jobs.push_back({i, language, Staged(person, source.Text), {}});
        }

        Json voices = Json::array(), sessions = Json::array();
        for (const std::string& id : chapter.Voices) {
            // Ids without a matching voice are left out of the manifest.
            const auto voice = std::ranges::find(person.Voices, id, &VoiceSource::Id);
            if (voice == person.Voices.end()) continue;
            Json languages = Json::array();
            for (const auto& [language, text] : voice->Text)
                languages.push_back(language);
            voices.push_back({{"id", id}, {"languages", languages}});
        }
        // Lists the paid sessions that occur in this chapter, in the order of the person's facts.
        for (const int session : person.Facts.paidSessions)
            if (std::ranges::find(chapter.Sessions, session) != chapter.Sessions.end())
                sessions.push_back({{"id", session}, {"sessionEntranceType", 1}});
        // Paths and manifests count chapters from 1, while `VersionOf` and the jobs use the index
        // from 0.
        const int number = static_cast<int>(i) + 1;
        const std::string id = fmt::format("{}_{}", person.Id, number);
        Add(root + "manifests/" + std::to_string(number),
            {{id, Json{{"chapterId", id},
                       {"version", VersionOf(person, i)},
                       {"chapterNumber", number},
                       {"photos", chapter.Photos},
                       {"cutscenes", chapter.Dates},
                       {"sessions", sessions},
                       {"audioMessages", voices},
                       {"isLastChapter", number == person.Facts.lastChapter}}
                      .dump()}});
    }

    // Each call writes only the story of its own job, and `jobs` no longer grows, so no lock is
    // needed. Mistakes and recipes are added afterwards in the order of the jobs, which keeps the
    // output the same whichever job ends first.
    ForEachInParallel(jobs.size(), [&](std::size_t i) {
        jobs[i].Story = CompileStory(jobs[i].Text, person.Chapters[jobs[i].Chapter].Texts.at(jobs[i].Language).File);
    });
    for (const Job& job : jobs) {
        std::ranges::copy(job.Story.Mistakes, std::back_inserter(mistakes));
        // The first chapter of "mia" in "en" goes to stories/mia/chapters/en/1 as "mia_CH01_EN".
        // It is added even when the story has mistakes, so the caller has to look at `mistakes` as
        // well.
        Add(fmt::format("{}chapters/{}/{}", root, job.Language, job.Chapter + 1),
            {{fmt::format("{}_CH{:02}_{}", person.Id, job.Chapter + 1, Ascii::ToUpper(job.Language)),
              job.Story.Root.dump()}});
    }

    for (const auto& [id, date] : person.Dates) {
        std::vector<std::string> backgrounds, emotions;
        for (const std::string& place : date.Backgrounds) {
            backgrounds.push_back(BackgroundFor(person, place));
            // A changed name means that the place is mirrored for this person. `WritePlaces`
            // relies on this entry to draw the background that the manifest names.
            if (backgrounds.back() != place) _turnedPlaces.insert(place);
        }
        for (const auto& [look, place] : date.Emotions) {
            const std::string name = EmotionFor(person, look, place);
            // Searching the list instead of using a set keeps the emotions in the order in which
            // they first appear.
            if (std::ranges::find(emotions, name) == emotions.end()) emotions.push_back(name);
        }
        Add(root + "manifests/cutscenes/" + id, {{id, Json{{"cutsceneId", id},
                                                           {"backgroundIds", backgrounds},
                                                           {"characterEmotions", emotions},
                                                           {"version", Version()},
                                                           {"languages", date.Languages}}
                                                          .dump()}});
    }
}

void Catalogue::WriteVoices(const PersonSource& person) {
    const std::string root = "stories/" + person.Id + "/audio_messages/";
    Json messages = Json::array();
    for (const VoiceSource& voice : person.Voices) {
        Json languages = Json::array();
        for (const auto& [language, text] : voice.Text) {
            languages.push_back(language);
            // The speaker depends on the language; pitch, speed and pause are shared by all
            // languages of the voice.
            const auto speaker = voice.Who.Voices.find(language);
            if (speaker == voice.Who.Voices.end()) continue;
            Add(root + language + "/" + voice.Id,
                {{voice.Id, Speech{text, speaker->second, voice.Who.Pitch, voice.Who.Speed, voice.Who.Pause}}});
        }
        messages.push_back({{"id", voice.Id}, {"languages", languages}, {"type", voice.Type}});
    }
    // Covers all voices of the person, whereas the manifest of a chapter lists only those that the
    // chapter uses.
    Add(root + "audio_messages_manifest",
        {{"audio_messages_manifest", Json{{"groupId", person.Id}, {"audioMessages", messages}}.dump()}});
}
