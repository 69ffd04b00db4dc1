#pragma once

class Object;

/// What has just appeared takes no touches for a moment: otherwise the second of two quick taps would press something
/// that the player hasn't seen yet. Screens and popups do this by themselves; parts of them have to call `Begin`.
///
///     _answers->SetActive(true);
///     Arrival::Begin(*_answers);
namespace Arrival {

inline constexpr double Seconds = 0.3;

/// Begins now, for this object and all below it. It looks the same meanwhile, and touches don't fall through.
void Begin(const Object& object, double seconds = Seconds);
bool IsUnderWay(const Object& object);
/// Whether any object is arriving.
bool IsUnderWay();

}  // namespace Arrival
