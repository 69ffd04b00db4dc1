/*
 * Checks which notifications are planned when the player leaves the game, and for when. Each test
 * shapes the world first, through chats, boosters, the deck, the events or Config, and then reads
 * the plan with Leave or TimesOf. Planning doesn't move the clock, so several calls in a row
 * describe the same moment, which is Saturday the 14th at noon unless a test passes time. Mistakes
 * in the configuration are expected in Errors, while the remaining types are still planned.
 */
#include "tests/game/Change.h"
#include "tests/game/Managers/Notifications/NotificationWorld.h"

#include <gmock/gmock.h>

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

namespace {

class NotificationsTest : public testing::Test, public NotificationWorld {};

/// Which of the day's three windows this hour belongs to; -1 for none.
int WindowOf(Date time) {
    const double hour = time.TimeOfDay().TotalHours();
    // The hours from 16 to 17 and from 21:50 to 9 belong to no window. The point in 60. matters:
    // 50 / 60 in integers is 0 and would end the last window at 21:00.
    return hour >= 9 && hour < 12 ? 0 : hour >= 12 && hour < 16 ? 1 : hour >= 17 && hour < 21 + 50 / 60. ? 2 : -1;
}

}  // namespace

TEST_F(NotificationsTest, AWindowHasOneNotificationAndADayEachTypeOnce) {
    // The characters come online over more than two days, from now to 55 hours ahead.
    for (int i = 0; i < 12; ++i)
        LetWait(i, i * 5);
    Deck->Time = Now();
    Deck->Data().addSwipeDate = Now() + TimeSpan::Hours(2);
    for (const bool onlyOnce : {true, false}) {
        for (auto& type : Config.Notifications)
            type.OnlyOnce = onlyOnce;
        // PassUntil goes forward only, so a round runs from 13:30 over the night to 10:30 of the
        // next day, and the second round continues from there.
        for (const int hour : {13, 21, 23, 3, 10}) {
            PassUntil(hour, 30);
            const Date left = Now();
            std::set<std::pair<int, int>> windows;
            std::set<std::pair<int, std::string>> days;
            for (const auto& [type, time] : Leave()) {
                SCOPED_TRACE(fmt::format("{} at {} after leaving at {}", type, time.ToText(), left.ToText()));
                EXPECT_GE(time, left + TimeSpan::Hours(1));
                EXPECT_LT(time, left + TimeSpan::Days(8));
                EXPECT_NE(WindowOf(time), -1);
                // The insertion fails if the same day and window came before. A day of the month
                // is enough as a key, because the plan spans less than eight days.
                EXPECT_TRUE(windows.emplace(time.Day(), WindowOf(time)).second);
                EXPECT_TRUE(days.emplace(time.Day(), type).second);
            }
            // Keeps the test from passing with an empty plan, for which the loop above checks
            // nothing.
            EXPECT_GE(windows.size(), 7U);
        }
    }
    EXPECT_EQ(Errors, "");
}

TEST_F(NotificationsTest, NoSettingPlansForYears) {
    for (auto& type : Config.Notifications)
        type.OnlyOnce = false;
    // Asks for 1000 days of planning; the plan must still end within 33. Leave sorts by time, so
    // its last entry is the latest.
    Change(Game::GameBalance()->GeneralSettings()).DaysForPushPlanning = 1000;
    EXPECT_LT(Leave().back().second - Now(), TimeSpan::Days(33));
}

TEST_F(NotificationsTest, OnlyCharactersWhoCanComeOnlineAreAnnounced) {
    for (int i = 0; i < 6; ++i)
        LetWait(i, 1);
    // All six are due in an hour. From p0 to p4 each gets one different obstacle, so that p5 alone
    // is left to announce.
    Chats().SetCharacterOnlineTime("p0", {});
    Chats().SetNextSessionPaidFlag("p1", true, false);
    Chats().SetRefreshRequired("p2", true);
    Who("p3").GroupId.clear();
    Chats().Unmatch("p4");
    EXPECT_EQ(TimesOf("CharOnline").size(), 1U);
    // The phone still holds the plan of the TimesOf call above.
    for (const KVODNotification& one : Phone().Pending())
        if (one.DeveloperPayload.at("Type") == "CharOnline") EXPECT_THAT(one.Title + one.Body, HasSubstr("Person5"));
    // Without the character's name this notification is left out; the others stay.
    Who("p5").CharNameShort.clear();
    EXPECT_THAT(TimesOf("CharOnline"), IsEmpty());
    EXPECT_THAT(TimesOf("DailyQuests"), testing::SizeIs(1));
}

TEST_F(NotificationsTest, TypesWithAFixedTimeAvoidTheNight) {
    Game::BoosterManager()->AddBoosterTime(20, false);  // until 8:00
    EXPECT_THAT(TimesOf("Booster"), IsEmpty());
    // The booster now ends on the 15th at 20:00 and is announced six hours and one hour before.
    // With the end at 8:00 these moments would have been 2:00 and 7:00, both at night.
    Game::BoosterManager()->AddBoosterTime(12, false);
    EXPECT_THAT(TimesOf("Booster"), ElementsAre("15 14:00", "15 19:00"));
    // The phone's clock is a day ahead.
    Clock::Hold(Clock::UtcNow() + TimeSpan::Days(1));
    // The booster has as many hours left as before, so in the phone's time both moments move from
    // the 15th to the 16th.
    EXPECT_THAT(TimesOf("Booster"), ElementsAre("16 14:00", "16 19:00"));
    Clock::Hold(Clock::UtcNow() - TimeSpan::Days(1));

    const auto match = [&](const char* id, double hours) {
        CharacterInfo& person = Deck->Add(id);
        person.CharNameShort = id;
        Deck->Data().pendingMatches.push_back({});
        SwipesManager::PendingMatchData& data = Deck->Data().pendingMatches.back();
        data.Id = id;
        data.MatchEndTime = Now() + TimeSpan::Hours(hours);
    };
    // The match "daily" ends at 15:00 and is announced two hours before. For "soon", with 1.9
    // hours left, that moment was six minutes ago, so nothing is planned. For "nightly" it would
    // be 1:00, and 22:00 of the evening before is expected instead.
    match("soon", 1.9);
    match("nightly", 15);  // at 3:00
    match("daily", 27);
    EXPECT_THAT(TimesOf("Unmatch"), ElementsAre("14 22:00", "15 13:00"));
}

