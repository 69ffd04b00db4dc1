/*
 * Plans local notifications, moves time past their due dates and compares what the delegate heard.
 * `Plan` counts from the clock's present moment, so it has to be called before the time moves.
 * `Ear` joins all it hears into one string, which shows order and repeats together. The last test
 * instead puts a script in the place of the desktop's command and reads the arguments it got.
 */
#include "engine/Core/Clock.h"
#include "services/LocalNotifications.h"
#include "services/SystemTools.h"
#include "tests/game/Chat/ChatScreenTest.h"

#include <chrono>

namespace {

class NotificationServiceTest : public ChatScreenTest {
protected:
    struct Ear : Referable, IKVODNotificationCenterDelegate {
        std::string Heard;
        void OnNotificationReceive(KVODNotification one) override { Heard += one.Body + " "; }
        void OnNotificationClick(KVODNotification one) override { Heard += one.Body + "! "; }
    };

    static void Plan(int id, const std::string& words, double minutes) {
        KVODNotification notification = KVODNotification::Create(id);
        notification.Body = words;
        notification.Trigger = KVODNotificationTrigger::TriggerWithDate(Clock::UtcNow() + TimeSpan::Minutes(minutes));
        Services::Notifications().Add(notification);
    }

    Ear Player;
};

}  // namespace

TEST_F(NotificationServiceTest, TheyComeAtTheirTimeWhileTheGameIsPutAwayAndOnlyIfAllowed) {
    Meet();
    Services::Notifications().SetDelegate(&Player);
    Services::PhoneNotifications().SetPermission(false);
    Services::Notifications().RequestNotificationsPermissions();
    Plan(1, "refused", 0);
    Window.Pass(0.1);

    // Plans made after this do arrive, so the visit to the settings is what lifts the refusal.
    Services::SystemTools().OpenSystemSettings();
    Plan(2, "replaced", 1);
    // The same id takes the place of the earlier plan. Only this one falls within the 3 minutes;
    // "later" is still pending when it gets removed.
    Plan(2, "soon", 2);
    Plan(3, "later", 60);
    ASSERT_TRUE(Play("focus lost\npass 3m\n"));
    ASSERT_EQ(Services::PhoneNotifications().Delivered().size(), 1);
    Services::PhoneNotifications().Click(0);
    Services::Notifications().RemoveAllPendingNotifications();
    ASSERT_TRUE(Play("pass 2h\n"));
    EXPECT_EQ(Player.Heard, "soon soon! ");
}

TEST_F(NotificationServiceTest, ANotificationFromWhileTheProgramWasClosedIsDeliveredOnce) {
    Services::Notifications().RequestNotificationsPermissions();
    Plan(1, "second", 2);
    Plan(2, "first", 1);
    Clock::Step(600);
    // `Heard` lives through both starts, so a second delivery would double its text. Delivery
    // follows the due times, not the order of planning: the plan for 1 minute, or 60 seconds,
    // comes first.
    for (int start = 0; start < 2; ++start) {
        Services::UseLocal(Folder, "1.0.0");
        Services::Notifications().SetDelegate(&Player);
        LocalNotifications& phone = Services::PhoneNotifications();
        phone.Update();
        Window.Pass(0.1);
        ASSERT_EQ(phone.Delivered().size(), 2);
        EXPECT_EQ(phone.Delivered()[0].DeveloperPayload.at("trigger.time_interval"), "60");
    }
    EXPECT_EQ(Player.Heard, "first second ");
}

TEST_F(NotificationServiceTest, TheDesktopGetsTextWithoutMarkup) {
    const std::filesystem::path tool = Folder / "notify-send", shown = Folder / "shown";
    // Streaming a path puts quotes around it, so spaces in the folder's name do no harm. The
    // script writes under another name and moves the file when done, so the wait below can't find
    // half a text.
    std::ofstream(tool) << "#!/bin/sh\nprintf '%s|' \"$@\" >" << shown << ".new; mv " << shown << ".new " << shown;
    std::filesystem::permissions(tool, std::filesystem::perms::owner_all);
    // A copy, since `setenv` may invalidate the pointer from `getenv`.
    const std::string path = std::getenv("PATH");
    setenv("PATH", (Folder.string() + ":" + path).c_str(), 1);
    LocalNotifications::UsesDesktop = true;
    Services::Notifications().RequestNotificationsPermissions();
    Plan(1, "<a href='x'>Tom & Jo</a>", 0);
    Services::PhoneNotifications().Update();
    LocalNotifications::UsesDesktop = false;
    for (int tries = 0; tries < 200 && !std::filesystem::exists(shown); ++tries)
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
    setenv("PATH", path.c_str(), 1);
    EXPECT_EQ(Files::Read(shown), "--|Halvoria|&lt;a href='x'&gt;Tom &amp; Jo&lt;/a&gt;|");
}
