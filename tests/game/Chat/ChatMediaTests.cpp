/*
 * Plays chats with photos, voice messages, level rewards and story endings in a real chat screen
 * and checks what is paid, saved, reported and shown. Most tests call Meet, write a short chapter
 * and open it, then drive the screen with small scripts passed to Play. Configs are placed in
 * Remote before Meet. Some steps skip the script and click a button or move the pointer directly,
 * where a single frame or one of several equal buttons matters. Balances are read from the game,
 * or from disk where saving at once is the point.
 */
#include "engine/Ui/Pointer.h"
#include "game/Ads/AdManager.h"
#include "game/Ads/Didomi/DidomiController.h"
#include "game/Analytics/PlayerSegmentationManager.h"
#include "game/AssetBundles/BundlesManager.h"
#include "game/Characters/CharacterProgressController.h"
#include "game/Chat/ChatObjects/ChatAudioMessageView.h"
#include "game/Chat/ChatObjects/Waveform.h"
#include "game/Cheats/ChatTestContentController.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Managers/Audio/AudioManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/TimeManager.h"
#include "game/UI/UILayers.h"
#include "game/UIElements/CharacterIcons/MoodPicture.h"
#include "game/UIElements/Chat/ChatMediaMessageView.h"
#include "tests/engine/Sound/Wave.h"
#include "tests/game/Chat/ChatScreenTest.h"

namespace {

// An ad manager that shows nothing: it keeps the callback of a started advert, and the test
// decides how and when the advert ends.
struct Adverts : AdManager {
    /// Uses the game's placements: a rewarded video of any other one isn't reported.
    Adverts()
        : AdManager(*Game::Storage(), *Game::GameBalance(), *Game::TimeManager(), *Game::SegmentationManager(),
                    *Game::DidomiController()) {}

