#include "engine/App/App.h"
#include "engine/App/Journey.h"
#include "engine/Assets/Resources.h"
#include "engine/Assets/Sprites.h"
#include "engine/Core/Clock.h"
#include "engine/Core/Memory.h"
#include "engine/Draw/Text.h"
#include "engine/Scene/Scene.h"
#include "engine/Scene/Style.h"
#include "engine/Scene/Template.h"
#include "engine/Sound/Mixer.h"
#include "engine/Ui/Canvas.h"
#include "game/Ads/AdsJourneySteps.h"
#include "game/Ads/AdsStartup.h"
#include "game/Chat/ChatJourneySteps.h"
#include "game/Game.h"
#include "game/GameScene.h"
#include "game/KVOD/NotificationJourneySteps.h"
#include "game/KVOD/UseStudio.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Network/StudioJourneySteps.h"
#include "game/Player/PlayerJourneySteps.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/UIElements/VideoPlayer/StartGameVideoController.h"
#include "game/Utils/GameEmojiToUnicode.h"
#include "services/LocalNotifications.h"
#include "services/Services.h"

#include <filesystem>
#include <fmt/format.h>
#include <unistd.h>

namespace fs = std::filesystem;

static constexpr const char* AppVersion = "1.0.0";

namespace {

struct Arguments {
    AppOptions App{.Title = "Halvoria"};
    std::vector<std::string> Resources;
    std::string Data;
    std::string Journey;
    int JourneyLine = 1;
    std::string Time;
    std::string Shots;
    std::string Show;
    std::string Studio;
    bool IsFresh = false;
};

std::string DefaultData() {
    const char* folder = std::getenv("XDG_DATA_HOME");
    const char* home = std::getenv("HOME");
    return (folder && *folder ? std::string(folder) : std::string(home ? home : ".") + "/.local/share") + "/halvoria";
}

Arguments Read(int count, char** words) {
    Arguments arguments;
    arguments.Data = DefaultData();
    for (int i = 1; i < count; ++i) {
        const std::string_view word = words[i];
        const auto next = [&]() -> std::string {
            if (i + 1 >= count) throw Error(fmt::format("{} needs a word behind it", word));
            return words[++i];
        };
        if (word == "--fresh") {
            arguments.IsFresh = true;
        } else if (word == "--notch") {
            arguments.App.HasNotch = true;
        } else if (word == "--headless") {
            arguments.App.IsHeadless = true;
        } else if (word == "--phone") {
            arguments.App.Phone = Journey::ReadPhone(next());
        } else if (word == "--resources") {
            arguments.Resources.push_back(next());
        } else if (word == "--data") {
            arguments.Data = next();
        } else if (word == "--journey") {
            arguments.Journey = next();
        } else if (word == "--journey-line") {
            arguments.JourneyLine = std::stoi(next());
        } else if (word == "--time") {
            arguments.Time = next();
        } else if (word == "--shots") {
            arguments.Shots = next();
        } else if (word == "--show") {
            arguments.Show = next();
        } else if (word == "--studio") {
            arguments.Studio = next();
        } else {
            throw Error(
                fmt::format("{} is unknown: ./play [--fresh] [--phone 1080x2400] [--notch] [--headless] [--data DIR] "
                            "[--journey FILE] [--shots DIR] [--show PATH] [--studio URL]",
                            word));
        }
    }
    return arguments;
}

void ReadStyle() {
    const std::string xml = Resources::ReadText("Style");
    Style::Read(xml, "Style.xml");
    Style::CheckElements(xml, "Style.xml");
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
        ReadStyle();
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
    std::vector<std::string> next;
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
    execv("/proc/self/exe", arguments.data());
    throw Error("the program could not begin again");
}

int Play(const Arguments& arguments, const std::vector<std::string>& words) {
    for (const std::string& folder : arguments.Resources)
        Resources::AddFolder(folder);
    if (arguments.IsFresh) fs::remove_all(arguments.Data + "/save");
    fs::create_directories(arguments.Data);
    AdsStartup::LendWindow();
    LocalNotifications::UsesDesktop = !arguments.App.IsHeadless;
    Services::UseLocal(arguments.Data, AppVersion);
    if (!arguments.Studio.empty()) UseStudio(arguments.Studio, arguments.Data);
    ReadStyle();
    GameEmojiToUnicode::ShowInTexts();

    Restart restart;
    int result = 0;
    {
        AppOptions options = arguments.App;
        options.TakesPictures = !arguments.Shots.empty();
        options.Surround = Style::FindGradient("NightPage");
        App app(options);
        const std::string page = arguments.Show.empty() ? GameScene::Ordinary : arguments.Show;
        const auto build = [&] { arguments.Show.empty() ? Show(page) : ShowAndWatch(page); };
        if (!app.IsHeadless()) {
            Mixer::Open();
            return app.Run(build);
        }

        if (!arguments.Time.empty()) Clock::Hold(Date::Parse(arguments.Time).value_or(Clock::UtcNow()));
        // A journey has seen the film of the first start, unless it asks for it with the step "film".
        if (!AppPlayerPrefs::HasKey(FilmsSeen)) AppPlayerPrefs::SetInt(FilmsSeen, 1);
        Scene::LoadNow(build);
        app.Pass(0.5);
        Journey journey(app, arguments.Journey, arguments.Shots);
        AddSteps(journey, app, restart, arguments.Studio);
        AddPlayerJourneySteps(journey, app);
        AddChatJourneySteps(journey, app);
        AddStudioJourneySteps(journey, app, arguments.Studio);
        AddAdsJourneySteps(journey);
        AddNotificationJourneySteps(journey);
        if (arguments.Journey.empty()) {
            journey.Shoot(fs::path(page).filename());
            if (arguments.Shots.empty())
                fmt::print("Nothing to see: --headless wants --journey FILE or --shots DIR.\n");
        } else {
            result = journey.Run(arguments.JourneyLine) ? 0 : 1;
        }
    }
    if (result == 0 && restart.Line > 0) BeginAgain(words, restart);
    return result;
}

}  // namespace

int main(int count, char** words) {
    KeepMemory();
    try {
        return Play(Read(count, words), {words, words + count});
    } catch (const std::exception&) {
        fmt::print(stderr, "{}\n", Describe(std::current_exception()));
        return 1;
    }
}
