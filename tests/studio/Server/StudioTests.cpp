/*
 * Runs a real Studio on a temporary folder and judges it mostly by its HTTP answers. A fixture
 * owns the server and can restart it on the same folders, so tests can tell what was stored from
 * what was just remembered. Simulated phones carry token, save and state number from one answer
 * into the next request, which makes the order of calls within a test matter. Requests below
 * /studio/ stage lost answers, outages, conflicts or another time before the game's own requests
 * are sent.
 */
#include "engine/Core/Gzip.h"
#include "engine/Core/RecordJson.h"
#include "studio/Server/Studio.h"
#include "tests/TempFolder.h"

#include <chrono>
#include <fmt/format.h>
#include <fstream>
#include <gmock/gmock.h>

using namespace testing;
namespace fs = std::filesystem;

namespace {

using Fields = std::vector<std::pair<std::string, std::string>>;

// PlayerData is a string that itself holds JSON, so its quotes get escaped: Save(2) gives
// {"PlayerData":"{\"Gems\":2}"}. Tests compare this text with dumped answers byte for byte, so it
// has to be written by dump() as well.
std::string Save(int gems) {
    return Json{{"PlayerData", R"({"Gems":)" + std::to_string(gems) + "}"}}.dump();
}

class StudioServerTest : public Test {
protected:
    StudioServerTest() {
        // Write can't create folders and reports no failure, so the two folders that tests write
        // into must exist first. The data folder is left to the server.
        for (const char* name : {"content", "configuration"})
            fs::create_directories(_folder / name);
        Restart();
    }

    // The old server is gone before the new one opens the same folders, so whatever a test finds
    // afterwards was read back from disk.
    void Restart() {
        _studio.reset();
        _studio.emplace(Studio::Folders{_folder / "data", _folder / "content", _folder / "configuration"});
    }
    // Each request gets a new client that reads the current port, so no connection is carried over
    // from a dropped answer or a server that has been replaced.
    httplib::Client Client() {
        httplib::Client client("127.0.0.1", _studio->Port());
        client.set_read_timeout(20);
        return client;
    }
    // The temporary stream is closed at the end of the statement, so the file is complete before
    // the next request goes out. An existing file is overwritten.
    void Write(const std::string& file, const std::string& text) { std::ofstream(_folder / file) << text; }
    // Replaces the whole index, so the bundle published last is the only one listed. The content
    // file must be written separately. The urlSuffix ends the download path: id "one" with hash
    // "h" is fetched from /cdn/Android/one/h.
    void Publish(const std::string& id, const std::string& hash, const std::string& file) {
        const Json bundle{{"id", id}, {"hash", hash}, {"urlSuffix", id + "/" + hash}, {"file", file}};
        Write("content/index.json", Json{{"bundles", Json::array({bundle})}}.dump());
    }
    httplib::Result Get(const std::string& path, const httplib::Headers& headers = {}) {
        return Client().Get(path, headers);
    }
    httplib::Result Post(const std::string& path, const Fields& fields) {
        httplib::MultipartFormDataItems items;
        for (const auto& [name, value] : fields)
            items.push_back({name, value, name == "state" ? "state.dat" : "", "text/plain; charset=utf-8"});
        return Client().Post(path, items);
    }
    // The name may carry a query, as in "drop?at=...". A failed ASSERT leaves just this function:
    // the calling test is marked as failed but runs on.
    void Switch(const std::string& name, const std::string& body = "") {
        const auto answer = Client().Post("/studio/" + name, body, "application/json");
        ASSERT_TRUE(answer);
        ASSERT_EQ(answer->status, 200) << name << ": " << answer->body;
    }
    std::string Saves() { return Get("/studio/devices")->body; }

    // The order of these members matters: _folder is initialised from _temp, and _studio, being
    // last, is destroyed first, so the server stops before its folder goes away.
    const TempFolder _temp;
    const fs::path _folder = _temp.Path();
    std::optional<Studio> _studio;
};

/// Sends the same requests as the game, and keeps the same data.
class Phone {
public:
    using Sender = std::function<httplib::Result(const std::string&, const Fields&)>;
    Phone(Sender send, std::string id) : Id(std::move(id)), _send(std::move(send)) {}

