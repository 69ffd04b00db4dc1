/*
 * Plays short dates, written as story text inside the tests, on the date screen and checks what
 * the player sees, what is paid and what is reported. A test usually calls Invite to write the
 * chapter and open the chat, Go to enter the date, Play for taps, waits and checks, and then
 * BreakOff or PlayToTheEnd. The common thread is that a date counts once, with the 40 points that
 * Invite puts on its end, however often it is interrupted, repeated or left in an unusual way.
 */
#include "game/Cutscene/CutsceneConfig.h"
#include "game/Screens/ActivitiesScreen.h"
#include "game/Screens/MainScreen.h"
#include "tests/game/Cutscene/DateTest.h"

#include <gmock/gmock.h>

using testing::Contains;
using testing::HasSubstr;

TEST_F(DateTest, AnInterruptedDateIsOfferedAgainAndCountsOnceWhenItIsFinished) {
    Invite("NPC: One # emotion=laugh\nNPC: Two");
    int completed = 0;
    Game::ChatsManager()->OnCutsceneCompleted.Add(Chat.Get(), [&] { ++completed; });
    for (int i = 0; i < 2; ++i) {
        // The second round sees One again, so an interrupted date starts from its first line and
        // not from where it was left.
        ASSERT_TRUE(Go() && Play("see One\ntap #Scene\npass 0.5\nsee Two") && BreakOff());
        EXPECT_EQ(Foot(), ChatBottomMenuType::Cutscene);
        EXPECT_EQ(Reported("cutscene_closed", "result"), "Aborted");
    }
    EXPECT_EQ(Closeness(), 0);
    // The double tap on the way back must not complete the date twice; the counters at the end
    // would show it.
    ASSERT_TRUE(Go() && Play("until \"Until next time\" tap #Scene\ndoubletap #BackFromDate"));
    // On disk before the curtain has opened.
    Storage disk = Disk();
    // This manager is built on the storage just read and shares no memory with the one of the
    // running game, so it knows the date is completed only if that was saved.
    EXPECT_TRUE(CutsceneManager(disk).IsCompleted("maren", "marend1"));
    ASSERT_TRUE(Play("until Afterwards\npass 2"));
    Reopen();
    EXPECT_TRUE(Play("see Afterwards\nsee On"));
    EXPECT_EQ(Closeness(), 40);
    EXPECT_EQ(completed, 1);
    EXPECT_EQ(Sent("cutscene_unlocked"), 1);
    // Two interrupted visits and the finished one make three openings, while the offer itself was
    // reported once.
    EXPECT_EQ(Sent("cutscene_opened"), 3);
}

TEST_F(DateTest, ANewLevelIsPaidAtOnceAndTheChatGoesOn) {
    Meet();
    SetGems(0);
    // The 40 points of the date lift these 90 to 130, and the new level on the way pays the 10
    // gems checked at the end. The gems start at zero so that nothing else hides in that sum.
    Her->CharacterProgressController().AddProgressValue(90, "");
    Invite("NPC: One");
    ASSERT_TRUE(Go() && Play("until \"Until next time\" tap #Scene\npass 3"));
    // The last page shows the date's points, although they are given only when the player goes back.
    EXPECT_EQ(Screen()->GetObject().FindByName("ExitLevel")->Get<Label>()->Text(), "2");
    ASSERT_TRUE(PlayToTheEnd());
    EXPECT_TRUE(Play("wait ChatScreen\nuntil Afterwards"));
    EXPECT_EQ(Game::Player()->Gems(), 10);
}

TEST_F(DateTest, ADateCountsWhenAPlateLeadsAwayFromItsLastPage) {
    Meet();
    SetGems(0);
    Her->CharacterProgressController().AddProgressValue(90, "");
    Invite("NPC: One");
    ASSERT_TRUE(Go() && Play("until \"Until next time\" tap #Scene"));
    // Another screen covers the last page and then everything but the main screen is closed, so
    // the button that leads back from the date is not tapped. The date still has to be completed
    // and paid.
    Game::ScreenManager()->CreateScreen<ActivitiesScreen>();
    Game::ScreenManager()->CloseScreensExceptMain();
    Open();
    EXPECT_TRUE(Play("until Afterwards"));
    EXPECT_EQ(Closeness(), 130);
    EXPECT_EQ(Game::Player()->Gems(), 10) << "the new level is paid, too";
}

