#pragma once

#include "engine/Core/Task.h"
#include "game/Cutscene/Stage/TextureBlender.h"

class ContentLoader;
struct CutsceneManifest;

/// A blurred picture of the place at which a date begins. An evening sky stands for it until it has been loaded, or
/// when it can't be.
///
///     <Include path="Prefabs/Cutscene/Preview"/>
class CutsceneBackgroundPreview : public Component {
    COMPONENT(CutsceneBackgroundPreview, Component, _textureBlender, _defaultSprite)

public:
    CutsceneBackgroundPreview();
    ~CutsceneBackgroundPreview() override;

    void Init(const CutsceneManifest& cutsceneManifest);
    /// Back to the sky; what is still on its way isn't shown.
    void Clear();

protected:
    void OnDestroy() override;

private:
    Task<> Load(std::string backgroundId);

    Ref<TextureBlender> _textureBlender;
    SpriteRef _defaultSprite;

    Own<ContentLoader> _imageLoader;
};
