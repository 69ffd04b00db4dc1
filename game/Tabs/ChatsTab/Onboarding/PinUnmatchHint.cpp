/*
 * Lifts one row above the dimmed list and plays a timed sequence on it: fade in, slide to pin,
 * slide to unmatch, slide home, fade out. Init puts the row into tutorial mode, and Release undoes
 * this both at the end of the sequence and when the hint is destroyed early. A tap only sets a
 * flag, which the current step polls.
 */
#include "game/Tabs/ChatsTab/Onboarding/PinUnmatchHint.h"

#include "engine/Ui/Canvas.h"
#include "engine/Ui/Fade.h"
#include "game/Game.h"
#include "game/Player/Player.h"
#include "game/Tabs/ChatsTab/ChatsTab.h"
#include "game/Tabs/ChatsTab/Components/OpenChatButton.h"
#include "game/UIElements/TextLocalizer.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(PinUnmatchHint)

void PinUnmatchHint::Init(OpenChatButton& openChatButton) {
    // Release knows a single row, so a second one would leave the first lifted and in tutorial
    // mode.
    if (_openChatButton) return Tirvo::LogError("Repeated Init invocation is not supported", LogChannel);
    _openChatButton = &openChatButton;
    openChatButton.SetTutorialMode(true);
    _openChatButtonCanvas = &openChatButton.GetObject().GetOrAdd<SortingLayer>();
    _openChatButtonCanvas->SetOrder(_order);
    _canvasGroup->SetAlpha(0);
    Run(Play());
}

void PinUnmatchHint::Release() {
    if (_openChatButtonCanvas) _openChatButtonCanvas->GetObject().Destroy(*_openChatButtonCanvas);
    if (!_openChatButton) return;
    _openChatButton->SetTutorialMode(false);
    _openChatButton->ResetState();
    _openChatButton = nullptr;
}

void PinUnmatchHint::OnLateUpdate() {
    // There is no row before Init or after Release.
    if (!_openChatButton) return;
    // The lifted row would also cover a popup.
    _openChatButtonCanvas->SetEnabled(ChatsTab::IsHubOnTop());
    Placement& tooltip = _tooltip->Place();
    // Repeated in every late update, so the tooltip follows the row when it moves vertically.
    tooltip.SetWorldPosition({tooltip.WorldPosition().X, _openChatButton->Place().WorldBox().Min.Y});
}

Routine PinUnmatchHint::Play() {
    Fade(*_canvasGroup, 1, _fadeDurationSeconds);
    co_await Wait::Seconds(_fadeDurationSeconds + _startTimeoutSeconds);
    // Checked right before the step, so a step is passed over if something covers the hub at that
    // moment.
    if (!Game::Player()->PinOnboardingCompleted() && ChatsTab::IsHubOnTop())
        co_await Run(PlayStep(_pinHintKey, _openChatButton->MoveButtonToPinPosition(_dragTimeSeconds)));
    if (!Game::Player()->UnmatchOnboardingCompleted() && ChatsTab::IsHubOnTop())
        co_await Run(PlayStep(_unmatchHintKey, _openChatButton->MoveButtonToUnmatchPosition(_dragTimeSeconds)));

    _openChatButton->MoveButtonToOrigin(_dragTimeSeconds);
    Fade(*_canvasGroup, 0, _fadeDurationSeconds);
    // Both motions run at the same time. The longer one counts, 1 second of 1 and 0.4, so the row
    // is home before Release resets it.
    co_await Wait::Seconds(std::max(_dragTimeSeconds, _fadeDurationSeconds));

    Release();
    Game::Player()->SetPinOnboardingCompleted(true);
    Game::Player()->SetUnmatchOnboardingCompleted(true);
    GetObject().Destroy();
    OnFinish();
}

Routine PinUnmatchHint::PlayStep(std::string key, TweenRef slide) {
    _tooltip->SetActive(true);
    _hintText->Localize(key);
    // Forgets a tap made before this step, which would otherwise end it at once.
    _isStepSkipped = false;
    const TweenRef time = Tweens::After(_stepTimeSeconds, [] {});
    co_await Wait::Until([&] { return _isStepSkipped || time->IsOver(); });
    // Matters after an early tap: the slide takes 1 second of the step's 2 by default, and must
    // not go on moving the row against the next slide.
    slide->Kill();
}
