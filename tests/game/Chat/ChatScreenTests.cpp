/*
 * Plays short written stories in the whole game and checks what the chat does with answers and
 * prices, waits and kisses, paid sessions, popups, progress and scrolling. A typical test calls
 * Meet(), writes a chapter, opens the chat and lets Play() tap and look, then compares gems,
 * events and states. Ads, live events and benefits come from small local classes whose answers a
 * test can change in the middle of a story. They are made after Meet(), since handing them out
 * needs a running game.
 */
#include "engine/Ui/Canvas.h"
#include "engine/Ui/Pointer.h"
#include "game/Ads/AdManager.h"
#include "game/Chat/BlowAKissProgress/BlowKissProgressBar.h"
#include "game/Chat/ChatComponents/ChatRunner.h"
#include "game/Chat/ChatObjects/ChatBubble.h"
#include "game/Chat/ChatSessionTransition/BlowKissConfig.h"
#include "game/Chat/PaidSessions/PaidSessionsConfig.h"
#include "game/Cheats/ChatDebugScroll.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/People/PremiumCharactersManager.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Screens/MainScreen.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/Utils/Tirvo.h"
#include "tests/game/Chat/ChatScreenTest.h"
#include "tests/game/Managers/LiveOpsEvents/TestEvents.h"

namespace {

// The player sees the text after the &. Bold costs 69 gems without a discount. The second choice
// has a single answer, so it isn't reported as an option_select.
constexpr const char* PricedChoice = R"(NPC: Well?
* [ID s1_c1_a &Plain]
* [ID s1_c1_b $price_1 &Bold] # charEmoji=kiss
- NPC: I see.
* [ID s1_c2_a &More]
- NPC: Enough.)";

// The wait of 120 minutes costs 240 gems or 31 tickets to skip. Some tests put "- " in front to
// join this text to a choice of their own, so it has to begin with a plain line.
constexpr const char* TwoTalks = R"(NPC: First talk.
CMD # statusInactive=minutes:120
-> S2
=== S2
CMD # statusOnline
NPC: Second talk.
* [ID s2_c1_a &Hello again]
- NPC: Yes.)";

// Just the placement named by Placement is ready. Showing a video stores the callback, and the
// test ends the video by calling Running with a result. Place needs the game's time manager, so
// Films can't be made before Meet().
struct Films : AdManager {
    Films() { Place.SetConfig({}); }

    std::string Placement;
    Callback Running;
    bool IsPlacementReadyAndAvailable(std::string_view name) const override { return name == Placement; }
    AdPlacement* GetPlacement(std::string_view name) const override { return name == Placement ? &Place : nullptr; }
    void ShowRewardedVideo(std::string_view, Callback callback, bool) override { Running = std::move(callback); }
    int GetReward(std::string_view) const override { return 15; }
    mutable AdPlacement Place{*Game::TimeManager(), std::make_shared<AdPlacement::PlacementState>()};
};

// One event can run at a time, the one named by Running. The configuration is separate and ignores
// the name asked for, so an event can run without one.
struct Schedule : TestEvents {
    std::string Running;
    std::optional<EventConfig> Config;
    bool IsEventActualNow(const std::string& name) const override { return name == Running; }
    const EventConfig* TryGetEventConfig(const std::string&) const override { return Config ? &*Config : nullptr; }
};

// Changing IsOn tells nobody, so the test raises OnBenefitsChanged itself afterwards.
struct Vip : IBenefitsProvider {
    bool IsOn = false;
    bool IsProvidingBenefits(SubscriptionBenefits benefits) override {
        return IsOn && benefits == SubscriptionBenefits::VipPass;
    }
};

class ChatViewsTest : public ChatScreenTest {
protected:
    // Finds the first and last index of the unbroken run of messages that have a view. At least
    // one view has to exist, since the first search goes on until it meets one.
    std::pair<int, int> WindowOfViews() const {
        int first = 0;
        while (!Scroll().TryGetChatObject(first))
            ++first;
        int last = first;
        while (Scroll().TryGetChatObject(last + 1))
            ++last;
        return {first, last};
    }
    Box BoxOf(int index) const { return Scroll().TryGetChatObject(index)->Place().WorldBox(); }
    /// The finger rests before it lets go, so nothing glides on.
    void Pull(float way) {
        // The start depends on the direction to leave room for the way: -900 runs from 1900 to
        // 1000 in ten steps of 90, one a frame.
        const Vec2 from{540, way < 0 ? 1900.f : 900.f};
        Pointers::Main().Down(0, from);
        for (int i = 1; i <= 10; ++i) {
            Pointers::Main().Move(0, from + Vec2{0, way * static_cast<float>(i) / 10});
            Window.Pass(1 / 60.);
        }
        Window.Pass(0.2);
        Pointers::Main().Up(0, from + Vec2{0, way});
        Window.Pass(0.5);
    }
    void Say(const std::string& text) {
        Chat->Conversation()->History().AddMessageToHistory({.Type = ChatMessageType::NpcMessage, .Text = text},
                                                            ChatMessageSource::Chat);
    }
};

}  // namespace

// WriteChapter() would refuse such a text, so the bundle is added by hand. The chapter isn't valid
// JSON; by the end of Open() the screen is gone, which leaves Chat empty, and a message is shown.
TEST_F(ChatScreenTest, ABrokenStoryShowsAnErrorAndCloses) {
    Meet();
    AddBundle("chapter", BundlePathConstructor::GetLocalizedStoryChapterName(Her->GroupId, 1), "{broken");
    Open();
    EXPECT_FALSE(Chat);
    EXPECT_TRUE(Play("see \"That didn\"\n"));
}

TEST_F(ChatScreenTest, TheStoryDoesNotRunInThemeSelectMode) {
    Meet();
    Game::ChatsManager()->SetNewLastMessage(*Her, "Hello?", false);
    Open(true);
    Window.Pass(3);
    EXPECT_EQ(Chat->Conversation()->History().MessagesCount(), 0);
    Chat->CloseScreen();
    EXPECT_FALSE(Game::ChatsManager()->WasChatOpenedAtAll(*Her));
    EXPECT_FALSE(Game::ChatsManager()->IsLastMessageRead(*Her));
    EXPECT_EQ(Ear->Count("start_chatting"), 0);
}

