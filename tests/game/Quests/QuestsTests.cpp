/*
 * Tests daily quests: which ones are chosen for a day, how they count and complete, what they pay
 * and how the tab shows them. Ask fills the configuration, Launch saves the storage and builds a
 * manager that reads it again, and Do sends the actions. The manager's time comes from a clock
 * that the tests set by hand, so PassHours can cross midnight at once. Day sums up the chosen
 * quests in one line each, which most checks compare.
 */
#include "game/Ads/AdManager.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Quests/DailyQuests/QuestKind.h"
#include "game/Quests/QuestManagerData.h"
#include "game/Quests/QuestsConfig.h"
#include "game/Quests/QuestsManager.h"
#include "game/Tabs/CharactersTab/CharactersTab.h"
#include "game/Utils/Tirvo.h"
#include "tests/game/Quests/ActivitiesTest.h"

using testing::ElementsAre;
using testing::HasSubstr;
using enum ChatActionType;

namespace {

// Days count from Sunday as 0.
constexpr int Monday = 1;
constexpr int Tuesday = 2;

/// Starts at noon on a Monday, before any quests are chosen.
class QuestsTest : public ActivitiesTest {
protected:
    void SetUp() override {
        ActivitiesTest::SetUp();
        Game::Player()->SetPreferredGender(Gender::Female);
        // The date is given in local time, because the tests count on local midnight being twelve
        // hours away, and is then stored as UTC.
        Time.Time = Date::Of(2026, 2, 16, 12, 0, 0, 0, DateKind::Local).ToUtc();
        *Game::Storage()->GetOrNew<QuestManagerData>() = {};
    }
    // Replaces an entry with the same id and puts the new one at the end. By default the quest is
    // open on both days the tests use most, and it pays 10 gems.
    void Ask(const std::string& id, int target, std::vector<int> days = {Monday, Tuesday}) {
        std::erase_if(Config.quests, [&](const QuestConfig& quest) { return quest.id == id; });
        Config.quests.push_back({id,
                                 "goal_kisses_1",
                                 "goal_likes_2",
                                 "goal_dates_5",
                                 {{std::move(days), target, {CurrencyType::Gems, 10}}}});
    }
    /// Can be called again, as after a restart.
    void Launch() {
        // Writes out what the last manager left, so the new one starts from the saved progress.
        Game::Storage()->Save();
        Quests = &Game::Instance()->Build<QuestsManager>(Config, Time);
        // Subscribed before Init, so a completion announced while the saved quests are being read
        // would be counted too.
        Quests->OnDailyCompleted.Add(&Listener, [this] { ++Completions; });
        Quests->Init(*Game::Storage());
        Game::Instance()->CallEverySecond(SlowUpdateStep::Quests, *Quests, &QuestsManager::Update);
    }
    void PassHours(double hours) {
        // Only this clock moves. Update is called directly instead of waiting for the game's own
        // call every second.
        Time.Time = Time.Time + TimeSpan::Hours(hours);
        Quests->Update();
    }
    /// "SendEmoji 1/2", with "+" behind a completed one and "$" behind a claimed one.
    std::vector<std::string> Day() const {
        std::vector<std::string> day;
        // The claim is tested first, because a claimed quest is completed as well and would
        // otherwise show "+".
        for (const Own<Quest>& quest : Quests->RegularQuests())
            day.push_back(fmt::format("{} {}/{}{}", quest->Id(), quest->Counter(), quest->TargetCount(),
                                      quest->IsClaimed()     ? "$"
                                      : quest->IsCompleted() ? "+"
                                                             : ""));
        return day;
    }

    HandClock Time;
    QuestsConfig Config;
    // Not owned here: the game builds the manager, and each Launch points this at the newest one.
    QuestsManager* Quests = nullptr;
    int Completions = 0;
};

}  // namespace

