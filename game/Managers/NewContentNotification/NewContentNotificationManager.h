#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Storage/IStorage.h"

class CharacterInfo;
class CharacterInfoDB;
class Game;
class Player;
struct CharactersManifest;
class ICharacterManifestProvider;
struct ILanguageProvider;

struct NewContentNotificationConfig : ConfigBase {
    static constexpr const char* Key = "new_content_notification_config";

    bool enabled = true;
    bool topOfDeck = true;  ///< a card can put its character on top of the deck
    bool matchGenderPreferences = true;

    RECORD_OF(NewContentNotificationConfig, ConfigBase, enabled, topOfDeck, matchGenderPreferences)
};

/// The ids of characters and the upper-case codes of languages that are new.
struct NewContentData {
    std::vector<std::string> newLanguageCodes;
    std::vector<std::string> newCharacters;
    std::vector<std::string> newChapters;  ///< characters with more chapters than before

    RECORD(NewContentData, newLanguageCodes, newCharacters, newChapters)
    bool operator==(const NewContentData&) const = default;
};

/// Finds at the start which characters, chapters and languages are new in the studio's content. A popup shows them
/// once; the profile keeps them until other content is new.
class NewContentNotificationManager : public Referable {
public:
    static constexpr const char* LogChannel = "NewContentNotificationManager";
    static constexpr const char* DebugNewContentKey = "DebugNewContentKey";

    enum class ShowMode { NoContent = 0, ShowInProfile = 1, ShowOnStartup = 2 };

    NewContentNotificationManager(Player& player, CharacterInfoDB& catalogue, const ILanguageProvider& languages,
                                  const ICharacterManifestProvider& manifests, IStorage& storage);
    static Task<> Build(Game& game);
    void Init();

    bool ShouldShowOnStartup() const { return _mode == ShowMode::ShowOnStartup; }
    bool ShouldShowInProfile() const { return _mode > ShowMode::NoContent; }
    /// Called when the popup of the start has closed.
    void RegisterShowPopupOnStart();
    /// The player's preferences or the catalogue have changed, and with them the new content.
    Event<> OnNewsChanged;

    const std::vector<std::string>& NewLanguageCodes() const { return _data->newContentData.newLanguageCodes; }
    // Only characters that match the player's preferences.
    std::vector<CharacterInfo*> NewCharacters() const { return Filter(_data->newContentData.newCharacters); }
    std::vector<CharacterInfo*> NewChapters() const { return Filter(_data->newContentData.newChapters); }
    int CountNews() const;

    /// Opens the character's chat, the list of chats for a pending match, or the deck.
    void GoToCard(const std::string& characterId) const;

    // For testers: new content can be kept on this phone and shown again.
    const NewContentData& News() const { return _data->newContentData; }
    static void DebugSaveNewContentData(const NewContentData& data);
    static NewContentData DebugLoadNewContentData();
    /// False when none is kept.
    bool TryLoadDebugContent();

private:
    struct NewContentNotificationManagerData {
        NewContentData newContentData;
        RECORD(NewContentNotificationManagerData, newContentData)
        SAVE_ITEM("NewContentNotificationManagerData")
    };

    std::vector<CharacterInfo*> Filter(const std::vector<std::string>& ids) const;
    NewContentData CalculateNewContent() const;
    void AddPeople(const CharactersManifest& before, const CharactersManifest& now, NewContentData& news) const;
    void ValidateModeOnPreferencesChange();

    Player& _player;
    CharacterInfoDB& _catalogue;
    const ILanguageProvider& _languages;
    const ICharacterManifestProvider& _manifests;
    const NewContentNotificationConfig _config;
    std::shared_ptr<NewContentNotificationManagerData> _data;
    ShowMode _mode = ShowMode::NoContent;
};
