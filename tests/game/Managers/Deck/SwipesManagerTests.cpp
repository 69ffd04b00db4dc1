/*
 * Checks the rules of the deck on a real SwipesManager whose clock, dice, settings and save belong
 * to the test. DeckTest is at once the fixture and the surroundings of the manager, so a test
 * steers the deck by changing fields such as Time or Wanted. After Launch it deals and swipes,
 * then judges by the queue, the stored states and the hours left. Another Launch rereads the save
 * from its texts and so proves what survives a restart. The last test plays a whole month with
 * Simulate.
 */
#include "game/Managers/Deck/UnlimitedSwipesConfig.h"
#include "game/Utils/Dice.h"
#include "tests/game/Managers/Deck/DeckSimulation.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

using testing::ElementsAre;
using testing::IsEmpty;
using State = CharacterState;

namespace {

// Offers a card whenever Wants is set, even if its card is already queued, and counts in Added how
// often one was really put in.
struct TestFeature : ISwipesCardManager {
    explicit TestFeature(std::string id) : Id(std::move(id)) {}
    std::string GetSwipesCardManagerId() const override { return Id; }
    bool NeedToAddSwipeableCard() override { return Wants; }
    bool OnSwipeRightAndKeepOrRemoveCard() override { return false; }
    void SwipeableCardAdded() override { ++Added; }

    std::string Id;
    bool Wants = false;
    int Added = 0;
};

/// Random numbers are always the lowest possible, unless a test sets others.
class DeckTest : public testing::Test, public DeckWorld {
protected:
    /// Can be called again, as after a restart.
    void Launch() {
        // Writes the old records to text before the new manager reads them. References from Data()
        // do not outlive this, so tests fetch them again.
        Save.Reopen();
        Deck = MakeOwn<SwipesManager>(*this, Save, Mechanics);
        Deck->InitOnStart();
    }
    void AddStubs(int count) {
        for (int i = 0; i < count; ++i)
            Invent("stub" + std::to_string(i), "");
    }
    void Queue(std::initializer_list<const char*> ids) {
        for (const char* id : ids)
            Deck->AddCharacterToQueue(&Who(id));
    }
    std::vector<std::string> Cards() const {
        std::vector<std::string> ids;
        for (const ISwipeableObject* card : Deck->GetCharsInQueue())
            ids.push_back(card->Id);
        return ids;
    }
    void DislikeAll() {
        for (ISwipeableObject* card : Deck->GetCharsInQueue())
            Deck->DislikeCharacter(*card);
    }
    State StateOf(const char* id) const { return Deck->TryGetCharacterState(id).value(); }
    void Pass(double hours) {
        // The clock jumps in one step and the timers run once, so several cards can fall due in a
        // single call, as after an absence.
        Time = Time + TimeSpan::Hours(hours);
        Deck->UpdateTimers();
    }
    double HoursLeft() const { return Deck->GetTimeUntilNewSwipe().TotalHours(); }

    static SwipeableMechanicsConfig TwoCards() {
        SwipeableMechanicsConfig config;
        config.mechanics.resize(2);
        config.mechanics[0].id = "wheel";
        config.mechanics[1].id = "calendar";
        config.mechanics[1].priority = 1;
        return config;
    }

    double Luck = 0;
    // Maps Luck from 0 to 1 onto the whole range of a roll: with a count of 11, 0 gives 0, 0.5
    // gives 5 and 1 gives 10.
    Dice::Loaded Loaded{[this](int count) { return static_cast<int>(std::lround(Luck * (count - 1))); }};
    TestFeature Wheel{"wheel"}, Calendar{"calendar"};
    // Members are built in this order and destroyed in reverse, so the features outlive the
    // mechanics that point to them, and both outlive Deck.
    SwipeableMechanicsManager Mechanics{Save, TwoCards(), {&Wheel, &Calendar}};
    Own<SwipesManager> Deck;
};

}  // namespace

TEST(SwipesConfigTest, MoreMatchesBringMoreStubs) {
    SwipesConfig config;
    const int stubs[] = {3, 3, 3, 3, 3, 3, 3, 4, 5, 5, 6, 7, 8, 8, 9, 10, 10};
    for (int matches = 0; matches < std::ssize(stubs); ++matches)
        EXPECT_EQ(config.StubsFor(matches), stubs[matches]) << matches;
    // Without a distance between the two ends there is no slope to follow; 6 matches, worth 3
    // stubs above, now give 10 at once.
    config.EndCharacterNumber = config.StartCharacterNumber;
    EXPECT_EQ(config.StubsFor(6), 10);
}

