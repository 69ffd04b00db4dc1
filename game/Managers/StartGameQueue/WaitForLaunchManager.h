#pragma once

#include "engine/Core/Task.h"

/// Holds back popups and flying rewards that are due while the game is still starting, and shows them one at a time
/// before the greetings. After that it shows them at once.
class WaitForLaunchManager : public Referable {
public:
    /// Smaller numbers are shown first.
    static constexpr int WillNotStopQueuePriority = 0;
    static constexpr int CanStopQueuePriority = 1000;

    /// Calls `onComplete` when it is done, with whether the queue may go on. Destroying the callback counts as true.
    /// After the launch queue has ended the callback is empty.
    using ShowFunction = std::function<void(std::function<void(bool)> onComplete)>;

    /// `currencyModifierLink` is the key with which the caller holds a reward back from the counters until it is shown.
    void ShowInstantlyOrInLaunchQueue(ShowFunction showFunction, int priority,
                                      Referable* currencyModifierLink = nullptr);
    /// True when the greetings may follow.
    Task<bool> LaunchQueueAsync();

private:
    struct ShowFunctionData {
        ShowFunction showFunction;
        int priority = 0;
        Ref<Referable> currencyWithdrawalKey;
    };

    ShowFunctionData PopHighestPriority();
    void OnQueueEnded();

    std::vector<ShowFunctionData> _enqueuedItemsList;
    bool _hasInitialQueueEnded = false;
};
