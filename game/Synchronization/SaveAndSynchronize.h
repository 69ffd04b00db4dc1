#pragma once

/// Saves the player's progress, and uploads the changes with the next frame.
void SaveAndSynchronize();
