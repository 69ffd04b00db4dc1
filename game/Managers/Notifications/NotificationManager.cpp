/*
 * Plans local notifications when the game pauses, clears them when it regains focus, and asks the
 * player for the permission. Build creates the manager, hooks it to the focus and pause events and
 * runs InitOnStart. On a pause NotificationScheduler supplies events with their times,
 * NotificationContent adds the wording, and the result goes to the notification center. Scheduling
 * can't wait for names, so LoadNames runs ahead of it and again after changes. The center reports
 * receipts and clicks through the delegate methods, which keep them in memory, while the state of
 * the permission question lives in storage.
 */
#include "game/Managers/Notifications/NotificationManager.h"

#include "engine/Core/Clock.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Extensions/DateExtensions.h"
#include "game/Extensions/RandomExtensions.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/Notifications/NotificationContent.h"
#include "game/Managers/Notifications/NotificationScheduler.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/PopUps/Notices/PushNotificationsPopup.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Guid.h"
#include "game/Utils/Tirvo.h"

#include <set>

static const ConfigRecord<NotificationManager::Config> record("notifications_config", "Settings/Notifications",
                                                              "Config");
// Written to the payload when a notification is scheduled and looked up by TypeOf when it comes
// back, so both sides must agree on it.
static constexpr const char* TypeKey = "Type";

NotificationManager::NotificationManager(const Config& config, IStorage& storage)
    : _config(config), _data(storage.GetOrNew<NotificationManagerData>()) {}

Task<> NotificationManager::Build(Game& game) {
    // The manager keeps only a reference to its config, so the empty fallback has to be static to
    // outlive this call.
    static const Config nothing;
    const Config* config = Game::GameBalance()->NotificationsConfig();
    auto& manager = game.Build<NotificationManager>(config ? *config : nothing, *Game::Storage());
    game.OnApplicationFocusChanged.Add(&manager, &NotificationManager::OnFocus);
    game.ApplicationWillPause.Add(&manager, &NotificationManager::OnClose);
    // During the start, the call in `InitOnStart` still waits and sees the change later.
    const auto loadNames = [&manager](const auto&...) {
        if (Game::LoadIfNeed().IsDone()) manager.LoadNames().Forget();
    };
    Game::GameBalance()->Characters()->OnCharactersListChanged.Add(&manager, loadNames);
    Game::EpicRetentionEventManager()->OnStateChanged.Add(&manager, loadNames);
    Game::EpicRetentionEventManager()->OnCharacterChanged.Add(&manager, loadNames);
    manager.InitOnStart();
    co_return;
}

void NotificationManager::InitOnStart() {
    OnFocus(true);
    KVODNotificationCenter& center = Services::Notifications();
    center.CreateNotificationChannelGroup({ChannelId, "Default"});
    // The Id has to be the one that PrepareNotification puts into AndroidOptions. Android doesn't
    // let a game raise the importance of a channel that already exists, so a higher level would
    // take a new Id.
    center.CreateNotificationChannel({.Id = ChannelId,
                                      .Group = ChannelId,
                                      .Name = "Default",
                                      .Description = "All notifications",
                                      .ShouldVibrate = true,
                                      .Importance = KVODNotificationChannel::Level::High});
    center.SetDelegate(this);
    LoadNames().Forget();
}

/// Loads the names in advance: scheduling can't wait for them, and on a bad connection the list of chats shows and
/// finds only people whose names are loaded. Those on the phone are enough, so the studio is asked only for missing
/// ones. That comes last, because an answer can take minutes, and one by one: a new phone has no names at all, and the
/// pictures of its first cards would wait behind them.
Task<> NotificationManager::LoadNames() {
    co_await Game::LoadIfNeed();
    std::vector<Ref<CharacterInfo>> people;
    for (CharacterInfo* character : Game::ChatsManager()->GetAllChats())
        people.emplace_back(character);
    for (const auto& [character, match] : Game::SwipesManager()->GetPendingMatches())
        people.emplace_back(character);
    if (const auto event = Game::EpicRetentionEventManager()) people.emplace_back(event->GetCharacter());
    std::vector<Ref<CharacterInfo>> missing;
    for (const Ref<CharacterInfo>& character : people)
        if (character && !co_await character->LoadLocalization(true)) missing.push_back(character);
    for (const Ref<CharacterInfo>& character : missing)
        if (character) co_await character->LoadLocalization();
}

