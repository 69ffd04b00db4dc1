/*
 * Checks how records, dates and time spans become text and come back. Records go through
 * `WriteJson` and `ReadJson`, whose quick ways of writing and parsing are compared with the JSON
 * library's own results. Other tests fix what is forgiven in the input, what is refused, and with
 * which words. The tests of dates set the process's time zone, since local times depend on it.
 */
#include "engine/Core/RecordJson.h"

#include <gmock/gmock.h>

namespace {

// The gap makes the value 3 differ from the position 1, so that a mix-up of the two is noticed.
enum class ChatState { Online, Offline = 3 };
DESCRIBE_ENUM(ChatState, Online, Offline)

struct Version {
    int major = 0;
    int minor = 0;
    RECORD(Version, major, minor)
};

// Some defaults aren't zero or empty, such as the 7 in `photos`, so that keeping a default and
// replacing it look different.
struct ChatData {
    ChatState state = ChatState::Online;
    std::optional<std::string> lastMessage;
    std::vector<int> photos{7};
    std::int64_t stamp = 0;
    float progress = 0.1f;
    Date OnlineTime;
    OrderedMap<ChatState, int> amounts;
    std::unique_ptr<Version> version;
    RECORD(ChatData, state, lastMessage, photos, stamp, progress, OnlineTime, amounts, version)
};

struct HotChatData : ChatData {
    bool isHot = false;
    RECORD_OF(HotChatData, ChatData, isHot)
};

}  // namespace

TEST(Record, WritesMembersInTheirOrder) {
    // The base's members come first and the derived record's `isHot` last. A state is written as a
    // number when it is a value, but by its name when it is a key.
    HotChatData chat;
    chat.stamp = 5250138296427387904;
    chat.amounts[ChatState::Offline] = 2;
    chat.version = std::make_unique<Version>(Version{1, 2});
    EXPECT_EQ(
        WriteJson(chat),
        R"({"state":0,"lastMessage":null,"photos":[7],"stamp":5250138296427387904,"progress":0.1,)"
        R"("OnlineTime":"0001-01-01T00:00:00","amounts":{"Offline":2},"version":{"major":1,"minor":2},"isHot":false})");
    // Compared as text, which also covers what the `version` pointer leads to.
    EXPECT_EQ(WriteJson(ReadJson<HotChatData>(WriteJson(chat))), WriteJson(chat));
}

TEST(Record, ReadsWhatOldFilesHold) {
    // A state may be a number, a number in quotes, a name or a number with an empty fraction.
    for (const char* state : {"3", "\"3\"", "\"Offline\"", "3.0"})
        EXPECT_EQ(ReadJson<ChatData>(std::string(R"({"state":)") + state + "}").state, ChatState::Offline) << state;

    // Unknown members are skipped, and names fit whatever their capitals: "onlinetime" fills
    // `OnlineTime`. Keys may be numbers or names, and their order in the text is kept, so "3"
    // comes first as `Offline`.
    const auto chat = ReadJson<ChatData>(
        R"({"unknown":[1],"photos":[1,2],"onlinetime":"2024-03-05T09:30:00Z","amounts":{"3":4,"Online":1}})");
    EXPECT_THAT(chat.photos, testing::ElementsAre(1, 2)) << "a list replaces the default";
    EXPECT_EQ(chat.OnlineTime, Date::Of(2024, 3, 5, 9, 30));
    EXPECT_EQ(chat.amounts.front(), std::pair(ChatState::Offline, 4));
    EXPECT_FLOAT_EQ(chat.progress, 0.1f) << "a missing member keeps its default";
}

TEST(Record, BringsBackNumbersThatJsonDoesNotHave) {
    const std::vector<double> numbers{INFINITY, -INFINITY, NAN, 1};
    const std::string text = WriteJson(numbers);
    // JSON has no such numbers, so they are written as words in quotes, and reading must accept
    // these where a number is expected.
    EXPECT_EQ(text, R"(["Infinity","-Infinity","NaN",1.0])");
    EXPECT_THAT(ReadJson<std::vector<double>>(text), testing::ElementsAre(INFINITY, -INFINITY, testing::IsNan(), 1));
}

TEST(Record, SaysWhatItCouldNotRead) {
    const auto problem = [](const char* json) {
        try {
            ReadJson<ChatData>(json);
        } catch (...) {
            return Describe(std::current_exception());
        }
        return std::string("none");
    };
    // The path to the wrong value is named from the outside inwards, so a fault deep in a large
    // file can be found.
    EXPECT_EQ(problem(R"({"version":{"major":"one"}})"), R"(version: major: expected a whole number, found "one")");
    EXPECT_EQ(problem(R"({"photos":5})"), "photos: expected a list, found 5");
    // The text has ten bytes; the eleventh, counted from one, is where a value should have begun.
    EXPECT_EQ(problem(R"({"photos":)"), "no JSON at byte 11");
    EXPECT_EQ(problem("[]"), "expected an object, found []");
}

