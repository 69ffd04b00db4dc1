#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Image.h"

/// Provides the portraits for the frames.
struct ISpriteSource {
    virtual ~ISpriteSource() = default;
    virtual SpriteRef GetSprite() = 0;
};

/// A frame that keeps turning over and shows another portrait each time.
class CharacterSelectionImage : public Component {
    COMPONENT(CharacterSelectionImage, Component, _targetImage, _overrideSprite, _flipSeconds)

public:
    void Setup(ISpriteSource& spriteSource);
    void SetSprite(SpriteRef sprite) { _targetImage->SetSprite(std::move(sprite)); }
    /// Stops the turning and keeps the current portrait.
    void Rest();

protected:
    void OnEnable() override;
    void OnDisable() override { Rest(); }

private:
    void ShowNext();

    Ref<Image> _targetImage;
    SpriteRef _overrideSprite;  ///< when set, the only portrait shown
    float _flipSeconds = 1;

    ISpriteSource* _spriteSource = nullptr;
    TweenRef _flip;
};
