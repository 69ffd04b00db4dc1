/*
 * Turns the manifests of the settings bundle into the characters and stories of one language. The
 * manifests of all languages are parsed together and kept, and a reload picks one of them. Stories
 * are filled before characters, because a character takes its group from them. The maps of stories
 * and listed characters hold plain pointers: the manifests own the stories, and _everybody owns
 * the characters, also those who have left the list.
 */
#include "game/Characters/CharacterInfoDB.h"

#include "engine/Core/RecordJson.h"
#include "game/AssetBundles/IBundlesManager.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <fmt/format.h>

/// A chat asks the studio for each chapter of its story.
static constexpr unsigned MostChapters = 1000;

// The result points into the map and is valid until that entry is erased. The maps compare with
// std::less<>, so a string_view can be the key without a temporary string.
template <class Map>
static auto FindOrNull(const Map& map, std::string_view key) {
    const auto found = map.find(key);
    return found == map.end() ? nullptr : &found->second;
}

CharacterInfoDB::CharacterInfoDB(GameBalance& gameBalance)
    : _characterPrioritiesManager(MakeOwn<CharacterPrioritiesManager>(*this, gameBalance)) {
    LocalizationManager::OnLocalized.Add(this, &CharacterInfoDB::ReloadCharactersList);
}

void CharacterInfoDB::ReloadCharactersList() {
    ReadManifests();
    if (!_localizedManifests.empty()) _currentLanguageInUse = BundlePathConstructor::GetLanguageCode();
    const CharactersManifest* manifest = GetCharactersManifest();
    if (!manifest) {
        Tirvo::LogError(
            "Can't fill characters list characters manifest is empty for language: " + _currentLanguageInUse,
            LogChannel);
        return;
    }
    FillStories(manifest->storiesManifest);
    FillCharacters(manifest->characters);
    ForgetUniqueCharacters();
    _characterPrioritiesManager->FillCharacterPriorities();
    // Raised last, so that listeners find stories, characters and priorities already filled.
    OnCharactersListChanged();
    OnStoriesDataChanged();
}

void CharacterInfoDB::ReadManifests() {
    // _stories and _biggestManifest point into the manifests, so replacing these on a later reload
    // would leave dangling pointers. While nothing has been read, for example because the bundle
    // wasn't in memory, each reload tries again.
    if (!_localizedManifests.empty()) return;
    const BundleRef settings =
        Game::BundlesManager()->TryGetLoadedBundle(BundlePathConstructor::GetCharactersSourceBundlePath());
    if (!settings) return Tirvo::LogError("character data base not loaded", LogChannel);
    for (const std::string& name : settings->AssetNames()) {
        if (name.find(BundlePathConstructor::CharactersManifestPrefix) == std::string::npos) continue;
        if (const auto asset = settings->Load<TextAsset>(name)) ReadManifest(name, asset->Text);
    }
}

/// A manifest that can't be read is logged and skipped, so the other languages still load.
void CharacterInfoDB::ReadManifest(const std::string& name, const std::string& text) {
    std::optional<CharactersManifest> read;
    try {
        read = ReadJson<std::optional<CharactersManifest>>(text);
    } catch (const std::exception&) {
        Tirvo::LogError(fmt::format("Can't read {}: {}", name, Describe(std::current_exception())), LogChannel);
    }
    if (!read) return;
    // Capped before the manifest is stored, so the stories and the maximum below use the same
    // number: 5000 chapters become 1000.
    for (StoryManifestVO& story : read->storiesManifest.charactersForStoriesId)
        story.chaptersAmount = std::min(story.chaptersAmount, MostChapters);
    // The key is the asset's name. GetCharactersManifest finds it only when the name is exactly
    // the prefix followed by the language code. Entries of a std::map don't move, so pointers to a
    // manifest stay valid while other languages are added.
    const CharactersManifest& manifest = _localizedManifests[name] = std::move(*read);
    // When two languages have equally many characters, the one read first stays.
    if (!_biggestManifest || manifest.characters.size() > _biggestManifest->characters.size())
        _biggestManifest = &manifest;
    for (const StoryManifestVO& story : manifest.storiesManifest.charactersForStoriesId) {
        // A new group starts at 0. With 9 chapters in one language and 12 in another, the result
        // is 12, whatever the order of reading.
        unsigned& most = _maxChaptersAmountForGroupId[story.groupId];
        most = std::max(most, story.chaptersAmount);
    }
}

void CharacterInfoDB::FillStories(const StoriesManifest& manifest) {
    _stories.clear();
    _groupIdByCharacterId.clear();
    for (const StoryManifestVO& story : manifest.charactersForStoriesId) {
        // The first story of a group wins. A second one is skipped together with its characters,
        // so they don't get a group from it.
        if (!_stories.emplace(story.groupId, &story).second) {
            Tirvo::LogError("There are two stories " + story.groupId, LogChannel);
            continue;
        }
        // A character belongs to one story; the first that lists the id keeps it.
        for (const std::string& id : story.charactersIds)
            if (!_groupIdByCharacterId.emplace(id, story.groupId).second)
                Tirvo::LogError(fmt::format("{} is in a second story, {}", id, story.groupId), LogChannel);
    }
}