TEST(Record, ANumberThatDoesNotFitBecomesTheNearestThatDoes) {
    // Also holds for fractions, for 2^64, which no 64-bit integer can hold, and for numbers in
    // quotes.
    EXPECT_THAT(ReadJson<std::vector<std::int32_t>>(
                    R"([5000000000,-5000000000,1e30,18446744073709551616,"-99999999999999999999",7])"),
                testing::ElementsAre(INT32_MAX, INT32_MIN, INT32_MAX, INT32_MAX, INT32_MIN, 7));
    EXPECT_THAT(ReadJson<std::vector<std::uint64_t>>("[-1,18446744073709551615]"), testing::ElementsAre(0, UINT64_MAX));
    EXPECT_EQ(ReadJson<float>("1e300"), std::numeric_limits<float>::max());
}

TEST(Record, TheQuickWayWritesWhatTheLibraryWould) {
    // The last list holds broken UTF-8: a sequence cut short, zero and other characters in too
    // many bytes, half of a surrogate pair, and a sequence that a letter interrupts. The library
    // puts replacement characters there, and the quick way must put just as many.
    const std::map<std::string, std::vector<std::optional<std::string>>> texts{
        {"", {}},
        {"pl\"ain,", {"Hi,", "Привет — 日本", "💌", std::nullopt}},
        {"odd", {"a\\b\n\x01\x7f", "\xD0", "\xC0\x80", "\xED\xA0\x80", "\xE0\x80\x80", "\xE2\x80z"}}};
    EXPECT_EQ(WriteJson(texts), ToJson(texts).dump(-1, ' ', false, Json::error_handler_t::replace));
}

TEST(ParseJson, ReadsWhatTheLibraryWould) {
    std::string many = "{";
    // Only 30 names for 40 members, so "k0" to "k9" come twice, and the same one of the two values
    // must win as in the library.
    for (int i = 0; i < 40; ++i)
        many += "\"k" + std::to_string(i % 30) + "\":" + std::to_string(i) + (i < 39 ? "," : "}");
    // Includes the largest and the smallest double, a number too small for any, integers on both
    // sides of the 64-bit limit, escapes, and a byte order mark before the value.
    const std::string texts[] = {"[0.1,1.7976931348623157e308,5e-324,1e-999,0.30000000000000004,-7,-0.0,1E2]",
                                 "[18446744073709551615,18446744073709551616,-9223372036854775808]",
                                 R"( {"b\n":{"a":[],"b":{},"a":null},"":"\u00e9\ud83d\udc8c \" \u0000"} )",
                                 "\xEF\xBB\xBFtrue",
                                 "12",
                                 "1.5",
                                 many};
    for (const std::string& text : texts)
        EXPECT_EQ(ParseJson(text).dump(), Json::parse(text).dump());
}

