#pragma once

class Object;

/// What has just appeared takes no touches for a moment: otherwise the second of two quick taps would press something
/// that the player hasn't seen yet. Screens and popups do this by themselves; parts of them have to call `Begin`.
///
///     _answers->SetActive(true);
///     Arrival::Begin(*_answers);
namespace Arrival {

inline constexpr double Seconds = 0.3;
/// For a button with a price, or another one that must be read first. `Button` does this by itself.
inline constexpr double SecondsWithPrice = 0.6;
/// For what can't be undone, or costs something where the player has just tapped for another reason.
inline constexpr double SecondsToRead = 1;

/// Begins now, for this object and all below it. It looks the same meanwhile, and touches don't fall through.
void Begin(const Object& object, double seconds = Seconds);
/// Ends what was begun for this object. `Button::SetPrice` does this when the price goes.
void End(const Object& object);
bool IsUnderWay(const Object& object);
/// Whether any object is arriving.
bool IsUnderWay();
/// Called in each frame with its length. By the clock, a page that takes long to build would arrive before it is drawn.
void Run(double seconds);

}  // namespace Arrival
