/*
 * Runs the client against a local studio process and checks where it finds its configuration, what
 * its requests carry, which failures it repeats and how bundle downloads change servers. The
 * fixture is itself the client's network configuration, so the addresses ending in /a, /b and /c
 * all lead to that one process. A test sets up faults with Switch, starts calls, and lets the held
 * clock run with Wait until they end. It then compares the result, or reads from the studio's log
 * which paths were asked.
 */
#include "game/Network/Client.h"
#include "game/Protocol/BundlesRequests.h"
#include "game/Protocol/ConfigServerUtils.h"
#include "game/Protocol/ProtocolUtils.h"
#include "game/Protocol/SynchronizationRequests.h"
#include "tests/game/Network/LocalStudio.h"

using namespace testing;

namespace {

class ClientTest : public WireTest {
protected:
    // Turns the end of a task into text: a NetworkException gives its description, another Error
    // its what(), and success the empty string. The task's result is dropped.
    template <class T>
    static std::string FailureOf(Task<T> task) {
        try {
            Wait(std::move(task));
        } catch (const NetworkException& error) {
            return error.description;
        } catch (const Error& error) {
            return error.what();
        }
        return "";
    }
    /// How the download ends, and from which of the two servers it came.
    std::string Download(const std::string& suffix) {
        // The log keeps growing, so the count taken here tells whether this download asked a
        // server at all. The prefix "cdn" also matches /cdnalt, so both servers are counted.
        const std::size_t before = Requests("cdn").size();
        // The bytes arrive as a view and are copied, so that the test can compare them after the
        // task has ended.
        const auto save = [this](const BundleRef&, std::string_view bytes, std::size_t received) -> Task<> {
            Saved = bytes;
            Received = received;
            co_return;
        };
        std::string result = FailureOf(Studio->DownloadAndSaveAssetBundle(suffix, save));
        const auto asked = Requests("cdn");
        // Cuts the last path at its second slash: "/cdn/Android/cafe" becomes "/cdn". If nothing
        // was asked, the server stays empty and the returned text begins with a blank.
        const std::string server = asked.size() == before ? "" : asked.back().substr(0, asked.back().find('/', 1));
        return server + " " + (result.empty() ? "ok" : result);
    }

    // The base class has started the studio by the time this member is built, so the addresses are
    // already known to the client.
    Own<Client> Studio = MakeOwn<Client>(*this);
    std::string Saved;
    std::size_t Received = 0;
};

}  // namespace

TEST_F(ClientTest, TheFirstUsableAnswerSaysWhereEverythingIs) {
    Switch("down?at=a");
    Switch("garble?at=c");
    std::vector<Task<ConfigServerData>> callers;
    // All three calls start before the first Wait, so they overlap. They must share one round of
    // requests, which is why b and c each log a single path below.
    for (int i = 0; i < 3; ++i)
        callers.push_back(Studio->GetConfigServerData());
    for (const auto& caller : callers)
        EXPECT_THAT(Wait(caller).syncApiServer, EndsWith("/ssa"));
    for (const char* other : {"b", "c"})
        EXPECT_THAT(Requests(other), ElementsAre(fmt::format("/{}/tq/conf/ANDROID/Android|1.4.2/PROD", other)));
    // With a down and c unreadable, only b is usable, and the ping address has to follow it.
    EXPECT_THAT(ConfigServerUtils::GetPingUrl(*this), EndsWith("/b/tq/ping"));
    Wait(Studio->GetServerTime());
    EXPECT_THAT(Requests("b"), SizeIs(1)) << "the answer stays";
}

TEST_F(ClientTest, AnAnswerWithoutTimeOrAddressesIsNone) {
    // Answers every GET with the same text, so a test can hand the parser an answer the studio
    // wouldn't give.
    struct Server : INetworkClient {
        std::string Answer;
        Task<std::string> SendRequest(Endpoint, std::string, RequestFields) override { co_return ""; }
        Task<std::string> GetStringAsync(std::string) override { co_return Answer; }
    } server;
    // Starting from a real answer means that each refusal below comes from the one member that was
    // erased.
    const Json good = ToJson(Wait(Studio->GetConfigServerData()));
    const auto isTaken = [&](const Json& answer) {
        server.Answer = answer.dump();
        return Wait(ConfigServerUtils::TryGetConfig(server, "")).has_value();
    };
    EXPECT_TRUE(isTaken(good));
    EXPECT_FALSE(isTaken({{"error", "maintenance"}}));
    for (const char* needed : {"timestamp", "syncApiServer", "bundleApiServer", "bundleCloudRoot"}) {
        // A fresh copy for each member: one missing member must be enough for refusal.
        Json answer = good;
        answer.erase(needed);
        EXPECT_FALSE(isTaken(answer)) << needed;
    }
}

