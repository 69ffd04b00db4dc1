/*
 * Drives RateUsManager through its popup, with a recording phone and a clock that the tests move.
 * The fixture passes Config to the manager once and the tests edit the same object afterwards, so
 * they rely on the manager seeing those edits. Press asks for the popup, answers it and reports
 * whether it came; Phone then tells which links were opened.
 */
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Notices/RateUsManager.h"
#include "game/PopUps/Notices/RateUsPopup.h"
#include "tests/game/HubTest.h"
#include "tests/game/RecordingDevice.h"

namespace {

class RateUsTest : public HubTest {
protected:
    RateUsTest() {
        Game::Instance()->Build<ChatsManager>();
        Config.isEnabled = Config.showInGamePopup = true;
        Config.paymentsRequired = 2;
        Config.relationshipLevelIncreasesReqired = 3;
        Config.timeToFollowUpWindowDays = 2.5;
        Game::Instance()->Build<RateUsManager>(*Game::Storage(), Config);
        Services::Use<Device>(Phone);
    }
    /// Whether the popup opens; if so, this button is pressed.
    bool Press(const char* button) {
        Game::RateUsManager()->ShowWindowIfNeeded();
        Pass(0.5);
        auto* popup = Game::ScreenManager()->FindScreen<RateUsPopup>();
        // Without a popup no button is looked up, so where false is expected the name makes no
        // difference.
        if (!popup) return false;
        popup->GetObject().FindByName(button)->Get<Button>()->Click();
        Pass(0.5);
        return true;
    }

    RateUsManager::Config Config;
    std::shared_ptr<RecordingDevice> Phone = std::make_shared<RecordingDevice>();
};

}  // namespace

TEST_F(RateUsTest, ItComesAfterEnoughPurchasesOrLevelsAndTwiceAtMost) {
    EXPECT_FALSE(Press("Close"));
    Config.relationshipLevelIncreasesReqired = 0;
    EXPECT_TRUE(Press("Close"));
    Clock::Step(2.4 * 86400);
    EXPECT_FALSE(Press("Close"));
    // 2.4 and 0.2 days make 2.6, just past the 2.5 of timeToFollowUpWindowDays.
    Clock::Step(0.2 * 86400);
    EXPECT_TRUE(Press("No"));
    Clock::Step(99 * 86400);
    EXPECT_FALSE(Press("Yes"));
}

TEST_F(RateUsTest, AYesIsTheLastAnswerAlsoWithoutAStorePage) {
    Config.relationshipLevelIncreasesReqired = 3;
    // Two purchases reach paymentsRequired while the level condition stays unmet, so one of the
    // two conditions is enough.
    for (int i = 0; i < 2; ++i)
        Who->CommitPurchase(5);
    // The attempt is still recorded in Opened, and the answer must count although no page appears.
    Phone->CanOpen = false;
    EXPECT_TRUE(Press("Yes"));
    Clock::Step(3 * 86400);
    EXPECT_FALSE(Press("Yes"));
    EXPECT_EQ(Phone->Opened.size(), 1U);
    EXPECT_TRUE(Game::Storage()->GetOrNew<RateUsManager::RateUsData>()->isAppRated);
}

TEST_F(RateUsTest, WhoIsUnhappyCanWriteAndIsntAskedAgain) {
    Config.relationshipLevelIncreasesReqired = 0;
    ASSERT_TRUE(Press("No"));
    auto* feedback = Game::ScreenManager()->FindScreen<RateUsFeedbackPopup>();
    ASSERT_TRUE(feedback);
    feedback->GetObject().FindByName("Write")->Get<Button>()->Click();
    Pass(2);
    ASSERT_EQ(Phone->Opened.size(), 1U);
    EXPECT_THAT(Phone->Opened[0], testing::StartsWith("mailto:"));
    EXPECT_FALSE(Game::ScreenManager()->HasScreen<RateUsFeedbackPopup>());
    Clock::Step(3 * 86400);
    EXPECT_FALSE(Press("No"));
}
