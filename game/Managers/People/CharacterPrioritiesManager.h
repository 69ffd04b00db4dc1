#pragma once

#include "engine/Core/Task.h"
#include "game/Content/Model/Character/CharacterPriorities.h"

class CharacterInfoDB;
class GameBalance;

/// Gives the people in the store their order: as the remote configuration says, or else the content.
class CharacterPrioritiesManager : public Referable {
public:
    CharacterPrioritiesManager(CharacterInfoDB& characterInfoDB, GameBalance& gameBalance);

    /// The order of the content comes a little later.
    void FillCharacterPriorities();

private:
    Task<> ReadFromBundle();
    bool Apply(const std::vector<std::string>& ids);

    CharacterInfoDB& _characterInfoDB;
    CharacterPriorities _remote;
    bool _isPremiumOrdered = false;
    bool _isEpicOrdered = false;
};
