#pragma once

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

/// Reads which photos and voice messages the studio has of somebody; `CharacterInfo::ProcessPhotoData` asks for it.
class CharacterDataUpdater {
public:
    static Task<bool> ProcessPhotoDataForCharacter(CharacterInfo& characterInfo);
    static Task<bool> ProcessAudioMessagesDataForCharacter(CharacterInfo& characterInfo);

    /// Her chat keeps what the player has done with each of them.
    static inline Event<CharacterInfo&, const std::vector<PhotoInfo>&> OnPhotosRead;
    static inline Event<CharacterInfo&, const std::vector<AudioMessageVO>&> OnAudioMessagesRead;
};
