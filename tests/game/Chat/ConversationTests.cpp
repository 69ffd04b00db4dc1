/*
 * Plays short Ink chapters, written inside the tests, through the chat and compares what the
 * player sees with what is stored. A test writes its chapters, starts the game and opens the chat
 * (Begin does this for chapter 1), then moves on with Play, Choose, Kiss and Step. Said,
 * Screen.Answers and Screen.Diary show the visible side, History and Chats the stored one. Many
 * tests then change a chapter, restart and open again, because the conversation has to be rebuilt
 * from the record and the chapter's present words. SaveAndRestart saves first, while a bare
 * StartGame stands for a game that was killed.
 */
#include "game/Managers/Chat/ChatsManagerData.h"
#include "tests/game/Chat/ChatWorld.h"

#include <gmock/gmock.h>

using testing::Contains;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

namespace {

// S1 to S3 are sessions with written waits of 30 and 60 minutes between them. Play({1, 0}) takes
// both priced lines of S1 and brings closeness to 10, while Play({0}) takes the free answer and
// stops before "Wow". Tests count positions in this text, so an added line shifts their expected
// numbers.
constexpr const char* First = R"(-> S1
=== S1
CMD # statusOnline
NPC: Hi {player_name}!
* [ID s1_c1_a &Nice to meet you]
  NPC: You too.
* [ID s1_c1_b $price_1 &You look stunning] # charEmoji=kiss
  NPC: Flatterer!
- CMD # image=p1
Player: $price_3 &Wow # charEmoji=smile
CMD # statusInactive=minutes:30
-> S2
=== S2
CMD # statusOnline
NPC: Back again.
CMD # statusInactive=minutes:60
-> S3
=== S3
CMD # statusOnline
NPC: Good night.
CMD # statusOffline
-> END
)";

// The lines are an argument and not part of the format string, so braces in them stay as they are.
// {0} is used twice because the divert and the knot it leads to must have the same name.
std::string OneSession(int session, const std::string& lines) {
    return fmt::format("-> S{0}\n=== S{0}\nCMD # statusOnline\n{1}\nCMD # statusOffline\n-> END\n", session, lines);
}

class ConversationTest : public testing::Test, public ChatWorld {
protected:
    // Writes chapter 1 before the game starts. A test that needs a second chapter from the
    // beginning has to write it before calling this.
    void Begin(const std::string& chapter, bool isLast = false) {
        Write(1, chapter, isLast);
        StartGame();
        Open();
    }
    double MinutesLeft() { return (Chats().GetCharacterOnlineTime("mia") - Now()).TotalMinutes(); }
    static float Closeness() { return Chats().GetCharProgress("mia"); }
    // Takes the live messages before the restart, since Said afterwards shows the rebuilt chat.
    // The chat is left open, so a test can go on from here.
    void ExpectTheSameAfterReopening() {
        const auto live = Said();
        SaveAndRestart();
        Open();
        EXPECT_EQ(Said(), live);
    }
};

}  // namespace

