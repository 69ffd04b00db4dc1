/*
 * Saves the storage first, then requests an important upload that names no keys.
 */
#include "game/Synchronization/SaveAndSynchronize.h"

#include "game/Storage/Storage.h"
#include "game/Synchronization/SynchronizationWrapper.h"

void SaveAndSynchronize() {
    Game::Storage()->Save();
    Game::Synchronization()->RequireSynchronization(true, {});
}
