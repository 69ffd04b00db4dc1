/*
 * Reads the folders of people into `PersonSource` records and checks them on the way. Mistakes go
 * into one shared list instead of ending the work at the first, so a record may be incomplete and
 * counts only if the list stayed empty. `ReadPeople` first collects the languages from the file
 * names of all folders, then gives each chosen folder to a `PersonReader` of its own. That reader
 * opens its JSON files through `SourceFile`, which finds the line for a message. What concerns
 * several people is compared at the end, when all records exist.
 */
#include "studio/Packer/PersonSource.h"

#include "engine/Core/RecordJson.h"
#include "studio/Compiler/ChapterRules.h"
#include "studio/Packer/Disk.h"

#include <algorithm>
#include <fmt/format.h>

namespace fs = std::filesystem;

namespace {

const std::set<std::string> Zodiacs = {"Aries", "Taurus",  "Gemini",      "Cancer",    "Leo",      "Virgo",
                                       "Libra", "Scorpio", "Sagittarius", "Capricorn", "Aquarius", "Pisces"};
constexpr int GrownUp = 18;

/// Ids are used in addresses and file names.
bool IsSafeId(std::string_view id) {
    // An empty id fails, and so do capital letters, dots, hyphens and slashes; an id therefore
    // can't add a level to a path.
    return !id.empty() &&
           std::ranges::all_of(id, [](char c) { return (c >= 'a' && c <= 'z') || (c >= '0' && c <= '9') || c == '_'; });
}

int LineAt(std::string_view text, std::size_t position) {
    return 1 + static_cast<int>(std::ranges::count(text.substr(0, position), '\n'));
}

template <class T>
void AddOnce(std::vector<T>& list, const T& value) {
    // A list with a search, not a set, because the order of first appearance is kept.
    if (std::ranges::find(list, value) == list.end()) list.push_back(value);
}

/// A JSON file that can report the line of a mistake.
class SourceFile {
public:
    // After a missing file or a syntax error `_json` stays null, so the object converts to false.
    // Callers test that before they use `Get`.
    SourceFile(const fs::path& path, Mistakes& mistakes) : _file(path.string()), _mistakes(mistakes) {
        if (!fs::exists(path)) {
            Tell("", "this file is missing");
            return;
        }
        _text = Disk::Read(path);
        try {
            _json = Json::parse(_text);
        } catch (const Json::parse_error& error) {
            // The parser counts bytes from 1 and positions count from 0. The test for 0 keeps the
            // unsigned subtraction from wrapping round.
            _mistakes.push_back({_file, LineAt(_text, error.byte ? error.byte - 1 : 0), "this is no JSON"});
        }
    }

    explicit operator bool() const { return !_json.is_null(); }
    const Json& Get() const { return _json; }

    /// Reports a mistake at the line of `word`, which is searched after `behind`.
    void Tell(std::string_view word, std::string message, std::string_view behind = "") const {
        const std::size_t start = behind.empty() ? 0 : _text.find(fmt::format("\"{}\"", behind));
        std::size_t at = _text.find(fmt::format("\"{}\"", word), start == _text.npos ? 0 : start);
        if (at == _text.npos) at = start == _text.npos ? 0 : start;
        _mistakes.push_back({_file, LineAt(_text, at), std::move(message)});
    }

