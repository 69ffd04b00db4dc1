#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/DataClasses/CharacterInfo/ISwipeableObject.h"
#include "game/Managers/Deck/CharacterMatchVO.h"
#include "game/Managers/Deck/CharacterState.h"
#include "game/Managers/Deck/IDeckSurroundings.h"

#include <optional>
#include <unordered_map>

class IStorage;
class SwipeableMechanicsManager;
struct ISwipesCardManager;

/// The deck: the queue of cards to swipe, the state of each character, the matches, and the timer that brings free
/// cards. It changes its record but never writes the save; that happens whenever the game is saved.
///
/// Several characters may share a story. Once one of them is matched, the others are passive twins: dummies, like the
/// characters without a story. They can be liked, but are never matched.
class SwipesManager : public Referable {
public:
    static constexpr const char* LogChannel = "Swipes Manager";
    /// A class of its own, so that the testers' menu can show its name.
    struct CharacterUsageRef : Referable {};
    /// The usage link under which the deck's cards are loaded. The code that removes a card unloads it.
    static inline const CharacterUsageRef CharacterUsageReference;

    struct CharQueue {
        std::string Id;
        bool IsBlindDate = false;
        RECORD(CharQueue, Id, IsBlindDate)
    };
    struct PendingMatchData : CharQueue {
        bool Limited = true;
        Date MatchEndTime;
        RECORD_OF(PendingMatchData, CharQueue, Limited, MatchEndTime)
    };
    struct PendingMatch {
        bool isLimited = false;
        Date endDate;
    };
    struct CharactersStoreData;
    using Parameters = AnalyticsController::Parameters;

    SwipesManager(IDeckSurroundings& surroundings, IStorage& storage, SwipeableMechanicsManager& mechanics);
    ~SwipesManager() override;

    void InitOnStart();
    /// Deals the first deck, once the player has chosen a preferred gender. The caller saves.
    void FirstTimeLoad();

    /// After every swipe: whether it was a like.
    Event<bool> OnAnyCharacterSwiped;
    /// After every swipe of a character. The player's balance of swipes stays the same.
    Event<CurrencyType, int, const PurchaseSourceInfo&> OnSwipeSpent;
    /// Both: a like has made a pending match. An epic match is already completed when the second one is raised.
    Event<CharacterInfo&> NewMatchOpened;
    Event<const ISwipeableObject&> OnAnyCharacterMatched;
    /// The analytics event of a match was sent.
    Event<> OnSendMatchCharacterEvent;
    Event<> OnPendingMatchesNumChanged;
    /// With the character of the match; null when it has left the catalogue.
    Event<const ISwipeableObject*> OnPendingMatchesListChanged;
    Event<> OnCharacterAddedToQueue;
    /// A card was moved, or removed without a swipe.
    Event<> OnCharacterQueueChanged;

    // The queued cards, the top one first. Cards that aren't in the current catalogue are skipped.
    std::vector<ISwipeableObject*> GetCharsInQueue() const;
    int GetCharactersInQueueCount() const { return static_cast<int>(GetCharsInQueue().size()); }
    bool IsAnyCharsInQueue() const { return GetCharactersInQueueCount() > 0; }
    /// Without blind dates.
    int GetCommonCharactersInQueueCount() const;
    bool IsCharacterInQueue(const ISwipeableObject& card) const { return FindEntry(card.Id); }
    /// The id of the top card; "" when there is none.
    std::string GetCurrentCharacter() const;
    /// A character or the card of a feature; null for an unknown id.
    ISwipeableObject* GetSwipeableInfoById(const std::string& id) const;
    bool IsBlindDateByCharId(const std::string& id) const;
    /// When the card is already queued, another one is dealt.
    void AddCharacterToQueue(ISwipeableObject* card, bool isBlindDate = false);
    void AddCharacterToTopQueue(ISwipeableObject& card, bool isSaveBlindDate);

