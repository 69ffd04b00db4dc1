#pragma once

#include "engine/Core/Task.h"
#include "game/Managers/StartGameQueue/Greetings.h"

#include <set>
#include <string>

class IStartGameProcess;
class WaitForLaunchManager;

/// Greets the player at the start of a session, with one screen after the other: first what was left unfinished, then
/// what came up during the start, then the greetings. It ends early when the player leaves the deck between two
/// screens.
class StartScreensQueueManager : public Referable {
public:
    static constexpr const char* LogChannel = "StartScreensQueueManager";

    /// No more screens than the amount are shown; a negative one has no limit.
    StartScreensQueueManager(WaitForLaunchManager& deferred, std::span<const Greeting> greetings,
                             int amountStartScreensToShow, std::vector<IStartGameProcess*> startGameProcesses = {});

    /// Once per start of the game. What fails in it is reported and passed over.
    Task<> StartShowingQueue();
    /// Others keep their own popups back until then.
    bool IsQueueEnded() const { return _isQueueEnded; }
    /// Also in the moment between two screens, when the hub is on top.
    bool IsGreeting() const { return _isQueueStarted && !_isQueueEnded; }

    /// Such a screen on top is waited for; every other one ends the queue.
    const std::set<std::string> ScreenIdsPauseWhitelist{"BoosterInfoPopup"};

private:
    Task<> AwaitProcess(IStartGameProcess& process);
    Task<> ShowGreetings();
    BaseScreen* ShowIfNeed(const Greeting& greeting) const;
    BaseScreen* FindPausingScreen() const;
    static bool IsCharacterChooserTabActive();

    WaitForLaunchManager& _deferred;
    std::span<const Greeting> _greetings;
    int _amountStartScreensToShow;
    std::vector<IStartGameProcess*> _startGameProcesses;
    std::set<std::string, std::less<>> _completedProcessIds;
    bool _isQueueStarted = false;
    bool _isQueueEnded = false;
};
