// Compiles a story, or plays it in the terminal.
//
//   story-compiler chapter.story [chapter.json]
//   story-compiler --read a chapter.story       shows the text to a reader who always takes answer a (b, c, random)
//   story-compiler --walk 1000 chapter.story    plays it 1,000 times with random answers and reports errors
//   story-compiler --closeness assets/Settings/BalanceConfig.json chapter-1.story chapter-2.story …
//                                               the closeness of a reader at the end of each talk

#include "engine/Story/Story.h"
#include "studio/Compiler/StoryCompiler.h"

#include <array>
#include <filesystem>
#include <fmt/format.h>
#include <fstream>
#include <iostream>
#include <map>
#include <random>
#include <set>
#include <sstream>

namespace {

// Each step of Walk and ReadForCloseness uses up one of these, be it a line or an answer. A story
// that goes round in circles therefore ends after 20,000 steps.
constexpr int LongestWalk = 20'000;  // lines

// The fixed seed makes a run repeatable: the same command on the same story gets the same answers.
// Pick and ReadForCloseness draw from this one sequence, so an extra draw anywhere changes all
// later answers.
std::mt19937 dice(1);

// Returns an index below count. Count must be above zero, so callers check for an empty list of
// answers first.
int Pick(std::string_view taste, int count) {
    if (taste == "random") return static_cast<int>(dice() % count);
    // "c" gives 2; with two answers it is cut to 1, the last one.
    return std::min(taste[0] - 'a', count - 1);
}

/// The answer without its id, its price and the first sign.
std::string_view Words(std::string_view answer) {
    // The order of the marks matters, as each is tried once: "ID 12 $3 &Hello" loses "ID 12 ",
    // then "$3 ", and the "&" goes below, which leaves "Hello".
    for (std::string_view mark : {"ID ", "$"}) {
        if (!answer.starts_with(mark)) continue;
        answer.remove_prefix(mark.size());
        // Drops the word after the mark together with its blank. Without a blank, find gives npos
        // and the whole rest goes. If nothing follows the mark, size() - 1 wraps round and the + 1
        // brings it back to 0, so nothing is removed.
        answer.remove_prefix(std::min(answer.find(' '), answer.size() - 1) + 1);
    }
    if (answer.starts_with("&")) answer.remove_prefix(1);
    return answer;
}

// Joins the tags for printing behind a line, with a wider gap before the first. Tags that start
// with "id=" are left out, so the result may be empty.
std::string TagsOf(const Story& story) {
    std::string tags;
    for (const std::string& tag : story.CurrentTags())
        if (!tag.starts_with("id=")) tags += (tags.empty() ? "   #" : " #") + tag;
    return tags;
}

void Read(Story& story, std::string_view taste) {
    while (true) {
        // Takes all lines up to the next question before it looks at the answers. When there are
        // neither lines nor answers, the story is over.
        while (story.CanContinue()) {
            std::string_view line = story.Continue();
            if (line.starts_with("NPC: ")) line.remove_prefix(5);
            // Tags without text belong to the answer above.
            std::cout << (line.empty() ? "" : "\n") << line << TagsOf(story);
        }
        const auto& choices = story.CurrentChoices();
        if (choices.empty()) break;
        int choice = Pick(taste, static_cast<int>(choices.size()));
        std::cout << "\n          > " << Words(choices[choice].Text);
        story.Choose(choice);
    }
    std::cout << "\n";
}

/// Returns how many different errors there were.
size_t Walk(const std::string& json, int times) {
    // Counts by message, so an error that turns up in many walks is one entry here and one in the
    // result.
    std::map<std::string, int> troubles;
    // The state before the first line. Each walk loads it again, so the JSON is read twice in all,
    // however many walks there are.
    std::string start = Story(json).SaveState();
    Story story(json);
    story.AddErrorHandler([&](std::string_view message, StoryErrorType) { troubles[std::string(message)]++; });
    for (int i = 0; i < times; i++) {
        story.LoadState(start);
        int lines = 0;
        for (; lines < LongestWalk; lines++) {
            if (story.CanContinue())
                story.Continue();
            else if (story.CurrentChoices().empty())
                break;
            else
                story.Choose(Pick("random", static_cast<int>(story.CurrentChoices().size())));
        }
        // A story that ended left the loop by break with a smaller count, so equality means that
        // the limit stopped it.
        if (lines == LongestWalk) troubles["the story has no end"]++;
    }
    std::cout << fmt::format("{} walks, {} troubles\n", times, troubles.size());
    for (const auto& [message, count] : troubles)
        std::cout << fmt::format("{} times: {}\n", count, message);
    return troubles.size();
}

// Closeness -------------------------------------------------------------------------------------------------------

CompiledStory CompileFile(const std::string& path) {
    std::ifstream file(path);
    std::stringstream source;
    // Inserting a stream buffer that yields no characters sets the fail bit, so an empty file ends
    // here as well.
    if (!file || !(source << file.rdbuf())) throw std::runtime_error("can't read " + path);
    return CompileStory(source.str(), path);
}

// A missing file and malformed JSON both throw; main prints the message and returns 1.
Json ReadJson(const std::string& path) {
    std::ifstream file(path);
    if (!file) throw std::runtime_error("can't read " + path);
    return Json::parse(file);
}

// The kind of reader whose closeness is reckoned. A reader with TakesPriced off still pays when
// each answer on offer has a price.
struct Reader {
    bool TakesPriced = false;
    bool OpensMedia = false;
};

/// How much closeness the chat gives for the content of stories.
class ClosenessReckoner {
public:
    // Expects a list of objects with "Key" and "Value" under ChatBalance.Values. A missing part
    // makes at() throw; of two equal keys the later one counts.
    explicit ClosenessReckoner(const Json& config) {
        for (const Json& value : config.at("ChatBalance").at("Values"))
            _values[value.at("Key").get<std::string>()] = value.at("Value").get<float>();
    }
    // Remembers the ids of photos marked as free, for which ValueOfTag gives nothing. A photo
    // without the "free" entry counts as not free.
    void AddFreePhotos(const Json& photos) {
        for (const Json& photo : photos)
            if (photo.value("free", false)) _freePhotos.insert(photo.at("id").get<std::string>());
    }

