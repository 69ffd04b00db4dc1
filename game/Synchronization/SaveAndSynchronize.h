#pragma once

/// Writes the player's save, and has the studio hear of it with the next frame.
void SaveAndSynchronize();
