#include "engine/Core/Clock.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Storage/LocalStorage.h"
#include "game/Storage/Storage.h"
#include "services/Services.h"

namespace {

struct PhoneTime : IServerTime, Referable {
    Task<std::int64_t> GetServerTime() override { co_return Clock::UtcNow().ToUnixMilliseconds(); }
};

}  // namespace

Task<> Game::PrepareAppConfigLoader() {
    const std::string folder = Services::Device().DataFolder() + "/save";
    const std::function<Task<>()> tellNobody = []() -> Task<> { co_return; };
    auto& time = Build<::TimeManager>(Build<PhoneTime>(), tellNobody, OnSlowUpdate);
    co_await time.InitOnLoad();
    auto& storage = Build<::Storage>(folder);
    Build<::LocalStorage>(folder);
    auto& player = Build<::Player>(storage, *AnalyticsController(), time);
    player.OnGemsChanged.Add(this, &Game::SaveAllToStorage);
    Services::Crashes().SetUserId(player.UserId());
    AnalyticsController()->UpdateUserProperties(player);
    GameBalance()->Initialize(*RemoteConfig());
}

Task<> Game::InitOnFirebaseLoaded() { co_return; }
