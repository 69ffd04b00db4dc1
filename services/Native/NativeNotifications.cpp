/*
 * Turns the notification calls of the game into calls on the local notifications object, and its
 * events back into Java callbacks. A push begins as a form that the game fills in through setters;
 * adding it reads the form into a notification with a fire date. Channels are forms too, but only
 * their id and importance matter. Pushes on the list of pending ones carry nothing but their id.
 * The record classes are defined before the notification center that works with them.
 */
#include "engine/Core/RecordJson.h"
#include "services/LocalNotifications.h"
#include "services/Native/Native.h"
#include "services/Native/NativeRecords.h"

static Java::Object MakePush(const std::string& body, std::int32_t id, std::int64_t fireTime) {
    // The values listed are the defaults of the setters, and FromJava reads them under the
    // setters' names. A setter that the game never calls therefore still yields a value, such as
    // group 0 or an empty title.
    const auto push = std::make_shared<Native::Form>(
        KVODClass("KVODPushNotification"), Native::Values{{"setTitle", ""},
                                                          {"setGroupId", 0},
                                                          {"setGroupMessage", ""},
                                                          {"setGroupTitle", ""},
                                                          {"setChannelId", ""},
                                                          {"setChannelName", ""},
                                                          {"setChannelGroupId", ""},
                                                          {"setChannelGroupName", ""},
                                                          {"setIcon", ""},
                                                          {"setLargeIcon", ""},
                                                          {"setSound", ""},
                                                          {"setVisibility", 0},
                                                          {"setDeveloperPayload", std::make_shared<Native::Map>()},
                                                          {"setCustomGroupCounterName", ""}});
    // These three come from create itself and have no setter, so they are kept under plain names.
    push->Told.insert({{"body", body}, {"id", id}, {"fireTime", fireTime}});
    // The desktop shows only texts.
    for (const char* method :
         {"setCustomViewByName", "setCustomViewText", "setCustomViewTextString", "setCustomViewImage"})
        push->Methods.emplace(method, [](const Java::Args&) {});
    return push;
}

static KVODNotification FromJava(const Native::Form& push) {
    // Get names the type of each value, so it must agree with the type stored in MakePush: the id
    // is 32 bits wide, the fire time 64. Some settings, such as the channel's name and the
    // visibility, are not carried over.
    KVODNotification notification = KVODNotification::Create(push.Get<std::int32_t>("id"));
    notification.Title = push.Get<std::string>("setTitle");
    notification.Body = push.Get<std::string>("body");
    notification.Sound = push.Get<std::string>("setSound");
    notification.AndroidOptions = {.GroupId = push.Get<std::int32_t>("setGroupId"),
                                   .GroupMessage = push.Get<std::string>("setGroupMessage"),
                                   .GroupTitle = push.Get<std::string>("setGroupTitle"),
                                   .ChannelId = push.Get<std::string>("setChannelId"),
                                   .Icon = push.Get<std::string>("setIcon"),
                                   .LargeIcon = push.Get<std::string>("setLargeIcon")};
    // The payload is a Java map object, so it is opened first and its entries are read as JSON.
    FromJson(Native::Open<Native::Map>(push.Get<Java::Object>("setDeveloperPayload")).Entries,
             notification.DeveloperPayload);
    // The game gives seconds and the date wants milliseconds: 1700000000 becomes 1700000000000.
    // The 64-bit type keeps the product from overflowing at such values.
    notification.Trigger.FireDate = Date::FromUnixMilliseconds(1000 * push.Get<std::int64_t>("fireTime"));
    return notification;
}

static Java::Value ListPending(LocalNotifications& phone) {
    std::vector<Java::Value> pushes;
    for (const KVODNotification& one : phone.Pending())
        pushes.emplace_back(Native::MakeFacts(KVODClass("KVODPushNotification"), {{"getId", one.Identifier}}));
    return std::make_shared<Native::List>(std::move(pushes));
}

