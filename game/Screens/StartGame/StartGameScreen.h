#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"
#include "game/Onboarding/SkipOnboardingConfirmHandler.h"
#include "game/Screens/BaseScreen.h"

/// The onboarding of a new player: a series of questions, each with a phrase by Vori. The stages are objects of the
/// template. The index is beyond the last stage when all questions are answered.
class StartGameScreen : public BaseScreen {
    COMPONENT(StartGameScreen, BaseScreen, _backButton, _skipButton, _skipOnboardingConfirmHandler, _mascotBubbleRoot,
              _mascotBubbleText, _bubble, _mascotAppearDuration, _startBubbleAnchorPositionAnimation,
              _endBubbleAnchorPositionAnimation, _endBubbleSizeDeltaAnimation, _screenStages, _progressImages,
              _incompletedProgressColor, _completedProgressColor, _activeProgressColor)

public:
    void NextStage();
    void PreviousStage();
    /// An empty key changes nothing.
    void UpdateMascotLozalizedPhrase(std::string_view key);
    void UpdateMascotLozalizedPhrase(std::string_view key, const std::string& substitutionKey,
                                     const std::string& substitutionValue);
    void CloseBubble();
    /// Plays Vori's happy animation.
    void CheerMascot();
    /// Opens the hub.
    static void Finish();

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void PreviousScreen();
    void OnSkipButtonClicked();
    void SkipOnboarding();
    void UpdateStage(bool isForward);
    void PlayMascotAppearAnimation();
    void RefreshProgress();
    void Say(const std::string& words);
    int StageCount() const { return static_cast<int>(_screenStages.size()); }
    static void Show(Object& stage, bool isForward);

    Ref<Button> _backButton;
    Ref<Button> _skipButton;
    Ref<SkipOnboardingConfirmHandler> _skipOnboardingConfirmHandler;
    Ref<Object> _mascotBubbleRoot;
    Ref<Label> _mascotBubbleText;
    Ref<Object> _bubble;
    float _mascotAppearDuration = 0.5f;
    Vec2 _startBubbleAnchorPositionAnimation;
    Vec2 _endBubbleAnchorPositionAnimation;
    Vec2 _endBubbleSizeDeltaAnimation;
    std::vector<Ref<Object>> _screenStages;
    std::vector<Ref<Graphic>> _progressImages;
    Color _incompletedProgressColor{0, 0, 0, 1};
    Color _completedProgressColor{0, 0, 1, 1};
    Color _activeProgressColor{1, 1, 1, 1};

    int _stageIndex = 0;
    TextStyle _phraseFont;
};
