#pragma once

#include "game/Cutscene/Stage/TextureBlender.h"

/// The person on a date: she comes in from the left, changes her expression, and goes.
class CutsceneNpcController : public Component {
    COMPONENT(CutsceneNpcController, Component, _textureBlender, _footShade, _showedPosition)

public:
    /// She counts as there from her first step in, until her first step out.
    bool IsHidden() const { return _isHidden; }
    const SpriteRef& CurrentEmotionSprite() const { return _currentEmotionSprite; }
    void SetNpcEmotion(SpriteRef emotionSprite, double duration);
    void ShowNPC(double duration);
    void HideNPC(double duration);

protected:
    void OnCreate() override;

private:
    float HiddenX() const;
    void Slide(float x, double duration);

    Ref<TextureBlender> _textureBlender;
    Ref<Graphic> _footShade;  ///< in which the lower edge of her picture is lost
    Vec2 _showedPosition;

    SpriteRef _currentEmotionSprite;
    TweenRef _slide;
    bool _isHidden = true;
};
