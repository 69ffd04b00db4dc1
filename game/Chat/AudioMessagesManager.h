#pragma once

#include "engine/Core/Ref.h"
#include "game/DataClasses/Chat/AudioMessagePricesConfig.h"

class CharacterInfo;

/// The voice messages of one character in the player's language, with their prices and which of them are hot.
class AudioMessagesManager {
public:
    struct AudioMessageInfo {
        AudioMessagePrice price;
        AudioMessageType type = AudioMessageType::Default;
    };

    void Init(CharacterInfo& characterInfo);

    std::vector<AudioMessageVO> GetAvailableAudioMessages() const;
    /// Null when the character has no such message in this language.
    const AudioMessageVO* GetAudioMessageDataById(std::string_view id) const;
    /// A message that isn't listed counts as an ordinary one.
    AudioMessageInfo GetAudioMessageInfo(std::string_view audioMessageId, int seconds) const;
    bool IsHot(std::string_view audioMessageId) const;

private:
    Ref<CharacterInfo> _characterInfo;
};
