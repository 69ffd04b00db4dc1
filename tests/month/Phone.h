#pragma once

#include "engine/App/App.h"
#include "engine/Core/Date.h"
#include "engine/Scene/Object.h"

class BaseScreen;

/// Runs the whole game in fast motion: a frame lasts seconds, and buttons are pressed also outside the visible area.
/// The game's clock stands still while the studio works.
class Phone {
public:
    /// Starts the game for the first time at this date.
    Phone(std::string studio, Date utc);

    /// Runs one frame.
    void Pass(double seconds = 2);
    /// Puts the game into the background until this date.
    void SleepUntil(Date utc);

    /// The topmost screen; null while the game starts.
    static BaseScreen* Top();
    /// The object of this name in the topmost screen or above it; null unless it can be pressed.
    static Object* Find(std::string_view name);
    static bool Tap(std::string_view name);
    /// Presses the button with these words.
    static bool TapWords(std::string_view words);
    static void Tap(Object& object);
    /// The number in the button's text.
    static int PriceOn(const Object& button);

private:
    void HoldStudioAt(Date utc);
    void WaitOutside();

    std::string _studio;
    App _app{{.IsHeadless = true}};
};
