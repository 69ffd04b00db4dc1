#include "tests/game/Managers/Notifications/NotificationWorld.h"

#include <benchmark/benchmark.h>

namespace {

/// Ignores all notifications. The usual stand-in writes a file for each, which costs time that a phone doesn't need.
struct ForgetfulPhone : KVODNotificationCenter {
    void SetDelegate(Delegate<IKVODNotificationCenterDelegate>) override {}
    void Add(KVODNotification notification) override { benchmark::DoNotOptimize(notification); }
    void RemoveAllPendingNotifications() override {}
    void RemoveAllDeliveredNotifications() override {}
    bool IsNotificationsEnabled() const override { return true; }
    KVODNotificationSettings GetUserSettings() const override { return {}; }
    void RequestNotificationsPermissions() override {}
    void CreateNotificationChannel(const KVODNotificationChannel&) override {}
    void CreateNotificationChannelGroup(const KVODNotificationChannelGroup&) override {}
    void EnableKVODNotifications(KVODNotificationsType) override {}
    bool IsKVODNotificationsEnabled(KVODNotificationsType) const override { return true; }
};

/// Schedules as at the loss of focus, with all characters inactive.
void PlanWithTwoHundredChats(benchmark::State& state) {
    NotificationWorld world(200);
    for (int i = 0; i < 200; ++i)
        world.LetWait(i, i);
    Services::Use<KVODNotificationCenter>(std::make_shared<ForgetfulPhone>());
    for ([[maybe_unused]] const auto step : state)
        world.Notices->OnClose();
}
BENCHMARK(PlanWithTwoHundredChats)->Unit(benchmark::kMillisecond);

}  // namespace