    // The characters' states. Only characters of the current catalogue count.
    std::vector<std::pair<std::string, CharacterState>> GetCharactersStates() const;
    std::optional<CharacterState> TryGetCharacterState(const std::string& characterId) const;
    /// Includes pending matches.
    int MatchedCharactersCount() const;
    /// Only a pending match.
    bool IsMatched(const ISwipeableObject& card) const { return StateOf(card.Id) == CharacterState::PendingMatch; }
    bool IsMatchCompleted(const ISwipeableObject& card) const { return StateOf(card.Id) == CharacterState::Matched; }
    /// The character has a story, and no other character of that story is matched or queued as a blind date.
    bool IsCharCanBeMatched(const ISwipeableObject& card) const;
    bool IsAnyMatchableCharacterAvailable() const;
    bool IsAnyQuestChatsAvailable() const { return IsAnyMatchableCharacterAvailable(); }
    bool GetCharacterIsDummy(const ISwipeableObject& character) const;
    /// True for a premium character whose story the player has with another character.
    bool ShouldCharacterBeHidden(const ISwipeableObject& card) const;

    // Likes and matches.
    /// False when there is no card.
    bool TryLikeCurrentCharacter();
    void DislikeCharacter(ISwipeableObject& card);
    /// Makes a pending match, or counts as a dislike when no match is possible. The card stays in the queue.
    void LikeCharacter(ISwipeableObject& card, const std::string& matchSource);
    /// Adds the character's chat. A second call changes nothing.
    void CompleteMatch(CharacterInfo& character);
    void UnmatchCharacterIfAlreadyMatched(const std::string& id);
    /// In the order in which they were made, without dummies.
    std::vector<std::pair<CharacterInfo*, PendingMatch>> GetPendingMatches() const;
    int GetPendingMatchesNumber() const { return static_cast<int>(GetPendingMatches().size()); }
    bool IsPendingMatch(const ISwipeableObject& character) const { return FindPendingMatch(character.Id); }
    bool IsAnyActiveMatches() const;
    /// The card that was swiped last, or null.
    const ISwipeableObject* LastShowedCharacter() const { return _lastShowedCharacter.Get(); }
    /// The declined card that can be taken back, or null. It stays loaded until another one takes its place.
    ISwipeableObject* SwipeBackInfo() const { return _swipeBackInfo.Get(); }
    void SetSwipeBackInfo(ISwipeableObject* card);

    // The history of completed matches, in their order.
    const std::vector<CharacterMatchVO>& GetMatchesData() const;
    bool HasMatchesData(const std::string& id) const;
    void EnsureMatchesDataExists(const std::string& id);
    void RemoveFirstMatchesData(const std::string& id);

    void SendLikeCharacterEvent(const ISwipeableObject& card);
    void SendMatchCharacterEvent(const ISwipeableObject& character, const Parameters& extra = {});
    void SendMatchCharacterEvent(const std::string& characterId, const Parameters& extra = {});

    // Dealing.
    /// The dealt card; null when there was none to deal. A feature's card may have been in the queue before.
    ISwipeableObject* AddCharacterToPool();
    void GetOneMoreCard() { AddCharacterToPool(); }
    /// Replaces the queued cards after a change of the player's preferences.
    void TakeAnotherCards();
    std::vector<CharacterInfo*> GetDislikedCharacters(bool isPlayable, Gender gender) const;
    /// Whether this many characters can be dealt, declined ones not included.
    bool IsNumbersOfCharactersAvailable(int number) const;
    /// Whether this many common cards can be dealt, declined ones included. Callers check this before they take a
    /// price.
    bool CanDealCommonCards(int number) const;

    // Free and bought cards. The caller has already taken the price.
    /// Called every second.
    void UpdateTimers();
    /// Starts the timer when the deck is empty.
    void TryShowNextCharacter();
    /// Whether all free cards of the day have been dealt.
    bool IsSwipeRestoreLimit() const;
    /// Negative while the timer isn't running.
    TimeSpan GetTimeUntilNewSwipe() const;
    std::optional<Date> CalculateTimeTillFullSwipes() const;
    void ResetFreeCardLimitAndTimer();
    void PurchaseOneProfile();
    void PurchaseOneProfileForSwipes() { AddCharacters(1); }
    void AddProfileForAdVideo();
    void PurchaseFullPack();

