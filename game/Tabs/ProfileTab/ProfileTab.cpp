#include "game/Tabs/ProfileTab/ProfileTab.h"

#include "game/Screens/MainScreen.h"

REGISTER_COMPONENT(ProfileTab)

void ProfileTab::OnCreate() {
    Super::OnCreate();
    _languagesButton->OnClick.Add(this, &ProfileTab::OpenLanguagesScreen);
    _backButton->OnClick.Add(this, &ProfileTab::CloseLanguagesScreen);
    _languages->OnCloseRequired.Add(this, &ProfileTab::CloseLanguagesScreen);
}

void ProfileTab::OpenLanguagesScreen() {
    if (!_languagesScreen->IsActive()) SwitchSelectorState(*_languagesScreen);
}

void ProfileTab::CloseLanguagesScreen() {
    if (_languagesScreen->IsActive()) SwitchSelectorState(*_languagesScreen);
}

void ProfileTab::SwitchSelectorState(Object& selector) {
    const bool opens = !selector.IsActive();
    selector.SetActive(opens);
    _mainContent->SetActive(!opens);
    if (auto* hub = FindAbove<MainScreen>()) hub->SetTopButtonsActive(!opens);
}
