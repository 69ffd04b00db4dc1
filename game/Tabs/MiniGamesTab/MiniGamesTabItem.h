/*
 * Ties the texts, buttons and cells of a page to one game id. Init has to run before Refresh,
 * because the lookups go by that id. Results and counts aren't kept here: they are read from the
 * manager at each refresh.
 */
#pragma once

#include "engine/Ui/Line.h"
#include "game/Tabs/MiniGamesTab/MiniGameAttemptCell.h"
#include "game/Tabs/MiniGamesTab/MiniGameStreakPanel.h"
#include "game/UIElements/LocalizedTimer.h"

/// The page of one mini game: its picture, the results of today's levels and the buttons to play.
class MiniGamesTabItem : public Component {
    COMPONENT(MiniGamesTabItem, Component, _picture, _infoButton, _nonVipInfoIcon, _vipInfoIcon, _tutorialButton,
              _miniGameNameTextLocalizer, _descriptionTextLocalizer, _cellTemplate, _cells, _streakPanel, _launchButton,
              _launchButtonTextLocalizer, _repeatButton, _repeatButtonTextLocalizer, _repeatFilmIcon, _repeatIcon,
              _allLevelsCompleted, _localizedResetTimer)

public:
    static constexpr const char* LogChannel = "MiniGamesTabItem";
    static constexpr const char* LaunchButtonPlayLocalizationKey = "minigames_play";
    static constexpr const char* LaunchButtonContinueLocalizationKey = "btn_continue";

    // Call once, right after the page is created: it adds the picture below its parent object and
    // ends with the first Refresh.
    void Init(const std::string& miniGameId);
    /// Also clears the game's progress when a new day has begun.
    void Refresh();

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void RefreshButtons();
    void RefreshAttemptCells();
    void LaunchGame();
    void RepeatGame();
    const std::string& AdPlacementId() const;
    // Decides both the icon of the repeat button and whether a repeat shows a video first. It is
    // asked again at the tap, so the answer may differ from the icon.
    bool IsFilmReady() const;
    void ShowTutorialAboutCurrentGame();
    void OnInfoButtonClick();

    Ref<Object> _picture;
    Ref<Button> _infoButton;  ///< offers the additional levels of VIP; not interactable with VIP
    SpriteRef _nonVipInfoIcon;
    SpriteRef _vipInfoIcon;
    Ref<Button> _tutorialButton;
    Ref<TextLocalizer> _miniGameNameTextLocalizer;
    Ref<TextLocalizer> _descriptionTextLocalizer;
    std::string _cellTemplate;
    Ref<Row> _cells;
    Ref<MiniGameStreakPanel> _streakPanel;
    Ref<Button> _launchButton;
    Ref<TextLocalizer> _launchButtonTextLocalizer;
    Ref<Button> _repeatButton;
    Ref<TextLocalizer> _repeatButtonTextLocalizer;
    SpriteRef _repeatFilmIcon;
    SpriteRef _repeatIcon;
    // Excludes the launch and repeat buttons: it is active only when both are hidden.
    Ref<Object> _allLevelsCompleted;
    // Counts down to the next midnight and then calls Refresh.
    Ref<LocalizedTimer> _localizedResetTimer;

    std::string _miniGameId;
    // Cell i shows level i. The list only grows, so it can be longer than today's number of
    // levels.
    std::vector<Ref<MiniGameAttemptCell>> _miniGameAttemptCells;
};
