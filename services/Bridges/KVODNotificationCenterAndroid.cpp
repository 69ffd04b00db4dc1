/*
 * Schedules local notifications through the Java module and brings received and clicked ones back
 * to the game. Add builds a Java push from a KVODNotification and hands it over once it is filled.
 * On the way back, Tell makes a handler that parses the JSON of a push and calls the delegate on
 * the main thread. The trigger's interval travels inside the developer payload, where Add writes
 * it and ReadNotification finds it again. SetDelegate can be called repeatedly but registers with
 * Java once, since the handlers look up the delegate through a shared holder.
 */
#include "services/Bridges/KVODNotificationCenterAndroid.h"

#include "engine/Core/Ascii.h"
#include "engine/Core/Log.h"
#include "engine/Core/RecordJson.h"
#include "services/Bridges/KVODHelper.h"
#include "services/Java/Packages.h"
#include "services/KVODDoOnMainThread.h"

/// Seconds between its creation and its time.
static constexpr const char* IntervalKey = "trigger.time_interval";

KVODNotificationCenterAndroid::KVODNotificationCenterAndroid()
    : _native(Java::CallStatic<Java::Object>(KVODClass("KVODNotificationCenter"), "getInstance")) {}

static KVODNotification ReadNotification(const std::string& json) {
    auto notification = ReadJson<KVODNotification>(json);
    // Add writes the first key. Both are tried in turn, so the second one wins when a payload has
    // both, and a payload with neither leaves the interval as it was parsed.
    for (const char* key : {IntervalKey, "kKVODTimeIntervalTrigger"})
        if (const auto found = notification.DeveloperPayload.find(key); found != notification.DeveloperPayload.end())
            FromJson(Json(found->second), notification.Trigger.TimeInterval);
    return notification;
}

Java::Method KVODNotificationCenterAndroid::Tell(
    const Listener& listener, void (IKVODNotificationCenterDelegate::*method)(KVODNotification notification)) {
    // The handler captures the shared holder and not the delegate in it, so a delegate set later
    // also gets the calls of a proxy made earlier.
    return [listener, method](const Java::Object& parameters) {
        KVODNotification notification;
        // A notification that throws an Error while it is read is logged and dropped here, before
        // a job is queued, so the delegate doesn't see a half-filled one.
        try {
            notification = ReadNotification(Java::Call<std::string>(parameters, "asJsonString"));
        } catch (const Error&) {
            return Log::Warning("KVOD", "a notification came that can't be read");
        }
        // The delegate is looked up inside the job, so one that has gone by the time the job runs
        // is skipped.
        KVODDoOnMainThread::Execute([listener, method, notification] {
            if (IKVODNotificationCenterDelegate* known = listener->Get()) (known->*method)(notification);
        });
    };
}

// The content of the holder is overwritten in place, which also redirects the handlers that Java
// already has. A null delegate silences them without any call to Java.
void KVODNotificationCenterAndroid::SetDelegate(Delegate<IKVODNotificationCenterDelegate> delegate) {
    *_listener = delegate;
    // The order of the two tests matters. A null delegate returns before the exchange, so the flag
    // stays false and the first real delegate can still register. That one gets the old value
    // false and goes on; later ones get true and stop here.
    if (!delegate.Get() || std::exchange(_isListening, true)) return;
    const Java::Object proxy = Java::MakeProxy(
        KVODClass("KVODPushNotificationHandler$KVODPushNotificationDelegate"),
        {{"receivedNotification", Tell(_listener, &IKVODNotificationCenterDelegate::OnNotificationReceive)},
         {"clickOnNotification", Tell(_listener, &IKVODNotificationCenterDelegate::OnNotificationClick)}});
    // One proxy serves local and remote notifications, so the delegate can't tell the two apart by
    // the method that is called.
    Java::Call(_native, "setLocalDelegate", proxy);
    Java::Call(_native, "setRemoteDelegate", proxy);
}

/// 0 when the identifier isn't a number.
static std::int32_t ReadId(const std::string& identifier) {
    return Ascii::ReadNumber<std::int32_t>(identifier).value_or(0);
}

static void SetCustomView(const Java::Object& push, const KVODNotificationExtraOptionsAndroid& options) {
    // The texts, images and counter belong to the custom view, so without the name of a view they
    // are skipped as well.
    if (options.CustomView.empty()) return;
    Java::Call(push, "setCustomViewByName", KVODHelper::getCurrentActivity(), options.CustomView);
    for (const auto& [view, text] : options.CustomViewTexts)
        Java::Call(push, "setCustomViewText", view, text);
    for (const auto& [view, text] : options.CustomViewTextStrings)
        Java::Call(push, "setCustomViewTextString", view, text);
    for (const auto& [view, image] : options.CustomViewImages)
        Java::Call(push, "setCustomViewImage", view, image);
    if (!options.CustomViewGroupCounterName.empty())
        Java::Call(push, "setCustomGroupCounterName", options.CustomViewGroupCounterName);
}

