#pragma once

namespace UpdateGame {

/// Where a newer version of the game can be had, as set in Settings/StorePage. False when nothing could open it.
bool OpenStorePage();

}  // namespace UpdateGame
