/*
 * Adds steps that look for a delivered notification, tap it, or set the notification permission,
 * all through the local phone service.
 */
#include "workbench/Steps/NotificationJourneySteps.h"

#include "engine/App/Journey.h"
#include "services/LocalNotifications.h"

#include <algorithm>

static void SeeOrTap(const Journey::Words& words) {
    if (words.size() != 3 || (words[1] != "see" && words[1] != "tap")) throw Error("notification see|tap \"text\"");
    const std::string text = Journey::Unquoted(words[2]);
    const std::vector<KVODNotification>& delivered = Services::PhoneNotifications().Delivered();
    const auto found = std::ranges::find_if(delivered, [&text](const KVODNotification& one) {
        // The line break keeps a text from matching across the end of the title and the start of
        // the body.
        return (one.Title + "\n" + one.Body).find(text) != std::string::npos;
    });
    // The first match counts if there are several. For `see`, finding one is the whole check.
    if (found == delivered.end()) throw Error("no such notification has been delivered");
    // Click takes a position in the delivered list, which is the distance from its beginning.
    if (words[1] == "tap") Services::PhoneNotifications().Click(static_cast<std::size_t>(found - delivered.begin()));
}

static void SetPermission(const Journey::Words& words) {
    if (words.size() != 2 || (words[1] != "granted" && words[1] != "denied")) throw Error("permission granted|denied");
    Services::PhoneNotifications().SetPermission(words[1] == "granted");
}

void AddNotificationJourneySteps(Journey& journey) {
    journey.AddStep("notification", SeeOrTap);
    journey.AddStep("permission", SetPermission);
}
