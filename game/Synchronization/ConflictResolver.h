#pragma once

#include "game/Synchronization/IConflictResolver.h"

/// The game's rules for which of two saves is kept. When they can't decide, the player is asked.
class ConflictResolver : public IConflictResolver {
public:
    ConflictResolutionResult TryToResolveStateConflict(const SsaRestLongUserState& local,
                                                       const SsaRestLongUserState& server) override;
    ConflictResolutionResult TryToResolveBindConflict(const SsaRestLongUserState& local,
                                                      const SsaRestLongUserState& server) override;
    Task<ConflictResolutionResult> ResolveConflictManuallyAsync(SsaRestLongUserState local, SsaRestLongUserState server,
                                                                bool bindConflict) override;
    void OnStateGivenUp(const SsaPublicPlayerState& state) override;
};