TEST(SwipesConfigTest, TheHighestRangeReachedSetsTheSalePrice) {
    UnlimitedSwipesConfig config;
    // The list is out of order, so its order cannot decide: 79 has passed both 10 and 50, and the
    // higher one must win. 80 itself counts as reached, and 9 reaches nothing.
    config.rangeConfig = {{"three", 80}, {"one", 10}, {"two", 50}};
    EXPECT_EQ(config.FindRange(79)->storeItemName, "two");
    EXPECT_EQ(config.FindRange(80)->storeItemName, "three");
    EXPECT_FALSE(config.FindRange(9));
}

TEST_F(DeckTest, TheFirstDeckCountsAsFreeCardsAndSurvivesARestart) {
    Invent("ann", "lake"), Invent("bea", "train");
    Start.WomenStartDeck = {"bea", "nobody", "ann"};
    Launch();
    Deck->UpdateTimers();
    EXPECT_LT(HoursLeft(), 0) << "nothing is on its way before the first deck";
    Deck->FirstTimeLoad();
    Launch();
    EXPECT_THAT(Cards(), ElementsAre("bea", "ann"));
    EXPECT_EQ(Data().addedFreeSwipesTodayCounter, 2);
}

TEST_F(DeckTest, MendsAQueueThatContradictsTheStates) {
    Invent("ann", "lake"), Invent("bea", "train"), Invent("cleo", "sea");
    // Only the first entry for ann is good: the queue overrules her state of 0 and keeps her blind
    // date. Her second entry is a duplicate, the state of bea contradicts a queued card, and the
    // last two ids belong to nobody.
    Save.Texts["CharactersStoreData"] = R"({"charStates": {"ann": 0, "bea": "3", "cleo": "2"}, "firstMatchesData": null,
        "charQueue": [{"id": "ann", "isBlindDate": true}, {"id": "ann"}, {"id": "bea"}, {"id": ""}, {"id": "gone"}]})";
    Launch();
    EXPECT_THAT(Cards(), ElementsAre("ann"));
    EXPECT_EQ(StateOf("ann"), State::InQueue);
    EXPECT_TRUE(Deck->IsBlindDateByCharId("ann"));
    EXPECT_EQ(Deck->GetPendingMatchesNumber(), 1) << "the match with cleo has no entry";
    HasBlindDates = false;
    EXPECT_FALSE(Deck->IsBlindDateByCharId("ann"));
}

TEST_F(DeckTest, ACharacterThatLeftTheCatalogueComesBackAtTheEnd) {
    Invent("ann", "lake"), Invent("bea", "train");
    Launch();
    Queue({"ann", "bea"});
    const auto everybody = std::exchange(Catalogue, {&Who("bea")});
    Deck->OnCharactersListChanged();
    EXPECT_THAT(Cards(), ElementsAre("bea"));
    EXPECT_FALSE(Deck->TryGetCharacterState("ann"));
    Catalogue = everybody;
    Deck->OnCharactersListChanged();
    EXPECT_THAT(Cards(), ElementsAre("bea", "ann"));

    Catalogue = {&Invent("cleo", "sea")};
    Deck->OnCharactersListChanged();
    EXPECT_EQ(HoursLeft(), 2) << "an emptied deck fills again";
}

TEST_F(DeckTest, ABlindDateStaysOneWhenItIsTakenBack) {
    Invent("ann", "lake"), Invent("twin", "lake"), Invent("bea", "train");
    Launch();
    Deck->AddCharacterToQueue(&Who("ann"), true);
    Queue({"bea"});
    EXPECT_FALSE(Deck->IsCharCanBeMatched(Who("twin")));
    Deck->DislikeCharacter(Who("ann"));
    EXPECT_EQ(StateOf("ann"), State::BlindDateDisliked);
    Deck->AddCharacterToTopQueue(Who("ann"), true);
    EXPECT_THAT(Cards(), ElementsAre("ann", "bea"));
    EXPECT_TRUE(Deck->IsBlindDateByCharId("ann"));
    Deck->AddCharacterToTopQueue(Who("ann"), false);
    EXPECT_FALSE(Deck->IsBlindDateByCharId("ann"));
    Deck->AddCharacterToTopQueue(Who("bea"), false);
    EXPECT_THAT(Cards(), ElementsAre("bea", "ann"));
}