    /// The answer, or the code of the error; "lost" when there was no answer.
    Json Ask(const std::string& method, Fields fields, std::string request = "") {
        // All phones share this counter, so a request without an id of its own isn't mistaken for
        // a repetition. To repeat a request on purpose, a test passes the same id twice.
        static int count = 0;
        if (request.empty()) request = "request-" + std::to_string(++count);
        fields.insert(fields.begin(), {"_clientVersion", "Android|1.4.2"});
        // Installing is what brings the first token, so it is sent without one.
        if (method != "install") fields.push_back({"ssaToken", Token});
        fields.push_back({"_reqId", request});
        const auto answer = _send("/ssa/sync/" + method, fields);
        if (!answer) return "lost";
        const Json json = ParseJson(answer->body);
        // An error leaves token, save and state number untouched, so the next request still builds
        // on the last good answer.
        if (answer->status != 200) return json.at("code");
        // The news may stand at the top of the answer or inside one of two wrappers; a missing
        // wrapper becomes null, which contains nothing. The contents of ifConflict aren't taken
        // over, so the phone keeps its own save until a choice is made.
        for (const auto& part : {json, json.value("ifBindOk", Json()), json.value("ifUpdateToken", Json())}) {
            if (part.contains("token")) Token = part["token"];
            if (part.contains("stateId")) StateId = part["stateId"];
            if (part.contains("playerState")) {
                State = part["playerState"]["playerState"].dump();
                StateId = part["playerState"]["stateId"];
                IsBound = part["playerState"].contains("sn");
            }
        }
        return json;
    }
    Json Install() { return Ask("install", {{"deviceId", Id}}); }
    // Sends the whole save, compressed. lastStateId names the save this one builds on; if the
    // server has moved on since, the upload is a conflict.
    Json Upload(const std::string& state) {
        return Ask("setStateGzip", {{"state", Gzip::Compress(state)}, {"lastStateId", std::to_string(StateId)}});
    }
    // Sends the changed items uncompressed; they are laid over the stored save, and items not
    // mentioned stay.
    Json UploadChange(const std::string& state, const std::string& request = "") {
        return Ask("setPartialState", {{"state", state}, {"lastStateId", std::to_string(StateId)}}, request);
    }
    Json Resolve(const char* choice) { return Ask("resolveStateConflictWithFullState", {{"selectedStateId", choice}}); }
    // Signs in first, so the access token belongs to the login being bound. An empty choice is
    // left out of the request rather than sent empty; if two saves then meet, the answer is
    // ifConflict and the test binds again with "c" for the phone's save or "s" for the server's.
    Json Bind(const std::string& login, const std::string& choice = "", const char* update = "False") {
        Fields fields{{"googleId", login}, {"updateToken", update}, {"accessToken", SignIn("google", login)}};
        if (!choice.empty()) fields.insert(fields.begin() + 1, {"selectedState", choice});
        return Ask("bindGoogle2", fields);
    }
    // Goes past Ask, so it sends no token or request id and changes nothing in the phone.
    std::string SignIn(const std::string& network, const std::string& user) {
        const auto answer = _send("/studio/login?network=" + network + "&user=" + user, {{"none", ""}});
        return ParseJson(answer->body)["accessToken"];
    }

    std::string Id;
    std::string Token;
    // The last save the server sent, not the last one uploaded: an upload doesn't write here, so
    // tests ask getState before comparing.
    std::string State;
    std::int64_t StateId = 0;
    bool IsBound = false;

private:
    Sender _send;
};

class AccountsTest : public StudioServerTest {
protected:
    // The sender holds the fixture rather than a client, so a phone made before Restart goes on
    // working with the new server. The phone must not outlive the fixture.
    Phone NewPhone(const std::string& id) {
        return {[this](const std::string& path, const Fields& fields) { return Post(path, fields); }, id};
    }
    /// A phone whose save is on the server.
    Phone PhoneWith(int gems, const std::string& id = "phone") {
        // Installing starts at state number 0 and the upload makes it 1, so tests using this phone
        // count on from 1.
        Phone phone = NewPhone(id);
        phone.Install();
        phone.Upload(Save(gems));
        return phone;
    }
};

}  // namespace

// Follows the state number through a reinstall: 0 after installing, 1 after the whole upload, 2
// after the change. The same device id then finds the save at 2 with a new token, and the next
// upload gets 3.
TEST_F(AccountsTest, ASaveSurvivesReinstallAndRestart) {
    Phone phone = NewPhone("phone");
    phone.Install();
    EXPECT_EQ(phone.StateId, 0);
    EXPECT_EQ(phone.State, "{}");
    EXPECT_EQ(phone.Upload(R"({"PlayerData":"{\"Name\":\"Žofie 💌\"}","__version":"0.0.1"})")["ifBindOk"]["stateId"],
              1);
    EXPECT_EQ(phone.UploadChange(R"({"ChatHistoryData.maren":"[1]","__version":"0.0.2"})")["stateId"], 2);
    Restart();

    Phone again = NewPhone("phone");
    again.Install();
    // The change has replaced __version in its old place and added the new item at the end, while
    // PlayerData is untouched.
    EXPECT_EQ(again.State,
              R"({"PlayerData":"{\"Name\":\"Žofie 💌\"}","__version":"0.0.2","ChatHistoryData.maren":"[1]"})");
    EXPECT_EQ(again.StateId, 2);
    EXPECT_EQ(again.Upload(Save(7))["ifBindOk"]["stateId"], 3);
    EXPECT_EQ(phone.Ask("getState", {}), "WRONG_TOKEN") << "the token before the reinstall";
    again.Ask("getState", {});
    EXPECT_EQ(again.State, Save(7)) << "a whole upload replaces everything";
}

