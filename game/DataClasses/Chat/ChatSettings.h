#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

/// The delays of a chat, in seconds.
struct ChatSettings : ConfigBase {
    int MessagesUntilEmojiExpires = 10;
    float EmojiAutoOpenDelay = 0.5f;
    float ShowPlayerEmojiDelay = 0.3f;
    float CharReactionDelaySec = 1;
    float DelayBetweenTyping = 0.5f;
    float CharReadingPerSymbolDelay = 0.015f;
    float ConstantTypingDelayPart = 0.2f;
    float DynamicTypingDelayMultiplier = 0.03f;  ///< for each letter
    float DelayBeforePhoto = 0.6f;
    float DelayBeforeAudioMessage = 0.6f;
    float DelayBeforeOfflinePopup = 3;
    float TypingAndClearingAnimationChance = 0.15f;  ///< that the character types, stops, and types again

    /// The game's record; the built-in one while there is no game.
    static const ChatSettings& Current();

    RECORD_OF(ChatSettings, ConfigBase, MessagesUntilEmojiExpires, EmojiAutoOpenDelay, ShowPlayerEmojiDelay,
              CharReactionDelaySec, DelayBetweenTyping, CharReadingPerSymbolDelay, ConstantTypingDelayPart,
              DynamicTypingDelayMultiplier, DelayBeforePhoto, DelayBeforeAudioMessage, DelayBeforeOfflinePopup,
              TypingAndClearingAnimationChance)
};
