#include "game/Synchronization/SaveAndSynchronize.h"

#include "game/Storage/Storage.h"
#include "game/Synchronization/SynchronizationWrapper.h"

void SaveAndSynchronize() {
    Game::Storage()->Save();
    if (const auto synchronization = Game::Synchronization()) synchronization->RequireSynchronization(true, {});
}
