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

/// What the synchronisation works with. All of it outlives the synchronisation.
struct SynchronizationSettings {
    INetworkClient* networkClient = nullptr;
    ISynchronizationMetadataStorage* metadataStorage = nullptr;
    ISynchronizationStateStorage* stateStorage = nullptr;
    IConflictResolver* conflictResolutionMethods = nullptr;
    std::set<SsaSNType> enabledNetworkTypes;
    Event<>* updateSource = nullptr;  ///< called once a frame
    double synchronizationRequestInterval = 10;
    std::set<std::string> ignoreInNotImportantPartialRequests;  ///< not worth an upload of their own
    std::string kvodUserId;
    std::string kvodDeviceToken;
    std::string advertisementId;
    /// For so long the server recognises an upload that comes again.
    double idempotenceTimeSeconds = 10500;
    /// Done as soon as somebody uses this device, which may be now. Without it, it counts as used.
    std::function<Task<>()> waitForPlayer;
};

/// Keeps the player's save equal on the device and on the server. It knows nothing of the game: what to save, which of
/// two saves is the better one, and what the player is told come from outside.
///
///     _synchronization = MakeOwn<Synchronization>();
///     _synchronization->Initialize({.networkClient = …});
///     _synchronization->reloadGame.Add(this, &Wrapper::OnReloadGame);
///     const bool isEqual = co_await _synchronization->StartSynchronizationAsync();   // again until it is true
class Synchronization : public Referable, public ISynchronization, public SynchronizationSettings {
public:
    static constexpr const char* LogChannel = "Sync";

    /// Once. Whoever needs another one makes a new object.
    void Initialize(SynchronizationSettings settings);
    bool initialized() const { return _initialized; }
    bool disposed() const { return _disposed; }
    /// From now on nothing is sent, and answers are dropped.
    void Dispose();

    Task<bool> StartSynchronizationAsync();
    void RequireSynchronization(bool important, const std::vector<std::string>& keys) override;
    /// False when the server doesn't answer; the upload then goes on trying by itself.
    Task<bool> SendPartialStateImmediatelyAsync();

    /// An item as the server holds it, as far as this device knows; null when it has none.
    const std::string* FindConfirmedItem(const std::string& key) const {
        return stateManagement.FindConfirmedItem(key);
    }

    std::vector<SsaSNType> GetAvailableSocialNetworks() const;
    bool IsLoggedIn() const;
    /// After a success the caller reloads the game.
    Task<BindResult> BindSocialNetwork(SsaSNType socialNetworkType);
    /// The same.
    Task<bool> UnbindSocialNetwork();
    /// After a success nothing is sent any more.
    Task<bool> DeleteUserDataAsync();
    /// Raises the error of the request. Nothing when the game had to begin again for it.
    template <class T>
    Task<std::optional<T>> SendAndHandleTokenErrorsAsync(ClientRequestWithToken<T>& request) {
        const auto answer = co_await tokenErrorsHandler.SendAndHandleTokenErrorsAsync(request, true);
        co_await ReloadIfUnloaded();
        co_return answer;
    }

    /// The game must keep its hands off the save until it is reloaded.
    AsyncEvent<> unloadGame;
    AsyncEvent<> reloadGame;
    /// These are done when the player has read them.
    AsyncEvent<> gameWillReloadAfterErrorPopup;
    AsyncEvent<SsaSNType> showSignOutMessage;
    AsyncEvent<SsaSNType> showLocalProfileMessage;
    Event<SsaSNType> sendDeviceKnockedOutAnalytics;
    /// A sign-out that seemed to have failed had been carried out.
    Event<SsaSNType> signedOutAfterAll;
    /// The network, the step that failed, and what it said, if anything.
    Event<SsaSNType, const std::string&, const KVODError*> onSendBindErrorAnalytics;
    /// The player's save belongs to an account now.
    Event<> currentStateBound;
    /// The server holds what was sent last.
    Event<> stateConfirmed;

    // For the parts of the synchronisation only.
    Task<> InvokeUnloadGameAsync();
    /// Every way out of a flow that may have unloaded the game leads through here.
    Task<> ReloadIfUnloaded();
    Task<> ForceReloadGame();
    /// Nothing is tried again then: in front of an unloaded game the player can only wait.
    bool IsOver() const { return _disposed || _isUnloaded; }
    PartialStateRequestsBlocker::Block Block() { return {partialStateRequestsBlocker, this}; }
    /// An error without anything secret in it.
    std::string DescribeSafely(const std::exception_ptr& error) const;

    LaunchFlow launchFlow{*this};
    StateManagement stateManagement{*this};
    ConflictsResolution conflictsResolution{*this};
    ProfilesBinding profilesBinding{*this};
    PartialStateRequestsBlocker partialStateRequestsBlocker;
    TokenErrorsHandler tokenErrorsHandler{*this};

private:
    bool _initialized = false;
    bool _disposed = false;
    bool _isUnloaded = false;
};
