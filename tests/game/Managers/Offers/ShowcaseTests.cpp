/*
 * Tests which plates the showcase shows, in what order and until when, and how its badges tell of
 * new ones. The global map of running offers drives it all: the fake part answers from it whether
 * an offer is available and for how long. Run and End change the map and ask the manager for a
 * review at once. A test that edits the map directly leaves the change to be found by a later
 * review or by the open screen.
 */
#include "game/Managers/DatingPass/DatingPassManager.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Screens/MainScreen.h"
#include "game/Screens/Offers/ShowcaseScreen.h"
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"
#include "game/UI/Showcase/ShowcasePlate.h"
#include "tests/game/Managers/LiveOpsEvents/TestEvents.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

using testing::ElementsAre;

namespace {

/// The running offers and their remaining times. A plate has the name of its offer.
std::map<std::string, TimeSpan> running;
// Called once, in the middle of the next question for availability. It lets a test start a review
// while another one is under way.
std::function<void()> whenAsked;

class OfferPart : public ShowcaseItemFactoryPart {
    COMPONENT(OfferPart, ShowcaseItemFactoryPart, _offer)

public:
    bool IsAvailable() const override {
        // The hook is emptied before it is called. It starts a review that asks for availability
        // again, and a hook still in place would then call itself without end.
        if (whenAsked) std::exchange(whenAsked, nullptr)();
        return running.contains(_offer);
    }
    // Throws for an offer that isn't in the map, so the time may be asked for only while the offer
    // runs.
    TimeSpan GetTimer() const override { return running.at(_offer); }

private:
    std::string _offer;
};
REGISTER_COMPONENT(OfferPart)

class OfferPlate : public ShowcasePlate {
    COMPONENT(OfferPlate, ShowcasePlate, _offer)

protected:
    Words GetWords() const override { return {.Title = _offer, .Text = "for you", .Button = "See " + _offer}; }
    // A tap takes the plate away although its offer is still in the map.
    void OnButtonClick() override { Release(); }

private:
    std::string _offer;
};
REGISTER_COMPONENT(OfferPlate)

struct Passes : IGetUpdaterForShowcase {
    // The same name as the item of the "events" tab, so the 3 below counts for the badge of that
    // tab.
    const char* StoreAndShowcaseItemName() const override { return "Pass"; }
    int GetUpdater() const override { return 3; }
    std::vector<Event<>*> UpdateEvents() override { return {}; }
};

struct Clock5Minutes : ITimerHandler {
    TimeSpan GetTimer() const override { return Left; }
    TimeSpan Left;
};

class ShowcaseTest : public ShopTest {
protected:
    void SetUp() override {
        // The map is global and would otherwise bring the offers of an earlier test into this one.
        running.clear();
        std::filesystem::create_directories(Folder / "assets/Prefabs/Showcase");
        std::string parts;
        for (const char* offer : {"Spark", "Twice", "Gift", "Pass"}) {
            std::ofstream(Folder / fmt::format("assets/{}.xml", offer))
                << fmt::format(R"(<OfferPlate picture="Items/gift" offer="{}"/>)", offer);
            // One name serves as item, template and offer. "Spark" in the config thus leads to
            // this part, to Spark.xml and to the entry in the map.
            parts += fmt::format(R"(<OfferPart itemName="{0}" itemTemplate="{0}" offer="{0}"/>)", offer);
        }
        std::ofstream(Folder / "assets/Prefabs/Showcase/Parts.xml")
            << "<ItemFactoryConfig active=\"false\">" << parts << "</ItemFactoryConfig>";
        Resources::AddFolder(Folder / "assets");
        ShopTest::SetUp();
        Configure("showcase_config", R"({"tabsList": [{"id": "offers", "items": ["Spark", "Twice", "Gift"]},
                                                      {"id": "events", "items": ["Pass"]}]})");
    }
    static ShowcaseManager& Showcase() { return *Game::ShowcaseManager(); }
    static int Badge(const char* tab = "offers") { return Showcase().GetUpdaterForBadgeByShowcaseTabId(tab); }
    // The map is changed before the review, which reads it. A time of zero stands for an offer
    // without an end.
    static void Run(const std::string& offer, TimeSpan time = TimeSpan::Hours(1)) {
        running[offer] = time;
        Showcase().RequestReviewForShowcaseNewContent();
    }
    static void End(const std::string& offer) {
        running.erase(offer);
        Showcase().RequestReviewForShowcaseNewContent();
    }
    ShowcaseScreen& Open() {
        auto& screen = *Game::ScreenManager()->CreateScreen<ShowcaseScreen>();
        Window.Pass(0.5);
        return screen;
    }
    /// From top to bottom.
    static std::vector<std::string> Titles() {
        std::vector<std::string> titles;
        for (const ShowcasePlate* plate :
             Game::ScreenManager()->GetTopScreen()->GetObject().FindAllBelow<ShowcasePlate>(false))
            titles.push_back(plate->GetObject().FindByName("Title")->Get<Label>()->PlainText());
        return titles;
    }
};

}  // namespace

