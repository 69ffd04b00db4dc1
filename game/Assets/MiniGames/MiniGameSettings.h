#pragma once

#include "engine/Core/Record.h"

#include <string>
#include <vector>

/// How the prize of a whole day looks in its popup. The colour is one of the style's.
struct StreakSettings {
    std::string streakSprite;
    std::string glowColor = "White";

    RECORD(StreakSettings, streakSprite, glowColor)
};

/// The looks and words of one level game: a file of `MiniGamesSettings/`. Pictures are paths for `Sprites::Find`.
struct MiniGameSettings {
    std::string id;
    std::string adPlacementId;  ///< the film before a lost round is played again
    std::string inMiniGameBackground;
    std::string gameNameLocalizationKey;
    std::string descriptionLocalizationKey;
    std::string victoryLocalizationKey;
    std::string tabPicture;  ///< a template, which follows whom the player wants to meet
    bool usesIcons = false;  ///< the board shows faces, not whole portraits

    std::string defaultStreakPanelIcon;
    std::string availableStreakPanelIcon;
    std::string blockedStreakPanelIcon;
    StreakSettings defaultStreakSettings;
    StreakSettings availableStreakSettings;
    StreakSettings blockedStreakSettings;

    std::string tutorialHeaderSpriteFemale;
    std::string tutorialHeaderSpriteMale;
    std::string tutorialHeaderSpriteEveryone;
    std::vector<std::string> tutorialLocalizationKeys;
    bool useCustomTutorialPopup = false;
    std::string customTutorialPopupId;

    RECORD(MiniGameSettings, id, adPlacementId, inMiniGameBackground, gameNameLocalizationKey,
           descriptionLocalizationKey, victoryLocalizationKey, tabPicture, usesIcons, defaultStreakPanelIcon,
           availableStreakPanelIcon, blockedStreakPanelIcon, defaultStreakSettings, availableStreakSettings,
           blockedStreakSettings, tutorialHeaderSpriteFemale, tutorialHeaderSpriteMale, tutorialHeaderSpriteEveryone,
           tutorialLocalizationKeys, useCustomTutorialPopup, customTutorialPopupId)
};
