#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Image.h"

/// Who hands out portraits.
struct ISpriteSource {
    virtual ~ISpriteSource() = default;
    virtual SpriteRef GetSprite() = 0;
};

/// A frame that turns over again and again, with another portrait each time.
class CharacterSelectionImage : public Component {
    COMPONENT(CharacterSelectionImage, Component, _targetImage, _overrideSprite, _flipSeconds)

public:
    void Setup(ISpriteSource& spriteSource);
    void SetSprite(SpriteRef sprite) { _targetImage->SetSprite(std::move(sprite)); }
    bool Shows(const SpriteRef& sprite) const { return _targetImage->GetSprite() == sprite; }
    /// It keeps the portrait that it shows.
    void Rest();

protected:
    void OnEnable() override;
    void OnDisable() override { Rest(); }

private:
    void ShowNext();

    Ref<Image> _targetImage;
    SpriteRef _overrideSprite;  ///< always the same one
    float _flipSeconds = 1;

    ISpriteSource* _spriteSource = nullptr;
    TweenRef _flip;
};