// The save has 80'000 items of about 16 bytes, over a megabyte of text. Sending it again as a
// change touches every item, and the text must still come back with its items in the same order.
TEST_F(AccountsTest, ASaveMayHaveVeryManyItems) {
    std::string state = R"({"__version":"0.0.1")";
    for (int i = 0; i < 80'000; ++i)
        state += ",\"Item" + std::to_string(i) + R"(":"1")";
    state += "}";
    Phone phone = PhoneWith(5);
    EXPECT_EQ(phone.Upload(state)["ifBindOk"]["stateId"], 2);
    EXPECT_EQ(phone.UploadChange(state)["stateId"], 3);
    phone.Ask("getState", {});
    // Comparing inside EXPECT_TRUE keeps a failure from printing both texts in full.
    EXPECT_TRUE(phone.State == state);
}

TEST_F(AccountsTest, AnUploadThatMissedAChangeIsAConflict) {
    // The map is ordered by the addresses of its keys, so either round may come first. Each uses a
    // device named after its choice and doesn't depend on the other. Keeping "c" ends with the
    // phone's Save(2), "s" with the server's Save(9).
    for (const auto& [choice, expected] : std::map<const char*, int>{{"c", 2}, {"s", 9}}) {
        Phone phone = PhoneWith(1, choice);
        Switch(std::string("conflict?device=") + choice, Save(9));
        // A change is answered with just the error code; it takes a whole upload to receive both
        // saves to choose from.
        EXPECT_EQ(phone.UploadChange(Save(2)), "STATE_CONFLICT");
        const Json conflict = phone.Upload(Save(2))["ifConflict"];
        EXPECT_EQ(conflict["clientStateId"], "c");
        EXPECT_EQ(conflict["conflictChoices"]["c"]["playerState"].dump(), Save(2));
        EXPECT_EQ(conflict["conflictChoices"]["s"]["playerState"].dump(), Save(9));

        EXPECT_EQ(phone.Resolve("x"), "BAD_REQUEST");
        phone.Resolve(choice);
        EXPECT_EQ(phone.State, Save(expected));
        // The phone stood at 1 before the conflict, and this change gets 4. Numbers move on in
        // between, so the phone has to take its number from the answer to Resolve.
        EXPECT_EQ(phone.UploadChange(Save(3))["stateId"], 4);
        EXPECT_EQ(phone.Resolve(choice), "NO_CONFLICT");
    }
}

TEST_F(AccountsTest, ARepeatedRequestIsAppliedOnceAndAnsweredAlike) {
    Phone phone = PhoneWith(1);
    Switch("drop?at=sync/setPartialState");
    EXPECT_EQ(phone.UploadChange(Save(2), "again"), "lost");
    EXPECT_EQ(phone.StateId, 1);
    Restart();
    // The phone never heard of number 2, so the repetition still says lastStateId 1. With the lost
    // request applied, that would be a conflict if the server didn't recognise the request id.
    EXPECT_EQ(phone.UploadChange(Save(2), "again")["stateId"], 2);
    EXPECT_EQ(phone.UploadChange(Save(3))["stateId"], 3);

    // Also when the answer brings a new token, which isn't stored.
    const Json first = phone.Ask("install", {{"deviceId", "phone"}}, "install");
    Restart();
    EXPECT_EQ(phone.Ask("install", {{"deviceId", "phone"}}, "install"), first);
    EXPECT_EQ(phone.Ask("getState", {}).value("token", ""), first["token"].get<std::string>());
    // The raw bytes of all data files are searched together. Finding the device id shows that
    // stored text can be found this way, which gives the missing token its meaning.
    std::string files;
    for (const auto& file : fs::directory_iterator(_folder / "data")) {
        std::ifstream bytes(file.path(), std::ios::binary);
        files.append(std::istreambuf_iterator<char>(bytes), {});
    }
    EXPECT_THAT(files, AllOf(HasSubstr("phone"), Not(HasSubstr(phone.Token))));
    // An error isn't kept: the same request may succeed later.
    Switch("fail?at=sync/getState&code=WRONG_VERSION");
    EXPECT_EQ(phone.Ask("getState", {}, "later"), "WRONG_VERSION");
    EXPECT_EQ(phone.Ask("getState", {}, "later")["playerState"]["stateId"], 3);
}

