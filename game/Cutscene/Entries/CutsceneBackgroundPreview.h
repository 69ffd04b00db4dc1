#pragma once

#include "engine/Core/Task.h"
#include "game/Cutscene/Stage/TextureBlender.h"

class ContentLoader;
struct CutsceneManifest;

/// A blurred picture of the first background of a date. An evening sky is shown until the picture is loaded, and when
/// the load fails.
///
///     <Include path="Prefabs/Cutscene/Preview"/>
class CutsceneBackgroundPreview : public Component {
    COMPONENT(CutsceneBackgroundPreview, Component, _textureBlender, _defaultSprite)

public:
    CutsceneBackgroundPreview();
    ~CutsceneBackgroundPreview() override;

    void Init(const CutsceneManifest& cutsceneManifest);
    /// Shows the sky again. A picture that is still loading isn't shown.
    void Clear();

protected:
    void OnDestroy() override;

private:
    Task<> Load(std::string backgroundId);

    Ref<TextureBlender> _textureBlender;
    SpriteRef _defaultSprite;

    Own<ContentLoader> _imageLoader;
};
