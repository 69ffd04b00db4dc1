/*
 * Keeps popup functions in a list until the launch queue runs, then shows them by priority and
 * waits for each answer before taking the next. An answer of false ends the loop early; the items
 * left over are not shown, but their held-back currency displays are released. From then on a new
 * popup skips the list and is called directly.
 */
#include "game/Managers/StartGameQueue/WaitForLaunchManager.h"

#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>

static void ReleaseDisplays(const Referable* link, bool updateDisplayValue) {
    if (link) Game::CountersManager()->ResetModifiedDisplayValues(*link, updateDisplayValue);
}

/// Completes with the function's answer, or with true when its callback is destroyed.
static Task<bool> Ask(WaitForLaunchManager::ShowFunction show) {
    // A popup may drop its callback without calling it. The destructor then completes the task,
    // which would otherwise leave the queue waiting forever.
    struct Answer : Completion<bool> {
        ~Answer() { Complete(true); }
    };
    const auto answer = std::make_shared<Answer>();
    if (show) show([answer](bool goesOn) { answer->Complete(goesOn); });
    return answer->GetTask();
}

void WaitForLaunchManager::ShowInstantlyOrInLaunchQueue(ShowFunction showFunction, int priority,
                                                        Referable* currencyModifierLink) {
    if (!_hasInitialQueueEnded)
        return _enqueuedItemsList.push_back({std::move(showFunction), priority, currencyModifierLink});
    ReleaseDisplays(currencyModifierLink, false);
    if (showFunction) showFunction({});
}

Task<bool> WaitForLaunchManager::LaunchQueueAsync() {
    bool goesOn = true;
    while (goesOn && !_enqueuedItemsList.empty()) {
        ShowFunctionData item = PopHighestPriority();
        try {
            ReleaseDisplays(item.currencyWithdrawalKey.Get(), false);
            goesOn = co_await Ask(std::exchange(item.showFunction, {}));
        } catch (const std::exception& error) {
            // The exception skipped the assignment, so `goesOn` is still true and the next item
            // follows.
            Tirvo::LogError(std::string("Exception in WaitForLaunchManager queue:\n") + error.what());
        }
    }
    OnQueueEnded();
    co_return goesOn;
}

WaitForLaunchManager::ShowFunctionData WaitForLaunchManager::PopHighestPriority() {
    // The first of equal priorities wins: of 1000, 0, 0 the second item is taken.
    const auto first = std::ranges::min_element(_enqueuedItemsList, {}, &ShowFunctionData::priority);
    ShowFunctionData item = std::move(*first);
    _enqueuedItemsList.erase(first);
    return item;
}

void WaitForLaunchManager::OnQueueEnded() {
    _hasInitialQueueEnded = true;
    for (const ShowFunctionData& item : _enqueuedItemsList)
        ReleaseDisplays(item.currencyWithdrawalKey.Get(), true);
}
