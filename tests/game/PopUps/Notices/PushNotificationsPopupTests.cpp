/*
 * Tests when the game may ask for notifications and how the answer is reported. The manager is
 * built on a running game, and its popup is opened for different occasions while the clock is
 * moved. Ask closes the popup without an answer, and Press uses one of its buttons.
 */
#include "game/PopUps/Notices/PushNotificationsPopup.h"
#include "services/LocalNotifications.h"
#include "tests/game/HubTest.h"

#include <gmock/gmock.h>

namespace {

class PushNotificationsPopupTest : public HubTest {
protected:
    PushNotificationsPopupTest() { Start(); }
    void Start() {
        Manager = &Game::Instance()->Build<NotificationManager>(Config, *Game::Storage());
        Manager->OnFocus(true);
    }
    /// "yes" or "settings" after the button that the popup shows; empty if it doesn't open. Closes it.
    std::string Ask(PushPopupSource source) {
        const Task<> question = Manager->ShowPushNotificationsPopupIfNeed(source);
        Pass(0.5);
        auto* popup = Game::ScreenManager()->FindScreen<PushNotificationsPopup>();
        // The task must be finished at once exactly when no popup opened, so a caller waits only
        // while there is a question on the screen.
        EXPECT_NE(question.IsDone(), popup != nullptr);
        if (!popup) return "";
        const std::string button = popup->GetObject().FindByName("Yes")->IsActive() ? "yes" : "settings";
        popup->CloseScreen();
        Pass(0.5);
        EXPECT_TRUE(question.IsDone());
        return button;
    }
    void Press(PushPopupSource source, const char* button) {
        Manager->ShowPushNotificationsPopupIfNeed(source).Forget();
        Pass(0.5);
        Game::ScreenManager()->GetTopScreen()->GetObject().FindByName(button)->Get<Button>()->Click();
        Pass(0.5);
    }

    NotificationManager::Config Config;
    NotificationManager* Manager = nullptr;
};
using enum PushPopupSource;

}  // namespace

TEST_F(PushNotificationsPopupTest, ItAsksAtTheFirstStartAndTwiceMoreAtMost) {
    // The start asks once. Another occasion may ask at once, but the next has to wait: 6 days are
    // too few, 7 are enough. By then the permission is refused, so the popup offers the settings.
    // After three showings even 30 days bring no more.
    EXPECT_EQ(Ask(GameStart), "yes");
    EXPECT_EQ(Ask(GameStart), "");
    EXPECT_EQ(Ask(Reward), "yes");
    Clock::Step(6 * 86400);
    EXPECT_EQ(Ask(CharacterOffline), "");
    Clock::Step(86400);
    Services::PhoneNotifications().SetPermission(false);
    EXPECT_EQ(Ask(BlowKiss), "settings");
    Clock::Step(30 * 86400);
    EXPECT_EQ(Ask(CharacterOffline), "");
}

TEST_F(PushNotificationsPopupTest, ThePermissionIsReportedOnceWithWhatLedToIt) {
    const auto ear = std::make_shared<AnalyticsEar>();
    Services::Use<AnalyticsService>(ear);
    Services::PhoneNotifications().SetPermission(false);
    Press(BlowKiss, "Settings");
    EXPECT_TRUE(Services::Notifications().IsNotificationsEnabled());
    // Each return to the game checks the permission again, but just the first one that finds it
    // granted may report it.
    Manager->OnFocus(true);
    Manager->OnFocus(true);
    EXPECT_EQ(ear->Count("push_allowed"), 1);
    EXPECT_EQ(Ask(Reward), "");
}