TEST_F(ClientTest, AfterAFailureAllAddressesAreAskedAgain) {
    Switch("down");
    // Both calls are under way before either is awaited, so the failure has to reach each of them.
    // It must not be kept as the answer either, or the call after "up" would fail too.
    const auto one = Studio->GetServerTime(), other = Studio->GetServerTime();
    EXPECT_EQ(FailureOf(one), "Couldn't load config from all available uris");
    EXPECT_EQ(FailureOf(other), "Couldn't load config from all available uris");
    Switch("up");
    EXPECT_GT(Wait(Studio->GetServerTime()), 0);
}

TEST_F(ClientTest, ARequestCarriesItsMembersInOrder) {
    // Writes the fields in the order they are sent, as "name=text " each. The value of _reqId is
    // left out, so the expected texts end with its bare name.
    const auto texts = [](const RequestBase& request) {
        std::string all;
        for (const auto& [name, text] : request.GetFields().Texts)
            all += name == "_reqId" ? name : name + "=" + text + " ";
        return all;
    };
    BindFbRequest bind;
    bind.fbLoginParams = {"secret", "ann"};
    EXPECT_THROW(bind.GetFields(), Error) << "without a token nothing goes out";
    bind.ssaToken = "t1";
    EXPECT_EQ(texts(bind),
              R"(_clientVersion=Android|1.4.2 fbLoginParams={"facebookAccessToken":"secret","faceBookUserId":"ann"} )"
              "updateToken=False ssaToken=t1 _reqId");

    SetStateGzipRequest state;
    state.ssaToken = "t1";
    state.state = ProtocolUtils::ToBinary(SsaPublicPlayerState());
    // Once set, the info is sent even with empty members. The state is missing from the expected
    // text because it travels as a binary field.
    state.kvodPushInfo.emplace();
    EXPECT_EQ(texts(state),
              R"(_clientVersion=Android|1.4.2 lastStateId=0 kvodPushInfo={"userId":"","deviceId":"","deviceToken":""} )"
              "ssaToken=t1 _reqId");
    // The state is sent compressed, so it is unpacked before the comparison. An empty state is
    // "{}", not an empty field.
    EXPECT_THAT(state.GetFields().Binaries, ElementsAre(Pair("state", ResultOf(Gzip::Decompress, "{}"))));

    GetChangedPublishedBundlesRequest bundles;
    // The hash isn't set, and has to appear as null instead of being left out.
    bundles.clientBundles.bundles.push_back({"Android", "settings/game_settings"});
    EXPECT_EQ(texts(bundles), R"(_clientVersion=Android|1.4.2 clientBundles={"bundles":[{"platform":"Android",)"
                              R"("bundleId":"settings/game_settings","hash":null}]} _reqId)");
}

TEST_F(ClientTest, AStateIsSentAndReadBack) {
    InstallRequest install;
    install.deviceId = "phone";
    const std::string token = Wait(install.SendAsync(*Studio)).token;

    SetStateGzipRequest upload;
    upload.ssaToken = token;
    // The value is JSON inside a string and has a letter outside ASCII, so both the escaping and
    // the encoding must survive the way there and back.
    upload.state = ProtocolUtils::ToBinary(SsaPublicPlayerState{{"PlayerData", R"({"Name":"Zoë"})"}});
    const auto uploaded = Wait(upload.SendAsync(*Studio));
    ASSERT_TRUE(uploaded.ifBindOk);

    // The answer to the change comes too late. Sent as a new request, the second one would be a conflict.
    HttpRequest::DefaultTimeout = 0.3;
    // The answer is held back for 1 second against a limit of 0.3, so the first try times out.
    // With times=1 the next try is answered normally.
    Switch("slow?at=sync/setPartialState&seconds=1&times=1");
    SetPartialStateRequest change;
    change.ssaToken = token;
    change.lastStateId = uploaded.ifBindOk->stateId;
    change.state["SwipesData"] = "{}";
    EXPECT_GT(Wait(change.SendAsync(*Studio)).stateId, uploaded.ifBindOk->stateId);

    GetStateRequest get;
    get.ssaToken = token;
    // The change named only SwipesData, yet PlayerData is still there: a partial state is merged
    // into the stored one.
    EXPECT_THAT(Wait(get.SendAsync(*Studio)).playerState.playerState,
                ElementsAre(Pair("PlayerData", R"({"Name":"Zoë"})"), Pair("SwipesData", "{}")));
}

