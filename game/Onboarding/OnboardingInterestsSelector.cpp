/*
 * Creates a toggle for each configured interest and counts those that are on. Reaching the wanted
 * number moves the screen forward and locks the unchosen toggles; switching one off again steps
 * back and unlocks them. The chosen names are collected at the moment of locking, and Done or a
 * skip passes them to the player.
 */
#include "game/Onboarding/OnboardingInterestsSelector.h"

#include "engine/Scene/Template.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Extensions/RandomExtensions.h"
#include "game/Game.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Player/Player.h"
#include "game/Player/PlayerConfigReader.h"

#include <fmt/format.h>

REGISTER_COMPONENT(OnboardingInterestsSelector)

void OnboardingInterestsSelector::Init() {
    const PlayerConfigReader& config = *Game::GameBalance()->PlayerConfigReader();
    for (const std::string& interest : config.GetPlayerInterests()) {
        auto& element = Template::Create<InterestToggle>(_element, Container());
        element.Init(interest, config.GetEmojiByInterestID(interest));
        element.Toggle().OnChanged.Add(this, &OnboardingInterestsSelector::OnToggled);
        _instantiatedInterestElements.emplace_back(&element);
    }
    _doneButton->OnClick.Add(this, &OnboardingInterestsSelector::Done);
}

// The clamp keeps the goal reachable: a setting of 5 with only 3 interests gives 3, and a negative
// one gives 0.
int OnboardingInterestsSelector::Wanted() const {
    const int most = static_cast<int>(_instantiatedInterestElements.size());
    return std::clamp(Game::GameBalance()->GeneralSettings()->NumberOfPlayerInterests, 0, most);
}

void OnboardingInterestsSelector::OnEnable() {
    ShowCount();
    // The count outlives a disable, so a question reopened with a complete choice goes straight on
    // to the final stage.
    if (_selectedInterestsCount == Wanted()) {
        Screen().NextStage();
        LockOthers();
    } else {
        Super::OnEnable();
    }
}

void OnboardingInterestsSelector::OnToggled(bool isOn) {
    if (isOn) {
        Screen().CheerMascot();
        // The new count is compared here, but the old one when switching off. With 3 wanted, going
        // from 2 to 3 moves forward and from 3 to 2 moves back, while from 2 to 1 changes no
        // stage.
        if (++_selectedInterestsCount == Wanted()) {
            Screen().NextStage();
            LockOthers();
        }
    } else {
        UnlockAll();
        if (_selectedInterestsCount-- == Wanted()) {
            Screen().PreviousStage();
            Super::OnEnable();
        }
    }
    ShowCount();
}

void OnboardingInterestsSelector::ShowCount() {
    _selectedInterestCountText->SetText(
        fmt::format("{}: {}/{}", Localize("profile_save", {{"num", Wanted()}}), _selectedInterestsCount, Wanted()));
    _doneButton->GetObject().SetActive(_selectedInterestsCount == Wanted());
}

void OnboardingInterestsSelector::LockOthers() {
    Screen().UpdateMascotLozalizedPhrase(_secondLocalizedPhraseKey);
    _selectedInterestNames.clear();
    // Names follow the order of the created toggles, not the order of tapping. Chosen toggles stay
    // usable, so the player can still take one back.
    for (const auto& element : _instantiatedInterestElements) {
        if (element->Toggle().IsOn()) _selectedInterestNames.push_back(element->InterestName());
        element->Toggle().SetInteractable(element->Toggle().IsOn());
    }
}

void OnboardingInterestsSelector::UnlockAll() {
    _selectedInterestNames.clear();
    for (const auto& element : _instantiatedInterestElements)
        element->Toggle().SetInteractable(true);
}

void OnboardingInterestsSelector::Done() {
    // The button is active only at the full count, when LockOthers has filled the names.
    Game::Player()->SetInterests(_selectedInterestNames);
    Game::AnalyticsController()->SendEvent("interest_save", "count", static_cast<int>(_selectedInterestNames.size()));
    StartGameScreen::Finish();
}

void OnboardingInterestsSelector::ApplySkipParameters() {
    // The names are filled only for a complete choice, so a player who skips with 2 of 3 chosen
    // gets a random set instead.
    std::vector<std::string> interests = _selectedInterestNames;
    if (interests.empty()) {
        interests = Game::GameBalance()->PlayerConfigReader()->GetPlayerInterests();
        Shuffle(interests);
        // Without the minimum, a setting above the number of interests would pad the list with
        // empty names.
        interests.resize(
            std::min<std::size_t>(interests.size(), Game::GameBalance()->GeneralSettings()->NumberOfPlayerInterests));
    }
    Game::Player()->SetInterests(std::move(interests));
}
