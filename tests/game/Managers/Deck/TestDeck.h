/*
 * Lets a test run a real deck in memory, without the rest of the game. DeckWorld answers the
 * questions of the deck from plain fields that a test sets, and records chats and events instead
 * of acting on them. Its DeckStorage holds the saved records as live objects and, once reopened,
 * also as texts. TestDeck joins such a world with a SwipesManager that is ready for use; after a
 * change to Catalogue it has to be told through OnCharactersListChanged.
 */
#pragma once

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/Deck/CharactersStoreData.h"
#include "game/Managers/Deck/SwipeableMechanicsManager.h"
#include "game/Managers/Deck/SwipesConfig.h"

/// A save that lives in memory.
class DeckStorage : public IStorage {
public:
    void Save() override { ++Saves; }
    /// As after a restart: all records are read anew from their texts.
    void Reopen() {
        // The records are taken out first, so the next request builds a new object from the text
        // written here. Texts of records that were not loaded stay as they are.
        for (const auto& [key, item] : std::exchange(_items, {}))
            Texts[key] = item.second->Write(item.first.get());
    }

    std::map<std::string, std::string> Texts;
    int Saves = 0;

protected:
    std::shared_ptr<void> Take(const std::string& key, const ItemType& type) override {
        auto& item = _items[key];
        // Hands out the same object until Reopen or Remove, so all users of a key see each other's
        // changes.
        if (item.first) return item.first;
        const Json stored = Texts.contains(key) ? ParseJson(Texts[key]) : Json();
        item = {type.Make(stored.is_null() ? nullptr : &stored), &type};
        return item.first;
    }
    void Remove(const std::string& key) override { _items.erase(key); }

private:
    std::map<std::string, std::pair<std::shared_ptr<void>, const ItemType*>> _items;
};

/// The surroundings of a deck, with values that a test sets.
struct DeckWorld : IDeckSurroundings {
    SwipesConfig Swipes;
    StartCharactersDeck Start;
    BalanceGeneralVars General;
    bool HasBlindDates = true;
    bool IsEpicSale = false;
    Gender Wanted = Gender::Female;
    bool WantsLgbt = false;
    Date Time = Date::Of(2030, 3, 5, 10, 0, 0, 0, DateKind::Local);
    Date BoosterStart, BoosterEnd;
    // Points to characters that _everybody owns, so a test may take one out and put it back later.
    std::vector<CharacterInfo*> Catalogue;
    DeckStorage Save;

    std::vector<std::string> Chats;
    std::vector<std::string> Sent;

    /// Adds a character to the catalogue. Without a story it is a stub.
    CharacterInfo& Invent(const std::string& id, const std::string& story, CharacterType type = CharacterType::Common,
                          const char* sexTag = "female") {
        CharacterInfoVO info;
        info.id = id;
        info.characterType = type;
        info.sexTag = sexTag;
        // References stay valid as the cast grows, because the vector moves only the owners.
        return *Catalogue.emplace_back(_everybody.emplace_back(MakeOwn<CharacterInfo>(info, story)).Get());
    }
    CharacterInfo& Who(const std::string& id) const {
        // Also finds characters that have left the catalogue.
        for (const auto& person : _everybody)
            if (person->Id == id) return *person;
        throw Error("nobody is called " + id);
    }
    SwipesManager::CharactersStoreData& Data() { return *Save.GetOrNew<SwipesManager::CharactersStoreData>(); }

    Date UtcNow() const override { return Time.ToUtc(); }
    Date Now() const override { return Time; }
    const SwipesConfig& Config() const override { return Swipes; }
    const StartCharactersDeck& StartDeck() const override { return Start; }
    const BalanceGeneralVars& GeneralSettings() const override { return General; }
    bool AreBlindDatesOn() const override { return HasBlindDates; }
    bool IsEpicSaleNow() const override { return IsEpicSale; }
    const std::vector<CharacterInfo*>& AllCharInfos() const override { return Catalogue; }
    Gender PreferredGender() const override { return Wanted; }
    bool IsLgbtPreferred() const override { return WantsLgbt; }
    bool HasBooster() const override { return BoosterEnd > Time; }
    bool HadBoosterAt(Date time) const override { return BoosterStart < time && time < BoosterEnd; }
    float NewSwipesAcceleration() const override { return 2; }
    // Taking the start out makes the answer true only once for a booster that has ended. While one
    // is running the exchange is skipped and the start stays.
    bool TakeBoosterEndedOffline() override { return !HasBooster() && std::exchange(BoosterStart, {}) != Date(); }
    void AddNewChat(CharacterInfo& character) override { Chats.push_back(character.Id); }
    void SendEvent(const std::string& name, const AnalyticsController::Parameters&) override { Sent.push_back(name); }

private:
    std::vector<Own<CharacterInfo>> _everybody;
};

struct DeckWorldWithoutFeatures : DeckWorld {
    SwipeableMechanicsManager Mechanics{Save, {}, {}};
};

/// A real deck without the rest of the game, for tests of the features that use it.
///
///     deck.CompleteMatch(deck.Add("maren"));
///     deck.Catalogue = people.AllCharInfos(), deck.OnCharactersListChanged();     // or with people from elsewhere
struct TestDeck : DeckWorldWithoutFeatures, SwipesManager {
    // The world is the first base, so its save and mechanics exist before the manager is built on
    // them, and outlive it.
    TestDeck() : SwipesManager(*this, Save, Mechanics) { InitOnStart(); }

    /// Adds a character with a story of its own.
    CharacterInfo& Add(const std::string& id, CharacterType type = CharacterType::Common) {
        // The story is made from the id, so characters with different ids do not compete for one
        // match.
        CharacterInfo& person = Invent(id, id + "'s story", type);
        OnCharactersListChanged();
        return person;
    }
};
