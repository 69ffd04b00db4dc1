#pragma once

#include <string>

/// The stored settings as a whole, past the memory of `AppPlayerPrefs`.
class Preferences {
public:
    /// Never raises an error; a failure is logged.
    static void Save();
    static std::string UserId();
    static void UserId(const std::string& value);
    /// Forgets every setting, because the player has deleted the account.
    static void ResetProfile();
};
