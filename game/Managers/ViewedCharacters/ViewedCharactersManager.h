#pragma once

#include "engine/Core/Event.h"
#include "game/Player/Gender.h"

#include <optional>
#include <set>
#include <string>
#include <vector>

class CharacterInfo;
class Player;

/// A saved record with the characters that the player has seen.
struct IViewedCharactersKeeper {
    std::optional<std::set<std::string>> viewedCharacters;  ///< empty until the player has a preferred gender
    RECORD(IViewedCharactersKeeper, viewedCharacters)
};

/// A feature that marks its new characters.
class IViewedCharactersProvider {
public:
    virtual ~IViewedCharactersProvider() = default;
    /// The characters on offer now.
    virtual std::vector<CharacterInfo*> GetCharacters() const = 0;
    /// Whether the character belongs to this feature.
    virtual bool IsValid(const CharacterInfo& character) const = 0;
};

/// Remembers which characters of a feature the player has seen. Those on offer at the first start count as seen, so
/// only characters added later are new.
class ViewedCharactersManager : public Referable {
public:
    static constexpr const char* LogChannel = "ViewedCharactersManager";

    ViewedCharactersManager(IViewedCharactersKeeper& keeper, const IViewedCharactersProvider& provider, Player& player)
        : _keeper(keeper), _provider(provider), _player(player) {}

    Event<> OnViewedCharactersChanged;

    /// Waits until the player has chosen a preferred gender.
    void TryFillViewedCharacters();
    bool IsViewed(const CharacterInfo& character) const;
    void MarkAsViewed(const CharacterInfo& character);

private:
    void Fill(Gender preferredGender);
    bool Knows(const CharacterInfo& character) const;

    IViewedCharactersKeeper& _keeper;
    const IViewedCharactersProvider& _provider;
    Player& _player;
};
