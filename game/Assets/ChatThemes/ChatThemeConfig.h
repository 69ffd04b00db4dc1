#pragma once

#include "engine/Core/Record.h"

#include <string>
#include <vector>

/// A small template on the corner of the free answers.
struct ChatThemeDecorConfig {
    std::string id;
    std::string path;
    RECORD(ChatThemeDecorConfig, id, path)
};

/// One look of the chat. Pictures are paths, colours and gradients are names of Style.xml (a colour may also be written
/// out). What a theme leaves empty stays as the templates have it.
struct ChatThemeConfig {
    std::string Id;
    std::string Icon;
    std::string Cover;
    std::string Background;
    std::string SystemMessageBackgroundColor;
    std::string OutBubbleBackgroundGradient;  ///< this one and the next also paint the free answers
    std::string OutBubbleTextColor;
    std::string InBubbleBackgroundColor;
    std::string InBubbleTextColor;
    std::string ScrollFadeTopColor;
    std::string OptionGroupBackgroundColor;
    std::string ProfilePictureOverlayGradient;  ///< the ground of her face and name
    std::string EmojiBackgroundColor;
    std::string TypingDelayMessageBackgroundColor;
    std::string TypingDelayMessageDotsColor;
    std::vector<ChatThemeDecorConfig> OptionButtonDecorConfigItems;
    std::string InBubbleAudioProgressColor;
    std::string InBubbleAudioAnimationColor;
    std::string GoToContentIconColor;
    RECORD(ChatThemeConfig, Id, Icon, Cover, Background, SystemMessageBackgroundColor, OutBubbleBackgroundGradient,
           OutBubbleTextColor, InBubbleBackgroundColor, InBubbleTextColor, ScrollFadeTopColor,
           OptionGroupBackgroundColor, ProfilePictureOverlayGradient, EmojiBackgroundColor,
           TypingDelayMessageBackgroundColor, TypingDelayMessageDotsColor, OptionButtonDecorConfigItems,
           InBubbleAudioProgressColor, InBubbleAudioAnimationColor, GoToContentIconColor)
};

/// All looks that ship with the game.
struct ChatThemesConfig {
    static constexpr const char* LocalPath = "ChatThemes/ThemesConfig";

    ChatThemeConfig GeneralTheme;  ///< free for everybody, and not among the others
    std::vector<ChatThemeConfig> Themes;
    RECORD(ChatThemesConfig, GeneralTheme, Themes)
};