TEST_F(QuestsTest, CountsUpToItsTargetAndCompletesOnce) {
    Ask("SendMessage", 3);
    Ask("UsePremiumOption", 3);
    Ask("SendEmoji", 1);
    Launch();
    Do(EmojiReactionSent);
    EXPECT_EQ(Reminders.Added, 0) << "not before the hub has been seen";
    Quests->SetCanShowNotifications(true);
    // A premium message counts for two quests. With the four free ones "SendMessage" gets five
    // actions and stops at its target of 3.
    Do(PremiumMessageSent);
    Do(FreeMessageSent, 4);
    EXPECT_THAT(Day(), ElementsAre("SendMessage 3/3+", "UsePremiumOption 1/3", "SendEmoji 1/1+"));
    EXPECT_EQ(Completions, 2);
    // Two quests are completed, but "SendEmoji" was done before notifications were allowed, so
    // only "SendMessage" adds a reminder.
    EXPECT_EQ(Reminders.Added, 1);
    EXPECT_EQ(Ear->Count("dailyquest_complete"), 2);
    EXPECT_EQ(Reported("dailyquest_complete", "questname"), "SendMessage");
}

TEST_F(QuestsTest, QuestsOfTheDeckCountOnlyTheirOwnCards) {
    for (const char* id : {"LikeProfiles", "GetMatch", "GetPremiumMatch", "OpenBlindDate"})
        Ask(id, 9);
    Launch();
    SwipesManager& deck = *Game::SwipesManager();
    // A swipe with false isn't a like, so only the next one counts for "LikeProfiles".
    deck.OnAnyCharacterSwiped(false);
    deck.OnAnyCharacterSwiped(true);
    deck.OnAnyCharacterMatched(*Her);
    // The same character matches once as an ordinary one and once as a premium one. Both count for
    // "GetMatch", only the second for "GetPremiumMatch".
    Her->CharacterType = CharacterType::Premium;
    deck.OnAnyCharacterMatched(*Her);
    EXPECT_THAT(Day(), ElementsAre("LikeProfiles 1/9", "GetMatch 2/9", "GetPremiumMatch 1/9", "OpenBlindDate 0/9"));
}

TEST_F(QuestsTest, ChoosesOnlyQuestsThatCanBeDoneToday) {
    // Each quest but "SendMessage" has a reason to be left out: this one belongs to another day,
    // the next has a target of 0, and "UnlockPhoto" has no photo to open yet.
    Ask("SendEmoji", 1, {Tuesday});
    Ask("SendBlowKiss", 0);
    Ask("Juggle", 1);
    Ask("UnlockPhoto", 1);
    Ask("SendMessage", 1);
    // A second entry with the same id must not appear twice in the day.
    Config.quests.push_back(Config.quests.back());
    Launch();
    EXPECT_THAT(Day(), ElementsAre("SendMessage 0/1"));

    Game::ChatsManager()->AddNewBlurredPhoto(*Her, "last");
    Launch();
    EXPECT_THAT(Day(), ElementsAre("SendMessage 0/1", "UnlockPhoto 0/1")) << "it is added as soon as it can be done";

    // After this no photo is left to unlock, yet the quest was already chosen today and has to
    // stay.
    Game::ChatsManager()->OpenBlurredPhoto(*Her, "last");
    Do(PhotoRevealed);
    Launch();
    EXPECT_THAT(Day(), ElementsAre("SendMessage 0/1", "UnlockPhoto 1/1+")) << "the last photo has completed it";
}

TEST_F(QuestsTest, AMatchIsAskedWhileAnyoneOfThePreferredGenderCanBeMatched) {
    for (const char* id : {"CompleteCutscene", "GetMatch", "OpenBlindDate"})
        Ask(id, 1);
    Launch();
    EXPECT_THAT(Day(), ElementsAre("CompleteCutscene 0/1", "GetMatch 0/1", "OpenBlindDate 0/1"))
        << "neither depends on the cards of the day";

    // The preferred gender is female, so from here on nobody can be matched.
    for (CharacterInfo* who : Game::GameBalance()->Characters()->AllCharInfos())
        who->SexTag = "male";
    // Noon on Tuesday: the new day makes the manager choose again, and only the quest that needs
    // no match remains.
    PassHours(24);
    EXPECT_THAT(Day(), ElementsAre("CompleteCutscene 0/1"));
}

