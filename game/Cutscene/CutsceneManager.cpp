/*
 * Keeps two sets of data about dates: the saved records of what was offered and completed, and the
 * manifests read from the content, which live in memory only. GetOrNew adds records, and the
 * loader's event fills in manifests through FillCutsceneDataForCharacter. IsOnVergeOfCutscene
 * joins the two, taking the offered date from the records and whether it can be played from the
 * manifests.
 */
#include "game/Cutscene/CutsceneManager.h"

#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Cutscene/CutsceneHelper.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Extensions/StringExtensions.h"
#include "game/Game.h"
#include "game/Storage/IStorage.h"
#include "game/Utils/Tirvo.h"

struct GeneralCutsceneData {
    std::vector<CutsceneCharacterData> cutsceneCharactersData;
    RECORD(GeneralCutsceneData, cutsceneCharactersData)
    SAVE_ITEM("GeneralCutsceneData")
};

// Ids are compared without regard to case. The result points into the vector, so adding a date to
// it can invalidate the pointer.
static CutsceneData* FindIn(std::vector<CutsceneData>& dates, std::string_view cutsceneId) {
    return TryGetFirst(dates, [=](const CutsceneData& date) { return EqualsIgnoreCase(date.cutsceneId, cutsceneId); });
}

CutsceneManager::CutsceneManager(IStorage& storage) : _cutsceneData(storage.GetOrNew<GeneralCutsceneData>()) {
    // The event belongs to the loader and not to one read, so manifests that other code loads
    // arrive here too.
    CutsceneContentLoader::OnCutscenesRead.Add(this, &CutsceneManager::FillCutsceneDataForCharacter);
}

CutsceneData* CutsceneManager::GetOrNew(const CharacterInfo& character, const std::string& cutsceneId) {
    if (cutsceneId.empty()) {
        Tirvo::LogError("Cutscene ID is null or empty!");
        return nullptr;
    }
    // Makes sure that the character has an entry, so the lookup at the end of this method can't
    // return null.
    if (!TryGetAllCutscenesData(character.Id))
        _cutsceneData->cutsceneCharactersData.push_back({character.GroupId, character.Id});
    // Searches all characters. If the date is already recorded with character A and is asked for
    // with B, A's record is returned and B's list stays as it is.
    if (CutsceneData* known = TryGetCutsceneData(cutsceneId)) return known;
    return &TryGetAllCutscenesData(character.Id)->emplace_back(CutsceneData{cutsceneId});
}

std::vector<CutsceneData>* CutsceneManager::TryGetAllCutscenesData(std::string_view characterId) const {
    for (CutsceneCharacterData& character : _cutsceneData->cutsceneCharactersData)
        if (EqualsIgnoreCase(character.characterId, characterId)) return &character.cutscenesData;
    return nullptr;
}

CutsceneData* CutsceneManager::TryGetCutsceneData(std::string_view characterId, std::string_view cutsceneId) const {
    std::vector<CutsceneData>* dates = TryGetAllCutscenesData(characterId);
    return dates ? FindIn(*dates, cutsceneId) : nullptr;
}

CutsceneData* CutsceneManager::TryGetCutsceneData(std::string_view cutsceneId) const {
    // If several characters have a record of the date, the first in saved order is returned.
    for (CutsceneCharacterData& character : _cutsceneData->cutsceneCharactersData)
        if (CutsceneData* date = FindIn(character.cutscenesData, cutsceneId)) return date;
    return nullptr;
}

bool CutsceneManager::IsCompleted(std::string_view characterId, std::string_view cutsceneId) const {
    const CutsceneData* date = TryGetCutsceneData(characterId, cutsceneId);
    return date && date->IsComplete();
}

bool CutsceneManager::IsOnceCompleted(std::string_view characterId, std::string_view cutsceneId) const {
    const CutsceneData* date = TryGetCutsceneData(characterId, cutsceneId);
    // Stays true after a restart, because Reset keeps the first completion time. IsCompleted turns
    // false then.
    return date && date->IsFirstTimeComplete();
}

