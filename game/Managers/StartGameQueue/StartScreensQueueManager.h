#pragma once

#include "engine/Core/Task.h"
#include "game/Managers/StartGameQueue/Greetings.h"

#include <set>
#include <string>

class IStartGameProcess;
class WaitForLaunchManager;

/// Shows the screens with which a session starts, one after the other: processes that the last session has left
/// unfinished, popups that were held back during the start, then the greetings. The queue ends early when the player
/// leaves the deck between two screens.
class StartScreensQueueManager : public Referable {
public:
    static constexpr const char* LogChannel = "StartScreensQueueManager";

    /// A negative amount has no limit.
    StartScreensQueueManager(WaitForLaunchManager& deferred, std::span<const Greeting> greetings,
                             int amountStartScreensToShow, std::vector<IStartGameProcess*> startGameProcesses = {});

    /// Once per start of the game. A step that fails is logged and skipped.
    Task<> StartShowingQueue();
    /// Features hold back their own popups until the queue has ended.
    bool IsQueueEnded() const { return _isQueueEnded; }
    /// True also between two greetings, when the hub is on top.
    bool IsGreeting() const { return _isQueueStarted && !_isQueueEnded; }

    /// The queue waits while one of these screens is on top; any other screen ends it.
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
