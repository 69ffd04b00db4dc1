/*
 * Tests a discount on paid answers that starts by itself for players who haven't bought for a
 * while. The fixture builds the manager on the current save at each Start, brings the player past
 * the conditions for a discount and gets the queue of start screens going. After moves the clock,
 * lets the manager check once and tells whether its popup is open. The tests change Config and the
 * flag in Events on the go and expect the manager to follow.
 */
#include "engine/Ui/Toggle.h"
#include "game/Managers/DynamicDiscountPaidInteractives/DynamicDiscountPaidInteractivesManager.h"
#include "game/Managers/DynamicDiscountPaidInteractives/PaidInteractivesDiscount.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/Managers/StartGameQueue/WaitForLaunchManager.h"
#include "game/PopUps/LiveOps/PaidInteractivesLiveOpsPopup.h"
#include "tests/game/KVOD/Bank/BankTest.h"
#include "tests/game/Managers/LiveOpsEvents/TestEvents.h"

using Type = PaidInteractivesDiscountType;

/// A discount begins after 96 hours without a purchase, and lasts for one hour.
class AnswersDiscountTest : public BankTest {
protected:
    // Replaces the calendar of events: whatever name is asked for, it answers with the same
    // half-price sale. The end is ten hours from the current time, so it moves along with the
    // clock, and just IsSale decides whether the sale runs.
    struct Calendar : TestEvents {
        bool IsSale = false;
        EventConfig Sale{.Discount = 0.5f};
        bool IsEventActualNow(const std::string&) const override { return IsSale; }
        const EventConfig* TryGetEventConfig(const std::string&) const override { return &Sale; }
        Date GetEndDate(const std::string&) const override { return Game::TimeManager()->Now() + TimeSpan::Hours(10); }
    };

    AnswersDiscountTest() {
        Config.anyPurchasePeriodInHours = 96;
        Game::Instance()->HandOut<EventManager>(Events);
        Game::Instance()->Build<StartScreensQueueManager>(_deferred, std::span<const Greeting>(), 0);
        // Set before Start, which runs it. Tests that start again thereby get a new manager that
        // reads its state from the save.
        OnBuilt = [this] {
            Discount = MakeOwn<DynamicDiscountPaidInteractivesManager>(Config, *Now->Save);
            Game::Instance()->HandOut(*Discount);
        };
        Start();
        Who->FinishTutorial();
        Who->SetIsCharacterSelectionCompleted(true);
        Game::GameStateHandler()->SetGameState(GameState::OnStartSession);
        Game::StartScreensQueueManager()->StartShowingQueue().Forget();
        Pass(0.5);
    }
    ~AnswersDiscountTest() override {
        Scene::LoadNow([] {});  // an open popup calls the manager when it closes
        Discount = {};
        AppPlayerPrefs::DeleteAll();  // the clock's offset would outlive the test
    }

    /// Whether the popup is open after so many hours.
    bool After(double hours) {
        TimeManager& clock = *Game::TimeManager();
        // Adds to the offset so far, so the hours of successive calls add up.
        clock.DebugOffset(clock.DebugOffset() + TimeSpan::Hours(hours));
        // Checks at once, without waiting for a frame. With zero hours After is thus a mere check
        // at the present time.
        Discount->Update();
        return Popup();
    }
    static PaidInteractivesLiveOpsPopup* Popup() {
        return Game::ScreenManager()->FindScreen<PaidInteractivesLiveOpsPopup>();
    }
    void Close() {
        Popup()->CloseScreen();
        Pass(1);
    }
    void BuyAndThank() {
        Buy("tiny_diamond_pack");
        // Closes whatever is open, not just the thanks. The loop ends when no top screen is left,
        // so CloseScreen has to take the screen off at once.
        while (BaseScreen* thanks = Game::ScreenManager()->GetTopScreen())
            Game::ScreenManager()->CloseScreen(*thanks);
    }

    Calendar Events;
    DynamicDiscountPaidInteractivesConfig Config;
    Own<DynamicDiscountPaidInteractivesManager> Discount;

private:
    WaitForLaunchManager _deferred;
};

