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

/// The options that only the workbench has.
struct Arguments {
    bool IsHeadless = false;
    std::string Journey;
    std::string JourneyLine = "1";
    std::string Time;
    std::string Shots;
    std::string Show;
};

/// Removes the workbench's options from the command line and returns them.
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
    // A journey needs no window.
    if (!arguments.Journey.empty()) arguments.IsHeadless = true;
    return arguments;
}

fs::file_time_type LastChange() {
    fs::file_time_type last = fs::file_time_type::min();  // this clock's zero is in the future
    std::error_code error;
    for (const std::string& folder : Resources::Folders())
        for (const auto& entry : fs::recursive_directory_iterator(folder, error))
            if (entry.path().extension() == ".xml") last = std::max(last, entry.last_write_time(error));
    return last;
}

/// Waits for the game's start, because a screen may need its managers.
Task<> OpenScreen(std::string path) {
    co_await Game::LoadIfNeed();
    Game::ScreenManager()->CreateScreen(path, "");
}

/// Opens a screen in the game's scene, and any other template on an empty canvas.
void Show(const std::string& path) {
    static constexpr std::string_view screens = "Prefabs/Screens/";
    if (GameScene::IsScene(path)) {
        GameScene::Template = path;
        Game::BuildScene();
    } else if (path.starts_with(screens)) {
        // Build the scene without the loading screen, which would open the game's first page.
        Template::Create(GameScene::Ordinary, nullptr);
        OpenScreen(path.substr(screens.size())).Forget();
    } else {
        Template::Create(path, &Object::Create("Canvas", nullptr).Add<Canvas>().GetObject());
    }
}

/// Reloads the template when a packaged one has changed. This checks all files twice a second, so it is only used for
/// `--show`.
void ShowAndWatch(const std::string& path) {
    Show(path);
    Canvas::Main()->CallEvery(0.5, 0.5, [path, changed = LastChange()] {
        if (LastChange() == changed) return;
        Template::ForgetAll();
        Program::ReadStyle();
        Scene::Current().Load([path] { ShowAndWatch(path); });
    });
}

/// How the program starts again for a journey, which then continues at the next line.
struct Restart {
    int Line = 0;
    bool IsFresh = false;
    AppOptions App;
    TimeSpan Away;
};

constexpr const char* FilmsSeen = StartGameVideoController::StartGameVideoPlayedCountKey;

/// Steps that restart the program or show a template.
void AddSteps(Journey& journey, App& app, Restart& restart, const std::string& studio) {
    journey.AddStep("film", [](const Journey::Words&) { AppPlayerPrefs::SetInt(FilmsSeen, 0); });
    const auto begin = [&](bool isFresh) {
        restart = {journey.Line() + 1, isFresh, app.Options()};
        app.Quit();
    };
    journey.AddStep("restart", [begin](const Journey::Words&) { begin(false); });
    journey.AddStep("start", [begin](const Journey::Words& words) { begin(words.size() > 1 && words[1] == "fresh"); });
    // Restarts until the popup greets.
    journey.AddStep("greeted", [&, begin](const Journey::Words& words) {
        if (words.size() != 2) throw Error("greeted by which popup?");
        if (DismissGreetings(app, words[1])) return;
        begin(false);
        --restart.Line;
    });
    // The game is closed until the event.
    journey.AddStep("event", [&, begin](const Journey::Words& words) {
        const double seconds = SecondsUntilEvent(app, studio, words);
        journey.OnPass(seconds);
        begin(false);
        restart.Away = TimeSpan::Seconds(seconds);
    });
    // Starts as a new player on another phone with the same store account.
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

/// Replaces the process by a new one with the same options, which continues the journey at the stored line.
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
    // Close the connections to the studio: the new process would keep them open, and each uses one of the studio's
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
        // Journeys skip the video of the first start, unless the step "film" asks for it.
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