TEST_F(ShowcaseTest, APageHasNewContentUntilItIsViewed) {
    EXPECT_FALSE(Showcase().IsShowcaseAvailable());
    EXPECT_EQ(Badge(), 0);
    std::vector<std::string> news;
    Showcase().OnTabNewContentChanged.Add(&Showcase(), [&](const std::string& tab) { news.push_back(tab); });
    // Entered without a review, so that the one in Run finds two new plates together. Two events
    // follow, but the badge is 1: new content adds one, however many plates it has.
    running["Twice"] = {};
    Run("Spark");
    EXPECT_TRUE(Showcase().IsShowcaseAvailable());
    EXPECT_THAT(news, ElementsAre("offers", "offers"));
    EXPECT_EQ(Badge(), 1);
    EXPECT_EQ(Badge("events"), 0);

    Showcase().MarkShowcaseTabAsViewed("offers");
    EXPECT_EQ(Badge(), 0);
    Run("Gift");
    EXPECT_EQ(Badge(), 1);
    Game::Storage()->Save();
    Restart();
    EXPECT_EQ(Badge(), 0) << "it was shown as new before the restart";

    End("Spark");
    Run("Spark");
    EXPECT_EQ(Badge(), 1) << "a plate that returns is new again";
    // Spark was not viewed, but a review that finds nothing new takes the mark away.
    End("Twice");
    EXPECT_EQ(Badge(), 0);
}

TEST_F(ShowcaseTest, PlatesThatAppearWhileItIsOpenAreNewWhenItCloses) {
    Run("Spark");
    ShowcaseScreen& screen = Open();
    EXPECT_EQ(Badge(), 0);
    Run("Twice");
    Run("Gift");
    EXPECT_EQ(Badge(), 0);
    int reviews = 0;
    // Added after both plates have appeared, so the two calls counted below come from the closing:
    // one for Twice and one for Gift.
    Showcase().OnTabNewContentChanged.Add(&Showcase(), [&](const std::string&) { ++reviews; });
    screen.CloseScreen();
    Window.Pass(0.5);
    EXPECT_EQ(Badge(), 1);
    EXPECT_EQ(reviews, 2);
}

TEST_F(ShowcaseTest, AReviewWithinAReviewCountsNothingTwice) {
    std::vector<std::string> news;
    Showcase().OnTabNewContentChanged.Add(&Showcase(), [&](const std::string& tab) { news.push_back(tab); });
    running["Spark"] = {};
    // The outer review asks for availability, and the hook then starts Twice and a whole review
    // inside it. Both plates are reported once between the two reviews, which makes two events and
    // not three or four.
    whenAsked = [] { Run("Twice"); };
    Showcase().RequestReviewForShowcaseNewContent();
    EXPECT_THAT(news, ElementsAre("offers", "offers"));
}

