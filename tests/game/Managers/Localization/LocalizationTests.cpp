/*
 * Checks how the localization manager chooses its language and how it finds, replaces and fills in
 * its texts. The fixture provides a phone with a system language, a built-in file of texts and a
 * list of the languages that have characters. Init loads the remote config and then lets the
 * manager lay the remote texts over the built-in ones. The tests read texts and language back,
 * count the notifications and compare the logged errors. Plural forms and system languages are
 * tested without the fixture.
 */
#include "game/Analytics/AnalyticsController.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/Localization/LocalizationUtililty.h"
#include "services/LocalServices.h"
#include "tests/game/Managers/RemoteConfig/StudioTest.h"

using testing::Contains;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

namespace {

struct Phone : LocalDevice {
    explicit Phone(std::string language) : LocalDevice("", "1.2.0"), Language(std::move(language)) {}
    std::string SystemLanguage() const override { return Language; }
    std::string Language;
};

struct Content : ILanguageProvider {
    Languages Codes;
    const Languages& PreviousAvailableLanguageCodes() const override { return Codes; }
    const Languages& AvailableLanguageCodes() const override { return Codes; }
    void Change(std::vector<std::string> codes) {
        // The list is stored before the notification, so a listener that asks back gets the new
        // one.
        Codes = codes;
        OnAvailableLanguagesUpdated(codes);
    }
};

class LocalizationTest : public StudioTest {
protected:
    LocalizationTest() {
        // The manager is a member and so is built before this body runs. The phone and the texts
        // can still be set here, and the phone again in a test, because the manager doesn't look
        // at them until it is first asked.
        SetPhone("Russian");
        Write("Text/localization.json", R"({"timestamp": 5, "translationDictionary": {
            "EN": {"hello": "Hello", "kisses": "  ${count} of ${count} for ${name}", "bye": "Bye"},
            "RU": {"hello": "Привет"},
            "FR": {"hello": "Salut"}}})");
        // The notification belongs to the class and not to one manager, so the count goes on when
        // a test replaces Texts.
        LocalizationManager::OnLocalized.Add(&_listener, [this] { ++Changes; });
    }
    static void SetPhone(const char* language) { Services::Use<Device>(std::make_shared<Phone>(language)); }
    void Init(std::vector<std::string> languages, std::string style = "") {
        People.Codes = std::move(languages);
        // The remote config comes first, because the texts take their replaced keys from it.
        Wait(Configuration->LoadRemoteConfig());
        Wait(Texts->Init(
            People, *Configuration, [this]() -> Task<std::string> { co_return RemoteTexts; }, std::move(style)));
    }

    // The order of these members matters: the config holds on to the balance and the texts to the
    // analytics, so each has to be built before and destroyed after its user.
    AnalyticsController Analytics;
    GameBalance Balance;
    Own<RemoteConfigController> Configuration = MakeOwn<RemoteConfigController>(Balance);
    Content People;
    // Older than the built-in texts with their timestamp of 5, so by default nothing is laid over
    // them.
    std::string RemoteTexts = R"({"timestamp": 4})";
    int Changes = 0;
    Own<LocalizationManager> Texts = MakeOwn<LocalizationManager>(Analytics);

private:
    Referable _listener;
};

}  // namespace

TEST_F(LocalizationTest, AnyLanguageWithTextsIsUsedUntilTheContentIsKnown) {
    EXPECT_EQ(Texts->CurrentLanguageCode(), "RU");
    EXPECT_EQ(AppPlayerPrefs::GetString("localization.txt"), "") << "the player hasn't chosen it";
    // The saved language is read again at each question until Init, so a value written behind the
    // manager's back counts at once.
    AppPlayerPrefs::SetString("localization.txt", "FR");
    EXPECT_EQ(Texts->GetStringByKey("hello"), "Salut");
    Texts->SetLanguage("ru");
    EXPECT_EQ(Texts->CurrentLanguageCode(), "FR");
    EXPECT_THAT(Errors, ElementsAre("Try set language while not initialized"));

    // French has no characters any more.
    Init({"EN", "RU"});
    EXPECT_EQ(Texts->CurrentLanguageCode(), "RU");
    EXPECT_EQ(AppPlayerPrefs::GetString("localization.txt"), "RU");
    EXPECT_EQ(Changes, 1);

    People.Change({"EN"});
    EXPECT_EQ(Texts->GetStringByKey("hello"), "Hello");
    EXPECT_EQ(Changes, 2);
}

