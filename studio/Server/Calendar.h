#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Json.h"

/// Converts the schedule of events, a calendar of a few weeks that repeat from a fixed Monday on, into dates for the
/// game.
namespace Calendar {

/// Replaces a document's "Calendar" by "Events" with the dates of about a year around the studio's clock, or by an
/// empty list while no event may run. The dates of one run are always the same, so it is never cut or restarted. An
/// event that can't be read is left out, with a line in the log. With `begin` the calendar starts at that date.
void WriteEvents(Json& document, Date now, bool doEventsRun, Date begin = {});

}  // namespace Calendar