TEST_F(ChatScreenTest, AChatThatClosesInTheFrameOfANewLineAddsNothing) {
    // Stored before Meet(), which keeps it. The longer typing leaves a line pending when Open()
    // returns after half a second.
    Remote["chat_config"] = R"({"DelayBetweenTyping": 0.01, "ConstantTypingDelayPart": 1,
                                "DynamicTypingDelayMultiplier": 0, "TypingAndClearingAnimationChance": 0})";
    Meet();
    WriteChapter(1, "NPC: One.\nNPC: Two.");
    Open();
    const ChatHistoryManager& history = Chat->Conversation()->History();
    const int said = history.MessagesCount();
    std::string errors;
    Referable ears;
    // Collects what is logged after the close, where a line that went on without its screen would
    // show up. errors is declared before ears, so it outlives the object that the listener is tied
    // to.
    Tirvo::logMessageReceived.Add(&ears, [&](const std::string& text, const std::string&) { errors += text; });
    Chat->CloseScreen();
    Window.Pass(2, 2);
    EXPECT_EQ(history.MessagesCount(), said);
    EXPECT_EQ(errors, "");
}

// The first talk ends in a wait, and the upload has to carry the new state together with the
// history. With the state alone, another phone would show the wait without the lines that led to
// it.
TEST_F(ChatScreenTest, AnotherPhoneGetsAWaitTogetherWithTheLinesBeforeIt) {
    Meet();
    WriteChapter(1, TwoTalks);
    Open();
    WaitForUpload();
    ASSERT_EQ(State(), ChatState::Inactive);
    const Json devices = ParseJson(Wait(Http::Send({.Url = Address() + "/studio/devices"})).Body);
    const Json& held = devices.at(0)["state"]["playerState"];
    for (const char* item : {"ChatsManagerData", "ChatHistoryData.maren"})
        EXPECT_EQ(held.value(item, ""), Game::Storage()->ItemText(item));
}

TEST_F(ChatScreenTest, AChatOpensWithoutADamagedPicture) {
    Meet();
    // These bytes are no image. The bundle holds an asset of its own, so it doesn't hide the
    // chapter that is written next.
    const std::string bytes = BundleWriter("picture").AddSprite("chat_preview_image", "no picture").Write();
    Chapters.push_back(Bundle::Open({bytes.begin(), bytes.end()}));
    WriteChapter(1, PricedChoice);
    Open();
    EXPECT_TRUE(Play("see \"Bold\"\n"));
}

TEST_F(ChatScreenTest, ABoldAnswerIsPaidOnceAndIsFreeWhenTheStoryBeginsAgain) {
    Meet();
    WriteChapter(1, PricedChoice);
    // One gem short of the price, so the tap opens something above the chat instead of sending the
    // answer. The loop below closes it again.
    SetGems(68);
    Open();
    ASSERT_TRUE(Play("tap \"Bold\"\n"));
    EXPECT_EQ(Game::Player()->Gems(), 68);
    EXPECT_EQ(Ear->Count("Message_sent"), 0);
    while (Game::ScreenManager()->GetTopScreen() != Chat.Get())
        Game::ScreenManager()->CloseScreen(*Game::ScreenManager()->GetTopScreen());

    SetGems(200);
    int whenPaid = 0;
    // Reads the stored amount at the moment the gems change. It is still 200, so the disk doesn't
    // hold the payment before the answer. The double tap pays once: 200 - 69 = 131.
    Game::Player()->OnGemsChanged.Add(Her, [&] { whenPaid = GemsOnDisk(); });
    ASSERT_TRUE(Play("doubletap \"Bold\"\nsee \"More\"\npass 1\nsee \"131\"\n"));
    EXPECT_EQ(whenPaid, 200) << "a kill at that moment would have kept the gems and lost the answer";
    EXPECT_EQ(GemsOnDisk(), 131);
    EXPECT_EQ(Game::Player()->Gems(), 131);
    EXPECT_EQ(Ear->Count("Message_sent"), 1);
    EXPECT_EQ(Reported("diamonds_spent", "gender"), "female");
    EXPECT_EQ(Reported("option_select", "option_type"), "price_1");
    EXPECT_EQ(Reported("option_select", "all_options"), "a__b_price_1");

    // The reset takes back the messages but not the purchase: Bold is reported as free, though its
    // price is still given as 69.
    Game::ChatsManager()->ResetChatHistory(*Her);
    ASSERT_TRUE(Play("unsee \"I see.\"\nunsee \"More\"\ntap \"Bold\"\ntap \"More\"\n"));
    EXPECT_EQ(Game::Player()->Gems(), 131);
    EXPECT_EQ(Reported("option_select", "option_type"), "free");
    EXPECT_EQ(Reported("option_select", "price"), "69");
    EXPECT_EQ(Ear->Count("option_select"), 2) << "a single answer is no choice";
}

// Without a configuration the running sale changes nothing. With a discount of 0.3, 69 becomes
// 48.3, which is rounded to the 50 gems taken in the end.
TEST_F(ChatScreenTest, ASaleLowersThePriceUnlessItsConfigurationIsMissing) {
    Meet();
    WriteChapter(1, PricedChoice);
    Schedule events;
    Game::Instance()->HandOut<EventManager>(events);
    events.Running = GameEventIds::PaidInteractivesLiveOpsSale;
    SetGems(100);
    Open();
    EXPECT_TRUE(Play("see \"69\"\nunsee \"%\"\n"));

    events.Config = EventConfig{.Discount = 0.3f};
    Reopen();
    ASSERT_TRUE(Play("see \"-30%\"\n"));
    // The sale ends between the offer and the tap, and the offered price still holds. At the full
    // price 31 gems would be left.
    events.Running = "";
    ASSERT_TRUE(Play("tap \"Bold\"\n"));
    EXPECT_EQ(Game::Player()->Gems(), 50);
}

