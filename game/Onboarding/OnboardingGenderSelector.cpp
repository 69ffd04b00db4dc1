/*
 * Runs the question with its own look: while it is open, the promo text is shown instead of the
 * background and the default mascot stands in for the others. The toggle holds the choice until
 * Continue stores it, restores the background, shows the matching mascot and moves the screen on.
 */
#include "game/Onboarding/OnboardingGenderSelector.h"

#include "game/Game.h"
#include "game/Player/GenderConfig.h"
#include "game/Player/Player.h"

REGISTER_COMPONENT(OnboardingGenderSelector)

void OnboardingGenderSelector::OnEnable() {
    Super::OnEnable();
    _promoText->SetActive(true);
    _background->SetActive(false);
    ShowMascot(Gender::None);
    Screen().CloseBubble();

    // After a step back, the switch still shows the player's own choice.
    _genderToggle->SetupGenderToggles(GenderConfig::Get().onBoardingGenderByDefault);
    // Must follow the toggle setup, which reads the stored LGBT preference for its switch; the
    // other way round the switch would show the config value.
    Game::Player()->SetIsLgbtPreferred(GenderConfig::Get().isOnboardingLgbtActive);
    _genderToggle->OnAnyToggleSelected.Add(this, &OnboardingGenderSelector::RefreshContinueButton);
    _continueButton->OnClick.Add(this, &OnboardingGenderSelector::Continue);
    RefreshContinueButton();
}

void OnboardingGenderSelector::OnDisable() {
    if (_genderToggle)
        _genderToggle->OnAnyToggleSelected.Remove(this, &OnboardingGenderSelector::RefreshContinueButton);
    if (_continueButton) _continueButton->OnClick.Remove(this, &OnboardingGenderSelector::Continue);
    Super::OnDisable();
}

void OnboardingGenderSelector::RefreshContinueButton() {
    // With a default of None no toggle is on, so the button stays blocked until the player picks
    // one.
    _continueButton->SetInteractable(_genderToggle->IsAnyGenderToggleSelected());
}

void OnboardingGenderSelector::Continue() {
    _genderToggle->SaveSelectedGender();
    _promoText->SetActive(false);
    _background->SetActive(true);
    // Reads the preference back from the player, so the save has to come first.
    ShowMascot(Game::Player()->PreferredGender());
    Screen().NextStage();
}

void OnboardingGenderSelector::ShowMascot(Gender gender) {
    _defaultMascot->SetActive(gender == Gender::None);
    _everyoneMascot->SetActive(gender == Gender::Everyone);
    _maleMascot->SetActive(gender == Gender::Male);
    _femaleMascot->SetActive(gender == Gender::Female);
}

void OnboardingGenderSelector::ApplySkipParameters() {
    Game::Player()->SetPreferredGender(Gender::Female);
}