    bool HasInterstitials = false;
    // Holds the latest advert's callback, so a test must finish one advert before it starts the
    // next.
    Callback Running;
    bool IsPlacementReadyAndAvailable(std::string_view name) const override {
        return name == AdPlacements::ImproveRelationship;
    }
    // Works on the level reward of 10 gems, which leads to the offer to "make it 30".
    int GetReward(std::string_view) const override { return 3; }
    void ShowRewardedVideo(std::string_view, Callback callback, bool) override { Running = std::move(callback); }
    bool IsCanShowInterstitial(std::string_view, bool) override { return HasInterstitials; }
    void ShowInterstitial(std::string_view, Callback callback, bool, bool) override { Running = std::move(callback); }
};

/// Maren's photos: 1 is free, 2 costs 80 gems or 15 tickets, 3 and 4 cost 100 or 20, 6 is hot. Voice message 2 is hot.
class ChatMediaTest : public ChatScreenTest {
protected:
    ChatMediaTest() {
        // Index 2 is marenp2: it leaves 20 of 100 gems when it is bought.
        Remote["photo_prices_config"] = R"({"PricesByIndex": [{"Index": 2, "Price": {"gems": 80, "tickets": 15}}]})";
    }
    // Starts the chapter afresh with the given messages and plays up to the first answer. An open
    // chat is closed before its history is reset, so that the screen isn't showing the messages
    // being removed. A failed assertion in here ends this helper but not the test that called it.
    void Receive(const std::string& lines) {
        if (Chat) {
            Chat->CloseScreen();
            Window.Pass(0.1);
            Game::ChatsManager()->ResetChatHistory(*Her);
        }
        // The answers after the messages keep the story from finishing. Tapping "Go on" proves
        // that the chat still reacts, and the second choice holds the story open after that.
        WriteChapter(1, lines + "\n* [ID on &Go on]\n- NPC: After\n* [ID more &More]\n- NPC: Enough");
        Open();
        ASSERT_TRUE(Play("until \"Go on\"\npass 1\n"));
    }
    // The chat must be open and contain the name. Inactive objects are found as well, which the
    // checks of IsActive need.
    Object& Named(std::string_view name) const { return *Chat->GetObject().FindByName(name); }
    ChatAudioMessageView& Voice(std::string_view id) const { return *Named(id).Get<ChatAudioMessageView>(); }
    // Presses the button of one given message without a pointer. That tells apart messages whose
    // buttons share a name, and it works while no time passes.
    static void Click(Object& view, std::string_view button) { view.FindByName(button)->Get<Button>()->Click(); }
    // Visibility is asked first, so that an object is fetched only for messages that are on the
    // screen.
    bool IsInSight(std::string_view id) const {
        for (int index = 0; index <= Scroll().LastViewDataIndex(); ++index)
            if (Scroll().IsMessageVisible(index) && Scroll().TryGetChatObject(index)->GetName() == id) return true;
        return false;
    }
    bool IsBlurred(const char* id) const { return Game::ChatsManager()->IsChatPhotoBlurred(*Her, id); }
    float Closeness() const { return Her->CharacterProgressController().ProgressValue(); }
    static int Amount(CurrencyType currency) { return Game::CurrenciesManager()->GetAmount(currency); }
    static void Give(CurrencyType currency, int amount) {
        Game::CurrenciesManager()->AddCurrency(currency, amount, "");
    }
    static AudioSourcePlayer& Speaker() { return Game::AudioManager()->GetAudioMessagesSourcePlayer(); }
};

TEST_F(ChatMediaTest, APhotoIsPaidOnceInEachWay) {
    struct Way {
        const char *Photo, *Button, *Event;
        int Gems, Tickets, HotTickets;  ///< what is left
        bool IsGolden = false;
    };
    // Each opened photo brings 7 points, so the five below end at 35.
    Remote["chat_balance_config"] = R"({"Values": [{"Key": "open_photo_progress", "Value": 7}]})";
    Meet();
    SetGems(100);
    Give(CurrencyType::PhotoTickets, 21);
    Give(CurrencyType::HotPhotoTickets, 22);
    int plain = 0, hot = 0;
    Game::ChatsManager()->OnPhotoRevealed.Add(Her, [&] { ++plain; });
    Game::ChatsManager()->OnHotPhotoRevealed.Add(Her, [&] { ++hot; });
    // The balances carry over, so the order of the rows is fixed: 100 gems less 80 leave 20, 21
    // tickets less 20 leave 1, and 22 hot tickets less 20 leave 2. The free photo and the golden
    // ticket change none of them.
    for (const Way& way : {Way{"marenp1", "ForFree", "open_photo_free", 100, 21, 22},
                           Way{"marenp2", "ForGems", "diamonds_spent", 20, 21, 22},
                           Way{"marenp3", "ForTickets", "photo_tickets_spent", 20, 1, 22},
                           Way{"marenp6", "ForTickets", "photo_tickets_spent", 20, 1, 2},
                           Way{"marenp4", "ForFree", "open_photo_golden_ticket", 20, 1, 2, true}}) {
        SCOPED_TRACE(way.Photo);
        Receive(fmt::format("CMD # image={}", way.Photo));
        // The ticket comes after the message is shown, so the open chat has to switch its button
        // to ForFree by itself.
        if (way.IsGolden) Game::ChatsManager()->SetGoldenTicketPurchased(*Her, 1, true);
        ASSERT_TRUE(IsBlurred(way.Photo));
        // The double tap checks that a second tap during the opening neither pays nor reveals
        // again.
        ASSERT_TRUE(Play(fmt::format("doubletap #{}\nwait CharacterGalleryScreen\ntap #Close\n", way.Button)));
        EXPECT_FALSE(IsBlurred(way.Photo));
        EXPECT_EQ(Reported(way.Event, "photo_id"), way.Photo);
        EXPECT_EQ(Game::Player()->Gems(), way.Gems);
        EXPECT_EQ(Amount(CurrencyType::PhotoTickets), way.Tickets);
        EXPECT_EQ(Amount(CurrencyType::HotPhotoTickets), way.HotTickets);
        ASSERT_TRUE(Play("tap \"Go on\"\n")) << "the chat answers again";
    }
    // A hot photo raises its own event and not the plain one as well.
    EXPECT_EQ(plain, 4);
    EXPECT_EQ(hot, 1);
    EXPECT_EQ(Closeness(), 5 * 7);
}

TEST_F(ChatMediaTest, TooFewGemsOpenNothingAndEnoughAreSavedWithThePhoto) {
    Meet();
    // One gem short of the price of 80.
    SetGems(79);
    Receive("CMD # image=marenp2");
    ASSERT_TRUE(Play("tap #ForGems\nwait MinistorePopup\n"));
    EXPECT_TRUE(IsBlurred("marenp2"));
    EXPECT_EQ(Closeness(), 0);

    SetGems(80);
    const std::string before = Disk().ItemText("ChatsManagerData");
    // No time passes between the click and the checks, so the gems and the opened photo have to be
    // on disk at once. If only one of them were saved, a crash would cost the player the gems or
    // give the photo away.
    Click(Named("marenp2"), "ForGems");
    EXPECT_EQ(GemsOnDisk(), 0);
    EXPECT_NE(Disk().ItemText("ChatsManagerData"), before);
    EXPECT_EQ(Disk().ItemText("ChatsManagerData"), Game::Storage()->ItemText("ChatsManagerData"));
}

TEST_F(ChatMediaTest, ContentThatFailsToLoadHasNoPriceAndCanBeRetried) {
    Meet();
    SetGems(1000);
    WriteChapter(1, "CMD # audio_message=marenv4\nCMD # image=marenp8\n* [ID on &Go on]\n- NPC: After");
    // The chapter's bundles are fetched while the connection works and are handed to the screen
    // directly. The chat itself therefore opens, and just the photo and the voice message fail.
    const std::vector<BundleRef> bundles = LoadBundles();
    Switch("down");
    Chat = ChatScreen::Open(*Her, bundles);
    // The price of 100 must stay hidden as long as there is nothing to sell.
    ASSERT_TRUE(Play("until \"This photo didn’t load.\"\nuntil \"It didn’t load.\"\nunsee \"100\"\n"));
    Switch("up");
    Window.Pass(15);
    // Both messages offer "Try again". Once the first has loaded, the same words find the other
    // one.
    ASSERT_TRUE(
        Play("tap \"Try again\"\npass 2\ntap \"Try again\"\npass 2\nsee \"Photo for you\"\nunsee \"Try again\"\n"));
}

TEST_F(ChatMediaTest, APhotoReleasedWhileItIsUnblurredUnblocksTheInput) {
    Meet();
    Receive("CMD # image=marenp1");
    Click(Named("marenp1"), "ForFree");
    // Takes the message object away in the middle of its animation. If the block on input ended
    // only with the animation, the tap on "Go on" would never arrive.
    Scroll().Reset();
    ASSERT_TRUE(Play("pass 2\nwait ChatScreen\ntap \"Go on\"\nsee \"After\"\n"));
}

TEST_F(ChatMediaTest, VoicesArePricedByLengthAndShareOnePlayer) {
    // The thresholds reach up to 2 and up to 200 seconds. Both recordings fall under the second,
    // so the plain one costs 30 gems and the hot one is shown at 75 gems or 5 tickets.
    Remote["audio_message_prices_config"] = R"({"defaultPrice": 1, "priceValueForLengthThreshold": [
        {"lenghtThreshold": 2, "prices": {"gems": 2}}, {"lenghtThreshold": 200, "prices": {"gems": 30, "tickets": 5}}]})";
    Meet();
    SetGems(100);
    Give(CurrencyType::HotVoiceTickets, 5);
    Receive("CMD # audio_message=marenv1\nCMD # audio_message=marenv2");
    // The double tap must pay once: 100 less 30 leaves 70.
    ASSERT_TRUE(Play("see \"75\"\ndoubletap \"30\"\npass 1\n"));
    EXPECT_EQ(GemsOnDisk(), 70);
    ASSERT_TRUE(Play("tap #ForTickets\npass 1\n"));
    EXPECT_EQ(Amount(CurrencyType::HotVoiceTickets), 0);
    EXPECT_EQ(Closeness(), 80);

    ChatAudioMessageView &first = Voice("marenv1"), &second = Voice("marenv2");
    Click(first.GetObject(), "Play");
    Window.Pass(2);
    // Starting the second message stops the first, because they use the same player. The first has
    // to remember its place of about 2 seconds, as the player has since held another clip.
    Click(second.GetObject(), "Play");
    Window.Pass(1);
    EXPECT_FALSE(first.CurrentAudioIsPlaying());
    EXPECT_TRUE(second.CurrentAudioIsPlaying());
    Click(first.GetObject(), "Play");
    EXPECT_NEAR(Speaker().AudioSource().Seconds(), 2, 0.2) << "it goes on where it was";

    Chat->CloseScreen();
    EXPECT_FALSE(Speaker().AudioSource().IsPlaying());
}

