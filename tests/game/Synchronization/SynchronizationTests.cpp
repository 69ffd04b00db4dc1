/*
 * Plays through the life of a save on one or two phones against the local studio: uploads, lost
 * answers, logins, conflicts, deletions, damaged files and full disks. The tests steer the phones
 * through their network, their player's answers and switches of the studio, let simulated time
 * pass, and then compare the gems on the phone, on its disk and at the studio. Gems serve as the
 * mark that tells one save from another. Where a test restarts a phone without saving, it checks
 * what had really reached the disk or the server.
 */
#include "engine/Core/Files.h"
#include "tests/game/Synchronization/Phone.h"

using namespace testing;

namespace {

// Texts come before binaries, whatever the order in which they were added. That is why the packed
// state is last in the expected list.
std::vector<std::string> Names(const RequestFields& fields) {
    std::vector<std::string> names;
    for (const auto* list : {&fields.Texts, &fields.Binaries})
        for (const auto& [name, text] : *list)
            names.push_back(name);
    return names;
}
// Looks through the texts alone. A missing name gives an empty text.
std::string Part(const RequestFields& fields, const std::string& name) {
    for (const auto& [key, text] : fields.Texts)
        if (key == name) return text;
    return "";
}

class SynchronizationTest : public SyncTest {
protected:
    /// Replaces the save that the studio holds for this phone.
    void SaveElsewhere(const std::string& device, const std::string& player) {
        // Dated now, so it doesn't look older than what the phone saved before.
        const Json state{{"PlayerData", player}, {"__version", "0.0.1"}, {"last_saved", Clock::UtcNow().ToFullText()}};
        HttpRequest request{.Url = Studio() + "conflict?device=" + device, .Form = {{"", state.dump(), "", ""}}};
        ASSERT_TRUE(Wait(Http::Send(std::move(request))).IsSuccess());
    }
    // The file is read by the simulated login. Without a second argument both phones sign in as
    // the same user and so meet in one account.
    void SignInAs(const char* answer, const char* user = "player") {
        Files::Write(Folder / "google.json", Json{{"answer", answer}, {"user", user}}.dump());
    }
    BindResult Bind(Phone& phone, SsaSNType network = SsaSNType::G) {
        return phone.Wait(phone.Sync->BindSocialNetwork(network));
    }
    /// Phone A signs in with 5 gems. Then phone B signs in to the same account, and goes on with it.
    void MoveToB() {
        // The restart at the end lets B load the account's save. The ASSERTs leave just this
        // helper, so callers wrap it in ASSERT_NO_FATAL_FAILURE.
        A.Start();
        A.Play(5);
        ASSERT_EQ(Bind(A), BindResult::Success);
        A.Kill();
        B.Start();
        ASSERT_EQ(Bind(B), BindResult::Success);
        B.Kill();
        B.Start();
    }
};

}  // namespace

TEST_F(SynchronizationTest, SendsWhatChangedAndNothingElse) {
    // The second call comes while the first is still running and must join it: one install and one
    // full upload serve both.
    const Task<bool> first = (A.Open(), A.Sync->StartSynchronizationAsync());
    EXPECT_TRUE(A.Wait(A.Sync->StartSynchronizationAsync()) && first.Get());
    EXPECT_EQ(A.Network.Requests, (std::map<std::string, int>{{"sync/install", 1}, {"sync/setStateGzip", 1}}));
    EXPECT_EQ(Part(A.Network.Last["sync/setStateGzip"], "lastStateId"), "0");
    EXPECT_THAT(Names(A.Network.Last["sync/setStateGzip"]),
                ElementsAre("_clientVersion", "lastStateId", "ssaToken", "_reqId", "state"));

    const auto chat = A.Save->GetOrNew<TestChat>(".anna");
    A.Play(5);
    A.Frame(0.1);
    const auto last = [&] { return ParseJson(Part(A.Network.Last["sync/setPartialState"], "state")); };
    EXPECT_EQ(last().size(), 3) << last() << "the player, the version and the date";
    EXPECT_EQ(Saves()["phone-a"].Gems, 5);

    // Other changes wait for the next upload, and chats are uploaded only when they are named.
    chat->Lines.push_back("Hi!");
    // Changed without a call of RequireSynchronization, so nothing asks for an immediate upload.
    A.Data()->Gems = 6;
    A.Pass(5);
    EXPECT_EQ(A.Network.Requests["sync/setPartialState"], 1);
    // Together with the 5 seconds before, 11 have passed, and the regular upload has taken the
    // gems along.
    A.Pass(6);
    EXPECT_EQ(A.Network.Requests["sync/setPartialState"], 2);
    EXPECT_FALSE(last().contains("ChatHistoryData.anna"));
    // With false the item isn't urgent and goes with the next regular upload.
    A.Sync->RequireSynchronization(false, {"ChatHistoryData.anna"});
    A.Pass(11);
    EXPECT_EQ(last()["ChatHistoryData.anna"], R"({"Lines":["Hi!"]})");
    A.Pass(60);
    EXPECT_EQ(A.Network.Requests["sync/setPartialState"], 3) << "nothing has changed since";
}

