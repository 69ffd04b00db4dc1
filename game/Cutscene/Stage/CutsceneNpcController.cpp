/*
 * Slides the character in from the left and out again, and blends from one expression to the next.
 * The hidden flag is flipped before Slide runs, and Slide reads it to choose the easing and
 * whether the shade at the foot appears or fades.
 */
#include "game/Cutscene/Stage/CutsceneNpcController.h"

#include "engine/Ui/Fade.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(CutsceneNpcController)

static constexpr float CanvasWidth = 1080;

void CutsceneNpcController::OnCreate() {
    Place().SetPosition({HiddenX(), _showedPosition.Y});
    _footShade->SetAlpha(0);
}

void CutsceneNpcController::SetNpcEmotion(SpriteRef emotionSprite, double duration) {
    if (!emotionSprite) return Tirvo::LogError("Emotion sprite is null! Can't set emotion.");
    // Sprites are compared by name, so the same expression doesn't blend into itself.
    if (_currentEmotionSprite && _currentEmotionSprite->Name == emotionSprite->Name) return;
    _currentEmotionSprite = emotionSprite;
    _textureBlender->BlendImages(std::move(emotionSprite), duration);
}

void CutsceneNpcController::ShowNPC(double duration) {
    // A character already on stage isn't sent in again.
    if (std::exchange(_isHidden, false)) Slide(_showedPosition.X, duration);
}

void CutsceneNpcController::HideNPC(double duration) {
    if (!std::exchange(_isHidden, true)) Slide(HiddenX(), duration);
}

float CutsceneNpcController::HiddenX() const {
    // A picture 800 wide waits at -(1080 + 800) = -1880.
    return -(CanvasWidth + Place().Size().X);
}

void CutsceneNpcController::Slide(float x, double duration) {
    if (_slide) _slide->Kill();
    _slide = Tweens::MoveX(GetObject(), x, duration)->SetEase(_isHidden ? Ease::In : Ease::Out);
    Tweens::KillOf(*_footShade);
    Fade(*_footShade, _isHidden ? 0.f : 1.f, duration)->SetEase(_isHidden ? Ease::In : Ease::Out);
}
