/*
 * Checks that the game's clock follows the server and not the date of the device. The fixture
 * plays the server and counts the popups that report a failed request, while the device's clock
 * stands still unless a test moves it. Tasks advance when Run is called, so a test has to call it
 * after InitOnLoad before it looks at the time.
 */
#include "engine/Core/Clock.h"
#include "game/Managers/TimeManager.h"
#include "game/Managers/TimersManager.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "services/Services.h"

#include <gtest/gtest.h>

namespace {

class TimeManagerTests : public testing::Test, public IServerTime {
protected:
    // Preferences are wiped because a debug offset left in them would shift the time of the next
    // test.
    TimeManagerTests() {
        Services::Use<PreferenceStore>(std::make_shared<LocalPreferenceStore>());
        AppPlayerPrefs::DeleteAll();
        Clock::Hold(Date::Of(2001, 1, 1));
    }
    // The held clock is global, so it has to be let go for the tests that follow.
    ~TimeManagerTests() override { Clock::Release(); }

    Task<std::int64_t> GetServerTime() override {
        // With _failures at 1 the first request throws and the second succeeds. The error reaches
        // the caller through the task, as this is a coroutine.
        if (_failures-- > 0) throw Error("no connection");
        co_return _serverTime;
    }
    Own<TimeManager> MakeClock() {
        // The comma counts the popup and then returns a task that stays open until the test
        // completes _closed. The manager refers to the fixture, so it must not outlive it.
        return MakeOwn<TimeManager>(*this, [this] { return ++_popups, _closed.GetTask(); }, _everySecond);
    }
    static void Run() {
        for (int frame = 0; frame < 5; ++frame)
            Tasks::Run();
    }

    std::int64_t _serverTime = 1'700'000'000'000;
    int _failures = 0;
    int _popups = 0;
    Completion<> _closed;
    Event<> _everySecond;
};

TEST_F(TimeManagerTests, FollowsTheServerWhateverTheDeviceSays) {
    const Own<TimeManager> time = MakeClock();
    EXPECT_EQ(time->UtcNow(), Clock::UtcNow());
    // Time that passes before the server has answered must not be added to its answer.
    Clock::Step(12.5);
    time->InitOnLoad().Forget();
    Run();
    Clock::Step(60);
    // A new device date is not elapsed time, so just the 60 seconds before it count.
    Clock::Hold(Date::Of(2050, 1, 1));
    EXPECT_EQ(time->UtcNow().ToUnixMilliseconds(), _serverTime + 60'000);
    EXPECT_EQ(time->Now().Kind, DateKind::Local);
    Clock::Step(30 * 86'400 + 0.001);
    // Thirty days are 2,592,000,000 milliseconds, more than an int holds, hence the ll. The single
    // extra millisecond would be lost if the seconds were kept in a float.
    EXPECT_EQ(time->UtcNow().ToUnixMilliseconds(), _serverTime + 60'000 + 30ll * 86'400'000 + 1);
}

TEST_F(TimeManagerTests, AsksThePlayerAndTriesAgain) {
    _failures = 1;
    const Own<TimeManager> time = MakeClock();
    const Task<> ready = time->InitOnLoad();
    Run();
    EXPECT_EQ(_popups, 1);
    EXPECT_FALSE(ready.IsDone());
    _closed.Complete();
    Run();
    EXPECT_EQ(_popups, 1);
    EXPECT_TRUE(ready.IsDone());
    EXPECT_EQ(time->UtcNow().ToUnixMilliseconds(), _serverTime);
}

TEST_F(TimeManagerTests, ReportsANewDayOnce) {
    struct Calendar : Referable {
        void Turn() { ++Days; }
        int Days = 0;
    };
    const Own<Calendar> calendar = MakeOwn<Calendar>();
    // Two seconds before local midnight: the calls below come at 58, 59, 0 and 1 seconds, and the
    // third is the first of the new day.
    _serverTime = Date::Of(2024, 3, 5, 23, 59, 58, 0, DateKind::Local).ToUnixMilliseconds();
    const Own<TimeManager> time = MakeClock();
    time->OnDayInRuntimeChanged.Add(calendar.Get(), &Calendar::Turn);
    time->InitOnLoad().Forget();
    Run();
    for (const int days : {0, 0, 1, 1}) {
        _everySecond();
        EXPECT_EQ(calendar->Days, days);
        Clock::Step(1);
    }
}

TEST_F(TimeManagerTests, TheDebugToolsMoveTheClock) {
    // A call stands for one launch of the game: the manager is new, while the preferences stay
    // from call to call.
    const auto hoursAhead = [&] {
        const Own<TimeManager> time = MakeClock();
        time->InitOnLoad().Forget();
        Run();
        return static_cast<double>(time->UtcNow().ToUnixMilliseconds() - _serverTime) / 3'600'000;
    };
    Services::Preferences().Set("next_session_debug_time_offset", std::string("36000000000"));
    EXPECT_EQ(hoursAhead(), 1);
    // The offset is kept for the second launch but not added again, or this would be 2.
    EXPECT_EQ(hoursAhead(), 1);
    Services::Preferences().Set("next_session_debug_time_offset", std::string("72000000000"));
    AppPlayerPrefs::SetBool("debug_time_keep_between_launches", false);
    // Without the keep flag the new offset holds for one launch and is gone in the next.
    EXPECT_EQ(hoursAhead(), 2);
    EXPECT_EQ(hoursAhead(), 0);
}

TEST_F(TimeManagerTests, ATimerAtItsEndIsGone) {
    const Own<TimeManager> time = MakeClock();
    time->InitOnLoad().Forget();
    Run();
    TimersManager timers(*time);
    const Date end = time->UtcNow() + TimeSpan::Seconds(10);
    timers.AddTimer("video", end);
    EXPECT_EQ(timers.TryGetTimer("video"), end);
    EXPECT_FALSE(timers.TryGetTimer("unknown"));
    // The end itself no longer belongs to the timer.
    Clock::Step(10);
    EXPECT_FALSE(timers.TryGetTimer("video"));
    // The clock is now five seconds before the end, but the timer was dropped when it was found to
    // be over and must not come back.
    Clock::Step(-5);
    EXPECT_FALSE(timers.TryGetTimer("video"));
}

}  // namespace