// Has three answers: false if no date is on offer, nothing if the manifests haven't been read yet,
// and otherwise whether the offered date can be played.
std::optional<bool> CutsceneManager::IsOnVergeOfCutscene(std::string_view characterId) const {
    const std::vector<CutsceneData>* dates = TryGetAllCutscenesData(characterId);
    const CutsceneData* offered = dates ? TryGetFirst(*dates, std::mem_fn(&CutsceneData::IsOnOffer)) : nullptr;
    if (!offered) return false;
    // Asks for the entry itself and not through TryGetCutsceneManifests, which also returns null
    // for an empty one. An empty entry has been read, so the answer is a plain false and not
    // unknown.
    if (!_cutsceneManifestsByCharacterId.contains(characterId)) return std::nullopt;
    return CanBePlayed(characterId, offered->cutsceneId);
}

void CutsceneManager::ResetCutscenes(std::string_view groupId) {
    for (CutsceneCharacterData& character : _cutsceneData->cutsceneCharactersData)
        if (EqualsIgnoreCase(character.characterGroupId, groupId))
            for (CutsceneData& date : character.cutscenesData)
                date.Reset();
}

void CutsceneManager::ProcessCutsceneManifests(CharacterInfo& character) {
    const std::vector<CutsceneData>* dates = TryGetAllCutscenesData(character.Id);
    // Without recorded dates no manifests are needed, since IsOnVergeOfCutscene answers false
    // before it looks at them. Manifests already in memory aren't read again from here.
    if (!dates || dates->empty() || _cutsceneManifestsByCharacterId.contains(character.Id)) return;
    // The insertion fails while a read for this character is running, so repeated calls don't
    // start a second one.
    if (_charactersBeingRead.insert(character.Id).second) ReadCutsceneManifests(character).Forget();
}

Task<> CutsceneManager::ReadCutsceneManifests(CharacterInfo& character) {
    const std::string id = character.Id;
    const auto dates =
        co_await CutsceneContentLoader::LoadCutsceneDataIfExists(character, Game::GetCancellationToken());
    // Erased even when the load gave no result. No manifests are stored then, so the next
    // ProcessCutsceneManifests can try again.
    _charactersBeingRead.erase(id);
    // The last date was removed from the story. Without dates, nothing else reports the change.
    if (dates && dates->empty()) FillCutsceneDataForCharacter(character, *dates);
}

void CutsceneManager::FillCutsceneDataForCharacter(CharacterInfo& character, const Cutscenes& cutsceneManifests) {
    // Replaces the character's earlier manifests, and does so before the event, so that listeners
    // already see the new ones.
    _cutsceneManifestsByCharacterId[character.Id] = cutsceneManifests;
    OnDataStateUpdated(ChatDataType::Cutscenes);
}

const CutsceneManager::Cutscenes* CutsceneManager::TryGetCutsceneManifests(std::string_view characterId) const {
    const auto found = _cutsceneManifestsByCharacterId.find(characterId);
    // An empty entry is treated like a missing one, so callers that get a pointer have at least
    // one date.
    return found == _cutsceneManifestsByCharacterId.end() || found->second.empty() ? nullptr : &found->second;
}

bool CutsceneManager::CanBePlayed(std::string_view characterId, std::string_view cutsceneId) const {
    const Cutscenes* manifests = TryGetCutsceneManifests(characterId);
    if (!manifests) return false;
    // The first date with this id decides, whatever its chapter. It needs both a playable version
    // and the current language: with manifests for "en" and "de", a game set to "fr" gets false.
    for (const auto& [chapter, date] : *manifests)
        if (EqualsIgnoreCase(date.cutsceneId, cutsceneId))
            return CutsceneHelper::CanPlay(date.version) &&
                   std::ranges::count(date.languages, BundlePathConstructor::GetLanguageCode()) > 0;
    return false;
}
