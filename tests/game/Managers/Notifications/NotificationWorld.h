/*
 * Builds the managers that plan phone notifications on top of a chat world, and reads the
 * resulting plan back. A test sets up characters with LetWait, moves the clock with PassUntil and
 * calls Leave or TimesOf, which close the game as a player would and return what the phone then
 * holds. Notices is built on Config, and tests edit Config between construction and Leave to
 * change the plan.
 */
#pragma once

#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/Gifts/BoosterSettings.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/Notifications/NotificationManager.h"
#include "services/LocalNotifications.h"
#include "tests/game/Chat/ChatWorld.h"
#include "tests/game/Managers/Deck/TestDeck.h"

/// A game with everything that notifications need, like chats, on a Saturday at noon. The configuration is the packaged
/// one.
struct NotificationWorld : ChatWorld {
    /// Makes so many characters, of whom none is matched.
    explicit NotificationWorld(int people = 12, const EventsConfig& schedule = Nothing) {
        // The characters are listed before StartGame; their ids p0, p1 and so on are the ones that
        // LetWait forms from its number.
        Stories.clear();
        for (int i = 0; i < people; ++i)
            Stories.push_back({"p" + std::to_string(i)});
        StartGame();
        Game& game = Managers();
        Deck = std::make_unique<TestDeck>();
        game.HandOut<SwipesManager>(*Deck);
        game.Build<RewardController>(*Game::TimeManager());
        game.Build<BoosterManager>(BoosterSettings(), *Game::TimeManager()).InitOnStart(*Game::Storage());
        game.Build<EventManager>(*Game::Storage(), schedule);
        // A copy, so that a test can change it without touching the packaged balance.
        Config = *Game::GameBalance()->NotificationsConfig<NotificationManager>();
        Notices = &game.Build<NotificationManager>(Config, *Game::Storage());
    }

    /// The character is inactive and comes online in so many hours.
    static void LetWait(int number, double hours) {
        const std::string id = "p" + std::to_string(number);
        Who(id).CharNameShort = "Person" + std::to_string(number);
        Chats().AddNewChat(Who(id), ChatState::Inactive);
        Chats().SetCharacterOnlineTime(id, Now() + TimeSpan::Hours(hours));
    }
    static void PassUntil(int hour, int minute = 0) {
        const Date time = Now().Midnight() + TimeSpan::Minutes(60 * hour + minute);
        // A time that is already past today means tomorrow: at 12:00, 3:30 lies 8.5 hours back,
        // and adding 86400 seconds gives a step of 15.5 hours.
        Clock::Step((time - Now()).TotalSeconds() + (time < Now() ? 86400 : 0));
    }
    static LocalNotifications& Phone() { return Services::PhoneNotifications(); }
    /// The scheduled notifications: the type and the local time.
    std::vector<std::pair<std::string, Date>> Leave() {
        Services::Notifications().RequestNotificationsPermissions();
        // Clears the plan of an earlier call, which would otherwise mix with the new one.
        Services::Notifications().RemoveAllPendingNotifications();
        Notices->OnClose();
        std::vector<std::pair<std::string, Date>> plan;
        for (const KVODNotification& one : Phone().Pending())
            plan.emplace_back(one.DeveloperPayload.at("Type"), one.Trigger.FireDate.ToLocal());
        std::ranges::sort(plan, {}, &std::pair<std::string, Date>::second);
        return plan;
    }
    std::vector<std::string> TimesOf(std::string_view type) {
        std::vector<std::string> times;
        // Leave plans anew at each call; the texts keep its order of time and look like "15 14:00"
        // for day 15.
        for (const auto& [name, time] : Leave())
            if (name == type) times.push_back(fmt::format("{} {:02}:{:02}", time.Day(), time.Hour(), time.Minute()));
        return times;
    }

    static inline const EventsConfig Nothing;
    std::unique_ptr<TestDeck> Deck;
    NotificationManager::Config Config;
    NotificationManager* Notices = nullptr;
};