    /// Runs a part of the reading; a member that is missing or has the wrong type is reported as a mistake in this
    /// file.
    template <class Read>
    void Try(std::string_view owner, Read read) const {
        // An exception ends `read` at that point, but what it stored before remains. Exceptions of
        // other types pass through to the caller.
        try {
            read();
        } catch (const Json::exception& error) {
            const std::string_view what = error.what();
            // The library's texts start with a code, as in "[json.exception.out_of_range.403] key
            // 'age' not found"; only what follows the bracket and the space is shown.
            Tell(owner, "can't be understood: " + std::string(what.substr(what.find(']') + 2)));
        } catch (const Error&) {
            Tell(owner, Describe(std::current_exception()));
        }
    }

private:
    std::string _file;
    // Kept after parsing, because the parsed JSON no longer knows its lines.
    std::string _text;
    Json _json;
    // As this is a reference, the const methods can add to the list, too.
    Mistakes& _mistakes;
};

/// "name=argument" of each tag of a line, in their order.
std::vector<std::pair<std::string_view, std::string_view>> TagsOf(std::string_view line) {
    // The views point into `line`, so its text must outlive the result. "Hi # image=miap1 #hot"
    // gives {"image", "miap1"} and {"hot", ""}; what stands before the first # is ignored.
    std::vector<std::pair<std::string_view, std::string_view>> tags;
    for (std::size_t at = line.find('#'); at != line.npos;) {
        const std::size_t next = line.find('#', at + 1);
        std::string_view tag = line.substr(at + 1, next == line.npos ? next : next - at - 1);
        // For a tag of blanks the search finds nothing, and `min` then removes the whole tag
        // instead of going past its end. The next line also drops the "\r" of Windows line ends.
        tag.remove_prefix(std::min(tag.find_first_not_of(" \t"), tag.size()));
        tag = tag.substr(0, tag.find_last_not_of(" \t\r") + 1);
        const std::size_t equals = tag.find('=');
        // Only the first = divides, so an argument may contain further ones.
        tags.emplace_back(tag.substr(0, equals), equals == tag.npos ? "" : tag.substr(equals + 1));
        at = next;
    }
    return tags;
}

class PersonReader {
public:
    // The kit, the languages and the mistakes are kept as references and must outlive the reader.
    PersonReader(fs::path folder, const Kit& kit, const std::set<std::string>& languages, Mistakes& mistakes)
        : _folder(std::move(folder)), _kit(kit), _languages(languages), _mistakes(mistakes) {}

    // Can be called once, since the result is moved out. The order matters: the facts give the
    // group and the languages for the later steps, photos are checked on the person's usual
    // figure, and the chapters may name only photos and voices that were read before them.
    PersonSource Read() {
        _person.Id = _folder.filename().string();
        if (!IsSafeId(_person.Id))
            _mistakes.push_back({_folder.string(), 1, "a folder is called by small letters, digits and _"});
        ReadFacts();
        ReadAbout();
        ReadFigure();
        ReadPhotos();
        ReadVoices();
        ReadChapters();
        return std::move(_person);
    }

private:
    // Somebody without a group is a group of one. Photo ids begin with this name, so people who
    // share a story can have the same ids.
    const std::string& Group() const { return _person.Facts.group.empty() ? _person.Id : _person.Facts.group; }

    void ReadFacts() {
        const SourceFile file(_folder / "character.json", _mistakes);
        if (!file) return;
        PersonFacts& facts = _person.Facts;
        file.Try("", [&] { FromJson(file.Get(), facts); });
        // Written back as JSON, the record shows which names it knows. A misspelt member such as
        // "zodiak" is thus reported instead of being ignored.
        const Json known = ToJson(facts);
        for (const auto& [name, value] : file.Get().items())
            if (!known.contains(name)) file.Tell(name, "\"" + name + "\" is unknown");
        if (facts.rarity.find_first_not_of("0123456789") != std::string::npos)
            file.Tell("rarity", "rarity is a whole number in quotes");
        if (facts.sexTag != "female" && facts.sexTag != "male") file.Tell("sexTag", "sexTag is \"female\" or \"male\"");
        if (!Zodiacs.contains(facts.zodiac)) file.Tell("zodiac", "there is no sign \"" + facts.zodiac + "\"");
        if (facts.characterType < 0 || facts.characterType > 2)
            file.Tell("characterType", "characterType is 0, 1 or 2");
        if (!facts.epicPriceTier.empty() && facts.characterType != 2)
            file.Tell("epicPriceTier", "only an epic character has a price tier");
        for (const auto& [language, chapters] : facts.languages)
            if (!_languages.contains(language)) file.Tell(language, "there is no language \"" + language + "\"");
        for (const std::string& version : facts.versions) {
            // `%n` stores how many characters were read and doesn't count in the result, hence 3.
            // For "1.0.0b" `end` is 5 but the size is 6, so the version is refused.
            int major = 0, minor = 0, patch = 0, end = 0;
            if (std::sscanf(version.c_str(), "%d.%d.%d%n", &major, &minor, &patch, &end) != 3 ||
                end != static_cast<int>(version.size()))
                file.Tell(version, "a version looks like \"1.0.0\"");
        }
    }

    bool Speaks(const std::string& language) const {
        return _person.Facts.languages.empty() || _person.Facts.languages.contains(language);
    }

