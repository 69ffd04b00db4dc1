/*
 * Lets the player choose a fixed number of interests. Init builds a toggle for each interest in
 * the config; every change leads to ShowSelection, which counts the toggles, locks the rest at the
 * limit and shows the done button at the exact number. The toggles hold the unsaved choice, and
 * only Done writes it to the player.
 */
#include "game/Tabs/ProfileTab/ProfileInterestsSelector.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Player/Player.h"
#include "game/Player/PlayerConfigReader.h"
#include "game/Tabs/ProfileTab/ProfileTab.h"

#include <fmt/format.h>

REGISTER_COMPONENT(ProfileInterestsSelector)

static bool IsSaved(const std::string& interest) {
    return std::ranges::count(Game::Player()->Interests(), interest) > 0;
}

void ProfileInterestsSelector::Init() {
    const PlayerConfigReader& config = *Game::GameBalance()->PlayerConfigReader();
    for (const std::string& interest : config.GetPlayerInterests()) {
        auto& element = Template::Create<InterestToggle>(_element, _gridContainer.Get());
        element.Init(interest, config.GetEmojiByInterestID(interest));
        // Set before the listener is added, so this can't call ShowSelection while the list is
        // still being built.
        element.Toggle().SetOn(IsSaved(interest));
        element.Toggle().OnChanged.Add(this, [this](bool) { ShowSelection(); });
        _instantiatedInterestElements.emplace_back(&element);
    }
    _doneButton->OnClick.Add(this, &ProfileInterestsSelector::Done);
}

void ProfileInterestsSelector::OnEnable() {
    Super::OnEnable();
    for (const auto& element : _instantiatedInterestElements) {
        // Returns to the saved choice, which drops changes from an earlier visit that was closed
        // without Done.
        element->SetEnabled(IsSaved(element->InterestName()));
        element->Localize();
    }
    ShowSelection();
    // ShowSelection has just shown the button if the saved number is complete. It is hidden again
    // because nothing has changed yet; the next toggle change decides anew.
    _doneButton->GetObject().SetActive(false);
}

std::vector<std::string> ProfileInterestsSelector::SelectedInterestNames() const {
    std::vector<std::string> names;
    for (const auto& element : _instantiatedInterestElements)
        if (element->Toggle().IsOn()) names.push_back(element->InterestName());
    return names;
}

void ProfileInterestsSelector::ShowSelection() {
    const int count = static_cast<int>(SelectedInterestNames().size());
    // Limited to the number of toggles, as the done button could otherwise never appear: a setting
    // of 5 with only 3 interests asks for 3.
    const int wanted = std::clamp(Game::GameBalance()->GeneralSettings()->NumberOfPlayerInterests, 0,
                                  static_cast<int>(_instantiatedInterestElements.size()));
    // An old save may hold more interests than the player can choose now.
    for (const auto& element : _instantiatedInterestElements)
        element->Toggle().SetInteractable(count < wanted || element->Toggle().IsOn());
    _selectedInterestCountText->SetText(
        fmt::format("{}: {}/{}", Localize("profile_save", {{"num", wanted}}), count, wanted));
    // The number must match exactly. With 7 saved and 5 wanted the button stays hidden and only
    // the chosen toggles react, until two of them are switched off.
    _doneButton->GetObject().SetActive(count == wanted);
}

void ProfileInterestsSelector::Done() {
    // Stored first, because both the analytics count and the tab's refresh read the interests back
    // from the player.
    Game::Player()->SetInterests(SelectedInterestNames());
    Game::AnalyticsController()->SendEvent("interest_save", "count",
                                           static_cast<int>(Game::Player()->Interests().size()));
    Tab().RefreshInterests();
    Close();
}
