/*
 * Lets the player edit the name, keeps the continue button above the on-screen keyboard and stores
 * the trimmed text before the screen moves on. Handlers are attached while the component is
 * enabled, and the button's place is checked on every update.
 */
#include "game/Onboarding/OnboardingInputName.h"

#include "engine/Ui/Keyboard.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Extensions/StringExtensions.h"
#include "game/Game.h"
#include "game/Player/Player.h"
#include "game/UIElements/UIKeyboardLocking/UIKeyboardLocker.h"

REGISTER_COMPONENT(OnboardingInputName)

static constexpr float AboveKeyboard = 48;

void OnboardingInputName::OnCreate() {
    // Read once, before OnUpdate can move the button, because this height is the lower limit for
    // all later positions.
    _buttonY = _continueButton->Place().Position().Y;
    _nameInputField->SetText(Game::Player()->Name());
}

void OnboardingInputName::OnEnable() {
    _continueButton->OnClick.Add(this, &OnboardingInputName::Continue);
    _nameInputField->OnChanged.Add(this, &OnboardingInputName::RefreshContinueButton);
    _nameInputField->OnEnded.Add(this, &OnboardingInputName::TrimInput);
    _startGameScreen->UpdateMascotLozalizedPhrase(
        Game::Player()->PreferredGender() == Gender::Male ? _localizedPhraseKeyMale : _localizedPhraseKeyFemale);
    Run(FocusInput());
    // OnChanged reports only later edits, so the text already in the field is checked here.
    RefreshContinueButton(_nameInputField->Text());
}

void OnboardingInputName::OnDisable() {
    if (_continueButton) _continueButton->OnClick.Remove(this, &OnboardingInputName::Continue);
    if (!_nameInputField) return;
    _nameInputField->OnChanged.Remove(this, &OnboardingInputName::RefreshContinueButton);
    _nameInputField->OnEnded.Remove(this, &OnboardingInputName::TrimInput);
}

Routine OnboardingInputName::FocusInput() {
    co_await Wait::Frame();
    // Focus waits at least one frame, and then until the keyboard lock is released.
    co_await Wait::Until([] { return !UIKeyboardLocker::IsKeyboardLocked(); });
    _nameInputField->Focus();
}

void OnboardingInputName::OnUpdate() {
    Placement& place = _continueButton->Place();
    // With a resting height of 100, a keyboard of 300 lifts the button to 348, while one of 40
    // gives 88 and leaves it at 100.
    const float y = std::max(_buttonY, Keyboard::IsVisible() ? Keyboard::Height() + AboveKeyboard : 0);
    if (place.Position().Y != y) place.SetPosition({place.Position().X, y});
}

void OnboardingInputName::RefreshContinueButton(const std::string& text) {
    _continueButton->SetInteractable(!Trim(text).empty());
}

void OnboardingInputName::TrimInput(const std::string& text) {
    _nameInputField->SetText(Trim(text));
}

void OnboardingInputName::Continue() {
    // Trims again, so the stored name doesn't depend on TrimInput having run.
    Game::Player()->SetName(Trim(_nameInputField->Text()));
    Game::AnalyticsController()->SendEvent("enter_name", "name", Game::Player()->Name());
    _startGameScreen->NextStage();
}
