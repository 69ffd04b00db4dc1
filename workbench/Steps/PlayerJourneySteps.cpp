#include "workbench/Steps/PlayerJourneySteps.h"

#include "engine/App/Journey.h"
#include "engine/Core/Files.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/Quests/QuestsManager.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Dice.h"
#include "services/Services.h"

#include <filesystem>

namespace fs = std::filesystem;

/// Compares a member of a saved record with its text in the save file.
static void CheckSaved(const Journey::Words& words) {
    const auto dot = words.size() == 3 ? words[1].find('.') : std::string::npos;
    if (dot == std::string::npos) throw Error("saved Record.member value");
    if (!Game::Storage()) throw Error("there is no save yet");
    const std::string text = Game::Storage()->ItemText(words[1].substr(0, dot));
    if (text.empty()) throw Error("there is no such record");
    const Json item = ParseJson(text);
    const auto member = item.find(words[1].substr(dot + 1));
    if (member == item.end()) throw Error("the record has no such member");
    const std::string value = member->is_string() ? member->get<std::string>() : member->dump();
    if (value != Journey::Unquoted(words[2])) throw Error("it is " + value);
}

/// Checks that no save is left and no file contains the text. This includes the studio's data, which is in the same
/// folder.
static void CheckForgotten(const Journey::Words& words) {
    if (words.size() != 2) throw Error("forgotten \"a name\"");
    const std::string text = Journey::Unquoted(words[1]);
    for (const auto& entry : fs::recursive_directory_iterator(Services::Device().DataFolder())) {
        if (!entry.is_regular_file()) continue;
        const fs::path stem = entry.path().stem();
        const bool isSave = stem == "data" || stem == "local" || stem == "metadata" || stem == "preferences";
        if (isSave || Files::Read(entry.path()).value_or("").find(text) != std::string::npos)
            throw Error("there is still " + entry.path().string());
    }
}

/// Closes all greetings, which depend on the hour, until no other screen covers the hub for a second. The welcome gift
/// ends by itself. Returns true, and leaves the popup open, when the wanted one appears.
bool DismissGreetings(App& app, std::string_view wanted) {
    for (double waited = 0; waited < 60; waited += 0.25) {
        app.Pass(0.25);
        const auto queue = Game::StartScreensQueueManager();
        BaseScreen* top = queue ? Game::ScreenManager()->GetTopScreen() : nullptr;
        const std::string_view name = top ? top->GetClass().Name : "";
        if (top && name == wanted) return true;
        if (name == "MainScreen" && queue->IsQueueEnded()) {
            app.Pass(1.1);
            if (Game::ScreenManager()->GetTopScreen() == top) return false;
            continue;
        }
        if (top && name != "MainScreen" && name != "InitialScreen" && name != "WelcomeBonusScreen") top->CloseScreen();
    }
    throw Error("the hub didn't come");
}

/// Replaces all random numbers by this one, from 0 for the smallest to 1 for the largest.
static void FixLuck(const Journey::Words& words) {
    if (words.size() != 2) throw Error("luck 0.5");
    static std::optional<Dice::Loaded> dice;
    const double luck = std::clamp(FieldHelp::ReadNumber(words[1]), 0., 1.);
    dice.emplace([luck](int count) { return static_cast<int>(std::lround(luck * (count - 1))); });
}

/// Sets the language without the profile's page.
static void ChooseLanguage(const Journey::Words& words) {
    if (words.size() != 2) throw Error("language ru");
    Game::LocalizationManager()->SetLanguage(words[1]);
}

/// Opens a screen directly.
static void OpenPage(const Journey::Words& words) {
    const ClassInfo* page = words.size() == 2 ? ClassInfo::Find(words[1]) : nullptr;
    if (!page || !Game::ScreenManager()) throw Error("open SlotMachineScreen");
    Game::ScreenManager()->CreateScreen(*page);
}

/// Adds an amount of a currency.
static void GiveGift(const Journey::Words& words) {
    CurrencyType currency{};
    if (words.size() != 3 || !FindByName(words[1], currency)) throw Error("gift PhotoTickets 20");
    Game::CurrenciesManager()->AddCurrency(currency, std::stoi(words[2]), "");
    Game::CountersManager()->UpdateDisplayValue(currency);
}

/// Raises the event of a completed daily quest so many times.
static void CompleteQuests(const Journey::Words& words) {
    if (words.size() != 2) throw Error("quests 3");
    for (int left = std::stoi(words[1]); left > 0; --left)
        Game::QuestsManager()->NotifyOnDailyCompleted();
}

/// Sets the result of a social network's sign-in page: "ok", "cancel", "no user id" or "token error".
static void AnswerSignIn(const Journey::Words& words) {
    if (words.size() != 3) throw Error("sign-in google \"cancel\"");
    const Json account{{"answer", Journey::Unquoted(words[2])}};
    Files::Write(Services::Device().DataFolder() + "/" + words[1] + ".json", account.dump());
}

void AddPlayerJourneySteps(Journey& journey, App& app) {
    journey.AddStep("saved", CheckSaved);
    journey.AddStep("forgotten", CheckForgotten);
    journey.AddStep("dismiss", [&app](const Journey::Words&) { DismissGreetings(app); });
    journey.AddStep("luck", FixLuck);
    journey.AddStep("language", ChooseLanguage);
    journey.AddStep("open", OpenPage);
    journey.AddStep("gift", GiveGift);
    journey.AddStep("quests", CompleteQuests);
    journey.AddStep("sign-in", AnswerSignIn);
}
