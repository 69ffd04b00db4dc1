/*
 * Connects the game to the synchronisation: it supplies the settings, turns the events of the
 * synchronisation into popups, analytics and reloads, and forwards requests from features.
 * SynchronizeAsync must have fetched the server's configuration once before the inner object is
 * initialised and its events have listeners. Handlers that return a task hold up the
 * synchronisation until the player has closed the message. Two pieces of state link separate
 * calls: `_touch`, which tells whether the player is active on this device, and
 * `_isEligibleForBindReward`, which is set before a sign-in and used up after it. Dispose cuts the
 * connections before a reload.
 */
#include "game/Synchronization/SynchronizationWrapper.h"

#include "engine/Scene/Object.h"
#include "engine/Ui/Pointer.h"
#include "game/Ads/AdManager.h"
#include "game/Ads/OfferwallController.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/RemoteConfig/RemoteConfigController.h"
#include "game/Network/Client.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/Storage/MetadataStorage.h"
#include "game/Storage/Storage.h"
#include "game/Synchronization/AccountDeletion.h"
#include "game/Synchronization/IdempotenceTimeData.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(UpdateSource)

SynchronizationWrapper::SynchronizationWrapper(Client& client, Storage& storage, MetadataStorage& metadataStorage,
                                               const RemoteConfigController& remoteConfig)
    : _client(client),
      _storage(storage),
      _metadataStorage(metadataStorage),
      _remoteConfig(remoteConfig),
      _updateSource(&Object::Create("[Synchronization update source]", nullptr).Add<UpdateSource>()),
      _synchronization(MakeOwn<Synchronization>()) {
    // Completes the task that `waitForPlayer` hands out. A token renewal that waits because
    // another device uses the account goes on from here.
    Pointers::Main().OnDown.Add(this, [this](const PointerEvent&) { _touch.Complete(); });
    // Coming back to the game counts as a touch, so the player needn't also tap the screen to take
    // the account back.
    Game::Instance()->OnApplicationFocusChanged.Add(this, [this](bool hasFocus) {
        if (hasFocus) _touch.Complete();
    });
}

SynchronizationWrapper::~SynchronizationWrapper() {
    Dispose();
}

Task<bool> SynchronizationWrapper::SynchronizeAsync() {
    // Runs until the configuration has arrived once. If the request fails, nothing has been
    // initialised or subscribed, so the next call can simply start over; after a success this part
    // is skipped and no listener is added twice.
    if (!_synchronization->initialized()) {
        ConfigServerData config;
        try {
            config = co_await _client.GetConfigServerData();
        } catch (...) {
            // A missing connection isn't worth a message in the log.
            co_return false;
        }
        _synchronization->Initialize(MakeSettings(config.syncApiServerPeriodSec));
        // The listeners must be in place before StartSynchronizationAsync, which can already raise
        // these events. Each one added here needs its counterpart in Dispose.
        _synchronization->unloadGame.Add(this, &SynchronizationWrapper::OnUnloadGame);
        _synchronization->reloadGame.Add(this, &SynchronizationWrapper::OnReloadGame);
        _synchronization->gameWillReloadAfterErrorPopup.Add(this,
                                                            &SynchronizationWrapper::GameWillReloadAfterErrorPopup);
        _synchronization->accountWasDeleted.Add(this, &SynchronizationWrapper::TellAccountWasDeleted);
        _synchronization->showSignOutMessage.Add(this, &SynchronizationWrapper::ShowSignOutMessage);
        _synchronization->showLocalProfileMessage.Add(this, &SynchronizationWrapper::ShowLocalProfileMessage);
        _synchronization->onSendBindErrorAnalytics.Add(this, &SynchronizationWrapper::OnSendBindErrorAnalytics);
        _synchronization->currentStateBound.Add(this, &SynchronizationWrapper::OnCurrentStateBound);
        _synchronization->signedOutAfterAll.Add(this, &SynchronizationWrapper::TellSignedOutAfterAll);
        // A fresh completion makes earlier touches count no more. If the player touches the screen
        // after this confirmation, a later refusal of the token finds the task complete and renews
        // at once; without a touch the renewal waits.
        _synchronization->stateConfirmed.Add(this, [this] {
            _touch = {};
            OnStateConfirmed();
        });
    }
    // TellSignedOutAfterAll sets this task during the synchronisation above; otherwise it is empty
    // and there is nothing to wait for.
    const bool isDone = co_await _synchronization->StartSynchronizationAsync();
    // The message would close together with the loading screen.
    if (_signedOutMessage) co_await _signedOutMessage;
    co_return isDone;
}

