#pragma once

#include "engine/Core/Ref.h"
#include "game/DataClasses/Chat/AudioMessagePricesConfig.h"

class CharacterInfo;

/// The voice messages of one person in the player's language: which are hot, and what each costs.
class AudioMessagesManager {
public:
    struct AudioMessageInfo {
        AudioMessagePrice price;
        AudioMessageType type = AudioMessageType::Default;
    };

    void Init(CharacterInfo& characterInfo);

    std::vector<AudioMessageVO> GetAvailableAudioMessages() const;
    /// Null when she has none of that id in this language.
    const AudioMessageVO* GetAudioMessageDataById(std::string_view id) const;
    /// One that isn't listed is an ordinary one.
    AudioMessageInfo GetAudioMessageInfo(std::string_view audioMessageId, int seconds) const;
    bool IsHot(std::string_view audioMessageId) const;

private:
    Ref<CharacterInfo> _characterInfo;
};
