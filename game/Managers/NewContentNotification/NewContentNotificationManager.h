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
    bool topOfDeck = true;  ///< a new person can be called to the top of the deck
    bool matchGenderPreferences = true;

    RECORD_OF(NewContentNotificationConfig, ConfigBase, enabled, topOfDeck, matchGenderPreferences)
};

/// People by their ids, and languages by their codes in capital letters.
struct NewContentData {
    std::vector<std::string> newLanguageCodes;
    std::vector<std::string> newCharacters;
    std::vector<std::string> newChapters;  ///< people with more chapters than before

    RECORD(NewContentData, newLanguageCodes, newCharacters, newChapters)
    bool operator==(const NewContentData&) const = default;
};

/// Finds out at the start who and what has come with the studio's latest content. The player is told once, and finds it
/// in the profile until there are other news.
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
    /// It has been shown, and closed again.
    void RegisterShowPopupOnStart();
    /// The player's wishes have changed, and with them what is news.
    Event<> OnNewsChanged;

    const std::vector<std::string>& NewLanguageCodes() const { return _data->newContentData.newLanguageCodes; }
    // Those whom this player may want to meet, without those who are lived with under another name.
    std::vector<CharacterInfo*> NewCharacters() const { return Filter(_data->newContentData.newCharacters); }
    std::vector<CharacterInfo*> NewChapters() const { return Filter(_data->newContentData.newChapters); }
    int CountNews() const;

    /// Leads to the chat, the match or the deck, wherever she is to be found.
    void GoToCard(const std::string& characterId) const;

    // For testers: news are kept on this phone, and can come again.
    const NewContentData& News() const { return _data->newContentData; }
    static void DebugSaveNewContentData(const NewContentData& data);
    static NewContentData DebugLoadNewContentData();
    /// False when none are kept.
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
