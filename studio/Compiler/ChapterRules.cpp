/*
 * Reads a chapter script into sessions of items, checks it against the rules of the chat and its
 * dates, and returns the mistakes as a list. Building a `Chapter` does all the work: `Read` makes
 * the tree and notes where variables occur, then `Check` walks it session by session down to
 * single texts. Neither stops at the first mistake; both add to one shared list through `Tell`,
 * which `TakeMistakes` sorts and hands over at the end. The tree holds views into the source, so
 * the source and the cast must outlive the `Chapter`, while the mistakes own their strings.
 */
#include "studio/Compiler/ChapterRules.h"

#include <algorithm>
#include <map>
#include <optional>
#include <utility>

namespace {

using Words = std::set<std::string_view>;

const Words Prices = {"price_1", "price_2", "price_3"};
const Words ProgressKeys = {"emoji_char",          "choose_right_emoji",  "choose_wrong_emoji",  "choose_wrong_free",
                            "choose_paid_price_1", "choose_paid_price_2", "open_photo_progress", "open_audio_message"};
// These must be declared, but a chapter need not set or use them. They are also the only names in
// braces that `CheckText` accepts.
const Words GivenVariables = {"player_name", "character_name", "character_name_short"};

// `startCutscene` belongs here and `endCutscene` to the date commands, because the line that opens
// a date still stands in the chat and the line that closes it stands in the date.
const Words ChatCommands = {"statusOnline", "statusInactive", "statusOffline", "pause",
                            "image",        "audio_message",  "startCutscene"};
const Words DateCommands = {"changeBG", "changeBGColor", "showNPC", "hideNPC", "endCutscene"};
// Known tags that are no commands. `CheckCommand` refuses them as the first tag of a CMD line,
// except `action` directly behind an answer of a date.
const Words Parameters = {"cutscene_id",    "type",      "duration",    "emotion", "hidden_name", "action",
                          "progressPoints", "charEmoji", "playerEmoji", "fillBar", "id"};

// In characters as `CheckText` counts them, not bytes: 140 pass, 141 are reported.
constexpr size_t LongestText = 140;

bool Has(const Words& words, std::string_view word) {
    return words.count(word) > 0;
}

// ---- small readers ----

bool IsDigit(char c) {
    return c >= '0' && c <= '9';
}
// The test for the high bit accepts each byte of a multi-byte UTF-8 character, so names may
// contain letters such as "é".
bool IsWordCharacter(char c) {
    return IsDigit(c) || (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z') || c == '_' || (c & 0x80);
}
bool IsNumber(std::string_view text) {
    return !text.empty() && std::all_of(text.begin(), text.end(), IsDigit);
}
bool IsWord(std::string_view text) {
    return !text.empty() && std::all_of(text.begin(), text.end(), IsWordCharacter);
}

// Digits are needed on both sides of a point: "2" and "1.5" pass, "1.", ".5" and "1.2.3" don't.
bool IsDecimal(std::string_view text) {
    size_t point = text.find('.');
    return IsNumber(text.substr(0, point)) && (point == text.npos || IsNumber(text.substr(point + 1)));
}

// "\r" counts as a blank because `Read` splits at "\n" only, which leaves it at the end of lines
// from files with Windows line ends.
std::string_view Trim(std::string_view text) {
    constexpr std::string_view blanks = " \t\r";
    size_t start = text.find_first_not_of(blanks);
    return start == text.npos ? std::string_view() : text.substr(start, text.find_last_not_of(blanks) - start + 1);
}

// Moves `text` past `start` if it begins with it, and otherwise leaves it as it was. Callers can
// therefore try one beginning after another, or ignore the result where the beginning is optional.
bool Take(std::string_view& text, std::string_view start) {
    if (!text.starts_with(start)) return false;
    text.remove_prefix(start.size());
    return true;
}

/// The text before the next separator, which is dropped; all of it when there is none.
std::string_view TakeUntil(std::string_view& text, std::string_view separator) {
    size_t end = text.find(separator);
    std::string_view part = text.substr(0, end);
    text.remove_prefix(end == text.npos ? text.size() : end + separator.size());
    return part;
}

/// "<person><letter><number>", such as "marenp1".
bool IsIdOf(std::string_view id, std::string_view person, char letter) {
    return Take(id, person) && Take(id, {&letter, 1}) && IsNumber(id);
}

/// The name in "-> name", or nothing.
std::string_view ReadJump(std::string_view line) {
    return Take(line, "-> ") && IsWord(line) ? line : std::string_view();
}

// ---- a chapter as it is written ----

struct Tags : std::vector<std::pair<std::string_view, std::optional<std::string_view>>> {
    // Null when the tag is missing. The tags are a vector and not a map because their order
    // counts: `CheckCommand` takes the first one as the command.
    const value_type* Find(std::string_view name) const {
        auto tag = std::find_if(begin(), end(), [&](const auto& one) { return one.first == name; });
        return tag == end() ? nullptr : &*tag;
    }
    bool Has(std::string_view name) const { return Find(name); }
    // Empty for a missing tag, for "# id" and for "# id=" alike. Use `Find` or `Has` where the
    // difference matters.
    std::string_view Argument(std::string_view name) const {
        const auto* tag = Find(name);
        return tag ? tag->second.value_or("") : "";
    }
};

/// One line of the source, or a group of answers.
struct Item {
    // `Answers` holds one `Answer` per "*" line in its `Body`, and each `Answer` holds the items
    // of its branch. Nothing nests deeper, since `Read` opens no group inside a branch.
    enum class Kind { Line, Command, Divert, Set, Condition, Answers, Answer };

    Kind Is = Kind::Line;
    int Line = 0;
    std::string_view Text;
    Tags Tagged;
    std::string_view Id, Price;  // of an answer
    std::string_view Yes, No;    // of a condition
    std::vector<Item> Body;      // the answers, or what follows one

    bool IsDivert() const { return Is == Kind::Divert; }
    /// Whether this surely shows the reader something from the character.
    bool Speaks() const { return (Is == Kind::Line && !Text.starts_with("Player")) || !No.empty(); }
};

// A knot and its items at the top level. The items of a branch are not in this `Body` but in that
// of their answer, so rules about the first and last lines see only the top level.
struct Session {
    std::string_view Name;
    int Line = 0;
    std::vector<Item> Body;
};

class Chapter {
public:
    Chapter(std::string_view source, std::string_view fileName, const ChapterCast& cast)
        : _cast(cast), _file(fileName) {
        Read(source);
        Check();
    }

    // Lines count from 1. May be called until `TakeMistakes`, which is how `CheckChapters` adds
    // what it finds between chapters.
    void Tell(int line, std::string message) { _mistakes.push_back({_file, line, std::move(message)}); }
    // To be called once, last, since it moves the list out. The sort is stable, so several
    // mistakes on one line stay in the order in which they were found.
    std::vector<StoryMistake> TakeMistakes() {
        std::stable_sort(_mistakes.begin(), _mistakes.end(), [](auto& a, auto& b) { return a.Line < b.Line; });
        return std::move(_mistakes);
    }

    // 0 when there is no session or when the knot's name has no usable number, which
    // `CheckChapters` reads as "unknown" for the last session.
    int FirstSession() const { return _sessions.empty() ? 0 : NumberOf(_sessions.front()); }
    int LastSession() const { return _sessions.empty() ? 0 : NumberOf(_sessions.back()); }
    const std::vector<std::string>& Media() const { return _media; }

private:
    struct Variable {
        int Declared = 0, Set = 0, Read = 0;  // the first line of each
        std::string_view Default;
    };

    // "S12" gives 12; a name of another form gives 0, and so does "S0", which therefore is no
    // session either. The start is limited to the size because `substr(1)` throws on an empty
    // name. At most 8 digits are allowed so that `stoi` can't overflow.
    static int NumberOf(const Session& session) {
        std::string_view digits = session.Name.substr(std::min<size_t>(1, session.Name.size()));
        bool isNumber = session.Name.starts_with("S") && IsNumber(digits) && digits.size() < 9;
        return isNumber ? std::stoi(std::string(digits)) : 0;
    }
    // Keeps the first line only. 0 means "not yet", which works because no line has the number 0.
    static void Note(int& line, int now) {
        if (!line) line = now;
    }

    void Read(std::string_view source);
    void ReadOutside(int line, std::string_view text);
    Item ReadAnswer(int line, std::string_view text);
    Item ReadItem(int line, std::string_view text);
    Item ReadCondition(int line, std::string_view text);
    std::string_view SplitTags(int line, std::string_view text, Tags& tags);

    void Check();
    void CheckVariables();
    void CheckEnds(const Session& session, std::string_view next);
    void CheckSession(const Session& session);
    void CheckAnswers(const Session& session, const Item& group, int number, bool inDate);
    void CheckItem(const Item& item, bool inDate, bool isBehindAnswer = false);
    void CheckCommand(const Item& item, bool inDate, bool isBehindAnswer);
    void CheckLineTags(const Item& item, bool inDate);
    void CheckArguments(const Item& item);
    bool IsUnderstood(int line, std::string_view tag, std::string_view value);
    bool IsMedia(int line, std::string_view id, char letter, const std::set<std::string, std::less<>>& known);
    void CheckId(int line, std::string_view id);
    void CheckLine(int line, std::string_view text);
    void CheckText(int line, std::string_view text);

    // Only referred to, not copied.
    const ChapterCast& _cast;
    std::string _file;
    std::vector<StoryMistake> _mistakes;
    std::map<std::string_view, Variable> _variables;
    std::vector<Session> _sessions;
    std::string_view _start;
    // Ids of answers and of lines together, each with the line where it first stood, so an answer
    // and a line can't share one.
    std::map<std::string_view, int> _ids;
    // In the order of sending, with repeats and with ids of a wrong form.
    std::vector<std::string> _media;
    int _choices = 0, _pricedChoices = 0;  // outside dates
};

// ---- reading ----

void Chapter::Read(std::string_view source) {
    // A byte order mark would otherwise stick to the first line and hide its "-> " or "VAR ".
    Take(source, "\xEF\xBB\xBF");
    Item* group = nullptr;  // the answers that are open now
    std::vector<Item>* body = nullptr;
    auto expectGather = [&] {
        if (group) Tell(group->Line, "branches don't come back: no '-' line after these answers");
    };
    // Blank lines and comments are counted too, so that the numbers match those in an editor.
    for (int no = 1; !source.empty(); no++) {
        std::string_view line = Trim(TakeUntil(source, "\n"));
        if (line.empty() || line.starts_with("//")) continue;
        if (line.starts_with("==")) {
            expectGather();
            group = nullptr;
            // "=== S1 ===" becomes "S1". A line of "=" alone gives an empty name, which `Check`
            // reports as no session.
            line.remove_prefix(std::min(line.find_first_not_of("= "), line.size()));
            Session session{line.substr(0, line.find_last_not_of("= ") + 1), no};
            auto isSame = [&](const Session& other) { return other.Name == session.Name; };
            if (std::any_of(_sessions.begin(), _sessions.end(), isSame))
                Tell(no, "knot " + std::string(session.Name) + " stands twice");
            // A repeated knot is added all the same, so its lines are checked as well.
            body = &_sessions.emplace_back(std::move(session)).Body;
        } else if (_sessions.empty() || line.starts_with("VAR ")) {
            // Variables are read here wherever they stand, even within a session. Handling the
            // empty case here also makes sure that `body` is set in the branches below.
            ReadOutside(no, line);
        } else if (line.starts_with("*")) {
            if (line.starts_with("**") || line.starts_with("* *")) Tell(no, "answers inside answers are not used here");
            // The first "*" opens the group, and its line stands for the whole choice in later
            // mistakes. Further ones join it until a '-' line or a new knot.
            if (!group) group = &_sessions.back().Body.emplace_back(Item{Item::Kind::Answers, no});
            body = &group->Body.emplace_back(ReadAnswer(no, line)).Body;
        } else if (line.starts_with("-") && !line.starts_with("->")) {
            if (!group) Tell(no, "'-' without answers before it");
            group = nullptr;
            body = &_sessions.back().Body;
            // Text behind the '-' is already the first item after the choice: "- NPC: Well." adds
            // a line to the session, not to the last branch.
            if (line = Trim(line.substr(1)); !line.empty()) body->push_back(ReadItem(no, line));
        } else {
            body->push_back(ReadItem(no, line));
            // Without an open group a jump is fine here; `CheckEnds` then judges whether it stands
            // in the right place.
            if (group && body->back().IsDivert()) Tell(no, "this branch leaves and doesn't come back");
        }
    }
    // A group that is still open at the end of the source was not closed by a knot either.
    expectGather();
}

// Takes the opening jump or a declaration; anything else is a mistake. The value keeps its quotes,
// so `VAR player_name = "Max"` has the default "Max" with both quote signs. Without " = " the
// value ends up empty and the line is refused.
void Chapter::ReadOutside(int line, std::string_view text) {
    if (auto jump = ReadJump(text); !jump.empty()) {
        _start = jump;
        return;
    }
    std::string_view value = text;
    bool isVariable = Take(value, "VAR ");
    std::string_view name = TakeUntil(value, " = ");
    if (!isVariable || !IsWord(name) || value.empty()) return Tell(line, "text before the first knot");
    _variables[name].Declared = line;
    _variables[name].Default = value;
}

// Splits "NPC: Hi # emotion=happy # id=x1" into the returned "NPC: Hi" and the tags emotion and id
// with their arguments. Blanks around a tag are cut off, but not those around its "=". When a tag
// is repeated, the first one counts.
std::string_view Chapter::SplitTags(int line, std::string_view text, Tags& tags) {
    size_t mark = text.find('#');
    std::string_view plain = Trim(text.substr(0, mark));
    while (mark != text.npos) {
        text.remove_prefix(mark + 1);
        mark = text.find('#');
        std::string_view argument = Trim(text.substr(0, mark));
        // Must be found out before `TakeUntil`, which leaves an empty argument both for "id" and
        // for "id=".
        bool hasArgument = argument.find('=') != argument.npos;
        std::string_view name = TakeUntil(argument, "=");
        if (tags.Has(name))
            Tell(line, "tag '" + std::string(name) + "' stands twice");
        else
            tags.emplace_back(name, hasArgument ? std::optional(argument) : std::nullopt);
    }
    return plain;
}

// Reads "* [ID s1_c1_a $price_1 &Text]" into the id "s1_c1_a", the price "price_1" and the text
// "Text". Each part may be missing, but the order is fixed: a price before the id makes both stay
// in the text. If the brackets are wrong, the whole line becomes the text, so the missing id is
// reported too.
Item Chapter::ReadAnswer(int line, std::string_view text) {
    Item answer{Item::Kind::Answer, line};
    std::string_view rest = SplitTags(line, text, answer.Tagged);
    std::string_view inside = Trim(rest.substr(1));
    if (inside.size() > 1 && inside.front() == '[' && inside.back() == ']')
        rest = inside.substr(1, inside.size() - 2);
    else
        Tell(line, "an answer stands wholly in square brackets");
    if (Take(rest, "ID ")) answer.Id = TakeUntil(rest, " ");
    if (Take(rest, "$")) answer.Price = TakeUntil(rest, " ");
    Take(rest, "&");
    answer.Text = rest;
    return answer;
}

// What matches none of the special forms becomes a plain line, and `CheckLine` complains about it
// later. "->S2" without the blank ends up there, for example.
Item Chapter::ReadItem(int line, std::string_view text) {
    if (auto jump = ReadJump(text); !jump.empty()) return {Item::Kind::Divert, line, jump};
    if (text.starts_with("{")) return ReadCondition(line, text);
    if (text.starts_with("~")) {
        Take(text, "~ ");
        std::string_view value = text;
        // `digits` must come after `name` here, because `TakeUntil` first has to shorten `value`.
        // For "~ points = -5", `name` is "points", `value` is "-5" and `digits` becomes "5" once
        // the sign is taken.
        std::string_view name = TakeUntil(value, " = "), digits = value;
        Take(digits, "-");
        if (IsWord(name) && (IsNumber(digits) || value == "true" || value == "false"))
            Note(_variables[name].Set, line);
        else
            Tell(line, "only '~ name = number' is used here");
        // Returned even after a mistake, so that the rule against setting something in a date
        // still applies.
        return {Item::Kind::Set, line};
    }
    Item item{Item::Kind::Line, line};
    item.Text = SplitTags(line, text, item.Tagged);
    // A CMD without tags stays a plain line and is reported as one without an author.
    // `CheckCommand` relies on this when it takes the first tag.
    if (item.Text == "CMD" && !item.Tagged.empty()) item.Is = Item::Kind::Command;
    return item;
}

// "{met: NPC: Again!|NPC: Hello.}" gives the name "met", `Yes` "NPC: Again!" and `No` "NPC:
// Hello.". Only the first colon ends the name, so those behind the authors do no harm. Text or
// tags after the "}" make the condition count as not closed, and inner braces are refused, so its
// lines can't contain a variable. After a mistake both texts stay empty and are not checked.
Item Chapter::ReadCondition(int line, std::string_view text) {
    Item item{Item::Kind::Condition, line};
    std::string_view rest = text.substr(1);
    std::string_view name = TakeUntil(rest, ":");
    bool isClosed = rest.ends_with("}");
    if (isClosed) rest.remove_suffix(1);
    if (!isClosed || !IsWord(name) || rest.find_first_of("{}") != rest.npos ||
        std::count(rest.begin(), rest.end(), '|') > 1) {
        Tell(line, "a condition is '{name: line}' or '{name: line|line}', without tags");
        return item;
    }
    Note(_variables[name].Read, line);
    item.Yes = Trim(TakeUntil(rest, "|"));
    item.No = Trim(rest);
    return item;
}

// ---- rules ----

void Chapter::Check() {
    CheckVariables();
    if (_sessions.empty()) return Tell(1, "no session");
    std::string first(_sessions.front().Name);
    if (_start != first) Tell(1, "the chapter must begin with '-> " + first + "'");
    for (size_t i = 0; i < _sessions.size(); i++) {
        const Session& session = _sessions[i];
        // Within a chapter each number must be one more than that before it. Where the first one
        // starts is left to `CheckChapters`.
        if (!NumberOf(session))
            Tell(session.Line, "knot " + std::string(session.Name) + " is no session");
        else if (i && NumberOf(session) != NumberOf(_sessions[i - 1]) + 1)
            Tell(session.Line, "session numbers must run on");
        CheckEnds(session, i + 1 < _sessions.size() ? _sessions[i + 1].Name : "END");
        CheckSession(session);
    }
    // 2 of 4 choices with a price are too many, 2 of 5 are allowed. Without any choices, 0 * 2 >=
    // 0 would hold, hence the first test.
    if (_choices && _pricedChoices * 2 >= _choices)
        Tell(1, std::to_string(_pricedChoices) + " of " + std::to_string(_choices) +
                    " choices have a price: must be fewer than half");
}

// Expects that `ReadItem` and `ReadCondition` have noted each use. The given variables are looked
// up with `[]`, which adds the missing ones to the map; the second loop skips them.
void Chapter::CheckVariables() {
    for (std::string_view name : GivenVariables) {
        const Variable& variable = _variables[name];
        if (!variable.Declared)
            Tell(1, "variable " + std::string(name) + " is not declared");
        else if (name == "player_name" && variable.Default == "\"\"")
            Tell(variable.Declared, "player_name needs a default");
    }
    for (const auto& [name, variable] : _variables) {
        if (Has(GivenVariables, name)) continue;
        std::string text = "variable " + std::string(name);
        if (!variable.Declared) {
            // A variable without a declaration is in the map only because it was set or read, so
            // one of the two lines is there.
            Tell(variable.Set ? variable.Set : variable.Read, text + " is not declared");
            continue;
        }
        if (!variable.Set) Tell(variable.Declared, text + " is never set");
        if (!variable.Read) Tell(variable.Declared, text + " is never used");
    }
}

// A session starts with statusOnline and closes with a status and a jump: "CMD #
// statusInactive=minutes:30" and "-> S2" before another session, "CMD # statusOffline" and "->
// END" in the last one.
void Chapter::CheckEnds(const Session& session, std::string_view next) {
    const auto& body = session.Body;
    std::string name(session.Name), end = next == "END" ? "statusOffline" : "statusInactive";
    if (body.empty() || !body.front().Tagged.Has("statusOnline"))
        Tell(session.Line, name + " must begin with 'CMD # statusOnline'");
    if (body.empty() || !body.back().IsDivert() || body.back().Text != next)
        Tell(session.Line, name + " must end with '-> " + std::string(next) + "'");
    if (body.size() < 2 || !body[body.size() - 2].Tagged.Has(end))
        Tell(session.Line, name + " must end with 'CMD # " + end + "'");
    // Leaves out the first item and the last two, which were checked above: of 5 items, only 1 and
    // 2 are looked at. `i + 2` is used because `size() - 2` would wrap around for a short body.
    for (size_t i = 1; i + 2 < body.size(); i++) {
        if (body[i].IsDivert()) Tell(body[i].Line, "a jump in the middle of a session");
        for (const auto& [tag, argument] : body[i].Tagged)
            if (tag.starts_with("status")) Tell(body[i].Line, "'" + std::string(tag) + "' in the middle of a session");
    }
}

// Walks through the top level in order and keeps two states: whether the character has said
// something since the last answer, and the line that opened the current date, or null in the chat.
// Choices are numbered through the session, those in dates included.
void Chapter::CheckSession(const Session& session) {
    bool hasSpoken = false;  // in any case, since the last answer
    const Item* date = nullptr;
    int number = 0;
    for (const Item& item : session.Body) {
        if (item.Is == Item::Kind::Answers) {
            if (!hasSpoken) Tell(item.Line, "a choice without text before it");
            CheckAnswers(session, item, ++number, date);
            // After a choice the next one may follow directly only if every branch contains a line
            // that surely speaks. If one of two branches is silent, its reader would see two
            // choices in a row.
            hasSpoken = std::all_of(item.Body.begin(), item.Body.end(), [](const Item& answer) {
                return std::any_of(answer.Body.begin(), answer.Body.end(),
                                   [](const Item& one) { return one.Speaks(); });
            });
            continue;
        }
        // Has to come before `date` changes: the opening line is checked as part of the chat and
        // the closing line as part of the date, which is how their commands are sorted.
        CheckItem(item, date);
        if (item.Tagged.Has("startCutscene")) {
            if (date) Tell(item.Line, "a date inside a date");
            date = &item;
        }
        if (item.Tagged.Has("endCutscene")) {
            if (!date) Tell(item.Line, "the end of a date that never began");
            date = nullptr;
            // What was said in the date doesn't count as text before the next choice in the chat.
            hasSpoken = false;
        } else if (item.Speaks()) {
            hasSpoken = true;
        }
    }
    if (date) Tell(date->Line, "this date has no end");
}

// The right id is made of session, choice and place: the second answer of the third choice in S4
// must be "s4_c3_b". `number` is the place of the choice in its session, so a new choice shifts
// the ids of those after it.
void Chapter::CheckAnswers(const Session& session, const Item& group, int number, bool inDate) {
    if (group.Body.size() < 2 || group.Body.size() > 3) Tell(group.Line, "a choice has 2 or 3 answers");
    int priced = 0;
    std::string prefix = "s" + std::string(session.Name.substr(std::min<size_t>(1, session.Name.size()))) + "_c" +
                         std::to_string(number) + "_";
    char letter = 'a';
    for (const Item& answer : group.Body) {
        std::string right = prefix + letter++;
        if (answer.Id.empty())
            Tell(answer.Line, "an answer without id");
        else if (answer.Id != right && !_ids.count(answer.Id))
            Tell(answer.Line, "id " + std::string(answer.Id) + " should be " + right);
        if (!answer.Id.empty()) CheckId(answer.Line, answer.Id);
        if (!answer.Price.empty()) {
            // Compared with 2 and not "more than 1", so three priced answers still give a single
            // mistake.
            if (++priced == 2) Tell(answer.Line, "more than one priced answer in a choice");
            if (!Has(Prices, answer.Price)) Tell(answer.Line, "unknown price '" + std::string(answer.Price) + "'");
        }
        CheckText(answer.Line, answer.Text);
        for (const auto& [tag, argument] : answer.Tagged)
            if (tag != "charEmoji" || inDate)
                Tell(answer.Line,
                     "'" + std::string(tag) + "' can't stand behind an answer" + (inDate ? " of a date" : ""));
        CheckArguments(answer);
        for (const Item& item : answer.Body) {
            // Only the first item of the branch counts as directly behind the answer, the place
            // where `action` is allowed.
            CheckItem(item, inDate, &item == &answer.Body.front());
            if (item.Tagged.Has("startCutscene") || item.Tagged.Has("endCutscene"))
                Tell(item.Line, "a date begins and ends outside the branches");
        }
    }
    // Choices in dates don't count for the share of priced ones that `Check` tests.
    if (inDate) return;
    _choices++;
    // Adds 1 at most, however many of the answers have a price.
    _pricedChoices += priced > 0;
}

// Checks one item at the top level or in a branch. Both sides of a condition are full lines with
// an author and are checked as such. Jumps, settings and conditions carry no tags and are done
// after that.
void Chapter::CheckItem(const Item& item, bool inDate, bool isBehindAnswer) {
    if (item.Is == Item::Kind::Set && inDate) Tell(item.Line, "a date sets nothing that the chat needs");
    for (std::string_view text : {item.Yes, item.No})
        if (!text.empty()) CheckLine(item.Line, text);
    if (item.Is == Item::Kind::Line) CheckLine(item.Line, item.Text);
    if (item.Is != Item::Kind::Line && item.Is != Item::Kind::Command) return;
    for (const auto& [tag, argument] : item.Tagged)
        if (!Has(ChatCommands, tag) && !Has(DateCommands, tag) && !Has(Parameters, tag))
            Tell(item.Line, "unknown tag '" + std::string(tag) + "'");
    if (item.Is == Item::Kind::Command)
        CheckCommand(item, inDate, isBehindAnswer);
    else
        CheckLineTags(item, inDate);
    CheckArguments(item);
}

// The first tag is the command and decides where the line may stand; the others are its
// parameters.
void Chapter::CheckCommand(const Item& item, bool inDate, bool isBehindAnswer) {
    std::string first(item.Tagged.front().first);
    bool isOfChat = Has(ChatCommands, first), isOfDate = Has(DateCommands, first);
    if (first == "action") {  // the answer before it was an action: no speech bubble
        if (!inDate || !isBehindAnswer) Tell(item.Line, "'action' is the first line behind an answer of a date");
        return;
    }
    if (!isOfChat && !isOfDate) Tell(item.Line, "'" + first + "' can't stand first: a command comes first");
    if (inDate && !isOfDate) Tell(item.Line, "'" + first + "' inside a date");
    if (!inDate && isOfDate) Tell(item.Line, "'" + first + "' outside a date");
    if (first == "startCutscene" && item.Tagged.Argument("cutscene_id").empty())
        Tell(item.Line, "a date without cutscene_id");
    if (first != "endCutscene") return;
    if (item.Tagged.Has("cutscene_id")) Tell(item.Line, "no cutscene_id on the end line of a date");
    // Also covers a missing tag, whose argument is empty and so is no number. `CheckArguments`
    // doesn't look at progressPoints.
    if (!IsNumber(item.Tagged.Argument("progressPoints"))) Tell(item.Line, "the end of a date names progressPoints");
}

// Commands are refused on spoken lines, and the remaining tags must fit the place, chat or date,
// and the author.
void Chapter::CheckLineTags(const Item& item, bool inDate) {
    auto hasAny = [&](const Words& tags) {
        return std::any_of(tags.begin(), tags.end(), [&](std::string_view tag) { return item.Tagged.Has(tag); });
    };
    for (const auto& [tag, argument] : item.Tagged)
        if (Has(ChatCommands, tag) || Has(DateCommands, tag))
            Tell(item.Line, "'" + std::string(tag) + "' needs a CMD line");
    if (!inDate && hasAny({"emotion", "hidden_name", "action"})) Tell(item.Line, "a tag of dates in the chat");
    if (inDate && hasAny({"charEmoji", "playerEmoji", "fillBar"})) Tell(item.Line, "a tag of the chat in a date");
    bool isNpc = item.Text.starts_with("NPC");
    if (item.Tagged.Has("emotion") && !isNpc) Tell(item.Line, "'emotion' stands on NPC lines");
    if (item.Tagged.Has("charEmoji") && !item.Text.starts_with("Player"))
        Tell(item.Line, "a reaction stands behind an answer");
    if (!item.Tagged.Has("playerEmoji")) return;
    if (!isNpc) Tell(item.Line, "the player reacts to NPC lines, photos and voices");
    if (item.Tagged.Argument("id").empty()) Tell(item.Line, "a line with playerEmoji needs an id");
}

void Chapter::CheckArguments(const Item& item) {
    // Tags that must have a value. One that is added here also needs its own case in
    // `IsUnderstood`, or it is read like playerEmoji. Known tags that are not listed may have any
    // value or none.
    static const Words withArgument = {"statusInactive", "pause",         "duration",    "changeBG",
                                       "emotion",        "charEmoji",     "playerEmoji", "fillBar",
                                       "image",          "audio_message", "cutscene_id", "id"};
    for (const auto& [tag, argument] : item.Tagged) {
        if (!Has(withArgument, tag)) continue;
        std::string_view value = argument.value_or("");
        if (value.empty() || !IsUnderstood(item.Line, tag, value))
            Tell(item.Line, "'" + std::string(tag) + "=" + std::string(value) + "' is not understood");
        if (tag == "id" && !value.empty()) CheckId(item.Line, value);
    }
}

// True if the value has the right form. Not a mere test: for photos and voices it also notes the
// sending, so it must run once per tag.
bool Chapter::IsUnderstood(int line, std::string_view tag, std::string_view value) {
    if (tag == "statusInactive") return Take(value, "minutes:") && IsNumber(value);
    if (tag == "pause" || tag == "duration") return IsDecimal(value);
    if (tag == "changeBG") return _cast.Places.contains(value);
    if (tag == "emotion") return _cast.Looks.contains(value);
    // Only the part before the first comma is looked up, and what follows it is not checked.
    if (tag == "charEmoji") return _cast.Emoji.contains(TakeUntil(value, ","));
    if (tag == "fillBar") return Has(ProgressKeys, value);
    if (tag == "image") return IsMedia(line, value, 'p', _cast.Photos);
    if (tag == "audio_message") return IsMedia(line, value, 'v', _cast.Voices);
    if (tag == "cutscene_id") return IsIdOf(value, _cast.Person, 'd');
    if (tag == "id") return IsWord(value);
    // playerEmoji: (heart,choose_right_emoji)(smile,choose_wrong_emoji)
    for (int i = 0; i < 2; i++)
        if (!Take(value, "(") || !_cast.Emoji.contains(TakeUntil(value, ",")) ||
            !Has(ProgressKeys, TakeUntil(value, ")")))
            return false;
    // Exactly two pairs are allowed: anything left after them, such as a third pair, makes the
    // value wrong.
    return value.empty();
}

// False only for an id of the wrong form, which the caller reports. An id that is well formed but
// unknown gives true, because its own, clearer mistake is told here. The id is noted in any case,
// so that `CheckChapters` can compare it with other chapters.
bool Chapter::IsMedia(int line, std::string_view id, char letter, const std::set<std::string, std::less<>>& known) {
    std::string name(id);
    if (std::count(_media.begin(), _media.end(), name)) Tell(line, name + " is sent twice");
    _media.push_back(name);
    if (!IsIdOf(id, _cast.Person, letter)) return false;
    if (!known.count(id))
        Tell(line,
             name + " doesn't exist: " + _cast.Person + " has no such " + (letter == 'p' ? "photo" : "voice message"));
    return true;
}

void Chapter::CheckId(int line, std::string_view id) {
    // `emplace` leaves an existing entry alone, so later repeats all name the line of the first
    // use.
    auto [known, isNew] = _ids.emplace(id, line);
    if (!isNew) Tell(line, "id " + std::string(id) + " stands already in line " + std::to_string(known->second));
}

// "NPC:Hi" has no ": ", so all of it is taken as the author and the line is refused; "NPC:  Hi"
// fails for its second blank. Such a line is reported once and its text is not checked further.
void Chapter::CheckLine(int line, std::string_view text) {
    std::string_view author = TakeUntil(text, ": ");
    if (!Has({"NPC", "Narrator", "Player"}, author) || text.empty() || text.front() == ' ')
        return Tell(line, "a line begins with 'NPC: ', 'Narrator: ' or 'Player: ', one blank after the colon");
    if (author == "Player" && text.starts_with("$")) Tell(line, "a Player line is always free");
    Take(text, "&");
    CheckText(line, text);
}

// Checks a text without its author, for lines and answers alike. It builds `plain`, a copy in
// which known placeholders are replaced, and looks for forbidden signs only there.
void Chapter::CheckText(int line, std::string_view text) {
    if (Trim(text).empty()) Tell(line, "no text");
    if (text.find("CMD") != text.npos) Tell(line, "'CMD' in a text");

    // Everything that the game fills in, emoji and the given names, counts as a letter here. An emoji is as long as
    // one, too.
    std::string plain;
    size_t length = 0;
    for (std::string_view rest = text; !rest.empty();) {
        // Both are copies, so a failed attempt leaves `rest` untouched. An unknown emoji or name
        // is then copied sign by sign, and its "<" or "{" is reported below.
        std::string_view emoji = rest, name = rest;
        if (Take(emoji, "<sprite name=") && _cast.Emoji.contains(TakeUntil(emoji, ">"))) {
            length++;
            plain += 'x';
            rest = emoji;
            continue;
        }
        if (Take(name, "{") && Has(GivenVariables, TakeUntil(name, "}"))) {
            // A name counts with the length of its placeholder: "{player_name}" adds 13, braces
            // included.
            length += rest.size() - name.size();
            // Leaving the placeholder out instead would turn "Hi {player_name} there" into a text
            // with two blanks in a row, which is a mistake.
            plain += 'x';
            rest = name;
            continue;
        }
        // Bytes of the form 10xxxxxx continue a UTF-8 character and are not counted, so "é" with
        // its two bytes adds 1.
        length += (rest.front() & 0xC0) != 0x80;
        plain += rest.front();
        rest.remove_prefix(1);
    }
    size_t bad = std::string::npos, badLength = 1;
    // Keeps the sign that stands first, so a text gives one such mistake at most. In "a->b" the
    // ">" is at 2 but "->" at 1, so "->" is named. A sign that isn't found has the position
    // `npos`, the largest value, and never wins.
    auto look = [&](size_t at, size_t size) {
        if (at < bad) bad = at, badLength = size;
    };
    look(plain.find_first_of("[]{}<>|\\~#*"), 1);
    for (const char* sign : {"//", "->", "  "})
        look(plain.find(sign), 2);
    if (bad != std::string::npos) Tell(line, "'" + plain.substr(bad, badLength) + "' in a text");
    if (length > LongestText)
        Tell(line, std::to_string(length) + " characters: at most " + std::to_string(LongestText));
}

}  // namespace

std::vector<StoryMistake> CheckChapter(std::string_view source, std::string_view fileName, const ChapterCast& cast) {
    return Chapter(source, fileName, cast).TakeMistakes();
}

// Each chapter is checked alone first, then compared with those before it. The result follows the
// order of the chapters, and within each the order of lines.
std::vector<StoryMistake> CheckChapters(const std::vector<ChapterSource>& chapters, const ChapterCast& cast) {
    std::vector<StoryMistake> mistakes;
    std::map<std::string, std::string> sent;  // media, and the chapter that sends them
    int lastSession = 0;
    for (const ChapterSource& source : chapters) {
        Chapter chapter(source.Text, source.FileName, cast);
        // After a chapter that ends with S5, the next must begin with S6. The first chapter may
        // begin anywhere, and nothing is compared when the last number is unknown.
        if (lastSession && chapter.FirstSession() != lastSession + 1)
            chapter.Tell(1, "must go on after S" + std::to_string(lastSession));
        lastSession = chapter.LastSession();
        for (const std::string& media : chapter.Media()) {
            auto [before, isNew] = sent.emplace(media, source.FileName);
            // A repeat within the same file was already reported by `IsMedia`.
            if (!isNew && before->second != source.FileName)
                chapter.Tell(1, media + " was already sent in " + before->second);
        }
        // Comes last, so that the mistakes told in this loop are sorted in with the others.
        for (StoryMistake& mistake : chapter.TakeMistakes())
            mistakes.push_back(std::move(mistake));
    }
    return mistakes;
}
