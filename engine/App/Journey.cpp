/*
 * Reads a script line by line and plays it on the running game through pointer 0, the focused text
 * field and the app's clock. `Run` hands a line to `RunLine`, which splits it, looks the first
 * word up in `_steps`, calls that step and lets the game settle for a moment. Steps find their
 * targets among the objects below the main canvas, and time moves on only through `App::Pass`, so
 * a step that waits has to call it between two looks. Failures travel as exceptions up to `Run`,
 * which prints the line, takes a picture and stops.
 */
#include "engine/App/Journey.h"

#include "engine/App/Stage.h"
#include "engine/Core/Alarm.h"
#include "engine/Core/ClassInfo.h"
#include "engine/Core/Clock.h"
#include "engine/Core/Log.h"
#include "engine/Scene/Scene.h"
#include "engine/Ui/Arrival.h"
#include "engine/Ui/Canvas.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Pointer.h"
#include "engine/Ui/TextInput.h"

#include <filesystem>
#include <fmt/format.h>
#include <fstream>

namespace {

/// How long a step waits for something that should be there.
constexpr double Patience = 3;
// In seconds of the game's clock, for `until`, which may have to sit through whole stretches of
// play.
constexpr double LongPatience = 600;

/// Splits a line into words and quoted texts, which keep their first quote to be distinguished from names.
Journey::Words Split(const std::string& line) {
    // The line `tap "Play now" # go` becomes `tap` and `"Play now`: the closing quote is dropped,
    // the opening one stays.
    Journey::Words words;
    for (std::size_t i = 0; i < line.size();) {
        if (line[i] == ' ' || line[i] == '\t') {
            ++i;
            continue;
        }
        // A `#` begins a comment only before a space or at the end of the line; in `#Name` it
        // belongs to the word.
        if (line[i] == '#' && (i + 1 == line.size() || line[i + 1] == ' ')) break;
        const bool isText = line[i] == '"';
        std::size_t end = line.find_first_of(isText ? "\"" : " \t", i + 1);
        if (isText && end == std::string::npos) throw Error("a quotation mark is missing");
        // The last word of a line has no space after it, so `end` is npos here and has to be cut
        // to the length.
        end = std::min(end, line.size());
        words.push_back(line.substr(i, end - i));
        // Steps over the closing quote as well, which would otherwise open another text.
        i = end + isText;
    }
    return words;
}

double Seconds(std::string_view text) {
    const char unit = text.empty() ? ' ' : text.back();
    // "2h" gives 2 * 3600 = 7200. A factor of 0 stands for "no unit", and then the whole text is
    // read as seconds.
    const double factor = unit == 's' ? 1 : unit == 'm' ? 60 : unit == 'h' ? 3600 : unit == 'd' ? 86'400 : 0;
    return factor == 0 ? FieldHelp::ReadNumber(text) : factor * FieldHelp::ReadNumber(text.substr(0, text.size() - 1));
}

/// Long times pass in longer steps, as the frames between aren't looked at. Hours are skipped, since every step of them
/// would ask the studio and write the save; only their beginning and their end are played.
void PassLong(App& app, double seconds) {
    // Up to 600 * 0.5 = 300 seconds pass in at most about 600 steps: 5 s in steps of 1/60, 90 s in
    // steps of 0.15. Beyond that, 2h is 120 s in half seconds, 7065 s in 12 leaps of 588.75 s, and
    // 15 s in half seconds again. A hidden game needs just four steps for any length.
    constexpr double beginning = 120, end = 15, step = 0.5, leaps = 12;
    if (app.IsHidden()) return app.Pass(seconds, seconds / 4);
    if (seconds <= 600 * step) return app.Pass(seconds, std::max(1 / 60., seconds / 600));
    const double middle = seconds - beginning - end;
    app.Pass(beginning, step);
    app.Pass(middle, middle / leaps);
    app.Pass(end, step);
}

/// Until the phone's clock is next half past that hour, which leaves a margin on both sides.
double SecondsUntil(std::string_view hourOrDay) {
    static constexpr std::string_view days[] = {"Sunday",   "Monday", "Tuesday", "Wednesday",
                                                "Thursday", "Friday", "Saturday"};
    const Date now = Clock::UtcNow().ToLocal();
    // For a day, until its noon; never today's.
    if (const auto* day = std::ranges::find(days, hourOrDay); day != std::end(days)) {
        // Gives 1 to 7 days. On a Monday, "Tuesday" is (2 - 1 + 6) % 7 + 1 = 1 and "Monday" is (1
        // - 1 + 6) % 7 + 1 = 7. The 6 also keeps the left side of % from being negative.
        const auto ahead = static_cast<double>((day - days - now.DayOfWeek() + 6) % 7 + 1);
        return (now.Midnight() + TimeSpan::Days(ahead + 0.5) - now).TotalSeconds();
    }
    // For "9" at 9:10 this is a third of an hour, still today; at 10:00 it is -0.5, so 23.5 hours
    // pass.
    const double ahead = FieldHelp::ReadNumber(hourOrDay) + 0.5 - now.TimeOfDay().TotalHours();
    return 3600 * (ahead > 0 ? ahead : ahead + 24);
}

// Index 0 is the step's own name, so arguments begin at 1. There has to be at least that name,
// which `RunLine` ensures by skipping empty lines.
const std::string& Word(const Journey::Words& words, std::size_t index) {
    if (index >= words.size()) throw Error(fmt::format("\"{}\" needs more words", words[0]));
    return words[index];
}

/// Everything that works and is at least partly on the screen, the last drawn first.
template <class T, class Matches>
std::vector<T*> FindShown(Matches matches) {
    // Children are collected before their parent and the list is then reversed, so an object comes
    // before what is below it, and a later sibling before an earlier one. `ReachNow` takes the
    // first match that can be reached, so this order decides between equal names. An inactive
    // object hides its whole branch from the search.
    const Canvas* canvas = Canvas::Main();
    std::vector<T*> found;
    if (!canvas) return found;
    const Box screen{{0, 0}, canvas->ScreenSize()};
    const auto visit = [&](const auto& self, Object& object) -> void {
        if (!object.IsActiveInScene()) return;
        for (const auto& child : object.Children())
            self(self, *child);
        if constexpr (std::same_as<T, Object>) {
            if (matches(object) && object.Place().WorldBox().Overlaps(screen) && CanvasGroup::AlphaOf(object) > 0.05f)
                found.push_back(&object);
        } else {
            T* component = object.template Get<T>();
            if (component && component->IsWorking() && matches(*component) &&
                object.Place().WorldBox().Overlaps(screen) && CanvasGroup::AlphaOf(object) > 0.05f)
                found.push_back(component);
        }
    };
    visit(visit, canvas->GetObject());
    std::reverse(found.begin(), found.end());
    return found;
}

// A label inside a button may not be what the finger hits, and a button may be hit through its
// picture. Either direction counts as the same target; siblings don't.
bool IsRelated(const Object& a, const Object& b) {
    return &a == &b || a.IsBelow(b) || b.IsBelow(a);
}

/// The middle of the part of an object that lies on the screen.
Vec2 MiddleOf(const Object& object) {
    // Cutting first keeps the point on the screen: a box from -100 to 100 is touched at 50, not on
    // the edge at 0. There has to be a main canvas, which holds for callers that found the object
    // below it.
    const Canvas* canvas = Canvas::Main();
    return object.Place().WorldBox().Cut({{0, 0}, canvas->ScreenSize()}).Centre();
}

bool IsReachable(const Object& object) {
    const Object* top = Canvas::Main()->FindAt(MiddleOf(object));
    return top && IsRelated(*top, object);
}

/// Labels that show this text, without its tags.
std::vector<Label*> FindText(const std::string& quoted) {
    // The first character is dropped without a look, so the word has to come with its quote. A
    // part of the label's text is enough for a match.
    const std::string_view text = std::string_view(quoted).substr(1);
    return FindShown<Label>([&](const Label& label) { return label.PlainText().find(text) != std::string::npos; });
}

}  // namespace

