/*
 * Tests how each setting is chosen between the packaged record and the one published by the
 * studio, and then checks the real files of both. Start stands for one start of the game: it makes
 * a new balance and controller, waits for the studio's answer and only then initializes the
 * balance. Fetched values are kept between starts, so tests step the clock by seven hours when
 * they need a new answer. The last tests compare the files with the registered records in both
 * directions.
 */
#include "engine/Core/Files.h"
#include "engine/Core/Log.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/FeaturesConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/InactivityTrackerConfig.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/RemoteConfig/FindMistake.h"
#include "studio/Server/Calendar.h"
#include "tests/game/Managers/RemoteConfig/StudioTest.h"

#include <fmt/format.h>

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using Status = RemoteConfiguration::FetchStatus;

namespace {

// The limits tell where a config came from. A studio record that leaves Limit out gets the 2 of
// the member, while the packaged record is laid over CreateDefault and keeps 20.
struct KissConfig : ConfigBase, IValidation, IInitializable {
    int Price = 1;
    int Limit = 2;
    // Counts the calls of Initialize. It is left out of RECORD_OF below, so it isn't one of the
    // listed fields.
    int Prepared = 0;

    static KissConfig CreateDefault() {
        KissConfig config;
        config.Limit = 20;
        return config;
    }
    bool IsValid() const override { return Price >= 0; }
    void Initialize() override { ++Prepared; }

    RECORD_OF(KissConfig, ConfigBase, Price, Limit)
};
constexpr std::string_view kissKey = "kiss";
const ConfigRecord<KissConfig> kiss(kissKey, "Settings/BalanceConfig", "Kiss");
// Has no packaged asset, unlike the record above, so there is nothing to fall back on when the
// studio sends nothing usable.
const ConfigRecord<KissConfig> remoteKiss("remote_kiss");

class BalanceTest : public StudioTest {
protected:
    // The balance is initialized after the answer has come, because the records are chosen from
    // what is loaded by then.
    void Start() {
        Balance = MakeOwn<GameBalance>();
        Controller = MakeOwn<RemoteConfigController>(*Balance);
        Wait(Controller->LoadRemoteConfig());
        Balance->Initialize(*Controller);
    }

    // Declared before the controller that is built on it, and therefore destroyed after it.
    Own<GameBalance> Balance;
    Own<RemoteConfigController> Controller;
};

class RemoteConfigTest : public BalanceTest {
protected:
    RemoteConfigTest() { Package(R"({"Kiss": {"version": {"major": 1, "minor": 2}, "Price": 10}})"); }
    void Package(const char* settings) { Write("Settings/BalanceConfig.json", settings); }
};

}  // namespace

TEST_F(RemoteConfigTest, TheStudiosRecordIsUsedUnlessItIsOlderOrInvalid) {
    // The packaged record is version 1.2 with a price of 10. An equal version from the studio
    // wins, and 1.10 is newer than 1.2 because the parts are compared as numbers. A record with
    // 1.1.9 or without a version loses silently. One that is invalid or can't be read loses too,
    // but leaves an error in the log.
    const struct {
        const char* Remote;
        int Price, Limit;
        const char* Error;
    } cases[] = {
        {"", 10, 20, nullptr},
        {R"({"version": {"major": 1, "minor": 2, "patch": 0}, "Price": 30})", 30, 2, nullptr},
        {R"({"version": {"major": 1, "minor": 10}, "Price": 30, "Limit": 3})", 30, 3, nullptr},
        {R"({"version": {"major": 1, "minor": 1, "patch": 9}, "Price": 30})", 10, 20, nullptr},
        {R"({"Price": 30})", 10, 20, nullptr},
        {R"({"version": {"major": 2}, "Price": -1})", 10, 20, "Remote config for kiss is invalid."},
        {R"({"version": {"major": 2}, "Price": "cheap"})", 10, 20, "Cannot deserialize value of key kiss"},
        {R"({"version": {"major": 2},)", 10, 20, "Cannot deserialize value of key kiss"},
        {R"([1])", 10, 20, "Cannot deserialize value of key kiss"},
    };
    for (const auto& [remote, price, limit, error] : cases) {
        SCOPED_TRACE(remote);
        Remote["kiss"] = remote;
        Errors.clear();
        Start();
        const auto* config = Balance->GetConfig<KissConfig>("kiss");
        ASSERT_TRUE(config);
        EXPECT_EQ(config->Price, price);
        EXPECT_EQ(config->Limit, limit);
        // Whichever record wins is initialized exactly once.
        EXPECT_EQ(config->Prepared, 1);
        EXPECT_THAT(Errors,
                    error ? testing::Matcher<std::vector<std::string>>(ElementsAre(HasSubstr(error))) : IsEmpty());
        // Goes past the six hours for which an answer is kept. Without this step the next case
        // would still get the answer of this one.
        Clock::Step(7 * 3600);
    }
}

