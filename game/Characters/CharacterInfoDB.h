#pragma once

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Managers/People/CharacterPrioritiesManager.h"

#include <map>

/// Everybody who can be met in the player's language, and the stories. Filled anew when the language changes; somebody
/// who is there in both languages stays the same object.
class CharacterInfoDB : public Referable {
public:
    static constexpr const char* LogChannel = "CharacterInfoDB";

    explicit CharacterInfoDB(GameBalance& gameBalance);

    void Init() { ReloadCharactersList(); }
    /// Without content for the language all stays as it was.
    void ReloadCharactersList();
    /// Until the next filling. False, and a line in the log, when there is nobody of this id.
    bool RemoveCharacterImmediate(std::string_view characterId);

    Event<> OnCharactersListChanged;
    Event<> OnStoriesDataChanged;

    /// In the order of the studio.
    const std::vector<CharacterInfo*>& AllCharInfos() const { return _allCharInfos; }
    CharacterInfo* GetCharInfoById(std::string_view id) const;
    bool IsCharacterExist(std::string_view id) const { return GetCharInfoById(id); }

    using Stories = std::map<std::string, const StoryManifestVO*, std::less<>>;
    const Stories& AllStories() const { return _stories; }
    const StoryManifestVO* GetStoryManifest(std::string_view groupId) const;

    /// As the studio wrote it: of the language in use, or of the one with this code, in small letters. May be null.
    const CharactersManifest* GetCharactersManifest() const { return GetCharactersManifest(_currentLanguageInUse); }
    const CharactersManifest* GetCharactersManifest(std::string_view languageCode) const;

    /// The people of the language that has most of them; null when there is no language at all.
    const std::vector<CharacterInfoVO>* GetBiggestManifestCharacters() const;
    /// Also somebody who doesn't speak the player's language, who has only pictures then.
    CharacterInfo& GetCharInfoForMiniGames(const CharacterInfoVO& info);
    /// Of the language in which the story has come furthest.
    unsigned GetChaptersAmountForGoldenTicket(std::string_view groupId) const;

    /// Two columns for whoever looks for a leak: who is in memory, and who shows her.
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

    People _everybody;  ///< also those who are in no list now: screens may still show them
    People _enLanguageUniqueCharacters;
    std::vector<CharacterInfo*> _allCharInfos;
    std::map<std::string, CharacterInfo*, std::less<>> _characters;
    std::map<std::string, std::string, std::less<>> _groupIdByCharacterId;
    Stories _stories;
    Own<CharacterPrioritiesManager> _characterPrioritiesManager;
};
