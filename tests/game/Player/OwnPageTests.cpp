/*
 * Runs the whole game against a test studio and follows the player's own page from an empty
 * profile to a deleted account. A test sets the player's state directly, opens a screen through
 * OpenHub or OpenProfile, and acts through widget calls or Play scripts. Screens and tasks move on
 * while time passes, so a check usually follows Window.Pass or a "pass" step. The results are read
 * from the player, the save folder and the studio's list of devices. Restart begins the game again
 * from the saved files, so whatever a test finds afterwards has survived on disk.
 */
#include "engine/Core/Files.h"
#include "engine/Ui/TextInput.h"
#include "game/FeedbackSender.h"
#include "game/KVOD/StudioSignIn.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Preferences.h"
#include "game/Purchases/SilverVipMembershipManager.h"
#include "game/Screens/MainScreen.h"
#include "game/Storage/MetadataStorage.h"
#include "game/Synchronization/AccountDeletion.h"
#include "game/Synchronization/BindRewardConfig.h"
#include "game/Synchronization/BindRewardManager.h"
#include "game/Synchronization/SynchronizationWrapper.h"
#include "game/Tabs/ProfileTab/ProfileAvatarSelector.h"
#include "game/Tabs/ProfileTab/ProfileTab.h"
#include "services/LocalAuthentication.h"
#include "tests/game/Change.h"
#include "tests/game/Characters/PeopleTest.h"
#include "tests/game/RecordingDevice.h"

namespace fs = std::filesystem;
using testing::ElementsAre;

namespace {

class OwnPageTest : public PeopleTest {
protected:
    // The sign-in is prepared here, before any test body runs. The token source is static and
    // would outlive the test, so the destructor empties it for the next one.
    OwnPageTest() { SignInAtStudio(Address()); }
    ~OwnPageTest() override { LocalAuthentication::GiveToken = {}; }