TEST_F(ChatScreenTest, AVideoOrAGoldenTicketNeverCostsGems) {
    Meet();
    WriteChapter(1, PricedChoice);
    Films films;
    Game::Instance()->HandOut<AdManager>(films);
    films.Placement = AdPlacements::PremiumOption;
    SetGems(100);
    Open();
    ASSERT_TRUE(Play("tap \"Bold\"\n"));
    // A cancelled video leaves the answer open for another try. The second success is a repeated
    // callback and mustn't send the answer again.
    films.Running(AdvertisementResult::Canceled);
    ASSERT_TRUE(Play("tap \"Bold\"\n"));
    films.Running(AdvertisementResult::Success);
    films.Running(AdvertisementResult::Success);
    ASSERT_TRUE(Play("see \"More\"\n"));
    EXPECT_EQ(Ear->Count("Message_sent"), 1);

    // The helpers follow Her, so the same chapter is now written for another character, while Chat
    // still stands for the first screen, which Reopen() closes.
    Her = ChatsManager::GetInfoById("yuna");
    Game::ChatsManager()->AddNewChat(*Her, ChatState::Online);
    WriteChapter(1, PricedChoice);
    Reopen();
    // The ticket arrives while the choice is on the screen and changes its price. It goes before
    // the video that is still on offer: the answer is sent without a film being finished.
    Game::ChatsManager()->SetGoldenTicketPurchased(*Her, 1, true);
    ASSERT_TRUE(Play("see \"Free\"\ntap \"Bold\"\nsee \"More\"\n"));
    EXPECT_EQ(Reported("option_select", "price"), "0");
    EXPECT_EQ(Game::Player()->Gems(), 100);
}

// Three choices and the end of the talk share the bar, 100 / 4 = 25 for each. The plain lines
// between One and Two add 2.5 apiece, from 25 to 27.5 and 30, before Two completes the next
// quarter at 50. S10 is another talk although its name begins with S1; counting its choice would
// make the steps 20.
TEST_F(ChatScreenTest, TheSessionProgressFollowsTheChoicesAndIsSaved) {
    Meet();
    WriteChapter(1, R"(NPC: Go.
* [ID a &One]
- NPC: Hm.
Player: Aside
NPC: Hm.
Player: Again
NPC: Hm.
* [ID b &Two]
- NPC: Hm.
* [ID c &Three]
- NPC: Hm.
Player: Bye
CMD # statusInactive=minutes:5
-> S10
=== S10
CMD # statusOnline
NPC: Not this talk.
* [ID d &Four]
- NPC: Hm.)");
    Open();
    const auto shownAfter = [this](const std::string& answer) {
        EXPECT_TRUE(Play("tap \"" + answer + "\"\npass 0.7\n"));
        return Chat->BottomMenu().ProgressBar().Shown();
    };
    EXPECT_FLOAT_EQ(shownAfter("One"), 25);
    EXPECT_FLOAT_EQ(shownAfter("Aside"), 27.5);
    Reopen();
    Window.Pass(0.2);
    EXPECT_FLOAT_EQ(Chat->BottomMenu().ProgressBar().Shown(), 27.5);
    EXPECT_FLOAT_EQ(shownAfter("Again"), 30);
    EXPECT_FLOAT_EQ(shownAfter("Two"), 50);
    EXPECT_FLOAT_EQ(shownAfter("Three"), 75);
    EXPECT_FLOAT_EQ(shownAfter("Bye"), 100);
}

// At this length a gem stands for 30 seconds, 7200 / 30 = 240. A short wait and one that is
// already over still cost one of each currency. At the same rate 1e12 seconds would be about
// 3.3e10 gems, more than 32 bits hold, and the price has to stay positive.
TEST(BlowKissConfig, ThePriceFallsWithTheWaitButNeverToZero) {
    const BlowKissConfig config;
    EXPECT_EQ(config.PriceFor(7200), (BlowKissPrice{240, 31}));
    EXPECT_EQ(config.PriceFor(10), (BlowKissPrice{1, 1}));
    EXPECT_EQ(config.PriceFor(-50), (BlowKissPrice{1, 1}));
    EXPECT_GT(config.PriceFor(1e12f).Gems, 0);
}

// Meet() marks the tutorial as completed, so this is undone before the chat opens. With no gems,
// the kiss can succeed only if it is free.
TEST_F(ChatScreenTest, TheFirstKissIsExplainedAndFree) {
    Meet();
    Game::Player()->SetBlowAKissTutorCompleted(false);
    WriteChapter(1, TwoTalks);
    SetGems(0);
    Open();
    ASSERT_TRUE(Play("tap \"Got it\"\npass 0.4\ntap #FreeKiss\nsee \"Together again\"\nsee \"Hello again\"\n"));
    EXPECT_EQ(Ear->Count("Blow_kiss_tutorial_end"), 1);
    EXPECT_EQ(Reported("Blow_kiss_used", "type"), "free");
    EXPECT_TRUE(Game::Player()->FreeBlowAKissUsed());
}

TEST_F(ChatScreenTest, AKissIsPaidInTicketsWhenThereAreEnoughAndCountedOnce) {
    Meet();
    Game::Player()->SetFreeBlowAKissUsed(true);
    WriteChapter(1, TwoTalks);
    int kisses = 0;
    Game::ChatsManager()->OnBlowKissSent.Add(Her, [&] { ++kisses; });
    SetGems(500);
    // One ticket short of the 31 that the wait costs, so the price is shown in gems.
    Game::CurrenciesManager()->AddCurrency(CurrencyType::BlowAKissTickets, 30, "");
    Open();
    ASSERT_TRUE(Play("see \"240\"\n"));
    // The 31st ticket switches the open control to tickets. Ten minutes later a newly calculated
    // price would be lower, yet the full 31 are taken and none is left.
    Game::CurrenciesManager()->AddCurrency(CurrencyType::BlowAKissTickets, 1, "");
    ASSERT_TRUE(Play("unsee \"240\"\ntap #KissPortrait\nwait BlowKissScreen\npass 10m\n")) << "at the same price";
    // A visit to another page in between.
    Game::ScreenManager()->CloseScreen(Game::ScreenManager()->CreateScreen("LegalPageScreen", ""));
    ASSERT_TRUE(Play("doubletap #ForTickets\nwait ChatScreen\nsee \"Hello again\"\n"));
    EXPECT_EQ(kisses, 1);
    EXPECT_EQ(Game::CurrenciesManager()->GetAmount(CurrencyType::BlowAKissTickets), 0);
    EXPECT_EQ(Game::Player()->Gems(), 500);
    EXPECT_EQ(Reported("Blow_kiss_used", "type"), "blow_kiss_tickets");
}

