/*
 * Checks the chats manager in a world of invented stories: who comes online and when, what a
 * chat's record keeps, and what is paid back. The fixture fills in the stories and one chapter and
 * starts the game; Match and LetWait then create chats. Tests move time with Step or a debug
 * offset and read the outcome through Chats(), some of them after SaveAndRestart, so that it has
 * to come from the saved records. Events that the manager raises are counted by handlers bound to
 * Ears.
 */
#include "game/Managers/Chat/ChatContentViewsController.h"
#include "game/Managers/Chat/ChatsManagerData.h"
#include "game/Managers/People/PremiumCharactersManager.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "tests/game/Chat/ChatWorld.h"
#include "tests/game/Managers/Deck/TestDeck.h"

#include <gmock/gmock.h>

using testing::ElementsAre;

namespace {

// Counts the reminders for people who came online and ignores the other two kinds.
struct CountedReminders : ReminderManager {
    int Online = 0;
    void AddCharacterOnlineReminder(const CharacterInfo&) override { ++Online; }
    void AddChatInterruptedReminder(const CharacterInfo&) override {}
    void RemoveAllRemindersForCharacter(const std::string&) override {}
};

class ChatsManagerTest : public testing::Test, public ChatWorld {
protected:
    // One story is shared by mia and twin; the other twenty have one person each, named 0 to 19.
    // Stories and chapters are filled in before StartGame, so that the game finds them when it
    // starts.
    ChatsManagerTest() {
        Stories = {{"mia", "twin"}};
        for (int i = 0; i < 20; ++i)
            Stories.push_back({std::to_string(i)});
        Chapters.resize(1);
        StartGame();
    }
    static void Match(const std::string& id) { Chats().AddNewChat(Who(id), ChatState::Online); }
    // The chat is added first, so that there is a record to hold the time. A second call for the
    // same person sets a new time, as the first test does with 13.
    static void LetWait(const std::string& id, double seconds) {
        Chats().AddNewChat(Who(id), ChatState::Inactive);
        Chats().SetCharacterOnlineTime(id, Now() + TimeSpan::Seconds(seconds));
    }
};

}  // namespace

TEST_F(ChatsManagerTest, ThoseWhoAreDueComeOnlineWithOneNotice) {
    // Sixteen people wait and six of them must be held back, each for a reason of their own: 10
    // has a paid session next, 11 needs a refresh, 12 has no time, 13 is due a second later, 14
    // has no group and 15 is premium. That leaves 0 to 9, ten people.
    for (int i = 0; i < 15; ++i)
        LetWait(std::to_string(i), 10);
    Chats().SetNextSessionPaidFlag("10", true, false);
    Chats().SetRefreshRequired("11", true);
    Chats().SetCharacterOnlineTime("12", {});
    LetWait("13", 11);
    Who("14").GroupId.clear();
    LetWait("15", 10);
    TestDeck deck;
    ScreenManager screens;
    Managers().Build<PremiumCharactersManager>(*Game::Storage(), *Game::Player(), Chats(), deck, screens).InitOnStart();
    Who("15").CharacterType = CharacterType::Premium;
    CountedReminders reminders;
    Managers().HandOut<ReminderManager>(reminders);
    int notices = 0;
    Chats().OnChatStatusChanged.Add(&Ears, [&] { ++notices; });
    Step(9);
    EXPECT_EQ(notices, 0);
    // The tenth second is the moment they are due, so reaching the time exactly is enough. The
    // change is announced once for all ten, while each of them gets a reminder.
    Step(1);
    EXPECT_EQ(Chats().GetOnlineChatsNumber(), 10);
    EXPECT_EQ(notices, 1);
    EXPECT_EQ(reminders.Online, 10);
    EXPECT_TRUE(Chats().IsCharacterBecameOnline("0"));
}

TEST_F(ChatsManagerTest, AClockThatIsSetBackOnlyMakesTheWaitLonger) {
    LetWait("mia", 60);
    // The due time is a fixed moment. With the clock an hour back, 3600 s only bring it to where
    // it was, and the 60 s of waiting still lie ahead.
    Game::TimeManager()->DebugOffset(TimeSpan::Hours(-1));
    Step(3600);
    EXPECT_EQ(State(), ChatState::Inactive);
    Step(60);
    EXPECT_EQ(State(), ChatState::Online);
    // Someone who is already online must not go back to waiting when the clock does.
    Game::TimeManager()->DebugOffset(TimeSpan::Hours(-5));
    Step(1);
    EXPECT_EQ(State(), ChatState::Online);
}

