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

/// Decides which of two saves survives.
class IConflictResolver {
public:
    virtual ~IConflictResolver() = default;
    /// The server holds another state than it should.
    virtual ConflictResolutionResult TryToResolveStateConflict(const SsaRestLongUserState& local,
                                                               const SsaRestLongUserState& server) = 0;
    /// The account that the player signs in to has a save already.
    virtual ConflictResolutionResult TryToResolveBindConflict(const SsaRestLongUserState& local,
                                                              const SsaRestLongUserState& server) = 0;
    /// Asks the player, for as long as he needs.
    virtual Task<ConflictResolutionResult> ResolveConflictManuallyAsync(SsaRestLongUserState local,
                                                                        SsaRestLongUserState server,
                                                                        bool bindConflict) = 0;
    /// Another save takes the place of this one for good. What was paid for must not go with it.
    virtual void OnStateGivenUp(const SsaPublicPlayerState& state) = 0;
};