// A try 0.4 seconds after the answer mustn't buy a kiss. The second talk pauses for two seconds
// after its answer, so there 0.3 seconds with the new control are enough. The waits of 120 and 60
// minutes cost 240 and 120: 500 - 240 - 120 = 140.
TEST_F(ChatScreenTest, AKissWaitsLongerWhereAnAnswerHasJustBeenTapped) {
    Meet();
    Game::Player()->SetFreeBlowAKissUsed(true);
    WriteChapter(1, R"(Player: Bye
CMD # statusInactive=minutes:120
-> S2
=== S2
CMD # statusOnline
Player: Bye again
CMD # pause=2
CMD # statusInactive=minutes:60
-> S3
=== S3
CMD # statusOnline
NPC: Third talk.)");
    SetGems(500);
    Open();
    ASSERT_TRUE(Play("tap \"Bye\"\npass 0.4\ntry #GemKiss\n"));
    EXPECT_EQ(Game::Player()->Gems(), 500);
    ASSERT_TRUE(Play("tap #GemKiss\ntap \"Bye again\"\npass 1\nsee \"Back in\"\npass 0.3\ntry #GemKiss\n"));
    EXPECT_EQ(Game::Player()->Gems(), 140);
}

// Back in the chat, an answer ignores a tap after 0.2 seconds, so a finger that is still tapping
// doesn't choose one unread. A second later it can be sent.
TEST_F(ChatScreenTest, AnAnswerBelowTheFingerHasToBeReadFirst) {
    Meet();
    WriteChapter(1, PricedChoice);
    Open();
    ASSERT_TRUE(Play("tap #Person\nwait ProfileScreen\npass 1\ntap #Back\npass 0.2\ntry \"Plain\"\npass 1\n"));
    EXPECT_EQ(Ear->Count("Message_sent"), 0);
    ASSERT_TRUE(Play("tap \"Plain\"\nsee \"More\"\n"));
}

// The event runs while the chat opens and is over before the kiss is offered. The control keeps
// GiftKiss all the same, while the kiss screen looks again and asks for 240 gems.
TEST_F(ChatScreenTest, TheKissControlKeepsItsEventAndTheKissScreenReadsItAgain) {
    Meet();
    Game::Player()->SetFreeBlowAKissUsed(true);
    WriteChapter(1, TwoTalks);
    Schedule events;
    Game::Instance()->HandOut<EventManager>(events);
    events.Running = GameEventIds::FreeBlowKissLiveOps;
    SetGems(500);
    Open();
    events.Running = "";
    ASSERT_TRUE(Play(
        "pass 2\nsee \"Wait, or blow a kiss\"\ntap #KissPortrait\nwait BlowKissScreen\nsee \"240\"\ntap #Close\n"));
    EXPECT_TRUE(Chat->GetObject().FindByName("GiftKiss")->IsActive());
    ASSERT_TRUE(Play("tap #KissPortrait\nwait BlowKissScreen\n"));
    // The event comes back while the kiss screen is open. It notices within 1.1 seconds, and the
    // kiss from the gems button costs nothing.
    events.Running = GameEventIds::FreeBlowKissLiveOps;
    ASSERT_TRUE(Play("pass 1.1\ndoubletap #ForGems\nwait ChatScreen\nsee \"Hello again\"\n"));
    EXPECT_EQ(Game::Player()->Gems(), 500);
    EXPECT_EQ(Reported("Blow_kiss_used", "type"), "free_blow_kiss_live_ops");
    // Local variables die before the fixture is torn down, so the scene is replaced while events
    // still exists.
    Scene::LoadNow([] {});
}

TEST_F(ChatScreenTest, VideosShortenTheWaitUntilItIsOver) {
    // Has to be stored before Meet(). A video takes 70 minutes off: 120 - 70 = 50, shown as 49
    // once a little time has passed. The second video takes more than is left and ends the wait.
    Remote["blow_kiss_config"] = R"({"blowKissTimerReductionForAdInMinutes": 70, "freeBlowKissType": 1,
                                     "freeBlowKissMaxSession": 0})";
    Meet();
    WriteChapter(1, TwoTalks);
    Open();
    ASSERT_TRUE(Play("see \"Up to 70\"\n")) << "also in the only chat";
    Films films;
    Game::Instance()->HandOut<AdManager>(films);
    films.Placement = AdPlacements::BlowAKiss;
    ASSERT_TRUE(Play("tap #Shorter\n"));
    films.Running(AdvertisementResult::Success);
    Reopen();
    ASSERT_TRUE(Play("see \"49\u00A0min\"\ntap #Shorter\n"));
    films.Running(AdvertisementResult::Success);
    ASSERT_TRUE(Play("see \"Hello again\"\nsee \"Together again\"\n"));
    EXPECT_EQ(Reported("Blow_kiss_used", "type"), "free_blow_kiss_ads_rewarded_video");
}

// The group's price for the session goes first, then the group's general price, the price of the
// character type and the default of 50. Of the two entries for "g" the first counts, so session 3
// costs 60 and not 5.
TEST(PaidSessionsConfig, TheMostSpecificPriceCounts) {
    CharacterInfo her;
    her.GroupId = "g";
    PaidSessionsConfig config = PaidSessionsConfig::CreateDefault();
    EXPECT_EQ(config.GetPaidSessionPrice(her, 2), 50);
    config.pricesByCharacterType = {{CharacterType::Epic, 1, {}}, {CharacterType::Common, 70, {}}};
    EXPECT_EQ(config.GetPaidSessionPrice(her, 2), 70);
    config.pricesByGroupId = {{"other", 1, {}}, {"g", 60, {{2, 80}}}, {"g", 5, {{3, 5}}}};
    EXPECT_EQ(config.GetPaidSessionPrice(her, 2), 80);
    EXPECT_EQ(config.GetPaidSessionPrice(her, 3), 60);
}