TEST_F(NotificationsTest, AnInvalidTypeDoesNotStopTheOthers) {
    std::erase_if(Config.Notifications, [](const auto& type) { return type.Type == "Spam"; });
    for (auto& type : Config.Notifications) {
        if (type.Type == "CharOnline") type.Contents.clear();
        if (type.Type == "DailyQuests") type.Contents = {{"", "", "no_such_text", "btn_continue"}};
    }
    // Gives CharOnline somebody to announce, so that it is missing for its empty Contents and not
    // for lack of a character.
    LetWait(0, 1);
    const auto plan = Leave();
    ASSERT_EQ(plan.size(), 2U);
    EXPECT_EQ(plan[0].first, "NightBonusReady");
    EXPECT_EQ(plan[1].first, "DailyBonusReady");
    EXPECT_THAT(Errors, HasSubstr("Cannot find config for notification Spam"));
    EXPECT_THAT(Errors, HasSubstr("Cannot find meta data for push type CharOnline"));
    EXPECT_THAT(Errors, HasSubstr("Cancel notification!: Type: DailyQuests"));
}

TEST_F(NotificationsTest, NothingIsScheduledForADeletedAccount) {
    LetWait(0, 1);
    // Shows that there is something to plan, without which the empty plan below would prove
    // nothing.
    EXPECT_THAT(Leave(), testing::Not(IsEmpty()));
    Notices->StopForGood();
    EXPECT_THAT(Leave(), IsEmpty());
}

namespace {

EventsConfig Schedule(std::string_view events) {
    auto schedule = FromJson<EventsConfig>(ParseJson(events));
    schedule.Initialize();
    return schedule;
}

}  // namespace

TEST(EventNotificationsTest, AnEventIsAnnouncedOnlyWhileItIsOpenToThePlayer) {
    // The clock stands at the 14th, 12:00: "running" has begun two hours ago and "ahead" begins in
    // two days. The 72 hours of "for old friends" replace the general delay of -1 and rule out a
    // new player.
    const EventsConfig schedule = Schedule(R"({"generalAppInstallLaunchDelayHours": -1, "Events": [
        {"EventName": "ahead", "StartDate": "16.02.2026 23:15", "EndDate": "18.02.2026 3:00", "Languages": ["EN"],
         "NotificationTypes": ["Begins", "GoesOn", "Repeats", "Unknown"]},
        {"EventName": "running", "StartDate": "14.02.2026 10:00", "EndDate": "15.02.2026 20:00", "Languages": ["EN"],
         "NotificationTypes": ["Begins", "GoesOn"]},
        {"EventName": "foreign", "StartDate": "16.02.2026 10:00", "EndDate": "18.02.2026 10:00", "Languages": ["RU"],
         "NotificationTypes": ["Begins"]},
        {"EventName": "for old friends", "StartDate": "16.02.2026 10:00", "EndDate": "18.02.2026 10:00",
         "Languages": ["EN"], "AppInstallLaunchDelayHours": 72, "NotificationTypes": ["Begins"]}]})");
    NotificationWorld world(1, schedule);
    const std::vector<NotificationManager::ContentData> words = {{"", "", "btn_continue", "btn_continue"}};
    world.Config = {};
    // The times of Begins and Repeats count from the event's start: -24 hours from the 16th at
    // 23:15 is the 15th at 23:15, which is brought forward to 22:00. GoesOn counts from the moment
    // of leaving: noon and 5 hours give 17:00, 24 give the next noon, and 48 lie after the end of
    // "running".
    world.Config.Notifications = {
        {.Type = "Begins", .Priority = -1, .OnlyOnce = true, .Contents = words},
        {.Type = "GoesOn",
         .Priority = -1,
         .Contents = words,
         .IsNotifiesDuringTheEvent = true,
         .HoursToRepeat = {5, 24, 48}},
        {.Type = "Repeats", .Priority = -1, .Contents = words, .HoursToRepeat = {-24, 0, 8, 30}},
    };
    world.Config.EventNotificationItems = {{"ahead"}, {"running"}, {"foreign"}, {"for old friends"}, {"unknown"}};
    EXPECT_THAT(world.TimesOf("Begins"), ElementsAre("16 22:00"));
    EXPECT_THAT(world.TimesOf("GoesOn"), ElementsAre("14 17:00", "15 12:00"));
    // Of the repetitions, the second has the same title and minute as the one above, 7:15 is too early, and after
    // thirty hours the event is over.
    EXPECT_THAT(world.TimesOf("Repeats"), ElementsAre("15 22:00", "17 09:00"));
    EXPECT_THAT(world.Errors, HasSubstr("Cannot find config for notification Unknown"));
}
