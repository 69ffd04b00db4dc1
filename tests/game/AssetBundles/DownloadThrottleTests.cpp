/*
 * Checks how many downloads may run at once and when the Internet counts as slow. Each Start asks
 * the throttle for a slot, and the task is done as soon as the slot is granted, so finished tasks
 * are running downloads and the others are waiting. The clock is held, so a download lasts exactly
 * as long as the test steps it.
 */
#include "engine/Core/Clock.h"
#include "game/AssetBundles/DownloadThrottle.h"

#include <gmock/gmock.h>

using testing::ElementsAre;

namespace {

using SlotRef = DownloadThrottle::SlotRef;

class DownloadThrottleTest : public testing::Test {
protected:
    DownloadThrottleTest() { Clock::Hold(Date::Of(2026, 1, 1)); }
    ~DownloadThrottleTest() override { Clock::Release(); }

    void Start(int count) {
        for (int i = 0; i < count; ++i)
            Slots.push_back(Throttle->Start());
    }
    /// Ends the oldest running download: drops it, which counts as a failure, or finishes it.
    void End(std::size_t size = 0) {
        // At least one slot must have been granted, since the result of the search is used without
        // a check.
        const auto running = std::ranges::find_if(Slots, &Task<SlotRef>::IsDone);
        running->Get()->Finish(size);
        Slots.erase(running);
    }
    long Running() const { return std::ranges::count_if(Slots, &Task<SlotRef>::IsDone); }

    std::shared_ptr<DownloadThrottle> Throttle = std::make_shared<DownloadThrottle>();
    std::vector<Task<SlotRef>> Slots;
};

}  // namespace

TEST_F(DownloadThrottleTest, AfterAFailureOnlyAFewRunAtOnceAndTheOthersFollow) {
    Start(8);
    EXPECT_EQ(Running(), 8);
    while (!Slots.empty())
        End();
    Start(6);
    std::vector<long> running{Running()};
    while (!Slots.empty()) {
        End(10);
        running.push_back(Running());
    }
    // Four of six run. The first two that finish make room for the two waiting, so the number
    // stays at 4 and then falls.
    EXPECT_THAT(running, ElementsAre(4, 4, 4, 3, 2, 1, 0));
}

TEST_F(DownloadThrottleTest, FailuresTogetherLowerTheLimitOnceAndNeverToZero) {
    Start(1);
    End();
    Start(2);
    End();
    End();
    Start(9);
    // The two failures ran side by side and lower the limit once, so three of the nine may run.
    EXPECT_EQ(Running(), 3);
    while (!Slots.empty())
        End();
    for (int i = 0; i < 5; ++i) {
        Start(1);
        End();
    }
    Start(2);
    // Even after many failures one download may still run, or nothing could ever finish.
    EXPECT_EQ(Running(), 1);
    Throttle->ReleaseAll();
    EXPECT_EQ(Running(), 2);
}

TEST_F(DownloadThrottleTest, TheSpeedOfManyBytesDecides) {
    const auto download = [this](std::size_t size, double seconds) {
        Start(1);
        Clock::Step(seconds);
        End(size);
        return Throttle->IsSlowInternetMode();
    };
    // Up to 150,000 bytes say nothing about the speed, however long they took. One byte more
    // counts: in 1.6 seconds that is about 93,750 bytes a second and slow, in 1.5 about 100,000
    // and fast enough. The third download is quick but too small to end the slow mode.
    EXPECT_FALSE(download(150'000, 100));
    EXPECT_TRUE(download(150'001, 1.6));
    EXPECT_TRUE(download(150'000, 0.1));
    EXPECT_FALSE(download(150'001, 1.5));
    // A duration of zero must count as fast.
    EXPECT_FALSE(download(1'000'000, 0));
}

TEST_F(DownloadThrottleTest, ADroppedDownloadFreesItsPlace) {
    Start(1);
    Slots.clear();
    EXPECT_TRUE(Throttle->IsSlowInternetMode());
    Start(5);
    for (int i = 0; i < 2; ++i) {
        Slots.erase(Slots.begin());
        // Four of five run at first. The first drop lowers the limit to 3; after the second the
        // waiting download moves up, so three still run.
        EXPECT_EQ(Running(), 3);
    }
}
