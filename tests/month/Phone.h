#pragma once

#include "engine/App/App.h"
#include "engine/Core/Date.h"
#include "engine/Scene/Object.h"

class BaseScreen;

/// The whole game in a hand that is in a hurry: a frame takes seconds, and a button is pressed wherever it lies.
/// However slow the studio is, the game's clock doesn't notice.
class Phone {
public:
    /// The game starts for the first time at that date.
    Phone(std::string studio, Date utc);

    /// One frame.
    void Pass(double seconds = 2);
    /// The game is put away, and taken up again at that date.
    void SleepUntil(Date utc);

    /// Null while the game starts.
    static BaseScreen* Top();
    /// Of that name, in the topmost screen or above it; null unless it can be pressed.
    static Object* Find(std::string_view name);
    static bool Tap(std::string_view name);
    /// Whatever carries these words.
    static bool TapWords(std::string_view words);
    static void Tap(Object& object);
    /// The number that is written on it.
    static int PriceOn(const Object& button);

private:
    void HoldStudioAt(Date utc);
    void WaitOutside();

    std::string _studio;
    App _app{{.IsHeadless = true}};
};
