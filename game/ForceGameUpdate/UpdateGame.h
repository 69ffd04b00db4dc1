#pragma once

namespace UpdateGame {

/// Opens the game's page in the application's store, as set in Settings/StorePage. False when that failed.
bool OpenStorePage();

}  // namespace UpdateGame