Journey::Journey(App& app, std::string file, std::string shotsFolder)
    : _app(app), _file(std::move(file)), _shotsFolder(std::move(shotsFolder)) {
    // Steps that the program adds later under one of these names replace them, since `AddStep`
    // assigns into the map.
    AddOwnSteps();
}

// The steps capture `this`, so the journey must stay at its place in memory once they are
// registered.
void Journey::AddOwnSteps() {
    AddStep("wait", [this](const Words& words) { Wait(Word(words, 1), words.size() > 2 ? Seconds(words[2]) : 30); });
    AddStep("see", [this](const Words& words) {
        // Looks before it lets time pass, so a text that is already there costs nothing; otherwise
        // it tries about 30 times.
        for (double waited = 0; waited < Patience; waited += 0.1) {
            if (!FindText(Word(words, 1)).empty()) return;
            _app.Pass(0.1);
        }
        throw Error("it can't be read anywhere");
    });
    AddStep("unsee", [](const Words& words) {
        if (!FindText(Word(words, 1)).empty()) throw Error("it can still be read");
    });
    AddStep("tap", [this](const Words& words) { Tap(Reach(Word(words, 1))); });
    AddStep("until", [this](const Words& words) {
        // The deadline is read from the clock rather than counted in rounds, because a tap lets
        // time pass too.
        const double end = Clock::SinceStart() + LongPatience;
        while (FindText(Word(words, 1)).empty()) {
            if (Clock::SinceStart() > end) throw Error("it never came");
            try {
                // The name is the fourth word, after `tap`. `ReachNow` is used since `Reach` would
                // block for up to 3 s and delay the next look for the text.
                if (words.size() > 3) Tap(ReachNow(Word(words, 3)));
            } catch (const Error&) {
                // It isn't there yet.
            }
            _app.Pass(0.1);
        }
    });
    AddStep("try", [this](const Words& words) {
        for (std::size_t i = 1; i < words.size(); ++i) {
            try {
                // The first tap that succeeds ends the step. When none does, the loop runs out and
                // the step still counts as done.
                return Tap(ReachNow(words[i]));
            } catch (const Error&) {
                // The next name may be there.
            }
        }
    });
    AddStep("doubletap", [this](const Words& words) {
        // The point is found once: after the first tap the object may have moved or be covered,
        // and the second tap has to land there regardless.
        const Vec2 point = Reach(Word(words, 1));
        Tap(point);
        _app.Pass(0.12);
        Tap(point);
    });
    AddStep("phone",
            [this](const Words& words) { _app.SetPhone(Stage::ReadPhone(Word(words, 1)), words.back() == "notch"); });
    AddStep("hold", [this](const Words& words) {
        const Vec2 point = Reach(Word(words, 1));
        Pointers::Main().Down(0, point);
        _app.Pass(Seconds(Word(words, 2)));
        Pointers::Main().Up(0, point);
    });
    AddStep("drag", [this](const Words& words) {
        const std::string& way = Word(words, 2);
        const auto distance = static_cast<float>(FieldHelp::ReadNumber(Word(words, 3)));
        const double seconds = words.size() > 4 ? Seconds(words[4]) : 0.25;
        // The canvas has its Y axis upwards. Any word other than left, right or up means down.
        const Vec2 direction = way == "left"    ? Vec2{-1, 0}
                               : way == "right" ? Vec2{1, 0}
                               : way == "up"    ? Vec2{0, 1}
                                                : Vec2{0, -1};
        const Vec2 start = Reach(Word(words, 1));
        // About one move per frame: 300 units in the default 0.25 s are 15 moves of 20 units. At
        // least two moves are made, however short the time. All words are read before the finger
        // goes down, so a malformed line leaves no finger on the screen.
        const int steps = std::max(2, static_cast<int>(seconds * 60));
        Pointers::Main().Down(0, start);
        for (int i = 1; i <= steps; ++i) {
            Pointers::Main().Move(0,
                                  start + direction * (distance * static_cast<float>(i) / static_cast<float>(steps)));
            _app.Pass(1 / 60.);
        }
        Pointers::Main().Up(0, start + direction * distance);
    });
    AddStep("type", [](const Words& words) {
        if (!TextInput::Current()) throw Error("no field has the caret");
        TextInput::Current()->Type(Word(words, 1).substr(1));
    });
    AddStep("pass", [this](const Words& words) {
        const double seconds = Word(words, 1) == "until" ? SecondsUntil(Word(words, 2)) : Seconds(words[1]);
        // Listeners hear of it first, so that they can prepare for the time before any frame of it
        // runs.
        OnPass(seconds);
        PassLong(_app, seconds);
    });
    AddStep("focus", [this](const Words& words) {
        const bool isBack = Word(words, 1) == "back";
        // Every word but `back` puts the game away. The game is hidden or shown before its focus
        // changes.
        _app.SetHidden(!isBack);
        _app.SetFocus(isBack);
    });
    AddStep("rest", [this](const Words&) {
        // Up to 15 rounds of 60 frames, 2 s each, make the half minute. A round passes when fewer
        // than 20 of its frames ask to stay awake, so a short movement now and then is allowed.
        for (int attempt = 0; attempt < 15; ++attempt) {
            int busyFrames = 0;
            for (int frame = 0; frame < 60; ++frame) {
                _app.Pass(1 / 30., 1 / 30.);
                busyFrames += Alarm::StaysAwake();
            }
            if (busyFrames < 20) return;
        }
        throw Error("something keeps the frames coming");
    });
    AddStep("include", [this](const Words& words) { Include(Word(words, 1)); });
    AddStep("shot", [this](const Words& words) { Shoot(Word(words, 1)); });
}

