/*
 * Checks how spending in one scoring period sets the player's cohort for the next, and which game
 * events and double offers that cohort opens. Purchases go in through an event, then At moves the
 * clock, lets the manager define the cohort, and returns its id with the number of the period.
 * Begin makes a new manager over the same storage, as a new launch would.
 */
#include "game/Analytics/SolvencyCohortManager.h"
#include "game/KVOD/Bank/ProductsConfig.h"
#include "game/KVOD/Bank/PurchaseData.h"
#include "game/Storage/Storage.h"
#include "tests/game/Network/LocalStudio.h"
#include "tests/game/Player/AnalyticsEar.h"

namespace {

class SolvencyCohortTest : public WireTest {
protected:
    SolvencyCohortTest() {
        Services::Use<AnalyticsService>(Ear);
        // One period lasts seven days. low has no threshold and so takes whoever spent less than
        // 10; mid begins at 10 and high at 50.
        ReadJson(R"({"startScoringPeriodDate": "01.03.2024 0:00", "endScoringPeriodDate": "07.03.2024 23:59",
            "solvencyCohorts": [{"solvencyRateId": "high", "spendingThreshold": 50, "availableGameEventIds": ["ALL"]},
                {"solvencyRateId": "low", "availableGameEventIds": ["Instant_Offer"], "doubleOfferItemsSku": ["a"]},
                {"solvencyRateId": "mid", "spendingThreshold": 10, "availableGameEventIds": ["double_offer"],
                 "doubleOfferItemsSku": ["b"]}]})",
                 Config);
        Config.Initialize();
        _products.Products = {{.Sku = "ten", .Price = 10}};
        _products.Initialize();
        Time.Time = Date::Of(2024, 3, 3);
    }
    void Begin() {
        Cohorts = MakeOwn<SolvencyCohortManager>(Config, _products, _storage, Time, _analytics);
        // Added before Init, so that entering the first period is counted in Changes, too.
        Cohorts->OnScoringPeriodChanged.Add(Cohorts.Get(), [this] { ++Changes; });
        Cohorts->Init(_onPurchase);
    }
    void Spend(int tens) {
        while (tens--)
            _onPurchase({.ProductID = "ten"});
    }
    std::string At(int month, int day, int hour = 0, int minute = 0) {
        Time.Time = Date::Of(2024, month, day, hour, minute);
        Cohorts->DefineCohort();
        return Cohorts->CurrentSolvencyRateId() + " " + std::to_string(Cohorts->Data().passedScoringPeriodsCount);
    }

    struct WallClock : HandClock {
        Date Now() const override { return Time; }
    } Time;
    std::shared_ptr<AnalyticsEar> Ear = std::make_shared<AnalyticsEar>();
    SolvencyCohortConfig Config;
    Own<SolvencyCohortManager> Cohorts;
    int Changes = 0;

private:
    ProductsConfig _products;
    Storage _storage{Folder / "save"};
    AnalyticsController _analytics;
    Event<const PurchaseData&> _onPurchase;
};

}  // namespace

TEST_F(SolvencyCohortTest, SpendingChangesTheCohortWhenAPeriodBeginsButNotAfterAnAbsence) {
    Begin();
    Spend(1);
    // The 10 spent lead to mid only in the next period. Until then low applies, and its event ids
    // match in any case of letters.
    EXPECT_EQ(Cohorts->GetPreliminaryIdForNextPeriod(), "mid");
    EXPECT_TRUE(Cohorts->IsGameEventAvailable("instant_OFFER", true));
    EXPECT_FALSE(Cohorts->TryGetDoubleOffers("double_offer"));
    EXPECT_EQ(At(3, 7, 23, 59), "low 1");
    EXPECT_EQ(At(3, 8), "mid 2");
    EXPECT_EQ(Cohorts->TryGetDoubleOffers("double_offer"), std::vector<std::string>{"b"});
    EXPECT_EQ(std::get<std::string>(Ear->Events.back().second[0].second), "03/14/2024 23:59:00");
    // 60 would be enough for high, but they are spent in period 2. 6 April lies in period 6, and
    // nothing was spent in period 5.
    Spend(6);
    Begin();
    EXPECT_EQ(At(4, 6), "low 6");
    Spend(5);
    EXPECT_EQ(At(4, 12), "high 7");
    EXPECT_TRUE(Cohorts->IsGameEventAvailable("anything", false));
    // Periods 1, 2, 6 and 7 were entered; those skipped during the absence add nothing.
    EXPECT_EQ(Changes, 4);
    EXPECT_EQ(Ear->Count("solvency_rate_received"), 2);
}

TEST_F(SolvencyCohortTest, ACohortThatIsRemovedOrOutOfReachStopsNothing) {
    Begin();
    Config.solvencyCohorts.erase(Config.solvencyCohorts.begin());
    EXPECT_TRUE(Cohorts->IsGameEventAvailable("anything", false));
    // mid is chosen though nothing was spent and its threshold is 10.
    EXPECT_EQ(At(3, 4), "mid 1");
}

TEST_F(SolvencyCohortTest, InvalidDatesLeaveAllEventsAvailable) {
    // The last date can be read but equals the start, which leaves a period without length.
    for (const char* end : {"", "tomorrow", "01.03.2024 0:00"}) {
        Config.endScoringPeriodDate = end;
        Begin();
        EXPECT_EQ(At(3, 4), " 0") << end;
        EXPECT_TRUE(Cohorts->IsGameEventAvailable("anything", true));
    }
}
