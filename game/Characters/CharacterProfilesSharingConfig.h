#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>

enum class CharacterDescriptionSharingType { None = 0, Short = 1, Long = 2 };
DESCRIBE_ENUM(CharacterDescriptionSharingType, None, Short, Long)
enum class CharacterImageSharingType { None = 0, Icon = 1, Avatar = 2 };
DESCRIBE_ENUM(CharacterImageSharingType, None, Icon, Avatar)

/// Whether the profile of a character can be shared, and which parts of it.
struct CharacterProfilesSharingConfig : ConfigBase {
    static const CharacterProfilesSharingConfig& Current();

    bool isEnabled = true;
    std::string brandDomain;  ///< the domain of the invitation link
    CharacterDescriptionSharingType characterDescriptionSharingType = CharacterDescriptionSharingType::Long;
    CharacterImageSharingType characterImageSharingType = CharacterImageSharingType::Avatar;
    RECORD_OF(CharacterProfilesSharingConfig, ConfigBase, isEnabled, brandDomain, characterDescriptionSharingType,
              characterImageSharingType)
};
