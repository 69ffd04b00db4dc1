/*
 * Tests the plates that remind the player of chats, quests, passes and VIP: when one may appear,
 * what drops it, how long it stays and where a tap leads. The fixture brings up the hub and
 * finishes the greetings first, because reminders wait for them. A test then adds reminders, lets
 * frames pass, and reads the plate's texts or the events counted by Ear. Skip moves the game's
 * clock without running frames, and Window.Pass runs frames; several tests depend on the
 * difference.
 */
#include "engine/Core/RecordJson.h"
#include "engine/Ui/Label.h"
#include "game/DataClasses/Reminders/RemindersConfig.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/DatingPass/DatingPassManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Managers/MiniGames/WheelOfFortuneManager.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Managers/Reminders/SubscriptionReminderManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/Managers/TimeManager.h"
#include "game/PopUps/Gifts/DailyBonusPopup.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/Quests/QuestManagerData.h"
#include "game/Quests/QuestsConfig.h"
#include "game/Quests/QuestsManager.h"
#include "game/Screens/ActivitiesScreen.h"
#include "game/Screens/MainScreen.h"
#include "game/Screens/MiniGames/LuckyChanceScreen.h"
#include "game/Screens/WheelOfFortune/WheelOfFortuneScreen.h"
#include "game/UIElements/Reminders/ReminderRoot.h"
#include "tests/game/Cutscene/DateTest.h"

namespace {

/// The hub of the whole game, with one match who is online. The greetings are over, unless a test starts them again.
class RemindersTest : public DateTest {
protected:
    void SetUp() override {
        Meet();
        Game::Player()->FinishTutorial();
        Game::ScreenManager()->CreateScreenAndDestroyOthers<MainScreen>();
        // The queue has no greetings in it, so showing it is over at once, and the reminders are
        // free to come.
        BeginGreetings().StartShowingQueue().Forget();
        Window.Pass(0.5);
    }
    void TearDown() override {
        Scene::LoadNow([] {});
        AppPlayerPrefs::DeleteAll();
    }
    // Builds a new queue that has not been shown yet. Reminders are held back from here until
    // StartShowingQueue is called on it.
    static StartScreensQueueManager& BeginGreetings() {
        return Game::Instance()->Build<StartScreensQueueManager>(*Game::WaitForLaunchManager(),
                                                                 std::span<const Greeting>(), 0);
    }
    static ReminderManager& Reminders() { return *Game::ReminderManager(); }
    static ScreenManager& Screens() { return *Game::ScreenManager(); }
    // Adds to the present offset, so several skips add up. A negative time sets the clock back.
    static void Skip(TimeSpan time) { Game::TimeManager()->DebugOffset(Game::TimeManager()->DebugOffset() + time); }
    /// All texts of the plate; empty without one.
    static std::string Plate() {
        // The texts are joined as in "Maren|is back|Write". A plate that is closing counts as
        // gone, even while it is still on the screen.
        std::string words;
        const auto* root = Game::Instance()->FindBelow<ReminderRoot>();
        for (const ReminderPlate* plate : root->GetObject().FindAllBelow<ReminderPlate>(false))
            if (!plate->IsClosing())
                for (const Label* label : plate->GetObject().FindAllBelow<Label>(false))
                    words += (words.empty() ? "" : "|") + label->PlainText();
        return words;
    }
    // Gives the first regular quest its full count, which completes it but leaves the reward
    // unclaimed. The quest is looked up at each call, so after midnight it is one of the new day.
    static const Quest& CompleteQuest() {
        const Own<Quest>& quest = Game::QuestsManager()->RegularQuests().front();
        quest->Restore({quest->Id(), quest->TargetCount()});
        return *quest;
    }
};

class NoGiftsTest : public RemindersTest {
protected:
    // Set in the constructor and thus before SetUp, so that the game finds the empty list of gifts
    // when it starts.
    NoGiftsTest() {
        Remote["daily_bonus_config"] = R"({"version": {"major": 9, "minor": 0, "patch": 0}, "Configs": []})";
    }
};

}  // namespace

TEST_F(RemindersTest, TwoCharactersWhoComeOnlineTogetherHaveAPlateEach) {
    CharacterInfo& other = *ChatsManager::GetInfoById("priya");
    Game::ChatsManager()->AddNewChat(other, ChatState::Online);
    // The second round adds nothing new. Two plates are counted at the end, not four.
    for (int twice = 0; twice < 2; ++twice) {
        Reminders().AddCharacterOnlineReminder(*Her);
        Reminders().AddCharacterOnlineReminder(other);
    }
    Window.Pass(2.5);
    EXPECT_EQ(Plate(), "Maren|is back|Write");
    Window.Pass(4);
    EXPECT_EQ(Plate(), "");
    // The second plate doesn't follow the first at once. It is absent after 2.5 + 4 = 6.5 and
    // there after 17.5.
    Window.Pass(11);
    EXPECT_EQ(Plate(), "Priya|is back|Write");
    Game::ChatsManager()->Unmatch(other);
    EXPECT_EQ(Plate(), "") << "she has gone while it was shown";
    Window.Pass(40);
    EXPECT_EQ(Ear->Count("chat_reminder_show"), 2);
}