    void ReadAbout() {
        for (const std::string& language : _languages) {
            if (!Speaks(language)) continue;
            // A language that any folder has is expected here, unless the person's own list of
            // languages leaves it out; `SourceFile` reports the missing file.
            const SourceFile file(_folder / ("about." + language + ".json"), _mistakes);
            if (!file) continue;
            PersonAbout& about = _person.About[language];
            file.Try("", [&] {
                const Json& json = file.Get();
                // `at` throws for a missing member before anything is assigned, so `about` is
                // either filled completely or left with its defaults.
                about = {json.at("name"),  json.at("fullName"), json.at("age"),
                         json.at("short"), json.at("long"),     json.value("tags", std::vector<std::string>())};
                if (about.Age < GrownUp) file.Tell("age", "everybody here is a grown-up");
                for (const char* member : {"name", "fullName", "short", "long"})
                    if (json.at(member).get_ref<const std::string&>().empty()) file.Tell(member, "this is empty");
            });
        }
    }

    void CheckFigure(const SourceFile& file, const Figure& figure, std::string_view owner) const {
        const std::string missing = _kit.MissingPart(figure);
        // The kit answers with kind and name, "hair-front wavy". The name alone, "wavy", is
        // searched in the file, behind the owner, so that the right one of several figures is
        // found.
        if (!missing.empty())
            file.Tell(missing.substr(missing.find(' ') + 1), "there is no part \"" + missing + "\"", owner);
        if (std::ranges::find(Kit::Looks, figure.Look) == Kit::Looks.end())
            file.Tell(figure.Look, "there is no look \"" + figure.Look + "\"", owner);
    }

    void ReadFigure() {
        const SourceFile file(_folder / "figure.json", _mistakes);
        if (!file) return;
        file.Try("", [&] {
            _person.Looks = Figure::Read(file.Get());
            CheckFigure(file, _person.Looks, "");
            // Must be stored before `OnDate` is called, which reads both this and `Looks`. The
            // empty place stands for the date clothes without changes for a certain place.
            _person.DateClothes = file.Get().value("date", Json::object());
            CheckFigure(file, _person.OnDate(""), "date");
            // `items()` only refers to the object, so the temporary that `value` returns has to be
            // kept in a variable during the loop.
            const Json at = _person.DateClothes.value("at", Json::object());
            for (const auto& [place, clothes] : at.items()) {
                if (!_kit.FindLight(place)) file.Tell(place, "there is no place \"" + place + "\"", "at");
                CheckFigure(file, _person.OnDate(place), place);
            }
        });
    }

    void ReadPhotos() {
        // The file is optional, so its absence is no mistake here; `ReadChapters` asks for photos
        // once there is a chat.
        if (!fs::exists(_folder / "photos.json")) return;
        const SourceFile file(_folder / "photos.json", _mistakes);
        if (!file) return;
        for (const Json& json : file.Get()) {
            const std::string id = json.value("id", "");
            if (!IsSafeId(id) || !id.starts_with(Group() + "p"))
                file.Tell(id, fmt::format("the id \"{}\" should look like {}p1", id, Group()));
            if (std::ranges::find(_person.Photos, id, &PhotoSource::Id) != _person.Photos.end())
                file.Tell(id, "the photo " + id + " is here twice");
            // Each photo has its own `Try`, so one that can't be read doesn't hide mistakes in the
            // next. It isn't added to the list, however, and is then also unknown to the chapters.
            file.Try(id, [&] {
                const std::string place = json.at("place");
                if (!_kit.FindLight(place)) file.Tell(place, "there is no place \"" + place + "\"", id);
                // Both sides may be 1 to 4096 pixels, so 1080 × 2340 passes and 1080 × 5000
                // doesn't. The third number of the view is its width, which must be above 0.
                if (json.at("size").at(0) <= 0 || json.at("size").at(0) > 4096 || json.at("size").at(1) <= 0 ||
                    json.at("size").at(1) > 4096 || json.at("view").at(2) <= 0)
                    file.Tell("size", "a photo of this size can't be drawn", id);
                // The value isn't used: the call throws if the camera is missing or isn't a
                // string.
                json.at("camera").get_ref<const std::string&>();
                CheckFigure(file, _person.Looks.Dressed(json), id);
                for (const Json& thing : json.value("beside", Json::array())) {
                    // A thing beside the person is checked as a figure with this single part, so a
                    // missing one is reported under its own name.
                    Figure alone;
                    alone.Parts["beside"] = {thing.at(0), thing.at(1)};
                    CheckFigure(file, alone, id);
                }
                // The drawing is dropped; the call is made for its exceptions, such as for a view
                // without three numbers, which `Try` reports at this photo. An unknown place was
                // reported above and is left out.
                if (_kit.FindLight(place))
                    _kit.DrawPlace(place, json.at("view"), 1, "", false, json.value("paint", Json::object()));
                _person.Photos.push_back({id, json.at("free"), json.at("hot"), json});
            });
        }
    }

