/*
 * Tests achievements from counted chat actions to claimed rewards, with a manager built from the
 * test's own configuration. Offer describes the levels, Launch builds a manager over the game's
 * storage, Do sends actions, and State and Claim look at the result. Calling Launch again keeps
 * the storage, which is how the tests imitate a restart with changed levels. The last tests cover
 * the order on the page and the packaged texts and pictures.
 */
#include "game/AchievementsSystem/Achievements/AchievementKind.h"
#include "game/AchievementsSystem/AchievementsConfig.h"
#include "game/AchievementsSystem/AchievementsManager.h"
#include "game/AchievementsSystem/AchievementsManagerData.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "tests/game/Quests/ActivitiesTest.h"

using testing::ElementsAre;
using enum ChatActionType;

namespace {

const std::string Kisses = "SendBlowKissAchievement";

class AchievementsTest : public ActivitiesTest {
protected:
    /// The first level pays 10 gems, the second 20, and so on.
    void Offer(const std::string& id, const std::vector<float>& targets) {
        // Drops an earlier entry with the same id, so a test can offer an achievement again with
        // other targets.
        std::erase_if(Config.Achievements, [&](const AchievementConfig& one) { return one.Id == id; });
        auto& levels = Config.Achievements.emplace_back(AchievementConfig{id}).Levels;
        // The size is read before the new level is added, so it is 0 for the first level, which
        // gives 10 * 1 gems, and 1 for the second, which gives 10 * 2.
        for (const float target : targets)
            levels.push_back({{}, {CurrencyType::Gems, 10 * static_cast<int>(levels.size() + 1)}, target});
    }
    /// Can be called again, as after a restart.
    void Launch() {
        Manager = MakeOwn<AchievementsManager>(Config);
        Game::Instance()->HandOut(*Manager);
        Manager->Init(*Game::Storage());
    }
    void SetUp() override {
        ActivitiesTest::SetUp();
        // The game's own achievements would count into the same record.
        const_cast<std::vector<Own<Achievement>>&>(Game::AchievementsManager()->Achievements()).clear();
        Saved().achievementsData.clear();
    }
    // Returns the record inside the game's storage, so a test can prepare it before Launch reads
    // it.
    static AchievementsManagerData& Saved() { return *Game::Storage()->GetOrNew<AchievementsManagerData>(); }
    Achievement& Get(const std::string& id = Kisses) const { return *Ref(Manager->TryGetAchievementById(id)); }
    bool Claim(const std::string& id = Kisses) const { return AchievementsManager::ClaimReward(Get(id)); }
    /// "level: progress/target", with "+" when it can be claimed.
    std::string State() const {
        if (Get().IsTotallyCompleted()) return "all";
        // The "g" format drops needless zeros, so the float 5 is printed as "5".
        return fmt::format("{}: {:g}/{:g}{}", Get().Level(), Get().CurrentProgress(), Get().TargetCount(),
                           Get().IsReadyToClaim() ? "+" : "");
    }

    // Declared before Manager and so destroyed after it.
    AchievementsConfig Config;
    Own<AchievementsManager> Manager;
};

}  // namespace

TEST_F(AchievementsTest, EachLevelCountsFromItsClaimAndPaysOnce) {
    Offer(Kisses, {5, 10});
    Launch();
    const int before = Gems();
    // Two more than the target of 5: the shown progress stops at 5, and the claim doesn't carry
    // the surplus over to the next level, which starts at 0/10.
    Do(BlowKissSent, 7);
    EXPECT_EQ(State(), "0: 5/5+");
    EXPECT_EQ(Reminders.Added, 1);
    EXPECT_EQ(Reported("achievement_complete", "phase_number"), "0");
    EXPECT_TRUE(Claim());
    EXPECT_FALSE(Claim()) << "the next level isn't earned";
    EXPECT_EQ(State(), "1: 0/10");
    EXPECT_EQ(Reported("achievement_claimed", "new_phase_number"), "1");
    // Reads the saved state back to show that the gems and the new level were stored together by
    // the claim.
    Storage disk = Disk();
    EXPECT_EQ(disk.GetOrNew<PlayerData>()->Gems, before + 10);
    EXPECT_EQ(disk.GetOrNew<AchievementsManagerData>()->GetAchievementData(Kisses).currentLevelState->level, 1);

    Do(BlowKissSent, 10);
    EXPECT_TRUE(Claim());
    // Both levels are claimed by now, so these ten count for nothing. The total stays at 10 + 20 =
    // 30 gems.
    Do(BlowKissSent, 10);
    EXPECT_FALSE(Claim());
    EXPECT_EQ(Gems(), before + 30);
    EXPECT_EQ(Reported("achievement_claimed", "new_phase_number"), "Totally Completed");
    EXPECT_EQ(Ear->Count("achievement_complete"), 2);
}

