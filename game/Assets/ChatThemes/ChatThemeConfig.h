#pragma once

#include "engine/Core/Record.h"

#include <string>
#include <vector>

/// A small template at the corner of the free answers.
struct ChatThemeDecorConfig {
    std::string id;
    std::string path;
    RECORD(ChatThemeDecorConfig, id, path)
};

/// One chat theme. Pictures are paths; colours and gradients are names of Style.xml, or HTML colours. Empty members
/// keep the look of the templates.
struct ChatThemeConfig {
    std::string Id;
    std::string Icon;
    std::string Cover;
    std::string Background;
    std::string SystemMessageBackgroundColor;
    std::string OutBubbleBackgroundGradient;  ///< this one and the next also colour the free answers
    std::string OutBubbleTextColor;
    std::string InBubbleBackgroundColor;
    std::string InBubbleTextColor;
    std::string ScrollFadeTopColor;
    std::string OptionGroupBackgroundColor;
    std::string ProfilePictureOverlayGradient;  ///< the background of the character's picture and name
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

/// All packaged chat themes.
struct ChatThemesConfig {
    static constexpr const char* LocalPath = "ChatThemes/ThemesConfig";

    ChatThemeConfig GeneralTheme;  ///< free for all players; not part of `Themes`
    std::vector<ChatThemeConfig> Themes;
    RECORD(ChatThemesConfig, GeneralTheme, Themes)
};
