/*
 * Turns a date into a UTC trigger; the division cuts toward zero, so 1.9 seconds gives 1.
 */
#include "services/Notifications.h"

#include "engine/Core/Clock.h"

KVODNotificationTrigger KVODNotificationTrigger::TriggerWithDate(Date date) {
    const Date utc = date.ToUtc();
    return {utc, (utc - Clock::UtcNow()).Ticks / TimeSpan::PerSecond};
}
