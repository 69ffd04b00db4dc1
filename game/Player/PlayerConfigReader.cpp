/*
 * Parses the packaged JSON once in the constructor and derives from it the interest ids, an emoji
 * map and separate lists of free and premium avatars. Later lookups take emojis from the map but
 * search the avatars in the parsed record itself.
 */
#include "game/Player/PlayerConfigReader.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"

PlayerConfigReader::PlayerConfigReader()
    : _playerConfig(ReadJson<PlayerConfig>(Resources::ReadText(PlayerConfigLocalPath))) {
    // An id that is listed twice appears twice in `_interests`, while the map keeps its last
    // emoji.
    for (const PlayerInterestsData& interest : _playerConfig.PlayerInterestsDatas) {
        _interests.push_back(interest.InterestID);
        _emojiByInterestID[interest.InterestID] = interest.Emoji;
    }
    for (const PlayerAvatarData& avatar : _playerConfig.PlayerAvatarData)
        (avatar.IsPremium ? _premiumAvatarDataList : _freeAvatarDataList).push_back(avatar);
}

const std::string& PlayerConfigReader::GetEmojiByInterestID(const std::string& interest) const {
    static const std::string none;
    const auto found = _emojiByInterestID.find(interest);
    return found == _emojiByInterestID.end() ? none : found->second;
}

const PlayerAvatarData* PlayerConfigReader::GetAvatarDataByAvatarId(const std::string& avatarId) const {
    // The returned pointer leads into `_playerConfig`, so it must not outlive this reader.
    const auto found = std::ranges::find(_playerConfig.PlayerAvatarData, avatarId, &PlayerAvatarData::AvatarId);
    return found == _playerConfig.PlayerAvatarData.end() ? nullptr : &*found;
}

bool PlayerConfigReader::IsPremiumAvatar(const std::string& avatarId) const {
    const PlayerAvatarData* avatar = GetAvatarDataByAvatarId(avatarId);
    // An unknown id counts as not premium.
    return avatar && avatar->IsPremium;
}