void NotificationManager::OnFocus(bool focus) {
    if (!focus) return;
    KVODNotificationCenter& center = Services::Notifications();
    if (center.IsNotificationsEnabled()) {
        if (!center.IsKVODNotificationsEnabled(KVODNotificationsType::All))
            center.EnableKVODNotifications(KVODNotificationsType::All);
        // Taking the source out reports a permission once. While notifications are still disabled
        // it stays in the data, so the report can follow on a later return to the game.
        if (const auto source = std::exchange(_data->notificationEnablingSource, {}))
            Game::AnalyticsController()->SendEvent("push_allowed", "type", *source);
    }
    // Done even without the permission. ScheduleAllNotifications adds to the pending ones without
    // removing any, so this clearing keeps a second pause from planning the same things twice.
    center.RemoveAllDeliveredNotifications();
    center.RemoveAllPendingNotifications();
}

// --- Planning --------------------------------------------------------------------------------------------------------

std::optional<KVODNotification> NotificationManager::PrepareNotification(Date fireTime) {
    // The scheduler may hand over times that have passed, such as six hours before the end of a
    // booster that has only three left. They are sorted out here.
    if (Game::TimeManager()->Now() > fireTime) return {};
    KVODNotification notification = KVODNotification::Create(static_cast<int>(std::hash<std::string>{}(NewGuid())));
    // The phone goes by its own clock, which may be wrong.
    const TimeSpan wait = fireTime.ToUtc() - Game::TimeManager()->UtcNow();
    // Example: a notification is due at 13:00, the game's clock says 12:00 and the phone's says
    // 11:50. The wait is one hour, so the trigger is 12:50 on the phone, which is the right
    // moment.
    notification.Trigger = KVODNotificationTrigger::TriggerWithDate(Clock::UtcNow() + wait);
    notification.AndroidOptions.ChannelId = ChannelId;
    return notification;
}

void NotificationManager::ScheduleAllNotifications() {
    if (_hasStopped) return;
    NotificationScheduler scheduler(*this);
    scheduler.ScheduleNotifications();
    const NotificationContent content(*this);
    std::set<std::pair<std::int64_t, std::string>> titlesByMinute;
    // The fireTime of the pair is the one to use. For an event planned in a window, its own
    // FireTime is only the earliest moment.
    for (const auto& [event, fireTime] : scheduler.GetScheduledNotifications()) {
        auto texts = content.TryGetNotificationContent(event);
        if (!texts) {
            Tirvo::LogError(fmt::format("Cancel notification!: Type: {}; Title: ; Text: ; Time: {}", event.Type,
                                        fireTime.ToText()));
            continue;
        }
        // A second notification with the same title in the same minute is dropped: 14:05:10 and
        // 14:05:50 collide, 14:05:50 and 14:06:10 don't. The set needs its own copy of the title,
        // because the text is moved away below.
        if (!titlesByMinute.emplace(TotalMinutes(fireTime), texts->Title).second) continue;
        std::optional<KVODNotification> notification = PrepareNotification(fireTime);
        if (!notification) continue;
        notification->Title = std::move(texts->Title);
        notification->Body = std::move(texts->Body);
        notification->DeveloperPayload = {{TypeKey, event.Type}};
        Services::Notifications().Add(std::move(*notification));
    }
}

// Goes around the scheduler, so priorities, windows and night hours don't apply. Returning to the
// game within the ten seconds removes the notification, through OnFocus.
void NotificationManager::ScheduleDebugNotification(const std::string& type) {
    NotificationEventData event{type, Game::TimeManager()->Now() + TimeSpan::Seconds(10)};
    std::vector<CharacterInfo*> playable = Game::GameBalance()->Characters()->AllCharInfos();
    std::erase_if(playable, [](const CharacterInfo* character) { return !character->IsPlayable(); });
    event.RelatedChar = GetRandomElement(playable);
    const auto texts = NotificationContent(*this).TryGetNotificationContent(event);
    std::optional<KVODNotification> notification = PrepareNotification(event.FireTime);
    if (!texts || !notification) return;
    notification->Title = texts->Title;
    notification->Body = texts->Body;
    notification->DeveloperPayload = {{TypeKey, type}};
    Services::Notifications().Add(std::move(*notification));
}

