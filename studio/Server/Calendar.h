#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Json.h"

/// The schedule of events is kept as a calendar of a few weeks that repeat from a fixed Monday on. The game wants
/// dates.
namespace Calendar {

/// Puts "Events" with the dates of about a year around the studio's clock in the place of a document's "Calendar",
/// without any of them while no event may run. The dates of one run are always the same, so it is never cut or begun
/// anew. Raises an error that names the event it can't read. With a date of its own the calendar begins there.
void WriteEvents(Json& document, Date now, bool doEventsRun, Date begin = {});

}  // namespace Calendar
