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

/// The game's way to its synchronised save. A feature that has saved something the server should see says so:
///
///     Game::Synchronization()->RequireSynchronization(true, {"PlayerData"});
class SynchronizationWrapper : public Referable, public ISynchronization, public Disposable {
public:
    static constexpr const char* LogChannel = "SynchronizationWrapper";

    SynchronizationWrapper(Client& client, Storage& storage, MetadataStorage& metadataStorage,
                           const RemoteConfigController& remoteConfig);
    ~SynchronizationWrapper() override;

    /// The save of this game belongs to an account now, which it didn't before.
    Event<> onBindRewardCanBeClaimed;
    /// A sign-out that seemed to have failed had been carried out.
    Event<> OnSignedOutAfterAll;

    /// The studio holds what was sent last.
    Event<> OnStateConfirmed;
    /// An item as the studio holds it, as far as this phone knows; nothing when it can't be read, either.
    template <class T>
    std::optional<T> FindConfirmed() const {
        const std::string* item = _synchronization->FindConfirmedItem(T::SaveName);
        try {
            if (item) return ReadJson<T>(*item);
        } catch (const Error&) {
            // The phone sends its own next.
        }
        return {};
    }

    /// False when the studio can't be reached or the saves couldn't be made equal; then it is called again.
    Task<bool> SynchronizeAsync();
    void RequireSynchronization(bool important, const std::vector<std::string>& keys) override;
    /// A good moment: something has just been finished.
    void OnScreenClosed() { RequireSynchronization(true, {}); }
    /// False when the server doesn't answer; the upload then goes on trying by itself.
    Task<bool> SendPartialStateImmediatelyAsync();

    std::vector<SsaSNType> GetAvailableSocialNetworks() const;
    bool IsLoggedIn() const;
    /// After a success of these two the game is to be reloaded.
    Task<BindResult> BindSocialNetwork(SsaSNType socialNetworkType);
    Task<bool> UnbindSocialNetwork();
    Task<bool> DeleteUserDataAsync();
    template <class T>
    Task<std::optional<T>> SendAndHandleTokenErrorsAsync(ClientRequestWithToken<T>& request) {
        return _synchronization->SendAndHandleTokenErrorsAsync(request);
    }

    /// Begins the game again, from what is saved.
    void ReloadGame();
    void Dispose() override;

private:
    SynchronizationSettings MakeSettings(double requestInterval);
    Task<> OnUnloadGame();
    Task<> OnReloadGame();
    Task<> GameWillReloadAfterErrorPopup();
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
    Completion<> _touch;  ///< the first one since the studio has confirmed a state
};
