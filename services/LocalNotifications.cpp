/*
 * Keeps scheduled notifications in a saved list and moves them to the delivered ones when their
 * time comes. Update and Pending both start with DeliverWhatIsDue, which saves the lists and then
 * raises OnReceive. A notification that may not be shown at that moment is dropped without an
 * event.
 */
#include "services/LocalNotifications.h"

#include "engine/Core/Alarm.h"
#include "engine/Core/Ascii.h"
#include "engine/Core/Clock.h"
#include "services/Desktop.h"
#include "services/LocalFile.h"

#include <algorithm>

static Date FireDate(const KVODNotification& notification) {
    return notification.Trigger.FireDate;
}

LocalNotifications::LocalNotifications(const std::string& folder)
    : _file(folder + "/save/notifications.json"), _saved(LocalFile::Read<Saved>(_file)) {}

void LocalNotifications::Save() const {
    LocalFile::Write(_file, _saved);
}

void LocalNotifications::Update() {
    DeliverWhatIsDue();
    if (_saved.pending.empty()) return;
    const Date next = std::ranges::min(_saved.pending, {}, FireDate).Trigger.FireDate;
    // What was due has just been delivered, so the earliest remaining date sets the alarm: 30
    // seconds if it lies half a minute ahead.
    Alarm::SetIn((next - Clock::UtcNow()).TotalSeconds());
}

bool LocalNotifications::MayShow(const KVODNotification& notification) const {
    return IsAllowed() && IsEnabled(KVODNotificationsType::Local) &&
           !_mutedChannels.contains(notification.AndroidOptions.ChannelId);
}

void LocalNotifications::DeliverWhatIsDue() {
    while (!_saved.pending.empty()) {
        // The list is in order of arrival, not of date, and a listener of OnReceive may change it,
        // so the earliest is searched anew in each round.
        const auto first = std::ranges::min_element(_saved.pending, {}, FireDate);
        if (FireDate(*first) > Clock::UtcNow()) return;
        const KVODNotification due = std::move(*first);
        _saved.pending.erase(first);
        const bool isShown = MayShow(due);
        if (isShown) _saved.delivered.push_back(due);
        // The oldest is at the front; the 51st delivery pushes it out.
        if (_saved.delivered.size() > MostDelivered) _saved.delivered.erase(_saved.delivered.begin());
        Save();
        if (!isShown) continue;
        // The desktop's notifier reads markup in the text, but not in the title.
        if (UsesDesktop)
            Desktop::Start(
                {"notify-send", "--", due.Title.empty() ? "Halvoria" : due.Title, Ascii::EscapeMarkup(due.Body)});
        OnReceive(due);
    }
}

void LocalNotifications::Click(std::size_t index) {
    // Copied before the entry is erased, as the listeners still need it. An index outside the list
    // raises an exception before anything changes.
    const KVODNotification clicked = _saved.delivered.at(index);
    _saved.delivered.erase(_saved.delivered.begin() + static_cast<std::ptrdiff_t>(index));
    Save();
    OnClick(clicked);
}

void LocalNotifications::Add(KVODNotification notification) {
    std::erase_if(_saved.pending, [&](const auto& one) { return one.Identifier == notification.Identifier; });
    _saved.pending.push_back(std::move(notification));
    Save();
}

const std::vector<KVODNotification>& LocalNotifications::Pending() {
    DeliverWhatIsDue();
    return _saved.pending;
}

void LocalNotifications::Remove(const std::string& identifier) {
    // The file is written only if something was removed.
    if (std::erase_if(_saved.pending, [&](const auto& one) { return one.Identifier == identifier; })) Save();
}

void LocalNotifications::Forget() {
    _saved.pending.clear();
    _saved.delivered.clear();
    std::filesystem::remove(_file);
}

void LocalNotifications::Ask() {
    if (CanBeAsked()) SetPermission(true);
}

void LocalNotifications::SetPermission(bool isGranted) {
    _saved.permission = isGranted ? KVODAuthorization::Authorized : KVODAuthorization::Denied;
    Save();
}

bool LocalNotifications::IsEnabled(KVODNotificationsType type) const {
    return _enabledType == KVODNotificationsType::All || _enabledType == type;
}
