#pragma once

#include <optional>
#include <string>

class NotificationManager;
struct NotificationEventData;

/// Writes the title and text of a notification in the player's language. "{fire}" becomes the phone's emoji.
class NotificationContent {
public:
    struct Texts {
        std::string Title;
        std::string Body;
    };

    explicit NotificationContent(const NotificationManager& manager) : _manager(manager) {}

    /// A random wording of the event's type. Empty when the type has none, or when the needed name isn't known.
    std::optional<Texts> TryGetNotificationContent(const NotificationEventData& data) const;

private:
    const NotificationManager& _manager;
};
