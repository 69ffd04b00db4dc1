#pragma once

#include "engine/Core/Record.h"

/// A character's place between the deck and the chats. The numbers are saved.
enum class CharacterState {
    InPool = 0,  ///< not dealt yet
    InQueue = 1,
    PendingMatch = 2,
    Matched = 3,
    Disliked = 4,  ///< or liked when no match was possible
    BlindDateDisliked = 5,
    SecondaryPool = 6  ///< may be dealt again
};
DESCRIBE_ENUM(CharacterState, InPool, InQueue, PendingMatch, Matched, Disliked, BlindDateDisliked, SecondaryPool)
