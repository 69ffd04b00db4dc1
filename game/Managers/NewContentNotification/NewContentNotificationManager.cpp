/*
 * Compares earlier content with what is available now and decides whether new languages,
 * characters and chapters go to the start popup, to the profile or nowhere. `Init` stores the ids
 * it finds, and the characters are filtered at each reading, so changed preferences alter the
 * visible news without a new comparison. `_mode` carries the decision: `Init` or the testers' load
 * raises it to the popup, and later events lower it or switch it between the profile and nothing.
 * The ids are kept in storage but the mode isn't, so it is worked out at each start.
 */
#include "game/Managers/NewContentNotification/NewContentNotificationManager.h"

#include "engine/Core/RecordJson.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/ForceGameUpdate/AppConfigLoader.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/Screens/MainScreen.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/ChatsTab/ChatOpener.h"
#include "game/Utils/Tirvo.h"

static const ConfigRecord<NewContentNotificationConfig> record(NewContentNotificationConfig::Key,
                                                               "Settings/BalanceConfig",
                                                               "NewContentNotificationConfig");

static NewContentNotificationConfig FindConfig() {
    // Without such a config the defaults apply, and they leave the notification on. The result is
    // a copy, so the manager doesn't depend on how long the loaded config lives.
    const auto* config =
        Game::GameBalance()->GetConfig<NewContentNotificationConfig>(NewContentNotificationConfig::Key);
    return config ? *config : NewContentNotificationConfig();
}

NewContentNotificationManager::NewContentNotificationManager(Player& player, CharacterInfoDB& catalogue,
                                                             const ILanguageProvider& languages,
                                                             const ICharacterManifestProvider& manifests,
                                                             IStorage& storage)
    : _player(player),
      _catalogue(catalogue),
      _languages(languages),
      _manifests(manifests),
      _config(FindConfig()),
      _data(storage.GetOrNew<NewContentNotificationManagerData>()) {}

Task<> NewContentNotificationManager::Build(Game& game) {
    const auto& content = *Game::Find<AppConfigLoader>();
    // The loader is passed twice because it supplies both the languages and the character
    // manifests.
    game.Build<NewContentNotificationManager>(*Game::Player(), *Game::GameBalance()->Characters(), content, content,
                                              *Game::Storage())
        .Init();
    co_return;
}

void NewContentNotificationManager::Init() {
    // When switched off, nothing is subscribed and the mode stays `NoContent`, so news stored
    // earlier isn't brought up from here.
    if (!_config.enabled) return;
    using Self = NewContentNotificationManager;
    // The lambda only drops the event's argument, which the method doesn't take.
    _player.OnPreferredGenderChanged.Add(this, [this](Gender) { ValidateModeOnPreferencesChange(); });
    _player.OnLgbtStatusChanged.Add(this, &Self::ValidateModeOnPreferencesChange);
    _catalogue.OnCharactersListChanged.Add(this, &Self::ValidateModeOnPreferencesChange);

    // New content that doesn't match the player's preferences doesn't replace the stored one.
    const NewContentData news = CalculateNewContent();
    // `CountNews` reads the stored data, so the new content has to be stored before it can be
    // counted. The old content is kept aside in case it must go back.
    const NewContentData known = std::exchange(_data->newContentData, news);
    // The popup needs both: content that differs from the stored one and at least one item left
    // after filtering. Two new characters who are both filtered out count as 0, so the older news
    // stays.
    if (news != known && CountNews() > 0) {
        _mode = ShowMode::ShowOnStartup;
    } else {
        // Also reached when nothing has changed; then an equal value is written back. The mode is
        // still `NoContent` here, so news from an earlier start goes to the profile and not to the
        // popup again.
        _data->newContentData = known;
        ValidateModeOnPreferencesChange();
    }
}

void NewContentNotificationManager::RegisterShowPopupOnStart() {
    // Moves on from the popup's mode only, so a repeated call can't put news into a profile that
    // has none.
    if (ShouldShowOnStartup()) _mode = ShowMode::ShowInProfile;
}

void NewContentNotificationManager::ValidateModeOnPreferencesChange() {
    const bool isAnyLeft = CountNews() > 0;
    // Never raises the mode to the popup. A waiting popup stays while anything is left; in the
    // other modes one item is enough for the profile, and 0 gives `NoContent`. If the count drops
    // to 0 and the old preferences then return, the news comes back in the profile only.
    if (!isAnyLeft || !ShouldShowOnStartup()) _mode = isAnyLeft ? ShowMode::ShowInProfile : ShowMode::NoContent;
    OnNewsChanged();
}

// --- What is new -----------------------------------------------------------------------------------------------------

