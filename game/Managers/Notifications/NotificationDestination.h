#pragma once

#include <string>

/// Where a tapped notification leads.
namespace NotificationDestination {

/// A long absence ends with a new start, which this outlives.
void Choose(std::string type);
/// Every second: once the greetings and other popups are over, and only from the hub. Who is in the middle of something
/// stays there.
void GoIfReady();

}  // namespace NotificationDestination
