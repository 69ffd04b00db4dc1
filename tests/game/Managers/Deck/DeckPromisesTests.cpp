/*
 * Simulates evenings of play on the packaged settings and cast. A Reader keeps one save and one
 * clock; each Visit builds a new manager on them, swipes the deck empty and notes the cards it
 * saw. The test then reads these notes to check how often stories, repeated faces and special
 * cards come, and whether a pack bought early brings a story.
 */
#include "engine/Core/RecordJson.h"
#include "game/Managers/Deck/SwipeableMechanicsManager.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Dice.h"
#include "tests/game/Managers/Deck/TestDeck.h"

#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>
#include <random>
#include <set>

// Checks that the packaged values and the sample characters make a deck that brings new stories for two weeks.

namespace {

Json Read(const std::filesystem::path& path) {
    std::ifstream file(path);
    return Json::parse(file);
}

/// A feature whose card comes whenever there is a place for it, once a visit.
struct EagerFeature : ISwipesCardManager {
    std::string GetSwipesCardManagerId() const override { return "wheel"; }
    // The first question gets a yes and the following ones a no, until Visit clears HasCome.
    bool NeedToAddSwipeableCard() override { return !std::exchange(HasCome, true); }
    bool OnSwipeRightAndKeepOrRemoveCard() override { return false; }
    void SwipeableCardAdded() override {}
    bool HasCome = false;
};

/// A player who likes all free characters and pays for none.
struct Reader : DeckWorld {
    Reader(Gender wanted, unsigned seed) : Random(seed) {
        const Json settings = Read(SOURCE_DIR "/assets/Settings/BalanceConfig.json");
        FromJson(settings["SwipesConfig"], Swipes);
        FromJson(settings["StartCharactersDeckConfig"], Start);
        FromJson(settings["GeneralConfig"], General);
        Wanted = wanted;
        std::vector<std::filesystem::path> folders;
        for (const auto& folder : std::filesystem::directory_iterator(SOURCE_DIR "/studio/people"))
            if (folder.is_directory()) folders.push_back(folder.path());
        // A directory is listed in no fixed order. Sorting makes the same seed meet the same cast
        // on each machine.
        std::ranges::sort(folders);
        for (const auto& folder : folders) {
            const Json facts = Read(folder / "character.json");
            const std::string id = folder.filename();
            const bool hasStory = std::filesystem::exists(folder / "chapter-1.en.story");
            const std::string sexTag = facts["sexTag"];
            // Without a first chapter the person gets an empty story name, and so still takes part
            // in the deck as a card.
            CharacterInfo& person = Invent(
                id, hasStory ? id : "", static_cast<CharacterType>(facts["characterType"].get<int>()), sexTag.c_str());
            person.IsLgbt = facts["isLgbt"];
            person.ProbabilityWeight = std::stoi(facts["rarity"].get<std::string>());
        }
        FirstDay = Time.Midnight();
    }

    /// In the evening of that day.
    void Visit(int day) {
        // Day 0 is 20:00 on the first day; day 3 is 24 * 3 + 20 = 92 hours after its midnight.
        Time = FirstDay + TimeSpan::Hours(24 * day + 20);
        Wheel.HasCome = false;
        // A new manager for each visit, as after a restart: what it knows of earlier days has to
        // come from Save.
        SwipesManager deck(*this, Save, Mechanics);
        deck.InitOnStart();
        if (day == 0) deck.FirstTimeLoad();
        deck.UpdateTimers();
        SwipeAll(deck);
        // Asked after the swiping, so the stories liked this evening no longer count.
        IsAnyStoryLeft = std::ranges::any_of(deck.GetCharactersStates(), [&](const auto& state) {
            const auto& person = dynamic_cast<const CharacterInfo&>(*deck.GetSwipeableInfoById(state.first));
            return person.IsCommon() && deck.IsCharCanBeMatched(person) &&
                   person.MatchesPlayerPreference(Wanted, IsLgbtPreferred());
        });
    }

    /// Whether the pack brought a character with a story.
    bool BuyPack() {
        SwipesManager deck(*this, Save, Mechanics);
        deck.InitOnStart();
        // Cards also holds the earlier visits. What lies behind this index came with the pack.
        const std::size_t before = Cards.size();
        deck.PurchaseFullPack();
        SwipeAll(deck);
        return std::ranges::any_of(Cards.begin() + static_cast<std::ptrdiff_t>(before), Cards.end(), &Seen::HasStory);
    }

