#pragma once

#include "game/Protocol/SynchronizationRequests.h"

class Synchronization;

/// Makes the device's save and the server's equal at the start, and uploads full states.
class LaunchFlow {
public:
    explicit LaunchFlow(Synchronization& sync) : _sync(sync) {}

    /// A call during a start waits for the same result. After a success, later calls do nothing.
    Task<bool> StartSynchronizationAsync();
    /// Takes the account that the server gives this device, and makes its state and the device's equal.
    Task<bool> ProcessInstallResultAsync(SsaRestInstallResult installResult);
    /// False when the server didn't take the state and the conflict couldn't be resolved.
    Task<bool> SendFullStateAsync(bool forceServerIfConflict, bool forceReloadIfResolvedToServer);

    bool gameIsLoaded = false;  ///< the running game uses the saved items

private:
    Task<bool> Start();
    void FitMetadataToSave();
    Task<bool> Install();
    Task<bool> TryToSendFullState(bool forceServerIfConflict, bool forceReloadIfResolvedToServer);
    Task<> BindGoogleAdvIfNeededAsync();

    Synchronization& _sync;
    Task<bool> _start;
};