TEST_F(ChatMediaTest, TestersSeeWhichVoicesStillHoldATestRecording) {
    Meet();
    Receive("CMD # audio_message=marenv1");
    Object& voice = Voice("marenv1").GetObject();
    const auto isMarked = [&](int seconds, int rate) {
        // Makes a silent mono recording of the given length and rate.
        ChatTestContentController::Show(*Clip::FromBytes("voice", Wave(rate, 1, std::vector<int16_t>(seconds * rate))),
                                        voice);
        const Object* text = voice.FindChild("TestText");
        // A text that was never created and one that is switched off both count as no mark.
        return text && text->IsActive();
    };
    // Length and rate must both match: 6 seconds at 22050 are marked, 7 seconds or another rate
    // are not. The last call also checks that an earlier mark goes away.
    EXPECT_FALSE(isMarked(7, 22050));
    EXPECT_TRUE(isMarked(6, 22050));
    EXPECT_FALSE(isMarked(6, 33000));
}

TEST_F(ChatMediaTest, DraggingTheBarsSeeksInAVoiceMessage) {
    Meet();
    Receive("CMD # audio_message=marenv1");
    ChatAudioMessageView& voice = Voice("marenv1");
    // Positions are parts of the bars' width, from 0 at the left edge to 1 at the right. A value
    // such as 1.2 lets go beyond the bars.
    const auto drag = [&](float from, float to) {
        const Box bars = voice.FindBelow<Waveform>()->Place().WorldBox();
        const auto at = [&](float part) { return Vec2{bars.Min.X + bars.Width() * part, bars.Centre().Y}; };
        Pointers::Main().Down(0, at(from));
        Pointers::Main().Move(0, at(to));
        Pointers::Main().Up(0, at(to));
    };
    drag(0.1f, 0.5f);
    EXPECT_EQ(voice.Progress(), 0) << "it is locked";

    Game::ChatsManager()->SetGoldenTicketPurchased(*Her, 1, true);
    ASSERT_TRUE(Play("tap #ForFree\npass 1\n"));
    EXPECT_EQ(Ear->Count("open_voice_golden_ticket"), 1);
    // Seeking in a paused message moves the position without starting it; playing then goes on
    // from the middle.
    drag(0.1f, 0.5f);
    EXPECT_FALSE(voice.CurrentAudioIsPlaying());
    ASSERT_TRUE(Play("tap #Play\n"));
    EXPECT_NEAR(voice.Progress(), 0.5, 0.05);

    // A message that is playing keeps playing from the new place.
    drag(0.5f, 0.2f);
    EXPECT_TRUE(voice.CurrentAudioIsPlaying());
    EXPECT_NEAR(Speaker().AudioSource().Seconds() / Speaker().CurrentClipTotalTime(), 0.2, 0.01);
    // The position is held at the end, which also finishes the playback.
    drag(0.5f, 1.2f);
    EXPECT_FALSE(voice.CurrentAudioIsPlaying());
    EXPECT_EQ(voice.Progress(), 1);
    ASSERT_TRUE(Play("tap #Play\n"));
    EXPECT_LT(voice.Progress(), 0.1) << "from the beginning";
}

