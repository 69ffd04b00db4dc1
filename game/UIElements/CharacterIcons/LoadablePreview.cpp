/*
 * Loads one preview picture at a time into an image. `SetupIcon` first drops the previous load and
 * picture, then starts a coroutine that checks, once the asset has arrived, whether it is still
 * wanted.
 */
#include "game/UIElements/CharacterIcons/LoadablePreview.h"

#include "game/AssetBundles/ContentLoader.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(LoadablePreview)

LoadablePreview::LoadablePreview() : _contentLoader(MakeOwn<ContentLoader>()) {}
LoadablePreview::~LoadablePreview() = default;

void LoadablePreview::SetupIcon(const CharacterInfo& info) {
    OnRelease();
    Load(BundlePathConstructor::GetCharacterChatPreviewAssetPath(info.Id)).Forget();
}

void LoadablePreview::OnRelease() {
    // The exchange leaves a new source behind, so the next `Load` gets a token that isn't
    // cancelled.
    std::exchange(_cancellationTokenSource, {}).Cancel();
    _contentLoader->Release();
    ShowPlaceholder(nullptr);
}

Task<> LoadablePreview::Load(std::string bundleId) {
    // Taken before the wait, because a later `SetupIcon` replaces the source and the token must
    // belong to this load.
    const CancellationToken token = _cancellationTokenSource.Token();
    OnLoadStart();
    SetSpinning(true);
    const Task<SpriteRef> load =
        _contentLoader->LoadAssetAsync<Sprite>(bundleId, BundlePathConstructor::CharacterChatPreviewAssetName);
    const SpriteRef picture = co_await load;
    // After a failure the spinner stays.
    if (HasLeft() || token.IsCancelled() || !picture) co_return;
    SetSpinning(false);
    ShowPicture(picture);
    if (_isSetNativeSize) Icon().SetNativeSize();
    OnLoadFinish();
}