TEST_F(AccountsTest, ABoundSaveFollowsThePlayerFromPhoneToPhone) {
    Phone old = PhoneWith(1, "old");
    EXPECT_TRUE(old.Bind("ann").contains("ifBindOk"));
    EXPECT_TRUE(old.IsBound);
    EXPECT_EQ(old.StateId, 1) << "binding changes no save";
    EXPECT_EQ(old.State, Save(1));

    Phone fresh = PhoneWith(5, "fresh");
    // Both the phone and the login have a save here, so the server asks instead of picking one.
    const Json conflict = fresh.Bind("ann")["ifConflict"];
    EXPECT_EQ(conflict["conflictChoices"]["c"]["playerState"].dump(), Save(5));
    EXPECT_EQ(conflict["conflictChoices"]["s"]["playerState"].dump(), Save(1));
    fresh.Bind("ann", "s");
    EXPECT_EQ(fresh.State, Save(1));
    fresh.UploadChange(Save(6));

    // The old phone is signed out, and gets back in by binding again with its old token.
    EXPECT_EQ(old.UploadChange(Save(2)), "OLD_TOKEN");
    EXPECT_EQ(old.Upload(Save(2)), "OLD_TOKEN");
    EXPECT_TRUE(old.Bind("ann").contains("ifBindOk"));
    EXPECT_EQ(old.State, Save(6)) << "the newer progress";
    // One phone at a time: letting the old phone back in has made the fresh one's token old in
    // turn.
    EXPECT_EQ(fresh.UploadChange(Save(7)), "OLD_TOKEN");
    EXPECT_TRUE(old.UploadChange(Save(8)).contains("stateId"));

    // Choosing the phone's save replaces the one behind the login.
    Phone third = PhoneWith(50, "third");
    third.Bind("ann", "c");
    EXPECT_EQ(third.State, Save(50));
    // Without giving a choice, the old phone receives Save(50) in place of its own Save(8).
    old.Bind("ann");
    EXPECT_EQ(old.State, Save(50));
}

// An aged token has two outcomes: an unbound phone gets WRONG_TOKEN and must install again, while
// a bound one gets OLD_TOKEN and can renew it by signing in with the login it is bound to.
TEST_F(AccountsTest, TokensAreRenewedOnlyForTheirOwnLogin) {
    Phone phone = PhoneWith(1);
    Switch("age");
    EXPECT_EQ(phone.Ask("getState", {}), "WRONG_TOKEN") << "an unbound phone could do nothing with an old token";
    phone.Install();
    phone.Bind("ann");
    Switch("age");
    EXPECT_EQ(phone.Ask("getState", {}), "OLD_TOKEN");
    EXPECT_EQ(phone.Bind("bea", "", "True"), "CANT_LOGIN_USER_USING_SN");
    const std::string before = phone.Token;
    EXPECT_TRUE(phone.Bind("ann", "", "True").contains("ifUpdateToken"));
    EXPECT_NE(phone.Token, before);
    EXPECT_EQ(phone.Ask("getState", {})["playerState"]["sn"].dump(), R"({"id":"ann","type":1})");

    // A second login of the same player gets a copy; the first still leads to the save.
    const std::string access = phone.SignIn("facebook", "ann.f");
    // The access token stays that of "ann.f" whatever user id is claimed, so the two can be made
    // to disagree. The login parameters travel as JSON text inside one field.
    const auto bindFacebook = [&](const char* user) {
        const Json login{{"facebookAccessToken", access}, {"faceBookUserId", user}};
        return phone.Ask("bindFb", {{"fbLoginParams", login.dump()}, {"updateToken", "False"}});
    };
    EXPECT_EQ(bindFacebook("bea.f"), "CANT_LOGIN_USER_USING_SN") << "the id alone proves nothing";
    EXPECT_EQ(phone.Ask("bindGoogle2", {{"googleId", "bea"}, {"updateToken", "False"}}), "CANT_LOGIN_USER_USING_SN");
    EXPECT_TRUE(bindFacebook("ann.f").contains("ifBindOk"));
    // From here the two logins go apart: this change is stored behind the new login, while "ann"
    // still leads to Save(1), as the other phone finds out.
    phone.UploadChange(Save(2));
    Phone other = NewPhone("other");
    other.Install();
    other.Bind("ann", "s");
    EXPECT_EQ(other.State, Save(1));
}

TEST_F(AccountsTest, LeavingAnAccount) {
    Phone phone = PhoneWith(1);
    phone.Bind("ann");
    // Unbinding leaves the save with the login and the phone with an empty one at number 0. After
    // the switch with keep=true, further down, the phone takes the save along instead.
    phone.Ask("unBindSn", {});
    EXPECT_FALSE(phone.IsBound);
    EXPECT_EQ(phone.State, "{}");
    EXPECT_EQ(phone.StateId, 0);
    phone.Upload(Save(2));
    EXPECT_EQ(phone.Bind("ann")["ifConflict"]["conflictChoices"]["s"]["playerState"].dump(), Save(1));
    phone.Bind("ann", "s");
    Switch("signout?keep=true");
    phone.Ask("unBindSn", {});
    EXPECT_EQ(phone.State, Save(1));

    phone.Bind("ann", "s");
    EXPECT_EQ(phone.Ask("archiveMe", {}, "end"), Json::object());
    // The first call has already ended the account and its token, yet the same request id gets the
    // same answer. The getState below has a new id and is refused.
    EXPECT_EQ(phone.Ask("archiveMe", {}, "end"), Json::object());
    EXPECT_EQ(phone.Ask("getState", {}), "WRONG_TOKEN");
    phone.Install();
    EXPECT_EQ(phone.State, "{}");
    EXPECT_TRUE(phone.Bind("ann").contains("ifBindOk")) << "the login belongs to no account any more";
}

