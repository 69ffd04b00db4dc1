#include "tests/game/Managers/Notifications/NotificationWorld.h"

#include <benchmark/benchmark.h>

namespace {

/// Takes everything and keeps nothing: the stand-in writes a file each time, which a phone does by itself.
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

/// What happens between the loss of focus and the save, with everybody away.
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