TEST_F(QuestsTest, FollowsTargetsThatChanged) {
    Ask("SendEmoji", 2);
    Ask("SendMessage", 5);
    Launch();
    Do(EmojiReactionSent, 2);
    Do(FreeMessageSent, 3);
    // Raising the target doesn't reopen a completed quest, which stays at 2/2. Lowering the other
    // to 2 completes it with the 3 messages already sent, and its target is then shown as 3.
    Ask("SendEmoji", 7);
    Ask("SendMessage", 2);
    Launch();
    EXPECT_THAT(Day(), ElementsAre("SendEmoji 2/2+", "SendMessage 3/3+"));
    // Only the completion by action is announced and reported, not the one found at launch.
    EXPECT_EQ(Completions, 1);
    EXPECT_EQ(Ear->Count("dailyquest_complete"), 1);
}

TEST_F(QuestsTest, PaysOnceAndSavesTheClaimWithItsReward) {
    Ask("SendEmoji", 1);
    Ask("SendMessage", 1);
    Launch();
    const int before = Gems();
    Do(EmojiReactionSent);
    EXPECT_FALSE(Quests->ClaimQuestReward("SendMessage"));
    // The final reward needs all the day's quests, and "SendMessage" isn't done.
    EXPECT_FALSE(Quests->ClaimFinalReward());
    EXPECT_TRUE(Quests->ClaimQuestReward("SendEmoji"));
    EXPECT_FALSE(Quests->ClaimQuestReward("SendEmoji"));
    // Reads the storage back: the payment and the claim must both be saved, or a restart could pay
    // twice or lose the gems.
    Storage disk = Disk();
    EXPECT_EQ(disk.GetOrNew<PlayerData>()->Gems, before + 10);
    EXPECT_TRUE(disk.GetOrNew<QuestManagerData>()->questsData.at(0).isClaimed);

    Do(FreeMessageSent);
    Ask("SendBlowKiss", 1);
    Launch();
    // It is enough that the quests are completed: "SendMessage" still has its own reward waiting.
    EXPECT_TRUE(Quests->ClaimFinalReward()) << "a new quest doesn't take it back";
    Launch();
    EXPECT_FALSE(Quests->ClaimFinalReward());
    // 10 gems for "SendEmoji" and 60 for the final reward.
    EXPECT_EQ(Gems(), before + 70);
    EXPECT_THAT(Day(), ElementsAre("SendEmoji 1/1$", "SendMessage 1/1+")) << "nor does it join afterwards";
}

TEST_F(QuestsTest, MidnightChoosesNewQuestsAndAClockSetBackDoesNot) {
    Ask("SendEmoji", 2);
    Ask("SendMessage", 1, {Monday});
    Ask("SendBlowKiss", 1, {Tuesday});
    // Applies on Tuesday only, so the amount of 100 below shows that the final reward changes with
    // the day too.
    Config.finalRewards = {{{CurrencyType::Gems, 100}, {Tuesday}}};
    Launch();
    Do(EmojiReactionSent);
    Do(FreeMessageSent);
    // Starts at a count that can't occur, so the 0 below proves that the event was raised.
    int badge = -1;
    Quests->OnNumOfCompletedQuestsChanged.Add(&Listener,
                                              [&] { badge = Game::QuestsManager()->GetQuestsCount().completed; });
    // From noon this leads to 23:59:24, and the next step of 72 seconds to 00:00:36 on Tuesday.
    PassHours(11.99);
    EXPECT_THAT(Day(), ElementsAre("SendEmoji 1/2", "SendMessage 1/1+"));
    PassHours(0.02);
    EXPECT_THAT(Day(), ElementsAre("SendEmoji 0/2", "SendBlowKiss 0/1"));
    EXPECT_EQ(Quests->FinalRewardData().reward.amount, 100);
    EXPECT_EQ(badge, 0);

    Do(BlowKissSent);
    Quests->ClaimQuestReward("SendBlowKiss");
    // Goes back to Monday evening and then returns to Tuesday. Both times Tuesday's quests stay,
    // with the claim, so the reward can't be earned again.
    for (const double hours : {-3., 3.}) {
        PassHours(hours);
        Launch();
        EXPECT_THAT(Day(), ElementsAre("SendEmoji 0/2", "SendBlowKiss 1/1$")) << hours;
    }

    // Closed on one day and opened on another. A day far ahead doesn't block later ones.
    for (const double days : {6., -7. * 52}) {
        // In the second round "SendMessage" is among the day's quests and gets completed here, so
        // 0/1 afterwards shows that it was chosen anew.
        Do(FreeMessageSent);
        // The first jump leads from Tuesday to the next Monday, the second 52 whole weeks back, to
        // a Monday again. So both expect Monday's quests.
        Time.Time = Time.Time + TimeSpan::Days(days) + TimeSpan::Hours(2);
        Launch();
        EXPECT_THAT(Day(), ElementsAre("SendEmoji 0/2", "SendMessage 0/1")) << days;
    }
}

