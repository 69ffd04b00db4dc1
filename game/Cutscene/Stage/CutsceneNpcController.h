#pragma once

#include "game/Cutscene/Stage/TextureBlender.h"

/// The character on a date, who comes in from the left, changes expression, and leaves.
class CutsceneNpcController : public Component {
    COMPONENT(CutsceneNpcController, Component, _textureBlender, _footShade, _showedPosition)

public:
    /// False from the beginning of the entrance to that of the exit.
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
    Ref<Graphic> _footShade;  ///< hides the lower edge of the picture
    Vec2 _showedPosition;

    SpriteRef _currentEmotionSprite;
    TweenRef _slide;
    bool _isHidden = true;
};