    // Members that are absent keep the defaults of `Speaker`, for example a pitch of 50. Voices in
    // languages that no folder has are ignored.
    Speaker ReadSpeaker(const Json& json) const {
        Speaker speaker;
        for (const std::string& language : _languages)
            if (json.contains(language)) speaker.Voices[language] = json[language];
        speaker.Pitch = json.value("pitch", speaker.Pitch);
        speaker.Speed = json.value("speed", speaker.Speed);
        speaker.Pause = json.value("pause", speaker.Pause);
        return speaker;
    }

    void ReadVoices() {
        if (!fs::exists(_folder / "voices.json")) return;
        const SourceFile file(_folder / "voices.json", _mistakes);
        if (!file) return;
        // One `Try` surrounds all messages, unlike the photos: the first one that can't be read
        // ends the loop.
        file.Try("speaker", [&] {
            for (const Json& json : file.Get().at("messages")) {
                VoiceSource voice;
                voice.Id = json.at("id");
                // Voices belong to the person, not to the group, so "mia" needs "miav1" even if
                // she shares somebody's story.
                if (!IsSafeId(voice.Id) || !voice.Id.starts_with(_person.Id + "v"))
                    file.Tell(voice.Id, fmt::format("the id \"{}\" should look like {}v1", voice.Id, _person.Id));
                if (std::ranges::find(_person.Voices, voice.Id, &VoiceSource::Id) != _person.Voices.end())
                    file.Tell(voice.Id, "the voice message " + voice.Id + " is here twice");
                voice.Type = json.value("type", 0);
                // A speaker in the message replaces the common one completely. If it gives only a
                // pitch, it has no voices, and each language with a text is reported below.
                voice.Who = ReadSpeaker(json.contains("speaker") ? json["speaker"] : file.Get().at("speaker"));
                voice.Text = json.at("text").get<std::map<std::string, std::string>>();
                for (const std::string& language : _languages) {
                    if (!Speaks(language)) continue;
                    if (!voice.Text.contains(language))
                        file.Tell(voice.Id, fmt::format("{} has no text in \"{}\"", voice.Id, language));
                    else if (!voice.Who.Voices.contains(language))
                        file.Tell(voice.Id, fmt::format("{} has no speaker for \"{}\"", voice.Id, language));
                }
                _person.Voices.push_back(std::move(voice));
            }
        });
    }

    void ReadChapters() {
        const auto places = _kit.Places();
        ChapterCast cast{.Person = _person.Id,
                         .Photos = {},
                         .Voices = {},
                         .Places = {places.begin(), places.end()},
                         .Looks = {Kit::Looks.begin(), Kit::Looks.end()},
                         .Emoji = _kit.Emoji()};
        for (const PhotoSource& photo : _person.Photos)
            cast.Photos.insert(photo.Id);
        for (const VoiceSource& voice : _person.Voices)
            cast.Voices.insert(voice.Id);

        // The count goes on from one language to the next: with chapters 1 to 3 in the first and 1
        // to 4 in the second, it reaches 3 and then 4. The result is the length of the longest
        // translation.
        int count = 0;
        for (const std::string& language : _languages)
            while (fs::exists(ChapterFile(count + 1, language)))
                ++count;
        _person.Chapters.resize(count);
        if (count == 0) return;
        if (_person.Photos.empty())
            _mistakes.push_back({(_folder / "photos.json").string(), 1, "a chat needs at least one photo"});

        for (const std::string& language : _languages) {
            std::vector<ChapterSource> sources;
            for (int number = 1; number <= count; ++number) {
                const fs::path path = ChapterFile(number, language);
                if (!fs::exists(path)) {
                    // With {"en": 3, "de": 1}, a missing second chapter is fine in "de" and a
                    // mistake in "en"; a language that isn't listed needs none. Without a list,
                    // each language needs all chapters. The reading stops at the first gap, so a
                    // language gets at most one such message.
                    const auto planned = _person.Facts.languages.find(language);
                    const bool isPlanned = !_person.Facts.languages.empty() &&
                                           (planned == _person.Facts.languages.end() || planned->second < number);
                    if (!isPlanned) _mistakes.push_back({path.string(), 1, "this chapter is missing"});
                    break;
                }
                ChapterSourceFile& chapter = _person.Chapters[number - 1].Texts[language];
                chapter = {path.string(), Disk::Read(path)};
                sources.push_back({chapter.Text, chapter.File});
                Scan(chapter.Text, language, _person.Chapters[number - 1]);
            }
            // All chapters of one language are checked together, in the order of their numbers.
            std::ranges::copy(CheckChapters(sources, cast), std::back_inserter(_mistakes));
        }
        for (const ChapterFacts& chapter : _person.Chapters)
            CompareLanguages(chapter);
    }

