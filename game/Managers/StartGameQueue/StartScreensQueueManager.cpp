#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"

#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/StartGameQueue/IStartGameProcess.h"
#include "game/Managers/StartGameQueue/WaitForLaunchManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Screens/MainScreen.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/Tabs/CharactersTab/CharactersTab.h"
#include "game/Utils/TaskUtil.h"

#include <algorithm>
#include <fmt/format.h>

static constexpr const char* OfferDayKey = "OfferGreetingDay";
static constexpr const char* OfferNameKey = "OfferGreetingName";
static constexpr const char* NewsDayKey = "GreetingNewsDay";
static constexpr const char* NewsKey = "GreetingNews";

StartScreensQueueManager::StartScreensQueueManager(WaitForLaunchManager& deferred, std::span<const Greeting> greetings,
                                                   int amountStartScreensToShow,
                                                   std::vector<IStartGameProcess*> startGameProcesses)
    : _deferred(deferred),
      _greetings(greetings),
      _amountStartScreensToShow(amountStartScreensToShow),
      _startGameProcesses(std::move(startGameProcesses)) {}

Task<> StartScreensQueueManager::StartShowingQueue() {
    _isQueueStarted = true;
    // Not in the frame that builds the hub, whose tasks are still to come.
    co_await Tasks::NextFrame();
    co_await Tasks::NextFrame();
    for (IStartGameProcess* process : _startGameProcesses)
        co_await AwaitProcess(*process);
    try {
        // Also without any greeting: it keeps rewards out of the counters until it has run.
        const bool goesOn = co_await _deferred.LaunchQueueAsync();
        if (goesOn) co_await ShowGreetings();
    } catch (...) {
        ReportEscaped("the greetings failed");
    }
    _isQueueEnded = true;
}

Task<> StartScreensQueueManager::AwaitProcess(IStartGameProcess& process) {
    Completion<> completed;
    const Referable listener;
    try {
        if (!process.IsNeedToAwait() || _completedProcessIds.contains(process.Id())) co_return;
        process.OnComplete.Add(&listener, [&completed] { completed.Complete(); });
        process.StartProcess();
        co_await completed.GetTask();
        _completedProcessIds.insert(process.Id());
    } catch (...) {
        ReportEscaped("what was left unfinished failed: " + process.Id());
    }
}

bool StartScreensQueueManager::MayOffer(std::string_view name) {
    return AppPlayerPrefs::GetDate(OfferDayKey) != Game::TimeManager()->Now().Midnight() ||
           AppPlayerPrefs::GetString(OfferNameKey) == name;
}

void StartScreensQueueManager::RememberOffer(std::string_view name) {
    AppPlayerPrefs::SetDate(OfferDayKey, Game::TimeManager()->Now().Midnight());
    AppPlayerPrefs::SetString(OfferNameKey, std::string(name));
}

/// The names of what has been told today, each between two bars.
static std::string NewsOfToday() {
    const bool isToday = AppPlayerPrefs::GetDate(NewsDayKey) == Game::TimeManager()->Now().Midnight();
    return isToday ? AppPlayerPrefs::GetString(NewsKey) : "|";
}

/// 0 for what is news today; otherwise the later, the more recently it was told.
static std::size_t WhenTold(const Greeting& greeting) {
    return NewsOfToday().find(fmt::format("|{}|", greeting.Name)) + 1;
}

static void Remember(const Greeting& greeting) {
    std::string news = NewsOfToday();
    if (const std::size_t told = WhenTold(greeting)) news.erase(told, greeting.Name.size() + 1);
    AppPlayerPrefs::SetString(NewsKey, fmt::format("{}{}|", news, greeting.Name));
    AppPlayerPrefs::SetDate(NewsDayKey, Game::TimeManager()->Now().Midnight());
}

bool StartScreensQueueManager::IsFirstHour() {
    const TimeSpan since = Game::Player()->GetTimeSinceInstall();
    return since >= TimeSpan() && since < TimeSpan::Hours(1);
}

Task<> StartScreensQueueManager::ShowGreetings() {
    bool areNewsTold = IsFirstHour();
    // Gifts come first. What has been told today comes again only when there is nothing else to tell, and in turn.
    std::vector<Greeting> row(_greetings.begin(), _greetings.end());
    std::ranges::stable_sort(row, {}, [](const Greeting& greeting) {
        return greeting.Kind == GreetingKind::Due ? 0 : 1 + WhenTold(greeting);
    });
    for (const Greeting& greeting : row) {
        if (_amountStartScreensToShow >= 0 && _shown >= _amountStartScreensToShow) break;
        const bool isOffer = greeting.Kind == GreetingKind::Offer;
        const bool isNews = greeting.Kind != GreetingKind::Due && !(greeting.CantWait && greeting.CantWait());
        if ((isNews && areNewsTold) || (isOffer && !MayOffer(greeting.Name))) continue;
        BaseScreen* screen = ShowIfNeed(greeting);
        if (!screen) continue;
        areNewsTold |= isNews;
        if (isOffer) RememberOffer(greeting.Name);
        if (isNews) Remember(greeting);
        for (; screen; screen = FindPausingScreen()) {
            ++_shown;
            // Looks, rather than listens: a screen that is destroyed says nothing.
            co_await TaskUtil::WaitUntil(
                *this, [screen = Ref(screen)] { return !screen || !Game::ScreenManager()->HasScreen(*screen); });
        }
        if (!IsCharacterChooserTabActive()) break;
    }
}

BaseScreen* StartScreensQueueManager::ShowIfNeed(const Greeting& greeting) const {
    if (_completedProcessIds.contains(greeting.Name)) return nullptr;
    try {
        BaseScreen* screen = greeting.ShowIfNeed();
        return screen && !screen->HasLeft() ? screen : nullptr;
    } catch (...) {
        ReportEscaped("a greeting failed: " + std::string(greeting.Name));
        return nullptr;
    }
}

BaseScreen* StartScreensQueueManager::FindPausingScreen() const {
    BaseScreen* top = Game::ScreenManager()->GetTopScreen();
    return top && ScreenIdsPauseWhitelist.contains(top->Id()) ? top : nullptr;
}

bool StartScreensQueueManager::IsCharacterChooserTabActive() {
    const auto* hub = dynamic_cast<const MainScreen*>(Game::ScreenManager()->GetTopScreen());
    const auto* people = hub ? dynamic_cast<const CharactersTab*>(hub->CurrentTab()) : nullptr;
    return people && people->SelectedTabId() == CharactersTabId::Swipes;
}