TEST_F(RemoteConfigTest, ARecordWithoutBuiltInValuesComesFromTheStudioAlone) {
    Start();
    EXPECT_FALSE(Controller->GetObject<KissConfig>("remote_kiss"));
    Clock::Step(7 * 3600);
    // Accepted without a version, since there is no packaged record to be older than. An invalid
    // one below gives no object at all.
    Remote["remote_kiss"] = R"({"Price": 4})";
    Start();
    EXPECT_EQ(Controller->GetObject<KissConfig>("remote_kiss")->Price, 4);
    Clock::Step(7 * 3600);
    Remote["remote_kiss"] = R"({"Price": -4})";
    Start();
    EXPECT_FALSE(Controller->GetObject<KissConfig>("remote_kiss"));
}

TEST_F(RemoteConfigTest, EachKeyIsChosenOnceForAllCallers) {
    Balance = MakeOwn<GameBalance>();
    // Before Initialize there is nothing to choose from, so the balance returns null and logs an
    // error.
    EXPECT_FALSE(Balance->GetConfig<KissConfig>("kiss"));
    EXPECT_THAT(Errors, ElementsAre(HasSubstr("Error while try to get config with key: kiss")));

    Start();
    const auto* config = Balance->GetConfig<KissConfig>("kiss");
    // A newer record arrives while the game runs. The config already handed out stays the same
    // object, so callers may keep their pointer to it.
    Remote["kiss"] = R"({"version": {"major": 9}})";
    Clock::Step(7 * 3600);
    Wait(Controller->LoadRemoteConfig());
    EXPECT_EQ(Balance->GetConfig<KissConfig>("kiss"), config);
    EXPECT_EQ(config->Prepared, 1);

    Errors.clear();
    // The wrong type gives null and an error, and leaves the stored config as it was.
    EXPECT_FALSE(Balance->GetConfig<FeaturesConfig>("kiss"));
    EXPECT_THAT(Errors, testing::Contains(HasSubstr("trying to get wrong type: FeaturesConfig key:kiss")));
    EXPECT_EQ(Balance->GetConfig<KissConfig>("kiss"), config);
}

TEST_F(RemoteConfigTest, TheStudioIsAskedAgainAfterSixHoursOrByANewVersion) {
    Remote["kiss"] = R"({"version": {"major": 2}, "Price": 30})";
    Start();
    Clock::Step(5.9 * 3600);
    StartStudio();
    Start();
    EXPECT_EQ(Requests, 1);
    // Makes 5.9 + 0.2 = 6.1 hours since the first answer, just past the limit.
    Clock::Step(0.2 * 3600);
    Start();
    EXPECT_EQ(Requests, 2);

    // Until one answer has come, a new version asks at every start.
    Services::UseLocal(Folder, "1.3.0");
    StartStudio();
    for (const auto& [trouble, error] :
         {std::pair{Status::Throttled, "Fetch trottled!"}, std::pair{Status::Error, "Fetch failed with error!"},
          std::pair{Status::Unknown, "Fetch failed for unknown reason!"}}) {
        Errors.clear();
        // A failed fetch is logged but doesn't count as an answer, so the next start tries again
        // even though no time has passed.
        Studio->SetTrouble(trouble);
        Start();
        EXPECT_THAT(Errors, ElementsAre(HasSubstr("Error fetching remote config = "), error));
        EXPECT_EQ(Balance->GetConfig<KissConfig>("kiss")->Price, 30) << "the earlier values are still used";
    }
    Studio->SetTrouble(Status::Success);
    Start();
    Start();
    // The failures aren't among the counted requests. The first start after them adds one, and the
    // second uses its answer.
    EXPECT_EQ(Requests, 3);
}