TEST_F(ChatMediaTest, AVerticalDragDoesNotSeekInAVoiceMessage) {
    Meet();
    Game::ChatsManager()->SetGoldenTicketPurchased(*Her, 1, true);
    Receive("CMD # audio_message=marenv1");
    ASSERT_TRUE(Play("tap #ForFree\npass 1\ntap #Play\npass 1\n"));
    ChatAudioMessageView& voice = Voice("marenv1");
    const Box bars = voice.FindBelow<Waveform>()->Place().WorldBox();
    // A seek to this point would put the progress close to 1, far from where it is after a second
    // of playing, so a wrong reaction can't be missed.
    const Vec2 nearTheEnd{bars.Max.X - 20, bars.Centre().Y};
    const float before = voice.Progress();
    Pointers::Main().Down(0, nearTheEnd);
    // The finger goes straight up, as in scrolling the chat. The message must play on both during
    // the drag and after it.
    Pointers::Main().Move(0, nearTheEnd + Vec2{0, -100});
    EXPECT_TRUE(voice.CurrentAudioIsPlaying());
    Pointers::Main().Up(0, nearTheEnd + Vec2{0, -100});
    EXPECT_NEAR(voice.Progress(), before, 0.02);
}

TEST_F(ChatMediaTest, AVoiceMessagePlaysDuringAnAdvertAndStopsWhenTheStoryRestarts) {
    Meet();
    Game::ChatsManager()->SetGoldenTicketPurchased(*Her, 1, true);
    Receive("CMD # audio_message=marenv1");
    ASSERT_TRUE(Play("tap #ForFree\npass 1\ntap #Play\npass 1\n"));
    // The events are raised by hand, as no advert runs. A voice message is meant to be heard
    // through it.
    AdManager::OnAdsStarted();
    EXPECT_TRUE(Speaker().AudioSource().IsPlaying());
    AdManager::OnAdsEnded();
    // The reset removes the message from the history while the screen stays open, so the sound has
    // to stop without the screen being closed.
    Game::ChatsManager()->ResetChatHistory(*Her);
    EXPECT_FALSE(Speaker().AudioSource().IsPlaying());
}