TEST_F(RemindersTest, NothingComesBeforeTheGreetingsAreOver) {
    StartScreensQueueManager& greetings = BeginGreetings();
    Reminders().AddChatInterruptedReminder(*Her);
    Reminders().AddQuestCompletedReminder(CompleteQuest());
    Window.Pass(20);
    EXPECT_EQ(Plate(), "");
    // She leaves while her reminder is still waiting. It has to be checked again at its turn, and
    // must not use up that turn for the quest behind it.
    Game::ChatsManager()->SetNewChatStatus(*Her, ChatState::Inactive, true);
    greetings.StartShowingQueue().Forget();
    Window.Pass(2);
    EXPECT_THAT(Plate(), testing::HasSubstr("Claim")) << "she has left, so her turn is the quest's";
}

TEST_F(RemindersTest, ARewardIsPaidOnceHoweverItIsClaimed) {
    const int before = Game::Player()->Gems();
    const Quest& quest = CompleteQuest();
    // The quest may pay in another currency. The number of gems must then stay as it was.
    const int pays = quest.reward.currency == CurrencyType::Gems ? quest.reward.amount : 0;
    Reminders().AddQuestCompletedReminder(quest);
    Window.Pass(2.5);
    // The second tap meets a reward that is already claimed, and so does the direct claim below.
    // Neither may pay again.
    ASSERT_TRUE(Play("doubletap \"Claim\""));
    EXPECT_TRUE(quest.IsClaimed());
    EXPECT_FALSE(Game::QuestsManager()->ClaimQuestReward(quest.Id()));
    EXPECT_EQ(Game::Player()->Gems(), before + pays);
    EXPECT_THAT(Plate(), testing::HasSubstr("Claim")) << "it stays until its time has run out";
    Window.Pass(3);
    EXPECT_EQ(Plate(), "");
}

TEST_F(RemindersTest, TheAchievementsPlateClosesWhenItsRewardHasLanded) {
    Game::SwipesManager()->OnAnyCharacterMatched(*Her);
    while (Ear->Count("achievement_reminder") == 0)
        Window.Pass(1);
    Window.Pass(1);
    // Shortly after the tap the reward is still on its way, and the plate has to wait for it.
    ASSERT_TRUE(Play("tap \"Claim\"\npass 0.5"));
    EXPECT_NE(Plate(), "");
    Window.Pass(3);
    EXPECT_EQ(Plate(), "");
}

TEST_F(RemindersTest, ThePlateOfAQuestClosesAtMidnight) {
    Reminders().AddQuestCompletedReminder(CompleteQuest());
    Window.Pass(2.5);
    EXPECT_NE(Plate(), "");
    // The plate on the screen belongs to yesterday's quest now and has to close.
    Skip(TimeSpan::Days(1));
    Window.Pass(1.1);
    EXPECT_EQ(Plate(), "");
    // This reminder is still waiting when the day changes, so it is dropped and the count stays at
    // the 1 of the first plate.
    Reminders().AddQuestCompletedReminder(CompleteQuest());
    Skip(TimeSpan::Days(1));
    Window.Pass(20);
    EXPECT_EQ(Ear->Count("dailyquest_popup"), 1) << "today's quest of the same name isn't done";
}

TEST_F(RemindersTest, OnlyThePlateOfAChatLeadsAwayFromTheWheelAndNoneAppearsOverAGame) {
    const auto isAtTheWheel = [] { return Screens().GetTopScreen()->GetClass().Is<WheelOfFortuneScreen>(); };
    Screens().CreateScreen<WheelOfFortuneScreen>();
    Reminders().AddQuestCompletedReminder(CompleteQuest());
    Window.Pass(2.5);
    const auto* root = Game::Instance()->FindBelow<ReminderRoot>();
    // Clicks the plate itself and not its "Claim" button. Over the wheel this closes the plate and
    // leads nowhere.
    root->GetObject().FindBelow<ReminderPlate>()->Get<Button>()->Click();
    Window.Pass(1);
    EXPECT_EQ(Plate(), "");
    EXPECT_TRUE(isAtTheWheel());
    // A minute on the game's clock covers the pause between two reminders, so the next plate comes
    // after a few frames and not after a long wait.
    Skip(TimeSpan::Minutes(1));
    Reminders().AddCharacterOnlineReminder(*Her);
    Window.Pass(2.5);
    ASSERT_TRUE(Play("tap \"is back\"\npass 2"));
    EXPECT_FALSE(isAtTheWheel());
    Screens().CloseScreensExceptMain();

    Skip(TimeSpan::Minutes(1));
    Screens().CreateScreen<LuckyChanceScreen>();
    Reminders().AddCharacterOnlineReminder(*Her);
    // The 1 is the plate shown over the wheel. The reminder added over this game adds nothing to
    // it.
    Window.Pass(4);
    EXPECT_EQ(Ear->Count("chat_reminder_show"), 1);
}

