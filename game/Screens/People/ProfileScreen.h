/*
 * Declares a character screen that combines content widgets, a tab bar, two hints and buttons for
 * sharing, themes and resetting the story. Between calls it keeps the theme manager, the running
 * brush hint and the outside request for a local gems counter. The hint methods and the counter
 * methods depend on each other, because an active brush hint also calls for the local counter.
 */
#pragma once

#include "game/Screens/People/BaseCharacterScreen.h"
#include "game/UI/TabBar/TabBarController.h"

class Button;
class CharacterNameField;
class CharacterProgressChatView;
class CharacterTypeIcon;
class CharacterZodiacView;
class GoldenTicketBanner;
class GoldenTicketIcon;
class ChatThemeLocalManager;
class LoadableIcon;
class ProfileContentTab;
class ProfileDescription;
class ShareTutorial;
struct PurchaseSourceInfo;

/// The profile of a matched character: texts, relationship level, photos, voice messages and dates.
///
///     ProfileScreen::Show(character);
class ProfileScreen : public BaseCharacterScreen {
    COMPONENT(ProfileScreen, BaseCharacterScreen, _characterIcon, _characterName, _characterTypeIcon, _zodiac,
              _description, _characterProgressView, _backButton, _shareProfileButton, _shareTutorial,
              _changeThemeButton, _brushIconMark, _brushTutorial, _brushTutorialBackground, _resetStoryButton,
              _localGemsCounter, _tabBarController, _tabToggleData, _goldenTicketBanner, _goldenTicketIcon)

public:
    static constexpr const char* LogChannel = "ProfileScreen";

    /// Null when the screen manager queues the profile.
    static ProfileScreen* Show(CharacterInfo& info);

    /// For hints that darken the screen, including the global counter of gems.
    void SetLocalGemsCounterActive(bool isActive);
    // Also offers tickets on the way out; a call while the screen is already leaving does nothing.
    void CloseScreen() override;

protected:
    void OnCreate() override;
    void OnStart() override;
    void OnDisable() override;
    void OnDestroy() override;
    void OnSetup() override;
    void OnInfoUpdated() override;
    void OnScreenFocusLeave() override;

private:
    void InitTabs();
    // Call it after a change to either reason for the local counter: the outside request or the
    // brush hint.
    void RefreshLocalCounter();

    void StartHints();
    Routine ShowBrushTutorial();
    void SetBrushTutorialActive(bool isActive);
    // Cuts the hint short, and then the sharing hint isn't tried.
    void EndBrushTutorial();
    void TryShowShareTutorial();

    void Share();
    void ChangeTheme();
    void AskToResetStory();
    void ResetStory(const std::string& characterId);

    Ref<LoadableIcon> _characterIcon;
    Ref<CharacterNameField> _characterName;
    Ref<CharacterTypeIcon> _characterTypeIcon;
    Ref<CharacterZodiacView> _zodiac;
    Ref<ProfileDescription> _description;
    Ref<CharacterProgressChatView> _characterProgressView;
    Ref<Button> _backButton;
    Ref<Button> _shareProfileButton;
    Ref<ShareTutorial> _shareTutorial;
    Ref<Button> _changeThemeButton;
    Ref<Object> _brushIconMark;  ///< shown when there is a theme that the player hasn't seen
    Ref<Object> _brushTutorial;
    Ref<Button> _brushTutorialBackground;
    Ref<Button> _resetStoryButton;
    Ref<Object> _localGemsCounter;
    Ref<TabBarController> _tabBarController;
    std::vector<TabToggleData> _tabToggleData;  ///< the target of each is a `ProfileContentTab`
    Ref<GoldenTicketBanner> _goldenTicketBanner;
    Ref<GoldenTicketIcon> _goldenTicketIcon;

    Ref<ChatThemeLocalManager> _chatThemeManager;
    // Null when the brush hint isn't waiting for its time to pass.
    RoutineRef _brushTutorialCoroutine;
    // Kept apart from the hint's state, so that the end of the hint doesn't drop a request from
    // outside.
    bool _localCounterActivityIsRequestedExternally = false;
};