TEST_F(AchievementsTest, FollowsAConfigurationThatChanges) {
    const auto relaunchWith = [this](const std::vector<float>& targets) {
        // Destroys the old manager before the configuration is changed, as a restart would.
        Manager = {};
        Offer(Kisses, targets);
        Launch();
        return State();
    };
    relaunchWith({8});
    Do(BlowKissSent, 7);
    // Seven kisses already exceed the lowered target, so the level is ready at launch, and no
    // reminder is added for it.
    EXPECT_EQ(relaunchWith({5}), "0: 5/5+");
    EXPECT_EQ(Reminders.Added, 0);
    // The record still holds all seven kisses, although the state before this showed only 5 of 5.
    EXPECT_EQ(relaunchWith({9}), "0: 7/9");
    Do(BlowKissSent, 2);
    Claim();
    EXPECT_EQ(relaunchWith({9, 3}), "1: 0/3") << "a level was gained";
    Do(BlowKissSent, 2);
    EXPECT_EQ(relaunchWith({9}), "all") << "and lost";
    // These are sent while the second level doesn't exist. When it returns it has the 2 kisses
    // from before, not 4.
    Do(BlowKissSent, 2);
    EXPECT_FALSE(Claim());
    EXPECT_EQ(relaunchWith({9, 3}), "1: 2/3") << "and is back";
}

TEST_F(AchievementsTest, MinutesAddUpToHours) {
    Offer("ChatForHoursAchievement", {1, 2, 5, 10});
    Launch();
    // Each number is the count of minutes needed since the last claim. The one-hour level is still
    // open after 60 minutes and completes with the 61st, while five and ten hours complete at
    // exactly 300 and 600.
    for (const int minutes : {61, 121, 300, 600}) {
        Do(ChatMinutePassed, minutes - 1);
        EXPECT_FALSE(Get("ChatForHoursAchievement").IsCompleted()) << minutes;
        Do(ChatMinutePassed);
        EXPECT_TRUE(Claim("ChatForHoursAchievement")) << minutes;
    }
}

TEST_F(AchievementsTest, CreatesOnlyWhatCanBeReachedAndKeepsWhatItHasOffered) {
    const std::string voices = "UnlockVoiceMessagesAchievement";
    // There is no voice message to unlock yet, so this one can't be reached. It becomes possible
    // further down, when a message is added.
    Offer(voices, {2});
    Offer("JuggleAchievement", {1});
    Offer("CollectAdCarouselRewardAchievement", {1});
    // Without levels there is nothing to reach.
    Offer("GoOnDatesAchievement", {});
    Offer(Kisses, {1});
    Offer("RevealPhotoAchievement", {1});
    // Neither a record without level data nor one with level -1 leads to an achievement, though
    // both are offered above.
    Saved().achievementsData = {{Kisses, std::nullopt}, {"RevealPhotoAchievement", AchievementLevelData{-1}}};
    Launch();
    EXPECT_TRUE(Manager->Achievements().empty());

    Game::ChatsManager()->AddNewNotBoughtAudioMessage(*Her, "last");
    Launch();
    // Buys the only voice message. Nothing is left to unlock, but the achievement was offered by
    // the launch before and must survive this one.
    Game::ChatsManager()->BuyAudioMessage(*Her, "last");
    Launch();
    EXPECT_TRUE(Manager->TryGetAchievementById(voices));
}

TEST_F(AchievementsTest, OnlyTheFirstStartOfAChatCounts) {
    const std::string id = "StartPremiumChatAchievement";
    Offer(id, {5});
    Launch();
    ChatsManager& chats = *Game::ChatsManager();
    chats.RegisterChatAction(PremiumChatStarted, Her->Id);
    chats.RegisterChatAction(PremiumChatStarted, "nobody");
    // Unmatching and matching again makes a new chat with the same character. Her second start
    // still doesn't count, and neither does the unknown id, so one of three actions remains.
    chats.Unmatch(*Her);
    chats.AddNewChat(*Her, ChatState::Online);
    chats.RegisterChatAction(PremiumChatStarted, Her->Id);
    EXPECT_EQ(Get(id).CurrentProgress(), 1);
}