TEST_F(DateTest, ADateContinuesAfterTwentyMinutesInTheBackground) {
    Invite("NPC: One\nNPC: Two");
    int completed = 0;
    Game::ChatsManager()->OnCutsceneCompleted.Add(Chat.Get(), [&] { ++completed; });
    // These steps are spliced in twice: in the middle, where the same line must still be shown
    // afterwards, and on the last page, where the date is completed before the player goes back.
    const std::string call = "focus lost\npass 20m\nfocus back\npass 1\n";
    ASSERT_TRUE(Go() && Play("see One\n" + call + "see One\ntap #Scene\npass 0.5\nsee Two"));
    ASSERT_TRUE(Play("until \"Until next time\" tap #Scene\n" + call + "see \"Until next time\""));
    // The phone may end the game while it is put away, so a finished date counts from then on.
    EXPECT_EQ(Closeness(), 40);
    EXPECT_EQ(completed, 1);
    ASSERT_TRUE(PlayToTheEnd());
    EXPECT_TRUE(Play("until Afterwards"));
    // Going back after that must not add the points a second time: 40, not 80.
    EXPECT_EQ(Closeness(), 40);
    EXPECT_EQ(completed, 1);
}

TEST_F(DateTest, ADateFinishedFromTheProfileIsOverInTheChatAndPaysOnce) {
    Invite("NPC: One");
    int completed = 0;
    Game::ChatsManager()->OnCutsceneCompleted.Add(Chat.Get(), [&] { ++completed; });
    const auto runner = MakeOwn<CutsceneRunner>();
    const auto replay = [&] {
        // The third argument is the chapter number. Invite wrote chapter 1, so the answers tapped
        // here are not from its text; the date id is what both share, and by it the chat knows
        // that its own date is over.
        runner->Run(*Her, {"marend1"}, 2, CutsceneScreen::FromProfile).Forget();
        // A second request right behind the first must not open a second screen: four calls in two
        // replays give the two openings counted at the end.
        runner->Run(*Her, {"marend1"}, 2, CutsceneScreen::FromProfile).Forget();
        return Play(
                   "wait CutsceneScreen 20\nuntil \"talk faster\" tap #Scene\ntap #Answer1\n"
                   "until \"about the plug\" tap #Scene\ntap #Answer1\nuntil \"Not tea\" tap #Scene\ntap #Answer1") &&
               PlayToTheEnd();
    };
    ASSERT_TRUE(replay());
    EXPECT_TRUE(Play("wait ChatScreen\nuntil Afterwards"));
    ASSERT_TRUE(replay());
    EXPECT_EQ(Closeness(), 40);
    EXPECT_EQ(completed, 1);
    EXPECT_EQ(Sent("cutscene_opened"), 2);
}

TEST_F(DateTest, CommandsComeBeforeTheirParametersAndTheStoryWaitsForANewBackground) {
    // A parameter belongs to the command before it. The 20 stands before changeBG and has no
    // effect, so Second is there 0.4 seconds after the tap. The 2 stands behind changeBGColor and
    // counts: Third is still missing after 1.4 seconds and comes with the tap after 2.4.
    Invite(R"(Narrator: First
CMD # duration=20 # changeBG=beach
Narrator: Second
CMD # changeBGColor=F00 # duration=2
NPC: Third # hidden_name
CMD # hideNPC
CMD # dance
Narrator: Fourth)");
    ASSERT_TRUE(Go());
    EXPECT_TRUE(
        Play("tap #Scene\ntap #Scene\npass 0.4\nsee Second\ntap #Scene\npass 1\ntap #Scene\npass 0.4\nunsee Third\n"
             "pass 1\ntap #Scene\npass 0.4\nsee Third\nsee ???"));
    EXPECT_FALSE(Person().IsHidden());
    // The character leaves before the entrance has ended.
    EXPECT_TRUE(Play("tap #Scene\npass 0.4\nsee Fourth"));
    EXPECT_TRUE(Person().IsHidden());
    // An unknown command is logged and passed over; Fourth was reached behind it.
    EXPECT_THAT(Errors, Contains("Unknown command : dance!"));
}

TEST_F(DateTest, SpokenAnswersAreShownAndActionsAreNot) {
    Invite(R"(CMD # changeBGColor=F00 # duration=20
* [ID a &Spoken]
- NPC: Heard # emotion=laugh
* [ID b &Done]
  CMD # action
- Narrator: Seen
Player: Line
Player: Nod # action
NPC: Last)");
    // The first answer is given while the background still changes.
    ASSERT_TRUE(Go());
    // The double tap picks the answer but must not tap it away, so Spoken stays until the next
    // tap. Done and Nod are marked as actions, and the story goes straight on to the line behind
    // them. The 22 seconds outlast the 20 of the background.
    EXPECT_TRUE(
        Play("doubletap #Answer1\npass 1\nsee Spoken\nunsee Heard\ntap #Scene\npass 0.5\nsee Heard\npass 22\n"
             "tap #Scene\ntap \"Done\"\npass 0.5\nunsee Done\nsee Seen\ntap #Scene\ntap #Answer1\npass 0.5\nsee Line\n"
             "tap #Scene\ntap \"Nod\"\npass 0.5\nsee Last"));
    EXPECT_EQ(Reported("Message_sent", "cutscene_id"), "marend1");
}

