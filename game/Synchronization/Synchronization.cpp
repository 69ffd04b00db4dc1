/*
 * Passes calls on to the parts that do the work, and looks after what concerns them all:
 * initialisation, disposal, and unloading and reloading the game. Initialize comes first, as it
 * provides the client and the storages that the parts use. A part that replaces the save calls
 * InvokeUnloadGameAsync, which sets `_isUnloaded`; the operation around it then ends with
 * ReloadIfUnloaded or ReloadAfterUpload.
 */
#include "game/Synchronization/Synchronization.h"

#include "game/Utils/Tirvo.h"

#include <regex>

void Synchronization::Initialize(SynchronizationSettings settings) {
    if (_disposed)
        return Tirvo::LogError("Synchronization instance is disposed and can't be reused. Create a new one instead",
                               LogChannel);
    if (_initialized)
        return Tirvo::LogError("Synchronization is already initialized. Skipping second initialization call",
                               LogChannel);
    _initialized = true;
    // Assigns only the settings base, so the events and parts of this object stay untouched.
    static_cast<SynchronizationSettings&>(*this) = std::move(settings);
    updateSource->Add(this, [this] { stateManagement.SendPartialStateIfDue(); });
}

void Synchronization::Dispose() {
    if (_disposed) return;
    _disposed = true;
    // This block isn't released, so the frame update sends nothing more. ReportNoAnswer then frees
    // the tasks that wait, which already find `_disposed` set.
    partialStateRequestsBlocker.BlockSynchronizationRequests();
    partialStateRequestsBlocker.ReportNoAnswer();
}

Task<bool> Synchronization::StartSynchronizationAsync() {
    co_return co_await launchFlow.StartSynchronizationAsync();
}

void Synchronization::RequireSynchronization(bool important, const std::vector<std::string>& keys) {
    // Before the initialisation a request is dropped, not kept for later.
    if (_initialized) stateManagement.RequireSynchronization(important, keys);
}

Task<bool> Synchronization::SendPartialStateImmediatelyAsync() {
    co_return co_await stateManagement.SendPartialStateImmediatelyAsync();
}

std::vector<SsaSNType> Synchronization::GetAvailableSocialNetworks() const {
    return profilesBinding.GetAvailableSocialNetworks();
}

bool Synchronization::IsLoggedIn() const {
    return profilesBinding.IsLoggedIn();
}

Task<BindResult> Synchronization::BindSocialNetwork(SsaSNType socialNetworkType) {
    // A binding begins with an upload, which the server refuses without this sign-in.
    if (IsSignInMissing()) {
        const BindResult result = co_await tokenErrorsHandler.SignInAgain(socialNetworkType);
        // After a success the caller reloads, so only the save is written. Otherwise a game that
        // the sign-in has unloaded is reloaded here.
        co_await (result == BindResult::Success ? SaveForReload() : ReloadIfUnloaded());
        co_return result;
    }
    const BindOptions options{.waitForStateRequest = true};
    const BindResult result = co_await profilesBinding.BindSocialNetwork(socialNetworkType, options);
    if (result != BindResult::Success) co_await ReloadIfUnloaded();
    co_return result;
}

Task<bool> Synchronization::UnbindSocialNetwork() {
    const bool isDone = co_await profilesBinding.UnbindSocialNetwork();
    if (!isDone) co_await ReloadIfUnloaded();
    co_return isDone;
}

Task<bool> Synchronization::DeleteUserDataAsync() {
    const bool isDone = co_await stateManagement.DeleteUserDataAsync();
    if (isDone) {
        // A late upload would create a new account with the deleted data. An unloaded game isn't reloaded, as it ends.
        Dispose();
        _isUnloaded = false;
    }
    co_await ReloadIfUnloaded();
    co_return isDone;
}

Task<> Synchronization::InvokeUnloadGameAsync() {
    if (!launchFlow.gameIsLoaded) co_return;
    // Both flags change before the wait, so a second call during the unloading returns at once.
    launchFlow.gameIsLoaded = false;
    _isUnloaded = true;
    co_await unloadGame.InvokeWhenAllAsync();
}

Task<> Synchronization::ReloadIfUnloaded() {
    if (!_isUnloaded) co_return;
    // The upload may reload the game during this wait, so ReloadAfterUpload checks the flag again.
    while (partialStateRequestsBlocker.isBlocked())
        co_await Tasks::NextFrame();
    co_await ReloadAfterUpload();
}

Task<> Synchronization::ReloadAfterUpload() {
    if (!_isUnloaded) co_return;
    // Cleared before the first wait, so that two operations ending together reload only once.
    _isUnloaded = false;
    co_await SaveForReload();
    launchFlow.gameIsLoaded = true;
    co_await reloadGame.InvokeWhenAllAsync();
}

/// The reload reads the save from the disk, so the current items are written first.
Task<> Synchronization::SaveForReload() {
    // The result isn't needed; the call brings the storage up to date for the write that follows.
    stateStorage->GetFullState();
    co_await stateManagement.SaveBeforeSending();
}

Task<> Synchronization::ForceReloadGame() {
    Tirvo::LogError("Force reload is called by synchronization", ConflictsResolution::LogChannel);
    co_await gameWillReloadAfterErrorPopup.InvokeWhenAllAsync();
    co_await InvokeUnloadGameAsync();
}

std::string Synchronization::DescribeSafely(const std::exception_ptr& error) const {
    std::string text;
    try {
        std::rethrow_exception(error);
    } catch (const NetworkException& exception) {
        text = exception.code + " " + exception.description;
    } catch (const std::exception& exception) {
        text = exception.what();
    }
    static const std::regex secrets(
        R"re(("(?:token|ssaToken|accessToken|facebookAccessToken|deviceId)"\s*:\s*")[^"]*)re");
    // The name stays and the value goes: "token":"abc" becomes "token":"…". The cut to 300
    // characters comes last, as a secret cut in half would no longer be found.
    text = std::regex_replace(text.substr(0, 2000), secrets, "$1…");
    if (!metadataStorage) return text.substr(0, 300);
    // An empty secret would be found at position 0 again and again, so the loop skips it.
    for (const std::string& secret : {metadataStorage->token(), metadataStorage->deviceId()})
        for (std::size_t at; !secret.empty() && (at = text.find(secret)) != std::string::npos;)
            text.replace(at, secret.size(), "…");
    return text.substr(0, 300);
}
