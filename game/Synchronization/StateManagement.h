#pragma once

#include "game/Protocol/SynchronizationRequests.h"

#include <set>

class Synchronization;

/// Uploads changes of the save while the game runs, and applies the server's states to the device.
class StateManagement {
public:
    static constexpr const char* LogChannel = "Sync.State";
    static constexpr int FailedRequestsRepeatDelayMS = 3000;

    explicit StateManagement(Synchronization& sync) : _sync(sync) {}

    void RequireSynchronization(bool important, const std::vector<std::string>& keys);
    /// From now on changes are uploaded automatically.
    void EnableSendPartialState();
    /// Called every frame.
    void SendPartialStateIfDue();
    Task<bool> SendPartialStateImmediatelyAsync();
    Task<bool> DeleteUserDataAsync();

    /// The device's current items as a state of the server's form, with the date of the last state that both had.
    SsaRestLongUserState DescribeLocalState() const;
    /// Called before each upload. The server must never have newer items than the disk, and the device must recognise
    /// its own state when the server returns it.
    Task<> SaveBeforeSending();
    /// The server has accepted a full state.
    void ConfirmState(const SsaPublicPlayerState& sent, std::int64_t stateId);
    const std::string* FindConfirmedItem(const std::string& key) const;
    /// The device takes over the server's state. A running game is unloaded first, and has to be reloaded afterwards.
    Task<> ApplyState(SsaRestLongUserState state);
    /// The same, for a local save that is replaced for good.
    Task<> GiveUpLocalStateFor(SsaRestLongUserState state);
    /// The device keeps its own items as the successor of the server's state, and uploads the differences.
    void KeepState(const SsaRestLongUserState& state);

    /// Removes the items that can't be read, and keeps the rest.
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
    SsaPublicPlayerState _localState;    ///< the server's items, as far as known
    bool _isLocalStateComplete = false;  ///< false: unannounced chat histories may differ, too
    bool _setPartialStateEnabled = false;
    double _lastStateSynchronizationTime = 0;
    bool _synchronizationImportant = false;
    Keys _partialStateKeys;
    /// Whether this run has written the files with the date of the last save. The first upload is what the files hold.
    bool _isDateOnDisk = false;
};