void CharacterInfoDB::FillCharacters(const std::vector<CharacterInfoVO>& infos) {
    // The earlier list is kept aside to find out, at the end, who is no longer in it.
    const auto previous = std::exchange(_characters, {});
    _allCharInfos.clear();
    for (const CharacterInfoVO& info : infos) {
        // An id seen for the first time gives an empty entry, which is filled once. Later reloads
        // reuse the object, so pointers held elsewhere stay valid across a change of language.
        Own<CharacterInfo>& character = _everybody[info.id];
        if (!character) character = MakeOwn<CharacterInfo>(info);
        if (!_characters.emplace(info.id, character.Get()).second) {
            Tirvo::LogError("There are two characters " + info.id, LogChannel);
            continue;
        }
        const std::string* group = FindOrNull(_groupIdByCharacterId, info.id);
        // Set on every reload, because the stories may differ between languages. A character
        // without a story gets an empty group.
        character->GroupId = group ? *group : "";
        _allCharInfos.push_back(character.Get());
    }
    // Must follow the loop above, because IsCharacterExist looks in the new list. Those who
    // dropped out are unloaded, but their objects stay in _everybody.
    for (const auto& [id, character] : previous)
        if (!IsCharacterExist(id)) character->ForceUnload();
}

// All or nothing: one character in use keeps the whole map, because GetCharInfoForMiniGames hands
// out references to the objects it owns.
void CharacterInfoDB::ForgetUniqueCharacters() {
    bool isAnybodyInUse = false;
    for (const auto& [id, character] : _enLanguageUniqueCharacters) {
        if (!character->IsInUse()) continue;
        isAnybodyInUse = true;
        Tirvo::LogError("En character info is in use when language changes. Did you forget to unload it? Id = " + id);
    }
    if (!isAnybodyInUse) _enLanguageUniqueCharacters.clear();
}

bool CharacterInfoDB::RemoveCharacterImmediate(std::string_view characterId) {
    const auto found = _characters.find(characterId);
    if (found == _characters.end()) {
        Tirvo::LogError(fmt::format("Can't remove {}! This character is not listed.", characterId));
        return false;
    }
    // The pointer is read from the iterator before the next line invalidates it. The object itself
    // stays in _everybody, where a reload finds it again.
    std::erase(_allCharInfos, found->second);
    _characters.erase(found);
    OnCharactersListChanged();
    return true;
}

CharacterInfo* CharacterInfoDB::GetCharInfoById(std::string_view id) const {
    const auto found = FindOrNull(_characters, id);
    return found && !id.empty() ? *found : nullptr;
}

const StoryManifestVO* CharacterInfoDB::GetStoryManifest(std::string_view groupId) const {
    const auto found = FindOrNull(_stories, groupId);
    return found && !groupId.empty() ? *found : nullptr;
}

const CharactersManifest* CharacterInfoDB::GetCharactersManifest(std::string_view languageCode) const {
    return FindOrNull(_localizedManifests, BundlePathConstructor::CharactersManifestPrefix + std::string(languageCode));
}

const std::vector<CharacterInfoVO>* CharacterInfoDB::GetBiggestManifestCharacters() const {
    return _biggestManifest ? &_biggestManifest->characters : nullptr;
}

CharacterInfo& CharacterInfoDB::GetCharInfoForMiniGames(const CharacterInfoVO& info) {
    // A listed character is preferred, so that both callers share one object. Others live in the
    // second map, and their references end when a reload finds nobody there in use.
    if (CharacterInfo* character = GetCharInfoById(info.id)) return *character;
    Own<CharacterInfo>& character = _enLanguageUniqueCharacters[info.id];
    if (!character) character = MakeOwn<CharacterInfo>(info);
    return *character;
}

unsigned CharacterInfoDB::GetChaptersAmountForGoldenTicket(std::string_view groupId) const {
    if (const unsigned* amount = FindOrNull(_maxChaptersAmountForGroupId, groupId)) return *amount;
    Tirvo::LogError(fmt::format("Characters group with id {} isn't found", groupId), LogChannel);
    return 0;
}

std::pair<std::string, std::string> CharacterInfoDB::GetCharactersUsageInfo() const {
    std::string names, users;
    const auto list = [&](const char* heading, const auto& people, bool (CharacterInfo::*isListed)() const) {
        // Empty only before the first heading. It is stored before the names grow, because the
        // second column needs the same gap.
        const std::string gap = names.empty() ? "" : "\n";
        names += gap + heading + "\n";
        users += gap + "\n";
        for (const auto& [id, character] : people) {
            // One map holds plain pointers and the other owning ones; dereferencing first works
            // for both.
            if (!((*character).*isListed)()) continue;
            names += id + "\n";
            users += (character->IsInUse() ? character->GetUsageInfo() : "") + "\n";
        }
    };
    list("<b>Characters:</b>", _characters, &CharacterInfo::IsInUse);
    list("<b>Pending unload:</b>", _characters, &CharacterInfo::IsPendingUnload);
    list("<b>En characters:</b>", _enLanguageUniqueCharacters, &CharacterInfo::IsInUse);
    list("<b>Pending unload En:</b>", _enLanguageUniqueCharacters, &CharacterInfo::IsPendingUnload);
    return {names, users};
}
