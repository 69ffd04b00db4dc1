/*
 * Guards the state of a loader that handles one asset at a time. Begin admits a load, Load fetches
 * the bundle through the chat's content loader, and Release brings everything back to the start.
 */
#include "game/AssetBundles/ContentLoader.h"

#include "game/Chat/ContentLoading/ChatContentLoader.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

bool ContentLoader::Begin() {
    if (_state == LoadingState::Loading) {
        Tirvo::LogError("Loading must be awaited before new request!!!", LogChannel);
        return false;
    }
    SetState(LoadingState::Loading);
    return true;
}

Task<BundleRef> ContentLoader::Load(std::string bundleId, CancellationToken token, bool isHandleErrorWithPopup) {
    return ChatContentLoader::LoadContent(std::move(bundleId), std::move(token), isHandleErrorWithPopup);
}

void ContentLoader::Release() {
    // The fresh source lets the next load start with a token that isn't cancelled.
    std::exchange(_cancellationTokenSource, {}).Cancel();
    SetState(LoadingState::None);
    OnStateChanged.Clear();
    _bundle = nullptr;
}

void ContentLoader::SetState(LoadingState state) {
    // The new state is stored before listeners run, and setting the same state again raises
    // nothing.
    if (std::exchange(_state, state) != state) OnStateChanged(state);
}

void ContentLoader::LogUnreadable(const std::string& bundleId, const std::exception& error) {
    Tirvo::LogError(fmt::format("Error while load asset from bundle: {} message: {}", bundleId, error.what()),
                    LogChannel);
}
