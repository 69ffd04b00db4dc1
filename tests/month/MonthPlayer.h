#pragma once

#include "engine/Core/Event.h"
#include "tests/month/Habits.h"
#include "tests/month/Phone.h"

#include <map>
#include <optional>
#include <random>
#include <set>

class CharacterInfo;
class ChatScreen;
class IMetaGameManager;

/// Plays the game like a person: claims gifts, swipes, answers chats and completes the day's quests. All rules and
/// prices come from the game itself. Throws when the game doesn't continue.
class MonthPlayer : public Referable {
public:
    /// Counts of what happened, by name.
    using Diary = std::map<std::string, int>;

    /// The player prefers women with an odd seed, otherwise men.
    MonthPlayer(Phone& phone, const Habits& habits, unsigned seed) : _phone(phone), _habits(habits), _seed(seed) {}

    /// Answers the questions of the first start.
    void Introduce();
    /// Plays from the start of the game until no chat needs an answer, or the time is up: an hour in the evening,
    /// otherwise a quarter of an hour.
    void Visit(int hour);
    Diary EndDay();

private:
    // Screens and popups that come by themselves.
    void Until(std::string_view what, const std::function<bool()>& isDone);
    void BackToHub();
    bool DealWithInterruption();
    void NoteWhoAsks();
    void CountWhatHappens();

    // The hub.
    void TakePresents();
    void PlayEvents();
    void BuyTokens(const IMetaGameManager& game);
    void PlayCards();
    void VisitStore();
    void BecomeVip();
    void SwipeAll();
    void BuyCards();
    bool Likes(const CharacterInfo& card);
    void MeetSomebodyRare();
    void Claim();
    void OpenOldMediaForQuests();
    void OpenPhotoOnHerPage(CharacterInfo& person);
    void OpenVoiceOnHerPage(CharacterInfo& person);
    void Unlock(Object& medium);
    void Open(CharacterInfo& person);

    // Chats and dates.
    CharacterInfo* WhoHasWritten() const;
    void Read(ChatScreen& chat);
    void Listen(ChatScreen& chat);
    bool Answer();
    bool OpenMedia(bool isWanted);
    bool GoOnAtOnce();

    bool Wants(float share);
    bool CanPay(int gems);
    int StoriesLeft() const;
    static bool IsAskedFor(const CharacterInfo& person);
    static bool IsQuestOpen(std::string_view id);

    Phone& _phone;
    const Habits& _habits;
    const unsigned _seed;
    std::mt19937 _moods{_seed};
    Diary _today;
    int _gemsLastNight = 0;
    Ref<BaseScreen> _offerTaken;
    Ref<BaseScreen> _lastSeen;
    std::optional<int> _greetings;  ///< greetings of this start; empty once the deck is free
    bool _hasLeftTable = false;     ///< there were too few tokens
    bool _wereCardsInVain = false;
    std::set<std::string> _seenThisVisit;  ///< characters whose paid session was looked at
    std::set<std::string> _mediaDecided;
};
