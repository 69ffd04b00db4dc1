/*
 * Opens small popups through the game's screen manager, presses their buttons by object name and
 * checks which callbacks ran and which screens remain. Press clicks a button and then lets half a
 * second pass, so the checks after it see the popup's state once the click has taken effect.
 */
#include "engine/Ui/Label.h"
#include "game/PopUps/Gifts/DailyQuestRewardPopup.h"
#include "game/PopUps/Notices/AttPopups.h"
#include "game/PopUps/Notices/LostConnectionPopup.h"
#include "game/PopUps/Synchronization/ProgressPopup.h"
#include "services/SystemTools.h"
#include "tests/game/Player/AnalyticsEar.h"
#include "tests/game/Screens/GameSceneTest.h"

namespace {

class SmallPopupsTest : public GameSceneTest {
protected:
    // The name must exist in the popup, since the search result is dereferenced at once.
    static Object& Part(const PopupScreen& popup, const char* name) { return *popup.GetObject().FindByName(name); }
    void Press(PopupScreen& popup, const char* name) {
        Part(popup, name).Get<Button>()->OnClick();
        Pass(0.5);
    }
};

}  // namespace

TEST_F(SmallPopupsTest, TheLostConnectionPopupRetriesOnce) {
    int retries = 0;
    auto* popup = LostConnectionPopup::Show([&] { ++retries; });
    Pass(0.5);
    popup->OnRetry();
    // Comes with no time in between, while the first retry is still closing the popup, and must
    // not run the callback again.
    popup->OnRetry();
    Pass(0.5);
    EXPECT_EQ(retries, 1);
    EXPECT_FALSE(Game::ScreenManager()->HasScreen<LostConnectionPopup>());
    // An empty callback must still let the button close the popup.
    Press(*LostConnectionPopup::Show({}), "Retry");
    EXPECT_FALSE(Game::ScreenManager()->HasScreen<LostConnectionPopup>());
}

TEST_F(SmallPopupsTest, TheProgressPopupShowsBothSavesAndCallsTheChosenOne) {
    std::string chosen;
    for (const char* way : {"Save", "Load"}) {
        auto& popup =
            dynamic_cast<ProgressPopup&>(Game::ScreenManager()->CreateScreen("Synchronization/ProgressPopup", ""));
        // Six different numbers tell the arguments apart: "SavePhotos" shows 3, the third one
        // here, and "LoadGems" shows 4, the first one below.
        popup.SetSaveProperties(1, 2, 3);
        popup.SetLoadProperties(4, 5, 6);
        popup.SetSaveProgressButtonClickedCB([&] { chosen += "s"; });
        popup.SetLoadProgressButtonClickedCB([&] { chosen += "l"; });
        EXPECT_EQ(Part(popup, "SavePhotos").Get<Label>()->Text(), "3");
        EXPECT_EQ(Part(popup, "LoadGems").Get<Label>()->Text(), "4");
        Press(popup, way);
    }
    EXPECT_EQ(chosen, "sl");
    auto* gift = Game::ScreenManager()->CreateScreen<DailyQuestRewardPopup>();
    Press(*gift, "Go");
    EXPECT_FALSE(Game::ScreenManager()->GetTopScreen());
    EXPECT_THAT(Errors, testing::IsEmpty());
}

TEST_F(SmallPopupsTest, ThePhonesQuestionAboutTrackingFollowsItsPopupAndEachReminderHasOneAnswer) {
    const auto ear = std::make_shared<AnalyticsEar>();
    Services::Use<AnalyticsService>(ear);
    struct PhoneSettings : KVODDevice {
        int Opened = 0;
        void OpenSystemSettings() override { ++Opened; }
    };
    const auto settings = std::make_shared<PhoneSettings>();
    Services::Use<KVODDevice>(settings);
    int questions = 0;
    auto* popup = IosAttPopup::RegisterAttPopup();
    popup->ShowAttPopup([&] { ++questions; });
    Pass(0.5);
    // Showing the popup isn't enough: the callback waits for "Continue".
    EXPECT_EQ(questions, 0);
    Press(*popup, "Continue");
    EXPECT_EQ(questions, 1);

    std::vector<AnalyticsService::Value> answers;
    for (const char* way : {"Settings", "Close"}) {
        auto* reminder = Game::ScreenManager()->CreateScreen<AttReminderPopup>();
        Pass(0.5);
        Press(*reminder, way);
        answers.push_back(ear->Events.back().second[0].second);
    }
    EXPECT_THAT(answers, testing::ElementsAre("settings", "close"));
    EXPECT_EQ(ear->Count("idfa_tracking_popup_action"), 2);
    // Two reminders were answered, but only "Settings" leads to the phone's settings.
    EXPECT_EQ(settings->Opened, 1);
}
