/*
 * Fills the proposal to switch language for one of two reasons and passes the player's choices on.
 * SetType picks the art and the text and is separate from OnStart, so whoever creates the popup
 * has to call it. Yes leads to the page of languages in the profile, while the other two buttons
 * just close the popup.
 */
#include "game/PopUps/Notices/LanguageChangeProposalPopup.h"

#include "game/Game.h"
#include "game/Managers/Localization/LanguageChangeProposalManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/MainScreen.h"
#include "game/Tabs/ProfileTab/ProfileTab.h"

REGISTER_COMPONENT(LanguageChangeProposalPopup)

void LanguageChangeProposalPopup::SetType(PopupType type) {
    const bool isStory = type == PopupType::Story;
    _swipesArt->SetActive(!isStory);
    _storyArt->SetActive(isStory);
    // Only a story lets the player refuse further proposals; for swipes the toggle is hidden.
    _dontShowAgainContainer->SetActive(isStory);
    _switchText->Localize(isStory ? "language_switch_updates" : "language_switch_matches");
}

void LanguageChangeProposalPopup::OnStart() {
    Super::OnStart();
    _yesButton->OnClick.Add(this, &LanguageChangeProposalPopup::OnYesButtonClicked);
    _noButton->OnClick.Add(this, &LanguageChangeProposalPopup::CloseScreen);
    _closeButton->OnClick.Add(this, &LanguageChangeProposalPopup::CloseScreen);
    _dontShowAgainToggle->OnChanged.Add(this, &LanguageChangeProposalPopup::OnDontShowAgainChanged);
    Game::LanguageChangeProposalManager()->SendWindowOpenedAnalytics();
}

void LanguageChangeProposalPopup::OnDontShowAgainChanged(bool isOn) {
    // Passed on at each change, so the choice doesn't depend on which button closes the popup.
    Game::LanguageChangeProposalManager()->SetDontShowAgain(isOn);
}

/// Also the screens below the chat are closed, for example the store in which its character was bought.
void LanguageChangeProposalPopup::OnYesButtonClicked() {
    Game::ScreenManager()->CloseScreensExceptMain();
    if (ProfileTab* tab = ProfileTab::GoTo()) tab->OpenLanguagesScreen();
}
