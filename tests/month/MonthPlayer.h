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

/// Somebody who lives with the game: takes its gifts, swipes, reads whoever has written, and does the day's quests.
/// Knows no rule and no price but from the game itself. Throws when the game doesn't let go on.
class MonthPlayer : public Referable {
public:
    /// How often each thing happened.
    using Diary = std::map<std::string, int>;

    /// With an odd seed they ask for women, otherwise for men.
    MonthPlayer(Phone& phone, const Habits& habits, unsigned seed) : _phone(phone), _habits(habits), _seed(seed) {}

    /// The questions of the first start.
    void Introduce();
    /// From the start of the game until nobody has more to say, or time is up: an hour in the evening, otherwise
    /// a quarter.
    void Visit(int hour);
    Diary EndDay();

private:
    // Whatever comes.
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
    std::optional<int> _greetings;  ///< of this start, until the deck is free
    bool _hasLeftTable = false;     ///< for want of tokens
    bool _wereCardsInVain = false;
    std::set<std::string> _seenThisVisit;  ///< the people whose chat is not opened again for nothing
    std::set<std::string> _mediaDecided;
};