// Builds the settings once, for Initialize. They hold pointers to the storages, the client and
// members of this wrapper, so all of these must stay alive as long as the synchronisation uses
// them. The interval has a floor of one second: a configured 0 or 0.2 becomes 1, while 5 stays 5.
SynchronizationSettings SynchronizationWrapper::MakeSettings(double requestInterval) {
    SynchronizationSettings settings{
        .networkClient = &_client,
        .metadataStorage = &_metadataStorage,
        .stateStorage = &_storage,
        .conflictResolutionMethods = &_conflictResolver,
        .enabledNetworkTypes = {SsaSNType::G, SsaSNType::F},
        .updateSource = &_updateSource->onUpdate,
        // Each request compares the whole save.
        .synchronizationRequestInterval = std::max(1., requestInterval),
        .waitForPlayer = [this] { return _touch.GetTask(); },
    };
    // The remote value is in minutes and the setting in seconds, so 10 becomes 600. Without a
    // remote value the default of the setting remains.
    if (const auto time = _remoteConfig.GetObject<IdempotenceTimeData>("server_idempotence_time"))
        settings.idempotenceTimeSeconds = time->timeMinutes * 60;
    return settings;
}

void SynchronizationWrapper::RequireSynchronization(bool important, const std::vector<std::string>& keys) {
    _synchronization->RequireSynchronization(important, keys);
}

Task<bool> SynchronizationWrapper::SendPartialStateImmediatelyAsync() {
    return _synchronization->SendPartialStateImmediatelyAsync();
}

std::vector<SsaSNType> SynchronizationWrapper::GetAvailableSocialNetworks() const {
    return _synchronization->GetAvailableSocialNetworks();
}

bool SynchronizationWrapper::IsLoggedIn() const {
    return _synchronization->IsLoggedIn();
}

// Ends with true only after the message has closed, so a caller can await it and then go on. It
// merely informs; the sign-in itself is offered elsewhere.
Task<bool> SynchronizationWrapper::TellIfSignInIsMissing() const {
    if (!IsSignInMissing()) co_return false;
    const std::string network = SsaSnInfo::GetSocialNetworkTypeName(_metadataStorage.socialNetworkType());
    UniversalPopUpView& popup = UniversalPopUpView::Create(UniversalPopUpView::ShowLocalProfilePopup);
    popup.ShowErrorPopup(Localize("sign_in_missing", {{"network", network}}), Localize("popup_OK_button"), {},
                         Localize("conflict_warning"));
    co_await popup.ClosedAsync();
    co_return true;
}

Task<BindResult> SynchronizationWrapper::BindSocialNetwork(SsaSNType socialNetworkType) {
    // Has to be checked before the binding, since the save counts as logged in afterwards. A
    // change from one network to another therefore never sets the flag and earns no reward.
    if (!IsLoggedIn()) _isEligibleForBindReward = true;
    return _synchronization->BindSocialNetwork(socialNetworkType);
}

Task<bool> SynchronizationWrapper::UnbindSocialNetwork() {
    return _synchronization->UnbindSocialNetwork();
}

Task<bool> SynchronizationWrapper::DeleteUserDataAsync() {
    // The player has asked for it, so the request needn't wait for a touch.
    _touch.Complete();
    return _synchronization->DeleteUserDataAsync();
}

void SynchronizationWrapper::ReloadGame() {
    // Comes first so that the old synchronisation can't call handlers of this wrapper while the
    // game starts again.
    Dispose();
    Game::Reload();
}

// Mirrors the subscriptions in SynchronizeAsync. It can run twice, from ReloadGame and again from
// the destructor, and also when nothing was ever subscribed, so each step here has to bear that.
void SynchronizationWrapper::Dispose() {
    _synchronization->unloadGame.RemoveAllOf(this);
    _synchronization->reloadGame.RemoveAllOf(this);
    _synchronization->gameWillReloadAfterErrorPopup.RemoveAllOf(this);
    _synchronization->accountWasDeleted.RemoveAllOf(this);
    _synchronization->showSignOutMessage.RemoveAllOf(this);
    _synchronization->showLocalProfileMessage.RemoveAllOf(this);
    _synchronization->onSendBindErrorAnalytics.RemoveAllOf(this);
    _synchronization->currentStateBound.RemoveAllOf(this);
    _synchronization->signedOutAfterAll.RemoveAllOf(this);
    _synchronization->stateConfirmed.RemoveAllOf(this);
    _synchronization->Dispose();
}

