#pragma once

#include "game/Protocol/SynchronizationRequests.h"

class Synchronization;

/// Makes the device's save and the server's equal before the game begins, and whenever a whole state has to travel.
class LaunchFlow {
public:
    explicit LaunchFlow(Synchronization& sync) : _sync(sync) {}

    /// Who comes while it runs gets the same result; after a success there is nothing more to do.
    Task<bool> StartSynchronizationAsync();
    /// Takes the account that the server gives this device, and makes its state and the device's equal.
    Task<bool> ProcessInstallResultAsync(SsaRestInstallResult installResult);
    /// False when the server didn't take the state and the conflict couldn't be resolved.
    Task<bool> SendFullStateAsync(bool forceServerIfConflict, bool forceReloadIfResolvedToServer);

    bool gameIsLoaded = false;  ///< it runs on the items that are saved here

private:
    Task<bool> Start();
    void FitMetadataToSave();
    Task<bool> Install();
    Task<bool> TryToSendFullState(bool forceServerIfConflict, bool forceReloadIfResolvedToServer);
    Task<> BindGoogleAdvIfNeededAsync();

    Synchronization& _sync;
    Task<bool> _start;
};
