/*
 * Passes each call straight to the preferences of the services. Setting the user id doesn't flush;
 * Save and ResetProfile do.
 */
#include "game/Preferences.h"

#include "engine/Core/Log.h"
#include "services/Services.h"

void Preferences::Save() {
    try {
        Services::Preferences().Flush();
    } catch (const std::exception& error) {
        Log::Error("Preferences", "Save Error: {}", error.what());
    }
}

std::string Preferences::UserId() {
    const auto value = Services::Preferences().Find("UserId");
    // A missing entry and an entry of another type than text both give an empty string.
    const auto* text = value ? std::get_if<std::string>(&*value) : nullptr;
    return text ? *text : "";
}

void Preferences::UserId(const std::string& value) {
    Services::Preferences().Set("UserId", value);
}

void Preferences::ResetProfile() {
    Services::Preferences().DeleteAll();
    Save();
}
