#pragma once

#include "game/Protocol/SynchronizationRequests.h"
#include "game/Synchronization/IConflictResolver.h"
#include "game/Synchronization/ProfilesBinding.h"

class Synchronization;

/// Decides which of two saves is kept: by the game's rules, or else by asking the player.
class ConflictsResolution {
public:
    static constexpr const char* LogChannel = "Sync.Conflicts";

    struct Choice {
        std::string Key;
        SsaRestLongUserState State;
    };
    struct Choices {
        Choice Local;
        Choice Server;
    };

    explicit ConflictsResolution(Synchronization& sync) : _sync(sync) {}

    /// The account of this device has another state than the device. True when both sides agree afterwards.
    Task<bool> ResolveStateConflictAndSynchronizeGameStateAsync(SsaRestLongUserState server);
    /// The server has answered the upload of a full state with a conflict.
    Task<bool> ResolveStateConflictAndSynchronizeGameStateAsync(SsaRestBindConflict conflict,
                                                                bool forceReloadIfResolvedToServer);
    Task<bool> ForceResolveToServer(SsaRestBindConflict conflict);
    /// The login that the player binds to leads to another save.
    Task<BindResult> ResolveBindConflictAsync(SsaRestBindConflict conflict, SsaSNType network);

    /// Raises an error when one of them is missing.
    static Choices GetLocalAndServer(const SsaRestBindConflict& conflict);

private:
    using Rule = ConflictResolutionResult (IConflictResolver::*)(const SsaRestLongUserState& local,
                                                                 const SsaRestLongUserState& server);

    Task<ConflictResolutionResult> ResolveStateConflictAsync(SsaRestLongUserState server);
    Task<ConflictResolutionResult> ResolveConflictAsync(SsaRestLongUserState local, SsaRestLongUserState server,
                                                        bool bindConflict, Rule autoConflictResolutionFunc);
    Task<bool> ResolveSingleChoiceConflict(Choice choice);
    Task<bool> SignOutByServer(Choice choice);
    Task<bool> SendConflictResolutionRequestAndApplyStateAsync(std::string selectedKey, bool isResolvingToLocal);

    Synchronization& _sync;
};