    fs::path ChapterFile(int number, const std::string& language) const {
        return _folder / fmt::format("chapter-{}.{}.story", number, language);
    }

    /// Collects the content that a chapter uses, from its tags.
    void Scan(std::string_view text, const std::string& language, ChapterFacts& chapter) {
        // Null outside a date, where backgrounds and emotions are not collected. The pointer stays
        // valid while dates are added, because a map doesn't move its elements.
        DateSource* date = nullptr;
        std::string place;
        while (!text.empty()) {
            const std::string_view line = text.substr(0, text.find('\n'));
            // The last line may lack a line break; `min` then keeps the cut within the text.
            text.remove_prefix(std::min(line.size() + 1, text.size()));
            // The number starts after the five characters of "=== S", and `atoi` stops at the
            // first character that is no digit: "=== S12 ===" gives 12.
            if (line.starts_with("=== S")) AddOnce(chapter.Sessions, std::atoi(std::string(line.substr(5)).c_str()));
            for (const auto& [tag, value] : TagsOf(line)) {
                const std::string id(value);
                if (tag == "image") AddOnce(chapter.Photos, id);
                if (tag == "audio_message") AddOnce(chapter.Voices, id);
                if (tag == "cutscene_id") {
                    // Each translation is scanned into the same chapter, so the same ids come
                    // again and must be added only once.
                    AddOnce(chapter.Dates, id);
                    date = &_person.Dates[id];
                    date->Languages.insert(language);
                }
                if (date && tag == "changeBG") AddOnce(date->Backgrounds, id);
                if (date && tag == "changeBG") place = id;
                // The tags are taken in order, so an emotion gets the last background named before
                // it: "#changeBG=cafe #emotion=smile" gives {"smile", "cafe"}.
                if (date && tag == "emotion") AddOnce(date->Emotions, {id, place});
                if (tag == "endCutscene") date = nullptr;
            }
        }
    }

    /// Saves and prices depend on the ids of the answers, so a translation must keep all ids and tags.
    void CompareLanguages(const ChapterFacts& chapter) {
        using Marks = std::vector<std::pair<std::string, int>>;
        // Reduces a text to what must not be translated: "[ID 7 20] Yes #image=miap1" becomes "[ID
        // 7] #image=miap1 ". Lines without id or tag are left out, but still counted, so
        // translations may differ in their number of plain lines.
        const auto marksOf = [](std::string_view text) {
            Marks marks;
            for (int number = 1; !text.empty(); ++number) {
                const std::string_view line = text.substr(0, text.find('\n'));
                text.remove_prefix(std::min(line.size() + 1, text.size()));
                std::string mark;
                if (const std::size_t at = line.find("[ID "); at != line.npos)
                    mark = std::string(line.substr(at, line.find(' ', at + 4) - at)) + "] ";
                for (const auto& [tag, value] : TagsOf(line))
                    mark += fmt::format("#{}={} ", tag, value);
                if (!mark.empty()) marks.emplace_back(mark, number);
            }
            return marks;
        };
        if (chapter.Texts.empty()) return;
        // The alphabetically first language is the measure for the others, "de" before "en". It is
        // also compared with itself, which finds nothing.
        const auto& [firstLanguage, first] = *chapter.Texts.begin();
        const Marks expected = marksOf(first.Text);
        for (const auto& [language, other] : chapter.Texts) {
            const Marks found = marksOf(other.Text);
            // Only the marks are compared, not their line numbers. The search stops at the first
            // difference or at the end of the shorter list; only if both lists end together are
            // the texts alike.
            const auto [a, b] =
                std::ranges::mismatch(expected, found, {}, &Marks::value_type::first, &Marks::value_type::first);
            if (a == expected.end() && b == found.end()) continue;
            _mistakes.push_back(
                {other.File, b == found.end() ? 1 : b->second,
                 fmt::format("{}differs here from \"{}\"{}", b == found.end() ? "the end " : b->first, firstLanguage,
                             a == expected.end() ? "" : fmt::format(": line {} has {}", a->second, a->first))});
        }
    }