// The second chapter begins with session 2, which its manifest marks as paid. The character is
// locked too, so the door comes first, and the offer of the session takes its place once the pass
// is bought.
TEST_F(ChatScreenTest, APremiumCharacterIsUnlockedBeforeThePaidSessionIsSold) {
    Meet("zola");
    WriteChapter(1, "NPC: First talk.\nCMD # statusOffline");
    WriteChapter(2, "NPC: Second talk.\n* [ID a &Hello again]\n- NPC: Yes.",
                 R"(, "sessions": [{"id": 2, "sessionEntranceType": 1}])", 2);
    Game::ChatsManager()->SetGoldenTicketPurchased(*Her, 1, true);  // doesn't pay for the session itself
    Open();
    ASSERT_TRUE(Play("see \"Open the door\"\n"));
    SetGems(10000);
    Game::PremiumCharactersManager()->PurchaseOneTimePass(*Her, PremiumCharacterMatchSource::CHAT_SCREEN);
    EXPECT_EQ(Foot(), ChatBottomMenuType::PaidSession);
    Reopen();
    // Sets the balance to 120 whatever the pass has cost. The session takes 50 once in spite of
    // the double tap, and 70 remain.
    SetGems(120);
    ASSERT_TRUE(Play("doubletap #GoOn\nsee \"The story goes on\"\nsee \"Hello again\"\n"));
    EXPECT_EQ(Game::Player()->Gems(), 70);
    EXPECT_EQ(Reported("diamonds_spent", "purchased_session_number"), "2");
}

// Zola waits behind the door with her chat closed when the benefit begins, and she comes online
// without being opened. Maren isn't a premium character, so her wait goes on.
TEST_F(ChatScreenTest, VipSetsWaitingPremiumCharactersOnline) {
    Meet("zola");
    WriteChapter(1, "NPC: First talk.\nCMD # statusOffline");
    WriteChapter(2, "NPC: Second talk.\n* [ID a &Hello again]\n- NPC: Yes.", "", 2);
    Vip vip;
    Game::BenefitsManager()->RegisterBenefitsProvider(vip);
    Open();
    ASSERT_TRUE(Play("see \"Open the door\"\n"));
    Chat->CloseScreen();
    Window.Pass(3);
    CharacterInfo& maren = *ChatsManager::GetInfoById("maren");
    Game::ChatsManager()->AddNewChat(maren, ChatState::Inactive);
    vip.IsOn = true;
    vip.OnBenefitsChanged(SubscriptionBenefits::VipPass);
    EXPECT_EQ(State(), ChatState::Online);
    EXPECT_EQ(Game::ChatsManager()->GetCharacterState(maren), ChatState::Inactive);
    Open();
    EXPECT_TRUE(Play("see \"Zola is back\"\nsee \"Hello again\"\n"));
    Scene::LoadNow([] {});
}

// Three chapters that end offline take two kisses, one free and one paid, until the story runs out
// and the popup comes. Closing the popup has to leave a bottom menu that can be touched.
TEST_F(ChatScreenTest, TheWentOfflinePopupOpensTheChatOfABlindDate) {
    Meet();
    Game::ScreenManager()->CreateScreenAndDestroyOthers<MainScreen>();
    for (int chapter = 1; chapter <= 3; ++chapter)
        WriteChapter(chapter, "NPC: Good night.\nCMD # statusOffline", "", chapter);
    for (const char* id : {"priya", "tove", "kwame", "rafael"})
        Game::ChatsManager()->AddNewChat(*ChatsManager::GetInfoById(id), ChatState::Online);
    CharacterInfo& yuna = *ChatsManager::GetInfoById("yuna");
    Game::SwipesManager()->AddCharacterToQueue(&yuna, true);
    Game::SwipesManager()->LikeCharacter(yuna, "test");
    ASSERT_TRUE(Game::SwipesManager()->IsPendingMatch(yuna));
    SetGems(1000);
    Open();
    ASSERT_TRUE(
        Play("tap #FreeKiss\ntap #GemKiss\nwait CharWentOfflinePopup\ntap #Close\npass 0.4\n"
             "see \"There will be more\"\nunsee \"One moment\"\n"));
    EXPECT_TRUE(CanvasGroup::CatchesTouches(Chat->BottomMenu().GetObject()));
    EXPECT_TRUE(CanvasGroup::IsInteractable(Chat->BottomMenu().GetObject()));

    // The popup names Kwame, the third chat added, but not Rafael, the fourth. Yuna's pending
    // match appears as "Somebody", and the double tap opens her chat once: with Maren's that makes
    // two starts.
    Game::ChatsManager()->ResetChatHistory(*Her);
    ASSERT_TRUE(
        Play("wait CharWentOfflinePopup\npass 1\nsee \"Kwame\"\nunsee \"Rafael\"\nunsee \"Yuna\"\n"
             "doubletap \"Somebody\"\npass 2\nwait ChatScreen\n"));
    EXPECT_TRUE(Game::SwipesManager()->IsMatchCompleted(yuna));
    EXPECT_FALSE(Chat);
    EXPECT_EQ(Game::ScreenManager()->FindScreen<ChatScreen>()->CharacterInfo().Id, "yuna");
    EXPECT_EQ(Ear->Count("start_chatting"), 2);
}

TEST_F(ChatScreenTest, AChapterResetIsAnnouncedBeforeTheChapterBegins) {
    Meet();
    WriteChapter(1, PricedChoice);
    // Exactly the price of Bold, so nothing is left to pay a second time after the rewrite.
    SetGems(69);
    Open();
    ASSERT_TRUE(Play("tap \"Bold\"\nsee \"More\"\n"));
    WriteChapter(1, std::string(PricedChoice) + "\nNPC: Or not.");
    // Has to come after WriteChapter(), whose manifest says 1.0.0, to land in front of it. The
    // higher minor version brings the announcement. The chapter waits until that is answered, and
    // the next opening doesn't repeat it.
    AddBundle(BundlePathConstructor::GetStoryManifestPath(Her->GroupId, 1), "manifest",
              R"({"version": {"major": 1, "minor": 1, "patch": 0}})");
    Reopen();
    ASSERT_TRUE(Play("see \"has been rewritten\"\npass 2\nunsee \"Well?\"\nunsee \"I see.\"\n"));
    ASSERT_TRUE(Play("doubletap \"Got it\"\ntap \"Bold\"\nsee \"More\"\n")) << "what was paid stays paid";
    Reopen();
    EXPECT_TRUE(Play("see \"More\"\nunsee \"has been rewritten\"\n"));
}