    // A key that the config lacks is worth 0 and isn't reported.
    float ValueOf(const std::string& key) const { return _values.contains(key) ? _values.at(key) : 0; }

    // Splits the tag at its first '=': "fillBar=x" gives the name "fillBar" and the argument "x".
    // Without '=' the whole tag is the name and the argument is empty.
    float ValueOfTag(const std::string& tag, const Reader& reader) const {
        const size_t end = std::min(tag.find('='), tag.size());
        const std::string name = tag.substr(0, end), argument = end < tag.size() ? tag.substr(end + 1) : "";
        if (name == "fillBar") return ValueOf(argument);
        // Here the argument is the number itself, not a key of the config. Text that isn't a
        // number makes stof throw, which ends the run.
        if (name == "progressPoints") return std::stof(argument);
        if (name == "charEmoji") {
            // What follows the first comma is the key; without a comma the general key for emojis
            // applies.
            const size_t comma = argument.find(',');
            return ValueOf(comma == argument.npos ? "emoji_char" : argument.substr(comma + 1));
        }
        // A character always reacts, with the first of the two.
        if (name == "playerEmoji") {
            // Takes the key between the first comma and the first ')': "x,k1)" gives "k1". Without
            // a comma the start lands at the end of the argument, and the key is empty.
            const size_t comma = std::min(argument.find(','), argument.size() - 1) + 1;
            return ValueOf(argument.substr(comma, argument.find(')') - comma));
        }
        if (name == "image" && reader.OpensMedia && !_freePhotos.contains(argument))
            return ValueOf("open_photo_progress");
        if (name == "audio_message" && reader.OpensMedia) return ValueOf("open_audio_message");
        return 0;
    }

private:
    std::map<std::string, float> _values;
    std::set<std::string> _freePhotos;
};

/// The closeness that each talk of the chapter adds, with random answers among those that this kind of reader takes.
std::vector<float> ReadForCloseness(const std::string& json, const ClosenessReckoner& reckoner, const Reader& reader) {
    // One sum per talk. A walk that reaches the step limit returns what it has gathered so far.
    std::vector<float> talks;
    Story story(json);
    for (int lines = 0; lines < LongestWalk; lines++) {
        if (!story.CanContinue()) {
            // Both lists hold positions in CurrentChoices, because Choose needs the index in the
            // full list.
            std::vector<int> priced, free;
            for (int i = 0; const StoryChoice& choice : story.CurrentChoices())
                (choice.Text.find(" $price_") != choice.Text.npos ? priced : free).push_back(i++);
            if (priced.empty() && free.empty()) break;
            // A reader with TakesPriced takes a priced answer whenever there is one; the others do
            // so when nothing is free.
            const bool pays = !priced.empty() && (reader.TakesPriced || free.empty());
            if (pays) talks.back() += reckoner.ValueOf("paid_option_progress_override");
            const std::vector<int>& taken = pays ? priced : free;
            story.Choose(taken[dice() % taken.size()]);
            continue;
        }
        story.Continue();
        for (const std::string& tag : story.CurrentTags()) {
            // "statusOnline" opens a talk. So does the first tag of the story, whatever it is, so
            // that the sum below has an entry to go to.
            if (tag == "statusOnline" || talks.empty()) talks.push_back(0);
            talks.back() += reckoner.ValueOfTag(tag, reader);
        }
    }
    return talks;
}

int PrintCloseness(const std::string& balance, const std::vector<std::string>& chapters) {
    constexpr int Walks = 100;
    // The order matches the columns of the table: free, priced, all opened.
    constexpr Reader Readers[] = {{}, {.TakesPriced = true}, {.TakesPriced = true, .OpensMedia = true}};
    ClosenessReckoner reckoner(ReadJson(balance));
    // Looked for beside the first chapter and used for all of them. Without this file no photo
    // counts as free.
    const auto photos = std::filesystem::path(chapters[0]).parent_path() / "photos.json";
    if (std::filesystem::exists(photos)) reckoner.AddFreePhotos(ReadJson(photos.string()));

    std::cout << "chapter talk    free  priced  all opened\n";
    // Running totals over all chapters, in the order in which they were given.
    float closeness[3] = {};
    for (size_t chapter = 0; chapter < chapters.size(); chapter++) {
        const CompiledStory compiled = CompileFile(chapters[chapter]);
        if (!compiled.Mistakes.empty()) throw std::runtime_error(compiled.Mistakes[0].ToString());
        const std::string json = compiled.Root.dump();
        // The average gain by talk and reader. Each walk adds a hundredth of its gain, so a talk
        // that 40 of 100 walks reach with 10 each counts as 4.
        std::map<size_t, std::array<float, 3>> gains;
        for (int reader = 0; reader < 3; reader++)
            for (int walk = 0; walk < Walks; walk++)
                for (size_t talk = 0; const float gain : ReadForCloseness(json, reckoner, Readers[reader]))
                    gains[talk++][reader] += gain / Walks;
        for (const auto& [talk, gain] : gains) {
            // Added before printing, so a row shows the total at the end of its talk: average
            // gains of 5 and 7 print as 5 and 12.
            for (int reader = 0; reader < 3; reader++)
                closeness[reader] += gain[reader];
            std::cout << fmt::format("{:7} {:4} {:7.0f} {:7.0f} {:11.0f}\n", chapter + 1, talk + 1, closeness[0],
                                     closeness[1], closeness[2]);
        }
    }
    return 0;
}

// Returns the exit code: 0 for success, 1 for mistakes, troubles or a failed write, 2 for wrong
// usage.
int Run(std::vector<std::string> words) {
    if (words.size() > 2 && words[0] == "--closeness")
        return PrintCloseness(words[1], {words.begin() + 2, words.end()});
    std::string mode, value;
    // A mode needs exactly three words, so it can't be combined with an output file. Afterwards
    // words holds just the chapter.
    if (words.size() == 3 && words[0].starts_with("--")) {
        mode = words[0], value = words[1];
        words.erase(words.begin(), words.begin() + 2);
    }
    bool isReading = mode == "--read" && (value == "a" || value == "b" || value == "c" || value == "random");
    // Digits alone and fewer than nine of them: at most 99,999,999, which stoi can turn into an
    // int.
    bool isWalking =
        mode == "--walk" && !value.empty() && value.size() < 9 && value.find_first_not_of("0123456789") == value.npos;
    if (words.empty() || words.size() > 2 || (!mode.empty() && !isReading && !isWalking)) {
        std::cerr << "story-compiler [--read a|b|c|random] [--walk N] chapter.story [chapter.json]\n"
                     "story-compiler --closeness BalanceConfig.json chapter.story…\n";
        return 2;
    }

    CompiledStory compiled = CompileFile(words[0]);
    for (const StoryMistake& mistake : compiled.Mistakes)
        std::cerr << mistake.ToString() << "\n";
    if (!compiled.Mistakes.empty()) return 1;

    std::string json = compiled.Root.dump();
    if (isWalking) return Walk(json, std::stoi(value)) ? 1 : 0;
    if (isReading) {
        Story story(json);
        Read(story, value);
        return 0;
    }
    // Without a second path the JSON goes to standard output. Mistakes go to the error stream, so
    // the two don't mix in a pipe.
    if (words.size() == 1) {
        std::cout << json << "\n";
        return 0;
    }
    std::ofstream out(words[1]);
    // Flushing before the check brings up errors such as a full disk here; the destructor of the
    // stream would swallow them.
    if (out << json << std::flush) return 0;
    std::cerr << "can't write " << words[1] << "\n";
    return 1;
}

}  // namespace

// Skips the name of the program. Exceptions from reading files, JSON or numbers end here as a
// message and exit code 1.
int main(int count, char** words) {
    try {
        return Run({words + 1, words + count});
    } catch (const std::exception& error) {
        std::cerr << error.what() << "\n";
        return 1;
    }
}