TEST_F(ConversationTest, AChatFromTheMatchToARestart) {
    Write(2, OneSession(4, "NPC: Morning."));
    Begin(First);
    EXPECT_EQ(Chats().IsFirstTimeChat("mia"), true);
    Play({1, 0});
    EXPECT_THAT(Said(),
                ElementsAre("(age)", "Hi Ann!", "> You look stunning +kiss", "Flatterer!", "(photo)", "> Wow +smile"));
    // The numbers are positions in Said, where "(age)" is 0: the bought answer is message 2 and
    // "Wow" is message 5.
    EXPECT_THAT(Screen.Diary, ElementsAre("kiss on 2", "smile on 5"));
    EXPECT_EQ(Closeness(), 10);
    EXPECT_EQ(State(), ChatState::Inactive);
    EXPECT_NEAR(MinutesLeft(), 30, 1);
    ASSERT_TRUE(Screen.IsKissOffered);

    Kiss();
    Kiss();  // a second quick tap
    Play();
    EXPECT_EQ(Said().back(), "Back again.");
    // The second tap must neither add a marker nor skip the next wait: the chat stands at "Back
    // again." with a new kiss on offer.
    EXPECT_EQ(std::ranges::count(Said(), "(kiss)"), 1);
    ExpectTheSameAfterReopening();
    EXPECT_TRUE(Screen.IsKissOffered);
    EXPECT_EQ(Chats().GetCharacterLastMessage("mia"), "Back again.");

    // The hour passes while the game is closed.
    SaveAndRestart();
    EXPECT_EQ(Chats().GetCharacterLastMessage("mia"), "Back again.");
    Step(3600);
    EXPECT_EQ(State(), ChatState::Online);
    Open();
    Play();
    EXPECT_EQ(Said().back(), "Good night.");
    EXPECT_EQ(State(), ChatState::Inactive);
    // The end of chapter 1 gives no minutes, unlike the waits inside it, yet two hours are due
    // because chapter 2 exists. The chat already counts as being in chapter 2 while it waits.
    EXPECT_NEAR(MinutesLeft(), 120, 1);
    EXPECT_EQ(Chat->CurrentChapterNumber(), 2);

    // These two hours pass in the open chat.
    Step(7200);
    Step(5);
    Play();
    EXPECT_EQ(Said().back(), "(absent)");
    EXPECT_EQ(Screen.Diary.back(), "offline");
    EXPECT_EQ(State(), ChatState::Offline);
    ExpectTheSameAfterReopening();

    // Half an hour later there is a last chapter.
    Step(1800);
    Write(3, OneSession(5, "NPC: The end."), true);
    SaveAndRestart();
    EXPECT_EQ(State(), ChatState::Inactive);
    EXPECT_EQ(Chats().GetStoryState(Mia()), StoryState::Unknown);
    Open();
    Play();
    EXPECT_TRUE(Screen.IsKissOffered);
    // The wait for a new chapter counts from the end of the previous one and not from the arrival
    // of the new one: 120 minutes less the 30 that have passed leave 90.
    EXPECT_NEAR(MinutesLeft(), 90, 1);
    Close();
    Step(90 * 60);
    Open();
    Play();
    EXPECT_EQ(Said().back(), "The end.");
    EXPECT_THAT(Screen.Diary, ElementsAre("completed"));
    Step(1);
    EXPECT_EQ(State(), ChatState::Completed) << "the time of the last wait is past";
    ExpectTheSameAfterReopening();

    Chats().ResetChatHistory("mia");
    Play({1, 0});
    EXPECT_EQ(Said().back(), "The end.") << "a session that was reached before begins without a wait";
    EXPECT_EQ(std::ranges::count(Said(), "(kiss)"), 0);
    // Choosing the bought answers again adds no closeness, which stays at 10, and the bought ID is
    // recorded once.
    EXPECT_EQ(Closeness(), 10);
    EXPECT_THAT(*History().GetChatHistoryData().chaptersHistory[0]->paidChoiceIndices, ElementsAre("s1_c1_b"));
    EXPECT_EQ(Heard->Count("chat_history_reset"), 1);
    EXPECT_EQ(Errors, "");
}

