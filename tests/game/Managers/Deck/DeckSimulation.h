/*
 * Plays the deck for many days with made-up players and adds up what they met, so that a change in
 * the rules shows in numbers. Simulate gives every player a world and a save of their own, and
 * builds a new SwipesManager for each visit on that same save. Visit lets the timers run, has
 * SwipeAll empty the queue, perhaps buys cards and empties it again. All of them add to one Tally,
 * and all chances come from the dice that Simulate loads.
 */
#pragma once

#include "game/DataClasses/CharacterInfo/ISwipeableObjectExtension.h"
#include "game/Utils/Dice.h"
#include "tests/game/Managers/Deck/TestDeck.h"

#include <random>

/// How one kind of player uses the deck. Fractions are chances.
struct Habits {
    const char* Name;
    int VisitsADay;
    float Likes;
    float BuysOne;   ///< when the deck is empty, once a visit
    float BuysPack;  ///< instead of one
    float PaysForRare;
};
inline constexpr Habits AllHabits[] = {{"once a day, free", 1, 0.6f, 0, 0, 0},
                                       {"four visits, free", 4, 0.6f, 0, 0, 0},
                                       {"choosy, free", 4, 0.1f, 0, 0, 0},
                                       {"now and then a card", 3, 0.6f, 0.3f, 0, 0.1f},
                                       {"packs and rare people", 3, 0.8f, 0.5f, 0.3f, 0.6f}};

/// Sums over all players.
struct Tally {
    int Cards = 0;
    int Matches = 0;
    int MatchesOnFirstDay = 0;
    int MatchesInFirstWeek = 0;
    int Gems = 0;
    int EpicsBought = 0;
    int Stuck = 0;  ///< visits that ended with no card, and none coming within a day
    // Counts liked blind dates that brought no match, and purchases that put fewer cards into the
    // queue than were paid for.
    int PaidInVain = 0;
    int EmptyVisits = 0;
    int Visits = 0;
};

/// Adds `times` as many characters of each kind as the sample studio has.
inline void InventCast(DeckWorld& world, int times = 1) {
    const std::pair<CharacterType, int> stories[] = {
        {CharacterType::Common, 6}, {CharacterType::Premium, 1}, {CharacterType::Epic, 2}};
    for (const char* sexTag : {"female", "male"}) {
        const auto nextId = [&] { return "person" + std::to_string(world.Catalogue.size()); };
        for (const auto& [type, count] : stories)
            for (int i = 0; i < count * times; ++i)
                world.Invent(nextId(), nextId(), type, sexTag);
        for (int i = 0; i < 11 * times; ++i)
            world.Invent(nextId(), "", CharacterType::Common, sexTag);
    }
    // With times at 1 and an empty catalogue each sex takes 9 stories and 11 stubs, so the women
    // start at person0 and the men at person20. The first six of each are common stories, and the
    // start decks take five of those.
    world.Start.WomenStartDeck =
        world.Start.EveryoneStartDeck = {"person0", "person1", "person2", "person3", "person4"};
    world.Start.MenStartDeck = {"person20", "person21", "person22", "person23", "person24"};
}

// Ends only when the queue is empty, so each branch has to take the front card out. The card is
// cast without a check, which needs a world without feature cards.
inline void SwipeAll(SwipesManager& deck, const DeckWorld& world, const Habits& habits, Tally& tally) {
    while (deck.IsAnyCharsInQueue()) {
        CharacterInfo& card = *ISwipeableObjectExtension::TryCastToCharacter(deck.GetCharsInQueue().front());
        const bool isBlindDate = deck.IsBlindDateByCharId(card.Id);
        ++tally.Cards;
        if (Dice::Fraction() >= (card.IsSpecial() || isBlindDate ? habits.PaysForRare : habits.Likes)) {
            deck.DislikeCharacter(card);
        } else if (card.IsPremium()) {
            tally.Gems += world.Swipes.OneTimeVipCharacterPassPrice;
            deck.OnPremiumCharacterUnlocked(card.Id, "deck");
        } else if (card.IsSpecial()) {
            ++tally.EpicsBought;
            deck.OnEpicCharacterPurchased(card.Id);
        } else {
            if (isBlindDate) tally.Gems += world.General.BlindDateCost;
            deck.TryLikeCurrentCharacter();
            if (deck.IsMatched(card)) deck.CompleteMatch(card);
            tally.PaidInVain += isBlindDate && !deck.IsMatchCompleted(card);
        }
    }
}

inline void Visit(SwipesManager& deck, const DeckWorld& world, const Habits& habits, Tally& tally) {
    deck.UpdateTimers();
    ++tally.Visits;
    tally.EmptyVisits += !deck.IsAnyCharsInQueue();
    SwipeAll(deck, world, habits, tally);

    const bool wantsPack = Dice::Fraction() < habits.BuysPack;
    // The second roll happens only when no pack is wanted. At 0.3 for a pack and 0.5 for one card,
    // 30% of the visits want a pack, 35% one card and 35% nothing.
    const int cards = wantsPack ? world.General.ProfilesForPurchase : Dice::Fraction() < habits.BuysOne;
    if (cards > 0 && deck.CanDealCommonCards(cards)) {
        tally.Gems += wantsPack ? world.General.PurchaseProfilesCost : world.General.PurchaseOneProfileCost;
        wantsPack ? deck.PurchaseFullPack() : deck.PurchaseOneProfile();
        tally.PaidInVain += deck.GetCharactersInQueueCount() < cards;
        SwipeAll(deck, world, habits, tally);
    }
    deck.UpdateTimers();
    const TimeSpan wait = deck.GetTimeUntilNewSwipe();
    // SwipeAll has emptied the queue, so a negative wait means that nothing is on its way, not
    // that the deck is full.
    tally.Stuck += wait.Ticks < 0 || wait > TimeSpan::Days(1) || !deck.CanDealCommonCards(1);
}

/// Each visit is a new start of the game. The random numbers are always the same.
inline Tally Simulate(const Habits& habits, int players, int days) {
    std::mt19937 random(7);
    const Dice::Loaded dice([&](int count) { return std::uniform_int_distribution(0, count - 1)(random); });
    Tally tally;
    for (int player = 0; player < players; ++player) {
        DeckWorldWithoutFeatures world;
        InventCast(world);
        world.Wanted = static_cast<Gender>(1 + player % 3);
        const Date firstDay = world.Time.Midnight();
        for (int day = 0; day < days; ++day) {
            for (int visit = 0; visit < habits.VisitsADay; ++visit) {
                // Splits the 14 hours from 8:00 to 22:00 into equal slots, which keeps the visits
                // in order. Visit 1 of 4 with a fraction of 0.5 falls on 8 + 14 * 1.5 / 4 = 13.25,
                // a quarter past one.
                world.Time =
                    firstDay + TimeSpan::Hours(24 * day + 8 + 14. * (visit + Dice::Fraction()) / habits.VisitsADay);
                SwipesManager deck(world, world.Save, world.Mechanics);
                deck.InitOnStart();
                if (day + visit == 0) deck.FirstTimeLoad();
                Visit(deck, world, habits, tally);
            }
            if (day == 0) tally.MatchesOnFirstDay += static_cast<int>(world.Chats.size());
            if (day == 6) tally.MatchesInFirstWeek += static_cast<int>(world.Chats.size());
        }
        tally.Matches += static_cast<int>(world.Chats.size());
    }
    return tally;
}
