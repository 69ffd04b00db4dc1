#pragma once

/// The phone's own keyboard, which covers the lower part of the screen while the player is typing.
namespace Keyboard {

bool IsVisible();
/// In units of the canvas, from the bottom; 0 when it is hidden or floats.
float Height();

/// Whether a text field is active: the window then asks the phone for its keyboard.
bool IsWanted();
/// Called by the window. Until then, the keyboard counts as visible for as long as it is wanted.
void Report(bool isVisible, float height);

}  // namespace Keyboard