static void DefineRecords() {
    Java::Define(KVODClass("KVODPushNotification"), {{{"create", &MakePush}}});
    // A group is an empty record, as both of its texts are dropped.
    Java::Define(KVODClass("KVODNotificationChannelGroup"),
                 {{{Java::Class::Constructor, [](const std::string&, const std::string&) {
                        return Native::MakeFacts(KVODClass("KVODNotificationChannelGroup"), {});
                    }}}});
    // The second text is dropped. The id and the importance are stored under plain names, where
    // createChannel looks for them.
    Java::Define(KVODClass("KVODNotificationChannel"),
                 {{{Java::Class::Constructor, [](const std::string& id, const std::string&, std::int32_t importance) {
                        const auto channel = std::make_shared<Native::Form>(KVODClass("KVODNotificationChannel"),
                                                                            Native::Values{{"setGroup", ""},
                                                                                           {"setSound", ""},
                                                                                           {"setDescription", ""},
                                                                                           {"enableLights", false},
                                                                                           {"enableVibration", false}});
                        channel->Told.insert({{"id", id}, {"importance", importance}});
                        return channel;
                    }}}});
}

void Native::DefineNotifications(const std::shared_ptr<LocalNotifications>& phone) {
    DefineRecords();
    const auto setDelegate = [phone](const Java::Object& delegate) {
        // Clearing first leaves one delegate per event, so setting it again doesn't report a
        // notification twice. Other handlers of these two events would be removed as well. The
        // inner closure copies the delegate and the pointer to the method's name, as it runs after
        // this call has ended.
        const auto tell = [&](Event<KVODNotification>& event, const char* method) {
            event.Clear();
            event.Add(&phone->Life, [delegate, method](const KVODNotification& notification) {
                // The delegate gets the whole notification as JSON text inside a record, not as a
                // push form.
                Java::CallBack(
                    delegate, method,
                    {MakeFacts(KVODClass("KVODPushParameters"), {{"asJsonString", WriteJson(notification)}})});
            });
        };
        tell(phone->OnReceive, "receivedNotification");
        tell(phone->OnClick, "clickOnNotification");
    };
    const auto getSettings = [phone] {
        // The permission goes to the game as the bare number of its enumeration, so changing the
        // order of those values would change what the game reads.
        const auto status = static_cast<std::int32_t>(phone->Permission());
        return MakeFacts(
            KVODClass("KVODNotificationSettings"),
            {{"canRequestPermission", phone->CanBeAsked()},
             {"getAuthorizationStatus", MakeFacts(KVODClass("KVODAuthorizationStatus"), {{"getStatusId", status}})}});
    };
    const auto createChannel = [phone](const Java::Object&, const Java::Object& channel) {
        const auto& form = Open<Form>(channel);
        // An importance of 0 mutes the channel. With any other value, such as 3, nothing happens,
        // so creating a muted channel again doesn't restore its sound here.
        const bool isMuted = form.Get<std::int32_t>("importance") == 0;
        if (isMuted) phone->MuteChannel(form.Get<std::string>("id"));
    };
    // Removal turns the number into text, 42 into "42", because Remove takes the identifier as
    // text. The kinds of notifications arrive as numbers and are cast without a check, so they
    // must match the enumeration. The closures share ownership of the phone, which keeps it alive
    // for later calls.
    DefineSingle(KVODClass("KVODNotificationCenter"),
                 {{"setLocalDelegate", setDelegate},
                  // There are no notifications from a server.
                  {"setRemoteDelegate", [](const Java::Object&) {}},
                  {"addLocalPush", [phone](const Java::Object& push) { phone->Add(FromJava(Open<Form>(push))); }},
                  {"getAllLocalPushes", [phone] { return ListPending(*phone); }},
                  {"removeLocalPush", [phone](std::int32_t id) { phone->Remove(std::to_string(id)); }},
                  {"areNotificationsEnabled", [phone](const Java::Object&) { return phone->IsAllowed(); }},
                  {"getNotificationSettings", getSettings},
                  {"requestNotificationsPermissions", [phone] { phone->Ask(); }},
                  {"createNotificationChannel", createChannel},
                  // Groups only sort the settings page of a phone.
                  {"createNotificationChannelGroup", [](const Java::Object&, const Java::Object&) {}},
                  {"enableNotifications",
                   [phone](std::int32_t type) { phone->Enable(static_cast<KVODNotificationsType>(type)); }},
                  {"isNotificationsEnabled",
                   [phone](std::int32_t type) { return phone->IsEnabled(static_cast<KVODNotificationsType>(type)); }}});
    // Opening the settings page allows notifications.
    DefineSingle(KVODClass("KVODDevice"),
                 {{"openApplicationDetailsSettings", [phone](const Java::Object&) { phone->SetPermission(true); }}});
}