TEST_F(QuestsTest, TheTitleFitsTheNumber) {
    // Ask gives the three forms unrelated texts, so the title shows which key was used: kisses for
    // 1, likes for 3 and 13, dates for 11.
    for (const auto& [target, title] :
         {std::pair{1, "Blow a kiss"}, {3, "Like 3 people"}, {13, "Like 13 people"}, {11, "Go on 11 dates"}}) {
        Ask("SendEmoji", target);
        Launch();
        EXPECT_EQ(Quests->GetQuestLocalizedTitle("SendEmoji"), title);
    }
}

TEST_F(QuestsTest, RejectsAnInvalidConfiguration) {
    const std::pair<void (*)(QuestsConfig&), const char*> cases[] = {
        {[](QuestsConfig& config) { config.defaultFinalReward.amount = 0; }, "Default final reward"},
        {[](QuestsConfig& config) { config.quests[0].id = " "; }, "[0] index has incorrect id"},
        {[](QuestsConfig& config) { config.quests[0].questConditions.clear(); }, "dayOfWeekRewards"},
        {[](QuestsConfig& config) { config.quests[0].questConditions[0].reward.amount = -1; }, "reward amount"}};
    // The cases change the first quest, so there has to be one.
    Ask("SendEmoji", 1);
    std::string logged;
    Tirvo::logMessageReceived.Add(&Listener, [&](const std::string& text, const std::string&) { logged = text; });
    for (const auto& [spoil, message] : cases) {
        // A fresh copy for each case, so that one fault can't hide the next.
        QuestsConfig config = Config;
        spoil(config);
        EXPECT_FALSE(config.IsValid());
        EXPECT_THAT(logged, HasSubstr(message));
    }
    // The callback refers to a local string and must not outlive it.
    Tirvo::logMessageReceived.RemoveAllOf(&Listener);
}

TEST_F(QuestsTest, ThePackagedWeekHasFiveADayWithPicturesAndWords) {
    // Copies the game's own configuration over the empty one, so Launch works with the real
    // quests.
    Config = *Game::GameBalance()->GetConfig<QuestsConfig>(QuestsConfig::Key);
    Launch();
    EXPECT_TRUE(Config.IsValid());
    for (int day = 0; day < 7; ++day) {
        const auto count = std::ranges::count_if(Config.quests, [&](const QuestConfig& quest) {
            const QuestKind* kind = QuestKind::Find(quest.id);
            EXPECT_TRUE(kind) << quest.id;
            // Only quests with a known kind that has an action count towards the day's number.
            return quest.GetQuestCondition(day) && kind && kind->Action;
        });
        EXPECT_THAT(count, testing::AnyOf(5, 6)) << "quests on day " << day << ", where 0 is Sunday";
    }
    for (const char* id : {"MakeAnyPurchase", "GetPremiumMatch", "OpenBlindDate"})
        EXPECT_FALSE(Quests->TryGetQuestConfigById(id)) << "a day's gift would take money, or rare luck";
    for (const QuestConfig& quest : Config.quests) {
        // Stops at a quest without settings, which are dereferenced in the next line.
        ASSERT_TRUE(Quests->GetQuestSettingsById(quest.id));
        EXPECT_TRUE(Sprites::Find(Quests->GetQuestSettingsById(quest.id)->Icon));
        for (const std::string& key : {quest.singleTitleLocalizationKey, quest.multipleLowTitleLocalizationKey,
                                       quest.multipleTitleLocalizationKey})
            EXPECT_FALSE(Localize(key).starts_with('[')) << key;
    }
}