TEST_F(ChatsManagerTest, ASecondMatchFindsWhatWasBought) {
    LetWait("mia", 60);
    Chats().AddNewBlurredPhoto("mia", "p1");
    Chats().OpenBlurredPhoto("mia", "p1");
    Chats().TogglePin("mia");
    // An unmatched chat turns Offline but keeps its record, so after the restart a new match finds
    // the opened photo and isn't a first chat any more. The pin and the online time don't come
    // back.
    Chats().Unmatch("mia");
    EXPECT_EQ(State(), ChatState::Offline);
    EXPECT_EQ(Chats().IsFirstTimeChat("mia"), std::nullopt);
    SaveAndRestart();
    Match("mia");
    EXPECT_EQ(Chats().GetAllOpenedPhotosCount(), 1);
    EXPECT_EQ(Chats().IsFirstTimeChat("mia"), false);
    EXPECT_FALSE(Chats().IsPinned("mia"));
    EXPECT_EQ(Chats().GetCharacterOnlineTime("mia"), Date{});
}

TEST_F(ChatsManagerTest, RecordsKeepTheirKeysAndOldOnesAreRead) {
    // The state comes as text here, and the photo says IsOpened although its status is 3. The
    // status decides: the expected record below has the state as a number and IsOpened as false.
    ChatData chat =
        ReadJson<ChatData>(R"({"state":"2","levelProgress":150.5,"photos":[{"name":"p","status":3,"IsOpened":true}]})");
    EXPECT_EQ(chat.State, ChatState::Offline);
    EXPECT_TRUE(chat.Photos.at(0).IsBlurredFree());
    // A date a thousand years ahead has to survive writing and reading unchanged.
    chat.OnlineTime = Now().AddYears(1000);
    EXPECT_EQ(ReadJson<ChatData>(WriteJson(chat)).OnlineTime, chat.OnlineTime);
    chat.OnlineTime = {};
    EXPECT_EQ(ToJson(chat), ParseJson(R"({"state":2,"lastMessage":"","isLastMessageRead":false,
        "onlineTime":"0001-01-01T00:00:00","levelProgress":150.5,"currentSessionNumber":0,
        "photos":[{"name":"p","status":3,"viewed":0,"IsOpened":false,"IsBlurred":true,"IsBlurredFree":true}],
        "audioMessages":[],"isBecameOnline":false,"pinTimeStamp":"0001-01-01T00:00:00","chatStartedCount":0,
        "nextSessionPaid":false,"LastOpenedTime":"0001-01-01T00:00:00","isStoryCompletionRewardClaimed":false,
        "isGoldenTicketPurchased":false,"purchasedGoldenTicketTier":0,"blowKissProgressPercent":0.0})"));
    // Writing a record directly and writing it by way of a Json tree must give the same text.
    EXPECT_EQ(WriteJson(chat), WriteJson(ToJson(chat)));
    EXPECT_EQ(WriteJson(ChatHistoryData()), R"({"chaptersHistory":[],"achievedSessionId":-1})");
    EXPECT_EQ(WriteJson(DynamicEmojiMessageData{"m", 5}), R"({"id":"m","messageIndex":5})");
}

TEST_F(ChatsManagerTest, OnlySomeCountsOfLevelsAreReported) {
    // i / 2 names each of the twenty people twice in a row: 0, 0, 1, 1 and so on up to 19, 19.
    for (int i = 0; i < 40; ++i)
        Chats().AddRelation(std::to_string(i / 2));
    std::vector<std::string> reported;
    for (const auto& [name, parameters] : Heard->Events)
        if (name.starts_with("level_up")) reported.push_back(name);
    // The list must match exactly, so a count such as 2 or 17 must leave no event.
    EXPECT_THAT(reported, ElementsAre("level_up_1", "level_up_5", "level_up_10", "level_up_15", "level_up_16"));
}