TEST_F(ChatMediaTest, ADamagedVoiceMessageCannotBeBoughtAndIsLoadedAgain) {
    Meet();
    WriteChapter(1, "CMD # audio_message=marenv4\n* [ID on &Go on]\n- NPC: After");
    const std::string id = BundlePathConstructor::GetAudioMessagePath(Her->GroupId, "marenv4");
    // Fetches the bundle once so that there is a copy on disk to damage. The handle lives in the
    // loop's header, so its reference is gone when the loop ends.
    for (const auto download = Game::BundlesManager()->LoadAndReturnBundleOrNull(id); !download.IsDone();)
        Window.Pass(0.05);
    Window.Pass(0.5);
    // The bundle itself stays readable and only the clip in it is broken, so the fault shows when
    // the sound is decoded. The stream is a temporary, so the file is complete before the chat
    // opens.
    std::ofstream(Services::Device().DataFolder() + "/_bundlesCache/" + id, std::ios::binary)
        << BundleWriter(id).AddClip("marenv4", "OggS and nothing more").Write();
    Open();
    Window.Pass(2);
    ASSERT_TRUE(Play("see \"It didn’t load.\"\n"));
    EXPECT_FALSE(Named("ForGems").IsActiveInScene());
    // The retry has to fetch a new copy, since reading the damaged one again would fail in the
    // same way.
    ASSERT_TRUE(Play("tap \"Try again\"\npass 2\n"));
    EXPECT_TRUE(Named("ForGems").IsActiveInScene());
}

TEST_F(ChatMediaTest, TheLockButtonBeginsWithTheMostExpensiveAffordableMessage) {
    Meet();
    // With 90 gems, photo 2 at 80 and the free photo 1 are affordable, while 3 and 4 at 100 are
    // not.
    SetGems(90);
    std::string lines;
    for (const char* id : {"marenp3", "marenp2", "marenp1", "marenp4"}) {
        lines += fmt::format("CMD # image={}\n", id);
        // The lines between push the photos apart, so that being in sight proves a real scroll.
        for (int i = 0; i < 16; ++i)
            lines += "NPC: Between\n";
    }
    Receive(lines);
    const auto next = [&](const char* id) { return Play("tap #ToLocked\npass 1\n") && IsInSight(id); };
    EXPECT_TRUE(Named("CanPay").IsActive());
    // The first tap goes to photo 2, the dearest one within reach. After that the button moves up
    // to 3, wraps round to 4 at the bottom and, once 2 is open, goes up to 1.
    EXPECT_TRUE(next("marenp2"));
    EXPECT_TRUE(next("marenp3"));
    EXPECT_TRUE(next("marenp4"));
    Game::ChatsManager()->OpenBlurredPhoto(*Her, "marenp2");
    EXPECT_TRUE(next("marenp1"));

    Game::ChatsManager()->OpenBlurredPhoto(*Her, "marenp1");
    // Photos 3 and 4 are left at 100 gems each, which 90 can't pay. The 20 tickets added next can,
    // and the mark must return without a new message.
    EXPECT_FALSE(Named("CanPay").IsActive());
    Give(CurrencyType::PhotoTickets, 20);
    EXPECT_TRUE(Named("CanPay").IsActive());

    Game::ChatsManager()->OpenBlurredPhoto(*Her, "marenp4");
    EXPECT_TRUE(next("marenp3"));
    EXPECT_FALSE(Named("ToLocked").IsActive()) << "the only one is in sight";
}

