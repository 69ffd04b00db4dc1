#pragma once

class Object;

/// What has just appeared takes no touches until it has arrived: the second of two quick taps would answer something
/// that nobody has seen yet. Screens and popups arrive by themselves; a stage or a set of answers within one says so.
///
///     _answers->SetActive(true);
///     Arrival::Begin(*_answers);
namespace Arrival {

inline constexpr double Seconds = 0.3;

/// From now on, for this object and all below it. It looks the same meanwhile, and lets nothing through.
void Begin(const Object& object);
bool IsUnderWay(const Object& object);
/// Anywhere.
bool IsUnderWay();

}  // namespace Arrival
