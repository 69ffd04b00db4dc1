#pragma once

#include "game/Chat/ContentLoading/CutsceneContentLoader.h"
#include "game/Cutscene/CutsceneData.h"
#include "game/Managers/Chat/ChatData.h"

#include <map>

class IStorage;
struct GeneralCutsceneData;

/// Keeps which dates were offered and played, and the manifests of those that have been read. Ids may be written with
/// any capitals. Don't keep the records that it hands out: they move when another date is met.
class CutsceneManager : public Referable {
public:
    using Cutscenes = CutsceneContentLoader::Cutscenes;

    explicit CutsceneManager(IStorage& storage);

    /// Null, and a line in the log, for no id. A date that somebody else has is not recorded twice.
    CutsceneData* GetOrNew(const CharacterInfo& character, const std::string& cutsceneId);
    /// All null when there is none.
    std::vector<CutsceneData>* TryGetAllCutscenesData(std::string_view characterId) const;
    CutsceneData* TryGetCutsceneData(std::string_view characterId, std::string_view cutsceneId) const;
    CutsceneData* TryGetCutsceneData(std::string_view cutsceneId) const;
    bool IsCompleted(std::string_view characterId, std::string_view cutsceneId) const;
    bool IsOnceCompleted(std::string_view characterId, std::string_view cutsceneId) const;
    /// Whether a date waits for the player. Nothing while that hangs on manifests that haven't been read.
    std::optional<bool> IsOnVergeOfCutscene(std::string_view characterId) const;
    void ResetCutscenes(std::string_view groupId);

    /// Begins to read her manifests, when she has met a date and they aren't known.
    void ProcessCutsceneManifests(CharacterInfo& character);
    void FillCutsceneDataForCharacter(CharacterInfo& character, const Cutscenes& cutsceneManifests);
    const Cutscenes* TryGetCutsceneManifests(std::string_view characterId) const;
    /// In this language and by this game, as the manifests that have been read say.
    bool CanBePlayed(std::string_view characterId, std::string_view cutsceneId) const;

    Event<ChatDataType> OnDataStateUpdated;

private:
    Task<> ReadCutsceneManifests(CharacterInfo& character);

    std::shared_ptr<GeneralCutsceneData> _cutsceneData;
    std::map<std::string, Cutscenes, std::less<>> _cutsceneManifestsByCharacterId;
    std::set<std::string> _charactersBeingRead;
};
