#pragma once

#include "game/Protocol/INetworkClient.h"
#include "game/Synchronization/AsyncEvent.h"
#include "game/Synchronization/ConflictsResolution.h"
#include "game/Synchronization/IConflictResolver.h"
#include "game/Synchronization/ISynchronization.h"
#include "game/Synchronization/ISynchronizationMetadataStorage.h"
#include "game/Synchronization/ISynchronizationStateStorage.h"
#include "game/Synchronization/LaunchFlow.h"
#include "game/Synchronization/PartialStateRequestsBlocker.h"
#include "game/Synchronization/ProfilesBinding.h"
#include "game/Synchronization/StateManagement.h"
#include "game/Synchronization/TokenErrorsHandler.h"

/// The objects and values that the synchronisation works with. The objects must outlive it.
struct SynchronizationSettings {
    INetworkClient* networkClient = nullptr;
    ISynchronizationMetadataStorage* metadataStorage = nullptr;
    ISynchronizationStateStorage* stateStorage = nullptr;
    IConflictResolver* conflictResolutionMethods = nullptr;
    std::set<SsaSNType> enabledNetworkTypes;
    Event<>* updateSource = nullptr;  ///< called once a frame
    double synchronizationRequestInterval = 10;
    std::set<std::string> ignoreInNotImportantPartialRequests;  ///< items that don't cause an upload by themselves
    std::string kvodUserId;
    std::string kvodDeviceToken;
    std::string advertisementId;
    /// For how long the server recognises a repeated upload.
    double idempotenceTimeSeconds = 10500;
    /// Completes when the player touches the device. Without it the device counts as in use.
    std::function<Task<>()> waitForPlayer;
};

/// Keeps the player's save equal on the device and on the server. It is independent of the game, which provides the
/// items, the rules for conflicts, and the messages to the player.
///
///     _synchronization = MakeOwn<Synchronization>();
///     _synchronization->Initialize({.networkClient = …});
///     _synchronization->reloadGame.Add(this, &Wrapper::OnReloadGame);
///     const bool isEqual = co_await _synchronization->StartSynchronizationAsync();   // again until it is true
class Synchronization : public Referable, public ISynchronization, public SynchronizationSettings {
public:
    static constexpr const char* LogChannel = "Sync";

    /// Called once for each object.
    void Initialize(SynchronizationSettings settings);
    bool initialized() const { return _initialized; }
    bool disposed() const { return _disposed; }
    /// From now on nothing is sent, and answers are dropped.
    void Dispose();

    Task<bool> StartSynchronizationAsync();
    void RequireSynchronization(bool important, const std::vector<std::string>& keys) override;
    /// False when the server doesn't answer; the upload then goes on trying by itself.
    Task<bool> SendPartialStateImmediatelyAsync();

    /// The server's copy of an item, as far as this device knows; null when there is none.
    const std::string* FindConfirmedItem(const std::string& key) const {
        return stateManagement.FindConfirmedItem(key);
    }

    std::vector<SsaSNType> GetAvailableSocialNetworks() const;
    bool IsLoggedIn() const;
    /// The account needs a new sign-in, which the player has closed or which has failed.
    bool IsSignInMissing() const { return tokenErrorsHandler.IsSignInMissing(); }
    /// After a success the caller reloads the game.
    Task<BindResult> BindSocialNetwork(SsaSNType socialNetworkType);
    /// After a success the caller reloads the game, too.
    Task<bool> UnbindSocialNetwork();
    /// After a success nothing is sent any more.
    Task<bool> DeleteUserDataAsync();
    /// Raises the error of the request. Empty when the game had to reload to renew the token.
    template <class T>
    Task<std::optional<T>> SendAndHandleTokenErrorsAsync(ClientRequestWithToken<T>& request) {
        const auto answer = co_await tokenErrorsHandler.SendAndHandleTokenErrorsAsync(request, true);
        co_await ReloadIfUnloaded();
        co_return answer;
    }

    /// The game must not use the save until it is reloaded.
    AsyncEvent<> unloadGame;
    AsyncEvent<> reloadGame;
    /// These complete when the player has closed the message.
    AsyncEvent<> gameWillReloadAfterErrorPopup;
    AsyncEvent<> accountWasDeleted;  ///< on another device; the save on this one is deleted next
    AsyncEvent<SsaSNType> showSignOutMessage;
    AsyncEvent<SsaSNType> showLocalProfileMessage;
    Event<SsaSNType> sendDeviceKnockedOutAnalytics;
    /// The account has no login any more, although no sign-out was reported.
    Event<SsaSNType> signedOutAfterAll;
    /// The network, the step that failed, and its error or null.
    Event<SsaSNType, const std::string&, const KVODError*> onSendBindErrorAnalytics;
    /// The player's save belongs to an account now.
    Event<> currentStateBound;
    /// The server has confirmed the last upload.
    Event<> stateConfirmed;

    // For the parts of the synchronisation only.
    Task<> InvokeUnloadGameAsync();
    /// Called at the end of every operation that may have unloaded the game. Waits for an upload that is under way,
    /// whose answer may bring another save. The upload then reloads the game itself.
    Task<> ReloadIfUnloaded();
    Task<> ReloadAfterUpload();
    Task<> ForceReloadGame();
    /// Then requests aren't repeated, because the player can only wait while the game is unloaded.
    bool IsOver() const { return _disposed || _isUnloaded; }
    PartialStateRequestsBlocker::Block Block() { return {partialStateRequestsBlocker, this}; }
    /// The text of an error, without secrets.
    std::string DescribeSafely(const std::exception_ptr& error) const;

    LaunchFlow launchFlow{*this};
    StateManagement stateManagement{*this};
    ConflictsResolution conflictsResolution{*this};
    ProfilesBinding profilesBinding{*this};
    PartialStateRequestsBlocker partialStateRequestsBlocker;
    TokenErrorsHandler tokenErrorsHandler{*this};

private:
    Task<> SaveForReload();

    bool _initialized = false;
    bool _disposed = false;
    bool _isUnloaded = false;
};
