/*
 * Drives the chats tab through a running window and checks its list, its search, its pending
 * matches and its hints. A test first shapes the state of players and chats through the managers,
 * then opens the tab, then acts by scripted taps or raw pointer drags. Results are read back from
 * the live screen and the managers. Time only moves when a test passes it, so animations and loads
 * need an explicit wait before their outcome can be read.
 */
#include "engine/Ui/Canvas.h"
#include "game/Cutscene/CutsceneManager.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/GameBalance.h"
#include "game/Screens/MainScreen.h"
#include "game/Tabs/ChatsTab/Components/ChatsList.h"
#include "game/Tabs/ChatsTab/Components/ChatsTabPlatesRoot.h"
#include "game/Tabs/ChatsTab/Components/OpenChatButton.h"
#include "game/Tabs/ChatsTab/Components/SearchFolder/ChatSearchFolder.h"
#include "tests/game/Change.h"
#include "tests/game/Characters/PeopleTest.h"

class ChatsTabTest : public PeopleTest {
protected:
    using Ids = std::vector<std::string>;

    // Completes the matches outright, so these people get chat rows. A person who is only liked
    // through LikeCharacter stays a pending match instead. The order of the ids is the order of
    // matching.
    static void MatchAll(const Ids& ids) {
        for (const std::string& id : ids)
            Game::SwipesManager()->CompleteMatch(Person(id));
    }
    // Marks the tutorial and the card swipe hint as done in either case. With knowsHints false the
    // pin, unmatch and search hints are still due and will play over the list, so tests that drag
    // or tap rows straight away keep the default.
    void OpenTab(bool knowsHints = true) {
        Player& player = *Game::Player();
        player.FinishTutorial();
        player.SetCardSwipeOnboardingCompleted(true);
        player.SetPinOnboardingCompleted(knowsHints);
        player.SetUnmatchOnboardingCompleted(knowsHints);
        player.SetSearchUnfoldingOnboardingCompleted(knowsHints);
        Game::ScreenManager()->CreateScreenAndDestroyOthers<MainScreen>()->ToChats();
        Window.Pass(0.4);
    }
    // Looks the screen up anew on each call, so it needs a MainScreen to exist. The helpers below
    // build on it and are usable only after OpenTab.
    static Object& Hub() { return Game::ScreenManager()->FindScreen<MainScreen>()->GetObject(); }
    static ChatsList& List() { return *Hub().FindBelow<ChatsList>(); }
    // The id must have a row at that moment, as the result is dereferenced. A row filtered out by
    // the search or moved to another folder does not qualify.
    static OpenChatButton& RowOf(const std::string& id) { return *List().TryFindView(id); }
    static Ids Listed() {
        Ids ids;
        for (const auto& character : List().AllCharacters())
            ids.push_back(character->Id);
        return ids;
    }
    /// So far beyond the place where the drag begins.
    void Pull(const std::string& id, Vec2 way) {
        // A drag begins only after DragThreshold, so that length is added along the same direction
        // and way is the net distance. With way {151, 0} the pointer travels DragThreshold + 151
        // to the right. A zero way would divide by zero. The wait after the release lets the row
        // or list settle before it is read.
        const Vec2 from{540, std::round(RowOf(id).Place().WorldBox().Centre().Y)};
        const Vec2 to = from + way * (Pointers::DragThreshold / way.Length()) + way;
        Pointers::Main().Down(0, from);
        Pointers::Main().Move(0, to);
        Window.Pass(0.2);
        Pointers::Main().Up(0, to);
        Window.Pass(0.7);
    }
};

TEST_F(ChatsTabTest, EveryRuleOfTheOrderBeatsThoseBelowIt) {
    const Ids order{"micah", "yuna", "haru", "maren", "priya", "leonie", "jonas", "elio", "imani", "tove"};
    // The reversed iterators build the vector as a range, so tove is matched first and micah last.
    MatchAll({order.rbegin(), order.rend()});
    ChatsManager& chats = *Game::ChatsManager();
    // The chats were last open in the opposite order, except where that decides.
    Date opened = Date::Of(2026, 1, 1, 0, 0, 0, 0, DateKind::Utc);
    for (const char* id : {"micah", "yuna", "haru", "priya", "leonie", "jonas", "imani", "elio", "tove", "maren"}) {
        // The assignment inside the call moves the clock on by one hour per person: micah gets
        // 01:00 and maren, the last, 10:00. Elio gets a later hour than imani and is expected
        // before her.
        chats.SetLastOpenedDate(id, opened = opened + TimeSpan::Hours(1));
        // Leonie alone gets false here. The std::string makes this a comparison of text, not of
        // pointers.
        chats.SetNewLastMessage(id, "Hello", id != std::string("leonie"));
    }
    for (const char* id : {"micah", "priya", "jonas"})
        chats.SetNewChatStatus(id, ChatState::Inactive, false);
    chats.SetRefreshRequired("micah", true);
    chats.SetNextSessionPaidFlag("jonas", true, false);
    chats.SetNewChatStatus("tove", ChatState::Completed, false);
    chats.ClaimStoryCompletedReward("tove");
    // Yuna is pinned before haru and is expected first, although haru's chat was opened later.
    // Tove is pinned before both, yet the completed and claimed chat still belongs at the very
    // end. The short wait keeps the pins apart in time.
    for (const char* id : {"tove", "yuna", "haru"}) {
        chats.TogglePin(id);
        Window.Pass(0.1);
    }
    OpenTab();
    EXPECT_EQ(Listed(), order);

    // An offline chat leaves the main list even though it is pinned, which makes 10 rows into 9,
    // and is found behind the offline entry.
    chats.SetNewChatStatus("haru", ChatState::Offline, true);
    EXPECT_EQ(Listed().size(), 9u);
    ASSERT_TRUE(Play("tap #OfflineChats"));
    EXPECT_EQ(Listed(), Ids{"haru"});
}

