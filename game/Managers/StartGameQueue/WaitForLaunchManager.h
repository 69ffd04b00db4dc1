#pragma once

#include "engine/Core/Task.h"

/// Holds the popups and flying rewards that come up while the game is still starting, and shows them one at a time
/// before the greetings. From then on it shows at once.
class WaitForLaunchManager : public Referable {
public:
    /// The smaller number runs earlier.
    static constexpr int WillNotStopQueuePriority = 0;
    static constexpr int CanStopQueuePriority = 1000;

    /// Says, when it is done, whether the queue may go on; to let go of the callback says yes, too. Outside of the
    /// queue the callback is empty.
    using ShowFunction = std::function<void(std::function<void(bool)> onComplete)>;

    /// The link is the one under which the caller keeps a reward out of the counters; that ends when its turn comes.
    void ShowInstantlyOrInLaunchQueue(ShowFunction showFunction, int priority,
                                      Referable* currencyModifierLink = nullptr);
    /// Whether the greetings may follow.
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