TEST_F(ChatMediaTest, TheLockButtonDoesNotCoverThePlayersLastMessage) {
    Meet();
    WriteChapter(1, "CMD # image=marenp2\nCMD # image=marenp3\nPlayer: Well\nPlayer: Well then");
    Open();
    ASSERT_TRUE(Play("until \"Well\"\ntap #Answer1\nuntil \"Well then\"\npass 1\n"));
    ASSERT_TRUE(Named("ToLocked").IsActive());
    const ChatObject& own = *Named("OutBubble").Get<ChatObject>();
    // Both of the player's messages have this name, so this makes sure that the one found is the
    // newest.
    ASSERT_EQ(Named("List").Children().back().Get(), &own.GetObject());
    // The lower edge of the bubble must not lie below the upper edge of the button, which is its
    // position plus its height.
    EXPECT_GE(own.Seated->Bottom, Named("Buttons").Place().Position().Y + Named("ToLocked").Place().Size().Y);
}

TEST_F(ChatMediaTest, ANewLevelShowsALaughingFaceAndADarkCounter) {
    Meet();
    Receive("NPC: Hello");
    Her->CharacterProgressController().AddProgressValue(100, "");
    ASSERT_TRUE(Play("wait DialogRewardScreen\npass 3\n"));
    const Image& laugh = *Game::ScreenManager()->GetTopScreen()->FindBelow<MoodPicture>()->Get<Image>();
    EXPECT_TRUE(laugh.GetSprite());
    EXPECT_EQ(laugh.GetAlpha(), 1);
    // The counter belongs to the shared layers and not to the reward screen, so the reference is
    // still good after the screen closes and the colour can be compared again.
    const Plate& counter =
        *Game::UILayers()->CurrencyCountersDefault()->FindByName("Global counter for [Gems]")->Get<Plate>();
    EXPECT_EQ(counter.GetColor(), Style::FindColor("Glass"));
    ASSERT_TRUE(Play("tap #Collect\nwait ChatScreen\n"));
    EXPECT_EQ(counter.GetColor(), Color::White);
}

TEST_F(ChatMediaTest, ANewLevelPaysAtOnceAndARewardedVideoPaysTheRest) {
    Meet();
    // Made after Meet, because it is built from the game's own managers, and handed out before the
    // level is reached.
    Adverts adverts;
    adverts.HasInterstitials = true;
    Game::Instance()->HandOut<AdManager>(adverts);
    SetGems(0);
    Receive("NPC: Hello");
    Her->CharacterProgressController().AddProgressValue(100, "");
    // The 10 gems are saved before the reward screen appears, so leaving the game there loses
    // nothing.
    EXPECT_EQ(GemsOnDisk(), 10);
    ASSERT_TRUE(Play("wait DialogRewardScreen\ntap #Continue\n"));
    // Neither a failed nor a cancelled advert pays or uses up the offer, which can be tapped
    // again.
    adverts.Running(AdvertisementResult::Failure);
    ASSERT_TRUE(Play("tap \"make it 30\"\n"));
    adverts.Running(AdvertisementResult::Canceled);
    EXPECT_EQ(Game::Player()->Gems(), 10);
    ASSERT_TRUE(Play("tap \"make it 30\"\n"));
    adverts.Running(AdvertisementResult::Success);
    // The video adds the missing 20 to the 10 already paid, so the total is 30 and not 40.
    EXPECT_EQ(Game::Player()->Gems(), 30);
    EXPECT_EQ(Reported("Adv_reward_video", "reward"), "30");
    ASSERT_TRUE(Play("wait ChatScreen\n"));
}

