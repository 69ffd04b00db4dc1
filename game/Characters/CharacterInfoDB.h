#pragma once

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Managers/People/CharacterPrioritiesManager.h"

#include <map>

/// The catalogue of characters and stories in the player's language. It is filled anew when the language changes; a
/// character who exists in both languages stays the same object.
class CharacterInfoDB : public Referable {
public:
    static constexpr const char* LogChannel = "CharacterInfoDB";

    explicit CharacterInfoDB(GameBalance& gameBalance);

    void Init() { ReloadCharactersList(); }
    /// Without content for the language, the catalogue doesn't change.
    void ReloadCharactersList();
    /// The character is back after the next reload. An unknown id is logged and gives false.
    bool RemoveCharacterImmediate(std::string_view characterId);

    Event<> OnCharactersListChanged;
    Event<> OnStoriesDataChanged;

    /// In the order of the studio's manifest.
    const std::vector<CharacterInfo*>& AllCharInfos() const { return _allCharInfos; }
    CharacterInfo* GetCharInfoById(std::string_view id) const;
    bool IsCharacterExist(std::string_view id) const { return GetCharInfoById(id); }

    using Stories = std::map<std::string, const StoryManifestVO*, std::less<>>;
    const Stories& AllStories() const { return _stories; }
    const StoryManifestVO* GetStoryManifest(std::string_view groupId) const;

    /// The studio's manifest for the current language, or for a lower-case language code. May be null.
    const CharactersManifest* GetCharactersManifest() const { return GetCharactersManifest(_currentLanguageInUse); }
    const CharactersManifest* GetCharactersManifest(std::string_view languageCode) const;

    /// The characters of the language that has the most; null when no language is loaded.
    const std::vector<CharacterInfoVO>* GetBiggestManifestCharacters() const;
    /// Also works for characters who aren't available in the player's language; those have only pictures.
    CharacterInfo& GetCharInfoForMiniGames(const CharacterInfoVO& info);
    /// The number of chapters in the language that has the most of them.
    unsigned GetChaptersAmountForGoldenTicket(std::string_view groupId) const;

    /// For finding leaks: the characters in memory, and the objects that use them, as two columns of text.
    std::pair<std::string, std::string> GetCharactersUsageInfo() const;

private:
    void ReadManifests();
    void ReadManifest(const std::string& name, const std::string& text);
    void FillStories(const StoriesManifest& manifest);
    void FillCharacters(const std::vector<CharacterInfoVO>& infos);
    void ForgetUniqueCharacters();

    using People = std::map<std::string, Own<CharacterInfo>, std::less<>>;

    std::string _currentLanguageInUse;
    std::map<std::string, CharactersManifest, std::less<>> _localizedManifests;
    const CharactersManifest* _biggestManifest = nullptr;
    std::map<std::string, unsigned, std::less<>> _maxChaptersAmountForGroupId;

    People _everybody;  ///< also characters who are no longer listed, because screens may still show them
    People _enLanguageUniqueCharacters;
    std::vector<CharacterInfo*> _allCharInfos;
    std::map<std::string, CharacterInfo*, std::less<>> _characters;
    std::map<std::string, std::string, std::less<>> _groupIdByCharacterId;
    Stories _stories;
    Own<CharacterPrioritiesManager> _characterPrioritiesManager;
};