TEST_F(DateTest, AQuickTapSendsASingleLineButNoChoice) {
    Invite("NPC: First\nPlayer: Mine\nNPC: Second\n* [ID a &Spoken]\n* [ID b &Silent]\n- NPC: Last");
    // Both answers are tapped 0.3 seconds after the tap that brings them. Mine is the sole line on
    // offer and is sent, so First disappears. Spoken is one of two, and the tap is ignored: Silent
    // can still be seen.
    ASSERT_TRUE(Go() && Play("tap #Scene\npass 0.3\ntry \"Mine\"\npass 1\nunsee First\ntap #Scene\nsee Second\n"
                             "tap #Scene\npass 0.3\ntry \"Spoken\"\npass 1\nsee Silent"));
}

TEST_F(DateTest, ABoughtAnswerStaysFreeAndTheHintReplacesTheAnswers) {
    Invite("* [ID kiss $price_1 &Kiss]\n* [ID wait &Wait]\n- NPC: Oh");
    SetGems(100);
    ASSERT_TRUE(Go());
    EXPECT_TRUE(Screen()->FindBelow<CutsceneNavbar>()->IsForcedShowing());
    Window.Pass(1);
    EXPECT_EQ(CanvasGroup::AlphaOf(*Screen()->GetObject().FindByName("LeaveDate")), 1);
    // The answers are still there after about 11 seconds and have made way for the hint after 23.
    // A tap on the scene brings them back. The date is broken off after the purchase, so the
    // second visit meets the same answer again.
    ASSERT_TRUE(Play("pass 10\nsee Kiss\npass 12\nunsee Kiss\ntap #Scene\ntap \"Kiss\"\npass 3") && BreakOff());
    const int left = Game::Player()->Gems();
    EXPECT_LT(left, 100);
    ASSERT_TRUE(Go() && Play("tap \"Kiss\"\nuntil Oh tap #Scene"));
    // The price was paid on the first visit, so choosing Kiss again must leave the gems as they
    // are.
    EXPECT_EQ(Game::Player()->Gems(), left);
}

TEST_F(DateTest, TapsThatReadOnBuyNoAnswer) {
    Invite("NPC: Listen\n* [ID kiss $price_1 &Kiss]\n- NPC: Oh");
    SetGems(100);
    ASSERT_TRUE(Go());
    // Kiss is the sole answer, but it has a price, so a tap 0.6 seconds after it was called up
    // must not buy it. The same answer can be bought by the later tap.
    ASSERT_TRUE(Play("tap #Scene\npass 0.6\ntry \"Kiss\""));
    EXPECT_EQ(Game::Player()->Gems(), 100);
    ASSERT_TRUE(Play("tap \"Kiss\""));
    EXPECT_LT(Game::Player()->Gems(), 100);
}

TEST_F(DateTest, AnAnswerThatCostsIsWrittenInWhiteFromItsFirstAppearance) {
    Invite("* [ID wait &Wait]\n* [ID kiss $price_1 &Kiss]\n- NPC: Oh");
    ASSERT_TRUE(Go());
    // Reads the colour of the text inside an answer button. No further time passes between Go and
    // the checks, so a colour that is corrected later would be noticed.
    const auto ink = [](const char* answer) {
        return Screen()->GetObject().FindByName(answer)->FindByName("Answer")->Get<Label>()->GetColor();
    };
    EXPECT_NE(ink("Answer1"), Color::White);
    EXPECT_EQ(ink("Answer2"), Color::White);
}

TEST_F(DateTest, AnExpressionThatComesBackIsNotDecodedAgain) {
    Invite("NPC: One # emotion=laugh\nNPC: Two # emotion=shy\nNPC: Three # emotion=laugh");
    ASSERT_TRUE(Go());
    // A weak pointer does not keep the picture alive. If Three shows the same object, the date
    // itself has kept it, and if the pointer has expired at the end, the date has let go of it.
    const std::weak_ptr<const Sprite> laugh = Person().CurrentEmotionSprite();
    ASSERT_TRUE(Play("until Two tap #Scene\npass 2\nuntil Three tap #Scene"));
    EXPECT_EQ(Person().CurrentEmotionSprite(), laugh.lock());
    ASSERT_TRUE(PlayToTheEnd());
    WaitOutside();  // a picture stays while it is being decoded
    EXPECT_TRUE(laugh.expired());
}

