#pragma once

#include "game/DataClasses/CharacterInfo/ISwipeableObject.h"

#include <optional>

/// Where a person stands between the deck and the chats. The numbers are saved.
enum class CharacterState {
    InPool = 0,
    InQueue = 1,
    PendingMatch = 2,
    Matched = 3,
    Disliked = 4,
    BlindDateDisliked = 5,
    SecondaryPool = 6
};
DESCRIBE_ENUM(CharacterState, InPool, InQueue, PendingMatch, Matched, Disliked, BlindDateDisliked, SecondaryPool)

/// Somebody whom the player has matched, and in which story.
struct CharacterMatchVO {
    std::string id;
    std::string groupId;
    ::CharacterType characterType = ::CharacterType::Common;
    RECORD(CharacterMatchVO, id, groupId, characterType)
};

/// The deck and its matches, as the rest of the game knows them. The feature itself builds on this; while there is
/// none, `Game::SwipesManager()` is null.
class SwipesManager : public Referable {
public:
    /// Everybody the deck knows.
    virtual std::vector<std::pair<std::string, CharacterState>> GetCharactersStates() const = 0;
    virtual std::optional<CharacterState> TryGetCharacterState(const std::string& characterId) const = 0;
    /// In the order in which they were made.
    virtual std::vector<CharacterMatchVO> GetMatchesData() const = 0;
    virtual int GetPendingMatchesNumber() const = 0;
    virtual bool IsAnyActiveMatches() const = 0;
    /// The card that was swiped last, or null.
    virtual const ISwipeableObject* LastShowedCharacter() const = 0;

    Event<> OnPendingMatchesNumChanged;
    /// After every swipe: whether it was a like.
    Event<bool> OnAnyCharacterSwiped;
    Event<const ISwipeableObject&> OnAnyCharacterMatched;
};
