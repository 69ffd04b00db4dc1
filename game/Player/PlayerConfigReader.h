#pragma once

#include "engine/Assets/Sprites.h"
#include "engine/Core/Record.h"

#include <map>
#include <string>
#include <vector>

/// The sex of the person in an avatar. The numbers differ from those of `Gender`.
enum class SexTag { None = 0, Male = 1, Female = 2 };
DESCRIBE_ENUM(SexTag, None, Male, Female)

struct PlayerInterestsData {
    std::string InterestID;  ///< also the key of its name
    std::string Emoji;       ///< for example "books", for "<sprite name=books>"
    RECORD(PlayerInterestsData, InterestID, Emoji)
};

/// An avatar that players can choose.
struct PlayerAvatarData {
    std::string AvatarId;
    ::SexTag SexTag = ::SexTag::None;
    bool IsPremium = false;
    std::string Picture;
    RECORD(PlayerAvatarData, AvatarId, SexTag, IsPremium, Picture)

    SpriteRef Sprite() const { return Sprites::Find(Picture); }
    /// The same avatar with more room around the head, for the profile.
    SpriteRef Portrait() const { return Sprites::Find("Portraits/" + Picture.substr(Picture.rfind('/') + 1)); }
};

/// The interests and avatars to choose from, in the order in which they are shown.
struct PlayerConfig {
    std::vector<PlayerInterestsData> PlayerInterestsDatas;
    std::vector<::PlayerAvatarData> PlayerAvatarData;
    RECORD(PlayerConfig, PlayerInterestsDatas, PlayerAvatarData)
};

/// Reads the packaged `PlayerConfig` once and looks things up in it.
class PlayerConfigReader {
public:
    static constexpr const char* PlayerConfigLocalPath = "Settings/PlayerConfig";

    PlayerConfigReader();

    const std::vector<std::string>& GetPlayerInterests() const { return _interests; }
    /// Empty for an interest that no longer exists.
    const std::string& GetEmojiByInterestID(const std::string& interest) const;
    /// Null for an unknown id.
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