TEST_F(ChatScreenTest, MinutesCountOnlyInASessionAndWhileTheGameIsVisible) {
    Meet();
    WriteChapter(1, "NPC: Well?\n* [ID a &Bye]\n- " + std::string(TwoTalks));
    int minutes = 0;
    Game::ChatsManager()->OnChatMinutePassed.Add(Her, [&] { ++minutes; });
    Open();
    // With the half second in Open() this makes 58.5 seconds, short of a minute; 63 more make
    // 121.5, two full minutes.
    Window.Pass(58);
    EXPECT_EQ(minutes, 0);
    Window.Pass(63);
    EXPECT_EQ(minutes, 2);
    // Neither two minutes without focus nor 70 seconds of waiting count. The count goes on after
    // the kiss, when a session runs again.
    ASSERT_TRUE(Play("focus lost\npass 2m\nfocus back\ntap \"Bye\"\npass 70\n"));
    EXPECT_EQ(minutes, 2);
    ASSERT_TRUE(Play("tap #FreeKiss\npass 61\n"));
    EXPECT_EQ(minutes, 3);
}

/// A purchase in the store, which was opened from the first chat, leads to the second one.
TEST_F(ChatScreenTest, TwoOpenChatsShareTheFreeKissAndTheMinutes) {
    // One listener counts for both chats. They are open together for 121 seconds, and 2 minutes
    // instead of 4 show that the time isn't counted twice.
    Meet();
    Game::ScreenManager()->CreateScreenAndDestroyOthers<MainScreen>();
    int minutes = 0;
    Game::ChatsManager()->OnChatMinutePassed.Add(Her, [&] { ++minutes; });
    SetGems(0);
    WriteChapter(1, "NPC: Well?\n* [ID a &Bye]\n- " + std::string(TwoTalks));
    Open();
    Her = ChatsManager::GetInfoById("tove");
    Game::ChatsManager()->AddNewChat(*Her, ChatState::Online);
    WriteChapter(1, "NPC: Well?\n* [ID a &See you]\n- " + std::string(TwoTalks));
    Open();
    Window.Pass(121);
    EXPECT_EQ(minutes, 2);

    Chat->CloseScreen();
    // The first chat is on top again and still has the free kiss to offer. Once the second chat
    // has used it up, the first one asks for 240 gems.
    ASSERT_TRUE(Play("tap \"Bye\"\nunsee \"240\"\n"));
    Open();
    ASSERT_TRUE(Play("tap \"See you\"\ntap #FreeKiss\nsee \"Hello again\"\n"));
    Chat->CloseScreen();
    EXPECT_TRUE(Play("pass 1\nsee \"240\"\n"));
}

// The listener is added when the first line has already been typed, so the narrator's line starts
// from 0. The character's next line raises two events, and none comes from the player's answers.
TEST_F(ChatScreenTest, ANarratorsLineShowsNoTyping) {
    Meet();
    WriteChapter(1, "NPC: Hm.\nPlayer: Hello?\nNarrator: Four minutes. Nothing.\nPlayer: Well\nNPC: Yes.\nPlayer: Ah");
    Open();
    int dots = 0;
    Chat->Conversation()->Runner().OnTyping.Add(Her, [&](ChatRunner::TypingState) { ++dots; });
    ASSERT_TRUE(Play("tap \"Hello?\"\nsee \"Four minutes\"\n"));
    EXPECT_EQ(dots, 0);
    ASSERT_TRUE(Play("tap \"Well\"\nsee \"Yes.\"\n"));
    EXPECT_EQ(dots, 2);
}

TEST_F(ChatScreenTest, TheListKnowsTheLastMessageOfAnOpenChat) {
    Meet();
    WriteChapter(1, PricedChoice);
    Open();
    ASSERT_TRUE(Play("see \"Bold\"\n"));
    EXPECT_EQ(Game::ChatsManager()->GetCharacterLastMessage(*Her), "Well?");
}

// The setting has to be on before the chat opens. The chat starts at its end, so message 5 is out
// of sight at first.
TEST_F(ChatScreenTest, TestersCanScrollToAMessageByItsIndex) {
    Meet();
    WriteLongChat(60);
    AppPlayerPrefs::SetBool(ChatDebugScroll::EnabledKey, true);
    Open();
    ASSERT_FALSE(Scroll().IsMessageVisible(5));
    ASSERT_TRUE(Play("tap #IndexField\ntype \"5\"\ntap #ScrollToIndex\npass 1\n"));
    EXPECT_TRUE(Scroll().IsMessageVisible(5));
}

// The second opening destroys the first screen, which empties the Ref to it, and the new screen
// has to take the answer.
TEST_F(ChatScreenTest, AChatIsNeverOpenTwice) {
    Meet();
    WriteChapter(1, PricedChoice);
    Open();
    const Ref<ChatScreen> first = Chat;
    Open();
    EXPECT_FALSE(first);
    EXPECT_TRUE(Play("tap \"Plain\"\nsee \"More\"\n"));
}

TEST_F(ChatScreenTest, ASessionThatEndsWhileAThemeIsChosenOffersTheKissAfterwards) {
    Meet();
    // The pause of one second moves the end of the session behind the switch to the theme mode.
    // Two seconds there are enough for the wait to begin while the kiss can't be offered.
    WriteChapter(1, "NPC: Well?\n* [ID a &Bye]\n- CMD # pause=1\n" + std::string(TwoTalks));
    Open();
    ASSERT_TRUE(Play("tap \"Bye\"\n"));
    Chat->SetSelectThemeMode(true);
    Window.Pass(2);
    ASSERT_EQ(State(), ChatState::Inactive);
    Chat->SetSelectThemeMode(false);
    EXPECT_TRUE(Play("tap #FreeKiss\nsee \"Hello again\"\n"));
}

// The upper right corners have to match so that the tickets stand where the gems were. The gems
// counter keeps its place and is made transparent, and within three seconds it is back.
TEST_F(ChatScreenTest, TheTicketsCounterReplacesTheGemsCounterWhileTicketsAreSpent) {
    Meet();
    Open();
    const Object& counter = *Chat->GetObject().FindByName("Top")->FindByName("Gems");
    const Box gems = counter.Place().WorldBox();
    Game::CountersManager()->AnimateSpend(CurrencyType::PhotoTickets);
    Window.Pass(0.1);
    const Object* tickets = Canvas::Main()->GetObject().FindByName("Global counter for [PhotoTickets]");
    EXPECT_NEAR(tickets->Place().WorldBox().Max.X, gems.Max.X, 0.5);
    EXPECT_NEAR(tickets->Place().WorldBox().Max.Y, gems.Max.Y, 0.5);
    EXPECT_EQ(CanvasGroup::AlphaOf(counter), 0);
    Window.Pass(3);
    EXPECT_EQ(CanvasGroup::AlphaOf(counter), 1);
}

