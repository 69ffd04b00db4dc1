#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Caption.h"
#include "engine/Ui/Toggle.h"
#include "game/Tabs/BaseTab.h"

class SoundPlayer;

/// The tab with the player's own profile, the state of VIP, and the settings. Larger settings open as pages in place of
/// the tab.
class ProfileTab : public BaseTab {
    COMPONENT(ProfileTab, BaseTab, _buyingSource, _mainContent, _hintAnimation, _genderScreen, _avatarsScreen,
              _interestsScreen, _zodiacScreen, _synchronizationScreen, _languagesScreen, _avatarImage,
              _avatarPremiumFrame, _vfxVipGold, _vfxVipSilver, _interests, _interestTemplate, _zodiacIcon, _genderText,
              _languageText, _synchronizationText, _versionText, _musicToggle, _soundsToggle, _avatarButtons,
              _interestsButton, _zodiacButton, _vipButton, _genderButton, _languagesButton, _synchronizationButton,
              _feedbackButton, _showcaseButton, _termsButton, _privacyButton, _licenceButton, _deleteButton,
              _newContentButton)

public:
    /// Switches the hub to this tab. Null when the hub isn't open.
    static ProfileTab* GoTo();

    /// Opens a page in place of the tab, or closes it. The hub's tab bar is hidden while a page is open.
    void SwitchSelectorState(Object& selector);
    void SwitchPreferredGenderScreen() { Open(*_genderScreen); }
    void OpenAvatarsScreen() { Open(*_avatarsScreen); }
    void OpenSynchronizationScreen() { Open(*_synchronizationScreen); }
    void OpenLanguagesScreen() { Open(*_languagesScreen); }

    void RefreshAvatarImage();
    void RefreshInterests();
    void RefreshZodiac();
    void CompleteTutorial();

    void ShowVipStatusInfo();
    void SendFeedback();
    void OpenKVODShowcase();
    void DeleteData();
    void ToTermsOfService();
    void ToPrivacyPolicy();
    void ToDataPrivacy();
    void SwitchMusicState(bool isOn);
    void SwitchSoundsState(bool isOn);

protected:
    void OnCreate() override;
    void OnEnable() override { Refresh(); }
    void OnStart() override;
    void BeforeDestroy() override;

private:
    void ConnectButtons();
    void Open(Object& selector);
    void Refresh();
    void RefreshEffects();
    void RefreshSettings();
    void RefreshNewContent();

    std::string _buyingSource;
    Ref<Object> _mainContent;
    Ref<Button> _hintAnimation;

    Ref<Object> _genderScreen, _avatarsScreen, _interestsScreen, _zodiacScreen, _synchronizationScreen,
        _languagesScreen;
    Ref<Object> _openScreen;

    Ref<Image> _avatarImage;
    Ref<Object> _avatarPremiumFrame, _vfxVipGold, _vfxVipSilver;
    Ref<Object> _interests;
    std::string _interestTemplate;
    std::vector<Ref<Object>> _interestTexts;
    Ref<Caption> _zodiacIcon;
    Ref<Label> _genderText, _languageText, _synchronizationText, _versionText;
    Ref<Toggle> _musicToggle, _soundsToggle;

    std::vector<Ref<Button>> _avatarButtons;
    Ref<Button> _interestsButton, _zodiacButton, _vipButton, _genderButton, _languagesButton, _synchronizationButton,
        _feedbackButton, _showcaseButton, _termsButton, _privacyButton, _licenceButton, _deleteButton,
        _newContentButton;
};
