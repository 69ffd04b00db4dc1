#pragma once

#include <optional>
#include <string>

class NotificationManager;
struct NotificationEventData;

/// Finds the words for a notification, in the player's language. They are plain text: the phone knows no drawings of
/// ours, so "{fire}" becomes the letter that every phone has.
class NotificationContent {
public:
    struct Texts {
        std::string Title;
        std::string Body;
    };

    explicit NotificationContent(const NotificationManager& manager) : _manager(manager) {}

    /// One wording of its type, by chance. Nothing when the type has none, or names somebody whose name isn't known.
    std::optional<Texts> TryGetNotificationContent(const NotificationEventData& data) const;

private:
    const NotificationManager& _manager;
};