    // Called by the rest of the game.
    void OnCharactersListChanged();
    void OnActivateBooster() { ScaleTimeLeft(1. / Acceleration()); }
    void OnBoosterEnds() { ScaleTimeLeft(Acceleration()); }
    /// The source is "deck", "store" or "chat_screen".
    void OnPremiumCharacterUnlocked(const std::string& characterId, const std::string& matchSource);
    /// Removes the character's card while the payment is pending.
    void OnEpicCharacterPending(const std::string& characterId) { Dismiss(characterId); }
    void OnEpicCharacterPurchased(const std::string& characterId);

private:
    /// A character of the catalogue, with the facts that are needed for each dealt card.
    struct Person {
        CharacterInfo* Info = nullptr;
        std::size_t StateIndex = 0;
        std::vector<Person*> Mates;  ///< the other characters of the story
        bool IsPassiveTwin = false;
    };
    using People = std::vector<const Person*>;

    void RebuildStates();
    void MendQueue();
    void AddPassiveTwins(const std::string& id);
    Person* Find(const std::string& id) const;
    CharacterInfo* GetInfoById(const std::string& id) const;
    CharacterState StateOf(const std::string& id) const;
    CharacterState& StateOf(const Person& person) const;
    void SetState(const std::string& id, CharacterState state);
    bool IsDummy(const Person& person) const;
    bool IsHidden(const Person& person) const;
    bool CanBeMatched(const Person& person) const;
    bool RefuseHidden(const ISwipeableObject& card) const;
    CharQueue* FindEntry(const std::string& id) const;
    bool RemoveCharacterFromQueue(const std::string& id);
    void Dismiss(const std::string& id);

    PendingMatchData* FindPendingMatch(const std::string& id) const;
    void AddPendingMatch(CharacterInfo& character);
    void RemovePendingMatch(const std::string& id);
    void ExpirePendingMatches();
    void SendSwipeEvents(const std::string& name, const ISwipeableObject& card, const char* action);
    void SpendSwipe(const ISwipeableObject& card);

    template <class Question>
    People Select(Question isWanted) const;
    bool IsLastCardSpecial() const;
    bool IsNextCharacterPlayable();
    float GetGenderChance(bool isPlayable, Gender gender) const;
    Gender GetNextGender(bool isPlayable) const;
    bool IsAvailableToAdd(const Person& person, bool withBlindDateDislikes = false) const;
    bool IsMiddleStubNow() const;
    ISwipeableObject* TryAddSpecialCharacter(Gender gender, CharacterType kind);
    float GetSpecialCharacterProbability(CharacterType kind);
    ISwipeableObject* TryAddAdvancedCard();
    bool IsBlindDateNow();
    ISwipeableObject* TryAddBlindDate();
    ISwipeableObject* AddCommonCharacter(bool isPlayable, Gender gender);
    People GetFilteredCharacters(bool isPlayable, Gender gender, bool withBlindDateDislikes = false) const;
    void ReturnDislikedCharactersToPool(CharacterType kind);
    CharacterInfo* SelectCharacterByWeight(const People& people) const;
    void AddCharacters(int target);

    void CheckNewDay();
    bool WaitForTomorrowAtLimit();
    double Acceleration() const;
    TimeSpan GetSwipeRestoreTime(bool isBoosted) const;
    void ScaleTimeLeft(double factor);

    IDeckSurroundings& _surroundings;
    IStorage& _storage;
    SwipeableMechanicsManager& _mechanics;
    const SwipesConfig& _config;
    std::shared_ptr<CharactersStoreData> _data;

    std::vector<Person> _people;  ///< in the order of their saved states
    std::unordered_map<std::string, Person*> _peopleById;
    bool _isFirstLaunch = false;
    int _stubsToNextPlayableCount = 0;
    std::vector<ISwipesCardManager*> _swipeableManagers;  ///< they take turns, followed by the blind date
    int _swipeableMechanicsIndex = -1;
    Ref<ISwipeableObject> _lastShowedCharacter;
    Ref<ISwipeableObject> _swipeBackInfo;
    CharQueue _swipeBackCharQueue;  ///< the entry of the last declined card
};
