/*
 * Checks that analytics events with a number in their name are sent when a count or a spent sum
 * reaches a threshold. Matches, purchases or a bare value go in, and Told returns the names heard
 * since it was last asked. The threshold takes the place of {count}, and what was sent is
 * remembered under the unfilled name. Tests empty Told first, so that events from the start of the
 * game don't mix with their own.
 */
#include "game/Analytics/AnalyticsForUA/AnalyticsForUaController.h"
#include "game/Analytics/AnalyticsForUA/AnalyticsForUaData.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "tests/game/Chat/ChatScreenTest.h"

#include <gmock/gmock.h>

using testing::ElementsAre;
using testing::IsEmpty;

namespace {

class MilestonesTest : public ChatScreenTest {
protected:
    void SetUp() override {
        Remote["session_time_analytics_config"] = R"({"version": {"major": 9, "minor": 0, "patch": 0},
            "playerEventDataList": [{"eventId": "character_matched_daily_{count}", "eventConfiguration": [{"quantity": 2}]}],
            "characterSpendingEventsList": [
                {"eventId": "currency_spent_male_{count}", "eventConfiguration": [{"quantity": 100}]},
                {"eventId": "currency_spent_female_{count}", "eventConfiguration": [{"quantity": 100}]},
                {"eventId": "currency_spent_male_cumulative_{count}", "eventConfiguration": [{"quantity": 200}]}]})";
        Meet("benno");
    }
    void TearDown() override {
        Scene::LoadNow([] {});
    }
    static AnalyticsForUaController& Milestones() { return *Game::AnalyticsForUaController(); }
    /// The numbered events since the last call.
    std::vector<std::string> Told() {
        std::vector<std::string> names;
        // _heard moves past names without a final digit too, so an event is looked at just once.
        for (; _heard < Ear->Events.size(); ++_heard)
            if (const std::string& name = Ear->Events[_heard].first; std::isdigit(name.back())) names.push_back(name);
        return names;
    }
    // The calls share one event id and thus one record of what was sent, so earlier calls shape
    // what later ones report.
    std::vector<std::string> Reach(int value, const std::vector<AnalyticsForUaEventConfig::EventConfig>& thresholds) {
        Milestones().SendEventIfNeed(value, {"photo_opened_{count}", thresholds});
        return Told();
    }
    std::vector<std::string> Spend(CurrencyType currency, int amount, const std::string& characterId) {
        PurchaseSourceInfo source("deck");
        source.CharId = characterId;
        Game::Player()->OnPurchaseWithGems(currency, amount, source);
        return Told();
    }

private:
    std::size_t _heard = 0;
};

}  // namespace

TEST_F(MilestonesTest, EachIsReportedOnceAndSkippedOnesAreReportedLate) {
    Told();
    EXPECT_THAT(Reach(4, {{5}, {10}}), IsEmpty());
    EXPECT_THAT(Reach(12, {{5}, {10}}), ElementsAre("photo_opened_5", "photo_opened_10"));
    // 5 and 10 were sent already, and quantities of 0 or below are ignored, even when they repeat.
    EXPECT_THAT(Reach(13, {{5}, {10}, {0}, {-3, true}}), IsEmpty());
    Milestones().Data().sentEventData.erase("photo_opened_{count}");
    EXPECT_THAT(Reach(95, {{30, true}}), ElementsAre("photo_opened_30"));
    // A repeating threshold of 30 reports 30 first, then goes straight to 90, the highest multiple
    // within 95. 60 is left out, and 119 is one short of 120.
    EXPECT_THAT(Reach(95, {{30, true}}), ElementsAre("photo_opened_90"));
    EXPECT_THAT(Reach(119, {{30, true}}), IsEmpty());
    EXPECT_THAT(Reach(120, {{30, true}}), ElementsAre("photo_opened_120"));
}

TEST_F(MilestonesTest, TheSecondMatchOfADayIsReportedOnceAlsoAfterARestart) {
    Told();
    const auto match = [&] {
        Game::SwipesManager()->SendMatchCharacterEvent(*Her);
        return Told();
    };
    EXPECT_THAT(match(), IsEmpty());
    EXPECT_THAT(match(), ElementsAre("character_matched_daily_2"));
    Game::Storage()->Save();
    ASSERT_TRUE(Start());
    Her = ChatsManager::GetInfoById("benno");
    Told();
    EXPECT_THAT(match(), IsEmpty());
}

TEST_F(MilestonesTest, SpendingIsCountedByKindOfCharacter) {
    Told();
    // 250 holds two full hundreds and leaves 50 over, while the cumulative event is sent once, at
    // 200. The next 50 complete the third hundred.
    EXPECT_THAT(
        Spend(CurrencyType::Gems, 250, "benno"),
        ElementsAre("currency_spent_male_100", "currency_spent_male_100", "currency_spent_male_cumulative_200"));
    EXPECT_THAT(Spend(CurrencyType::Gems, 50, "benno"), ElementsAre("currency_spent_male_100"));
    EXPECT_THAT(Spend(CurrencyType::Gems, 500, "nobody"), IsEmpty());
    EXPECT_THAT(Spend(CurrencyType::LuckyToken, 500, "maren"), IsEmpty());
    // The sum holds 20 million hundreds, but one purchase sends no more than 100 events.
    EXPECT_EQ(Spend(CurrencyType::Gems, 2'000'000'000, "maren").size(), 100u);
}

TEST(AnalyticsForUaData, JoinsTheNamesOfOlderSaves) {
    // 5 and 10 become one entry with the higher value, 10, while level_up_rep has no number and
    // stays as it is.
    AnalyticsForUaData data{{},
                            {{"level_up_5", 5}, {"level_up_10", 10}, {"level_up_rep", 3}, {"photo_opened_{count}", 1}}};
    data.JoinConcreteNames();
    EXPECT_EQ(data.sentEventData,
              (std::map<std::string, int>{{"level_up_rep", 3}, {"level_up_{count}", 10}, {"photo_opened_{count}", 1}}));
}