TEST_F(LocalizationTest, ThePlayerChoosesAmongLanguagesWithTextsAndCharacters) {
    // None of the three calls below may change anything: Russian is already in use, German has
    // characters but no texts, and French has texts but no characters.
    Init({"EN", "RU", "DE"});
    Changes = 0;
    Texts->SetLanguage("ru");
    Texts->SetLanguage("de");
    Texts->SetLanguage("fr");
    EXPECT_EQ(Texts->CurrentLanguageCode(), "RU");
    EXPECT_EQ(Changes, 0);
    Texts->SetLanguage("en");
    EXPECT_EQ(Texts->CurrentLanguageCode(), "EN");
    EXPECT_EQ(Texts->CurrentCulture(), "en");
    EXPECT_EQ(Changes, 1);
}

TEST_F(LocalizationTest, TheLanguageOfAStyleComesFirst) {
    // The phone is Russian and Russian is available, so just the style can lead to French.
    Init({"EN", "RU", "FR"}, "fr");
    EXPECT_EQ(Texts->CurrentLanguageCode(), "FR");
}

TEST_F(LocalizationTest, TextsStayAvailableWhileNoLanguageHasCharacters) {
    // With an empty list there is nothing to choose from, and the language of the phone stays
    // until the content names one.
    Init({});
    EXPECT_EQ(Texts->GetStringByKey("hello"), "Привет");
    People.Change({"EN"});
    EXPECT_EQ(Texts->GetStringByKey("hello"), "Hello");
}

TEST_F(LocalizationTest, NewerTextsAreLaidOverTheBuiltInOnes) {
    SetPhone("English");
    // The built-in texts have the timestamp 5. A bundle with 4 is ignored, and one with 5 is
    // already laid over them. In the third case the number under "ES" spoils the whole bundle, so
    // its English "Hi" is not used either. The last column says whether Spanish has texts and can
    // be chosen.
    const struct {
        const char* Remote;
        const char* Hello;
        const char* Spanish;
    } cases[] = {
        {R"({"timestamp": 4, "translationDictionary": {"EN": {"hello": "Old"}}})", "Hello", "[hello]"},
        {R"({"timestamp": 5, "translationDictionary": {"EN": {"hello": "Hi"}, "ES": {"hello": "Hola"}}})", "Hi",
         "Hola"},
        {R"({"timestamp": 6, "translationDictionary": {"EN": {"hello": "Hi"}, "ES": 5}})", "Hello", "[hello]"},
        {"<html>", "Hello", "[hello]"},
    };
    for (const auto& [remote, hello, spanish] : cases) {
        SCOPED_TRACE(remote);
        // The language saved in the last round would otherwise decide this one. The manager is
        // replaced too, because it keeps the texts it has loaded.
        AppPlayerPrefs::DeleteAll();
        RemoteTexts = remote;
        Texts = MakeOwn<LocalizationManager>(Analytics);
        People.Codes = {{"EN", "ES"}};
        Changes = 0;
        Wait(Texts->Init(People, *Configuration, [this]() -> Task<std::string> { co_return RemoteTexts; }));
        EXPECT_EQ(Texts->GetStringByKey("hello"), hello);
        // The remote texts don't have this key, so it shows that they are merged key by key and
        // don't replace a language as a whole.
        EXPECT_EQ(Texts->GetStringByKey("bye"), "Bye");
        EXPECT_EQ(Changes, hello == std::string("Hi") ? 2 : 1) << "the first one is the choice of the language";
        Texts->SetLanguage("es");
        EXPECT_EQ(Texts->CurrentLanguageCode(), spanish == std::string("Hola") ? "ES" : "EN");
    }
    // One error comes from the bundle with the number and one from the page that isn't JSON. An
    // outdated bundle is no error.
    EXPECT_THAT(Errors, ElementsAre(HasSubstr("Can't load localization bundle!"),
                                    HasSubstr("Can't load localization bundle!")));
}

TEST_F(LocalizationTest, PlaceholdersAreFilledWhereverTheyStand) {
    SetPhone("English");
    EXPECT_EQ(Texts->GetStringByKey("kisses"), "  ${count} of ${count} for ${name}");
    // With arguments the leading blanks are cut off, while the call above keeps them. A filled-in
    // value is not searched again, so the "${count}" that came as the name stays as it is.
    EXPECT_EQ(Texts->GetStringByKey("kisses", {{"count", 3}, {"name", "${count}"}}), "3 of 3 for ${count}");
    // A placeholder without an argument is left standing.
    EXPECT_EQ(Texts->GetStringByKey("kisses", {{"count", 0.5F}}), "0.5 of 0.5 for ${name}");
    EXPECT_EQ(Texts->GetStringByKey(""), "");
    EXPECT_THAT(Errors, IsEmpty());

    // An unknown key comes back in brackets and unfilled, although its "count" was given. It logs
    // two errors, while the Try variant below logs none.
    EXPECT_EQ(Texts->GetStringByKey("miss_${count}", {{"count", 3}}), "[miss_${count}]");
    EXPECT_THAT(Errors, ElementsAre("Can't find key: miss_${count} for language code: EN",
                                    "Couldn't find localized string with key \"miss_${count}\" for language code: EN"));
    EXPECT_FALSE(Texts->TryGetLocalizedValue("miss"));
    EXPECT_EQ(Errors.size(), 2U);
}