    const fs::path _folder;
    const Kit& _kit;
    const std::set<std::string>& _languages;
    Mistakes& _mistakes;
    PersonSource _person;
};

/// People who share a story must have the same photos.
void CheckGroups(const std::vector<PersonSource>& people, const fs::path& folder, Mistakes& mistakes) {
    // Needs the records of all people, since the owner of a story is searched among them.
    for (const PersonSource& person : people) {
        const std::string& group = person.Facts.group;
        const std::string file = (folder / person.Id / "character.json").string();
        if (group.empty()) {
            if (person.Facts.characterType != 0 && !person.HasStory())
                mistakes.push_back({file, 1, "a premium or epic character needs a story"});
            continue;
        }
        const auto owner = std::ranges::find(people, group, &PersonSource::Id);
        // An owner needs chapters of its own, so groups can't be chained. Naming oneself fails as
        // well, because the story would have to be there and be absent at once.
        if (owner == people.end() || !owner->HasStory() || person.HasStory()) {
            mistakes.push_back({file, 1, "there is no story of \"" + group + "\" to share"});
            continue;
        }
        for (const ChapterFacts& chapter : owner->Chapters)
            for (const std::string& photo : chapter.Photos)
                if (std::ranges::find(person.Photos, photo, &PhotoSource::Id) == person.Photos.end())
                    mistakes.push_back({(folder / person.Id / "photos.json").string(), 1,
                                        "the story sends " + photo + ", which is missing"});
    }
}

}  // namespace

Figure PersonSource::OnDate(const std::string& place) const {
    // The date clothes are put on first and the changes for the place on top, so the place wins
    // where both name the same thing.
    const Figure dressed = Looks.Dressed(DateClothes);
    const auto at = DateClothes.find("at");
    return at != DateClothes.end() && at->contains(place) ? dressed.Dressed(at->at(place)) : dressed;
}

int PersonSource::ChaptersIn(const std::string& language) const {
    // -1 differs from 0, which means that the person is known in the language but has no chapters
    // there.
    if (!About.contains(language)) return -1;
    return static_cast<int>(
        std::ranges::count_if(Chapters, [&](const ChapterFacts& one) { return one.Texts.contains(language); }));
}

std::vector<PersonSource> ReadPeople(const fs::path& folder, const Kit& kit, Mistakes& mistakes,
                                     const std::string& only) {
    // A set, because a directory is listed in no certain order; sorted folders give the same order
    // of people and mistakes each time.
    std::set<fs::path> folders;
    std::set<std::string> languages;
    for (const auto& entry : fs::directory_iterator(folder)) {
        if (!entry.is_directory()) continue;
        if (only.empty() || entry.path().filename() == only) folders.insert(entry.path());
        // Files of all folders are looked at, even with `only`, so that a single person is held to
        // the same languages as in a full run.
        for (const auto& file : fs::directory_iterator(entry.path())) {
            const std::string name = file.path().filename().string();
            // "about." and ".json" have 11 characters together: "about.en.json" has 13, which
            // leaves the 2 of "en". The size test refuses "about.json", where the two overlap in
            // the dot and the subtraction would wrap round.
            if (name.starts_with("about.") && name.ends_with(".json") && name.size() > 11)
                languages.insert(name.substr(6, name.size() - 11));
        }
    }
    if (folders.empty()) mistakes.push_back({folder.string(), 1, "there are no people in this folder"});

    std::vector<PersonSource> people;
    for (const fs::path& one : folders)
        people.push_back(PersonReader(one, kit, languages, mistakes).Read());
    // With a single person the owner of a shared story isn't in the list and would be reported as
    // missing.
    if (only.empty()) CheckGroups(people, folder, mistakes);
    return people;
}
