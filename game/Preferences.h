#pragma once

#include <string>

/// Reads and writes the stored settings directly, without the cache of `AppPlayerPrefs`.
class Preferences {
public:
    /// Raises no error; a failure is logged.
    static void Save();
    static std::string UserId();
    static void UserId(const std::string& value);
    /// Removes all settings, after the player has deleted the account.
    static void ResetProfile();
};
