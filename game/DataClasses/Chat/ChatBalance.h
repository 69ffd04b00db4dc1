#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// Named numbers: the prices of answers, and how much each action adds to the relationship. Stories may use other keys.
struct ChatBalance : ConfigBase {
    static constexpr const char* BlowAKissKey = "blow_a_kiss";
    static constexpr const char* BlowAKissTicketsKey = "blow_a_kiss_tickets";
    static constexpr const char* CharacterEmojiProgressKey = "emoji_char";
    static constexpr const char* OpenPhotoProgressKey = "open_photo_progress";
    static constexpr const char* OpenAudioMessageProgressKey = "open_audio_message";
    static constexpr const char* PlayerEmojiProgressOverrideKey = "player_emoji_progress_override";
    static constexpr const char* PaidOptionProgressOverrideKey = "paid_option_progress_override";
    static constexpr const char* DefaultChoicePriceKey = "default_price";

    struct BalanceValue {
        std::string Key;
        float Value = 0;
        RECORD(BalanceValue, Key, Value)
    };
    std::vector<BalanceValue> Values;

    static ChatBalance CreateDefault();
    /// The game's record; the built-in one while there is no game.
    static const ChatBalance& Current();

    std::optional<float> TryGetValue(std::string_view key) const;
    /// 0 for a key that is missing.
    float GetValue(std::string_view key) const { return TryGetValue(key).value_or(0); }
    int GetIntValue(std::string_view key) const;

    RECORD_OF(ChatBalance, ConfigBase, Values)
};
