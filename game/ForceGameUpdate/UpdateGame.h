#pragma once

namespace UpdateGame {

/// Where a newer version of the game can be had, as set in Settings/StorePage.
void OpenStorePage();

}  // namespace UpdateGame
