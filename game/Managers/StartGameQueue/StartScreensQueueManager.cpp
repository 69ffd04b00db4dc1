/*
 * Runs the start of a session in a fixed sequence: a wait of two frames, the unfinished processes,
 * the deferred launch queue, then the greetings. AwaitProcess() records the ids of completed
 * processes, and ShowIfNeed() skips the greetings of the same name. Exceptions from these stages
 * are reported and not passed on, so the queue still reaches its end flag.
 */
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"

#include "game/Extensions/ScreenExtensions.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/StartGameQueue/IStartGameProcess.h"
#include "game/Managers/StartGameQueue/WaitForLaunchManager.h"
#include "game/Screens/MainScreen.h"
#include "game/Tabs/CharactersTab/CharactersTab.h"

StartScreensQueueManager::StartScreensQueueManager(WaitForLaunchManager& deferred, std::span<const Greeting> greetings,
                                                   int amountStartScreensToShow,
                                                   std::vector<IStartGameProcess*> startGameProcesses)
    : _deferred(deferred),
      _greetings(greetings),
      _amountStartScreensToShow(amountStartScreensToShow),
      _startGameProcesses(std::move(startGameProcesses)) {}

Task<> StartScreensQueueManager::StartShowingQueue() {
    _isQueueStarted = true;
    // The tasks of the frame that builds the hub run first.
    co_await Tasks::NextFrame();
    co_await Tasks::NextFrame();
    for (IStartGameProcess* process : _startGameProcesses)
        co_await AwaitProcess(*process);
    try {
        // Needed also without greetings, because it holds rewards back from the counters until it has run.
        const bool goesOn = co_await _deferred.LaunchQueueAsync();
        if (goesOn) co_await ShowGreetings();
    } catch (...) {
        ReportEscaped("the greetings failed");
    }
    _isQueueEnded = true;
}

Task<> StartScreensQueueManager::AwaitProcess(IStartGameProcess& process) {
    Completion<> completed;
    // Declared after completed, so it is destroyed before the object that its callback refers to.
    const Referable listener;
    try {
        if (!process.IsNeedToAwait() || _completedProcessIds.contains(process.Id())) co_return;
        // A completion raised within StartProcess() would be missed if the listener were added
        // later.
        process.OnComplete.Add(&listener, [&completed] { completed.Complete(); });
        process.StartProcess();
        co_await completed.GetTask();
        // Reached only on completion, so a process that failed or wasn't needed doesn't suppress
        // its greeting.
        _completedProcessIds.insert(process.Id());
    } catch (...) {
        ReportEscaped("what was left unfinished failed: " + process.Id());
    }
}

Task<> StartScreensQueueManager::ShowGreetings() {
    int shown = 0;
    for (const Greeting& greeting : _greetings) {
        // A negative limit means no limit. Follow-up screens count too but aren't cut off: with a
        // limit of 1, a greeting and one pausing screen make 2, and the next greeting isn't asked.
        if (_amountStartScreensToShow >= 0 && shown >= _amountStartScreensToShow) break;
        BaseScreen* screen = ShowIfNeed(greeting);
        if (!screen) continue;
        for (; screen; screen = FindPausingScreen()) {
            ++shown;
            co_await WaitForClose(*screen);
        }
        // Checked only after something was shown; a greeting that isn't due leads straight to the
        // next.
        if (!IsCharacterChooserTabActive()) break;
    }
}

BaseScreen* StartScreensQueueManager::ShowIfNeed(const Greeting& greeting) const {
    if (_completedProcessIds.contains(greeting.Name)) return nullptr;
    try {
        BaseScreen* screen = greeting.ShowIfNeed();
        // A screen that has already left counts as not shown, so nothing waits for its close.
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
    // A null top screen passes through the cast as null and gives false.
    const auto* hub = dynamic_cast<const MainScreen*>(Game::ScreenManager()->GetTopScreen());
    const auto* people = hub ? dynamic_cast<const CharactersTab*>(hub->CurrentTab()) : nullptr;
    return people && people->SelectedTabId() == CharactersTabId::Swipes;
}