// The pass is bought after the story went back to an open answer. The purchase mustn't put the
// offer of paid session 2 in the place of that answer.
TEST_F(ChatScreenTest, AnUnlockAfterARestartKeepsTheAnswers) {
    Meet("zola");
    WriteChapter(1, "NPC: Well?\n* [ID a &Bye]\n- " + std::string(TwoTalks),
                 R"(, "sessions": [{"id": 2, "sessionEntranceType": 1}])");
    SetGems(10000);
    Open();
    ASSERT_TRUE(Play("tap \"Bye\"\nsee \"Open the door\"\n"));
    Game::ChatsManager()->ResetChatHistory(*Her);
    ASSERT_TRUE(Play("see \"Bye\"\n"));
    Game::PremiumCharactersManager()->PurchaseOneTimePass(*Her, PremiumCharacterMatchSource::CHAT_SCREEN);
    EXPECT_EQ(Foot(), ChatBottomMenuType::OptionsButton);
}

// Opening the door also ends the wait of 120 minutes, without a kiss. The single diamonds_spent
// event shows that the double tap on Unlock paid once.
TEST_F(ChatScreenTest, UnlockingAPremiumCharacterBeginsTheNextSessionAtOnce) {
    Meet("zola");
    WriteChapter(1, TwoTalks);
    SetGems(10000);
    Open();
    ASSERT_TRUE(
        Play("doubletap #OpenDoor\nwait PremiumCharacterAccessScreen\npass 1\ntap #Close\n"
             "tap #OpenDoor\npass 1\ndoubletap #Unlock\nwait ChatScreen\nsee \"Hello again\"\n"));
    EXPECT_EQ(Ear->Count("diamonds_spent"), 1);
}

TEST_F(ChatScreenTest, TheEndOfAStoryLeadsToTheDeckToTheChatsOrBackToItsBeginning) {
    Meet();
    WriteChapter(1, "NPC: Well?\n* [ID a &Bye]\n- NPC: The end.\nCMD # statusOffline");
    Game::ScreenManager()->CreateScreenAndDestroyOthers<MainScreen>();
    const auto hub = [] { return Game::ScreenManager()->FindScreen<MainScreen>()->CurrentState(); };
    Game::ChatsManager()->SetNewChatStatus(*Her, ChatState::Completed, true);
    Game::ChatsManager()->ClaimStoryCompletedReward(*Her);
    // A page between the hub and the chat, which has to disappear as well when the player goes to
    // the deck.
    const Ref<BaseScreen> pageBelow = &Game::ScreenManager()->CreateScreen("LegalPageScreen", "");
    Open();
    ASSERT_TRUE(Play("unsee \"To my chats\"\ndoubletap #ToDeck\n"));
    EXPECT_FALSE(Chat || pageBelow);
    EXPECT_EQ(hub(), MainScreen::State::Swipes);

    // Another match gives the player chats to go to, and with it comes the button that was absent
    // before.
    Game::SwipesManager()->CompleteMatch(*ChatsManager::GetInfoById("tove"));
    Open();
    ASSERT_TRUE(Play("tap #ToChats\n"));
    EXPECT_FALSE(Chat);
    EXPECT_EQ(hub(), MainScreen::State::Chats);

    Open();
    ASSERT_TRUE(Play("tap #StartOver\ntap #Cancel\npass 0.5\n"));
    EXPECT_EQ(State(), ChatState::Completed);
    EXPECT_TRUE(Play("tap #StartOver\ndoubletap #Confirm\ntap \"Bye\"\nsee \"The end.\"\n"));
}

TEST_F(ChatScreenTest, TheWentOfflinePopupPaysForAVideoAndLeadsToTheDeck) {
    Meet();
    for (int chapter = 1; chapter <= 3; ++chapter)
        WriteChapter(chapter, "NPC: Good night.\nCMD # statusOffline", "", chapter);
    Game::ScreenManager()->CreateScreenAndDestroyOthers<MainScreen>();
    Films films;
    Game::Instance()->HandOut<AdManager>(films);
    films.Placement = AdPlacements::CharOffline;
    Game::ChatsManager()->AddNewChat(*ChatsManager::GetInfoById("tove"), ChatState::Online);
    SetGems(240);
    Open();
    ASSERT_TRUE(Play("tap #FreeKiss\ntap #GemKiss\nwait CharWentOfflinePopup\ntap #Video\n"));
    films.Running(AdvertisementResult::Canceled);
    EXPECT_EQ(Game::Player()->Gems(), 0);
    ASSERT_TRUE(Play("tap #Video\n"));
    // The placement goes away while the video runs, and the reward of 15 is paid all the same. No
    // further video is offered.
    films.Placement = "";
    films.Running(AdvertisementResult::Success);
    EXPECT_EQ(Game::Player()->Gems(), 15);
    ASSERT_TRUE(Play("unsee \"Watch\"\npass 3\ntap #Close\npass 0.5\n"));

    // A went-offline popup that is still delayed doesn't come when the story was restarted.
    Game::ChatsManager()->Unmatch("tove");
    // A page above the chat holds the popup back. The first reset lets the story end below that
    // page, the second restarts it, and the popup of the earlier end mustn't appear when the page
    // closes.
    BaseScreen& page = Game::ScreenManager()->CreateScreen("LegalPageScreen", "");
    Game::ChatsManager()->ResetChatHistory(*Her);
    Window.Pass(2);
    ASSERT_EQ(State(), ChatState::Offline);
    Game::ChatsManager()->ResetChatHistory(*Her);
    Game::ScreenManager()->CloseScreen(page);
    Window.Pass(0.05);
    EXPECT_EQ(Game::ScreenManager()->GetTopScreen(), Chat.Get());

    // The restarted story ends again and brings a popup of its own. Without tove's chat it leads
    // to the deck.
    ASSERT_TRUE(Play("wait CharWentOfflinePopup\ndoubletap #ToDeck\npass 0.5\n"));
    EXPECT_FALSE(Chat);
    EXPECT_EQ(Game::ScreenManager()->FindScreen<MainScreen>()->CurrentState(), MainScreen::State::Swipes);
}

