/*
 * Shows a blurred picture of a date's first background over a default sprite. Init goes back to
 * the default sprite through Clear and then starts Load without waiting for it. Load fetches the
 * sprite, has it blurred and hands it to the blender, which cross-fades.
 */
#include "game/Cutscene/Entries/CutsceneBackgroundPreview.h"

#include "game/AssetBundles/ContentLoader.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Content/Model/Cutscene/CutsceneManifest.h"
#include "game/Game.h"
#include "game/Managers/Chat/BlurredSpritesManager.h"

REGISTER_COMPONENT(CutsceneBackgroundPreview)

static constexpr double BlendSeconds = 0.3;

CutsceneBackgroundPreview::CutsceneBackgroundPreview() : _imageLoader(MakeOwn<ContentLoader>()) {}
// Defined here, where ContentLoader is a complete type; the header only declares it.
CutsceneBackgroundPreview::~CutsceneBackgroundPreview() = default;

void CutsceneBackgroundPreview::Init(const CutsceneManifest& cutsceneManifest) {
    Clear();
    // Without any background the default sprite set by Clear stays.
    if (!cutsceneManifest.backgroundIds.empty()) Load(cutsceneManifest.backgroundIds.front()).Forget();
}

void CutsceneBackgroundPreview::Clear() {
    _imageLoader->Release();
    _textureBlender->SetBackgroundSprite(_defaultSprite);
}

// The id is taken by value because the coroutine can outlive the manifest it came from.
Task<> CutsceneBackgroundPreview::Load(std::string backgroundId) {
    const std::string bundleId = BundlePathConstructor::GetCutsceneBackgroundPath(backgroundId);
    const SpriteRef place = co_await _imageLoader->LoadAssetAsync<Sprite>(bundleId, backgroundId);
    if (!place || HasLeft()) co_return;
    _textureBlender->BlendImages(Game::BlurredSpritesManager()->GetBlurredSprite(place, BlurConfigIds::Cutscene),
                                 BlendSeconds);
}

void CutsceneBackgroundPreview::OnDestroy() {
    _imageLoader->Release();
}
