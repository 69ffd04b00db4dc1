#include "engine/App/Journey.h"
#include "engine/Assets/Resources.h"
#include "engine/Core/Clock.h"
#include "engine/Core/Memory.h"
#include "engine/Scene/Scene.h"
#include "engine/Scene/Template.h"
#include "engine/Ui/Canvas.h"
#include "game/Game.h"
#include "game/GameScene.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Program.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/UIElements/VideoPlayer/StartGameVideoController.h"
#include "services/Services.h"
#include "workbench/Steps/AdsJourneySteps.h"
#include "workbench/Steps/ChatJourneySteps.h"
#include "workbench/Steps/NotificationJourneySteps.h"
#include "workbench/Steps/PlayerJourneySteps.h"
#include "workbench/Steps/StudioJourneySteps.h"

#include <filesystem>
#include <fmt/format.h>
#include <unistd.h>

namespace fs = std::filesystem;

namespace {

/// What the player's program doesn't know.
struct Arguments {
    bool IsHeadless = false;
    std::string Journey;
    std::string JourneyLine = "1";
    std::string Time;
    std::string Shots;
    std::string Show;
};

/// Takes its own words from those of the command line.
Arguments Take(std::vector<std::string>& words) {
    Arguments arguments;
    const std::map<std::string_view, std::string*> known{{"--journey", &arguments.Journey},
                                                         {"--journey-line", &arguments.JourneyLine},
                                                         {"--time", &arguments.Time},
                                                         {"--shots", &arguments.Shots},
                                                         {"--show", &arguments.Show}};
    std::vector<std::string> others;
    for (std::size_t i = 0; i < words.size(); ++i) {
        if (words[i] == "--headless") {
            arguments.IsHeadless = true;
        } else if (const auto found = known.find(words[i]); found == known.end()) {
            others.push_back(words[i]);
        } else if (++i == words.size()) {
            throw Error(fmt::format("{} needs a word behind it", found->first));
        } else {
            *found->second = words[i];
        }
    }
    words = std::move(others);
    return arguments;
}

fs::file_time_type LastChange() {
    fs::file_time_type last = fs::file_time_type::min();  // zero lies in the future for this clock
    std::error_code error;
    for (const std::string& folder : Resources::Folders())
        for (const auto& entry : fs::recursive_directory_iterator(folder, error))
            if (entry.path().extension() == ".xml") last = std::max(last, entry.last_write_time(error));
    return last;
}

/// Once the game has started: a screen may need the player and whatever else there is then.
Task<> OpenScreen(std::string path) {
    co_await Game::LoadIfNeed();
    Game::ScreenManager()->CreateScreen(path, "");
}

/// A screen is opened within the game's own scene, anything else stands on an empty canvas.
void Show(const std::string& path) {
    static constexpr std::string_view screens = "Prefabs/Screens/";
    if (GameScene::IsScene(path)) {
        GameScene::Template = path;
        Game::BuildScene();
    } else if (path.starts_with(screens)) {
        // Without the loading screen, which would put the game's first page in its place.
        Template::Create(GameScene::Ordinary, nullptr);
        OpenScreen(path.substr(screens.size())).Forget();
    } else {
        Template::Create(path, &Object::Create("Canvas", nullptr).Add<Canvas>().GetObject());
    }
}

/// Drawn anew whenever a packaged text has changed. That looks at every file twice a second, so it is for `--show`
/// only.
void ShowAndWatch(const std::string& path) {
    Show(path);
    Canvas::Main()->CallEvery(0.5, 0.5, [path, changed = LastChange()] {
        if (LastChange() == changed) return;
        Template::ForgetAll();
        Program::ReadStyle();
        Scene::Current().Load([path] { ShowAndWatch(path); });
    });
}

/// A journey may end the program and begin it again, as a person does; it goes on behind the line where it stood.
struct Restart {
    int Line = 0;
    bool IsFresh = false;
    AppOptions App;
    TimeSpan Away;
};

constexpr const char* FilmsSeen = StartGameVideoController::StartGameVideoPlayedCountKey;

/// The steps that concern the program as a whole.
void AddSteps(Journey& journey, App& app, Restart& restart, const std::string& studio) {
    journey.AddStep("film", [](const Journey::Words&) { AppPlayerPrefs::SetInt(FilmsSeen, 0); });
    const auto begin = [&](bool isFresh) {
        restart = {journey.Line() + 1, isFresh, app.Options()};
        app.Quit();
    };
    journey.AddStep("restart", [begin](const Journey::Words&) { begin(false); });
    journey.AddStep("start", [begin](const Journey::Words& words) { begin(words.size() > 1 && words[1] == "fresh"); });
    // Each start tells one thing, so it may take some.
    journey.AddStep("greeted", [&, begin](const Journey::Words& words) {
        if (words.size() != 2) throw Error("greeted by which popup?");
        if (DismissGreetings(app, words[1])) return;
        begin(false);
        --restart.Line;
    });
    // The game stays closed until then.
    journey.AddStep("event", [&, begin](const Journey::Words& words) {
        const double seconds = SecondsUntilEvent(app, studio, words);
        journey.OnPass(seconds);
        begin(false);
        restart.Away = TimeSpan::Seconds(seconds);
    });
    // A new player's phone with the same account at the store.
    journey.AddStep("second-phone", [begin](const Journey::Words&) {
        fs::remove(Services::Device().DataFolder() + "/device-id");
        begin(true);
    });
    journey.AddStep("show", [&app](const Journey::Words& words) {
        if (words.size() < 2) throw Error("which template?");
        Scene::Current().Load([path = words[1]] { Show(path); });
        app.Pass(0.1);
    });
}

/// The same program with the same words, behind a line of the journey.
void BeginAgain(const std::vector<std::string>& words, const Restart& restart) {
    std::vector<std::string> next{"halvoria"};
    for (std::size_t i = 0; i < words.size(); ++i) {
        if (words[i] == "--fresh" || words[i] == "--notch") continue;
        if (words[i] == "--journey-line" || words[i] == "--time" || words[i] == "--phone") {
            ++i;
            continue;
        }
        next.push_back(words[i]);
    }
    next.insert(next.end(),
                {"--journey-line", std::to_string(restart.Line), "--time", (Clock::UtcNow() + restart.Away).ToText()});
    next.insert(next.end(), {"--phone", fmt::format("{}x{}", restart.App.Phone.X, restart.App.Phone.Y)});
    if (restart.App.HasNotch) next.push_back("--notch");
    if (restart.IsFresh) next.push_back("--fresh");
    std::vector<char*> arguments;
    for (std::string& word : next)
        arguments.push_back(word.data());
    arguments.push_back(nullptr);
    // Connections to the studio would stay open in the next program, and each of them keeps one of the studio's
    // threads.
    close_range(STDERR_FILENO + 1, ~0U, CLOSE_RANGE_CLOEXEC);
    execv("/proc/self/exe", arguments.data());
    throw Error("the program could not begin again");
}

int Play(const std::vector<std::string>& words) {
    std::vector<std::string> others = words;
    const Arguments arguments = Take(others);
    Program program(others);
    program.Options.IsHeadless = arguments.IsHeadless;
    program.Options.TakesPictures = !arguments.Shots.empty();
    program.SetUp();
    const std::string page = arguments.Show.empty() ? GameScene::Ordinary : arguments.Show;
    const auto build = [&] { arguments.Show.empty() ? Show(page) : ShowAndWatch(page); };
    if (!arguments.IsHeadless) return program.Play(build);

    Restart restart;
    {
        App app(program.Options);
        if (!arguments.Time.empty())
            Clock::Hold(Date::Parse(arguments.Time).value_or(Clock::UtcNow()));
        else if (!arguments.Journey.empty())
            BeginOnTuesday(app, program.Studio());
        // A journey has seen the film of the first start, unless it asks for it with the step "film".
        if (!AppPlayerPrefs::HasKey(FilmsSeen)) AppPlayerPrefs::SetInt(FilmsSeen, 1);
        Scene::LoadNow(build);
        app.Pass(0.5);
        Journey journey(app, arguments.Journey, arguments.Shots);
        AddSteps(journey, app, restart, program.Studio());
        AddPlayerJourneySteps(journey, app);
        AddChatJourneySteps(journey, app);
        AddStudioJourneySteps(journey, app, program.Studio());
        AddAdsJourneySteps(journey);
        AddNotificationJourneySteps(journey);
        if (arguments.Journey.empty()) {
            journey.Shoot(fs::path(page).filename());
            if (arguments.Shots.empty())
                fmt::print("Nothing to see: --headless wants --journey FILE or --shots DIR.\n");
        } else if (!journey.Run(std::stoi(arguments.JourneyLine))) {
            return 1;
        }
    }
    if (restart.Line > 0) BeginAgain(words, restart);
    return 0;
}

}  // namespace

int main(int count, char** words) try {
    KeepMemory();
    return Play({words + 1, words + count});
} catch (const std::exception&) {
    fmt::print(stderr, "{}\n", Describe(std::current_exception()));
    return 1;
}