TEST_F(RemoteConfigTest, ASilentStudioHoldsTheStartUpForFiveSecondsAtMost) {
    IsSilent = true;
    const double begin = Clock::SinceStart();
    Start();
    // The wait ends after five seconds, and the start goes on with the packaged price of 10.
    EXPECT_NEAR(Clock::SinceStart() - begin, 5, 0.3);
    EXPECT_EQ(Balance->GetConfig<KissConfig>("kiss")->Price, 10);
}

TEST_F(RemoteConfigTest, TextsOfAFolderAreKeptForARestart) {
    Write("documents/kiss.json", "{}");
    Write("documents/notes.txt", "no document");
    const std::string file = Folder + "/kept.json";
    const auto make = [&] {
        return std::make_unique<LocalRemoteConfiguration>(file,
                                                          LocalRemoteConfiguration::FromFolder(Folder + "/documents"));
    };
    auto service = make();
    Wait(service->SetDefaults({{"hug", "built in"}}));
    Wait(service->Fetch({}));
    // Fetching alone doesn't change what is read, so values can't change before the caller
    // activates them.
    EXPECT_EQ(service->GetText("kiss"), "") << "not before it is activated";
    Wait(service->Activate());
    EXPECT_EQ(service->GetText("kiss"), "{}");
    EXPECT_EQ(service->GetText("notes"), "");
    EXPECT_EQ(service->GetText("hug"), "built in");

    // A new service reads the activated texts from the file, without fetching.
    EXPECT_EQ(make()->GetText("kiss"), "{}");
    // A file that breaks off in the middle counts as empty and must not stop the start.
    std::ofstream(file) << "{\"Active\": {\"kiss\"";
    EXPECT_EQ(make()->GetText("kiss"), "");
}

TEST_F(RemoteConfigTest, AMistakeInADocumentIsFound) {
    const auto find = [](const char* price) {
        // The price is a text here, and the first case also writes its name in lower case. Neither
        // counts as a mistake.
        const Json document{{"version", {{"major", 2}}}, {price, "30"}};
        return FindMistake(*ConfigRecordBase::Find("kiss"), document);
    };
    EXPECT_EQ(find("price"), "");
    EXPECT_EQ(find("Prize"), "Prize is unknown");
    // The packaged record has a Price and the document doesn't. The studio's record would replace
    // the packaged one as a whole and fall back to the member's own 1.
    EXPECT_EQ(find("Limit"), "without Price") << "it would be 1, not the packaged 10";
    const Json catalogue = ParseJson(R"({"Products": [{"Months": 1, "Price": 5}, {"Prize": 5}]})");
    EXPECT_EQ(FindMistake(*ConfigRecordBase::Find("bank_products_config"), catalogue), "Products[1].Prize is unknown");
    Package(R"({"ChatBalance": {"Values": [{"Key": "price_1", "Value": 30}]}})");
    // Entries of such a list are matched by their Key, whatever the order of the members. A
    // misspelt key therefore shows up as a missing one.
    const Json balance = ParseJson(R"({"Values": [{"Value": 30, "Key": "pricce_1"}]})");
    EXPECT_EQ(FindMistake(*ConfigRecordBase::Find("chat_balance_config"), balance), "without price_1");
}

TEST_F(RemoteConfigTest, MissingOrInvalidPackagedSettingsEndTheStartUp) {
    // A bad document of the studio falls back to the packaged settings, but these have nothing
    // behind them, so the start has to fail.
    for (const char* text : {"", R"({"Kiss": {"Price": "cheap"}})"}) {
        Package(text);
        EXPECT_THROW(Start(), Error);
    }
    Resources::Clear();
    EXPECT_THROW(Start(), Error);
}