// Choosing the wink removes the smile. This has to survive a reopening, as does the reaction that
// the character puts on Nice; together they make two events.
TEST_F(ChatViewsTest, ReactionsAreSavedAndOnlyTheFirstOneGivesProgress) {
    Meet();
    WriteChapter(1, R"(NPC: Look. # id=m1 # playerEmoji=(smile,choose_right_emoji)(wink,choose_right_emoji)
* [ID a &Nice] # charEmoji=joy
- NPC: Yes.
* [ID b &Wait]
- NPC: No.)");
    Open();
    ASSERT_TRUE(Play("see \"😉\"\n"));
    Reopen();
    ASSERT_TRUE(Play("tap \"😉\"\nunsee \"😄\"\n"));
    const float closeness = Game::ChatsManager()->GetCharProgress(*Her);
    EXPECT_GT(closeness, 0);
    ASSERT_TRUE(Play("tap \"Nice\"\nsee \"😂\"\n"));
    Reopen();
    EXPECT_TRUE(Play("see \"😂\"\nsee \"😉\"\nunsee \"😄\"\n"));
    EXPECT_EQ(Ear->Count("emoji_react"), 2);

    // The message has already given its progress, so a reaction after the reset adds none, even
    // with a different emoji.
    const float before = Game::ChatsManager()->GetCharProgress(*Her);
    Game::ChatsManager()->ResetChatHistory(*Her);
    ASSERT_TRUE(Play("tap \"😄\"\n"));
    EXPECT_EQ(Game::ChatsManager()->GetCharProgress(*Her), before);
}

TEST_F(ChatViewsTest, ALongChatHasViewsOnlyNearTheVisibleMessagesAndStaysInPlace) {
    Meet();
    WriteLongChat(299);  // and the age warning
    Open();
    EXPECT_EQ(WindowOfViews(), std::pair(280, 299));
    EXPECT_LE(BoxOf(298).Width(), 784);
    EXPECT_GT(BoxOf(298).Height(), BoxOf(299).Height());

    // Beyond the top of the window, the message under the finger moves exactly as far as the finger.
    Pull(-800);
    Pull(-100);
    const int held = *Scroll().TryGetVisibleFirstIndex();
    const float from = BoxOf(held).Min.Y;
    Pull(-900);
    EXPECT_NEAR(BoxOf(held).Min.Y, from - 900, 100);
    // Six more pulls take the window off the newest message. Views are given up on the way, so the
    // container keeps to 35 children.
    for (int i = 0; i < 6; ++i)
        Pull(-900);
    EXPECT_EQ(Scroll().State(), ChatScrollState::ManualScroll);
    const auto window = WindowOfViews();
    EXPECT_LT(window.second, 299);
    EXPECT_LE(Scroll().ChatContainer().ChildCount(), 35u);

    const int read = *Scroll().TryGetVisibleFirstIndex();
    const Box before = BoxOf(read);
    // Somebody reading old messages mustn't be moved by a new one or by a bottom menu that takes
    // more room, so both happen before the position is compared.
    Say("Meanwhile");
    Chat->BottomMenu().ShowPaidSessionWidget(1, 2, [] {});  // a higher bottom menu
    Window.Pass(1);
    EXPECT_EQ(WindowOfViews(), window);
    EXPECT_NEAR(BoxOf(read).Min.Y, before.Min.Y, 0.5);

    Pull(500);
    ASSERT_TRUE(Play("tap #ToNewest\nsee \"Meanwhile\"\n"));
    EXPECT_EQ(Scroll().State(), ChatScrollState::Chat);
}

TEST_F(ChatViewsTest, NewMessagesPushTheOldOnesUpWithoutAJolt) {
    Meet();
    WriteLongChat(40, "* [ID a &First]\n* [ID b &Second]\n* [ID c &Third]\n- NPC: Yes");
    Open();
    const int last = Scroll().LastViewDataIndex();
    const float start = BoxOf(last).Min.Y;
    Say("One more");
    float y = start;
    for (int frame = 0; frame < 60; ++frame) {
        Window.Pass(1 / 60.);
        // exchange() stores the new position and returns the old one, so step is the way of this
        // frame. The message may neither fall back nor jump by 30 units. The whole way is the
        // height of the new message and a gap of 32.
        const float step = BoxOf(last).Min.Y - std::exchange(y, BoxOf(last).Min.Y);
        EXPECT_TRUE(step >= -0.01f && step < 30) << step << " in frame " << frame;
    }
    EXPECT_NEAR(y - start, BoxOf(last + 1).Height() + 32, 0.5);

    // Nor with an answer, typing dots that come and go, and a bottom menu that grows.
    Chat->GetObject().FindByName("Answer1")->Get<Button>()->Click();
    // The limit is looser here and holds in both directions, since the dots and the menu shift the
    // list up and down.
    for (int frame = 0; frame < 120; ++frame) {
        Window.Pass(1 / 60.);
        EXPECT_NEAR(BoxOf(last).Min.Y, y, 80) << "in frame " << frame;
        y = BoxOf(last).Min.Y;
    }
    EXPECT_TRUE(Play("see \"After\"\nsee \"Third\"\n"));
    EXPECT_TRUE(Scroll().IsLastMessageVisible());
}

TEST_F(ChatViewsTest, AFarMessageIsReachedAndAnAnswerLeadsBackToTheEnd) {
    Meet();
    WriteLongChat(300);
    Open();
    // An index beyond the chat is ignored, and the list goes on following the newest message.
    Scroll().ScrollToIndex(9999);
    EXPECT_EQ(Scroll().State(), ChatScrollState::Chat);
    Scroll().ScrollToIndex(50);
    // Ignored too, because the way to 50 is still running: message 50 is the one that ends up in
    // the centre. The answers can't be tapped meanwhile.
    Scroll().ScrollToIndex(200);
    EXPECT_FALSE(CanvasGroup::IsInteractable(*Chat->GetObject().FindByName("Answer1")));
    Window.Pass(1);
    EXPECT_EQ(Scroll().State(), ChatScrollState::ManualScroll);
    EXPECT_NEAR(BoxOf(50).Centre().Y, Scroll().Place().WorldBox().Centre().Y, 1);
    EXPECT_LE(Scroll().ChatContainer().ChildCount(), 35u);
    // Sending an answer ends the manual scrolling, so the reply comes into view at the end of the
    // list.
    ASSERT_TRUE(Play("tap #Answer1\nsee \"After\"\n"));
    EXPECT_EQ(Scroll().State(), ChatScrollState::Chat);
}
