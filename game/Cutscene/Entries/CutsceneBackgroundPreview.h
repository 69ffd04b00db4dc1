#pragma once

#include "engine/Core/Task.h"
#include "game/Cutscene/Stage/TextureBlender.h"

class ContentLoader;
struct CutsceneManifest;

/// The place at which a date begins. An evening sky stands for it until it has come, or when it can't be had.
///
///     <Include path="Prefabs/Cutscene/Preview" isBlurred="false"/>
class CutsceneBackgroundPreview : public Component {
    COMPONENT(CutsceneBackgroundPreview, Component, _textureBlender, _defaultSprite, _isBlurred)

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
    bool _isBlurred = true;

    Own<ContentLoader> _imageLoader;
};