TEST_F(BalanceTest, AMissingRecordIsLoggedOnce) {
    Start();
    // Code may ask for a config many times, and the log must not fill up with the same error.
    for (int ask = 0; ask < 3; ++ask)
        EXPECT_FALSE(Balance->GetConfig<KissConfig>("remote_kiss"));
    EXPECT_THAT(Errors, ElementsAre(HasSubstr("there is no such record")));
}

TEST_F(BalanceTest, ThePackagedSettingsAreUsedUntilTheStudioReplacesThem) {
    Start();
    EXPECT_TRUE(Balance->Features()->IsEnabled(Feature::BlindDate));
    EXPECT_TRUE(Balance->Features()->IsEnabled(Feature::DidomiTCF));
    EXPECT_EQ(Balance->GeneralSettings()->BlindDateCost, 150);
    EXPECT_EQ(Balance->InactivityTrackerConfig()->inactivityTimeMinutes, 30);
    EXPECT_THAT(Errors, IsEmpty());

    Clock::Step(7 * 3600);
    Remote["features"] = R"({"Features": [{"Name": "blind_date", "Enabled": false}]})";
    // Values out of range are brought back into it: 750 becomes 5, and a number that is none
    // becomes 0.
    Remote["general_balance_config"] = R"({"GemsTrailFlyDurationSecs": 750, "WalletPlateAnimDurationSecs": "NaN"})";
    Start();
    EXPECT_EQ(Balance->GeneralSettings()->GemsTrailFlyDurationSecs, 5);
    EXPECT_EQ(Balance->GeneralSettings()->WalletPlateAnimDurationSecs, 0);
    EXPECT_FALSE(Balance->Features()->IsEnabled(Feature::BlindDate));
    // Missing from the new list, so it is off and logged, while blind_date is listed as off and
    // logs nothing. Names must also match in upper and lower case.
    EXPECT_FALSE(Balance->Features()->IsEnabled(Feature::VipDailies)) << "the list is replaced as a whole";
    EXPECT_FALSE(Balance->Features()->IsEnabled("BLIND_DATE"));
    EXPECT_THAT(Errors, ElementsAre("Incorrect feature name: 'vip_dailies', or it not presented in config",
                                    "Incorrect feature name: 'BLIND_DATE', or it not presented in config"));
}

/// Finds ids that a list has twice, of which only the first one is used, and currencies that are written as numbers.
static void FindDoubtful(const Json& packaged, const std::string& where) {
    // A set for this list alone. Lists further down get their own through the recursion, so two
    // lists may share an id.
    std::set<std::string> ids;
    for (const auto& [name, value] : packaged.items()) {
        // For a list the name is the index, so a place reads like "asset.levels.0".
        const std::string place = where + "." + name;
        if (packaged.is_array() && value.is_object() && value.contains("id"))
            EXPECT_TRUE(ids.insert(value["id"].dump()).second) << place << " has an id that was there before";
        EXPECT_FALSE(name == "currency" && value.is_number()) << where << " has a currency without a name";
        if (value.is_structured()) FindDoubtful(value, place);
    }
}

static void ExpectValid(const ConfigBase& config, std::string_view where) {
    // Configs without IValidation have no rules to break and pass.
    const auto* validation = dynamic_cast<const IValidation*>(&config);
    EXPECT_TRUE(!validation || validation->IsValid()) << where;
}

/// Some records look at another one to find out whether they are valid.
struct PackagedSettingsTest : testing::Test {
    // Resources are shared by all tests, so the folder added here is taken away again in the
    // destructor.
    PackagedSettingsTest() { Resources::AddFolder(SOURCE_DIR "/assets"); }
    ~PackagedSettingsTest() override { Resources::Clear(); }
};

