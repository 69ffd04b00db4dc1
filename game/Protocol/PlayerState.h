#pragma once

#include "engine/Core/RecordJson.h"

#include <map>
#include <optional>
#include <string>

/// The player's saved items as they are sent: the name of each one and its compact JSON text, and a few keys about the
/// whole state.
using SsaPublicPlayerState = std::map<std::string, std::string>;

/// The keys of a state that are no items.
struct StateKeys {
    static constexpr const char* Version = "__version";
    static constexpr const char* LastSaved = "last_saved";
    static constexpr const char* UserId = "userId";
    static bool IsMetadataKey(std::string_view key) { return key == Version || key == LastSaved || key == UserId; }
};

/// The networks to which an account can be bound.
enum class SsaSNType { NONE = 0, G = 1, I = 2, F = 3, G_ADV = 4, I_S = 5 };
DESCRIBE_ENUM(SsaSNType, NONE, G, I, F, G_ADV, I_S)

struct SsaSnInfo {
    std::string id;
    SsaSNType type = SsaSNType::NONE;
    RECORD(SsaSnInfo, id, type)

    /// The network's display name; "" for an unknown one.
    static const char* GetSocialNetworkTypeName(SsaSNType type);
};

struct SsaRestLongUserState {
    std::string userId;
    SsaPublicPlayerState playerState;
    std::int64_t stateId = 0;
    std::int32_t unreadMessages = 0;
    std::optional<SsaSnInfo> sn;
    RECORD(SsaRestLongUserState, userId, playerState, stateId, unreadMessages, sn)
};
