#pragma once

#include "engine/Scene/Component.h"
#include "game/Game.h"
#include "game/Synchronization/ConflictResolver.h"
#include "game/Synchronization/Synchronization.h"

/// Calls its listeners once a frame.
class UpdateSource : public Component {
    COMPONENT(UpdateSource, Component)

public:
    Event<> onUpdate;

protected:
    void OnUpdate() override { onUpdate(); }
};

/// The game's access to the synchronisation. A feature that has saved something important calls:
///
///     Game::Synchronization()->RequireSynchronization(true, {"PlayerData"});
class SynchronizationWrapper : public Referable, public ISynchronization, public Disposable {
public:
    static constexpr const char* LogChannel = "SynchronizationWrapper";

    SynchronizationWrapper(Client& client, Storage& storage, MetadataStorage& metadataStorage,
                           const RemoteConfigController& remoteConfig);
    ~SynchronizationWrapper() override;

    /// A save that belonged to no account was bound to one.
    Event<> onBindRewardCanBeClaimed;
    /// The account has no login any more, although no sign-out was reported.
    Event<> OnSignedOutAfterAll;

    /// The studio has confirmed the last upload.
    Event<> OnStateConfirmed;
    /// The studio's copy of an item, as far as this phone knows; empty also when it can't be read.
    template <class T>
    std::optional<T> FindConfirmed() const {
        const std::string* item = _synchronization->FindConfirmedItem(T::SaveName);
        try {
            if (item) return ReadJson<T>(*item);
        } catch (const Error&) {
            // The next upload replaces it.
        }
        return {};
    }

    /// False when the studio can't be reached or the saves couldn't be made equal; then it is called again.
    Task<bool> SynchronizeAsync();
    void RequireSynchronization(bool important, const std::vector<std::string>& keys) override;
    /// Uploads the changes when a screen has closed.
    void OnScreenClosed() { RequireSynchronization(true, {}); }
    /// False when the server doesn't answer; the upload then goes on trying by itself.
    Task<bool> SendPartialStateImmediatelyAsync();

    std::vector<SsaSNType> GetAvailableSocialNetworks() const;
    bool IsLoggedIn() const;
    /// The player has closed the sign-in that the account needs, or it has failed. Until then nothing is uploaded.
    bool IsSignInMissing() const { return _synchronization->IsSignInMissing(); }
    /// Explains that to the player, and ends when the message has closed. False when no sign-in is missing.
    Task<bool> TellIfSignInIsMissing() const;
    /// After a success of these two the caller reloads the game.
    Task<BindResult> BindSocialNetwork(SsaSNType socialNetworkType);
    Task<bool> UnbindSocialNetwork();
    Task<bool> DeleteUserDataAsync();
    template <class T>
    Task<std::optional<T>> SendAndHandleTokenErrorsAsync(ClientRequestWithToken<T>& request) {
        return _synchronization->SendAndHandleTokenErrorsAsync(request);
    }

    /// Starts the game again from the saved data.
    void ReloadGame();
    void Dispose() override;

private:
    SynchronizationSettings MakeSettings(double requestInterval);
    Task<> OnUnloadGame();
    Task<> OnReloadGame();
    Task<> GameWillReloadAfterErrorPopup();
    Task<> TellAccountWasDeleted();
    Task<> ShowSignOutMessage(SsaSNType network);
    Task<> ShowLocalProfileMessage(SsaSNType network);
    void OnSendBindErrorAnalytics(SsaSNType type, const std::string& errorLocation, const KVODError* error);
    void OnCurrentStateBound();
    void TellSignedOutAfterAll(SsaSNType network);

    Client& _client;
    Storage& _storage;
    MetadataStorage& _metadataStorage;
    const RemoteConfigController& _remoteConfig;
    ConflictResolver _conflictResolver;
    Ref<UpdateSource> _updateSource;
    Own<Synchronization> _synchronization;
    bool _isEligibleForBindReward = false;
    Task<bool> _signedOutMessage;  ///< completes when the player has closed it
    Completion<> _touch;           ///< the first touch since the studio has confirmed a state
};
