#pragma once

#include "engine/Core/Record.h"

#include <string>
#include <vector>

/// The look of the popup with the prize of a whole day. The colour is a name of Style.xml.
struct StreakSettings {
    std::string streakSprite;
    std::string glowColor = "White";

    RECORD(StreakSettings, streakSprite, glowColor)
};

/// The pictures and texts of one level game: a file of `MiniGamesSettings/`. Pictures are paths for `Sprites::Find`.
struct MiniGameSettings {
    std::string id;
    std::string adPlacementId;  ///< the rewarded video that lets the player repeat a lost round
    std::string inMiniGameBackground;
    std::string gameNameLocalizationKey;
    std::string descriptionLocalizationKey;
    std::string victoryLocalizationKey;
    std::string tabPicture;  ///< a template, which depends on the player's preferred gender
    bool usesIcons = false;  ///< the board shows faces instead of whole portraits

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
