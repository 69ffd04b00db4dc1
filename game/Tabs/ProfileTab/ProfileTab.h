#pragma once

#include "engine/Ui/Button.h"
#include "game/Tabs/BaseTab.h"
#include "game/UIElements/LanguagesDropdown.h"

/// The place of the player's profile, which is still to be built: it says so. The languages can be chosen already.
class ProfileTab : public BaseTab {
    COMPONENT(ProfileTab, BaseTab, _mainContent, _languagesScreen, _languages, _languagesButton, _backButton)

public:
    void OpenLanguagesScreen();
    /// Opens a page over the tab, or closes it. The hub's bar makes room meanwhile.
    void SwitchSelectorState(Object& selector);

protected:
    void OnCreate() override;
    void BeforeDestroy() override { CloseLanguagesScreen(); }

private:
    void CloseLanguagesScreen();

    Ref<Object> _mainContent;
    Ref<Object> _languagesScreen;
    Ref<LanguagesDropdown> _languages;
    Ref<Button> _languagesButton;
    Ref<Button> _backButton;
};
