/*
 * Walks a new player through the stages with one index, _stageIndex, into _screenStages.
 * NextStage, PreviousStage and the back button change the index first and then call UpdateStage,
 * which sets the buttons, replays the bubble, recolours the progress and swaps the visible stage.
 * An index of StageCount() is allowed: the last stage then stays on screen. Phrases reach the
 * bubble through Say, which relies on the font that OnCreate has stored. A confirmed skip fills in
 * the remaining stages and ends in Finish.
 */
#include "game/Screens/StartGame/StartGameScreen.h"

#include "engine/Ui/Arrival.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/Managers/FeaturesConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Onboarding/OnboardingSelector.h"
#include "game/Player/Player.h"
#include "game/UIElements/Mascot.h"

REGISTER_COMPONENT(StartGameScreen)

static constexpr double StageSeconds = 0.28;
static constexpr float StageRise = 48;
static constexpr float SmallestPhrase = 32;

void StartGameScreen::OnCreate() {
    Super::OnCreate();
    // Stored before Say shrinks the label's font, so each phrase can start from the full size.
    _phraseFont = _mascotBubbleText->Font();
    _phraseFont.Rich = false;  // the phrase contains the player's name
    PlayMascotAppearAnimation();
}

void StartGameScreen::OnEnable() {
    Super::OnEnable();
    RefreshProgress();
    _backButton->OnClick.Add(this, &StartGameScreen::PreviousScreen);
    _skipButton->OnClick.Add(this, &StartGameScreen::OnSkipButtonClicked);
}

void StartGameScreen::OnDisable() {
    if (_backButton) _backButton->OnClick.Remove(this, &StartGameScreen::PreviousScreen);
    if (_skipButton) _skipButton->OnClick.Remove(this, &StartGameScreen::OnSkipButtonClicked);
    Super::OnDisable();
}

void StartGameScreen::NextStage() {
    ++_stageIndex;
    UpdateStage(true);
}

void StartGameScreen::PreviousStage() {
    --_stageIndex;
    UpdateStage(false);
}

void StartGameScreen::PreviousScreen() {
    // Beyond the last stage, the last stage is still visible, so "back" leads to the one before it.
    _stageIndex = std::min(_stageIndex, StageCount() - 1) - 1;
    // With 5 stages, index 5 becomes min(5, 4) - 1 = 3, and UpdateStage then hides stage 4; index
    // 2 simply becomes 1.
    UpdateStage(false);
}

void StartGameScreen::UpdateStage(bool isForward) {
    _backButton->GetObject().SetActive(_stageIndex > 0);
    _skipButton->GetObject().SetActive(_stageIndex > 0);
    PlayMascotAppearAnimation();
    RefreshProgress();
    // Past the end there is no stage to show, and returning here keeps the last one visible.
    if (_stageIndex >= StageCount()) return;
    if (isForward) {
        _screenStages[_stageIndex - 1]->SetActive(false);
    } else if (_stageIndex < StageCount() - 1) {
        _screenStages[_stageIndex + 1]->SetActive(false);
    }
    Show(*_screenStages[_stageIndex], isForward);
}

void StartGameScreen::Show(Object& stage, bool isForward) {
    // True when PreviousStage comes back from just beyond the end: the last stage was not hidden,
    // so it doesn't animate again.
    if (stage.IsActive()) return;
    auto& group = stage.GetOrAdd<CanvasGroup>();
    // A tween left from an earlier move would go on writing the same position and alpha.
    Tweens::KillOf(group);
    const auto arrive = [&stage, &group, from = isForward ? -StageRise : StageRise](float part) {
        stage.Place().SetPosition({0, from * (1 - part)});
        group.SetAlpha(part);
    };
    // Puts the stage at its starting point while it is still inactive, so it isn't seen at its
    // final place first. In a forward move, part 0.5 means position -48 * 0.5 = -24 and alpha 0.5.
    arrive(0);
    Tweens::Value<float>(0, 1, StageSeconds, arrive)->SetEase(Ease::Out)->SetTarget(group)->BindTo(stage);
    Arrival::Begin(stage);
    // Last, because the stage's `OnEnable` may already move on to the next stage.
    stage.SetActive(true);
}