TEST_F(AchievementsTest, AHotVoiceMessageAndTheEndOfAStoryAreCounted) {
    const std::string voice = "UnlockExtraHotVoiceMessagesAchievement", end = "CompleteCharactersToEndAchievement";
    Offer(voice, {5});
    Offer(end, {5});
    Saved().achievementsData = {{voice}};
    Launch();
    Game::ChatsManager()->SetGoldenTicketPurchased(*Her, 1, true);
    // The first chapter sends the voice message and waits for a choice. The third is marked as the
    // last, so playing through it ends the story.
    WriteChapter(1, "CMD # audio_message=marenv2\n* [ID on &Go on]\n- NPC: One.");
    WriteChapter(2, "NPC: Two.", "", 2);
    WriteChapter(3, "NPC: The end.\nCMD # statusOffline", R"(, "isLastChapter": true)", 3);
    Open();
    ASSERT_TRUE(
        Play("until \"Go on\"\npass 1\ndoubletap #ForFree\npass 1\ntap \"Go on\"\n"
             "wait ChatStoryCompletedScreen 20\npass 1\ndoubletap \"Collect all\""));
    EXPECT_EQ(Get(voice).CurrentProgress(), 1);
    EXPECT_EQ(Get(end).CurrentProgress(), 1);
}

TEST_F(AchievementsTest, ThePageListsReadyOnesThenTheFullestThenTheFinished) {
    Offer(Kisses, {1});
    Offer("SendFreeMessagesAchievement", {10});
    Offer("SendEmojiReactionsAchievement", {2});
    Offer("GoOnDatesAchievement", {1, 100});
    Launch();
    Do(BlowKissSent);
    Do(FreeMessageSent, 3);
    Do(EmojiReactionSent);
    Do(CutsceneCompleted);
    ActivitiesScreen& screen = OpenActivities();
    screen.OpenAchievements();
    // Claimed while the page is open, so the list must sort itself again. The dates are ready at
    // 1/1, reactions stand at 1/2, messages at 3/10, and the kisses are finished and go last.
    Claim();
    EXPECT_THAT(Listed(screen, "Cards"), ElementsAre("GoOnDatesAchievement", "SendEmojiReactionsAchievement",
                                                     "SendFreeMessagesAchievement", Kisses));
    EXPECT_TRUE(
        Play("pass 3\nsee \"1 complete\"\nsee \"Every star earned\"\ndoubletap #Claim\npass 3\n"
             "see \"Go on 100 dates\"\nunsee \"Claim\""));
    // After the claim the dates stand at 0/100, below 1/2 and 3/10 but still above the finished
    // kisses.
    EXPECT_EQ(Listed(screen, "Cards").at(2), "GoOnDatesAchievement");
}

TEST_F(AchievementsTest, EveryPackagedOneHasItsPictureAndWords) {
    const AchievementsSettings all = AchievementsSettings::Load();
    for (const AchievementConfig& config : Game::GameBalance()->AchievementsConfig()->Achievements) {
        const AchievementSettingsData* settings = all.GetSettingsForAchievement(config.Id);
        // Stops the test here, because the pointer is dereferenced below.
        ASSERT_TRUE(settings) << config.Id;
        EXPECT_TRUE(AchievementKind::Find(config.Id)) << config.Id;
        EXPECT_TRUE(Sprites::Find(settings->_icon));
        for (const AchievementLevelConfig& level : config.Levels)
            EXPECT_FALSE(Localize(settings->SelectLabelKey(level.TargetCount)).starts_with('[')) << config.Id;
    }
    const AchievementSettingsData words{"", "", "single", "multiple", "low", "high"};
    // The first pair fixes the element type, so the whole numbers after it become floats. Only 1
    // takes the single form; 3 and 12 take the low one, 25 the high one, and 10 and the negative
    // target the multiple one.
    for (const auto& [target, key] :
         {std::pair{1.f, "single"}, {3, "low"}, {12, "low"}, {25, "high"}, {10, "multiple"}, {-7, "multiple"}})
        EXPECT_EQ(words.SelectLabelKey(target), key);
}
