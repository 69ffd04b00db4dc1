#pragma once

#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/Localization/LanguageChangeProposalManagerData.h"

#include <functional>

class IContentStyles;
class Player;
struct CharacterInfoVO;
struct CharactersManifest;

/// Proposes English to players who have seen all characters of their own language, when English has more. Once after a
/// swipe; a chat may propose it whenever its story continues only in English:
///
///     if (Game::LanguageChangeProposalManager()->IsPossibleToShowOnCurrentLanguage()) …
class LanguageChangeProposalManager : public Referable {
public:
    static constexpr const char* EnLanguageCode = "en";

    /// The characters of a language, by its lower-case code; "" is the current one. Null for an unknown language.
    using FindManifest = std::function<const CharactersManifest*(std::string_view languageCode)>;

    /// Without `styles` the content has only its default style.
    LanguageChangeProposalManager(FindManifest findManifest, const Player& player, IStorage& storage,
                                  SwipesManager& swipesManager, const IContentStyles* styles = nullptr);

    /// False in English, while a content style is applied, and for players who don't want to be asked.
    bool IsPossibleToShowOnCurrentLanguage() const;
    bool DontShowAgain() const { return _data->dontShowAgain; }
    void SetDontShowAgain(bool dontShowAgain) { _data->dontShowAgain = dontShowAgain; }
    /// Sends how many characters each of the two languages has for this player.
    void SendWindowOpenedAnalytics() const;

private:
    struct AnalyticsForLanguage {
        int totalCharactersCount = 0;
        int playableCharactersCount = 0;
        int characterGroupsCount = 0;
        int matchedCharactersCount = 0;
        int completeCharactersCount = 0;
    };

    void LoadInitialSwipesData();
    void OnCharacterSwiped(bool isLike);
    void OnCharacterMatched(const ISwipeableObject& card) { OnCharacterSwipedOrMatched(card.Id); }
    void OnCharacterSwipedOrMatched(const std::string& characterId);
    static bool IsSeenAndSwiped(CharacterState state);
    bool HasUnseenCharactersInLanguage() const;
    bool HasMorePlayableCharactersInEnglish() const { return CountPlayableCharactersInEnglish() > 0; }
    int CountPlayableCharactersInEnglish() const;
    bool MatchesPreferences(const CharacterInfoVO& character) const;
    AnalyticsForLanguage GetAnalyticsFor(std::string_view languageCode) const;

    FindManifest _findManifest;
    const Player& _player;
    SwipesManager& _swipesManager;
    const IContentStyles* _styles;
    std::shared_ptr<LanguageChangeProposalManagerData> _data;
};
