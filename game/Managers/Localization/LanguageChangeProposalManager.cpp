/*
 * Proposes English to a player who has swiped through the suitable characters of the current
 * language while English still has more. The constructor collects the characters already swiped,
 * and swipe events add to that set later. After a swipe without a match the unseen characters of
 * both languages are compared, and a popup is created if the current language has none left. The
 * saved data holds the seen characters and the flags that keep the popup from coming back. The
 * rest counts characters and stories for the analytics of that popup.
 */
#include "game/Managers/Localization/LanguageChangeProposalManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Content/IContentStyles.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/Notices/LanguageChangeProposalPopup.h"

#include <algorithm>
#include <map>

LanguageChangeProposalManager::LanguageChangeProposalManager(FindManifest findManifest, const Player& player,
                                                             IStorage& storage, SwipesManager& swipesManager,
                                                             const IContentStyles* styles)
    : _findManifest(std::move(findManifest)),
      _player(player),
      _swipesManager(swipesManager),
      _styles(styles),
      _data(storage.GetOrNew<LanguageChangeProposalManagerData>()) {
    // Swipes made before this manager first ran are taken from the character states. Ids that are
    // already in the set stay as they are, so this can be repeated at each start.
    LoadInitialSwipesData();
    storage.Save();
    _swipesManager.OnAnyCharacterSwiped.Add(this, &LanguageChangeProposalManager::OnCharacterSwiped);
    _swipesManager.OnAnyCharacterMatched.Add(this, &LanguageChangeProposalManager::OnCharacterMatched);
}

void LanguageChangeProposalManager::LoadInitialSwipesData() {
    for (const auto& [id, state] : _swipesManager.GetCharactersStates())
        if (IsSeenAndSwiped(state)) _data->seenCharacters.insert(id);
}

bool LanguageChangeProposalManager::IsPossibleToShowOnCurrentLanguage() const {
    // Without a styles object no style can block the proposal.
    return !_data->dontShowAgain && BundlePathConstructor::GetLanguageCode() != EnLanguageCode &&
           !(_styles && _styles->IsStyleApplied());
}

bool LanguageChangeProposalManager::IsSeenAndSwiped(CharacterState state) {
    return state == CharacterState::PendingMatch || state == CharacterState::Matched ||
           state == CharacterState::Disliked || state == CharacterState::SecondaryPool;
}

void LanguageChangeProposalManager::OnCharacterSwiped(bool /*isLike*/) {
    // The event tells only whether it was a like, so the character is taken from the card shown
    // last.
    if (const ISwipeableObject* card = _swipesManager.LastShowedCharacter()) OnCharacterSwipedOrMatched(card->Id);
}

void LanguageChangeProposalManager::OnCharacterSwipedOrMatched(const std::string& characterId) {
    const auto state = _swipesManager.TryGetCharacterState(characterId);
    if (!state || !IsSeenAndSwiped(*state)) return;
    // Must come before the check for unseen characters below. Otherwise the card just swiped would
    // still count as unseen, and the last one of the language would never lead to a proposal.
    _data->seenCharacters.insert(characterId);

    if (!IsPossibleToShowOnCurrentLanguage() || _data->haveSeenLanguageWindowAfterSwipe) return;
    // Likes are noted above as seen, but only a swipe that ends in Disliked or SecondaryPool can
    // open the popup.
    if (*state != CharacterState::Disliked && *state != CharacterState::SecondaryPool) return;
    if (HasUnseenCharactersInLanguage() || !HasMorePlayableCharactersInEnglish()) return;
    auto* popup = Game::ScreenManager()->CreateScreen<LanguageChangeProposalPopup>();
    // The flag is set only once there is a popup, so if none was created a later swipe tries
    // again.
    if (!popup) return;
    popup->SetType(LanguageChangeProposalPopup::PopupType::Swipes);
    _data->haveSeenLanguageWindowAfterSwipe = true;
}

bool LanguageChangeProposalManager::MatchesPreferences(const CharacterInfoVO& character) const {
    // Comes before the gender, so even a player who prefers Everyone doesn't get these characters
    // without the matching preference.
    if (character.isLgbt && !_player.IsLgbtPreferred()) return false;
    switch (_player.PreferredGender()) {
        case Gender::Everyone:
            return true;
        case Gender::Male:
            return character.sexTag == "male";
        case Gender::Female:
            return character.sexTag == "female";
        case Gender::None:
            // Without a chosen gender no character matches. The language then has no unseen
            // characters, but the count for English is 0 as well.
            break;
    }
    return false;
}

