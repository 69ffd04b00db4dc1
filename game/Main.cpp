#include "engine/App/App.h"
#include "engine/App/Journey.h"
#include "engine/Assets/Resources.h"
#include "engine/Assets/Sprites.h"
#include "engine/Core/Clock.h"
#include "engine/Core/Files.h"
#include "engine/Core/Memory.h"
#include "engine/Draw/Text.h"
#include "engine/Scene/Scene.h"
#include "engine/Scene/Style.h"
#include "engine/Scene/Template.h"
#include "engine/Sound/Mixer.h"
#include "engine/Ui/Canvas.h"
#include "game/Ads/AdsJourneySteps.h"
#include "game/Ads/AdsStartup.h"
#include "game/Chat/ChatConversation.h"
#include "game/Chat/ChatScreen.h"
#include "game/Chat/ContentLoading/ChatContentLoader.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/KVOD/NotificationJourneySteps.h"
#include "game/KVOD/UseStudio.h"
#include "game/Managers/ChatsManager.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/StartScreensQueueManager.h"
#include "game/Managers/SwipesManager.h"
#include "game/Network/Http.h"
#include "game/Screens/Initial/InitialScreen.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/Storage/Storage.h"
#include "game/UIElements/VideoPlayer/StartGameVideoController.h"
#include "game/Utils/Dice.h"
#include "game/Utils/GameEmojiToUnicode.h"
#include "services/LocalNotifications.h"
#include "services/Services.h"

#include <filesystem>
#include <fmt/format.h>
#include <thread>
#include <unistd.h>

namespace fs = std::filesystem;

static constexpr const char* AppVersion = "1.0.0";
static constexpr const char* GameScene = "Prefabs/GameScene";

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
    if (path == GameScene) {
        Game::BuildScene();
    } else if (path.starts_with(screens)) {
        // Without the loading screen, which would put the game's first page in its place.
        Template::Create(GameScene, nullptr);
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
};

/// Turns a switch of the studio that was started for this journey.
void SwitchStudio(App& app, const std::string& studio, const std::string& what, const std::string& body = "") {
    if (studio.empty()) throw Error("there is no studio");
    const Task<HttpResponse> answer =
        Http::Send({.Url = studio + "/studio/" + what, .Form = {{"", body, "text/plain", ""}}});
    app.Pass(0.01);
    // On a busy machine the app's own patience ends too soon.
    for (int i = 0; i < 3000 && !answer.IsDone(); ++i) {
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
        app.Pass(0.01);
    }
    if (!answer.IsDone()) throw Error("the studio doesn't answer");
    if (HttpResponse heard = answer.Get(); !heard.IsSuccess()) throw Error("the studio refuses: " + heard.Body);
}

void AddStudioSteps(Journey& journey, App& app, const std::string& studio) {
    journey.AddStep("studio", [&app, studio](const Journey::Words& words) {
        if (words.size() == 4 && words[1] == "fail") {
            SwitchStudio(app, studio, "fail?at=" + words[2] + "&code=" + words[3]);
        } else if (words.size() == 3 && words[1] == "conflict") {
            SwitchStudio(app, studio, words[1], Files::Read(words[2]).value_or("there is no such save"));
        } else if (words.size() == 2) {
            SwitchStudio(app, studio, words[1]);
        } else {
            throw Error("studio up, down, slow, forget, conflict SAVE.json, or fail METHOD CODE");
        }
    });
    journey.AddStep("store", [&app, studio](const Journey::Words& words) {
        if (words.size() < 2) throw Error("store paid, fail CODE DOMAIN, off, on, hide SKU, end SKU, or forget");
        const auto word = [&](std::size_t index) { return index < words.size() ? words[index] : ""; };
        SwitchStudio(app, studio, fmt::format("store?do={}&what={}&domain={}", word(1), word(2), word(3)));
    });
    journey.OnPass.Add(&app, [&app, studio](double seconds) {
        if (!studio.empty()) SwitchStudio(app, studio, fmt::format("pass?seconds={}", seconds));
    });
}

/// A member of a saved record, as a person would read it in the save file.
void CheckSaved(const Journey::Words& words) {
    const auto dot = words.size() == 3 ? words[1].find('.') : std::string::npos;
    if (dot == std::string::npos) throw Error("saved Record.member value");
    if (!Game::Storage()) throw Error("there is no save yet");
    const std::string text = Game::Storage()->ItemText(words[1].substr(0, dot));
    if (text.empty()) throw Error("there is no such record");
    const Json item = ParseJson(text);
    const auto member = item.find(words[1].substr(dot + 1));
    if (member == item.end()) throw Error("the record has no such member");
    const std::string value = member->is_string() ? member->get<std::string>() : member->dump();
    if (value != words[2].substr(words[2].starts_with('"'))) throw Error("it is " + value);
}