TEST_F(SynchronizationTest, ALostAnswerIsAskedForAgain) {
    A.Start();
    // Two answers are lost and the third arrives, which makes three requests with the same _reqId.
    // By that number the server can tell a repetition from a new upload.
    A.Network.LosesAnswers = 2;
    A.Play(5);
    A.Frame(0.1);
    const std::string request = Part(A.Network.Last["sync/setPartialState"], "_reqId");
    A.Pass(10);
    EXPECT_EQ(A.Network.Requests["sync/setPartialState"], 3);
    EXPECT_EQ(Part(A.Network.Last["sync/setPartialState"], "_reqId"), request);
    // The first full upload led to state 1 and this one to 2. If the repetitions had been applied
    // as well, it would be higher.
    EXPECT_EQ(A.Metadata->stateId(), 2) << "it was applied once";

    // The program ends before the answer: what the server has heard is on the disk.
    A.Network.LosesAnswers = 1;
    A.Play(6);
    A.Frame(0.1);
    // Ends the program before it can repeat the request.
    A.Kill();
    EXPECT_EQ(A.GemsOnDisk(), 6);
    EXPECT_TRUE(A.Start());
    EXPECT_EQ(A.Gems(), 6);
}

TEST_F(SynchronizationTest, ThePlayerDoesNotWaitForAServerThatDoesNotAnswer) {
    A.Start();
    A.Network.IsOffline = true;
    A.Play(5);
    // Simulated time, which advances by frames: the four calls together may take less than 2
    // seconds.
    const double start = Clock::SinceStart();
    EXPECT_FALSE(A.Wait(A.Sync->SendPartialStateImmediatelyAsync()));
    EXPECT_EQ(Bind(A), BindResult::Failure);
    EXPECT_FALSE(A.Wait(A.Sync->UnbindSocialNetwork()));
    EXPECT_FALSE(A.Wait(A.Sync->DeleteUserDataAsync()));
    EXPECT_LT(Clock::SinceStart() - start, 2);
    EXPECT_EQ(A.Gems(), 5);

    A.Network.IsOffline = false;
    A.Pass(4);
    EXPECT_EQ(Saves()["phone-a"].Gems, 5) << "it went on trying by itself";
    EXPECT_TRUE(A.Wait(A.Sync->SendPartialStateImmediatelyAsync()));

    // After three hours it asks what the server has, and sends what is missing.
    A.Network.IsOffline = true;
    A.Play(6);
    // 3 hours and 20 minutes, in frames of 10 seconds.
    A.Pass(12'000, 10);
    A.Network.IsOffline = false;
    A.Pass(20);
    EXPECT_GE(A.Network.Requests["sync/getState"], 1);
    EXPECT_EQ(Saves()["phone-a"].Gems, 6);
}

// The server forgets three times: during play without a login, during play with one, and just
// before a restart.
TEST_F(SynchronizationTest, AServerThatHasLostEverythingGetsItAgain) {
    A.Start();
    A.Play(5);
    A.Pass(1);
    Switch("forget");
    A.Play(6);
    A.Pass(1);
    EXPECT_EQ(A.Gems(), 6);
    EXPECT_EQ(Saves()["phone-a"].Gems, 6);
    EXPECT_EQ(A.Reloads, 0) << "the player notices nothing";

    std::vector<SsaSNType> told;
    ASSERT_EQ(Bind(A), BindResult::Success);
    // Added after the login, so it hears of the sign-out that the forgetful server causes.
    A.Sync->signedOutAfterAll.Add(&A, [&](SsaSNType network) { told.push_back(network); });
    Switch("forget");
    A.Play(6);
    A.Data()->TotalPlayedSeconds += 1;
    A.Pass(1);
    EXPECT_THAT(told, ElementsAre(SsaSNType::G)) << "the new account has no login";

    Switch("forget");
    A.Kill();
    EXPECT_TRUE(A.Start());
    EXPECT_EQ(A.Gems(), 6);
    EXPECT_EQ(Saves()["phone-a"].Gems, 6);

    // The phone keeps its id, by which the studio finds the save again.
    A.Uninstall();
    EXPECT_TRUE(A.Start());
    EXPECT_EQ(A.Gems(), 6) << "and gives it back";
}

// Phone B deletes the account that both share, once while A is closed and once while it runs. A
// must give up its own copy instead of uploading it as new.
TEST_F(SynchronizationTest, WhatWasDeletedOnOnePhoneDoesNotComeBackFromAnother) {
    for (const bool isRunning : {false, true}) {
        SCOPED_TRACE(isRunning ? "in the middle of play" : "at the next start");
        ASSERT_TRUE(A.Start());
        A.Play(5);
        ASSERT_EQ(Bind(A), BindResult::Success);
        if (!isRunning) A.Kill();
        B.Start();
        ASSERT_EQ(Bind(B), BindResult::Success);
        B.Pass(1);
        ASSERT_EQ(B.Gems(), 5);
        ASSERT_TRUE(B.Wait(B.Sync->DeleteUserDataAsync()));
        // Makes B a new phone again for the second round.
        B.Uninstall();

        if (isRunning) {
            // The connection breaks just when A asks for a new account, so the deletion has to be
            // completed in a later attempt.
            A.Network.GoesOfflineAt = "sync/install";
            A.Play(6);
            A.Pass(1);
            // Cleared first, as the next install would otherwise cut the connection again.
            A.Network.GoesOfflineAt = "";
            A.Network.IsOffline = false;
            A.Pass(5);
        } else {
            EXPECT_TRUE(A.Start());
        }
        A.Pass(1);
        // Told exactly once. The exchange sets the counter back for the next round.
        EXPECT_EQ(std::exchange(A.DeletionNotices, 0), 1);
        EXPECT_EQ(A.Gems(), 0);
        EXPECT_EQ(A.GemsOnDisk(), 0);
        EXPECT_LE(Saves()["phone-a"].Gems, 0);
        EXPECT_FALSE(A.Sync->IsLoggedIn());
        A.Play(2);
        A.Pass(1);
        EXPECT_EQ(Saves()["phone-a"].Gems, 2) << "a new player is welcome on it";
    }
}

TEST_F(SynchronizationTest, AnOldTokenIsRenewedOnceByTheLogin) {
    A.Start();
    A.Play(5);
    ASSERT_EQ(Bind(A), BindResult::Success);
    EXPECT_TRUE(A.Sync->IsLoggedIn());
    EXPECT_EQ(A.Unloads, 0) << "the save is the same";
    // Leaves just the requests of the renewal to be counted.
    A.Network.Requests.clear();
    Switch("age");
    A.Play(6);
    A.Pass(1);
    // The upload is refused, the login renews the token, and the upload is sent again: two uploads
    // and one bind.
    EXPECT_EQ(A.Network.Requests, (std::map<std::string, int>{{"sync/setPartialState", 2}, {"sync/bindGoogle2", 1}}));
    EXPECT_EQ(Saves()["phone-a"].Gems, 6);
    EXPECT_EQ(A.Reloads, 0);

    // A player who refuses to sign in isn't asked again at once, and can play on.
    SignInAs("cancel");
    Switch("age");
    A.Play(7);
    A.Pass(60);
    EXPECT_EQ(A.Network.Requests["sync/bindGoogle2"], 1);
    A.Kill();
    EXPECT_TRUE(A.Start());
    EXPECT_EQ(A.Gems(), 7);
    EXPECT_TRUE(A.Sync->IsSignInMissing());
    SignInAs("ok");
    // Changed without an upload. Signing in must write it to the disk first, or the reload would
    // lose it.
    A.Data()->Gems = 8;
    EXPECT_EQ(Bind(A), BindResult::Success) << "the player can sign in again at any time";
    EXPECT_FALSE(A.Sync->IsSignInMissing());
    EXPECT_EQ(A.GemsOnDisk(), 8) << "the game reloads now";
    A.Pass(5);
    EXPECT_EQ(Saves()["phone-a"].Gems, 8);
}

// A lost its login when B took over the account, and goes on without one to 20 gems while the
// account has 8.
TEST_F(SynchronizationTest, SigningInAgainAsksBeforeItReplacesAnotherPhonesProgress) {
    ASSERT_NO_FATAL_FAILURE(MoveToB());
    B.Play(8);
    B.Pass(1);
    B.Kill();

    SignInAs("cancel");
    A.Start();
    A.Play(20);
    A.Pass(5);
    ASSERT_TRUE(A.Sync->IsSignInMissing());
    EXPECT_EQ(Saves()["phone-b"].Gems, 8);
    SignInAs("ok");
    // By its own rule the Decider would keep the 20 gems, so the 8 at the end prove that the
    // player's answer was followed.
    A.Player.Answer = ConflictResolutionResult::Server;
    EXPECT_EQ(Bind(A), BindResult::Success);
    EXPECT_EQ(A.Player.Questions, 1);
    A.Kill();
    A.Start();
    EXPECT_EQ(A.Gems(), 8);
}

// A is bound to one network with an old token and has 5000 gems that the studio has never seen.
// The other network leads to B's account with 50.
TEST_F(SynchronizationTest, SigningInWithAnotherNetworkAsksAboutProgressThatWasNeverUploaded) {
    B.Start();
    B.Play(50);
    ASSERT_EQ(Bind(B, SsaSNType::F), BindResult::Success);
    B.Kill();
    A.Start();
    ASSERT_EQ(Bind(A), BindResult::Success);
    SignInAs("cancel");
    Switch("age");
    A.Play(5000);
    A.Pass(5);
    ASSERT_TRUE(A.Sync->IsSignInMissing());
    A.Player.Answer = ConflictResolutionResult::BindCanceled;
    EXPECT_EQ(Bind(A, SsaSNType::F), BindResult::Canceled);
    // Back to the rule of more gems, which keeps the 5000 of the phone.
    A.Player.Answer = {};
    EXPECT_EQ(Bind(A, SsaSNType::F), BindResult::Success);
    EXPECT_EQ(A.Player.Questions, 2);
    A.Pass(5);
    EXPECT_EQ(A.Gems(), 5000);
    EXPECT_EQ(Saves()["phone-a"].Gems, 5000);
}

// Three saves are in play: 5 gems on phone A, 500 in the account it was bound to, and 50 behind
// the other login. The question must compare 5 with 50. If the 500 were presented as the phone's
// own, the Decider would keep them and the last check would fail.
TEST_F(SynchronizationTest, AnotherPhonesProgressIsNotShownAsThisPhones) {
    ASSERT_NO_FATAL_FAILURE(MoveToB());
    B.Play(500);
    ASSERT_EQ(Bind(B, SsaSNType::F), BindResult::Success);
    B.Play(50);
    B.Pass(1);
    B.Kill();
    SignInAs("cancel");
    A.Start();
    ASSERT_TRUE(A.Sync->IsSignInMissing());
    EXPECT_EQ(Bind(A, SsaSNType::F), BindResult::Success);
    EXPECT_EQ(A.Player.Questions, 1);
    EXPECT_EQ(A.Gems(), 50) << "more than the 5 on this phone, but fewer than the 500 of its account";
}

// The player confirms the deletion of one account, but the renewed login may lead to another,
// whose data must stay.
TEST_F(SynchronizationTest, AConfirmedDeletionHoldsForTheSameAccountOnly) {
    A.Start();
    A.Play(5);
    ASSERT_EQ(Bind(A), BindResult::Success);
    A.Pass(1);
    for (const bool isUploading : {false, true}) {
        SignInAs("ok", isUploading ? "a third player" : "somebody else");
        Switch("age");
        // Update runs a single frame without waiting, so the upload is still under way when the
        // deletion is asked for.
        if (isUploading) A.Play(6), A.Update();
        EXPECT_FALSE(A.Wait(A.Sync->DeleteUserDataAsync())) << "the upload has renewed the token: " << isUploading;
        EXPECT_TRUE(Saves()["phone-a"].IsBound);
    }

    PlayerData elsewhere = *A.Data();
    elsewhere.Gems = 9;
    SaveElsewhere("phone-a", WriteJson(elsewhere));
    // The login isn't changed again, so it still answers as in the last round and the deletion
    // finds the same account.
    Switch("age");
    EXPECT_TRUE(A.Wait(A.Sync->DeleteUserDataAsync())) << "the progress of another phone goes, too";
    EXPECT_THAT(Saves(), IsEmpty());
    A.Pass(5);
    EXPECT_EQ(A.Reloads, 0);
}

TEST_F(SynchronizationTest, ThePhoneThatWasUsedLastGoesOn) {
    ASSERT_NO_FATAL_FAILURE(MoveToB());
    EXPECT_EQ(B.Gems(), 5) << "a new player gets the account's save without a question";
    EXPECT_EQ(B.Player.Questions, 0);
    B.Play(8);
    B.Pass(1);
    B.Kill();

    // A has nothing of its own that is new, so it takes over B's 8 gems silently.
    A.Start();
    EXPECT_EQ(A.Gems(), 8);
    EXPECT_EQ(A.Player.Questions, 0);

    // Both phones have made progress, one of them without an upload: the player decides.
    A.Network.IsOffline = true;
    // Stays on this phone, while B takes the account from 8 to 10.
    A.Play(20);
    A.Pass(1);
    A.Kill();
    B.Start();
    B.Play(10);
    B.Pass(1);
    B.Kill();
    A.Network.IsOffline = false;
    A.Start();
    EXPECT_EQ(A.Player.Questions, 1);
    EXPECT_EQ(A.Gems(), 20);
    EXPECT_EQ(Saves()["phone-a"].Gems, 20);

    // The first upload that arrives has only what was new when it was begun.
    A.Network.IsOffline = true;
    // The upload begun here keeps its content while it is repeated. The 40 gems played a minute
    // later aren't part of it.
    A.Play(21);
    A.Pass(60);
    A.Play(40);
    A.Save->Save();
    A.Network.IsOffline = false;
    const std::int64_t before = A.Metadata->stateId();
    // Stops at the first frame in which an upload was confirmed, at the latest after 10 seconds.
    // Killing A right then leaves 21 at the studio and 40 on the disk.
    for (int frames = 0; A.Metadata->stateId() == before && frames < 100; ++frames)
        A.Frame(0.1);
    EXPECT_EQ(Saves()["phone-a"].Gems, 21);
    A.Kill();
    const auto goOnWithB = [&](int gems) {
        B.Start();
        B.Play(gems);
        B.Pass(1);
        B.Kill();
        A.Start();
    };
    goOnWithB(30);
    // The confirmed upload must not pass for the 40 gems, or A would take B's 30 without a
    // question.
    EXPECT_EQ(A.Player.Questions, 2);
    EXPECT_EQ(A.Gems(), 40);
}

// Both phones run at the same time here. If A answered B's takeover by signing in again by itself,
// the two would take the account from each other in turns.
TEST_F(SynchronizationTest, AnUntouchedPhoneDoesNotTakeTheAccountBack) {
    Completion<> touch;
    // Set before the start, because Open hands it over.
    A.WaitForPlayer = [touch] { return touch.GetTask(); };
    A.Start();
    A.Play(5);
    ASSERT_EQ(Bind(A), BindResult::Success);
    B.Start();
    ASSERT_EQ(Bind(B), BindResult::Success);
    B.Kill();
    B.Start();
    ASSERT_EQ(B.Gems(), 5);
    const int binds = B.Network.Requests["sync/bindGoogle2"];
    for (const int gems : {8, 9}) {
        B.Play(gems);
        B.Pass(1);
        // Gives A something to upload, and 11 seconds are enough for a regular upload. Still it
        // must leave the account to B.
        A.Data()->TotalPlayedSeconds += 10;
        A.Pass(11);
    }
    EXPECT_EQ(A.Reloads, 0);
    EXPECT_EQ(B.Network.Requests["sync/bindGoogle2"], binds);
    EXPECT_EQ(Saves()["phone-b"].Gems, 9);

    // With the first touch A may sign in again, and reloads with B's 9 gems.
    touch.Complete();
    A.Pass(1);
    EXPECT_EQ(A.Reloads, 1);
    EXPECT_EQ(A.ReloadNotices, 1);
    EXPECT_EQ(A.Gems(), 9);
    EXPECT_EQ(A.Player.Questions, 0);
}

TEST_F(SynchronizationTest, ARunningGameReloadsForAnotherSave) {
    A.Start();
    A.Play(5);
    ASSERT_EQ(Bind(A), BindResult::Success);
    PlayerData elsewhere = *A.Data();
    elsewhere.Gems = 9;
    // The studio now holds 9 gems that the running game doesn't know. The old token makes it sign
    // in again and find them.
    SaveElsewhere("phone-a", WriteJson(elsewhere));
    Switch("age");
    A.Play(6);
    A.Pass(1);
    EXPECT_EQ(A.Unloads, 1);
    EXPECT_EQ(A.Reloads, 1);
    EXPECT_EQ(A.Gems(), 9);
    A.Play(10);
    A.Pass(1);
    EXPECT_EQ(Saves()["phone-a"].Gems, 10);

    // Signed out by a server that fails at the next request.
    Switch("knockout");
    Switch("fail?at=ssa/sync/resolveStateConflictWithFullState&status=500");
    A.Play(11);
    A.Pass(15);
    // Whatever happened on the way, an unloaded game must have been loaded again.
    EXPECT_EQ(A.Unloads, A.Reloads);
    EXPECT_EQ(A.Gems(), 11);
    EXPECT_EQ(Saves()["phone-a"].Gems, 11);
}

// A login can fail on the phone, before the server hears of it, or at the server, which refuses
// the token.
TEST_F(SynchronizationTest, AFailedLoginBindsNothing) {
    std::vector<std::string> locations;
    A.Start();
    A.Play(5);
    A.Sync->onSendBindErrorAnalytics.Add(
        &A, [&](SsaSNType, const std::string& location, const KVODError*) { locations.push_back(location); });
    for (const char* answer : {"cancel", "no user id", "token error"}) {
        SignInAs(answer);
        EXPECT_EQ(Bind(A), BindResult::Failure) << answer;
    }
    EXPECT_EQ(A.Network.Requests["sync/bindGoogle2"], 0);
    EXPECT_EQ(A.Wait(A.Sync->BindSocialNetwork(SsaSNType::I)), BindResult::Failure) << "the network isn't enabled";
    // Of the four failures so far, two are reported to the analytics.
    EXPECT_THAT(locations, ElementsAre("Login", "Login"));

    // The server refuses a made-up token. The login is repeated once.
    SignInAs("ok");
    // Keeps the real hook, so that the last login of this part works again.
    const auto honest = std::exchange(LocalAuthentication::GiveToken,
                                      [](std::string, std::string) -> Task<std::string> { co_return "made up"; });
    EXPECT_EQ(Bind(A), BindResult::Failure);
    // The first attempt and its one repetition.
    EXPECT_EQ(A.Network.Requests["sync/bindGoogle2"], 2);
    LocalAuthentication::GiveToken = honest;
    EXPECT_EQ(Bind(A), BindResult::Success);

    // The server has signed the phone out while the game was closed.
    A.Kill();
    Switch("knockout");
    SignInAs("no user id");
    EXPECT_TRUE(A.Start()) << "the player goes on with the save on this phone";
}

// A has 6 unsent gems and is signed out while B brings the same account to 50.
TEST_F(SynchronizationTest, AStartGoesOnOnlyWhenItIsKnownWhichSaveTheServerHas) {
    A.Start();
    A.Play(5);
    ASSERT_EQ(Bind(A), BindResult::Success);
    A.Network.IsOffline = true;
    A.Play(6);
    A.Pass(1);
    A.Kill();
    A.Network.IsOffline = false;
    Switch("knockout");
    B.Start();
    ASSERT_EQ(Bind(B), BindResult::Success);
    B.Play(50);
    B.Pass(1);
    B.Kill();

    // Phone A is signed in again at its start, but the answer to the player's choice is lost.
    A.Player.OnQuestion = [&] { A.Network.LosesAnswers = A.Player.Questions == 1; };
    // With the answer lost, the phone can't know which save the server holds, so this start must
    // fail. The second one settles it with the 50 gems.
    EXPECT_FALSE(A.Start());
    EXPECT_TRUE(A.Start());
    EXPECT_EQ(A.Gems(), 50);
}

TEST_F(SynchronizationTest, BindingToALoginThatHasASave) {
    B.Start();
    B.Play(50);
    ASSERT_EQ(Bind(B), BindResult::Success);
    B.Kill();
    A.Start();
    A.Play(5);

    A.Player.Answer = ConflictResolutionResult::BindCanceled;
    EXPECT_EQ(Bind(A), BindResult::Canceled);
    EXPECT_EQ(A.Gems(), 5);

    // The answer to the player's choice is lost. Later uploads of this phone must not change the chosen save.
    A.Player.Answer = ConflictResolutionResult::Server;
    // The cancelled attempt was question 1, so the answer to this second choice is the one that is
    // lost.
    A.Player.OnQuestion = [&] { A.Network.LosesAnswers = A.Player.Questions == 2; };
    EXPECT_EQ(Bind(A), BindResult::Failure);
    // The choice may have been applied already. This progress must not overwrite the 50 gems of
    // the account.
    A.Play(6);
    A.Pass(10);
    EXPECT_EQ(A.Gems(), 50);
    EXPECT_EQ(Saves()["phone-b"].Gems, 50);
}

TEST_F(SynchronizationTest, SigningOutLeavesEverythingWithTheAccount) {
    A.Start();
    A.Play(5);
    ASSERT_EQ(Bind(A), BindResult::Success);
    // Signing out has to send this first: after the next login the 7 gems come from the account.
    A.Data()->Gems = 7;  // not sent yet
    ASSERT_TRUE(A.Wait(A.Sync->UnbindSocialNetwork()));
    A.Kill();
    A.Start();
    // The phone starts over as a new player.
    EXPECT_EQ(A.Gems(), 0);
    EXPECT_FALSE(A.Sync->IsLoggedIn());
    ASSERT_EQ(Bind(A), BindResult::Success);
    A.Kill();
    A.Start();
    EXPECT_EQ(A.Gems(), 7);

    ASSERT_TRUE(A.Wait(A.Sync->DeleteUserDataAsync()));
    A.Play(8);
    // Long enough for several regular uploads, none of which may create an account again.
    A.Pass(30);
    EXPECT_TRUE(Saves().empty()) << "no new account is created";
}

TEST_F(SynchronizationTest, ASignOutWhoseAnswersAreLostIsReportedOnceItIsKnown) {
    A.Start();
    A.Play(5);
    std::vector<SsaSNType> told;
    // Other requests get through, so a later upload can find out that the sign-out took place.
    A.Network.LosesOnly = "sync/unBindSn";
    const auto signOut = [&](int lostAnswers) {
        EXPECT_EQ(Bind(A), BindResult::Success);
        A.Sync->signedOutAfterAll.Add(&A, [&](SsaSNType network) { told.push_back(network); });
        A.Network.LosesAnswers = lostAnswers;
        return A.Wait(A.Sync->UnbindSocialNetwork());
    };
    EXPECT_FALSE(signOut(100));
    // After a hundred lost answers the outcome is unknown, so nothing is claimed yet.
    EXPECT_THAT(told, IsEmpty());
    A.Play(6);
    A.Pass(5);
    EXPECT_THAT(told, ElementsAre(SsaSNType::G));
    EXPECT_FALSE(A.Sync->IsLoggedIn());
    EXPECT_EQ(A.Gems(), 6) << "the player has gone on since";

    // The phone keeps its own 6 gems when it signs in again.
    A.Player.Answer = ConflictResolutionResult::Local;
    EXPECT_TRUE(signOut(1)) << "asked once more, the studio says that it is done";
    // Still one: a sign-out that succeeds directly doesn't raise this event.
    EXPECT_EQ(told.size(), 1u);
}

TEST_F(SynchronizationTest, DamagedItemsOfTheServersStateAreLeftOut) {
    A.Start();
    A.Play(5);
    A.Pass(1);
    // One sound item among a text that breaks off, one nested 100,000 levels deep and one nested
    // 200 deep. Reading the deepest by plain recursion could exhaust the stack.
    Json state{
        {"PlayerData", WriteJson(*A.Data())}, {"ChatHistoryData.anna", "{\"Lines\":[\"H"}, {"__version", "0.0.1"}};
    state["Deep"] = std::string(100'000, '[') + std::string(100'000, ']');
    state["AlmostTooDeep"] = std::string(200, '[') + std::string(200, ']');
    HttpRequest request{.Url = Studio() + "conflict", .Form = {{"", state.dump(), "", ""}}};
    ASSERT_TRUE(Wait(Http::Send(std::move(request))).IsSuccess());
    // Leaves the studio's state as the sole source for the next start.
    A.Uninstall();
    EXPECT_TRUE(A.Start());
    EXPECT_EQ(A.GemsOnDisk(), 5);
}

TEST_F(SynchronizationTest, ADamagedFileNeverReplacesTheServersCopy) {
    // Plays two steps, so that the file and its backup differ: for 7 the file has 7 and the backup
    // 6.
    const auto playUntil = [&](int gems) {
        for (const int step : {gems - 1, gems}) {
            A.Play(step);
            A.Pass(1);
        }
    };
    A.Start();
    playUntil(7);
    A.Damage("data");
    ASSERT_TRUE(A.Start());
    EXPECT_EQ(A.Gems(), 7) << "the backup has 6";

    playUntil(9);
    A.Damage("data");
    A.Damage("data.b");
    A.Network.IsOffline = true;
    // With both files unreadable and no server, the start must fail rather than begin with an
    // empty save, which could later replace the 9 gems.
    EXPECT_FALSE(A.Start());
    A.Kill();
    A.Network.IsOffline = false;
    ASSERT_TRUE(A.Start());
    EXPECT_EQ(A.Gems(), 9);
    EXPECT_EQ(Saves()["phone-a"].Gems, 9);

    // A backup that is newer than the server's save is kept.
    A.Network.IsOffline = true;
    for (const int gems : {10, 11, 12}) {
        A.Play(gems);
        A.Pass(1);
        A.Save->Save();
    }
    // The file with 12 is gone and the backup has 11, while the studio still has 9. So 11 is the
    // newest that can be saved.
    A.Damage("data");
    A.Network.IsOffline = false;
    ASSERT_TRUE(A.Start());
    EXPECT_EQ(Saves()["phone-a"].Gems, 11);
    EXPECT_EQ(A.Player.Questions, 0);
}

// While the answer to a choice is awaited, the game must already be unloaded if the server's save
// was chosen, because anything played then would be lost.
TEST_F(SynchronizationTest, NothingThatWillBeLostIsPlayedWhileTheServerAnswersAChoice) {
    using Choice = ConflictResolutionResult;
    for (const Choice choice : {Choice::Local, Choice::Server}) {
        A.Start();
        A.Play(5);
        A.Pass(1);
        PlayerData elsewhere = *A.Data();
        elsewhere.Gems = 50;
        // Another install date means another player to the rules, so the question is certain to
        // come.
        elsewhere.InstallDate = Date();
        SaveElsewhere("phone-a", WriteJson(elsewhere));
        A.Player.Answer = choice;
        A.Network.IsSlowAt = "sync/resolveStateConflictWithFullState";
        A.Play(6);
        // These give up waiting for the upload before it has its answer.
        const Task<BindResult> signIn = A.Sync->BindSocialNetwork(SsaSNType::G);
        const Task<bool> signOut = A.Sync->UnbindSocialNetwork();
        const Task<bool> deletion = A.Sync->DeleteUserDataAsync();
        // Long enough for the three calls to give up, but not for the slow answer to arrive.
        A.Pass(35);
        // If the game is about to reload, no failure is reported, and the next start completes the deletion.
        for (const bool isDone : {signIn.IsDone(), signOut.IsDone(), deletion.IsDone()})
            EXPECT_EQ(isDone, choice == Choice::Local);
        // The round with Local comes first and unloads nothing. The round with Server makes it
        // one.
        EXPECT_EQ(A.Unloads, choice == Choice::Server);
        EXPECT_EQ(A.Reloads, 0);
        // Counts if the phone's save was chosen, and must vanish if the server's was: then 50
        // remains.
        A.Play(7);
        A.Pass(10);
        EXPECT_EQ(A.Gems(), choice == Choice::Server ? 50 : 7);
        EXPECT_EQ(Saves()["phone-a"].Gems, A.Gems());
        EXPECT_EQ(A.Reloads, A.Unloads);
    }
    EXPECT_EQ(A.Player.Questions, 2);
}

TEST_F(SynchronizationTest, AFullDiskDoesNotBringOldProgressBack) {
    const auto fillDisk = [&](bool isFull) {
        // A folder that isn't empty takes the name of the temporary file, so writing that file
        // fails like on a full disk. The comparison with 0 gives both branches the same type.
        for (const char* file : {"data.temp", "metadata.temp"})
            isFull ? std::filesystem::create_directories(Folder / "a" / file / "in the way")
                   : std::filesystem::remove_all(Folder / "a" / file) > 0;
    };
    // Ends the program before there is room again, so that it can't save at the last moment.
    const auto restart = [&] {
        A.Kill();
        fillDisk(false);
        return A.Start();
    };
    A.Start();
    A.Play(5);
    A.Pass(1);
    PlayerData elsewhere = *A.Data();
    elsewhere.Gems = 50;
    A.Kill();
    SaveElsewhere("phone-a", WriteJson(elsewhere));
    fillDisk(true);
    ASSERT_TRUE(A.Start());
    ASSERT_EQ(A.Gems(), 50);
    // The game plays with the server's 50 in memory, while the disk still has the old 5. After the
    // restart the old file must not win over the 51 that were uploaded.
    EXPECT_EQ(A.GemsOnDisk(), 5);
    A.Play(51);
    A.Pass(1);
    ASSERT_TRUE(restart());
    EXPECT_EQ(A.Gems(), 51);

    // The disk fills up during hours without a connection. The last upload before them may have arrived.
    for (const bool hasArrived : {false, true}) {
        const int questions = A.Player.Questions;
        // True becomes 1: the upload of 60 arrives and its answer is lost. Otherwise the phone is
        // offline and the upload never leaves it.
        A.Network.LosesAnswers = hasArrived;
        A.Network.IsOffline = !hasArrived;
        A.Play(60);
        A.Pass(1);
        A.Network.IsOffline = true;
        fillDisk(true);
        A.Play(70);
        // Over three hours, after which the phone asks the studio for its state and has to
        // recognize its own earlier upload there.
        A.Pass(12'000, 10);
        A.Network.IsOffline = false;
        A.Pass(15);
        EXPECT_EQ(A.Player.Questions, questions) << "the studio's save is this phone's own";
        ASSERT_EQ(Saves()["phone-a"].Gems, 70);
        ASSERT_TRUE(restart());
        EXPECT_EQ(A.Gems(), 70);
    }

    // The last upload has arrived, but its answer hasn't. Then the game starts with a full disk.
    const int questions = A.Player.Questions;
    A.Network.LosesAnswers = 100;
    A.Play(80);
    A.Pass(1);
    A.Data()->Gems = 81;
    // Puts 81 on the disk without an upload, while the studio has 80 and the phone knows of no
    // answer.
    A.Save->Save();
    A.Kill();
    A.Network.LosesAnswers = 0;
    fillDisk(true);
    ASSERT_TRUE(A.Start());
    EXPECT_EQ(A.Gems(), 81);
    EXPECT_EQ(A.Player.Questions, questions) << "the studio's save is this phone's own";
}

TEST_F(SynchronizationTest, TheGameDoesNotStayUnloadedWhileTheNetworkIsMissing) {
    const std::string resolve = "sync/resolveStateConflictWithFullState";
    const auto comeBack = [&] {
        // The triggers are cleared first, or the next conflict would take the phone offline again.
        A.Network.GoesOfflineAt = A.Network.GoesOfflineAfter = "";
        A.Network.IsOffline = false;
        EXPECT_TRUE(A.Start()) << "the start has a button to try again";
        A.Pass(15);
    };
    A.Start();
    A.Play(5);
    ASSERT_EQ(Bind(A), BindResult::Success);
    PlayerData elsewhere = *A.Data();
    elsewhere.Gems = 50;
    SaveElsewhere("phone-a", WriteJson(elsewhere));
    // The player's choice never reaches the server. The game has been unloaded by then and must
    // come back even so.
    A.Network.GoesOfflineAt = resolve;
    A.Play(6);
    A.Pass(30);
    EXPECT_EQ(A.Reloads, 1) << "also when the server hasn't received the choice";
    comeBack();
    EXPECT_EQ(A.Gems(), 50);
    EXPECT_EQ(A.Reloads, 1);

    Switch("knockout");
    A.Network.GoesOfflineAt = resolve;
    A.Play(51);
    A.Pass(30);
    // Unchanged since the first part: the signed-out phone unloads nothing while its choice can't
    // be sent.
    EXPECT_EQ(A.Unloads, 1) << "nor has it signed the phone out yet";
    comeBack();

    Switch("knockout");
    // Now the server has heard the choice and its answer arrives, but the requests after it fail.
    A.Network.GoesOfflineAfter = resolve;
    A.Play(52);
    A.Pass(30);
    EXPECT_EQ(A.Unloads, 3);
    // As many as the unloads, so no unload was left without its reload.
    EXPECT_EQ(A.Reloads, 3);
    EXPECT_EQ(A.Gems(), 52);
}

TEST_F(SynchronizationTest, ThePlayerDecidesAboutASaveThatTheRulesCanNotRead) {
    A.Start();
    A.Play(5);
    A.Pass(1);
    A.Kill();
    // The gems are a word where a number belongs, so the save can't be read as a player.
    SaveElsewhere("phone-a", R"({"Gems":"many"})");
    // With a fixed answer the Decider doesn't need to read the gems.
    A.Player.Answer = ConflictResolutionResult::Local;
    ASSERT_TRUE(A.Start());
    EXPECT_EQ(A.Player.Questions, 1);
    EXPECT_EQ(Saves()["phone-a"].Gems, 5);
}

TEST_F(SynchronizationTest, AnyRequestCanHaveItsTokenRenewed) {
    // Describing an error must work even before Initialize.
    EXPECT_EQ(Synchronization().DescribeSafely(std::make_exception_ptr(Error("too early"))), "too early");
    A.Start();
    A.Play(5);
    ASSERT_EQ(Bind(A), BindResult::Success);
    Switch("age");
    GetStateRequest request;
    // This token is already too old. The request is refused, the login renews the token, and the
    // request is sent a second time.
    request.ssaToken = A.Metadata->token();
    EXPECT_TRUE(A.Wait(A.Sync->SendAndHandleTokenErrorsAsync(request)));
    EXPECT_EQ(A.Network.Requests["sync/getState"], 2);
}
