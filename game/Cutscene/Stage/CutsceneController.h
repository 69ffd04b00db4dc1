#pragma once

#include "game/Cutscene/Stage/BubbleController.h"
#include "game/Cutscene/Stage/CutsceneCamera.h"
#include "game/Cutscene/Stage/CutsceneNavbar.h"
#include "game/Cutscene/Stage/CutsceneNpcController.h"
#include "game/Cutscene/Stage/InputHandler.h"

class MessageMetadata;

/// The stage of a date: the background, the character, the text, and the hint to tap. The duration of a change comes
/// from the tags of the line, or else from the configuration.
class CutsceneController : public Component {
    COMPONENT(CutsceneController, Component, _cutsceneInputHandler, _navbar, _canvasGroup, _tapHint,
              _narratorBubbleBelowNpcPosition, _backgroundTextureBlender, _cutsceneNpcController, _bubbleController,
              _camera)

public:
    Event<bool> OnTapHintStateChanged;

    void ShowCutscene(double duration);
    void HideImmediately();
    void EnableNavbar();
    CutsceneNavbar& Navbar() const { return *_navbar; }

    /// Without a picture, the background stays.
    void ChangeBackground(const MessageMetadata& metadata, SpriteRef targetSprite);
    void ChangeBackgroundColor(const MessageMetadata& metadata);
    bool IsAnyBackgroundAnimationInProgress() const;

    void SetNpcEmotion(const MessageMetadata& metadata, SpriteRef emotionSprite);
    void ShowNPC(const MessageMetadata& metadata);
    void HideNPC(const MessageMetadata& metadata);

    void ShowMessageBubble(BubbleType bubbleType, std::string_view message, std::string_view authorName = "");
    /// Moves the text above the answers, which are this high. 0 without answers.
    void MakeRoomForAnswers(float height);

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    Routine WatchForHesitation();
    void OnTap();
    void SetTapHintShown(bool isShown);

    Ref<InputHandler> _cutsceneInputHandler;
    Ref<CutsceneNavbar> _navbar;
    Ref<CanvasGroup> _canvasGroup;
    Ref<CanvasGroup> _tapHint;
    Vec2 _narratorBubbleBelowNpcPosition;
    Ref<TextureBlender> _backgroundTextureBlender;
    Ref<CutsceneNpcController> _cutsceneNpcController;
    Ref<BubbleController> _bubbleController;
    Ref<CutsceneCamera> _camera;

    double _delayToShowNavbar = 0;
    double _secondsFromLastPlayerInteraction = 0;
    bool _isTapHintShown = false;
};