TEST_F(AccountsTest, AKnockedOutPhoneFindsItsWayBack) {
    Phone phone = PhoneWith(1);
    phone.Bind("ann");
    Switch("knockout");
    EXPECT_EQ(phone.UploadChange(Save(2)), "STATE_CONFLICT");
    const Json choices = phone.Upload(Save(2))["ifConflict"]["conflictChoices"];
    // One save is left to choose, and its key is read from the answer instead of being assumed to
    // be "c" or "s".
    ASSERT_EQ(choices.size(), 1u);
    phone.Resolve(choices.begin().key().c_str());
    EXPECT_FALSE(phone.IsBound);
    EXPECT_TRUE(phone.Upload(Save(1)).contains("ifBindOk"));
    // Both sides hold Save(1) by now, and binding still asks which to keep: equal saves aren't
    // merged silently.
    EXPECT_TRUE(phone.Bind("ann").contains("ifConflict"));
    phone.Bind("ann", "s");
    EXPECT_TRUE(phone.IsBound);
    EXPECT_EQ(phone.State, Save(1));
}

TEST_F(AccountsTest, BadRequestsAreRefusedAndChangeNothing) {
    Phone phone = PhoneWith(1);
    phone.Bind("ann");
    // The devices are listed before and after all the refusals; comparing the two texts shows that
    // none of them changed a save.
    const std::string before = Saves();
    // All cases share this request id. That works because errors aren't kept: otherwise later
    // cases would get the first one's answer.
    const Fields who{{"ssaToken", phone.Token}, {"_reqId", "bad"}};
    // 80 MiB of spaces compress to a small fraction of that, so the request itself is small and
    // has to be refused for what it unpacks to.
    const std::string bomb = Gzip::Compress(std::string(80 << 20, ' '));
    // Every bracket opens another level, so a parser that calls itself for each level would need
    // 200'000 nested calls.
    const std::string deep(200'000, '[');
    struct Case {
        const char* Method;
        Fields Parts;
        const char* Code = "BAD_REQUEST";
    };
    // The phone's number really is 1, so cases with lastStateId 1 fail for their bad state and not
    // as a conflict. Item values must be strings, hence {"a":1} is refused; the twenty nines
    // exceed 64 bits; and the byte ff can't occur in UTF-8.
    const std::vector<Case> cases{
        {"install", {}},
        {"install", {{"deviceId", ""}}},
        {"install", {{"deviceId", std::string(1000, 'x')}}},
        {"setStateGzip", {{"lastStateId", "1"}}},
        {"setStateGzip", {{"lastStateId", "1"}, {"state", "{}"}}},
        {"setStateGzip", {{"lastStateId", "1"}, {"state", Gzip::Compress("[]")}}},
        {"setStateGzip", {{"lastStateId", "1"}, {"state", Gzip::Compress(R"({"a":1})")}}},
        {"setStateGzip", {{"lastStateId", "1"}, {"state", Gzip::Compress(Save(3)).substr(0, 20)}}},
        {"setStateGzip", {{"lastStateId", "1"}, {"state", bomb}}},
        {"setStateGzip", {{"lastStateId", "one"}, {"state", Gzip::Compress(Save(3))}}},
        {"setPartialState", {{"lastStateId", "99999999999999999999"}, {"state", "{}"}}},
        {"setPartialState", {{"lastStateId", "1"}, {"state", "{\"a\":\"\xff\"}"}}},
        {"setPartialState", {{"lastStateId", "1"}, {"state", deep}}},
        {"bindGoogle2", {{"updateToken", "False"}}},
        {"bindFb", {{"fbLoginParams", R"({"faceBookUserId":"ann"})"}}},
        {"bindFb", {{"fbLoginParams", "[]"}}},
        {"../install", {{"deviceId", "x"}}, "UNKNOWN_METHOD"},
        {"", {}, "UNKNOWN_METHOD"},
    };
    for (const Case& one : cases) {
        Fields fields = one.Parts;
        fields.insert(fields.end(), who.begin(), who.end());
        const auto answer = Post(std::string("/ssa/sync/") + one.Method, fields);
        ASSERT_TRUE(answer) << one.Method;
        EXPECT_GE(answer->status, 400);
        EXPECT_EQ(ParseJson(answer->body)["code"], one.Code) << one.Method << ": " << answer->body;
    }
    EXPECT_EQ(Post("/ssa/sync/getState", {{"ssaToken", "' OR 1=1 --"}, {"_reqId", "bad"}})->status, 403);
    EXPECT_EQ(Post("/ssa/sync/getState", {{"ssaToken", phone.Token}})->status, 400);
    EXPECT_EQ(Client().Post("/ssa/sync/install", "deviceId=x", "application/x-www-form-urlencoded")->status, 400);
    EXPECT_EQ(Client().Post("/ssa/sync/install", "broken", "multipart/form-data; boundary=b")->status, 400);
    const auto tooLong = Client().Post("/ssa/sync/install", std::string(40 << 20, 'x'), "text/plain");
    // The server may answer before it has read all 40 MiB. The phone's side must still receive
    // that answer rather than a broken connection, so the error is printed if it doesn't.
    ASSERT_TRUE(tooLong) << to_string(tooLong.error());
    EXPECT_EQ(tooLong->status, 413);
    EXPECT_EQ(Client().Put("/ssa/sync/install", "x", "text/plain")->status, 404);
    EXPECT_EQ(Client().Post("/studio/forget", {{"Origin", "http://example.com"}}, "", "text/plain")->status, 403);
    EXPECT_EQ(Saves(), before);
}

TEST_F(StudioServerTest, TellsWhereEverythingIsAndWhatTimeItIs) {
    // Gives null when there is no answer or an error status, but lets ParseJson throw on a garbled
    // body, so the tests below can tell the two apart.
    const auto ask = [&](const std::string& base) {
        const auto answer = Get(base + "/tq/conf/ANDROID/Android%7C1.4.2/PROD");
        return answer && answer->status == 200 ? ParseJson(answer->body) : Json();
    };
    const Json first = ask("/a");
    EXPECT_EQ(first["syncApiServer"], fmt::format("http://127.0.0.1:{}/ssa", _studio->Port()));
    EXPECT_EQ(first["syncApiServerPeriodSec"], 10);
    Switch("pass?seconds=86400");
    Switch("set?syncApiServerPeriodSec=1");
    Restart();
    // 86400 seconds are 86'400'000 milliseconds; the extra minute allows for the time the test
    // itself takes. Both settings were made before the restart, so they must have been stored.
    const std::int64_t passed = ask("/b")["timestamp"].get<std::int64_t>() - first["timestamp"].get<std::int64_t>();
    EXPECT_THAT(passed, AllOf(Ge(86'400'000), Lt(86'460'000)));
    EXPECT_EQ(ask("/c")["syncApiServerPeriodSec"], 1);

    // Each base path can be disturbed alone: /a is down and /b garbled while /c goes on answering.
    Switch("down?at=a");
    Switch("garble?at=b");
    EXPECT_EQ(ask("/a"), Json());
    EXPECT_THROW(ask("/b"), Error);
    EXPECT_TRUE(ask("/c").is_object());
    EXPECT_EQ(Get("/c/tq/ping")->status, 200);
    Switch("up");
    EXPECT_TRUE(ask("/a").is_object());
    for (const char* path :
         {"/tq/conf/ANDROID/Android%7C1.4.2/HOME", "/tq/conf/ANDROID/iOS%7C1/PROD", "/tq", "/", "/d/tq/ping"})
        EXPECT_EQ(Get(path)->status, 404) << path;
    EXPECT_EQ(Get("/" + std::string(8000, 'a'))->status, 404);
    // The second server has a data folder of its own, so the port is all the two compete for.
    EXPECT_THROW(Studio({_folder / "other", _folder, _folder}, _studio->Port()), Error) << "the port is taken";
}

TEST_F(StudioServerTest, ServesWhatIsPublishedNow) {
    // Of the three ids just the first gets published: the second differs in one capital letter,
    // and the third is in no index.
    const auto ask = [&] {
        const auto answer = Post("/bma/public/getChangedPublishedBundles", {{"clientBundles", R"({"bundles":[
            {"platform":"Android","bundleId":"settings/game_settings","hash":null},
            {"platform":"Android","bundleId":"Settings/game_settings","hash":null},
            {"platform":"Android","bundleId":"characters/maren","hash":null}]})"}});
        return ParseJson(answer->body)["bundleList"];
    };
    EXPECT_EQ(ask(), Json::array()) << "nothing is packed yet";

    Write("content/one", "first bytes");
    Publish("settings/game_settings", "h1", "one");
    ASSERT_EQ(ask().size(), 1u);
    EXPECT_EQ(ask()[0].dump(), R"({"bundle":{"platform":"Android","bundleId":"settings/game_settings","hash":"h1"},)"
                               R"("urlSuffix":"settings/game_settings/h1"})");
    EXPECT_EQ(Get("/cdn/Android/settings/game_settings/h1")->body, "first bytes");
    EXPECT_EQ(Get("/cdnalt/Android/settings/game_settings/h1")->body, "first bytes");

    Write("content/two", "second bytes");
    Publish("settings/game_settings", "h2", "two");
    EXPECT_EQ(ask()[0]["bundle"]["hash"], "h2");
    EXPECT_EQ(Get("/cdn/Android/settings/game_settings/h1")->body, "first bytes") << "it may be requested soon";
    // While the index is no JSON, has no list, or names a file outside the content folder, the
    // last good list stays in use.
    for (const char* broken :
         {"[{", "{}", R"({"bundles":[{"id":"x","hash":"h","urlSuffix":"x","file":"../data/studio.db"}]})"}) {
        Write("content/index.json", broken);
        EXPECT_EQ(ask()[0]["bundle"]["hash"], "h2") << broken;
    }
    Switch("hide?id=settings/game_settings");
    EXPECT_EQ(ask(), Json::array());

    // Downloads go by the published urlSuffix, not by file name: content/two exists, but its name
    // alone leads nowhere. Paths that climb out of the folder or double a slash match nothing
    // either.
    for (const char* path :
         {"/cdn/Android/../data/studio.db", "/cdn/Android/%2e%2e/data/studio.db", "/cdn/Android/two",
          "/cdn/Windows/settings/game_settings/h2", "/cdn/Android//settings/game_settings/h2", "/cdn"})
        EXPECT_EQ(Get(path)->status, 404) << path;
    for (const char* list :
         {"", "{}", "[]", R"({"bundles":[1]})", R"({"bundles":[{"bundleId":7,"platform":"Android"}]})"})
        EXPECT_EQ(Post("/bma/public/getChangedPublishedBundles", {{"clientBundles", list}})->status, 400) << list;
}

TEST_F(StudioServerTest, TheNetworkCanBeBad) {
    Write("content/one", std::string(4000, 'x'));
    Publish("one", "h", "one");
    Switch("fail?at=cdn&status=404");
    EXPECT_EQ(Get("/cdn/Android/one/h")->status, 404);
    EXPECT_EQ(Get("/cdn/Android/one/h")->status, 200) << "an error comes once unless told otherwise";
    Switch("garble?at=cdn/Android/one");
    // Garbling keeps the length at 4000 bytes, so a check of the size alone wouldn't notice it.
    EXPECT_THAT(Get("/cdn/Android/one/h")->body, AllOf(SizeIs(4000), Ne(std::string(4000, 'x'))));
    Switch("cut?at=cdn");
    EXPECT_FALSE(Get("/cdn/Android/one/h"));
    // "cdn" stands for the whole first part of the path, so /cdnalt isn't cut although it begins
    // with the same letters.
    EXPECT_EQ(Get("/cdnalt/Android/one/h")->body, std::string(4000, 'x'));
    Switch("up");
    Switch("limit?at=cdn&bytes=20000");
    EXPECT_EQ(Get("/cdn/Android/one/h")->body, std::string(4000, 'x'));
    Switch("slow?at=tq&seconds=1000");
    std::thread waiting([&] { Get("/a/tq/ping"); });
    // Once an answer is held, the request has arrived and the thread is done reading _studio for
    // the port. Resetting earlier would pull the server away under that read.
    while (_studio->HeldAnswers() == 0)
        std::this_thread::yield();
    _studio.reset();  // doesn't wait for the slow answer
    waiting.join();
}

// Uses a bare socket, because an HTTP client sends its request right after connecting, and here
// 1.5 seconds must pass in between.
TEST_F(StudioServerTest, WaitsForTheFirstBytesOfASlowCaller) {
    const int caller = socket(AF_INET, SOCK_STREAM, 0);
    const sockaddr_in studio{.sin_family = AF_INET,
                             .sin_port = htons(static_cast<std::uint16_t>(_studio->Port())),
                             .sin_addr = {htonl(INADDR_LOOPBACK)},
                             .sin_zero = {}};
    ASSERT_EQ(connect(caller, reinterpret_cast<const sockaddr*>(&studio), sizeof studio), 0);
    std::this_thread::sleep_for(std::chrono::milliseconds(1500));
    const std::string_view question = "GET /a/tq/ping HTTP/1.1\r\nHost: x\r\n\r\n";
    // With MSG_NOSIGNAL a connection the server has already closed makes send fail, and the test
    // with it, instead of ending the process with a signal.
    ASSERT_EQ(send(caller, question.data(), question.size(), MSG_NOSIGNAL), std::ssize(question));
    std::string answer(12, ' ');
    // MSG_WAITALL waits for all 12 bytes, exactly the length of "HTTP/1.1 200"; without it a
    // shorter first piece could be returned.
    recv(caller, answer.data(), answer.size(), MSG_WAITALL);
    EXPECT_EQ(answer, "HTTP/1.1 200");
    close(caller);
}

TEST_F(StudioServerTest, GivesTheRemoteConfiguration) {
    Write("configuration/features.json", "{ \"Features\": [] }\n");
    Write("configuration/broken.json", "{");
    Write("configuration/notes.txt", "no document");
    const auto answer = Get("/remote-config");
    // Each readable document appears under its file name without the ending, as a string of
    // compact JSON: the spaces and the line end are gone. The broken document and the text file
    // are left out without spoiling the rest.
    EXPECT_EQ(answer->body, R"({"features":"{\"Features\":[]}"})");
    const std::string tag = answer->get_header_value("ETag");
    EXPECT_EQ(Get("/remote-config", {{"If-None-Match", tag}})->status, 304);
    Write("configuration/features.json", "{}");
    EXPECT_EQ(Get("/remote-config", {{"If-None-Match", tag}})->status, 200);
}

// The token is unknown, so the request is refused, but it is logged all the same. Names and sizes
// are kept, such as 6 bytes for "secret", and the values aren't.
TEST_F(StudioServerTest, LogsPartsInOrderButNotWhatIsInThem) {
    Post("/ssa/sync/getState", {{"_clientVersion", "Android|1"}, {"ssaToken", "secret"}, {"_reqId", "r"}});
    const auto log = Get("/studio/log");
    const Json line = ParseJson(log->body).at(0);
    EXPECT_EQ(line["path"], "/ssa/sync/getState");
    EXPECT_EQ(line["parts"].dump(),
              R"([{"name":"_clientVersion","bytes":9},{"name":"ssaToken","bytes":6},{"name":"_reqId","bytes":1}])");
    EXPECT_THAT(log->body, Not(HasSubstr("secret")));
}

TEST(SampleConfiguration, EveryDocumentHasAVersion) {
    int count = 0;
    for (const auto& file : fs::directory_iterator(SOURCE_DIR "/studio/configuration")) {
        std::ifstream text(file.path());
        const Json json = ParseJson(std::string(std::istreambuf_iterator<char>(text), {}));
        EXPECT_EQ(json["version"]["major"], 1) << file.path();
        ++count;
    }
    // An empty folder would pass the loop without checking anything.
    EXPECT_GT(count, 0);
}

TEST_F(StudioServerTest, TheCalendarsEventsRunOnlyWhenTheyAreAskedFor) {
    Write("configuration/events_config.json",
          R"({"Calendar": {"FirstMonday": "2026-01-05", "Weeks": 4, "EveryEvent": {"Discount": 0.3},
              "Events": [{"EventName": "sale", "From": "2 Fri 18:00", "Till": "2 Sun 23:59"}]}})");
    const auto read = [this] {
        return ParseJson(ParseJson(Get("/remote-config")->body).at("events_config").get<std::string>());
    };
    EXPECT_EQ(read().dump(), R"({"Events":[]})");
    Switch("events");
    // The four-week rounds start on 5 January, 2 February, 2 March and 30 March. On 20 March the
    // third is running, and the Friday of its second week is 13 March. That is entry 1, since the
    // list begins one round earlier; on 31 March the same days have become entry 0.
    Switch("now?date=2026-03-20T12:00:00Z");
    const Json event = read()["Events"][0];
    // The event's own line has no discount; it comes from EveryEvent.
    EXPECT_EQ(event["Discount"], 0.3);
    const Json periods = event["PeriodicityConfigs"];
    EXPECT_EQ(periods[1].dump(), R"({"StartDate":"13.03.2026 18:00","EndDate":"15.03.2026 23:59"})");
    Switch("now?date=2026-03-31T12:00:00Z");
    EXPECT_EQ(read()["Events"][0]["PeriodicityConfigs"][0], periods[1]) << "the same days, whenever it is asked";
}

