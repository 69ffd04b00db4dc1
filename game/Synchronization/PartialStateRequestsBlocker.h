#pragma once

#include "engine/Core/Task.h"

/// Keeps the uploads one at a time. Blocks nest.
class PartialStateRequestsBlocker {
public:
    static constexpr const char* LogChannel = "Sync.State";
    /// Nobody who taps a button waits longer than this for the server.
    static constexpr double LongestWait = 30;

    /// A block that ends with this object. It keeps the memory of the blocker's owner, too.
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

    /// True when the last block is gone. False as soon as the server doesn't answer whoever holds it; that one goes on
    /// trying.
    Task<bool> WaitForSyncronizationRequestsUnblock();
    /// Who waits is told now, and so is who comes later, until the last block is gone.
    void ReportNoAnswer() { _ongoingSyncRequestCompletionSource.Complete(false); }

private:
    static Task<> GiveUpLater(Completion<bool> source);

    Completion<bool> _ongoingSyncRequestCompletionSource;  ///< a new one with each first block
    int _blocks = 0;
};
