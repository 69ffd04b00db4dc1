#pragma once

#include "engine/Core/Event.h"
#include "game/Player/Gender.h"

#include <optional>
#include <set>
#include <string>
#include <vector>

class CharacterInfo;
class Player;

/// A saved record that remembers who has been seen.
struct IViewedCharactersKeeper {
    std::optional<std::set<std::string>> viewedCharacters;  ///< none until it is known whom the player wants to meet
    RECORD(IViewedCharactersKeeper, viewedCharacters)
};

/// A feature with people who may be new to the player.
class IViewedCharactersProvider {
public:
    virtual ~IViewedCharactersProvider() = default;
    /// Those on offer now.
    virtual std::vector<CharacterInfo*> GetCharacters() const = 0;
    /// Whether somebody is one of its own.
    virtual bool IsValid(const CharacterInfo& character) const = 0;
};

/// Remembers which of a feature's people the player has seen. Everybody who is there at the very beginning counts as
/// seen; only those who come later are new.
class ViewedCharactersManager : public Referable {
public:
    static constexpr const char* LogChannel = "ViewedCharactersManager";

    ViewedCharactersManager(IViewedCharactersKeeper& keeper, const IViewedCharactersProvider& provider, Player& player)
        : _keeper(keeper), _provider(provider), _player(player) {}

    Event<> OnViewedCharactersChanged;

    /// Now, or as soon as the player has said whom he wants to meet.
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