NewContentData NewContentNotificationManager::CalculateNewContent() const {
    NewContentData news;
    const auto& before = _languages.PreviousAvailableLanguageCodes();
    const auto& now = _languages.AvailableLanguageCodes();
    // Without an earlier list nothing counts as new; otherwise each available language would be
    // announced.
    if (before && now && !before->empty())
        std::ranges::copy_if(*now, std::back_inserter(news.newLanguageCodes),
                             [&](const std::string& code) { return !std::ranges::count(*before, code); });
    if (_manifests.PreviousCharactersManifest() && _manifests.CurrentCharactersManifest())
        AddPeople(*_manifests.PreviousCharactersManifest(), *_manifests.CurrentCharactersManifest(), news);
    return news;
}

void NewContentNotificationManager::AddPeople(const CharactersManifest& before, const CharactersManifest& now,
                                              NewContentData& news) const {
    // The keys are views of the ids inside `before`, which outlives this map, so the ids aren't
    // copied.
    std::map<std::string_view, std::uint32_t> chaptersBefore;
    for (const StoryManifestVO& story : before.storiesManifest.charactersForStoriesId)
        for (const std::string& id : story.charactersIds)
            chaptersBefore[id] = story.chaptersAmount;
    for (const StoryManifestVO& story : now.storiesManifest.charactersForStoriesId) {
        for (const std::string& id : story.charactersIds) {
            const CharacterInfo* character = _catalogue.GetCharInfoById(id);
            // Someone missing from the catalogue or hidden from the deck isn't news, and skipping
            // them here keeps them out of the stored lists, too.
            if (!character || Game::SwipesManager()->ShouldCharacterBeHidden(*character)) continue;
            const auto known = chaptersBefore.find(id);
            if (known == chaptersBefore.end()) {
                news.newCharacters.push_back(id);
            } else if (known->second < story.chaptersAmount) {
                // Only growth counts: going from 3 chapters to 5 is news, an equal or smaller
                // number is not.
                news.newChapters.push_back(id);
            }
        }
    }
}

std::vector<CharacterInfo*> NewContentNotificationManager::Filter(const std::vector<std::string>& ids) const {
    std::vector<CharacterInfo*> people;
    for (const std::string& id : ids) {
        CharacterInfo* character = _catalogue.GetCharInfoById(id);
        // The ids may come from an earlier start, so each is looked up again and skipped when its
        // character is gone or not playable.
        if (!character || !character->IsPlayable()) continue;
        if (_config.matchGenderPreferences &&
            !character->MatchesPlayerPreference(_player.PreferredGender(), _player.IsLgbtPreferred()))
            continue;
        people.push_back(character);
    }
    return people;
}

int NewContentNotificationManager::CountNews() const {
    // Languages count whatever the player prefers, so a new language alone is enough for the
    // popup.
    return static_cast<int>(NewLanguageCodes().size() + NewCharacters().size() + NewChapters().size());
}

// --- Opening a card --------------------------------------------------------------------------------------------------

/// A character who is new on this phone may have been matched on another one.
void NewContentNotificationManager::GoToCard(const std::string& characterId) const {
    if (!ShouldShowInProfile()) return;
    CharacterInfo* character = _catalogue.GetCharInfoById(characterId);
    if (!character)
        return Tirvo::LogError("Unable to go to new character, character not found, characterId = " + characterId,
                               LogChannel);
    auto* hub = Game::ScreenManager()->FindScreen<MainScreen>();
    // The first case that fits wins: a pending match leads to the chats, an existing chat state
    // opens that chat, and everyone else leads to the deck. Without a main screen only the change
    // of tab is left out.
    if (Game::SwipesManager()->IsPendingMatch(*character)) {
        if (hub) hub->ToChats();
        return;
    }
    if (Game::ChatsManager()->HasCharacterState(*character))
        return LoadAndOpenChat(character, {.Source = "NewContentNotificationPopup"}).Forget();
    // Only while the popup's mode lasts: after `RegisterShowPopupOnStart`, the same card leaves
    // the order of the deck alone.
    if (_config.topOfDeck && ShouldShowOnStartup()) Game::SwipesManager()->AddCharacterToTopQueue(*character, false);
    if (hub) hub->ToSwipe();
}

// --- For testers -----------------------------------------------------------------------------------------------------

void NewContentNotificationManager::DebugSaveNewContentData(const NewContentData& data) {
    // Kept under its own key, apart from the manager's stored data, so the comparison in `Init`
    // doesn't overwrite it.
    AppPlayerPrefs::SetString(DebugNewContentKey, WriteJson(data));
}

NewContentData NewContentNotificationManager::DebugLoadNewContentData() {
    // With nothing kept, the empty object reads as three empty lists, which `TryLoadDebugContent`
    // takes for no content.
    return ReadJson<NewContentData>(AppPlayerPrefs::GetString(DebugNewContentKey, "{}"));
}

bool NewContentNotificationManager::TryLoadDebugContent() {
    const NewContentData kept = DebugLoadNewContentData();
    if (kept == NewContentData()) return false;
    _data->newContentData = kept;
    // Has to come before the check, which can lower the mode but not raise it. The popup stays if
    // something passes the filters; otherwise the mode becomes `NoContent`.
    _mode = ShowMode::ShowOnStartup;
    ValidateModeOnPreferencesChange();
    return true;
}
