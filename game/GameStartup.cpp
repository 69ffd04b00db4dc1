#include "game/Game.h"
#include "game/Storage/LocalStorage.h"
#include "game/Storage/Storage.h"
#include "services/Services.h"

Task<> Game::PrepareAppConfigLoader() {
    const std::string folder = Services::Device().DataFolder() + "/save";
    Build<::Storage>(folder);
    Build<::LocalStorage>(folder);
    co_return;
}

Task<> Game::InitOnFirebaseLoaded() { co_return; }
