#pragma once

#include "engine/Core/Task.h"
#include "game/Protocol/PlayerState.h"

enum class ConflictResolutionResult {
    Local = 0,
    Server = 1,
    ResolutionNotAvailable = 2,
    UpToDate = 3,
    BindCanceled = 4
};
DESCRIBE_ENUM(ConflictResolutionResult, Local, Server, ResolutionNotAvailable, UpToDate, BindCanceled)

/// Decides which of two saves is kept.
class IConflictResolver {
public:
    virtual ~IConflictResolver() = default;
    /// The server's state differs from the device's.
    virtual ConflictResolutionResult TryToResolveStateConflict(const SsaRestLongUserState& local,
                                                               const SsaRestLongUserState& server) = 0;
    /// The account that the player signs in to has a save already.
    virtual ConflictResolutionResult TryToResolveBindConflict(const SsaRestLongUserState& local,
                                                              const SsaRestLongUserState& server) = 0;
    /// Asks the player, without a time limit.
    virtual Task<ConflictResolutionResult> ResolveConflictManuallyAsync(SsaRestLongUserState local,
                                                                        SsaRestLongUserState server,
                                                                        bool bindConflict) = 0;
    /// The save is replaced for good. Purchases that it still has to deliver must be kept.
    virtual void OnStateGivenUp(const SsaPublicPlayerState& state) = 0;
};