void Journey::Shoot(const std::string& name) {
    // Without a folder this does nothing, so the same script runs with or without pictures.
    if (_shotsFolder.empty()) return;
    std::filesystem::create_directories(_shotsFolder);
    const auto bytes = _app.Screenshot().EncodePng();
    std::ofstream(_shotsFolder + "/" + name + ".png", std::ios::binary)
        .write(reinterpret_cast<const char*>(bytes.data()), static_cast<std::streamsize>(bytes.size()));
}

void Journey::Tap(Vec2 point) {
    Pointers::Main().Down(0, point);
    // Frames have to run while the finger is down, or the game would get both events at once. What
    // follows the release happens in the time that the caller lets pass.
    _app.Pass(0.05);
    Pointers::Main().Up(0, point);
}

Vec2 Journey::Reach(const std::string& what) {
    for (double waited = 0;; waited += 0.05) {
        try {
            return ReachNow(what);
        } catch (const Error&) {
            // Rethrows the latest reason, so the message tells what was in the way at the end, not
            // at the first try.
            if (waited >= Patience) throw;
        }
        _app.Pass(0.05);
    }
}

Vec2 Journey::ReachNow(const std::string& what) {
    std::vector<Object*> found;
    if (what.starts_with('"')) {
        for (Label* label : FindText(what))
            found.push_back(&label->GetObject());
    } else {
        // The `#` may be left out. Names have to match completely, unlike texts.
        const std::string_view name = std::string_view(what).substr(what.starts_with('#'));
        found = FindShown<Object>([&](const Object& object) { return object.Name() == name; });
    }
    if (found.empty()) throw Error("it is not on the screen");
    for (const Object* object : found) {
        if (!IsReachable(*object)) continue;
        // This is what the finger would really hit, perhaps a parent or child of the target.
        // `IsReachable` has just shown that it isn't null. If it is still arriving, the error ends
        // the search instead of trying the next match, and `Reach` asks again later.
        const Object& touched = *Canvas::Main()->FindAt(MiddleOf(*object));
        if (Arrival::IsUnderWay(touched)) throw Error("it is still arriving");
        return MiddleOf(*object);
    }
    // Everything found is covered; the message speaks of the first match only.
    const Object* top = Canvas::Main()->FindAt(MiddleOf(*found.front()));
    throw Error(fmt::format("it is covered by \"{}\"", top ? top->Name() : "nothing that can be touched"));
}