TEST_F(DeckTest, ThreeStubsThenASpecialCharacterThenAFreeStory) {
    AddStubs(5);
    Invent("ann", "lake"), Invent("bea", "train"), Invent("epic", "hive", CharacterType::Epic);
    Launch();
    for (int i = 0; i < 5; ++i)
        Deck->GetOneMoreCard();
    EXPECT_THAT(Cards(), ElementsAre("stub0", "stub1", "stub2", "epic", "ann"));
    EXPECT_EQ(Data().LegendaryCharacterDropChanceStep, 0);
    EXPECT_EQ(Data().PremiumCharacterDropChanceStep, -1);
}

TEST_F(DeckTest, ASpecialCharacterGetsLikelierWithEachAttempt) {
    Invent("ann", "lake"), Invent("epic", "hive", CharacterType::Epic);
    // With stubs and blind dates out of the way, each draw is an attempt at the epic character. A
    // higher Luck is harder to satisfy: 0.04 passes at the third attempt, 0.3 at the fifth and 0.6
    // at the sixth.
    Swipes.MinimumStubsCount = 0;
    HasBlindDates = false, Swipes.BlindDateDailyLimit = 0;
    Launch();
    const auto triesUntilEpic = [&](double luck, int step) {
        Luck = luck;
        Data().LegendaryCharacterDropChanceStep = step;
        for (int tries = 1; tries < 20; ++tries) {
            const bool isEpic = Deck->AddCharacterToPool() == &Who("epic");
            DislikeAll();
            if (isEpic) return tries;
        }
        return 0;
    };
    EXPECT_EQ(triesUntilEpic(0.04, 0), 3);
    EXPECT_EQ(triesUntilEpic(0.3, 0), 5);
    EXPECT_EQ(triesUntilEpic(0.6, 0), 6);
    EXPECT_EQ(triesUntilEpic(0.3, 7), 5) << "beyond the table it begins anew";
    IsEpicSale = true;
    // The sale has a table of its own; when that is empty the epic character never comes, and the
    // helper returns 0 after 19 draws.
    Swipes.LiveOpsEpicCharacterDropChances = {};
    EXPECT_EQ(triesUntilEpic(0.3, 0), 0);
}

TEST_F(DeckTest, WeightsShareTheDraw) {
    Invent("a", "").ProbabilityWeight = 2;
    Invent("b", "").ProbabilityWeight = 3;
    Swipes.WomenDummyChance = 1;
    std::string drawn;
    for (int draw = 0; draw <= 5; ++draw) {
        // The record has to go before Launch, which would otherwise write it to text and read it
        // back with the last drawn character still in the queue. The weights add up to 5: draws 0
        // to 2 fall to a, whose share includes its upper edge, and 3 to 5 fall to b.
        Save.RemoveSaveIfContains<SwipesManager::CharactersStoreData>();
        Launch();
        Luck = draw / 5.;
        drawn += Deck->AddCharacterToPool()->Id;
    }
    EXPECT_EQ(drawn, "aaabbb");
}

TEST_F(DeckTest, FallsBackToTheOtherGenderButNeverToAHiddenCharacter) {
    Invent("ann", "lake"), Invent("vip", "lake", CharacterType::Premium), Invent("stub", "");
    Wanted = Gender::Male;
    Launch(), Launch();
    Deck->CompleteMatch(Who("ann"));
    EXPECT_TRUE(Who("vip").IsDummy());
    EXPECT_EQ(Deck->AddCharacterToPool(), &Who("stub"));
    EXPECT_EQ(Deck->AddCharacterToPool(), nullptr);
    Queue({"vip"});
    EXPECT_THAT(Cards(), ElementsAre("stub"));
}