/// Waves away whatever greets the player at the start, which depends on the hour, until the hub stands alone. The
/// welcome gift is left to end by itself.
void DismissGreetings(App& app) {
    for (double waited = 0; waited < 60; waited += 0.25) {
        app.Pass(0.25);
        const auto queue = Game::StartScreensQueueManager();
        BaseScreen* top = queue ? Game::ScreenManager()->GetTopScreen() : nullptr;
        const std::string_view name = top ? top->GetClass().Name : "";
        if (name == "MainScreen" && queue->IsQueueEnded()) return app.Pass(0.6);
        if (top && name != "MainScreen" && name != "InitialScreen" && name != "WelcomeBonusScreen") top->CloseScreen();
    }
    throw Error("the hub didn't come");
}

/// From now on, chance always falls so: 0 is the least that can come, 1 the most.
void FixLuck(const Journey::Words& words) {
    if (words.size() != 2) throw Error("luck 0.5");
    static std::optional<Dice::Loaded> dice;
    const double luck = std::clamp(FieldHelp::ReadNumber(words[1]), 0., 1.);
    dice.emplace([luck](int count) { return static_cast<int>(std::lround(luck * (count - 1))); });
}

/// A shortcut past the deck: the player has matched somebody, if that is news, and opens the chat.
void OpenChat(App& app, const Journey::Words& words) {
    CharacterInfo* character = words.size() == 2 ? ChatsManager::GetInfoById(words[1]) : nullptr;
    if (!character) throw Error("chat ID, of somebody in the catalogue");
    if (!Game::ChatsManager()->HasCharacterState(*character)) Game::SwipesManager()->CompleteMatch(*character);
    const auto content = Game::ChatContentLoader()->LoadContent(*character, 1, Game::GetCancellationToken());
    for (int i = 0; i < 600 && !content.IsDone(); ++i)
        app.Pass(0.05);
    ChatScreen::Open(*character, content.Get().value().Bundles);
}

/// All that the chat holds, an entry a message.
std::vector<std::string> DescribeMessages(const ChatConversation& conversation) {
    std::vector<std::string> all;
    for (const ChatMessage& message : conversation.History().ChatHistory()) {
        all.push_back(fmt::format("{} {} {}", static_cast<int>(message.Type), message.WasWaitedFor, message.Text));
        for (const MessageMetadata::Tag& tag : message.Metadata.Tags())
            all.back() += fmt::format(" #{}={}", tag.Name, tag.Argument.value_or(""));
    }
    return all;
}

/// Prints in one line what the player has and reads now, for whoever watches from outside (`tools/kills`).
void Witness(const Journey::Words&) {
    Json seen{{"time", Clock::UtcNow().ToText()}};
    if (Game::Storage()) seen["save"] = Game::Storage()->GetFullState();
    if (const BaseScreen* top = Game::ScreenManager() ? Game::ScreenManager()->GetTopScreen() : nullptr) {
        seen["top"] = std::string(top->GetClass().Name);
        const auto* chat = Game::ScreenManager()->FindScreen<ChatScreen>();
        if (chat && chat->Conversation()) seen["messages"] = DescribeMessages(*chat->Conversation());
    }
    fmt::print("witness {}\n", seen.dump());
    std::fflush(stdout);
}

/// `messages note` writes down all that the open chat holds; `messages same` wants to find it so, also after a restart.
void CheckMessages(const Journey::Words& words) {
    const auto* chat = Game::ScreenManager()->FindScreen<ChatScreen>();
    if (words.size() != 2 || !chat || !chat->Conversation()) throw Error("messages note|same, in an open chat");
    const std::string all = fmt::format("\n{}", fmt::join(DescribeMessages(*chat->Conversation()), "\n"));
    const std::string file = Services::Device().DataFolder() + "/noted-messages";
    if (words[1] == "note") return Files::Write(file, all);
    if (Files::Read(file) != all) throw Error("they aren't those of " + file + ", but:" + all);
}

/// A shortcut past the profile.
void ChooseLanguage(const Journey::Words& words) {
    if (words.size() != 2) throw Error("language ru");
    Game::LocalizationManager()->SetLanguage(words[1]);
}

/// What the player would have won or bought somewhere else.
void GiveGift(const Journey::Words& words) {
    CurrencyType currency{};
    if (words.size() != 3 || !FindByName(words[1], currency)) throw Error("gift PhotoTickets 20");
    Game::CurrenciesManager()->AddCurrency(currency, std::stoi(words[2]), "");
    Game::CountersManager()->UpdateDisplayValue(currency);
}