TEST_F(AnswersDiscountTest, BeginsWithItsPopupAndEndsWithItsHour) {
    std::string told;
    // Writes one sign for each change, so that the final "+-" proves one begin and one end,
    // without repeats.
    Discount->OnDiscountAvailabilityChanged.Add(&*Discount, [&](bool isActive) { told += isActive ? '+' : '-'; });
    EXPECT_FALSE(After(95));
    BuyAndThank();
    // 190 hours since the beginning, but 95 since the purchase.
    EXPECT_FALSE(After(95)) << "a purchase delays it";
    Who->SetIsCharacterSelectionCompleted(false);
    // The 96 hours are reached here, and the unfinished character selection alone holds the
    // discount back.
    EXPECT_FALSE(After(1));
    Who->SetIsCharacterSelectionCompleted(true);

    // The discount doesn't begin while another screen keeps its popup back.
    Open("Full", "WheelOfFortuneScreen");
    EXPECT_FALSE(After(1));
    EXPECT_FALSE(Discount->IsActive());
    Game::ScreenManager()->GetTopScreen()->CloseScreen();
    Pass(1);
    EXPECT_FALSE(Popup()) << "the popup wasn't queued";

    // No time passes: the discount has been due since before the other screen closed, and the next
    // check starts it.
    EXPECT_TRUE(After(0));
    EXPECT_EQ(PaidInteractivesDiscount::FindCurrent().Type, Type::DynamicDiscount);
    EXPECT_NEAR(Discount->GetTimer().TotalMinutes(), 60, 0.1);
    Close();
    // A purchase within the hour doesn't end the discount.
    BuyAndThank();
    EXPECT_TRUE(Discount->IsActive());
    After(1);
    EXPECT_FALSE(Discount->IsActive());
    EXPECT_EQ(told, "+-");
    // The last purchase is 96 hours ago, but the discount ended just 95 hours ago, and no new one
    // is expected yet.
    EXPECT_FALSE(After(95));
    EXPECT_TRUE(After(2));
}

TEST_F(AnswersDiscountTest, DoesNotBeginAgainWhileItsPopupIsAsleepBelowAnotherScreen) {
    After(97);
    Open("Full");
    // The first discount runs out here while its popup still exists below the full screen.
    After(1);
    // Long enough for the next discount, which has to wait as long as the old popup is there.
    After(97);
    EXPECT_FALSE(Discount->IsActive());
}

TEST_F(AnswersDiscountTest, GivesWayToTheSaleOfTheCalendar) {
    After(97);
    Close();
    Events.IsSale = true;
    EXPECT_FALSE(Discount->IsActive());
    EXPECT_GT(Discount->GetTimer(), TimeSpan()) << "its hour goes on";
    EXPECT_EQ(PaidInteractivesDiscount::FindCurrent().Size, 0.5f);
    Events.IsSale = false;
    EXPECT_EQ(PaidInteractivesDiscount::FindCurrent().Size, 0.3f);
    // Ends the hour, so that the 200 hours below would bring a new discount if it weren't for the
    // sale.
    After(1);
    Events.IsSale = true;
    EXPECT_FALSE(After(200));
}

TEST_F(AnswersDiscountTest, OpensAtEachStartUntilThePlayerSwitchesItOffForTheDay) {
    After(97);
    Close();
    // The next Start reads the save, so the discount that has begun must be written first.
    Now->Save->Save();
    Start();
    ASSERT_TRUE(Discount->GreetIfNeed());
    Popup()->GetObject().FindBelow<Toggle>()->SetOn(true);
    Close();
    Now->Save->Save();
    Start();
    EXPECT_TRUE(Discount->IsActive());
    // The switch stops the greeting alone; the discount itself goes on.
    EXPECT_FALSE(Discount->GreetIfNeed());
    Discount->OpenPopup();
    EXPECT_TRUE(Popup()) << "the player can still open it";
}

TEST_F(AnswersDiscountTest, SurvivesAbsurdNumbersAndAClockThatWasSetBack) {
    // Sizes are fractions, so 50 is far more than the whole price. Each pair has one impossible
    // value, and with 100 hours a round the waiting time can't be what prevents the discount.
    for (const auto& [size, minutes] : {std::pair{0.f, 60.f}, {-1.f, 60.f}, {50.f, 60.f}, {0.3f, 0.f}, {0.3f, -5.f}}) {
        Config.discount = size;
        Config.discountDurationInMinutes = minutes;
        EXPECT_FALSE(After(100));
    }
    Config = {};
    EXPECT_TRUE(After(0));
    Close();
    // The manager has to check the size also while a discount runs, not just at its start.
    Config.discount = 50;
    EXPECT_FALSE(Discount->IsActive()) << "also when it is published within the hour";
    Config = {};
    // Now the stored times lie far in the future.
    After(-2000);
    EXPECT_FALSE(Discount->IsActive());
    Now->Save->Save();
    Start();
    // With the default Config 61 hours from the earlier time are enough; the manager doesn't wait
    // until the clock has made up the 2000 hours.
    EXPECT_TRUE(After(61));
}