TEST_F(ConversationTest, PurchasesSurviveAKill) {
    Begin(First);
    Play();
    Open();  // right at the choice
    int bought = 0;
    Chats().OnPremiumMessageSent.Add(&Ears, [&] { ++bought; });
    // A copy, so that the same answer can be handed to the runner again whatever Choose does to
    // Screen.Answers.
    const InkChoiceVO paid = Screen.Answers.at(1);
    Choose(1);
    Chat->Runner().AcceptChoice(paid);  // a second quick tap
    Step(0.1);
    EXPECT_EQ(bought, 1);
    EXPECT_EQ(Closeness(), 5);

    // Nothing is saved by the test here, so the purchase is found again only if the game stored it
    // by itself when it was made. The character's reply wasn't reached and isn't in the rebuilt
    // chat.
    StartGame();
    Open();
    EXPECT_TRUE(History().IsChoiceAlreadyPurchased("s1_c1_b"));
    EXPECT_THAT(Said(), ElementsAre("(age)", "Hi Ann!", "> You look stunning +kiss"));
    Play({0});
    // The kiss on message 2 was shown before the kill and isn't played again; only the new
    // reaction appears.
    EXPECT_THAT(Screen.Diary, ElementsAre("smile on 5"));
    Kiss();
    StartGame();
    Open();
    Play();
    EXPECT_EQ(Said().back(), "Back again.");
}

TEST_F(ConversationTest, TheCharacterReadsPausesAndTypesWithDelays) {
    // The second line has 18 bytes in UTF-8 but 10 UTF-16 units, so a typing time that depends on
    // length also depends on how the length is counted.
    Begin(OneSession(1, "Player: " + std::string(100, 'a') + "\nCMD # pause=2.5\nNPC: Десять 😀.\nNPC: Unread"));
    std::vector<double> moments;
    const double start = Clock::SinceStart();
    Chat->Runner().OnTyping.Add(&Ears,
                                [&](ChatRunner::TypingState) { moments.push_back(Clock::SinceStart() - start); });
    Choose(0);
    // The clock moves by 0.01 seconds a step, and a moment is seen at most about one step late.
    // That allows tolerances as narrow as 0.015.
    while (moments.size() < 3)
        Step(0.01);
    // The first typing begins after 4 seconds: 2.5 are the pause written in the story, and the
    // other 1.5 pass after the player's long line.
    EXPECT_NEAR(moments[0], 1.5 + 2.5, 0.03);
    EXPECT_NEAR(moments[1] - moments[0], 0.5, 0.015);
    EXPECT_NEAR(moments[2] - moments[1], 0.53, 0.04);

    Close();
    EXPECT_EQ(Chats().GetCharacterLastMessage("mia"), "Unread");
    EXPECT_FALSE(Chats().IsLastMessageRead("mia"));
    Open();
    EXPECT_THAT(Said(), Contains("Unread"));
}

TEST_F(ConversationTest, AMissedLineGivesProgressOnceItIsRead) {
    Begin(OneSession(1, "NPC: One.\nNPC: Two. # fillBar=choose_right_emoji\nNPC: Three."));
    // Both conditions are needed: "One." has to be visible and the next line prepared but still
    // hidden. This is the moment when the record can be ahead of what the player has read.
    while (Said().back() != "One." || !Chat->Runner().IsNewInMessagePreparedButHidden())
        Step(0.1);
    // The game is put in the background, and killed there.
    Game::Storage()->Save();
    StartGame();
    EXPECT_FALSE(Chats().IsLastMessageRead("mia"));
    EXPECT_EQ(Closeness(), 0);
    Open();
    EXPECT_EQ(Said().back(), "Two.");
    // The hidden line appears on opening, without Play, and its progress of 10 is given then. The
    // second opening below must not give it again.
    EXPECT_EQ(Closeness(), 10);
    Open();
    Play();
    EXPECT_EQ(Closeness(), 10);
}

