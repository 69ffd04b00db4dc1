#pragma once

#include "engine/Core/Task.h"
#include "game/Content/Model/Character/CharacterPriorities.h"

class CharacterInfoDB;
class GameBalance;

/// Sets the order of characters in the store, from the remote configuration or else from the content.
class CharacterPrioritiesManager : public Referable {
public:
    CharacterPrioritiesManager(CharacterInfoDB& characterInfoDB, GameBalance& gameBalance);

    /// The order from the content is loaded in the background and applied later.
    void FillCharacterPriorities();

private:
    Task<> ReadFromBundle();
    bool Apply(const std::vector<std::string>& ids);

    CharacterInfoDB& _characterInfoDB;
    CharacterPriorities _remote;
    bool _isPremiumOrdered = false;
    bool _isEpicOrdered = false;
};
