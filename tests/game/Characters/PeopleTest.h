/*
 * Brings the whole game to a known state for tests about characters, and gives them short ways to
 * people, gems, VIP and the top screen. SetUp() installs the analytics listener and then launches;
 * Launch() starts the game, trims the catalogue, sets the player up and opens the hub. Restart()
 * kills the game and launches it again, so people should be looked up anew afterwards. The
 * listener and the VIP switch belong to the fixture and keep their state across a restart.
 */
#pragma once

#include "engine/App/Journey.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Purchases/BenefitsManager.h"
#include "tests/game/Player/AnalyticsEar.h"
#include "tests/game/WholeGameTest.h"

/// The whole game with an empty hub, and a player who prefers everyone. Only six premium, epic and ultimate characters
/// exist, so that new ones in the content don't change the tests.
class PeopleTest : public WholeGameTest {
protected:
    struct ReadyEar : AnalyticsEar {
        Task<std::string> CheckDependencies() override { co_return "Available"; }
    };
    // Grants the VIP pass and no other benefit, and that only while IsOn is set.
    struct Vip : IBenefitsProvider {
        bool IsOn = false;
        bool IsProvidingBenefits(SubscriptionBenefits benefits) override {
            return IsOn && benefits == SubscriptionBenefits::VipPass;
        }
    };

    void SetUp() override {
        // Comes before Launch(), so that the game finds Ear in place when it starts.
        Services::Use<AnalyticsService>(Ear);
        Launch();
    }
    void TearDown() override {
        // Runs before the members are destroyed, so _vip and Ear still exist while the scene is
        // replaced.
        Scene::LoadNow([] {});
    }
    bool Start() {
        if (!WholeGameTest::Start()) return false;
        const std::set<std::string> known{"anton", "haru", "odile", "rafael", "ximena", "zola"};
        CharacterInfoDB& people = *Game::GameBalance()->Characters();
        // Loops over a copy, because RemoveCharacterImmediate() changes the catalogue's list.
        for (const CharacterInfo* person : std::vector(people.AllCharInfos()))
            if (person->IsSpecial() && !known.contains(person->Id)) people.RemoveCharacterImmediate(person->Id);
        return true;
    }
    void Launch() {
        ASSERT_TRUE(Start());
        Game::Player()->SetPreferredGender(Wanted);
        Game::BenefitsManager()->RegisterBenefitsProvider(_vip);
        Game::ScreenManager()->CreateScreenAndDestroyOthers("ActivitiesScreen");
        Window.Pass(0.1);
    }
    void Restart() {
        Kill();
        Launch();
    }

    static CharacterInfo& Person(std::string_view id) { return *ChatsManager::GetInfoById(id); }
    static CharacterInfo& Match(std::string_view id) {
        Game::ChatsManager()->AddNewChat(Person(id), ChatState::Online);
        return Person(id);
    }
    // Adds the difference, which may be negative: from 800 to 1 it adds -799.
    static void SetGems(int gems) { Game::Player()->AddGems(gems - Game::Player()->Gems(), ""); }
    void SetVip(bool isOn) {
        // The flag has to change before the event, since listeners may ask the provider for its
        // answer at once.
        _vip.IsOn = isOn;
        _vip.OnBenefitsChanged(SubscriptionBenefits::VipPass);
    }
    static std::string_view Top() { return Game::ScreenManager()->GetTopScreen()->GetClass().Name; }
    static Object& OnTop(std::string_view name) {
        if (Object* found = Game::ScreenManager()->GetTopScreen()->GetObject().FindByName(name)) return *found;
        // Throws instead of returning null, so a failing test names the object it looked for.
        throw Error("there is no " + std::string(name));
    }
    /// Steps of a journey, one a line.
    [[nodiscard]] bool Play(const std::string& steps) {
        // The temporary stream is closed at the end of this statement, so the steps are on the
        // disk before Journey reads them.
        std::ofstream(Folder / "steps") << steps;
        return Journey(Window, Folder / "steps", "").Run();
    }

    // Read at each launch. A derived fixture sets it in its constructor, which runs before
    // SetUp().
    Gender Wanted = Gender::Everyone;
    std::shared_ptr<ReadyEar> Ear = std::make_shared<ReadyEar>();

private:
    Vip _vip;
};