/// Another shortcut: `match ID` has liked somebody and said nothing yet. With a further word the chat has begun, and
/// stands as that says: online (with an unread text, if one follows), away, paid, offline, news or complete.
void Match(const Journey::Words& words) {
    CharacterInfo* character = words.size() > 1 ? ChatsManager::GetInfoById(words[1]) : nullptr;
    if (!character) throw Error("match ID [state], of somebody in the catalogue");
    if (words.size() == 2) return Game::SwipesManager()->LikeCharacter(*character, "deck");

    static const std::map<std::string, ChatState> states{
        {"online", ChatState::Online},   {"away", ChatState::Inactive}, {"paid", ChatState::Inactive},
        {"offline", ChatState::Offline}, {"news", ChatState::Inactive}, {"complete", ChatState::Completed}};
    const std::string& state = words[2];
    if (!states.contains(state)) throw Error("no chat can be " + state);
    ChatsManager& chats = *Game::ChatsManager();
    Game::SwipesManager()->CompleteMatch(*character);
    if (words.size() > 3)
        chats.SetNewLastMessage(*character, words[3].substr(words[3].starts_with('"')), state != "online");
    if (state == "complete") chats.ClaimStoryCompletedReward(*character);
    chats.SetRefreshRequired(*character, state == "news");
    chats.SetNextSessionPaidFlag(*character, state == "paid", false);
    chats.SetNewChatStatus(*character, states.at(state), true);
}

/// How the page of a social network ends from now on: "ok", "cancel", "no user id" or "token error".
void AnswerSignIn(const Journey::Words& words) {
    if (words.size() != 3) throw Error("sign-in google \"cancel\"");
    const Json account{{"answer", words[2].substr(words[2].starts_with('"'))}};
    Files::Write(Services::Device().DataFolder() + "/" + words[1] + ".json", account.dump());
}

/// No save is left, and no file holds the text. The studio of a journey keeps its data in the same folder.
void CheckForgotten(const Journey::Words& words) {
    if (words.size() != 2) throw Error("forgotten \"a name\"");
    const std::string text = words[1].substr(words[1].starts_with('"'));
    for (const auto& entry : fs::recursive_directory_iterator(Services::Device().DataFolder())) {
        if (!entry.is_regular_file()) continue;
        const fs::path stem = entry.path().stem();
        const bool isSave = stem == "data" || stem == "local" || stem == "metadata" || stem == "preferences";
        if (isSave || Files::Read(entry.path()).value_or("").find(text) != std::string::npos)
            throw Error("there is still " + entry.path().string());
    }
}

constexpr const char* FilmsSeen = StartGameVideoController::StartGameVideoPlayedCountKey;

void AddSteps(Journey& journey, App& app, Restart& restart) {
    journey.AddStep("saved", CheckSaved);
    journey.AddStep("dismiss", [&app](const Journey::Words&) { DismissGreetings(app); });
    journey.AddStep("film", [](const Journey::Words&) { AppPlayerPrefs::SetInt(FilmsSeen, 0); });
    journey.AddStep("sign-in", AnswerSignIn);
    journey.AddStep("forgotten", CheckForgotten);
    journey.AddStep("luck", FixLuck);
    journey.AddStep("gift", GiveGift);
    journey.AddStep("match", Match);
    journey.AddStep("messages", CheckMessages);
    journey.AddStep("witness", Witness);
    journey.AddStep("language", ChooseLanguage);
    const auto begin = [&](bool isFresh) {
        restart = {journey.Line() + 1, isFresh, app.Options()};
        app.Quit();
    };
    journey.AddStep("restart", [begin](const Journey::Words&) { begin(false); });
    journey.AddStep("start", [begin](const Journey::Words& words) { begin(words.size() > 1 && words[1] == "fresh"); });
    // A new player's phone with the same account at the store.
    journey.AddStep("second-phone", [begin](const Journey::Words&) {
        fs::remove(Services::Device().DataFolder() + "/device-id");
        begin(true);
    });
    journey.AddStep("chat", [&app](const Journey::Words& words) { OpenChat(app, words); });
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
    next.insert(next.end(), {"--journey-line", std::to_string(restart.Line), "--time", Clock::UtcNow().ToText()});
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
        const std::string page = arguments.Show.empty() ? GameScene : arguments.Show;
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
        AddSteps(journey, app, restart);
        AddStudioSteps(journey, app, arguments.Studio);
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
