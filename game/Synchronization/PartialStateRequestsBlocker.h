#pragma once

#include "engine/Core/Task.h"

/// Allows only one upload at a time. Blocks can be nested.
class PartialStateRequestsBlocker {
public:
    static constexpr const char* LogChannel = "Sync.State";
    /// The most seconds for which an action of the player waits for the server.
    static constexpr double LongestWait = 30;

    /// A block that ends with this object. It also keeps the memory of the blocker's owner.
    class Block {
    public:
        Block(PartialStateRequestsBlocker& blocker, const Referable* owner) : _owner(owner), _blocker(blocker) {
            _blocker.BlockSynchronizationRequests();
        }
        Block(const Block&) = delete;
        ~Block() { _blocker.UnblockSynchronizationRequests(); }

    private:
        Keeper _owner;
        PartialStateRequestsBlocker& _blocker;
    };

    bool isBlocked() const { return _blocks > 0; }
    void BlockSynchronizationRequests();
    void UnblockSynchronizationRequests();

    /// True when the last block has ended. False as soon as the blocking request gets no answer, although that is still
    /// repeated.
    Task<bool> WaitForSyncronizationRequestsUnblock();
    /// Ends all waits with false, including later ones, until the last block has ended.
    void ReportNoAnswer() { _ongoingSyncRequestCompletionSource.Complete(false); }

private:
    static Task<> GiveUpLater(Completion<bool> source);

    Completion<bool> _ongoingSyncRequestCompletionSource;  ///< a new one with each first block
    int _blocks = 0;
};
