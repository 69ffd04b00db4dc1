/*
 * Passes the commands of a date's script on to the background, the character and the bubbles,
 * after working out how long each change takes. New pictures and new lines also nudge the camera.
 * Alongside this, a routine counts the seconds since the last tap and brings up the navigation bar
 * and the tap hint when the player hesitates. A tap resets the count and puts both away, except
 * for a bar that was forced to show.
 */
#include "game/Cutscene/Stage/CutsceneController.h"

#include "engine/Core/Ascii.h"
#include "engine/Ui/Fade.h"
#include "game/Chat/InkTags/MessageMetadata.h"
#include "game/Cutscene/CutsceneConfig.h"
#include "game/Extensions/ColorExtension.h"

REGISTER_COMPONENT(CutsceneController)

/// The longest change of the background: the story waits for it.
static constexpr double LongestChange = 30;

// A finite number in the duration tag wins over the configured value, and the result is kept
// between 0 and 30 seconds: 45 becomes 30, and -2 becomes 0. The finite test matters because NaN
// would pass through std::clamp unchanged.
static double DurationOf(const MessageMetadata& metadata, std::string_view durationKey) {
    const std::string text = metadata.TryGetArgumentForTag(MessageMetadata::DURATION).value_or("");
    const auto told = Ascii::ReadNumber<double>(text);
    const double seconds = told && std::isfinite(*told) ? *told : CutsceneConfig::Current().GetValue(durationKey);
    return std::clamp(seconds, 0., LongestChange);
}

void CutsceneController::OnCreate() {
    _cutsceneInputHandler->OnPointerClickedEvent.Add(this, &CutsceneController::OnTap);
}

void CutsceneController::OnEnable() {
    Run(WatchForHesitation());
}

void CutsceneController::ShowCutscene(double duration) {
    // Set before the object becomes active, since OnEnable starts the watch that compares against
    // this delay.
    _delayToShowNavbar = CutsceneConfig::Current().GetValue(CutsceneConfig::DelayToShowNavbarKey);
    GetObject().SetActive(true);
    Fade(*_canvasGroup, 1, duration);
}

void CutsceneController::HideImmediately() {
    // A fade still running would go on changing the alpha after it is set to 0.
    Tweens::KillOf(*_canvasGroup);
    _canvasGroup->SetAlpha(0);
    GetObject().SetActive(false);
    _navbar->GetObject().SetActive(false);
}

void CutsceneController::EnableNavbar() {
    _navbar->GetObject().SetActive(true);
}

void CutsceneController::ChangeBackground(const MessageMetadata& metadata, SpriteRef targetSprite) {
    if (!targetSprite) return;
    const double seconds = DurationOf(metadata, CutsceneConfig::ChangeBackgroundDurationKey);
    _backgroundTextureBlender->BlendImages(std::move(targetSprite), seconds);
    _camera->Breathe();
}

void CutsceneController::ChangeBackgroundColor(const MessageMetadata& metadata) {
    const std::string digits = metadata.TryGetArgumentForTag(MessageMetadata::CHANGE_BACKGROUND_COLOR).value_or("");
    const double seconds = DurationOf(metadata, CutsceneConfig::ChangeBackgroundColorDurationKey);
    // The tag carries the digits without the leading sign, so FF8800 is parsed as #FF8800.
    _backgroundTextureBlender->SetBackgroundColor(ParseHtmlColor("#" + digits, Color::White), seconds);
}

bool CutsceneController::IsAnyBackgroundAnimationInProgress() const {
    return _backgroundTextureBlender->AnimationsInProgressCount() > 0;
}

void CutsceneController::SetNpcEmotion(const MessageMetadata& metadata, SpriteRef emotionSprite) {
    _cutsceneNpcController->SetNpcEmotion(std::move(emotionSprite),
                                          DurationOf(metadata, CutsceneConfig::ChangeNpcEmotionDurationKey));
}

void CutsceneController::ShowNPC(const MessageMetadata& metadata) {
    _cutsceneNpcController->ShowNPC(DurationOf(metadata, CutsceneConfig::ShowNPCDurationKey));
}

void CutsceneController::HideNPC(const MessageMetadata& metadata) {
    _cutsceneNpcController->HideNPC(DurationOf(metadata, CutsceneConfig::HideNpcDurationKey));
}

void CutsceneController::ShowMessageBubble(BubbleType bubbleType, std::string_view message,
                                           std::string_view authorName) {
    _bubbleController->ShowBubble(bubbleType, message, authorName);
    // ShowBubble has just put the narrator's plate at its default position, so this move has to
    // follow it.
    if (bubbleType == BubbleType::Narrator && !_cutsceneNpcController->IsHidden())
        _bubbleController->SetPosition(_narratorBubbleBelowNpcPosition);
    _camera->Breathe();
}

void CutsceneController::MakeRoomForAnswers(float height) {
    _bubbleController->KeepAbove(height);
}

// Counts once a second. With a delay of 5, the first four ticks pass and the fifth shows the bar
// and the hint.
Routine CutsceneController::WatchForHesitation() {
    for (;;) {
        co_await Wait::Seconds(1);
        const bool isNavbarActive = _navbar->GetObject().IsActive();
        if (isNavbarActive && _navbar->IsShowing() && _isTapHintShown) continue;
        if (++_secondsFromLastPlayerInteraction < _delayToShowNavbar) continue;
        // Not forced, so the next tap hides the bar again.
        if (isNavbarActive) _navbar->Show(false);
        SetTapHintShown(true);
        _secondsFromLastPlayerInteraction = 0;
    }
}

void CutsceneController::OnTap() {
    _secondsFromLastPlayerInteraction = 0;
    // While the hint is hidden a tap just restarts the count and leaves the bar alone.
    if (!_isTapHintShown) return;
    if (!_navbar->IsForcedShowing()) _navbar->Hide(false);
    SetTapHintShown(false);
}

void CutsceneController::SetTapHintShown(bool isShown) {
    // Stops here if nothing changes, so the event is raised once per change and a running fade
    // isn't restarted.
    if (std::exchange(_isTapHintShown, isShown) == isShown) return;
    OnTapHintStateChanged(isShown);
    Tweens::KillOf(*_tapHint);
    Fade(*_tapHint, isShown ? 1.f : 0.f, CutsceneConfig::Current().GetValue(CutsceneConfig::TapHintFadeDurationKey));
}
