#pragma once

/// Writes the player's save, and uploads the changes with the next frame.
void SaveAndSynchronize();
