#pragma once

#include "game/Chat/ContentLoading/CutsceneContentLoader.h"
#include "game/Cutscene/CutsceneData.h"
#include "game/Managers/Chat/ChatData.h"

#include <map>

class IStorage;
struct GeneralCutsceneData;

/// Saves which dates were offered and played, and keeps the manifests that have been read. Ids ignore case. Don't keep
/// pointers to its records: they move when another date is added.
class CutsceneManager : public Referable {
public:
    using Cutscenes = CutsceneContentLoader::Cutscenes;

    explicit CutsceneManager(IStorage& storage);

    /// Null for an empty id, which is logged. A date that another character has already isn't recorded twice.
    CutsceneData* GetOrNew(const CharacterInfo& character, const std::string& cutsceneId);
    /// These return null when there is no record.
    std::vector<CutsceneData>* TryGetAllCutscenesData(std::string_view characterId) const;
    CutsceneData* TryGetCutsceneData(std::string_view characterId, std::string_view cutsceneId) const;
    CutsceneData* TryGetCutsceneData(std::string_view cutsceneId) const;
    bool IsCompleted(std::string_view characterId, std::string_view cutsceneId) const;
    bool IsOnceCompleted(std::string_view characterId, std::string_view cutsceneId) const;
    /// Whether a date is offered to the player. Empty while that depends on manifests that haven't been read.
    std::optional<bool> IsOnVergeOfCutscene(std::string_view characterId) const;
    void ResetCutscenes(std::string_view groupId);

    /// Starts loading the manifests of the character's dates, unless there are none or they are loaded.
    void ProcessCutsceneManifests(CharacterInfo& character);
    void FillCutsceneDataForCharacter(CharacterInfo& character, const Cutscenes& cutsceneManifests);
    const Cutscenes* TryGetCutsceneManifests(std::string_view characterId) const;
    /// Whether the date exists in this language and for this version of the game, by the manifests that have been read.
    bool CanBePlayed(std::string_view characterId, std::string_view cutsceneId) const;

    Event<ChatDataType> OnDataStateUpdated;

private:
    Task<> ReadCutsceneManifests(CharacterInfo& character);

    std::shared_ptr<GeneralCutsceneData> _cutsceneData;
    std::map<std::string, Cutscenes, std::less<>> _cutsceneManifestsByCharacterId;
    std::set<std::string> _charactersBeingRead;
};