TEST_F(RemindersTest, ThePlateOfAPassClaimsItsRewardOrOpensThePass) {
    constexpr auto crush = DatingPassManager::PassType::CrushPass;
    const DatingPassManager& passes = *Game::DatingPassManager();
    Game::Player()->SetPreferredGender(Gender::Everyone);
    // Clears whatever earlier steps have put in the queue, then adds the reminder of the pass and
    // returns the texts of its plate.
    const auto remind = [&] {
        // Over a game all other reminders are dropped.
        BaseScreen& game = *Screens().CreateScreen<LuckyChanceScreen>();
        Window.Pass(20);
        game.CloseScreen();
        Window.Pass(1);
        // Levels are counted from 0 here and from 1 on the plate, so 9 is shown as "level 10".
        Reminders().AddDatingPassReminder(static_cast<int>(crush), 9);
        Window.Pass(3.5);
        return Plate();
    };
    // Enough completed quests to reach that level. Its reward can't be claimed before the pass is
    // bought, so the plate first says "Show me".
    for (int quests = 0; quests < 24; ++quests)
        Game::QuestsManager()->NotifyOnDailyCompleted();
    EXPECT_THAT(remind(), testing::AllOf(testing::HasSubstr("level 10"), testing::HasSubstr("Show me")));
    ASSERT_TRUE(Play("tap \"Show me\"\nwait DatingPassScreen"));
    Screens().GetTopScreen()->CloseScreen();

    // With the pass bought, the same reminder offers "Claim". It is taken over the wheel, without
    // opening the pass.
    PurchaseData paid;
    paid.ProductID = passes.GetSku(crush);
    Game::BankController()->OnPurchaseSuccessReceived(paid);
    Screens().CreateScreen<WheelOfFortuneScreen>();
    EXPECT_THAT(remind(), testing::HasSubstr("Claim"));
    ASSERT_TRUE(Play("tap \"Claim\"\npass 1"));
    EXPECT_EQ(passes.GetRewardState(crush, 9), DatingPassManager::RewardState::Claimed);
}

TEST_F(RemindersTest, RemindersAreNotDelayedByAClockThatIsSetBack) {
    Reminders().AddCharacterOnlineReminder(*Her);
    Window.Pass(2.5);
    EXPECT_NE(Plate(), "");
    Reminders().AddChatInterruptedReminder(*Her);
    // The first plate now seems to have been shown five hours in the future. A pause reckoned from
    // that time would hold the second reminder back for hours, but it has to come within these
    // frames.
    Skip(TimeSpan::Hours(-5));
    Window.Pass(17);
    EXPECT_THAT(Plate(), testing::HasSubstr("is still here"));
}

TEST_F(RemindersTest, DuringADateOnlyRemindersOfChatsAreDropped) {
    Invite("NPC: One");
    ASSERT_TRUE(Go());
    Reminders().AddCharacterOnlineReminder(*Her);
    Reminders().AddQuestCompletedReminder(CompleteQuest());
    Window.Pass(20);
    EXPECT_GT(Ear->Count("dailyquest_popup"), 0);
    EXPECT_EQ(Ear->Count("chat_reminder_show"), 0);
}

TEST_F(RemindersTest, ThePlateOfVipIsDroppedOverTheDailyGift) {
    BaseScreen& popup = *Screens().CreateScreen<DailyBonusPopup>();
    Reminders().SubscriptionReminderManager()->IncrementCollectedReward({CurrencyType::Gems, 25});
    // Added before the reminder of the chat, yet the chat's plate is the one that appears. Nothing
    // follows after the popup has closed, so this reminder was dropped and not put off.
    Reminders().AddVipSubscriptionReminder();
    Reminders().AddCharacterOnlineReminder(*Her);
    Window.Pass(3);
    EXPECT_THAT(Plate(), testing::HasSubstr("is back"));
    popup.CloseScreen();
    Window.Pass(20);
    EXPECT_EQ(Plate(), "");
}

