/*
 * Plays a long absence across several restarts, with what was saved as the one link between them.
 * The present must survive saves and a restart before it is shown, and be gone once it is claimed.
 */
#include "game/Managers/Gifts/RetentionBonusSettings.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/PopUps/Gifts/RetentionBonusPopup.h"
#include "tests/game/Characters/PeopleTest.h"

using GiftsAcrossKillsTest = PeopleTest;

TEST_F(GiftsAcrossKillsTest, ThePresentAfterAnAbsenceWaitsUntilItIsPaid) {
    Game::Instance()->SaveAllToStorage();
    const int gems = Game::Player()->Gems();
    // 360000 seconds are 100 hours, for which 80 gems are due.
    Switch("pass?seconds=360000");
    Restart();
    // Any save ends the absence, long before the present is shown.
    Game::Instance()->SaveAllToStorage();
    Restart();

    const RetentionBonusData* level = Game::RewardController()->TakeRetentionLevel();
    ASSERT_TRUE(level);
    auto* popup = Game::ScreenManager()->CreateScreen<RetentionBonusPopup>();
    popup->Fill(level->Gems, level->BoosterHours);
    popup->Claim();
    // No save is asked for after the claim, so claiming itself has to store both the gems and the
    // fact that the present was taken.
    Restart();
    EXPECT_EQ(Game::Player()->Gems(), gems + 80);
    EXPECT_FALSE(Game::RewardController()->TakeRetentionLevel());
}