TEST_F(DeckTest, FeaturesAndTheBlindDateTakeTurns) {
    AddStubs(3);
    Invent("ann", "lake");
    Wheel.Wants = Calendar.Wants = true;
    Launch();
    Deck->DislikeCharacter(Who("ann"));
    const auto dealMiddle = [&] {
        Data().StubsReceived = 0;
        return Deck->AddCharacterToPool()->Id;
    };
    EXPECT_EQ(dealMiddle(), "calendar");
    EXPECT_EQ(dealMiddle(), "wheel");
    EXPECT_EQ(dealMiddle(), "ann");
    EXPECT_TRUE(Deck->IsBlindDateByCharId("ann"));
    EXPECT_EQ(dealMiddle(), "calendar");
    EXPECT_EQ(Calendar.Added, 1) << "it was still there";

    Wheel.Wants = Calendar.Wants = false;
    const auto getsBlindDate = [&](bool isNewSession) {
        DislikeAll();
        // DislikeAll leaves a queued blind date with a state of its own, so ann is set back by
        // hand to one that allows another.
        Data().charStates["ann"] = State::Disliked;
        Time = Time + TimeSpan::Minutes(1);
        if (isNewSession) Launch();
        return dealMiddle() == "ann";
    };
    // The blind date of this session has been used up. Two new sessions bring the second and third
    // of the day, and a fourth is refused until the date changes.
    EXPECT_FALSE(getsBlindDate(false));
    EXPECT_TRUE(getsBlindDate(true));
    EXPECT_TRUE(getsBlindDate(true));
    EXPECT_FALSE(getsBlindDate(true)) << "three a day";
    Time = Time + TimeSpan::Days(1);
    EXPECT_TRUE(getsBlindDate(true));
}

TEST_F(DeckTest, BuyingEndsWhenAFeatureKeepsOfferingItsQueuedCard) {
    Invent("ann", "lake");
    Swipes.MinimumStubsCount = 0;
    Wheel.Wants = true;
    Launch();
    // The feature wants to deal on each attempt although its card is queued, and the catalogue
    // cannot fill a pack, so the purchase has to notice that nothing new arrives instead of trying
    // forever.
    Deck->PurchaseFullPack();
    EXPECT_THAT(Cards(), testing::Contains("wheel").Times(1));
}

TEST_F(DeckTest, OtherPreferencesBringOtherCardsAndNeverStopTheDeck) {
    AddStubs(2);
    Invent("carl", "", CharacterType::Common, "male"), Invent("dan", "", CharacterType::Common, "male");
    Invent("epic", "hive", CharacterType::Epic);
    Launch();
    Queue({"stub0", "epic", "stub1"});
    Wanted = Gender::Male;
    Deck->TakeAnotherCards();
    EXPECT_THAT(Cards(), ElementsAre("carl", "dan"));
    EXPECT_EQ(StateOf("epic"), State::InPool);

    // Both men have been seen and the queue holds only a card that no longer fits, so the change
    // finds nothing to deal at once. A wait must then be running.
    Queue({"epic"});
    Deck->DislikeCharacter(Who("carl")), Deck->DislikeCharacter(Who("dan"));
    Deck->TakeAnotherCards();
    EXPECT_EQ(HoursLeft(), 2);
}

TEST_F(DeckTest, OnlyTheFirstLikeInAStoryIsAMatch) {
    Invent("ann", "lake"), Invent("twin", "lake"), Invent("stub", "");
    Launch();
    Queue({"ann", "twin", "stub"});
    int likes = 0;
    Deck->OnAnyCharacterSwiped.Add(Deck.Get(), [&](bool isLike) { likes += isLike; });
    // The stub has no story, and twin shares the one that ann has claimed, so both likes count as
    // swipes but end as dislikes.
    while (Deck->TryLikeCurrentCharacter()) {
    }
    EXPECT_EQ(likes, 3);
    EXPECT_EQ(StateOf("ann"), State::PendingMatch);
    EXPECT_EQ(StateOf("twin"), State::Disliked);
    EXPECT_EQ(StateOf("stub"), State::Disliked);
    EXPECT_FALSE(Who("twin").IsDummy());

    Deck->CompleteMatch(Who("ann"));
    Deck->CompleteMatch(Who("ann"));
    EXPECT_THAT(Chats, ElementsAre("ann"));
    Launch();
    EXPECT_TRUE(Who("twin").IsDummy());
    EXPECT_EQ(Deck->GetPendingMatchesNumber(), 0);
    EXPECT_TRUE(Deck->IsAnyActiveMatches());
    Deck->UnmatchCharacterIfAlreadyMatched("ann");
    EXPECT_TRUE(Deck->IsCharCanBeMatched(Who("ann")));
}