/// Also true when the characters of the language are unknown, so that nothing is proposed.
bool LanguageChangeProposalManager::HasUnseenCharactersInLanguage() const {
    const auto* manifest = _findManifest(BundlePathConstructor::GetLanguageCode());
    return !manifest || std::ranges::any_of(manifest->characters, [this](const CharacterInfoVO& character) {
        return MatchesPreferences(character) && !_data->seenCharacters.contains(character.id);
    });
}

/// Without characters whose story is matched with another character.
int LanguageChangeProposalManager::CountPlayableCharactersInEnglish() const {
    const auto* manifest = _findManifest(EnLanguageCode);
    if (!manifest) return 0;
    // Holds views of the ids in the manifest, so it must not outlive the manifest.
    std::set<std::string_view> playable;
    for (const CharacterInfoVO& character : manifest->characters)
        if (MatchesPreferences(character) && !_data->seenCharacters.contains(character.id))
            playable.insert(character.id);
    const auto matches = _swipesManager.GetMatchesData();

    int count = 0;
    for (const StoryManifestVO& story : manifest->storiesManifest.charactersForStoriesId) {
        // One match closes the whole story. If a story with two playable characters is unmatched
        // and another with three is matched, the count is 2. A character listed in two open
        // stories counts twice.
        if (std::ranges::find(matches, story.groupId, &CharacterMatchVO::groupId) != matches.end()) continue;
        count += static_cast<int>(
            std::ranges::count_if(story.charactersIds, [&](const std::string& id) { return playable.contains(id); }));
    }
    return count;
}

// Unlike CountPlayableCharactersInEnglish, this also counts characters already seen and stories
// already matched, as it describes all the content that suits the player.
LanguageChangeProposalManager::AnalyticsForLanguage LanguageChangeProposalManager::GetAnalyticsFor(
    std::string_view languageCode) const {
    AnalyticsForLanguage counts;
    const auto* manifest = _findManifest(languageCode);
    if (!manifest) return counts;
    std::set<std::string_view> suitable;
    for (const CharacterInfoVO& character : manifest->characters)
        if (MatchesPreferences(character)) suitable.insert(character.id);
    counts.totalCharactersCount = static_cast<int>(suitable.size());

    std::map<std::string, std::string> matchOfGroup;
    // If a group occurs twice, emplace keeps its first match.
    for (const CharacterMatchVO& match : _swipesManager.GetMatchesData())
        matchOfGroup.emplace(match.groupId, match.id);
    for (const StoryManifestVO& story : manifest->storiesManifest.charactersForStoriesId) {
        const auto playable =
            std::ranges::count_if(story.charactersIds, [&](const std::string& id) { return suitable.contains(id); });
        // A story without a suitable character is left out of all the counts, even if it has a
        // match.
        if (playable == 0) continue;
        counts.playableCharactersCount += static_cast<int>(playable);
        ++counts.characterGroupsCount;
        const auto match = matchOfGroup.find(story.groupId);
        if (match == matchOfGroup.end()) continue;
        // Counts stories, not characters. A matched story with three suitable characters and an
        // offline chat adds 3 to the playable ones and 1 each to groups, matched and complete.
        ++counts.matchedCharactersCount;
        if (Game::ChatsManager()->GetCharacterState(match->second) == ChatState::Offline)
            ++counts.completeCharactersCount;
    }
    return counts;
}

void LanguageChangeProposalManager::SendWindowOpenedAnalytics() const {
    const AnalyticsForLanguage current = GetAnalyticsFor("");
    const AnalyticsForLanguage english = GetAnalyticsFor(EnLanguageCode);
    // The last value leaves out seen characters and matched stories, so it can be lower than
    // playable_characters_count_en but not higher.
    Game::AnalyticsController()->SendEvent(
        "change_language_popup", {{"total_characters_count", current.totalCharactersCount},
                                  {"playable_characters_count", current.playableCharactersCount},
                                  {"matched_characters_count", current.matchedCharactersCount},
                                  {"complete_characters_count", current.completeCharactersCount},
                                  {"character_groups_count", current.characterGroupsCount},
                                  {"total_characters_count_en", english.totalCharactersCount},
                                  {"playable_characters_count_en", english.playableCharactersCount},
                                  {"matched_characters_count_en", english.matchedCharactersCount},
                                  {"complete_characters_count_en", english.completeCharactersCount},
                                  {"character_groups_count_en", english.characterGroupsCount},
                                  {"unique_playable_characters_count_en", CountPlayableCharactersInEnglish()}});
}