TEST_F(LocalizationTest, TheStudioTriesOtherTextsAndCountsTheirUse) {
    SetPhone("English");
    // "hello" shows the text of "bye". The empty replacement for "bye" is ignored, and "kisses_2"
    // doesn't exist, so the player sees the original key in brackets. The use of "bye" is counted
    // in Russian alone, so reading it in English leaves the count at zero.
    Remote["localization_keys_override"] =
        R"({"keyOverrides": {"EN": {"hello": "bye", "bye": "", "kisses": "kisses_2"}}, "keysForActivationEvents": {"EN": ["hello"], "RU": ["bye"]}})";
    Init({"EN", "RU"});
    const auto countEvents = [this] {
        std::ifstream diary(Folder + "/analytics.jsonl");
        const std::string lines(std::istreambuf_iterator<char>(diary), {});
        std::size_t events = 0;
        // The search goes on one character after each hit, or it would find the same one without
        // end.
        for (std::size_t at = 0; (at = lines.find("localization_override_activation_event", at)) != std::string::npos;
             ++at)
            ++events;
        return events;
    };
    EXPECT_EQ(Texts->GetStringByKey("bye"), "Bye");
    EXPECT_EQ(countEvents(), 0U);
    EXPECT_EQ(Texts->GetStringByKey("hello"), "Bye");
    EXPECT_EQ(Texts->GetStringByKey("hello"), "Bye");
    // Two readings of "hello" make one event: the first use counts, not each one.
    EXPECT_EQ(countEvents(), 1U);
    EXPECT_EQ(Texts->GetStringByKey("kisses"), "[kisses]");
    EXPECT_THAT(Errors, Contains(HasSubstr("Can't find key: kisses_2")));
}

TEST(PluralTest, NumbersChooseTheirForm) {
    const auto choose = [](int value, bool isSlavic) {
        return LocalizationManager::GetPluralizedKey("1", "24", "N", value, isSlavic);
    };
    // In the Slavic rule the last digit decides, except that 11 to 14 take the form for many: 21
    // ends in 1 and is "one", 104 ends in 4 and is "few", but 112 ends in 12 and is "many". The
    // sign plays no part.
    for (const int one : {1, 21, 101, -1, -21})
        EXPECT_EQ(choose(one, true), "1") << one;
    for (const int few : {2, 3, 4, 22, 104, -3})
        EXPECT_EQ(choose(few, true), "24") << few;
    for (const int many : {0, 5, 11, 12, 14, 19, 20, 111, 112, -12})
        EXPECT_EQ(choose(many, true), "N") << many;
    for (const int one : {1, -1})
        EXPECT_EQ(choose(one, false), "1") << one;
    // The other rule knows just one and many, so 21 is "many" here. INT_MIN is included because it
    // has no positive counterpart in an int, and a plain change of sign would overflow.
    for (const int many : {0, 2, 21, INT_MIN})
        EXPECT_EQ(choose(many, false), "N") << many;
}

TEST(LanguageTest, SystemLanguagesFindTheirCode) {
    using Util = LocalizationUtililty;
    EXPECT_EQ(Util::GetIsoCodeFromSystemLanguageOrDefault("Ukrainian"), "ru");
    EXPECT_EQ(Util::GetIsoCodeFromSystemLanguageOrDefault("Hindi"), "en");
    // Both directions must agree, so no two codes may share a name. The table has capital letters
    // and the answer small ones; in ASCII they are 32 apart, as "E" is 69 and "e" is 101.
    for (const auto& [code, name] : Util::IsoToSystemLanguageMapping()) {
        EXPECT_EQ(Util::GetSystemLanguageByIsoCodeOrDefault(code), name);
        const std::string lower{static_cast<char>(code[0] + 32), static_cast<char>(code[1] + 32)};
        EXPECT_EQ(Util::GetIsoCodeFromSystemLanguageOrDefault(name), lower);
    }
    EXPECT_EQ(Util::GetSystemLanguageByIsoCodeOrDefault("KO"), "English");
    EXPECT_TRUE(Util::IsLanguageRtl("AR"));
    // A text shorter than a code must be answered with no, not read past its end.
    EXPECT_FALSE(Util::IsLanguageRtl("a"));
}