void StartGameScreen::PlayMascotAppearAnimation() {
    Object& root = *_mascotBubbleRoot;
    // Both tweens below target the root, so this stops them together when the stage changes before
    // they end.
    Tweens::KillOf(root);
    _mascotBubbleText->GetObject().SetActive(false);
    root.Place().SetSizeDelta({0, 0});
    Tweens::Resize(root, _endBubbleSizeDeltaAnimation, _mascotAppearDuration)
        ->SetEase(Ease::Out)
        ->SetTarget(root)
        ->OnComplete([this] { _mascotBubbleText->GetObject().SetActive(true); });
    root.Place().SetPosition(_startBubbleAnchorPositionAnimation);
    Tweens::Jump(root, _endBubbleAnchorPositionAnimation, _mascotAppearDuration, _mascotAppearDuration)
        ->SetTarget(root);
}

void StartGameScreen::RefreshProgress() {
    const int last = static_cast<int>(_progressImages.size()) - 1;
    // Images before the previous stage keep their colour. With 5 images and index 2 the loop
    // starts at 1: image 1 is completed, 2 is active, 3 and 4 are incomplete. The inner max keeps
    // the bounds of the clamp in order when there are no images.
    for (int i = std::clamp(_stageIndex - 1, 0, std::max(last, 0)); i <= last; ++i)
        _progressImages[i]->SetColor(i < _stageIndex    ? _completedProgressColor
                                     : i == _stageIndex ? _activeProgressColor
                                                        : _incompletedProgressColor);
}

void StartGameScreen::UpdateMascotLozalizedPhrase(std::string_view key) {
    if (!key.empty()) Say(Localize(key));
}

void StartGameScreen::UpdateMascotLozalizedPhrase(std::string_view key, const std::string& substitutionKey,
                                                  const std::string& substitutionValue) {
    if (!key.empty()) Say(Localize(key, {{substitutionKey, substitutionValue}}));
}

/// Reduces the letters until the phrase fits the bubble, since names and translations differ in length.
void StartGameScreen::Say(const std::string& words) {
    Label& label = *_mascotBubbleText;
    // The bubble may still be growing, so the room is worked out from its final size and not from
    // its current one.
    const Vec2 room = _endBubbleSizeDeltaAnimation + label.Place().SizeDelta();
    label.SetFont(_phraseFont);
    label.SetText(words);
    // From a size of 40 it goes to 36 and then to 32, where it stops even if the phrase is still
    // too tall.
    for (float size = _phraseFont.Size; size > SmallestPhrase && label.PreferredHeight(room.X) > room.Y; size -= 4)
        label.SetFontSize(size - 4);
    _bubble->SetActive(true);
}

void StartGameScreen::CloseBubble() {
    _bubble->SetActive(false);
}

void StartGameScreen::CheerMascot() {
    if (auto* mascot = FindBelow<Mascot>(false)) mascot->Cheer();
}

void StartGameScreen::OnSkipButtonClicked() {
    _skipOnboardingConfirmHandler->ShowConfirm([this] { SkipOnboarding(); });
}

void StartGameScreen::SkipOnboarding() {
    Player& player = *Game::Player();
    // Beyond the last stage the interests are chosen but not stored yet, so the last stage is included.
    for (int i = std::min(_stageIndex, StageCount() - 1); i < StageCount(); ++i)
        if (auto* stage = _screenStages[i]->Get<OnboardingSelector>()) stage->ApplySkipParameters();
    // A name that the player already has is kept.
    if (player.Name().empty()) player.SetName("Alex");
    player.SetCardSwipeOnboardingCompleted(true);
    Game::AnalyticsController()->SendEvent("onboarding_skip");
    Finish();
}

void StartGameScreen::Finish() {
    Game::ScreenManager()->CreateScreenAndDestroyOthers("MainScreen");
}