TEST_F(ChatsManagerTest, MediaThatWereReadBeforeTheMatchAreLockedAndUnviewed) {
    // The media are known before there is a chat to put them in. The two audio messages are in
    // different languages, and just one of them gets into the chat later.
    Mia().FillPhotosData({{"paid"}, {.photoId = "free", .isFree = true}});
    Mia().FillAudioMessagesData({{{"ours", {"en"}}}, {{"theirs", {"ru"}}}});
    Match("mia");
    int changes = 0;
    Chats().OnDataStateUpdated.Add(&Ears, [&](ChatDataType) { ++changes; });
    Chats().FillKnownMedia(Mia());
    Chats().FillKnownMedia(Mia());
    EXPECT_EQ(changes, 2);
    EXPECT_TRUE(Chats().IsChatPhotoBlurred("mia", "free"));
    EXPECT_EQ(Chats().FindChat("mia")->AudioMessages.size(), 1u);
    // Opening the photo a second time raises no event, so the count goes from 2 to 3 and not to 4.
    // A free photo isn't counted among the opened ones, unlike the one in
    // ASecondMatchFindsWhatWasBought.
    Chats().OpenBlurredPhoto("mia", "free");
    Chats().OpenBlurredPhoto("mia", "free");
    EXPECT_EQ(changes, 3);
    EXPECT_EQ(Chats().GetAllOpenedPhotosCount(), 0);

    ChatContentViewsController& views = Chats().ContentViewsController();
    // Viewing one photo isn't enough, because the paid one is still unviewed.
    views.SetPhotoMessageViewed(Mia(), "free");
    EXPECT_TRUE(views.HasUnviewedPhotos(Mia()));
    views.SetAllPhotoMessageViewed(Mia());
    EXPECT_FALSE(views.HasUnviewedPhotos(Mia()));
    Chats().AddNewNotBoughtAudioMessage("mia", "theirs");
    EXPECT_TRUE(views.HasUnviewedAudioMessages(Mia()));
    views.SetAllAudioMessagesViewed(Mia());
    EXPECT_FALSE(views.HasUnviewedAudioMessages(Mia()));
}

TEST_F(ChatsManagerTest, ADateOnOfferShowsUntilItIsPlayedOrReset) {
    Match("mia");
    CutsceneManager& dates = *Game::CutsceneManager();
    // A record alone isn't an offer, so the state stays Unknown until the content of the date is
    // filled in. That content is called D1 and the record d1, and both have to lead to the same
    // date whatever the case of the letters.
    dates.GetOrNew(Mia(), "d1");
    EXPECT_EQ(Chats().GetStoryState(Mia()), StoryState::Unknown);
    dates.FillCutsceneDataForCharacter(Mia(), {{{}, {.cutsceneId = "D1", .languages = {"en"}}}});
    EXPECT_EQ(Chats().GetStoryState(Mia()), StoryState::Cutscene);
    EXPECT_TRUE(Chats().ContentViewsController().HasUnviewedCutscenes(Mia()));
    dates.GetOrNew(Mia(), "D1")->SetCompleteUtcTime(Now());
    // A reset makes the date playable again, so IsCompleted turns false, while IsOnceCompleted
    // remembers that it was played.
    Chats().ResetChatHistory("mia");
    EXPECT_EQ(Chats().GetStoryState(Mia()), StoryState::LastMessage);
    EXPECT_FALSE(dates.IsCompleted("mia", "d1"));
    EXPECT_TRUE(dates.IsOnceCompleted("mia", "d1"));
}

TEST_F(ChatsManagerTest, OfTwoChatsWithOneStoryOneIsRefundedOnce) {
    Match("mia");
    Match("twin");
    History().GetChatHistoryData("1").chaptersHistory[0]->paidChoiceIndices = std::set<std::string>{"a", "b"};
    Chats().AddNewBlurredPhoto("mia", "p1");
    Chats().OpenBlurredPhoto("mia", "p1");
    Chats().AddNewNotBoughtAudioMessage("mia", "v1");
    Chats().SetGoldenTicketPurchased("mia", 2, true);
    // Only twin gets a last opened date, and twin is the chat that stays, although the purchases
    // were made with mia. The golden ticket has to move over to it.
    Chats().SetLastOpenedDate("twin", Now());
    const int gems = Game::Player()->Gems();
    SaveAndRestart();
    SaveAndRestart();
    EXPECT_THAT(Chats().GetAllChats(), ElementsAre(&Who("twin")));
    // 2 * 69 + 175 = 313 gems come back. The game restarts twice, and a refund at each start would
    // give 626.
    EXPECT_EQ(Game::Player()->Gems(), gems + 2 * 69 + 175);
    EXPECT_EQ(Chats().GetPurchasedGoldenTicketTier("twin"), 2);
}