    static Player& Me() { return *Game::Player(); }
    // Gives write access to the settings of the running game, so a test can change them between
    // two greetings without a restart.
    static BindRewardConfig& BindReward() { return Change(Game::GameBalance()->BindRewardConfig()); }
    // Onboarding is finished just once, but the main screen is created anew on each call and the
    // others are destroyed. A test can therefore call this again to get a page that reads the
    // player's current state.
    void OpenHub() {
        if (!Me().OnboardingCompleted()) Me().FinishTutorial();
        Game::ScreenManager()->CreateScreenAndDestroyOthers<MainScreen>();
        Window.Pass(0.5);
    }
    ProfileTab& OpenProfile() {
        OpenHub();
        ProfileTab& tab = *ProfileTab::GoTo();
        Window.Pass(0.5);
        return tab;
    }
    static bool IsShown(std::string_view name) { return OnTop(name).IsActive(); }
    /// Only the game's own files: the studio and the stand-ins share the folder.
    std::vector<std::string> SaveFiles() const {
        // The stem is compared, so a file counts whatever its extension, while the result keeps
        // the full name for a readable failure. "deleting" is the mark of an unfinished deletion,
        // so an empty list also proves that the mark is gone.
        std::vector<std::string> names;
        for (const auto& entry : fs::directory_iterator(Folder / "save"))
            if (const std::string name = entry.path().stem();
                name == "data" || name == "local" || name == "metadata" || name == "preferences" || name == "deleting")
                names.push_back(entry.path().filename());
        return names;
    }
    // The three seconds let the request finish before its result is read. A failed ASSERT leaves
    // just this helper and the calling test goes on, so later failures may have their cause here.
    void SignIn() {
        const Task<BindResult> bind = Game::Synchronization()->BindSocialNetwork(SsaSNType::G);
        Window.Pass(3);
        ASSERT_EQ(bind.Get(), BindResult::Success);
    }
    // Asks the studio itself, not the game: 1 means that the account is still there, 0 that the
    // deletion has reached the studio.
    std::size_t PhonesAtTheStudio() {
        return ParseJson(Wait(Http::Send({.Url = Address() + "/studio/devices"})).Body).size();
    }
    /// The popup that opens at a start now. It is closed again.
    std::string Greeting() {
        // An empty result means that no popup was due. The name is copied before the popup closes.
        // Closing is not collecting, so a reward that was offered stays open, but the showing
        // counts for the next interval.
        BaseScreen* popup = Game::BindRewardManager()->ShowRewardPopupsIfNeed();
        if (!popup) return "";
        const std::string name(popup->GetClass().Name);
        Window.Pass(0.5);
        popup->CloseScreen();
        Window.Pass(0.5);
        return name;
    }
};

TEST_F(OwnPageTest, AnEmptyProfileIsFilledIn) {
    // VIP comes second and stays on after the loop, which the check of "VipForEver" relies on. In
    // that round the current avatar is a VIP one, yet the last free avatar must still be filled
    // with a free one to return to.
    for (const bool isVip : {false, true}) {
        Me().SetPreferredGender(Gender::None);
        SetVip(isVip);
        Me().SetCurrentAvatarId("");
        Me().SetLastFreeAvatarId("");
        OpenProfile();
        EXPECT_EQ(Me().PreferredGender(), Gender::Everyone);
        EXPECT_EQ(Me().CurrentAvatarId(), isVip ? "avatar_vip_1" : "avatar_1");
        EXPECT_EQ(Me().LastFreeAvatarId(), "avatar_1");
        EXPECT_EQ(IsShown("GoldEdge"), isVip);
        EXPECT_EQ(IsShown("Crown"), isVip);
        EXPECT_EQ(IsShown("VipOffer"), !isVip);
    }
    EXPECT_TRUE(IsShown("VipForEver")) << "gold without a subscription has no end";
    SetVip(false);
    EXPECT_FALSE(IsShown("Crown")) << "the page follows the end of VIP";
    // 45 * 24 hours make 45 days. A moment later slightly less is left, and the label shows 44,
    // because a day that has begun is no longer counted.
    Game::SilverVipMembershipManager()->AddOrRefresh(45 * 24, false);
    Window.Pass(0.1);
    EXPECT_EQ(OnTop("VipTime").Get<Label>()->Text(), "Days left: 44");
}

TEST_F(OwnPageTest, TheGreetingsRepairAProfileOrLeadToItsPages) {
    Me().SetPreferredGender(Gender::None);
    OpenHub();
    Game::ScreenManager()->CreateScreen("PopUps/SetGenderPopup", "");
    ASSERT_TRUE(Play("tap #Everyone\npass 0.5"));
    EXPECT_EQ(Me().PreferredGender(), Gender::Everyone);
    Game::ScreenManager()->CreateScreen("PopUps/NewAvatarsPopup", "");
    ASSERT_TRUE(Play("tap #Close\npass 0.5"));
    EXPECT_EQ(Me().CurrentAvatarId(), "avatar_1");

    // The other button of each popup leads to a page instead of repairing the profile. The second
    // popup opens while the gender page is showing, so "unsee" checks that the avatar page has
    // replaced it.
    Game::ScreenManager()->CreateScreen("PopUps/SetGenderPopup", "");
    ASSERT_TRUE(Play("tap #Choose\npass 0.5\nsee \"Women\""));
    Game::ScreenManager()->CreateScreen("PopUps/NewAvatarsPopup", "");
    ASSERT_TRUE(Play("tap #Choose\npass 0.5\nsee \"This is me\"\nunsee \"Women\""));
}

TEST_F(OwnPageTest, AVipAvatarOpensTheVipPageForOthers) {
    OpenProfile();
    // Opening the profile has already filled in avatar_1. The tap on a VIP avatar must leave that
    // choice alone and lead to the subscription page.
    ASSERT_TRUE(Play("tap #Pencil\ntap #avatar_vip_2\nwait SubscriptionScreen"));
    EXPECT_EQ(Me().CurrentAvatarId(), "avatar_1");
    Game::ScreenManager()->GetTopScreen()->CloseScreen();
    SetVip(true);
    ASSERT_TRUE(Play("tap #Pencil\ntap #avatar_vip_2"));
    // Choosing a VIP avatar doesn't overwrite the free one, which is needed when VIP ends. The new
    // choice is on disk although the test never asks for a save.
    EXPECT_EQ(Me().LastFreeAvatarId(), "avatar_1");
    EXPECT_EQ(Disk().GetOrNew<PlayerData>()->CurrentAvatarId, "avatar_vip_2");
}

TEST_F(OwnPageTest, NamesAreKeptAsTypedAndAnEmptyOneIsRejected) {
    Me().SetName("Robin");
    OpenProfile();
    TextInput& field = *OnTop("Name").Get<TextInput>();
    // Pairs of what is typed and what must remain. The empty entry comes first because it falls
    // back to the name before it, still "Robin" here. Spaces, right-to-left text, markup and emoji
    // stay as they are, and 200 letters are cut to 40.
    const std::pair<std::string, std::string> cases[] = {{"", "Robin"},
                                                         {"  ", "  "},
                                                         {"ليلى", "ليلى"},
                                                         {"<b>Jo 🌻", "<b>Jo 🌻"},
                                                         {std::string(200, 'W'), std::string(40, 'W')}};
    for (const auto& [typed, kept] : cases) {
        // The field is emptied first so that the typed text stands alone, and losing the focus is
        // what stores it.
        field.Focus();
        field.SetText("");
        field.Type(typed);
        field.Unfocus();
        Window.Pass(0.1);
        EXPECT_EQ(field.Text(), kept);
        EXPECT_EQ(Me().Name(), kept);
        // The empty entry is left out because "Robin" was set without a save, so the disk need not
        // hold it yet.
        if (!typed.empty()) EXPECT_EQ(NameOnDisk(), kept);
    }
    // The field keeps its focus here, so the change of tab has to store the name by itself.
    field.Focus();
    field.SetText("Half");
    Game::ScreenManager()->FindScreen<MainScreen>()->ToSwipe();
    Window.Pass(0.1);
    EXPECT_EQ(Me().Name(), "Half") << "leaving the tab stores the name";
}

TEST_F(OwnPageTest, APageThatIsClosedWithoutSavingChangesNothing) {
    Me().SetInterests({"interest_food", "interest_music", "interest_travel", "interest_sports", "interest_pets"});
    const auto before = Me().Interests();
    OpenProfile();
    // Five interests are the limit: with 5/5 picked, a tap on "Books" is ignored and there is
    // nothing to save. Once "Food" is given up, "Books" fits and "Save" appears. Closing the page
    // then has to drop this draft.
    ASSERT_TRUE(
        Play("tap #Interests\ntap \"Books\"\nsee \"Pick 5: 5/5\"\nunsee \"Save\"\n"
             "tap \"Food\"\ntap \"Books\"\npass 0.2\nsee \"Save\"\nunsee \"Deck\""));
    Game::ScreenManager()->CloseScreensExceptMain();
    ASSERT_TRUE(Play("pass 0.5\nsee \"Deck\""));
    EXPECT_EQ(Me().Interests(), before);

    const bool wasLgbt = Me().IsLgbtPreferred();
    // The first visit changes both settings and goes back without saving. The second one saves
    // only "Women", so a draft that lived on would show up as a changed LGBT setting.
    ASSERT_TRUE(Play("tap #Wishes\ntap #Lgbt\ntap #Men\ntap #GenderBack\ntap #Wishes\ntap #Women\ntap \"Save\""));
    EXPECT_EQ(Me().PreferredGender(), Gender::Female);
    EXPECT_EQ(Me().IsLgbtPreferred(), wasLgbt);

    // The second tap on "Save" must not act on the page below, where "Language" has to stay
    // visible. The two seconds come before the restart, which then reads the interests from disk.
    ASSERT_TRUE(
        Play("tap #Interests\ntap \"Pets\"\ntap \"Books\"\ndoubletap \"Save\"\npass 0.5\nsee \"Language\"\npass 2"));
    Restart();
    EXPECT_THAT(Me().Interests(), testing::UnorderedElementsAre("interest_food", "interest_music", "interest_travel",
                                                                "interest_sports", "interest_books"));
}

TEST_F(OwnPageTest, InterestsAndAvatarsThatNoLongerExistAreHidden) {
    Me().SetCurrentAvatarId("gone");
    Me().SetInterests({"interest_food", "gone"});
    OpenProfile();
    // An unknown avatar hides the portrait instead of failing. An unknown interest gets no pill
    // and takes no place among the five, so the counter says 1/5 and not 2/5.
    EXPECT_FALSE(IsShown("Portrait"));
    EXPECT_EQ(OnTop("Pills").FindAllBelow<Label>().size(), 1u);
    EXPECT_TRUE(Play("tap #Interests\nsee \"Pick 5: 1/5\""));
}

TEST_F(OwnPageTest, WithoutAMailProgramTheAddressIsShown) {
    const auto phone = std::make_shared<RecordingDevice>();
    phone->CanOpen = false;
    Services::Use<Device>(phone);
    OpenProfile().SendFeedback();
    EXPECT_TRUE(Play("until \"support@halvoria.example\"\ntap \"Got it\""));

    // The task has to stay open as long as the address is on the screen, because its caller goes
    // on when it is done. Closing the popup completes it.
    const Task<> mail = FeedbackSender::Send("app_config_loader");
    EXPECT_TRUE(Play("pass 1\nuntil \"support@halvoria.example\""));
    EXPECT_FALSE(mail.IsDone()) << "a start that waits for it would cover the address";
    EXPECT_TRUE(Play("tap \"Got it\"\npass 1"));
    EXPECT_TRUE(mail.IsDone());
}

TEST_F(OwnPageTest, ThePopupForSigningInComesAfter7And14AndEvery28Days) {
    BindReward().PopupDelayDays = {7, 14, 28};
    Me().CommitPurchase(1);
    EXPECT_EQ(Greeting(), "") << "not before the welcome gift";
    Me().SetWelcomeBonusCollected(true);
    EXPECT_EQ(Greeting(), "BindRewardInfoPopup");
    // The first showing needs no interval. After that each delay counts from the previous showing,
    // and the last one repeats, hence 28 twice. One minute before the end nothing opens: for 7
    // days that is after 604740 seconds, and the remaining 60 bring the popup.
    for (const int days : {7, 14, 28, 28}) {
        Clock::Step(days * 86400. - 60);
        EXPECT_EQ(Greeting(), "") << days;
        Clock::Step(60);
        EXPECT_EQ(Greeting(), "BindRewardInfoPopup") << days;
    }
}

TEST_F(OwnPageTest, WithoutARewardOrAnIntervalThePopupForSigningInStaysAway) {
    BindRewardConfig& config = BindReward();
    Me().CommitPurchase(1);
    Me().SetWelcomeBonusCollected(true);
    config.Gems = 0;
    EXPECT_EQ(Greeting(), "");
    // An empty list of delays stops the repetitions but not the first showing, which is why the
    // popup still comes once and then not even after 1000 days.
    config.Gems = 200;
    config.PopupDelayDays.clear();
    EXPECT_EQ(Greeting(), "BindRewardInfoPopup");
    Clock::Step(1000 * 86400.);
    EXPECT_EQ(Greeting(), "");
}

TEST_F(OwnPageTest, PlayersWhoHaveNotPaidSeeThePopupAfterThreeSessions) {
    BindReward().SessionsBeforeFirstPopup = 3;
    Me().SetWelcomeBonusCollected(true);
    OpenHub();
    const CharacterInfo& maren = Match("maren");
    // Moving the chat to its next session finishes the one before. The limit of 9 ends the loop if
    // the total doesn't grow, so a fault shows as a failed check and not as an endless test.
    for (int session = 1; Game::ChatsManager()->GetTotalFinishedSessions() < 3 && session < 9; ++session) {
        EXPECT_EQ(Greeting(), "");
        Game::ChatsManager()->SetCurrentSessionNumber(maren, session);
    }
    // Greeting would close the popup, but its button is needed here, so the manager is asked
    // directly.
    ASSERT_TRUE(Game::BindRewardManager()->ShowRewardPopupsIfNeed());
    EXPECT_TRUE(Play("tap #Link\npass 0.5\nsee \"Sign in with FACEBOOK\"\nunsee \"Sign out\""));
}

TEST_F(OwnPageTest, TheSignInRewardIsPaidOnceAlsoAcrossAKill) {
    Me().SetWelcomeBonusCollected(true);
    SignIn();
    // The game ends between sign-in and reward, so the claim must come from the save. The popup is
    // then closed without collecting, and the first ClaimReward still pays while the second one
    // refuses.
    Restart();
    EXPECT_EQ(Greeting(), "BindRewardClaimPopup") << "closed without collecting";
    const int gems = Me().Gems();
    EXPECT_TRUE(Game::BindRewardManager()->ClaimReward());
    EXPECT_FALSE(Game::BindRewardManager()->ClaimReward());
    Restart();
    EXPECT_EQ(Me().Gems(), gems + 200);
    // A purchase would otherwise bring the invitation to sign in. The account is already bound and
    // its reward paid, so nothing may open.
    Me().CommitPurchase(1);
    EXPECT_EQ(Greeting(), "");
}

TEST_F(OwnPageTest, AnotherPhoneKeepsTheAccountUntilThisOneIsTouchedAgain) {
    SignIn();
    OpenHub();
    // Counts the sign-in requests that reached the studio. An upload in the background must not
    // add one, as this would take the account back from the other phone; the tap on "Back" must.
    const auto signIns = [this] { return Requests("ssa/sync/bindGoogle2").size(); };
    const std::size_t before = signIns();
    ASSERT_TRUE(Play("tap \"Store\"\npass 20"));
    Switch("age");
    WaitForUpload();
    EXPECT_EQ(signIns(), before);
    ASSERT_TRUE(Play("tap #Back\npass 1"));
    EXPECT_GT(signIns(), before);
}

TEST_F(OwnPageTest, DeletingNeedsATickAndFiveSeconds) {
    OpenProfile().DeleteData();
    Window.Pass(0.5);
    EXPECT_FALSE(OnTop("Proceed").Get<CanvasGroup>()->CatchesTouches());
    // The minute without focus must not count, or the wait would be over on return. About four
    // seconds in the foreground leave the button at 1, and one more unlocks it. "Keep" then leaves
    // the account as it was.
    ASSERT_TRUE(
        Play("tap #Understood\ntap #Proceed\npass 0.5\nsee \"Delete in 5\u00A0s\"\n"
             "focus lost\npass 1m\nfocus back\npass 3.3\nsee \"Delete in 1\u00A0s\"\nunsee \"Delete everything\"\n"
             "pass 1\nsee \"Delete everything\"\ndoubletap #Keep\npass 0.5"));
    EXPECT_EQ(Ear->Count("delete_profile_confirmation"), 1);
    EXPECT_EQ(PhonesAtTheStudio(), 1u);
}

TEST_F(OwnPageTest, ADeletionThatFailsChangesNothing) {
    Me().SetName("Robin");
    Game::Instance()->SaveAllToStorage();
    // One refusal by the studio and one lost connection. Each attempt must end with false after
    // its message is closed, and the restart shows that the files were not removed before the
    // studio agreed.
    for (const char* trouble : {"fail?at=sync/archiveMe&code=NO", "down"}) {
        Switch(trouble);
        const Task<bool> deletion = AccountDeletion::Run();
        ASSERT_TRUE(Play("until \"That didn’t work\"\ntap \"Got it\"\npass 0.5")) << trouble;
        EXPECT_FALSE(deletion.Get());
        Switch("up");
    }
    Restart();
    EXPECT_EQ(Me().Name(), "Robin");
}

TEST_F(OwnPageTest, AfterADeletionNothingIsWrittenAgain) {
    Preferences::UserId("somebody");
    // Puts real files in the folder first, so that the empty list at the end proves a removal.
    Game::Instance()->SaveAllToStorage();
    Game::Instance()
        ->Build<StartScreensQueueManager>(*Game::WaitForLaunchManager(), std::span<const ::Greeting>(), 0)
        .StartShowingQueue()
        .Forget();
    AccountDeletion::Run().Forget();
    ASSERT_TRUE(Play("until \"It’s all gone\""));
    // From here on the test provokes writes: changed gems, an explicit save of the preferences,
    // waiting, and losing and regaining the focus. None of them may bring a file back.
    Me().AddGems(5, "");
    Preferences::Save();
    // A character who comes online now must not open anything.
    CharacterInfo& somebody = *ChatsManager::GetInfoById("maren");
    Game::ChatsManager()->AddNewChat(somebody, ChatState::Online);
    Game::ReminderManager()->AddCharacterOnlineReminder(somebody);
    ASSERT_TRUE(Play("pass 2.5\nunsee \"is back\"\npass 30\nfocus lost\nfocus back\npass 1"));
    EXPECT_THAT(SaveFiles(), ElementsAre());
    EXPECT_EQ(PhonesAtTheStudio(), 0u);

    OnTop("Long").Get<Button>()->OnClick();
    Window.Pass(0.5);
    EXPECT_TRUE(Window.IsOver());
}

TEST_F(OwnPageTest, NoNewGameStartsBehindTheOpenFarewellScreen) {
    AccountDeletion::Run().Forget();
    // After 40 minutes away the return must end the game, not begin a new one, which would create
    // a save again.
    ASSERT_TRUE(Play("until \"It’s all gone\"\nfocus lost\npass 40m\nfocus back\npass 1"));
    EXPECT_TRUE(Window.IsOver());
    EXPECT_THAT(SaveFiles(), ElementsAre());
}

TEST_F(OwnPageTest, AnInterruptedDeletionIsCompletedAtTheNextStart) {
    SignIn();
    // The mark names a different account. The start must discard it without deleting the account
    // that is signed in now.
    Files::Write(Folder / "save/deleting", "another account");
    Restart();
    EXPECT_FALSE(AccountDeletion::IsUnfinished());
    EXPECT_EQ(PhonesAtTheStudio(), 1u);

    Me().SetName("Robin");
    Game::Instance()->SaveAllToStorage();
    Window.Pass(1);
    AccountDeletion::Run().Forget();
    // Loading an empty scene ends the game in the middle of the deletion. The name is still on
    // disk, so the next start has both a mark and local data to clear.
    Scene::LoadNow([] {});
    // The studio has deleted the account, but the game was killed before the answer arrived.
    Switch("forget");
    ASSERT_EQ(NameOnDisk(), "Robin");

    Begin();
    ASSERT_TRUE(Play("until \"It’s all gone\"\npass 5"));
    // The farewell comes without a player, since creating one would write a new save.
    EXPECT_FALSE(Game::Player());
    EXPECT_THAT(SaveFiles(), ElementsAre());
    EXPECT_EQ(PhonesAtTheStudio(), 0u);
}

TEST_F(OwnPageTest, ADeletionOutlastsTheReloadForAnotherPhonesSave) {
    SignIn();
    // Five minutes ahead makes the other save the newer one, so the game reloads for it while the
    // deletion is running.
    SaveElsewhere(Game::Storage()->ItemText("PlayerData"), Game::TimeManager()->UtcNow() + TimeSpan::Minutes(5));
    Switch("age");
    // The first refusal brings the other save, and the next ones end the attempt.
    Switch("fail?at=sync/archiveMe&code=OLD_TOKEN&times=3");
    AccountDeletion::Run().Forget();
    ASSERT_TRUE(Play("until \"It’s all gone\""));
    EXPECT_EQ(PhonesAtTheStudio(), 0u);
}

}  // namespace