TEST_F(DateTest, MissingPicturesDontStopADate) {
    // Four gaps in one date: an unknown background, a background without a name, an emotion in
    // capitals and one without a picture. LAUGH finds "laugh", and smug leaves that picture
    // standing, which is why it is still the current one at Two.
    Invite("CMD # changeBG=moon\nCMD # changeBG\nNPC: One # emotion=LAUGH\nNPC: Two # emotion=smug");
    ASSERT_TRUE(Go() && Play("until Two tap #Scene"));
    EXPECT_EQ(Person().CurrentEmotionSprite()->Name, "laugh");
    EXPECT_TRUE(PlayToTheEnd() && Play("until Afterwards"));
}

TEST_F(DateTest, ADateThatLoopsCanBeLeft) {
    // S2 jumps to itself without a line of text, so the story never gets to S3 and the end of the
    // date behind it.
    Invite("-> S2\n=== S2\nCMD # hideNPC\n-> S2\n=== S3");
    ASSERT_TRUE(Go() && Play("tap #Scene\npass 21\ntap #LeaveDate\ntap \"Yes\"\ntap #BackFromDate\nwait ChatScreen"));
    EXPECT_EQ(Foot(), ChatBottomMenuType::Cutscene);
}

TEST_F(DateTest, ADateWithoutPicturesEndsAsInterrupted) {
    Meet();
    AddBundle(BundlePathConstructor::GetCutsceneManifestPath("maren", "lost"), "manifest", R"({"cutsceneId": "lost"})");
    Invite("NPC: One", "lost");
    ASSERT_TRUE(Play("tap #GoOnDate"));
    // Waits up to 30 seconds, 300 steps of 0.1, for the exit page to come up without a tap. Go
    // would not do here, as it expects the call that opens a date.
    for (int i = 0; i < 300 && Screen()->FindBelow<ExitCutsceneScreen>()->IsHidden(); ++i) {
        Answer.Complete();
        Window.Pass(0.1);
    }
    ASSERT_TRUE(Play("tap #BackFromDate\nwait ChatScreen"));
    EXPECT_EQ(Foot(), ChatBottomMenuType::Cutscene);
    EXPECT_EQ(Closeness(), 0);
}

TEST_F(DateTest, TheChatGoesOnBehindADateWhoseIdIsAPath) {
    // Read as a path, the id climbs two folders and names a date that does exist. The chat must go
    // past it all the same and open nothing.
    Invite("NPC: One", "../../maren/manifests/cutscenes/marend1");
    EXPECT_TRUE(Play("until Afterwards"));
    EXPECT_EQ(Sent("cutscene_opened"), 0);
}

TEST_F(DateTest, TheChatSkipsADateOfALaterGameVersion) {
    Meet();
    AddBundle(BundlePathConstructor::GetCutsceneManifestPath("maren", "marend1"), "manifest",
              R"({"cutsceneId": "marend1", "version": {"major": 2, "minor": 0, "patch": 0}})");
    // The date has a fork, so the chat has to get to the end of it without an answer from the
    // player.
    Invite("* [ID a &A]\n* [ID b &B]\n- NPC: One");
    EXPECT_TRUE(Play("until Afterwards"));
    EXPECT_EQ(Reported("cutscene_skiped", "cutscene_version"), "2.0.0");
    EXPECT_THAT(Errors, Contains(HasSubstr("Unsupported version: 2.0.0")));
    Reopen();
    EXPECT_EQ(Game::CutsceneManager()->IsOnVergeOfCutscene("maren"), false) << "it lies behind the player";
}

TEST_F(DateTest, ACrossFadeInTheMiddleOfAnotherEndsOnTheNewPicture) {
    // Three arrives one second into the five-second fade to Two. Its own duration is not a number,
    // and the fade must still be over within half a second.
    Invite("NPC: One # emotion=laugh\nNPC: Two # emotion=shy # duration=5\nNPC: Three # emotion=sad # duration=x");
    ASSERT_TRUE(Go() && Play("tap #Scene\npass 1\ntap #Scene\npass 0.5"));
    EXPECT_EQ(Person().Get<TextureBlender>()->AnimationsInProgressCount(), 0);
    const auto shown = Person().GetObject().FindAllBelow<Image>(false);
    // One image is left below the character, so neither laugh nor the half-faded shy remains
    // behind the new picture.
    ASSERT_EQ(shown.size(), 1);
    EXPECT_EQ(shown[0]->GetSprite()->Name, "sad");
    EXPECT_EQ(shown[0]->GetAlpha(), 1);
}

TEST(CutsceneConfigTest, WithoutConfiguredPointsThereAreNone) {
    EXPECT_EQ(CutsceneConfig().GetProgressPoints("maren", "marend1"), 0);
}