void KVODNotificationCenterAndroid::Add(KVODNotification notification) {
    // Java gets whole seconds, and the division drops the rest: 1500 milliseconds become 1.
    const std::int64_t fireTime = notification.Trigger.FireDate.ToUnixMilliseconds() / 1000;
    const auto push = Java::CallStatic<Java::Object>(KVODClass("KVODPushNotification"), "create", notification.Body,
                                                     ReadId(notification.Identifier), fireTime);
    // An empty text counts as not given. Its setter isn't called, and the push keeps what it got
    // from create.
    const auto setIfKnown = [&push](const char* setter, const std::string& text) {
        if (!text.empty()) Java::Call(push, setter, text);
    };
    setIfKnown("setTitle", notification.Title);
    const KVODNotificationExtraOptionsAndroid& options = notification.AndroidOptions;
    // Unlike the texts around it, the group's id is passed on even when the game left it at its
    // default.
    Java::Call(push, "setGroupId", options.GroupId);
    setIfKnown("setGroupMessage", options.GroupMessage);
    setIfKnown("setGroupTitle", options.GroupTitle);
    setIfKnown("setChannelId", options.ChannelId);
    setIfKnown("setChannelName", options.ChannelName);
    setIfKnown("setChannelGroupId", options.ChannelGroupId);
    setIfKnown("setChannelGroupName", options.ChannelGroupName);
    setIfKnown("setIcon", options.Icon);
    setIfKnown("setLargeIcon", options.LargeIcon);
    setIfKnown("setSound", notification.Sound);
    Java::Call(push, "setVisibility", static_cast<std::int32_t>(options.Visibility));

    // The push itself only carries the absolute time, so the interval is added to the payload for
    // ReadNotification. It replaces an entry that the game may have put under the same key.
    Json payload = ToJson(notification.DeveloperPayload);
    payload[IntervalKey] = notification.Trigger.TimeInterval;
    // The payload crosses as one JSON text that the Java side makes into a map, so its values need
    // no conversion one by one.
    Java::Call(push, "setDeveloperPayload",
               Java::CallStatic<Java::Object>(KVODClass("KVODJson"), "mapWithString", WriteJson(payload)));
    SetCustomView(push, options);
    Java::Call(_native, "addLocalPush", push);
}

void KVODNotificationCenterAndroid::RemoveAllPendingNotifications() {
    // FromList has copied the list before the first removal, so removing can't shift the positions
    // still to be read. ReadId is the same conversion that Add uses, so an identifier gives the
    // same number in both places.
    for (const Java::Value& push : KVODHelper::FromList(Java::Call<Java::Object>(_native, "getAllLocalPushes")))
        Java::Call(_native, "removeLocalPush", ReadId(Java::Call<std::string>(Java::As<Java::Object>(push), "getId")));
}

bool KVODNotificationCenterAndroid::IsNotificationsEnabled() const {
    return Java::Call<bool>(_native, "areNotificationsEnabled", KVODHelper::getCurrentActivity());
}

KVODNotificationSettings KVODNotificationCenterAndroid::GetUserSettings() const {
    const auto settings = Java::Call<Java::Object>(_native, "getNotificationSettings");
    if (!settings) return {};
    const auto status = Java::Call<Java::Object>(settings, "getAuthorizationStatus");
    // The status crosses as a number and is cast, so the values of KVODAuthorization must agree
    // with the Java ids.
    return {static_cast<KVODAuthorization>(Java::Call<std::int32_t>(status, "getStatusId")),
            Java::Call<bool>(settings, "canRequestPermission")};
}

void KVODNotificationCenterAndroid::RequestNotificationsPermissions() {
    Java::Call(_native, "requestNotificationsPermissions");
}

void KVODNotificationCenterAndroid::CreateNotificationChannel(const KVODNotificationChannel& channel) {
    const Java::Object native = Java::New(KVODClass("KVODNotificationChannel"), channel.Id, channel.Name,
                                          static_cast<std::int32_t>(channel.Importance));
    Java::Call(native, "setGroup", channel.Group);
    // An empty sound is left out, so the channel keeps the one it was made with, while the group
    // and the description are passed even when empty.
    if (!channel.Sound.empty()) Java::Call(native, "setSound", channel.Sound);
    Java::Call(native, "setDescription", channel.Description);
    Java::Call(native, "enableLights", channel.ShowLights);
    Java::Call(native, "enableVibration", channel.ShouldVibrate);
    // Comes after all the setters, because Android doesn't let an app change the sound, lights or
    // vibration of a channel once it exists.
    Java::Call(_native, "createNotificationChannel", KVODHelper::getCurrentActivity(), native);
}

void KVODNotificationCenterAndroid::CreateNotificationChannelGroup(const KVODNotificationChannelGroup& channelGroup) {
    Java::Call(_native, "createNotificationChannelGroup", KVODHelper::getCurrentActivity(),
               Java::New(KVODClass("KVODNotificationChannelGroup"), channelGroup.Id, channelGroup.Name));
}

void KVODNotificationCenterAndroid::EnableKVODNotifications(KVODNotificationsType type) {
    // The type is sent as its number, so the values of KVODNotificationsType are shared with the
    // Java side and can't be renumbered here alone.
    Java::Call(_native, "enableNotifications", static_cast<std::int32_t>(type));
}
bool KVODNotificationCenterAndroid::IsKVODNotificationsEnabled(KVODNotificationsType type) const {
    return Java::Call<bool>(_native, "isNotificationsEnabled", static_cast<std::int32_t>(type));
}