TEST_F(ChatMediaTest, APhotoDoesNotWaitForARewardOfZero) {
    Remote["general_balance_config"] = R"({"DialogRewardGems": 0})";
    Meet();
    // With 90 points the photo's own progress completes the level. The reward screen then comes
    // before the gallery, and a reward of zero must not keep the gallery from following.
    Her->CharacterProgressController().AddProgressValue(90, "");
    Receive("CMD # image=marenp1");
    ASSERT_TRUE(
        Play("tap #ForFree\npass 1\nwait DialogRewardScreen\npass 2\ntap \"Collect\"\nwait CharacterGalleryScreen\n"));
}

TEST_F(ChatMediaTest, AFinishedStoryIsRewardedOnceAndOnlyWhenItIsCollected) {
    Meet();
    SetGems(0);
    WriteChapter(1, "NPC: One.");
    WriteChapter(2, "NPC: Two.", "", 2);
    // The extra manifest field marks the last chapter, without which the story would not count as
    // finished.
    WriteChapter(3, "NPC: The end.\nCMD # statusOffline", R"(, "isLastChapter": true)", 3);
    Open();
    ASSERT_TRUE(Play("wait ChatStoryCompletedScreen 10\n"));
    // Closing the screen isn't collecting: nothing is paid, and the next visit offers the reward
    // again.
    Game::ScreenManager()->GetTopScreen()->CloseScreen();
    EXPECT_EQ(Game::Player()->Gems(), 0);

    Reopen();
    // Two taps pay one reward of 200 gems and 10 tickets.
    ASSERT_TRUE(Play("wait ChatStoryCompletedScreen 10\npass 1\ndoubletap \"Collect all\"\n"));
    EXPECT_EQ(GemsOnDisk(), 200);
    EXPECT_EQ(Amount(CurrencyType::VoiceTickets), 10);
    EXPECT_EQ(Foot(), ChatBottomMenuType::StoryCompleted);
    ASSERT_TRUE(Play("pass 4\nsee \"The end.\"\n"));

    Reopen();
    ASSERT_TRUE(Play("pass 4\nwait ChatScreen\n"));
    // The reset plays the story to its end a second time. The reward screen must stay away, and
    // the ending is reported just once.
    Game::ChatsManager()->ResetChatHistory(*Her);
    ASSERT_TRUE(Play("pass 6\nwait ChatScreen\n"));
    EXPECT_EQ(State(), ChatState::Completed);
    EXPECT_EQ(Game::Player()->Gems(), 200);
    EXPECT_EQ(Ear->Count("character_ending"), 1);
}

TEST_F(ChatMediaTest, TheEndOfAStoryWaitsWhileAThemeIsChosen) {
    Meet();
    WriteChapter(1, "NPC: One.");
    WriteChapter(2, "NPC: Two.", "", 2);
    // The pause after the answer leaves time to enter the theme mode before the story ends.
    WriteChapter(3, "* [ID bye &Bye]\n- CMD # pause=1\nNPC: The end.\nCMD # statusOffline",
                 R"(, "isLastChapter": true)", 3);
    Open();
    ASSERT_TRUE(Play("until \"Bye\"\ntap \"Bye\"\n"));
    Chat->SetSelectThemeMode(true);
    // Stops after 200 steps of 0.05, 10 seconds in all, so a story that never completes fails the
    // test instead of hanging it.
    for (int i = 0; i < 200 && State() != ChatState::Completed; ++i)
        Window.Pass(0.05);
    EXPECT_FALSE(Named("TalkBar").IsActive()) << "no kiss is to come";
    // The completion screen comes only after the player has left the theme choice and the profile.
    ASSERT_TRUE(Play("pass 4\ntap #CloseLooks\nwait ProfileScreen\ntap #Back\nwait ChatStoryCompletedScreen\n"));
}

TEST_F(ChatMediaTest, TheListOfChatsShowsTheLastMessage) {
    Meet();
    // One view serves all four kinds, so each Init has to replace the word of the one before.
    auto& view = Template::Create<ChatMediaMessageView>("UIElements/ChatMediaMessage", nullptr);
    for (const auto& [last, word] : {std::pair{"photo", "Photo"},
                                     {"hot_photo", "Hot photo"},
                                     {"audio", "Voice message"},
                                     {"hot_audio", "Hot voice message"}}) {
        view.Init(last);
        EXPECT_EQ(view.FindBelow<Label>()->Text(), word);
    }
}

}  // namespace