/// The popup stays until the game has reloaded.
Task<> SynchronizationWrapper::OnUnloadGame() {
    // What is earned from now on waits for the new save.
    AdManager::OfferwallController().Reset();
    UniversalPopUpView::ShowWait(UniversalPopUpView::SyncUnloadGameWaitPopup);
    co_return;
}

Task<> SynchronizationWrapper::OnReloadGame() {
    ReloadGame();
    co_return;
}

/// Says why the game is about to begin again, unless the player is just deleting the account.
static Task<> TellOfReload(std::string key) {
    if (AccountDeletion::IsUnfinished()) co_return;
    UniversalPopUpView& popup = UniversalPopUpView::Create(UniversalPopUpView::SyncReloadAfterErrorPopup);
    popup.ShowErrorPopup(Localize(key), Localize("popup_OK_button"));
    co_await popup.ClosedAsync();
}

// The token renewal awaits this after the game has been unloaded for another device's save, so it
// doesn't finish before the player has closed the message. While an account deletion is unfinished
// the task ends at once.
Task<> SynchronizationWrapper::GameWillReloadAfterErrorPopup() {
    return TellOfReload("connection_lost_restart");
}

// The token handler awaits this before it applies the new state, so the old save is replaced only
// after the player has read why.
Task<> SynchronizationWrapper::TellAccountWasDeleted() {
    return TellOfReload("deleted_elsewhere");
}

Task<> SynchronizationWrapper::ShowSignOutMessage(SsaSNType) {
    UniversalPopUpView& popup = UniversalPopUpView::Create(UniversalPopUpView::SyncConflictError3Popup);
    popup.ShowErrorPopup(Localize("conflict_error3"), Localize("popup_OK_button"), {}, Localize("conflict_warning"),
                         true);
    co_await popup.ClosedAsync();
}

Task<> SynchronizationWrapper::ShowLocalProfileMessage(SsaSNType network) {
    const std::string text =
        Localize("link_acc_failure_message", {{"snName", SsaSnInfo::GetSocialNetworkTypeName(network)}});
    UniversalPopUpView& popup = UniversalPopUpView::Create(UniversalPopUpView::ShowLocalProfilePopup);
    popup.ShowErrorPopup(text, Localize("popup_OK_button"), {}, Localize("conflict_warning"), true);
    co_await popup.ClosedAsync();
}

// `error` may be null: the event then carries code 0 and empty texts, so its set of fields stays
// the same.
void SynchronizationWrapper::OnSendBindErrorAnalytics(SsaSNType type, const std::string& errorLocation,
                                                      const KVODError* error) {
    Game::AnalyticsController()->SendEvent("bind_error", {{"type", type},
                                                          {"location", errorLocation},
                                                          {"code", error ? error->Code : 0},
                                                          {"description", error ? error->Description() : ""},
                                                          {"domain", error ? error->Domain : ""}});
}

void SynchronizationWrapper::OnCurrentStateBound() {
    // The exchange clears the flag as it reads it, so one sign-in from a save without an account
    // raises the event once, and later bindings of a logged-in save raise nothing.
    if (std::exchange(_isEligibleForBindReward, false)) onBindRewardCanBeClaimed();
}

// Raised by the token handler when a new installation has left the device without the login it
// had. `network` is the one from before, as the metadata may not name it any more.
void SynchronizationWrapper::TellSignedOutAfterAll(SsaSNType network) {
    // During a deletion the lost login is expected, so there is no message, and listeners of
    // OnSignedOutAfterAll aren't told either.
    if (AccountDeletion::IsUnfinished()) return;
    const std::string text =
        Localize("signed_out_after_all", {{"network", SsaSnInfo::GetSocialNetworkTypeName(network)}});
    UniversalPopUpView& popup = UniversalPopUpView::Create(UniversalPopUpView::SyncProgressSavedPopup);
    popup.ShowErrorPopup(text, Localize("popup_OK_button"), {}, Localize("conflict_warning"), true);
    // This handler returns no task, so the event can't wait for the popup. The task is kept
    // instead, and SynchronizeAsync awaits it before it reports its result.
    _signedOutMessage = popup.ClosedAsync();
    // Runs while the message is still open, so the settings panel is already redrawn when the
    // player closes it.
    OnSignedOutAfterAll();
}
