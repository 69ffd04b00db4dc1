#pragma once

/// The phone's own keyboard, which covers the lower part of the screen while something is being written.
namespace Keyboard {

bool IsVisible();
/// In units of the canvas, from the bottom; 0 when it is hidden or floats.
float Height();

/// Whether a field is being written in: the window then asks the phone for its keyboard.
bool IsWanted();
/// The window's part. Until it says something, the keyboard counts as visible for as long as it is wanted.
void Report(bool isVisible, float height);

}  // namespace Keyboard