// One event of five lines remains. "Fry" is no weekday, and the second line ends before it starts.
// The first two wheel lines have equal settings in another order and are joined, while the third
// has another discount and is left out, or 23 January would stand among the periods.
TEST_F(StudioServerTest, ABrokenLineOfTheCalendarLeavesTheOtherEventsAlone) {
    Write("configuration/events_config.json",
          R"({"Calendar": {"FirstMonday": "2026-01-05", "Weeks": 4, "Events": [
              {"EventName": "misspelt", "From": "1 Fry 18:00", "Till": "1 Sun 23:59"},
              {"EventName": "backwards", "From": "1 Sun 23:59", "Till": "1 Fri 18:00"},
              {"EventName": "wheel", "From": "2 Wed 10:00", "Till": "2 Thu 23:59", "Discount": 0.5},
              {"Discount": 0.5, "EventName": "wheel", "From": "1 Fri 18:00", "Till": "1 Sun 23:59"},
              {"EventName": "wheel", "From": "3 Fri 18:00", "Till": "3 Sun 23:59", "Discount": 0.3}]}})");
    Switch("events");
    Switch("now?date=2026-01-05T12:00:00Z");
    const Json events =
        ParseJson(ParseJson(Get("/remote-config")->body).at("events_config").get<std::string>())["Events"];
    ASSERT_EQ(events.size(), 1);
    const Json periods = events[0]["PeriodicityConfigs"];
    // Two runs fall in each round, and entries 0 and 1 belong to the round before 5 January. Entry
    // 2 is therefore the first Friday, 9 January, entry 3 the second Wednesday, and entry 4 the
    // Friday of the next round, sorted by date although the lines aren't.
    EXPECT_EQ(periods[2]["StartDate"], "09.01.2026 18:00") << "the runs of an event follow each other";
    EXPECT_EQ(periods[3]["StartDate"], "14.01.2026 10:00");
    EXPECT_EQ(periods[4]["StartDate"], "06.02.2026 18:00");
}