TEST_F(DeckTest, ALimitedMatchRunsOut) {
    Invent("ann", "lake"), Invent("bea", "sea"), Invent("vip", "train", CharacterType::Premium);
    General.HoursTillMatchReset = 24;
    Launch();
    for (CharacterInfo* person : Catalogue)
        Deck->LikeCharacter(*person, "swipes");
    // Exactly 24 hours is still within the limit; 36 seconds later two of the three matches are
    // gone.
    Pass(24);
    EXPECT_EQ(Deck->GetPendingMatchesNumber(), 3);
    Pass(0.01);
    EXPECT_EQ(Deck->GetPendingMatchesNumber(), 1);
    EXPECT_EQ(StateOf("bea"), State::InPool);
}

TEST_F(DeckTest, ACharacterThatWasLikedSinceCannotBeTakenBack) {
    Invent("ann", "lake");
    Launch();
    Deck->SetSwipeBackInfo(&Who("ann"));
    Queue({"ann"});
    Deck->TryLikeCurrentCharacter();
    EXPECT_FALSE(Deck->SwipeBackInfo());
}

TEST_F(DeckTest, ABoughtCharacterIsAlwaysMatched) {
    Invent("ann", "lake"), Invent("epic", "lake", CharacterType::Epic);
    Launch();
    Queue({"ann", "epic"});
    Deck->TryLikeCurrentCharacter();
    // A pending payment takes the card out of the deck, and the empty queue starts a new wait. The
    // purchase then matches epic although ann already holds the story, and reporting it twice adds
    // only one chat.
    Deck->OnEpicCharacterPending("epic");
    EXPECT_THAT(Cards(), IsEmpty());
    EXPECT_EQ(HoursLeft(), 2);
    Deck->CompleteMatch(Who("ann"));
    Deck->OnEpicCharacterPurchased("epic");
    Deck->OnEpicCharacterPurchased("epic");
    Launch();
    EXPECT_THAT(Chats, ElementsAre("ann", "epic"));
    EXPECT_FALSE(Who("ann").IsDummy());
    EXPECT_FALSE(Who("epic").IsDummy());
}

TEST_F(DeckTest, UnlockingAgainKeepsTheChat) {
    Invent("vip", "lake", CharacterType::Premium), Invent("twin", "lake", CharacterType::Premium);
    Launch();
    Queue({"vip", "twin"});
    Deck->OnPremiumCharacterUnlocked("vip", "deck");
    EXPECT_THAT(Cards(), IsEmpty());
    Deck->OnPremiumCharacterUnlocked("vip", "chat_screen");
    EXPECT_EQ(StateOf("vip"), State::Matched);
    EXPECT_THAT(Chats, ElementsAre("vip"));
    EXPECT_EQ(Data().characterMatchSources["vip"], "chat_screen");
}

TEST_F(DeckTest, FreeCardsComeEveryTwoHoursAlsoWhileAway) {
    AddStubs(9);
    Launch();
    Queue({"stub0"});
    DislikeAll();
    EXPECT_EQ(Deck->CalculateTimeTillFullSwipes(), Time + TimeSpan::Hours(6));
    // A card is due only after the full period: at exactly 2 hours there is none, a moment later
    // there is one. After the third the count stays, however long the absence.
    for (const auto& [hours, cards] : {std::pair(2., 0), {0.001, 1}, {2, 2}, {2, 3}, {2, 3}}) {
        Pass(hours);
        EXPECT_EQ(Deck->GetCharactersInQueueCount(), cards);
    }
    EXPECT_LT(HoursLeft(), 0);
    DislikeAll();
    Launch();
    Pass(24 * 400);
    EXPECT_EQ(Deck->GetCharactersInQueueCount(), 3);

    DislikeAll();
    Pass(-24 * 30);
    EXPECT_EQ(HoursLeft(), 2) << "a clock that jumps back costs one wait at the most";
}

