/*
 * Counts nested blocks and lets coroutines wait until none is left. The first block creates a
 * completion that its waiters share; it ends with true at the last unblock, or with false on a
 * timeout or a reported missing answer.
 */
#include "game/Synchronization/PartialStateRequestsBlocker.h"

#include "game/Utils/Tirvo.h"

void PartialStateRequestsBlocker::BlockSynchronizationRequests() {
    if (_blocks++ == 0) _ongoingSyncRequestCompletionSource = {};
}

void PartialStateRequestsBlocker::UnblockSynchronizationRequests() {
    if (_blocks == 0) return Tirvo::LogError("Can't unblock sync requests if they weren't blocked", LogChannel);
    if (--_blocks == 0) _ongoingSyncRequestCompletionSource.Complete(true);
}

Task<bool> PartialStateRequestsBlocker::WaitForSyncronizationRequestsUnblock() {
    if (!isBlocked()) co_return true;
    // The copy ties the timer to this period of blocking, so that it can't end the waits of a
    // later one.
    const Completion<bool> source = _ongoingSyncRequestCompletionSource;
    GiveUpLater(source).Forget();
    co_return co_await source.GetTask();
}

Task<> PartialStateRequestsBlocker::GiveUpLater(Completion<bool> source) {
    co_await Tasks::Delay(LongestWait);
    // Ends the wait for everyone who shares the completion: if the first waiter came at second 0,
    // one who joined at second 20 is released at second 30 too.
    source.Complete(false);
}
