/*
 * Chooses between the device's save and the server's by fixed rules, and asks the player through a
 * popup when these give ResolutionNotAvailable. A save without a state id is judged only by
 * whether it holds progress, others by their dates and contents. Purchases in a save that is given
 * up are carried over to the local storage.
 */
#include "game/Synchronization/ConflictResolver.h"

#include "game/Game.h"
#include "game/KVOD/Bank/OwedPurchases.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/PlayerData.h"
#include "game/PopUps/Synchronization/ConflictsResolutionPopup.h"
#include "game/Storage/LocalStorage.h"
#include "game/Synchronization/SsaPublicPlayerStateExtensions.h"
#include "game/Utils/Tirvo.h"

using Result = ConflictResolutionResult;
using State = SsaPublicPlayerStateExtensions;

Result ConflictResolver::TryToResolveBindConflict(const SsaRestLongUserState& local,
                                                  const SsaRestLongUserState& server) {
    // The order settles ties: if both saves are empty, or both are default, the server's wins.
    if (State::IsEmpty(local.playerState)) return Result::Server;
    if (State::IsEmpty(server.playerState)) return Result::Local;
    if (State::IsDefault(local.playerState)) return Result::Server;
    if (State::IsDefault(server.playerState)) return Result::Local;
    return Result::ResolutionNotAvailable;
}

Result ConflictResolver::TryToResolveStateConflict(const SsaRestLongUserState& local,
                                                   const SsaRestLongUserState& server) {
    if (server.stateId == 0) return Result::Local;
    if (local.stateId == 0) return TryToResolveBindConflict(local, server);

    const SsaPublicPlayerState &ours = local.playerState, &theirs = server.playerState;
    // Different first launches mean separate games, so the later save date proves nothing.
    if (State::GetFirstLaunchDate(ours) != State::GetFirstLaunchDate(theirs)) return Result::ResolutionNotAvailable;
    const Date ourSave = State::GetLastSaveDate(ours), theirSave = State::GetLastSaveDate(theirs);
    // Within one game the later save wins.
    if (ourSave != theirSave) return ourSave < theirSave ? Result::Server : Result::Local;

    const auto ourPlayer = State::GetObject<PlayerData>(ours), theirPlayer = State::GetObject<PlayerData>(theirs);
    // Equal dates should mean equal progress, and gems and name serve as a spot check. A save
    // without player data can't contradict it.
    const bool looksTheSame =
        !ourPlayer || !theirPlayer || (ourPlayer->Gems == theirPlayer->Gems && ourPlayer->Name == theirPlayer->Name);
    if (!looksTheSame) return Result::ResolutionNotAvailable;
    if (State::GetVersion(ours) != State::GetVersion(theirs)) return Result::Local;
    // Same content under another id: taking the server's state also takes over its id.
    return local.stateId == server.stateId ? Result::UpToDate : Result::Server;
}

Task<Result> ConflictResolver::ResolveConflictManuallyAsync(SsaRestLongUserState local, SsaRestLongUserState server,
                                                            bool bindConflict) {
    auto* popup = Game::ScreenManager()->CreateScreen<ConflictsResolutionPopup>();
    // Throwing keeps a popup that never appeared from passing for a decision.
    if (!popup) throw Error("the conflict popup can't be opened now");
    co_return co_await popup->ShowResolutionUI(local, server, bindConflict);
}

void ConflictResolver::OnStateGivenUp(const SsaPublicPlayerState& state) {
    // Unreadable purchases are logged only, so they don't stop the resolution.
    try {
        const auto bank = State::GetObject<BankData>(state);
        if (bank) OwedPurchases::TakeOver(*bank, *Game::LocalStorage());
    } catch (const Error&) {
        // The error would quote the payloads.
        Tirvo::LogError("The purchases of a replaced save can't be read");
    }
}