TEST_F(PackagedSettingsTest, EachRecordHasItsMemberAndEachMemberItsRecord) {
    std::map<std::string, Json, std::less<>> assets;
    std::map<std::string, std::set<std::string, std::less<>>> known;
    for (const ConfigRecordBase* record : ConfigRecordBase::All()) {
        // Passes over records that have nothing packaged, and the record that this file registers
        // for its own tests, which the real assets don't have.
        if (record->Asset.empty() || record->Key == kissKey) continue;
        const std::string asset(record->Asset), where = fmt::format("{} {}", asset, record->Field);
        Json& settings = assets[asset];
        // A new entry of the map is null, so an asset is read at its first record and used again
        // for the others.
        if (settings.is_null()) settings = ParseJson(Files::Read(SOURCE_DIR "/assets/" + asset + ".json").value());
        known[asset].emplace(record->Field);
        if (!record->Field.empty() && !settings.contains(record->Field)) {
            ADD_FAILURE() << where << " is missing, or " << record->Key << " looks for it in the wrong place";
            continue;
        }
        // A record without a field takes the whole asset. The check after the loop honours this
        // too: an empty field among the known ones covers all members.
        const Json& packaged = record->Field.empty() ? settings : settings[record->Field];
        const auto config = record->MakeDefault(&packaged);
        ExpectValid(*config, where);
        EXPECT_EQ(FindMistake(*record, packaged), "") << where;
        FindDoubtful(packaged, where);
    }
    for (const auto& [asset, fields] : known)
        for (const auto& [name, value] : assets[asset].items())
            EXPECT_TRUE(fields.contains(name) || fields.contains("")) << "no record reads " << name << " of " << asset;
}

TEST(ConfigRecordTest, AListThatTheStudioLeavesOutIsNotAnEmptyOne) {
    // A list that is left out must make the record invalid, whereas an empty list is a choice of
    // the studio and is valid.
    const auto isValid = [](std::string_view key, std::string_view document) {
        const auto config = ConfigRecordBase::Find(key)->Read(ParseJson(document));
        return dynamic_cast<const IValidation&>(*config).IsValid();
    };
    EXPECT_FALSE(isValid("loyalty_system_config", R"({"levels": [{}]})"));
    EXPECT_TRUE(isValid("loyalty_system_config", R"({"levels": [{}], "discountedTickets": []})"));
    EXPECT_FALSE(isValid("story_completion_reward_config", "{}"));
    EXPECT_TRUE(isValid("story_completion_reward_config", R"({"rewards": []})"));
}

/// Whatever is logged about a document is a mistake in it.
struct StudioConfigurationTest : PackagedSettingsTest {
    ~StudioConfigurationTest() override { Log::Remove(Listener); }
    // Turns errors that are logged while the fixture lives into failures. The destructor removes
    // it, so that later tests may log errors of their own.
    const int Listener = Log::Listen([](const LogLine& line) {
        if (line.Level == LogLevel::Error) ADD_FAILURE() << line.Text;
    });

    static Json ReadAsSent(const std::filesystem::path& file) {
        Json document = ParseJson(Files::Read(file).value());
        // Fills in the events for a fixed day, so the result doesn't depend on when the test runs.
        Calendar::WriteEvents(document, Date::Of(2026, 12, 26), true);
        return document;
    }
};

TEST_F(StudioConfigurationTest, EachDocumentFitsItsRecordAndChangesIt) {
    for (const auto& file : std::filesystem::directory_iterator(SOURCE_DIR "/studio/configuration")) {
        // The name of the file without its ending is the key of its record.
        const ConfigRecordBase* record = ConfigRecordBase::Find(file.path().stem().string());
        ASSERT_TRUE(record) << file.path();
        Json document;
        ASSERT_NO_THROW(document = ReadAsSent(file.path())) << file.path();
        EXPECT_EQ(FindMistake(*record, document), "") << file.path();
        const auto config = record->Read(document);
        ExpectValid(*config, file.path().string());
        // Preparing a config may log errors too, and the listener would catch them here.
        if (auto* prepared = dynamic_cast<IInitializable*>(config.get())) prepared->Initialize();
        if (record->Field.empty()) continue;
        const Json settings =
            ParseJson(Files::Read(SOURCE_DIR "/assets/" + std::string(record->Asset) + ".json").value());
        const Json& member = settings.at(record->Field);
        if (member.empty()) continue;
        const auto packaged = record->MakeDefault(&member);
        // The versions are made equal before the comparison. A document that differs from the
        // packaged record in nothing but its version then counts as a repetition.
        packaged->version = config->version;
        EXPECT_NE(record->Write(*config), record->Write(*packaged)) << file.path() << " repeats what is packaged";
    }
}
