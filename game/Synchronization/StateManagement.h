#pragma once

#include "game/Protocol/SynchronizationRequests.h"

#include <set>

class Synchronization;

/// Brings what changes on the device to the server while the game runs, and what the server decides to the device.
class StateManagement {
public:
    static constexpr const char* LogChannel = "Sync.State";
    static constexpr int FailedRequestsRepeatDelayMS = 3000;

    explicit StateManagement(Synchronization& sync) : _sync(sync) {}

    void RequireSynchronization(bool important, const std::vector<std::string>& keys);
    /// From now on changes travel by themselves.
    void EnableSendPartialState();
    /// Every frame.
    void SendPartialStateIfDue();
    Task<bool> SendPartialStateImmediatelyAsync();
    Task<bool> DeleteUserDataAsync();

    /// The device's items as they are now, in the form in which the server describes a state, and with the date of the
    /// last one that both knew.
    SsaRestLongUserState DescribeLocalState() const;
    /// Before anything is sent. The server must not hold more than would survive on the device, and the device must
    /// know its own state again when it comes back.
    Task<> SaveBeforeSending();
    /// The server holds these items, which were all.
    void ConfirmState(const SsaPublicPlayerState& sent, std::int64_t stateId);
    const std::string* FindConfirmedItem(const std::string& key) const;
    /// The device takes over the server's state. A running game is unloaded first, and has to be reloaded afterwards.
    Task<> ApplyState(SsaRestLongUserState state);
    /// The same in place of a save to which nobody will come back.
    Task<> GiveUpLocalStateFor(SsaRestLongUserState state);
    /// The device goes on with its own items as the successor of the server's state. What differs is sent next.
    void KeepState(const SsaRestLongUserState& state);

    /// What was damaged on the way to the server is lost, but the rest isn't.
    static void DropUnreadableItems(SsaRestLongUserState& state);

private:
    using Keys = std::set<std::string>;

    Task<> SendPartialState();
    Task<> TryToSendPartialState(bool isImportant, Keys keys);
    bool IsWorthSending(const SsaPublicPlayerState& changes, bool isImportant) const;
    Task<> SendPartialUntilResponseIsReceived(SetPartialStateRequest request, SsaPublicPlayerState changes, Keys keys);
    Task<> CheckStateAfterIdempotencePeriod(std::int64_t lastStateId, Keys keys);
    Task<> SendFullStateUntilSuccess();
    void RememberUnheardProgress();
    void RequireAgain(bool important, const Keys& keys);

    Synchronization& _sync;
    SsaPublicPlayerState _localState;    ///< what the server holds, as far as we know
    bool _isLocalStateComplete = false;  ///< off: also chat histories that nobody announced may differ
    bool _setPartialStateEnabled = false;
    double _lastStateSynchronizationTime = 0;
    bool _synchronizationImportant = false;
    Keys _partialStateKeys;
};