void Journey::Wait(const std::string& className, double seconds) {
    const ClassInfo* wanted = ClassInfo::Find(className);
    // Fails at once, as no amount of waiting would help against a misspelt name.
    if (!wanted) throw Error("there is no such class");
    for (double waited = 0; waited < seconds; waited += 0.05) {
        const Canvas* canvas = Canvas::Main();
        const Component* found = canvas ? canvas->GetObject().FindBelow(*wanted, false) : nullptr;
        if (found && found->IsWorking() && CanvasGroup::AlphaOf(found->GetObject()) > 0.05f &&
            IsReachable(found->GetObject()))
            return;
        _app.Pass(0.05);
    }
    throw Error("it didn't come");
}

std::string Journey::DescribeTop() {
    const Canvas* canvas = Canvas::Main();
    const Object* top = canvas ? canvas->FindAt(canvas->ScreenSize() / 2) : nullptr;
    std::string names;
    // Walks up from the object in the middle of the screen and puts each parent in front, as in
    // "Shop > Panel > Buy". The canvas itself is left out.
    for (; top && top != &canvas->GetObject(); top = top->Parent())
        names = top->Name() + (names.empty() ? "" : " > ") + names;
    return names.empty() ? "nothing" : names;
}

void Journey::RunLine(const std::string& line) {
    const Words words = Split(line);
    if (words.empty()) return;
    const auto step = _steps.find(words[0]);
    if (step == _steps.end()) throw Error("there is no such step");
    step->second(words);
    // Gives the game time to react before the next line looks at it. After `Quit` no more frames
    // are wanted.
    if (!_app.IsOver()) Settle();
}