// The first entry wins when a type is configured twice. The pointer leads into _config and is
// valid only as long as that is.
const NotificationManager::NotificationConfig* NotificationManager::TryGetConfig(std::string_view type) const {
    const auto found = std::ranges::find(_config.Notifications, type, &NotificationConfig::Type);
    return found == _config.Notifications.end() ? nullptr : &*found;
}

// --- The permission --------------------------------------------------------------------------------------------------

bool NotificationManager::IsQuestionDue(PushPopupSource source) const {
    const KVODAuthorization status = Services::Notifications().GetUserSettings().Authorization;
    if (status != KVODAuthorization::NotDetermined && status != KVODAuthorization::Denied) return false;
    const std::optional<Date>& last = _data->pushNotificationsPopupLastViewedDate;
    // The start asks only if the popup was never shown for any source, so a special occasion that
    // came earlier uses up this chance.
    if (source == PushPopupSource::GameStart) return !last;
    const int asked = _data->specialPushNotificationsPopupViewedCount;
    constexpr TimeSpan pause = TimeSpan::Days(7);
    // A special occasion asks at once the first time, again after seven days, and not a third
    // time. The days are counted between UTC midnights: shown on the 1st at 23:00, the popup is
    // due again from 00:00 on the 8th, a little over six days later.
    return asked == 0 || (asked == 1 && last && Game::TimeManager()->UtcNow().Midnight() - last->Midnight() >= pause);
}

Task<> NotificationManager::ShowPushNotificationsPopupIfNeed(PushPopupSource source) {
    if (!IsQuestionDue(source)) co_return;
    auto* popup = Game::ScreenManager()->CreateScreen<PushNotificationsPopup>();
    if (!popup) co_return;
    popup->Show(Services::Notifications().GetUserSettings().Authorization, source);
    // Counted before the wait, so a player who closes the game without answering has been asked
    // too.
    if (source != PushPopupSource::GameStart) ++_data->specialPushNotificationsPopupViewedCount;
    _data->pushNotificationsPopupLastViewedDate = Game::TimeManager()->UtcNow();
    co_await popup->ClosedAsync();
}

void NotificationManager::SetNotificationEnablingSource(NotificationEnablingSource source) {
    // A name's position is the enum's value, so a new source needs its name at the same place.
    // PushPopupSource numbers its GameStart 0, one lower than here, so its values can't be cast to
    // this enum.
    static constexpr const char* names[] = {NotDeterminedEnablingSource, "game_start", "reward", "blow_kiss",
                                            "character_offline"};
    const auto index = static_cast<std::size_t>(source);
    const bool isKnown = index >= 1 && index < std::size(names);
    if (!isKnown)
        Tirvo::LogError("Unable to determine notification enabling source! Set as not determined.", LogChannel);
    _data->notificationEnablingSource = names[isKnown ? index : 0];
}

// --- Received and clicked notifications ------------------------------------------------------------------------------

static std::string TypeOf(const KVODNotification& notification) {
    const auto type = notification.DeveloperPayload.find(TypeKey);
    return type == notification.DeveloperPayload.end() ? "Unknown" : type->second;
}

void NotificationManager::OnNotificationReceive(KVODNotification notification) {
    const std::string type = TypeOf(notification);
    _receivedNotifications.push_back({type});
    Game::AnalyticsController()->SendEvent("push_recieved", "type", type);
}

void NotificationManager::OnNotificationClick(KVODNotification notification) {
    const std::string type = TypeOf(notification);
    _clickedNotifications.push_back({type});
    Game::AnalyticsController()->SendEvent("push_clicked", "type", type);
}

// Takes the list by value and erases from that copy, so the manager's own list stays complete and
// the same question can be asked again. The order of arrival is kept.
static std::vector<NotificationManager::ReceivedNotificationData> Filter(
    std::vector<NotificationManager::ReceivedNotificationData> notifications, std::string_view type) {
    std::erase_if(notifications, [type](const auto& one) { return one.Type != type; });
    return notifications;
}

std::vector<NotificationManager::ReceivedNotificationData> NotificationManager::GetClickedNotifications(
    std::string_view type) const {
    return Filter(_clickedNotifications, type);
}

std::vector<NotificationManager::ReceivedNotificationData> NotificationManager::GetReceivedNotifications(
    std::string_view type) const {
    return Filter(_receivedNotifications, type);
}
