/*
 * Shared ground for the quest and achievement tests: it puts a counting reminder manager into the
 * game, sends chat actions, opens the activities screen and reads its lists. A derived fixture
 * calls this SetUp first and then builds its own manager.
 */
#pragma once

#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Screens/ActivitiesScreen.h"
#include "game/Screens/MainScreen.h"
#include "game/UIElements/Goals/GoalRow.h"
#include "tests/game/Chat/ChatScreenTest.h"

/// The whole game with one match, in which a test builds quests or achievements anew by a configuration of its own.
class ActivitiesTest : public ChatScreenTest {
protected:
    // Counts reminders for completed quests and achievements together and ignores those about
    // characters, so chat events don't disturb the count.
    struct Plates : ReminderManager {
        void AddCharacterOnlineReminder(const CharacterInfo&) override {}
        void AddChatInterruptedReminder(const CharacterInfo&) override {}
        void RemoveAllRemindersForCharacter(const std::string&) override {}
        void AddQuestCompletedReminder(const Quest&) override { ++Added; }
        void AddAchievementCompletedReminder(const Achievement&) override { ++Added; }
        int Added = 0;
    };

    void SetUp() override {
        Meet();
        Game::Instance()->HandOut<ReminderManager>(Reminders);
    }
    void TearDown() override {
        // Replaces the scene while the fixture's members still exist, since TearDown runs before
        // they are destroyed.
        Scene::LoadNow([] {});
    }

    static void Do(ChatActionType action, int times = 1) {
        for (int i = 0; i < times; ++i)
            Game::ChatsManager()->RegisterChatAction(action);
    }
    static int Gems() { return Game::Player()->Gems(); }
    ActivitiesScreen& OpenActivities() {
        ScreenManager& screens = *Game::ScreenManager();
        Game::Player()->FinishTutorial();
        screens.CreateScreenAndDestroyOthers<MainScreen>();
        Window.Pass(0.1);
        ActivitiesScreen& screen = *screens.CreateScreen<ActivitiesScreen>();
        screen.OpenQuests();
        Window.Pass(0.5);
        return screen;
    }
    /// The ids in the list, from the top.
    static std::vector<std::string> Listed(const ActivitiesScreen& screen, std::string_view list) {
        std::vector<std::string> ids;
        const Object& rows = *screen.GetObject().FindByName(list);
        // Hidden rows stay among the children, so they are skipped.
        for (std::size_t i = 0; i < rows.ChildCount(); ++i)
            if (rows.Child(i).IsActive()) ids.push_back(rows.Child(i).Name());
        return ids;
    }

    Plates Reminders;
    // Identifies the tests' subscriptions to events, so they can be removed together.
    Referable Listener;
};
