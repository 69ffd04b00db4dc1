/*
 * Checks how AppPlayerPrefs keeps typed values over a PreferenceStore that lives in a JSON file.
 * The fixture swaps in new stores over the same file to play a restart, so a test can tell what
 * was written from what was only remembered. One test writes each kind of value and reads it back,
 * another reads texts that don't fit the kind asked for, and the last two pin down what stays in
 * memory within one process.
 */
#include "engine/Core/Error.h"
#include "game/Preferences.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "services/Services.h"
#include "tests/game/Storage/SaveFolder.h"

#include <gtest/gtest.h>

namespace {

class AppPlayerPrefsTests : public testing::Test {
protected:
    // The members are built before this body runs, so Restart can already use the path of _folder.
    AppPlayerPrefsTests() { Restart(); }
    // DeleteAll stands between the two stores because AppPlayerPrefs remembers values beyond a
    // change of store. The store made last is the one the tests go on with, and they expect
    // earlier values to be in its file.
    void Restart() {
        Services::Use<PreferenceStore>(std::make_shared<LocalPreferenceStore>(_folder.Path / "preferences.json"));
        AppPlayerPrefs::DeleteAll();
        Services::Use<PreferenceStore>(std::make_shared<LocalPreferenceStore>(_folder.Path / "preferences.json"));
    }
    // Goes past AppPlayerPrefs, which therefore meets the key for the first time in the read under
    // test.
    void Store(const char* key, const char* text) { Services::Preferences().Set(key, std::string(text)); }

    SaveFolder _folder;
};

TEST_F(AppPlayerPrefsTests, EachChangeSurvivesARestart) {
    const Date date = Date::Of(2024, 3, 5, 10, 0, 0, 1, DateKind::Utc);
    AppPlayerPrefs::SetInt("int", -5);
    AppPlayerPrefs::SetFloat("float", 2);
    AppPlayerPrefs::SetString("text", "привет \"you\"");
    AppPlayerPrefs::SetBool("bool", true);
    AppPlayerPrefs::SetDate("date", date.ToLocal());
    AppPlayerPrefs::SetTimeSpan("span", TimeSpan::Hours(-30.5));
    // The sum is not exactly 0.3, so a text with too few digits would fail the exact comparison
    // after the restart.
    AppPlayerPrefs::SetDouble("double", 0.1 + 0.2);
    Restart();
    EXPECT_EQ(AppPlayerPrefs::GetInt("int"), -5);
    EXPECT_EQ(AppPlayerPrefs::GetFloat("float"), 2);
    EXPECT_EQ(AppPlayerPrefs::GetString("text"), "привет \"you\"");
    EXPECT_FALSE(AppPlayerPrefs::ToggleBool("bool"));
    EXPECT_EQ(AppPlayerPrefs::GetDate("date").ToUtc(), date);
    EXPECT_EQ(AppPlayerPrefs::GetDate("date").Kind, DateKind::Local);
    // The stored number is the UTC ticks plus 2^62, although a local date was handed in.
    EXPECT_EQ(AppPlayerPrefs::GetString("date"), std::to_string(date.Ticks + 4611686018427387904));
    // 30.5 hours are one day and 6:30, with the sign in front of the whole.
    EXPECT_EQ(AppPlayerPrefs::GetString("span"), "-1.06:30:00");
    EXPECT_EQ(AppPlayerPrefs::GetTimeSpan("span"), TimeSpan::Hours(-30.5));
    EXPECT_EQ(AppPlayerPrefs::GetDouble("double"), 0.1 + 0.2);
}

TEST_F(AppPlayerPrefsTests, ReadsNeverFail) {
    Store("words", "soon");
    Store("many", "1,500.5");
    // One less than 2^62: it parses as a number, yet GetDate must answer with the fallback.
    Store("huge", "4611686018427387903");
    Services::Preferences().Set("two", 2);
    EXPECT_EQ(AppPlayerPrefs::GetInt("missing", 4), 4);
    EXPECT_FALSE(AppPlayerPrefs::HasKey("missing"));
    EXPECT_EQ(AppPlayerPrefs::GetInt("words", 4), 4);
    EXPECT_EQ(AppPlayerPrefs::GetDate("words", Date{1}), Date{1});
    EXPECT_EQ(AppPlayerPrefs::GetDate("huge", Date{1}), Date{1});
    EXPECT_EQ(AppPlayerPrefs::GetTimeSpan("words", TimeSpan{1}), TimeSpan{1});
    EXPECT_EQ(AppPlayerPrefs::GetDouble("words"), 0);
    EXPECT_EQ(AppPlayerPrefs::GetDouble("many"), 1500.5);
    // A stored 2 counts as false; the fallback of true is not used, since the key exists.
    EXPECT_FALSE(AppPlayerPrefs::GetBool("two", true));
}

TEST_F(AppPlayerPrefsTests, AKeyKeepsItsKindInOneProcess) {
    // Written past AppPlayerPrefs, so the number doesn't fix the kind of the key, and the first
    // SetString may still choose it. After that SetInt throws and leaves the text alone until
    // DeleteKey frees the key.
    Services::Preferences().Set("key", 1);
    AppPlayerPrefs::SetString("key", "not read before");
    EXPECT_THROW(AppPlayerPrefs::SetInt("key", 2), Error);
    EXPECT_EQ(AppPlayerPrefs::GetString("key"), "not read before");
    AppPlayerPrefs::DeleteKey("key");
    AppPlayerPrefs::SetInt("key", 2);
    EXPECT_EQ(AppPlayerPrefs::GetInt("key"), 2);
}

TEST_F(AppPlayerPrefsTests, AResetEmptiesTheStoreButNotTheMemory) {
    EXPECT_EQ(Preferences::UserId(), "");
    Preferences::UserId("u1");
    AppPlayerPrefs::SetInt("count", 3);
    Preferences::ResetProfile();
    // The remembered 3 outlives the reset; only after the restart does the read reach the emptied
    // store and give 0.
    EXPECT_EQ(AppPlayerPrefs::GetInt("count"), 3);
    Restart();
    EXPECT_EQ(Preferences::UserId(), "");
    EXPECT_EQ(AppPlayerPrefs::GetInt("count"), 0);
}

}  // namespace