TEST_F(ShowcaseTest, TheBadgeCountsRewardsAndTheClockShowsTheNextEnd) {
    Passes passes;
    Clock5Minutes clocks[3];
    Showcase().AddUpdater(passes);
    for (Clock5Minutes& clock : clocks)
        Showcase().AddTimer(clock);
    EXPECT_EQ(Showcase().GetSmallestTimer(), Game::DatingPassManager()->GetTimer()) << "a dating pass always runs";
    clocks[0].Left = TimeSpan::Minutes(5);
    // Time that has run out is passed over, just as the zeros above were. Otherwise -1 would win
    // over 5.
    clocks[1].Left = TimeSpan::Minutes(-1);
    EXPECT_EQ(Showcase().GetSmallestTimer(), TimeSpan::Minutes(5));
    clocks[2].Left = TimeSpan::Minutes(2);
    EXPECT_EQ(Showcase().GetSmallestTimer(), TimeSpan::Minutes(2));

    EXPECT_EQ(Badge("events"), 3);
    // Adds one for the new plate to the 3 rewards of the updater.
    Run("Pass");
    EXPECT_EQ(Badge("events"), 4);
    EXPECT_EQ(Badge("offers"), 0);
    EXPECT_EQ(Badge("unknown"), 0);
}

TEST_F(ShowcaseTest, TheClockShowsTheEndOfTheSuperSale) {
    struct SuperSale : TestEvents {
        bool IsEventActualNow(const std::string& name) const override { return name == GameEventIds::SuperSaleLiveOps; }
        Date GetStartDate(const std::string&) const override { return Start; }
        Date GetEndDate(const std::string&) const override { return Start + TimeSpan::Minutes(5); }
        // Taken once, when the sale is created, so its end stays in place while the clock runs on.
        Date Start = Game::TimeManager()->Now();
    } sale;
    Game::Instance()->HandOut<EventManager>(sale);
    EXPECT_NEAR(Showcase().GetSmallestTimer().TotalMinutes(), 5, 0.1);
}

TEST_F(ShowcaseTest, ThePlateThatEndsFirstIsOnTopAndDisappearsAtItsEnd) {
    Run("Spark", TimeSpan::Hours(1));
    // Without an end it goes to the bottom, although zero is the smallest of the three times.
    Run("Twice", {});
    Run("Gift", TimeSpan::Minutes(2));
    Open();
    EXPECT_THAT(Titles(), ElementsAre("Gift", "Spark", "Twice"));
    EXPECT_THAT(Words(), testing::IsSupersetOf({"2\u00a0min 0\u00a0s", "1\u00a0h 0\u00a0min"}));

    // No review is asked for here. The open screen has to notice by itself that the offer is over.
    running.erase("Gift");
    Window.Pass(1.1);
    EXPECT_THAT(Titles(), ElementsAre("Spark", "Twice"));
    ASSERT_TRUE(Play("tap \"See Spark\""));
    Window.Pass(0.5);
    EXPECT_THAT(Titles(), ElementsAre("Twice"));
    running.clear();
    Window.Pass(1.1);
    EXPECT_THAT(Words(), testing::Contains("All quiet here"));
}

TEST_F(ShowcaseTest, APageWithoutAnIconIsLeftOut) {
    // No icon can be found under this id, so the page is left out although its offer runs. The
    // screen then shows its empty text, and the way back must still work.
    Configure("showcase_config", R"({"tabsList": [{"id": "../offers", "items": ["Spark"]}]})");
    Run("Spark");
    Open();
    EXPECT_THAT(Words(), testing::Contains("All quiet here"));
    ASSERT_TRUE(Play("tap #Back"));
}

TEST_F(ShowcaseTest, TheGiftOnTheDeckComesBackWithTheNextOffer) {
    // With all the first steps behind the player, a missing gift can be put down to the showcase
    // alone.
    Game::Player()->SetCardSwipeOnboardingCompleted(true);
    Game::Player()->SetWelcomeBonusCollected(true);
    Game::Player()->FinishTutorial();
    auto* hub = Game::ScreenManager()->CreateScreenAndDestroyOthers<MainScreen>();
    Window.Pass(1);
    const auto isThere = [hub] { return hub->GetObject().FindByName("Icons")->IsActive(); };
    EXPECT_FALSE(isThere());
    Run("Spark");
    Window.Pass(1.1);
    EXPECT_TRUE(isThere());
    End("Spark");
    Window.Pass(1.1);
    EXPECT_FALSE(isThere());
    // The gift was hidden by the end of the offer. It has to be there again and also take a tap.
    Run("Spark");
    Window.Pass(1.1);
    ASSERT_TRUE(Play("tap #Showcase\nwait ShowcaseScreen"));
}