TEST_F(ConversationTest, UnusualLinesAndSkippedDatesCountTheSameInTheReplay) {
    Begin(OneSession(1, R"(No name here.
Mike: Nor an author.
CMD
CMD # startCutscene # cutscene_id=d1
NPC: On the date.
* [ID d_a &Yes]
- CMD # endCutscene
Player: One
* [ID c_a &Two]
- NPC: After.
Player: Three)"));
    // Two indices are enough, for "One" and "Two": the answer inside the date uses none, and
    // nothing of the date appears in Said. The replay has to pass over the same lines, or it would
    // stop at another answer than "Three".
    Play({0, 0});
    EXPECT_THAT(Said(), ElementsAre("(age)", "No name here.", "Nor an author.", "CMD", "> One", "> Two", "After."));
    ExpectTheSameAfterReopening();
    ASSERT_EQ(Screen.Answers.size(), 1u);
    EXPECT_EQ(Screen.Answers[0].answer, "Three");
}

TEST_F(ConversationTest, ThePlayersNameCannotAddTags) {
    Write(1, First);
    StartGame();
    Game::Player()->SetName("<b>CMD");
    Open();
    Play();
    // The angle brackets become similar characters and CMD loses its capitals, so the name can be
    // read neither as a text tag nor as the word that begins a command line.
    EXPECT_EQ(Said().back(), "Hi ‹b›Cmd!");
}

TEST_F(ConversationTest, AMissingAnswerCutsOnlyTheChapterInProgress) {
    // Both chapters use the same IDs, so an answer has to be looked up in its own chapter's
    // record. The first answer has a price, and the second is the one whose ID changes.
    const auto chapter = [](int session, const char* id) {
        return OneSession(session,
                          fmt::format("NPC: Well?\n* [ID x $price_1 &Dear]\n* [ID {} &Cheap]\n- NPC: So.", id));
    };
    Write(2, chapter(2, "old"));
    Begin(chapter(1, "old"));
    Play({1});
    Kiss();
    Play({1});
    ASSERT_EQ(State(), ChatState::Offline);

    Write(1, chapter(1, "new"));
    Write(2, chapter(2, "new"));
    SaveAndRestart();
    Open();
    // The lost answer of the finished chapter 1 is replaced by the free "new", and the chapter
    // stays whole. Chapter 2 is cut back to its question, which makes the character online again.
    EXPECT_THAT(Said(), ElementsAre("(age)", "Well?", "> Cheap", "So.", "(kiss)", "Well?"));
    EXPECT_EQ(State(), ChatState::Online);
    EXPECT_THAT(Screen.Answers, IsEmpty()) << "the popup comes first";
    Screen.AcceptReset();
    Play({0});
    const auto& chapters = History().GetChatHistoryData().chaptersHistory;
    EXPECT_THAT(chapters[0]->userChoiceIndexes, ElementsAre("new"));
    EXPECT_THAT(chapters[1]->userChoiceIndexes, ElementsAre("x"));
    ExpectTheSameAfterReopening();
}

TEST_F(ConversationTest, ANewVersionRestartsTheChapterOnce) {
    Begin(First);
    Play({0});
    // S4 can't be reached, as S3 ends the story, so the words that are played don't differ. The
    // higher version alone, 1.0.1 after 1.0.0, starts the chapter again.
    Write(1, std::string(First) + "=== S4\nNPC: One more.\n-> END\n", true, {1, 0, 1});
    Open();
    EXPECT_THAT(Said(), IsEmpty());
    Screen.AcceptReset();
    Play({0});
    ExpectTheSameAfterReopening();
    EXPECT_EQ(Heard->Count("chat_history_wiped"), 1);

    // What was played after a restart is kept, and so is the end of a completed story.
    Write(1, OneSession(1, "NPC: Short."), true, {2, 0, 0});
    Chats().ResetChatHistory("mia");
    Play();
    EXPECT_EQ(History().Chapter().version, (Version{2, 0, 0}));
    ASSERT_EQ(State(), ChatState::Completed);
    // Only the version in the manifest changes. A completed story must stay as it is, so the count
    // of wipes remains 1.
    Chapters[0].Manifest.version = {3, 0, 0};
    ExpectTheSameAfterReopening();
    EXPECT_EQ(Heard->Count("chat_history_wiped"), 1);
}

TEST_F(ConversationTest, ANewVersionWithoutItsStoryChangesNothing) {
    Begin(OneSession(1, "NPC: Hello."));
    Play();
    const std::string words = Chapters[0].Compiled;
    Write(1, OneSession(1, "NPC: All is new."), true, {1, 0, 1});
    // Puts the old words back under the new manifest and keeps the new ones for later.
    const std::string newWords = std::exchange(Chapters[0].Compiled, words);
    // Either the download has failed, or the studio couldn't be reached and the phone has only the new manifest.
    for (const bool hasFailed : {true, false}) {
        AreNewWordsLate = hasFailed;
        SaveAndRestart();
        Open();
        ExpectTheSameAfterReopening();
    }
    // The record keeps the version whose words were played, 1.0.0, although the manifest says
    // 1.0.1. The wipe comes later, once, when the new words are there.
    EXPECT_EQ(History().Chapter().version, (Version{1, 0, 0}));
    EXPECT_EQ(Heard->Count("chat_history_wiped"), 0);

    Chapters[0].Compiled = newWords;
    Open();
    EXPECT_EQ(Heard->Count("chat_history_wiped"), 1);
    Screen.AcceptReset();
    Play();
    EXPECT_THAT(Said(), ElementsAre("(age)", "All is new."));
}

TEST_F(ConversationTest, AChapterThatHasBecomeShorterStillEnds) {
    Begin(OneSession(1, "NPC: One.\nNPC: Two.\nPlayer: Three"), true);
    Play();
    Write(1, OneSession(1, "NPC: One."), true);
    // The record has reached "Two.", a position that the chapter no longer has. The version is the
    // same, so nothing is restarted, and the replay has to accept the earlier end.
    Open();
    Play();
    EXPECT_THAT(Said(), ElementsAre("(age)", "One."));
    EXPECT_EQ(State(), ChatState::Completed);
}

TEST_F(ConversationTest, EndlessAndUnreadableStoriesStop) {
    // The first circle yields no text at all, and the second is a date that never finishes. Its
    // choice is written with "+", which Ink offers again each time, so the circle can't run out of
    // answers.
    for (const char* circle :
         {"CMD # pause=0\n-> S1\n", "CMD # startCutscene # cutscene_id=d\n-> R\n=== R\n+ [ID a &A]\n- -> R\n"}) {
        Begin(std::string("-> S1\n=== S1\n") + circle);
        if (!Screen.Diary.empty()) continue;  // the chapter was refused
        Play();
        EXPECT_TRUE(Chat->Runner().IsPause());
    }
    Write(2, "-> END\n");
    // Half a JSON text, which can't be parsed. The "[]" below is valid JSON but no story, and both
    // have to end in an error on the screen instead of a crash.
    Chapters[1].Compiled = "{\"root\":";
    Begin(OneSession(1, "NPC: Fine."));
    Play();
    EXPECT_THAT(Screen.Diary, ElementsAre("error"));
    Chapters[0].Compiled = "[]";
    Open();
    EXPECT_THAT(Screen.Diary, ElementsAre("error"));
    EXPECT_THAT(Errors, HasSubstr("Unexpected story null ref"));
}

TEST_F(ConversationTest, AnOldSaveKeepsItsBoughtAnswers) {
    Write(1, First);
    StartGame();
    // This record has no list of paid answers, so the purchase must be derived from the chosen
    // answer and its price in the story. Message 3, counted from "(age)" as 0, is "Flatterer!".
    ReadJson(R"({"chaptersHistory":[{"version":{"major":1},"chapterId":"1","userChoiceIndexes":["s1_c1_b"],
                 "lastMessageIndex":3}]})",
             History().GetChatHistoryData());
    Open();
    EXPECT_EQ(Said().back(), "Flatterer!");
    EXPECT_TRUE(History().IsChoiceAlreadyPurchased("s1_c1_b"));
    EXPECT_EQ(History().GetAchievedSessionId(), 1);
}