    // Each pass must take the front card away, by a decline or a completed match, or the loop
    // wouldn't end.
    void SwipeAll(SwipesManager& deck) {
        while (deck.IsAnyCharsInQueue()) {
            ISwipeableObject& card = *deck.GetCharsInQueue().front();
            const bool isBlindDate = deck.IsBlindDateByCharId(card.Id);
            auto* person = dynamic_cast<CharacterInfo*>(&card);
            const bool isFree = person && person->IsCommon() && !isBlindDate;
            // Noted before the swipe, because a completed match changes what IsCharCanBeMatched
            // answers.
            Cards.push_back({Time, person, isFree && deck.IsCharCanBeMatched(card), isBlindDate || !person});
            if (!Cards.back().HasStory) {
                deck.DislikeCharacter(card);
                continue;
            }
            deck.TryLikeCurrentCharacter();
            deck.CompleteMatch(*person);
        }
    }

    struct Seen {
        Date When;
        // Null for the card of a feature, so check it before use.
        const CharacterInfo* Person;
        bool HasStory;   ///< a free one
        bool IsSpecial;  ///< the card of a feature, or a blind date
    };
    Date FirstDay;
    std::vector<Seen> Cards;
    bool IsAnyStoryLeft = true;

    std::mt19937 Random;
    // Draws from Random, so the seed given to the constructor decides the rolls.
    Dice::Loaded Luck{[this](int count) { return std::uniform_int_distribution(0, count - 1)(Random); }};
    EagerFeature Wheel;
    static SwipeableMechanicsConfig OneCard() {
        SwipeableMechanicsConfig config;
        config.mechanics.resize(1);
        config.mechanics[0].id = "wheel";
        return config;
    }
    // Stands after Wheel, whose address it takes, as members are built in the order of their
    // declaration.
    SwipeableMechanicsManager Mechanics{Save, OneCard(), {&Wheel}};
};

}  // namespace

TEST(DeckPromisesTest, TwoWeeksOfEveningsKeepBringingStories) {
    int packs = 0, packsWithStory = 0, specials = 0;
    constexpr int days = 14, players = 8;
    for (unsigned player = 0; player < players; ++player) {
        Reader reader(player % 2 ? Gender::Male : Gender::Female, player);
        std::set<const CharacterInfo*> faces;
        Date lastStory = reader.FirstDay;
        for (int day = 0; day < days; ++day) {
            const std::size_t before = reader.Cards.size();
            const bool wasAnyStoryLeft = reader.IsAnyStoryLeft;
            reader.Visit(day);
            for (std::size_t i = before; i < reader.Cards.size(); ++i) {
                const Reader::Seen& card = reader.Cards[i];
                specials += card.IsSpecial;
                if (!card.Person) continue;
                EXPECT_TRUE(card.Person->MatchesPlayerPreference(reader.Wanted, false)) << card.Person->Id;
                // A story starts a new round: faces seen before it may come again. The set is
                // emptied before the insertion below, so the person of the story is the first of
                // the new round.
                if (card.HasStory) faces.clear(), lastStory = card.When;
                // Once the stories have run out, repeats can't be avoided, so the evenings after
                // that are not held to it.
                if (wasAnyStoryLeft)
                    EXPECT_TRUE(faces.insert(card.Person).second) << card.Person->Id << " on day " << day;
            }
            if (reader.IsAnyStoryLeft)
                EXPECT_LE(reader.Time - lastStory, TimeSpan::Days(3)) << player << " on day " << day;
        }
        EXPECT_FALSE(reader.IsAnyStoryLeft);
        // Buyers with seeds of their own play 1 to 5 evenings and then buy. The loop stops when no
        // free story is left, since a pack couldn't bring one.
        for (int day = 1; day < 6; ++day) {
            Reader buyer(player % 2 ? Gender::Male : Gender::Female, player + 100);
            for (int evening = 0; evening < day; ++evening)
                buyer.Visit(evening);
            if (!buyer.IsAnyStoryLeft) break;
            ++packs;
            packsWithStory += buyer.BuyPack();
        }
    }
    EXPECT_GT(packsWithStory, packs / 2);
    // Of 8 * 14 = 112 evenings, 112 * 2 / 5 = 44 and 112 * 4 / 5 = 89 in whole numbers, so 45 to
    // 88 special cards pass.
    EXPECT_GT(specials, players * days * 2 / 5);
    EXPECT_LT(specials, players * days * 4 / 5);
}
