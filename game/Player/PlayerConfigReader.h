#pragma once

#include "engine/Assets/Sprites.h"
#include "engine/Core/Record.h"

#include <map>
#include <string>
#include <vector>

/// Whom a picture shows; the numbers are not those of `Gender`.
enum class SexTag { None = 0, Male = 1, Female = 2 };
DESCRIBE_ENUM(SexTag, None, Male, Female)

struct PlayerInterestsData {
    std::string InterestID;  ///< its name has the same key
    std::string Emoji;       ///< as in "<sprite name=books>"
    RECORD(PlayerInterestsData, InterestID, Emoji)
};

/// A picture that players choose for themselves.
struct PlayerAvatarData {
    std::string AvatarId;
    ::SexTag SexTag = ::SexTag::None;
    bool IsPremium = false;
    std::string Picture;
    RECORD(PlayerAvatarData, AvatarId, SexTag, IsPremium, Picture)

    SpriteRef Sprite() const { return Sprites::Find(Picture); }
    /// The same person with room around the head, for the profile.
    SpriteRef Portrait() const { return Sprites::Find("Portraits/" + Picture.substr(Picture.rfind('/') + 1)); }
};

/// What a profile has to offer, in the order in which it is shown.
struct PlayerConfig {
    std::vector<PlayerInterestsData> PlayerInterestsDatas;
    std::vector<::PlayerAvatarData> PlayerAvatarData;
    RECORD(PlayerConfig, PlayerInterestsDatas, PlayerAvatarData)
};

/// Reads it once, and answers questions about it.
class PlayerConfigReader {
public:
    static constexpr const char* PlayerConfigLocalPath = "Settings/PlayerConfig";

    PlayerConfigReader();

    const std::vector<std::string>& GetPlayerInterests() const { return _interests; }
    /// "" for an interest that there isn't any more.
    const std::string& GetEmojiByInterestID(const std::string& interest) const;
    /// Null when there is no such picture.
    const PlayerAvatarData* GetAvatarDataByAvatarId(const std::string& avatarId) const;
    const std::vector<PlayerAvatarData>& GetFreeAvatarDataList() const { return _freeAvatarDataList; }
    const std::vector<PlayerAvatarData>& GetPremiumAvatarDataList() const { return _premiumAvatarDataList; }
    bool IsPremiumAvatar(const std::string& avatarId) const;

private:
    PlayerConfig _playerConfig;
    std::vector<std::string> _interests;
    std::map<std::string, std::string> _emojiByInterestID;
    std::vector<PlayerAvatarData> _freeAvatarDataList;
    std::vector<PlayerAvatarData> _premiumAvatarDataList;
};