TEST_F(DeckTest, AtTheDailyLimitTheNextCardComesAtMidnight) {
    AddStubs(9);
    Launch();
    // One more free card reaches the limit of 7. The clock starts at 10:00, so after 10 hours it
    // is 20:00 and midnight is 4 hours off, twice the usual wait.
    Data().addedFreeSwipesTodayCounter = 6;
    Deck->TryShowNextCharacter();
    Pass(10);
    EXPECT_EQ(Deck->GetCharactersInQueueCount(), 1);
    EXPECT_EQ(HoursLeft(), 4);
    Pass(4.001);
    EXPECT_EQ(Deck->GetCharactersInQueueCount(), 2);
    EXPECT_FALSE(Deck->IsSwipeRestoreLimit());
}

TEST_F(DeckTest, AClockThatWasAYearAheadCostsOnlyOneDayOfFreeCards) {
    AddStubs(9);
    Time = Time + TimeSpan::Days(365);
    Launch();
    Data().addedFreeSwipesTodayCounter = 7;
    Data().lastBlindDateTime = Now();
    Time = Time - TimeSpan::Days(365);
    // The save now comes from a day in the future. That must neither reset the count at once nor
    // block the deck until that day arrives.
    Launch();
    Pass(1);
    EXPECT_TRUE(Deck->IsSwipeRestoreLimit()) << "turning it back gives nothing";
    Pass(24);
    EXPECT_TRUE(Deck->IsAnyCharsInQueue());
    EXPECT_LT(Data().lastBlindDateTime, Now());
}

TEST_F(DeckTest, ACharacterThatReturnsToTheCatalogueBetweenTwoStartsIsDealtAgain) {
    Invent("ann", "lake"), Invent("bea", "train");
    Launch();
    Queue({"ann"});
    const auto everybody = std::exchange(Catalogue, {&Who("bea")});
    Deck->OnCharactersListChanged();
    Catalogue = everybody;
    // No OnCharactersListChanged tells this deck that ann is back, so the start alone has to give
    // her a state from which she can be dealt.
    Launch();
    EXPECT_EQ(StateOf("ann"), State::InPool);
}

TEST_F(DeckTest, ABoosterHalvesTheWait) {
    AddStubs(3);
    Launch();
    Deck->TryShowNextCharacter();
    Pass(1);
    BoosterStart = Time, BoosterEnd = Time + TimeSpan::Hours(0.1);
    Deck->OnActivateBooster();
    EXPECT_EQ(HoursLeft(), 0.5);
    Time = Time + TimeSpan::Hours(0.25);
    // Of the 0.5 hours left, 0.25 have passed; without the booster the other 0.25 stretch to 0.5.
    // The second Launch changes nothing, since TakeBoosterEndedOffline says yes only once.
    Launch(), Launch();
    EXPECT_EQ(HoursLeft(), 0.5) << "it ended while the game was closed";
}

TEST_F(DeckTest, NeitherAPeriodOfZeroNorAnEmptyCatalogueHangsTheTimer) {
    Swipes.RestoreTimeMins = 0;
    Launch();
    Deck->TryShowNextCharacter();
    Pass(24 * 365);
    EXPECT_GT(HoursLeft(), 0);
    EXPECT_FALSE(Deck->CanDealCommonCards(1));
}

TEST_F(DeckTest, BoughtCardsComeAlsoWhenAllCharactersHaveBeenSeen) {
    AddStubs(7);
    Launch();
    // The catalogue holds just seven characters, so the second pack can only come from those that
    // were disliked in the first round.
    for (int round = 0; round < 2; ++round) {
        ASSERT_TRUE(Deck->CanDealCommonCards(7));
        Deck->PurchaseFullPack();
        EXPECT_EQ(Deck->GetCharactersInQueueCount(), 7);
        DislikeAll();
    }
    Deck->PurchaseOneProfile();
    Deck->AddProfileForAdVideo();
    EXPECT_EQ(Deck->GetCharactersInQueueCount(), 2);
    EXPECT_EQ(Data().addedFreeSwipesTodayCounter, 0);
}

TEST(DeckSimulationTest, NoPlayerRunsOutOfCardsInAMonth) {
    for (const Habits& habits : AllHabits) {
        const Tally tally = Simulate(habits, 6, 30);
        EXPECT_EQ(tally.Stuck, 0) << habits.Name;
        EXPECT_EQ(tally.PaidInVain, 0) << habits.Name;
        EXPECT_GT(tally.Matches, 0) << habits.Name;
    }
}