TEST_F(ChatsTabTest, ARowOpensBeyondItsThresholdAndOnlyOneIsOpen) {
    MatchAll({"maren", "priya"});
    OpenTab();
    // The pulls build on each other, as a row starts from where the last one left it. 149 falls
    // short and springs back to 0, 151 snaps open to 268, -268 from there closes it, and -151
    // opens the other side.
    for (const auto& [way, rest] : {std::pair{149.f, 0.f}, {151, 268}, {-268, 0}, {-151, -268}}) {
        Pull("maren", {way, 0});
        EXPECT_EQ(RowOf("maren").Offset(), rest) << way;
    }
    // A pull of 500 still rests at 268, and opening priya closes maren, which the loop left open
    // at -268.
    Pull("priya", {500, 0});
    EXPECT_EQ(RowOf("priya").Offset(), 268);
    EXPECT_EQ(RowOf("maren").Offset(), 0);
    Pull("maren", {0, 60});
    EXPECT_EQ(RowOf("priya").Offset(), 0) << "scrolling closes it";

    Pull("priya", {-300, 0});
    ASSERT_TRUE(Play("tap \"Unmatch\"\nwait UnmatchConfirmPopup\ntap #Cancel\nwait MainScreen"));
    EXPECT_EQ(Listed().size(), 2u);
}

TEST_F(ChatsTabTest, TheSearchUnfoldsFoldsAndMakesRoomForAPlate) {
    MatchAll({"maren", "priya"});
    OpenTab();
    const ChatSearchFolder& folder = List().ChatSearchFolder();
    // A negative Y pulls the list down. At about half the distance, 170 moves it some 85 and 210
    // some 105, and the search unfolds between the two.
    Pull("maren", {0, -170});  // the list gives way by about half of it
    EXPECT_FALSE(folder.IsUnfolded());
    Pull("maren", {0, -210});
    EXPECT_TRUE(folder.IsUnfolded());

    const auto top = [] { return RowOf("maren").Place().WorldBox().Max.Y; };
    const float before = top();
    Object& plate = Object::Create("Plate", &OnTop("Plates"));
    plate.Place().SetHeight(120);
    Window.Pass(0.1);
    // The list moves down by 24 more than the plate's height of 120, and takes the whole 144 back
    // once the plate is inactive.
    EXPECT_FLOAT_EQ(top(), before - 144);
    plate.SetActive(false);
    Window.Pass(0.1);
    EXPECT_FLOAT_EQ(top(), before);

    // The query has to match Maren, or there would be no row left for the next pull to grab.
    ASSERT_TRUE(Play("tap #Query\ntype \"MA\""));
    Pull("maren", {0, 200});
    EXPECT_FALSE(folder.IsUnfolded());
}

TEST_F(ChatsTabTest, ANameThatComesLateJoinsTheResults) {
    MatchAll({"maren", "priya"});
    OpenTab();
    ASSERT_TRUE(Play("drag \"Maren\" down 400\ntap #Query"));
    Person("priya").CharName.clear();
    ASSERT_TRUE(Play("type \"ПРИ\""));
    EXPECT_EQ(Listed(), Ids{});
    Person("priya").CharName = "Прия";
    // Writing the name changes only the character's data. This call is what makes the open search
    // look at it again. The capital letters of the query also show that case is ignored for
    // Cyrillic.
    Person("priya").OnLocalizedInfoUpdated();
    EXPECT_EQ(Listed(), Ids{"priya"});
}

TEST_F(ChatsTabTest, AStartDoesNotAskForANameThatIsOnThePhone) {
    MatchAll({"maren"});
    Game::ChatsManager()->SetNewChatStatus("maren", ChatState::Completed, false);
    OpenTab();
    Game::Storage()->Save();
    // Cleared after the save and before the restart, so that only requests made by the new start
    // are examined.
    Ear->Events.clear();
    Restart();
    Window.Pass(2);
    for (const auto& [event, parameters] : Ear->Events)
        for (const auto& [key, value] : parameters)
            if (key == "bundles") EXPECT_THAT(std::get<std::string>(value), testing::Not(testing::HasSubstr("maren")));
    EXPECT_EQ(Person("maren").CharNameShort, "Maren") << "on a bad connection, the list shows only loaded names";
}

