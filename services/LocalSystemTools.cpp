/*
 * Passes a visit to the settings on to the notifications, and copied text to a file.
 */
#include "services/LocalSystemTools.h"

#include "engine/Core/Files.h"
#include "services/LocalNotifications.h"

void LocalSystemTools::OpenSystemSettings() {
    _notifications->SetPermission(true);
}

void LocalSystemTools::CopyText(const std::string& text) {
    Files::Write(_clipboard, text);
}