void Journey::Include(const std::string& path) {
    // The path is opened as written, so it is relative to the working directory and not to the
    // including file.
    std::ifstream file(path);
    if (!file) throw Error("it can't be read");
    std::string line;
    for (int number = 1; std::getline(file, line); ++number) {
        try {
            RunLine(line);
        } catch (const std::exception& error) {
            // Each level of inclusion puts its own place in front, so a nested failure shows the
            // whole chain. `_line` stays at the `include` line of the outermost file.
            throw Error(fmt::format("{}:{}: {}: {}", path, number, line, error.what()));
        }
        // The run would continue in the file that includes these lines.
        if (_app.IsOver()) throw Error("included steps can't begin the game again");
    }
}

bool Journey::Run(int firstLine) {
    // A player sees a stand-in for a broken template or picture; here it is a failure.
    std::vector<std::string> broken;
    const int listener = Log::Listen([&](const LogLine& line) {
        static constexpr std::string_view channels[] = {"Engine", "Template", "Sprites", "Draw", "Sound", "Motion"};
        if (line.Level == LogLevel::Error &&
            std::find(std::begin(channels), std::end(channels), line.Channel) != std::end(channels))
            broken.push_back(line.Text);
    });

    std::ifstream file(_file);
    std::string line;
    bool isGood = static_cast<bool>(file);
    if (!isGood) fmt::print("{}: can't be read\n", _file);
    // Skipped lines are still counted, so numbers match the file. While a step runs `_line` is its
    // own line; once the loop has ended, after a failure or `Quit` too, it is one further.
    for (_line = 1; isGood && !_app.IsOver() && std::getline(file, line); ++_line) {
        if (_line < firstLine) continue;
        std::string problem;
        try {
            RunLine(line);
        } catch (const std::exception& error) {
            problem = error.what();
        }
        // A step's own error goes first. Otherwise the first report logged during it makes the
        // line fail, even though the step itself went well.
        if (problem.empty() && !broken.empty()) problem = broken.front();
        if (problem.empty()) continue;
        fmt::print("{}:{}: {}\n  {}; on top is {}\n", _file, _line, line, problem, DescribeTop());
        Shoot("failed-" + std::filesystem::path(_file).stem().string());
        isGood = false;
    }
    // The listener writes into the local `broken`, so it must be gone before this function
    // returns.
    Log::Remove(listener);
    return isGood;
}
