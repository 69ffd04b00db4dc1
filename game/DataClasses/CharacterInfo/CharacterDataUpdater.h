#pragma once

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

/// Reads from the studio which photos and voice messages a character has. Used by `CharacterInfo::ProcessPhotoData`.
class CharacterDataUpdater {
public:
    static Task<bool> ProcessPhotoDataForCharacter(CharacterInfo& characterInfo);
    static Task<bool> ProcessAudioMessagesDataForCharacter(CharacterInfo& characterInfo);

    /// The character's chat listens, because it saves which photos and messages the player has opened.
    static inline Event<CharacterInfo&, const std::vector<PhotoInfo>&> OnPhotosRead;
    static inline Event<CharacterInfo&, const std::vector<AudioMessageVO>&> OnAudioMessagesRead;
};
