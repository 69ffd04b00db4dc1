#pragma once

#include "engine/Core/Record.h"

/// Where a person stands between the deck and the chats. The numbers are saved.
enum class CharacterState {
    InPool = 0,  ///< never dealt yet
    InQueue = 1,
    PendingMatch = 2,
    Matched = 3,
    Disliked = 4,  ///< also: liked, but there was no match to be had
    BlindDateDisliked = 5,
    SecondaryPool = 6  ///< may be dealt once more
};
DESCRIBE_ENUM(CharacterState, InPool, InQueue, PendingMatch, Matched, Disliked, BlindDateDisliked, SecondaryPool)