TEST(ParseJson, RefusesWithAnOrdinaryError) {
    const auto nested = [](int levels) { return std::string(levels, '[') + std::string(levels, ']'); };
    // 200 levels are the most that is allowed. The limit keeps a text like the one with 500,000
    // brackets from using up the stack.
    EXPECT_NO_THROW(ParseJson(nested(200)));
    // Also numbers beyond the range of a double, one of them written as 400 digits without an
    // exponent.
    const std::string texts[] = {nested(201), nested(500'000), "[1e999]", "-1e999",  std::string(400, '9'),
                                 "",          "{} x",          "[1,]",    "\"\xD0\""};
    for (const std::string& text : texts) {
        EXPECT_THROW(ParseJson(text), Error) << text.substr(0, 20);
        // Must agree with the parser on each text, and say so without an exception.
        EXPECT_FALSE(IsJson(text)) << text.substr(0, 20);
    }
}

TEST(Date, IsWrittenAndReadByItsKind) {
    struct Case {
        const char* Text;
        DateKind Kind;
        std::int64_t Fraction;
    };
    setenv("TZ", "Europe/Berlin", 1);
    tzset();
    // A fraction counts ticks of 100 nanoseconds, so 0.125 seconds are 1,250,000. The local texts
    // carry Berlin's own offset for their day, +02:00 in July and +01:00 in January; otherwise
    // they wouldn't come back unchanged.
    for (const auto& [text, kind, fraction] :
         {Case{"2024-07-05T09:30:00Z", DateKind::Utc, 0},
          Case{"2024-07-05T09:30:00.125+02:00", DateKind::Local, 1'250'000},
          Case{"2024-01-05T09:30:00+01:00", DateKind::Local, 0}, Case{"2024-07-05T09:30:00.0000001", DateKind::None, 1},
          Case{"0001-01-01T00:00:00", DateKind::None, 0}, Case{"3026-07-05T09:30:00Z", DateKind::Utc, 0}}) {
        const auto date = Date::Parse(text);
        ASSERT_TRUE(date) << text;
        EXPECT_EQ(date->ToText(), text);
        EXPECT_EQ(date->Kind, kind);
        EXPECT_EQ(date->Ticks % TimeSpan::PerSecond, fraction);
    }
    // Any offset is turned into local time: 09:30 at +00:00 is 11:30 in Berlin's summer.
    EXPECT_EQ(Date::Parse("2024-07-05T09:30:00+00:00")->ToText(), "2024-07-05T11:30:00+02:00");
    // In this notation a minus means east, so the zone claims to be 96 hours ahead. The change
    // takes effect with `tzset`, and then the offset is held at 14 hours: 09:30 becomes 23:30.
    setenv("TZ", "Moon-96", 1);
    EXPECT_EQ(Date::Parse("2024-07-05T09:30:00+02:00")->ToUtc().ToText(), "2024-07-05T07:30:00Z") << "not yet";
    tzset();
    EXPECT_EQ(Date::Parse("2024-07-05T09:30:00+00:00")->ToText(), "2024-07-05T23:30:00+14:00")
        << "no time zone is so far from UTC";
    setenv("TZ", "Europe/Berlin", 1);
    tzset();
    // The number added is 2^62, so the kind UTC can be stored as a bit above the ticks.
    EXPECT_EQ(Date::Of(2024, 3, 5, 9, 30, 0, 0, DateKind::Utc).Ticks + 4'611'686'018'427'387'904,
              5'250'138'296'427'387'904);
    // A day that the new month doesn't have becomes its last one, here 29 in a leap year.
    EXPECT_EQ(Date::Of(2024, 1, 31).AddMonths(1), Date::Of(2024, 2, 29));
    // A Saturday; the count starts with 0 for Sunday.
    EXPECT_EQ(Date::Of(2026, 12, 26).DayOfWeek(), 6);
    for (const char* text :
         {"", "2024-13-01", "2024-02-30T00:00:00", "2024-07-05T25:00:00", "2024-07-05T09:30:00X", "5.03.2024"})
        EXPECT_FALSE(Date::Parse(text)) << text;
}

TEST(Date, SummerTimeLosesNothingButTheHourThatComesTwice) {
    const char* const zoneBefore = std::getenv("TZ");
    // Copied, because `setenv` may make the pointer from `getenv` invalid.
    const auto before = zoneBefore ? std::optional<std::string>(zoneBefore) : std::nullopt;
    for (const char* zone : {"Europe/Berlin", "America/New_York", "Australia/Sydney"}) {
        setenv("TZ", zone, 1);
        tzset();
        int lost = 0;
        // Half past each hour of 2024, a leap year with 366 days.
        for (int hour = 0; hour < 366 * 24; ++hour) {
            const Date utc = Date::Of(2024, 1, 1, 0, 30, 0, 0, DateKind::Utc) + TimeSpan::Hours(hour);
            // When the clocks go back, two hours of UTC get the same local time, and only one of
            // them can be found again. In Berlin, 00:30 and 01:30 UTC on 27 October are both
            // 02:30.
            lost += utc.ToLocal().ToUtc() != utc;
        }
        EXPECT_EQ(lost, 1) << zone;
    }
    // A variable that wasn't set before is removed, not left empty.
    before ? setenv("TZ", before->c_str(), 1) : unsetenv("TZ");
    tzset();
}

TEST(TimeSpan, IsWrittenAsAClockShowsIt) {
    // Days stand before a dot, and a fraction has seven digits, one for each power of ten down to
    // a tick.
    for (const char* text : {"00:00:00", "1.02:03:04", "-00:00:01.5000000", "23:59:59"}) {
        ASSERT_TRUE(TimeSpan::Parse(text)) << text;
        EXPECT_EQ(TimeSpan::Parse(text)->ToText(), text);
    }
    // Hours end at 23, since a full day has its own place before the dot.
    EXPECT_FALSE(TimeSpan::Parse("24:00:00"));
    EXPECT_FALSE(TimeSpan::Parse("12"));
}