TEST_F(ClientTest, OnlyTimeOutsAreTriedAgain) {
    InstallRequest install;
    install.deviceId = "phone";
    Switch("fail?at=sync/install&code=OLD_TOKEN");
    const double start = Clock::SinceStart();
    // Caught here instead of with FailureOf, because the code is checked as well as the
    // description. FAIL is reached only if the call succeeds.
    try {
        Wait(install.SendAsync(*Studio));
        FAIL();
    } catch (const NetworkException& error) {
        EXPECT_EQ(error.code, SynchronizationError::OldToken);
        EXPECT_THAT(error.description, HasSubstr("substatus"));
    }

    Switch("down?at=ssa");
    EXPECT_EQ(FailureOf(install.SendAsync(*Studio)), "No internet");
    Switch("up");
    Switch("garble?at=ssa&times=1");
    EXPECT_EQ(FailureOf(install.SendAsync(*Studio)), "The answer can't be read");
    // Three failures together took less than 2 seconds on the test clock, so none of them went
    // through the long series of tries seen below.
    EXPECT_LT(Clock::SinceStart() - start, 2);

    // Without times, the delay of 0.5 holds for each try and exceeds the limit of 0.2, so no
    // repetition can succeed.
    Switch("slow?at=ssa&seconds=0.5");
    HttpRequest::DefaultTimeout = 0.2;
    EXPECT_EQ(FailureOf(install.SendAsync(*Studio)), "No internet");
    // The time text can't tell a timeout from a server that is down, but the clock can: 10 to 14
    // seconds have passed since the start, far more than one try of 0.2 takes.
    EXPECT_NEAR(Clock::SinceStart() - start, 4 * 3, 2);
}

TEST_F(ClientTest, DownloadsChangeOverToTheServerThatFailsLess) {
    const std::string bundle = BundleWriter("cafe").AddText("menu", "tea").Write();
    Publish("cafe", bundle);
    // One byte short, so the download itself succeeds but the bundle can't be opened.
    Publish("broken", bundle.substr(0, bundle.size() - 1));

    EXPECT_EQ(Download("cafe"), "/cdn ok");
    EXPECT_EQ(Saved, bundle);
    // Emptied so that the check below shows that none of the three failures called save.
    Saved.clear();
    EXPECT_EQ(Download("nobody"), "/cdn Network Error 404:Not Found:(binary)");
    EXPECT_THAT(Download("broken"), StartsWith("/cdn The download can't be used"));
    Switch("cut?at=cdn&times=1");
    EXPECT_THAT(Download("cafe"), StartsWith("/cdn Request Finished with Error! "));
    EXPECT_EQ(Saved, "") << "only what can be opened is saved";

    // The new content has the same length, but its first 8 bytes are spoiled. Only a client that
    // kept the first half from the cut download and asks for the rest can still end up with the
    // right bundle.
    Publish("cafe", "nonsense" + bundle.substr(8));
    EXPECT_EQ(Download("cafe"), "/cdnalt ok") << "only the rest is downloaded";
    EXPECT_EQ(Saved, bundle);
    // The half is rounded down: of 101 bytes, 50 would be kept and 51 received now.
    EXPECT_EQ(Received, bundle.size() - bundle.size() / 2);
    Publish("cafe", bundle);
    EXPECT_EQ(Download("cafe"), "/cdnalt ok") << "a success changes nothing";
    // Three failures at /cdn (missing, broken, cut) led to /cdnalt. There a single failure is
    // enough to lead back.
    EXPECT_THAT(Download("nobody"), StartsWith("/cdnalt Network Error 404"));
    EXPECT_EQ(Download("cafe"), "/cdn ok");
    EXPECT_THAT(Download("../../studio/log"), StartsWith(" ")) << "nothing is asked";
}

TEST_F(ClientTest, TheMainServerHasLessTime) {
    Publish("cafe", BundleWriter("cafe").AddText("menu", "tea").Write());
    Switch("set?switchAltTimeoutSec=1");
    // Only cafe is slowed at /cdn, so "nobody" still gets its 404 at once. The delay of 1.2
    // exceeds the limit of 1 set above.
    Switch("slow?at=cdn/Android/cafe&seconds=1.2");
    Switch("slow?at=cdnalt&seconds=1.2");
    EXPECT_THAT(Download("cafe"), EndsWith("Processing the request Timed Out!"));
    // Together with the timeout these make three failures, after which /cdnalt is asked. It is
    // just as slow but succeeds, so the short limit doesn't apply there.
    for (int i = 0; i < 2; ++i)
        EXPECT_THAT(Download("nobody"), HasSubstr("404"));
    EXPECT_EQ(Download("cafe"), "/cdnalt ok");
}