TEST_F(ConversationTest, APaidSessionNeverBeginsByWaiting) {
    IsSessionSold = true;
    Begin(First);
    Play({0, 0});
    // A day is far more than the written 30 minutes, but the passing of time must not open a
    // session that is sold.
    Step(86'400);
    Open();
    Play();
    EXPECT_EQ(Chats().GetStoryState(Mia()), StoryState::NextSessionPaid);
    Chat->ContinueStory(SessionTransitionType::PaidSessionPurchased);
    // The game is killed at once, and the next start brings a new version of the chapter.
    Write(1, std::string("NPC: Hm.\n") + First, false, Version(2, 0, 0));
    StartGame();
    Open();
    Screen.AcceptReset();
    Play({0, 0});
    EXPECT_THAT(Said(), Contains("Back again.")) << "it isn't sold twice";
}

TEST_F(ConversationTest, APaidSessionOfANewChapterIsSoldAlsoAfterTwoStarts) {
    Begin(OneSession(1, "NPC: Hello."));
    Play();
    ASSERT_EQ(State(), ChatState::Offline);
    Write(2, OneSession(2, "NPC: Morning."));
    IsSessionSold = true;
    Step(86'400);
    // The second start reads what the first one saved after chapter 2 had appeared. The price must
    // survive this, and also two visits without a purchase.
    SaveAndRestart();
    SaveAndRestart();
    for (int visits = 0; visits < 2; ++visits) {
        Open();
        Play();
        EXPECT_EQ(Chats().GetStoryState(Mia()), StoryState::NextSessionPaid);
    }
    Chat->ContinueStory(SessionTransitionType::PaidSessionPurchased);
    SaveAndRestart();
    Open();
    Play();
    EXPECT_THAT(Said(), Contains("Morning."));
    EXPECT_THAT(Said(), Contains("(paid)"));
    ExpectTheSameAfterReopening();
}

TEST_F(ConversationTest, AStoryCanEndWithALineThatWasReadBefore) {
    Begin(OneSession(1, "NPC: Hello."));
    Play();
    ASSERT_EQ(State(), ChatState::Offline);
    Write(1, OneSession(1, "NPC: Hello."), true);
    SaveAndRestart();
    Open();
    // No Play is needed: there is no new line that could bring the end, so opening the chat has to
    // notice that the chapter is now the last.
    EXPECT_THAT(Screen.Diary, ElementsAre("completed"));
    EXPECT_EQ(State(), ChatState::Completed);
    ExpectTheSameAfterReopening();
}

TEST_F(ConversationTest, AnEmojiOfferExpiresOnItsOwnMessage) {
    std::string lines = "NPC: Look. # id=m # playerEmoji=(smile,a)(heart,b)";
    for (int answers = 0; answers < 11; ++answers)
        lines += "\nPlayer: Hm";
    Write(2, OneSession(2, lines));
    Begin(OneSession(1, "NPC: Hello."));
    Play();
    Kiss();
    Play({0, 0, 0, 0, 0, 0, 0, 0, 0, 0});
    // The offer belongs to message 3, after "(age)", "Hello." and "(kiss)", although it is the
    // first line of its own chapter. Ten answers leave it standing, and the eleventh withdraws it
    // and removes its data.
    EXPECT_THAT(Screen.Diary, ElementsAre("offer on 3"));
    Choose(0);
    EXPECT_THAT(Screen.Diary, ElementsAre("offer on 3", "withdrawn on 3"));
    EXPECT_FALSE(History().GetDynamicEmojiDataById("m"));
}

TEST_F(ConversationTest, ARestartInTheMiddleOfALineBeginsCleanly) {
    Begin(First);
    bool isTyping = false;
    Chat->Runner().OnTyping.Add(&Ears, [&](auto state) { isTyping = state == ChatRunner::TypingState::Started; });
    while (!isTyping)
        Step(0.1);
    Chats().ResetChatHistory("mia");
    // The reset has to report the end of typing, or the screen would go on showing a line that is
    // gone. The index of 1 below shows that the interrupted line isn't counted twice.
    EXPECT_FALSE(isTyping);
    Play();
    EXPECT_THAT(Said(), ElementsAre("(age)", "Hi Ann!"));
    EXPECT_EQ(History().CurrentMessageIndex(), 1);
}

TEST_F(ConversationTest, ARemovedChapterThatReturnsContinuesWhereItWas) {
    Write(2, OneSession(2, "NPC: Two.\nPlayer: Go on"));
    Begin(OneSession(1, "NPC: One."));
    Play();
    Kiss();
    Play();
    const auto both = Chapters;
    Chapters.pop_back();  // as in a language with fewer chapters
    SaveAndRestart();
    Open();
    Play();
    // The messages of the absent chapter disappear together with the kiss that led to it, but
    // their record is kept, which the second half relies on.
    EXPECT_THAT(Said(), ElementsAre("(age)", "One.", "(absent)"));

    Chapters = both;
    SaveAndRestart();
    Open();
    Play({0});
    EXPECT_THAT(Said(), ElementsAre("(age)", "One.", "(kiss)", "Two.", "> Go on", "(absent)"));
}

TEST_F(ConversationTest, ATemporarilyBrokenChapterChangesNoRecord) {
    Begin(First);
    Play({1, 0});
    Kiss();
    Play();
    Close();
    const Chapter whole = Chapters[0];
    const auto said = Said();
    const std::string saved = WriteJson(History().GetChatHistoryData());
    std::string withoutKnot = whole.Compiled;
    const std::string way = R"("->":"S2")";
    // Lets the divert to S2 lead to a knot that doesn't exist. If the compiled text no longer
    // contains this divert, replace throws, so the test can't pass without having broken anything.
    withoutKnot.replace(withoutKnot.find(way), way.size(), R"("->":"S9")");
    Write(1, "-> END\n");
    // The list holds copies of both strings, so assigning to Chapters[0] inside the loop doesn't
    // change the next round.
    for (const std::string& broken : {withoutKnot, Chapters[0].Compiled}) {
        Chapters[0].Compiled = broken;
        Open();
        EXPECT_THAT(Screen.Diary, ElementsAre("error"));
        EXPECT_EQ(WriteJson(History().GetChatHistoryData()), saved);
    }
    Chapters[0] = whole;
    Open();
    EXPECT_EQ(Said(), said);
    Play();

    // Also when the chapter breaks off after the player's position: the next chapter would begin.
    Write(1, OneSession(1, "NPC: One.\nPlayer: Two"));
    Write(2, OneSession(2, "NPC: Not yet."));
    Chapters[0].Compiled = withoutKnot;
    Chats().ResetChatHistory("mia");
    SaveAndRestart();
    Open();
    Play({1, 0});
    Kiss();
    Play();
    EXPECT_THAT(Screen.Diary, Contains("error"));
    // A story that breaks off must not count as finished, or the record would move on to chapter
    // 2.
    EXPECT_EQ(History().CurrentChapterId(), "1");
}

TEST_F(ConversationTest, ARemovedLineSkipsNoWait) {
    const std::string rest =
        "CMD # statusInactive=minutes:30\n-> S2\n=== S2\nCMD # statusOnline\nNPC: Two.\nNPC: Three.";
    IsSessionSold = true;
    Begin(OneSession(1, "NPC: One.\nNPC: I did.\n" + rest));
    Play();
    Write(1, OneSession(1, "NPC: One.\n" + rest));
    SaveAndRestart();
    Open();
    Play();
    EXPECT_THAT(Said(), ElementsAre("(age)", "One."));
    EXPECT_EQ(Chats().GetStoryState(Mia()), StoryState::NextSessionPaid);
}

TEST_F(ConversationTest, AFinishedChapterWithANewLineStillEndsWithItsLastLine) {
    Write(2, OneSession(2, "NPC: Morning.\nNPC: Bye."));
    Begin(OneSession(1, "NPC: One.\n* [ID a &Yes]\n- NPC: Good night."));
    Play({0});
    Kiss();
    Play();
    ASSERT_EQ(State(), ChatState::Offline);
    Write(1, OneSession(1, "NPC: Zero.\nNPC: One.\n* [ID a &Yes]\n- NPC: Good night.\n* [ID b &Sleep]\n- NPC: Well."));
    Write(2, OneSession(2, "NPC: Morning.\nNPC: Coffee?\nNPC: Bye."));
    SaveAndRestart();
    Open();
    // Right after opening, the added lines are there in both chapters, even the new question with
    // its answer "Sleep", which the player is never asked.
    EXPECT_THAT(Said(), ElementsAre("(age)", "Zero.", "One.", "> Yes", "Good night.", "> Sleep", "Well.", "(kiss)",
                                    "Morning.", "Coffee?", "Bye.", "(absent)"));
    ExpectTheSameAfterReopening();
}

TEST_F(ConversationTest, NewLinesBeforeThePlayersPositionRepeatNoChoice) {
    // The hour becomes part of a format string, so it must not contain braces. The format is built
    // at run time, which is why fmt::runtime is needed.
    const auto writeWith = [this](const std::string& hour) {
        const std::string wait = "CMD # statusInactive=minutes:600\n-> S{0}\n=== S{0}\nCMD # statusOnline\n" + hour;
        Write(1, OneSession(1, "NPC: One.\n" + fmt::format(fmt::runtime(wait), 2) +
                                   "NPC: Two.\n* [ID a $price_1 &Yes] # charEmoji=kiss\n* [ID b &No]\n- NPC: Three.\n"
                                   "* [ID c &And?]\n- NPC: Good night.\n" +
                                   fmt::format(fmt::runtime(wait), 3) + "NPC: Four."));
    };
    writeWith("");
    StartGame();
    Open();
    Play();
    Kiss();
    Play({0});

    // In the middle of a session.
    const float closeness = Closeness();
    writeWith("Narrator: Dawn.\nNarrator: Rain.\n");
    SaveAndRestart();
    Open();
    Play();
    // "Three." was message 5, and with two new lines message 5 is "Two.", before the priced
    // question. The replay must still go past the question, without asking again or adding
    // closeness.
    EXPECT_THAT(Said(), ElementsAre("(age)", "One.", "(kiss)", "Dawn.", "Rain.", "Two.", "> Yes +kiss", "Three."));
    EXPECT_EQ(Closeness(), closeness);
    EXPECT_EQ(Screen.Answers.size(), 1u);

    // During a wait.
    Play({0});
    Step(300 * 60);
    writeWith("Narrator: Dawn.\nNarrator: Rain.\nNarrator: A tram.\n");
    SaveAndRestart();
    Open();
    Play();
    EXPECT_THAT(Said(), ElementsAre("(age)", "One.", "(kiss)", "Dawn.", "Rain.", "A tram.", "Two.", "> Yes +kiss",
                                    "Three.", "> And?", "Good night."));
    // Half of the 600 minutes had passed before the chapter changed, and the wait must not begin
    // anew.
    EXPECT_NEAR(MinutesLeft(), 300, 10);
    Step(300 * 60);
    Step(6);
    Play();
    // "Good night." is message 10, so the third session begins at 11. There is no kiss marker
    // between them, as the wait ran out by itself.
    EXPECT_EQ(Said().at(11), "Dawn.");
    EXPECT_EQ(Said().back(), "(absent)");
    ExpectTheSameAfterReopening();
}

TEST_F(ConversationTest, AnUnknownStateIsReadAsOnline) {
    // A number that stands for no known state must not make the saved chat unreadable.
    const auto chat = ReadJson<ChatData>(R"({"state": 9})");
    EXPECT_EQ(chat.State, ChatState::Online);
}