TEST_F(RemindersTest, APlateThatCameOverAPopupLeavesTheTabsBelowItFree) {
    BaseScreen& popup = *Screens().CreateScreen<DailyBonusPopup>();
    Reminders().AddQuestCompletedReminder(CompleteQuest());
    Window.Pass(2.5);
    popup.CloseScreen();
    Window.Pass(0.5);
    // The tap waits until its target is free. If the plate covered the tab, it would be gone by
    // the time the tap succeeds.
    ASSERT_TRUE(Play("tap \"Premium\""));
    EXPECT_NE(Plate(), "") << "the tap had to wait until it was gone";
}

TEST_F(RemindersTest, NoPlateLeadsAwayWhileThePlayerHasToWait) {
    const UniversalPopUpView& wait = UniversalPopUpView::ShowWait(UniversalPopUpView::SyncUnloadGameWaitPopup);
    Reminders().AddCharacterOnlineReminder(*Her);
    Window.Pass(2.5);
    // The tap would normally open the chat. Here the popup that makes the player wait has to
    // remain on top.
    ASSERT_TRUE(Play("tap \"is back\"\npass 2"));
    EXPECT_EQ(Screens().GetTopScreen(), &wait);
}

TEST_F(RemindersTest, PublishedValuesKeepThePausesThatTheyDoNotName) {
    const auto wait = [](std::string_view published) {
        return ReadJson<RemindersConfig>(published).GetReminderConfig(ReminderType::ChatInterrupted).fireTimeoutSeconds;
    };
    // A document that doesn't mention the list keeps the built-in one with its 15. An empty list
    // replaces it, and a kind without an entry then falls back to 1.
    EXPECT_EQ(wait(R"({"reminderShowSeconds": 4})"), 15);
    EXPECT_EQ(wait(R"({"reminderConfigs": []})"), 1);
}

TEST_F(RemindersTest, APlateOpensTheChatAndStaysWhileItIsHeld) {
    Screens().CreateScreen<ActivitiesScreen>();
    Reminders().AddCharacterOnlineReminder(*Her);
    Window.Pass(2.5);
    const Vec2 grip{540, 2340 - 420};
    Pointers::Main().Down(0, grip);
    // Held and pulled aside a little, the plate outlasts the 6 below, although a plate left alone
    // was gone 4 after it was seen. Letting go closes it at once.
    Pointers::Main().Move(0, grip - Vec2{60, 0});
    Window.Pass(6);
    EXPECT_NE(Plate(), "");
    Pointers::Main().Up(0, grip - Vec2{60, 0});
    Window.Pass(0.1);
    EXPECT_EQ(Plate(), "");

    Skip(TimeSpan::Minutes(1));
    Reminders().AddCharacterOnlineReminder(*Her);
    Window.Pass(2);
    ASSERT_TRUE(Play("tap \"is back\"\nwait ChatScreen"));
    // The chat has taken the place of ActivitiesScreen above the hub. Left open below the chat,
    // that screen would make it 3.
    EXPECT_EQ(Screens().Screens().size(), 2u);
    EXPECT_EQ(Ear->Count("chat_reminder_press"), 1);
}

TEST_F(RemindersTest, AWeekOfGiftsIsComparedWithVip) {
    SubscriptionReminderManager& gifts = *Reminders().SubscriptionReminderManager();
    gifts.IncrementCollectedReward({CurrencyType::Gems, 25});
    gifts.IncrementCollectedReward({CurrencyType::Booster, 5});
    gifts.IncrementCollectedReward({CurrencyType::Swipes, 5});
    // Gifts are weighed and not just added up: 25 gems, 5 boosters and 5 swipes make 40, not 35.
    EXPECT_EQ(gifts.CollectedRewards(), 40);
    Window.Pass(3);
    EXPECT_EQ(Plate(), "");
    Skip(TimeSpan::Days(7));
    // So long without a purchase, bold answers cost less, which is told first.
    Window.Pass(1.5);
    Screens().CloseScreensExceptMain<MainScreen>();
    // The first gift after the seven days brings the comparison: 40 + 25 = 65. The sum then begins
    // again at 0.
    gifts.IncrementCollectedReward({CurrencyType::Gems, 25});
    Window.Pass(2.5);
    EXPECT_THAT(Plate(), testing::HasSubstr("in 7 days of VIP. You took 65."));
    Window.Pass(5);
    EXPECT_EQ(gifts.CollectedRewards(), 0);
}

TEST_F(NoGiftsTest, WithoutGiftsNothingIsComparedWithVip) {
    SubscriptionReminderManager& gifts = *Reminders().SubscriptionReminderManager();
    // Without daily gifts there is no amount to compare with, so even a gift after more than a
    // week brings no plate.
    EXPECT_EQ(gifts.NormalRewardsMax(), 0);
    Skip(TimeSpan::Days(8));
    gifts.IncrementCollectedReward({CurrencyType::Gems, 25});
    Window.Pass(3);
    EXPECT_EQ(Plate(), "");
}