TEST_F(ChatsTabTest, AMatchWaitsWhenItsChatCannotBeLoadedAndLeavesWhenItsTimeIsUp) {
    Change(Game::GameBalance()->GeneralSettings()).HoursTillMatchReset = 3;
    MatchAll({"priya"});
    Game::SwipesManager()->LikeCharacter(Person("maren"), "deck");
    OpenTab();
    // Just under 3 hours are left by now, and the label rounds down to 2, with a no-break space
    // before the unit.
    ASSERT_TRUE(Play("see \"2\u00A0h\""));
    const float below = RowOf("priya").Place().WorldPosition().Y;

    Switch("down");
    OnTop("maren 0").FindBelow<Button>()->Click();
    // Each round passes 0.2 seconds and lets a waiting answer arrive. The limit of 300 rounds, 60
    // seconds in all, turns a load that never ends into a failed expectation instead of a hang.
    for (int i = 0; i < 300 && Game::ChatsManager()->IsChatLoading(); ++i) {
        Window.Pass(0.2);
        Answer.Complete();
    }
    EXPECT_FALSE(Game::ChatsManager()->IsChatLoading());
    EXPECT_FALSE(Messages.empty());
    EXPECT_EQ(Top(), "MainScreen");
    EXPECT_TRUE(Game::SwipesManager()->IsPendingMatch(Person("maren")));

    Switch("up");
    ASSERT_TRUE(Play("pass 3h"));
    EXPECT_FALSE(Hub().FindByName("Matches")->IsActive());
    // Y grows upwards, so a greater value means that priya's row moved up into the room the
    // matches had taken.
    EXPECT_GT(RowOf("priya").Place().WorldPosition().Y, below);
}

TEST_F(ChatsTabTest, OnlyABlindDateIsReportedAsOneAndOnlyOnce) {
    SwipesManager& swipes = *Game::SwipesManager();
    // Only tove is queued with the flag set, so she appears as "Somebody" until her chat has been
    // entered. Kwame's visit comes first to show that an ordinary match reports nothing.
    swipes.AddCharacterToQueue(&Person("tove"), true);
    for (const char* id : {"tove", "kwame"})
        swipes.LikeCharacter(Person(id), "deck");
    OpenTab();
    ASSERT_TRUE(Play("unsee \"Tove\"\ntap \"Kwame\"\nwait ChatScreen\ntap #Back\nwait MainScreen"));
    EXPECT_EQ(Ear->Count("Blind_date_enter"), 0);
    ASSERT_TRUE(Play("doubletap \"Somebody\"\nwait ChatScreen\ntap #Back\nwait MainScreen\nsee \"Tove\""));
    EXPECT_EQ(Ear->Count("Blind_date_enter"), 1);
}

TEST_F(ChatsTabTest, AHintThatWasLeftComesAgainAndATapEndsOneStep) {
    MatchAll({"maren", "priya", "yuna"});
    OpenTab(false);
    ASSERT_TRUE(Play("until \"Pull right\"\ntap \"Deck\"\npass 10"));
    EXPECT_FALSE(Game::Player()->PinOnboardingCompleted());

    // The tap ends the pin step alone, as the unmatch hint follows it. That one then runs out by
    // itself within the 3 seconds.
    ASSERT_TRUE(Play("tap \"Chats\"\nuntil \"Pull right\"\ntap #PinHint\npass 0.5\nsee \"Pull left\"\npass 3"));
    EXPECT_TRUE(Game::Player()->PinOnboardingCompleted());
    EXPECT_TRUE(Game::Player()->UnmatchOnboardingCompleted());
    EXPECT_FALSE(Hub().FindByName("SearchHint")) << "three chats need no search";
    EXPECT_FALSE(List().TryGetButton(2)->Get<SortingLayer>());
    ASSERT_TRUE(Play("tap \"Yuna\"\nwait ChatScreen"));
}

TEST_F(ChatsTabTest, AHintThatIsCoveredGivesTheListBack) {
    MatchAll({"maren", "priya", "yuna"});
    OpenTab(false);
    ASSERT_TRUE(Play("until \"Pull right\""));
    // Asks for the unmatch directly on the row, because the hint is on top of the list at this
    // point. Opening both remaining chats afterwards proves that the list takes input again.
    List().TryGetButton(0)->OnUnmatchRequest("maren");
    ASSERT_TRUE(Play("tap #Confirm\npass 6"));
    EXPECT_FALSE(Hub().FindByName("PinHint"));
    ASSERT_TRUE(Play("tap \"Yuna\"\nwait ChatScreen\ntap #Back\ntap \"Priya\"\nwait ChatScreen"));
}

TEST_F(ChatsTabTest, ADateThatWaitsIsKnownAfterAStart) {
    MatchAll({"maren"});
    // Created before the tab exists, so the list has to find the waiting date while it is being
    // built.
    Game::CutsceneManager()->GetOrNew(Person("maren"), "marend1");
    OpenTab();
    EXPECT_TRUE(Play("see \"A date\""));
}