TEST_F(QuestsTest, TheTabFollowsClaimsFromElsewhereAndMidnight) {
    Ask("SendEmoji", 1);
    Ask("SendMessage", 1, {Monday});
    Ask("SendBlowKiss", 1);
    Ask("UsePremiumOption", 1);
    Launch();
    Do(EmojiReactionSent);
    Do(BlowKissSent);
    const ActivitiesScreen& screen = OpenActivities();
    // The two completed quests stand above the open ones, ready to be claimed.
    EXPECT_THAT(Listed(screen, "QuestRows"),
                ElementsAre("SendBlowKiss", "SendEmoji", "SendMessage", "UsePremiumOption"));

    const int before = Gems();
    // Claimed through the manager and not by a tap. The open tab must notice it and move the row
    // to the end.
    Quests->ClaimQuestReward("SendBlowKiss");
    EXPECT_THAT(Listed(screen, "QuestRows"),
                ElementsAre("SendEmoji", "SendMessage", "UsePremiumOption", "SendBlowKiss"));
    EXPECT_TRUE(Play("pass 3\ndoubletap #Claim\npass 3\nunsee \"Claim\""));
    EXPECT_EQ(Gems(), before + 20);
    EXPECT_EQ(Reported("dailyquest_reward_claim", "questname"), "SendEmoji");

    // One o'clock on Tuesday: "SendMessage" belongs to Monday and leaves the list, and the others
    // start again in the order of the configuration.
    PassHours(13);
    EXPECT_THAT(Listed(screen, "QuestRows"), ElementsAre("SendEmoji", "SendBlowKiss", "UsePremiumOption"));
    Do(EmojiReactionSent);
    EXPECT_TRUE(Play("tap #Claim")) << "the row that was claimed yesterday";
    EXPECT_EQ(Gems(), before + 30);
}

TEST_F(QuestsTest, ATapLeadsToWhereTheQuestCanBeDone) {
    Ask("SendEmoji", 1);
    Ask("MakeAnyPurchase", 1);
    Ask("GetPremiumMatch", 1);
    Ask("GetMatch", 1);
    Launch();
    Do(EmojiReactionSent);
    // A claimed quest has nowhere to lead. The script taps it first, and the activities must still
    // be there for the next tap.
    Quests->ClaimQuestReward("SendEmoji");
    OpenActivities();
    EXPECT_TRUE(Play("pass 3\ntap #SendEmoji\npass 1\ntap #MakeAnyPurchase\nwait StoreScreen"));
    // The store opens on top and keeps the activities below it, unlike the quests that lead to the
    // main screen.
    EXPECT_TRUE(Game::ScreenManager()->HasScreen<ActivitiesScreen>());
    Game::ScreenManager()->CloseScreenIfExists<StoreScreen>();

    const auto page = [] {
        const auto* hub = Game::ScreenManager()->FindScreen<MainScreen>();
        // The cast to a reference throws if another tab than the characters is open, which fails
        // the test.
        return dynamic_cast<CharactersTab&>(*hub->CurrentTab()).SelectedTabId();
    };
    EXPECT_TRUE(Play("tap #GetPremiumMatch\nwait MainScreen"));
    EXPECT_EQ(page(), CharactersTabId::Premium);
    // The last tap left the activities, so the script opens them again from the main screen.
    EXPECT_TRUE(Play("tap \"Activities\"\ntap \"Quests\"\ntap #GetMatch\nwait MainScreen"));
    EXPECT_EQ(page(), CharactersTabId::Swipes);
}

TEST_F(QuestsTest, LeavingTheTabAsksForOneAdvertAndTheEndOfTheGameForNone) {
    Launch();
    // Static because a method of a local class can't use the ordinary local variables around it.
    // For the same reason it is set to 0 below, as its value would outlast a repeated run.
    static int asked;
    struct CountedAds : AdManager {
        void ShowInterstitial(std::string_view, Callback, bool, bool) override { ++asked; }
    };
    Game::Instance()->HandOut<AdManager>(Game::Instance()->Build<CountedAds>());
    asked = 0;
    ActivitiesScreen& screen = OpenActivities();
    EXPECT_TRUE(Play("see \"0/0\"\nsee \"Open the gift\"\ntap \"Achievements\"\npass 1"));
    EXPECT_EQ(asked, 1);
    // Goes back to the quests, so that the scene ends with their tab open. Being destroyed must
    // not ask for an advert as leaving does.
    screen.OpenQuests();
    Scene::LoadNow([] {});
    EXPECT_EQ(asked, 1);
}
