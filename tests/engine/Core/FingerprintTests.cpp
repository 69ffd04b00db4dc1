/*
 * Checks that a fingerprint changes exactly when the value does. One test alters a record step by
 * step and compares the fingerprints before and after; the other compares many short lists with
 * one another.
 */
#include "engine/Core/Fingerprint.h"

#include <gtest/gtest.h>

namespace {

struct Base {
    bool IsOpen = false;
    RECORD(Base, IsOpen)
};
// Has members of many kinds, including a base, an optional, a pointer and several containers, so
// that each way of taking a fingerprint is used.
struct Diary : Base {
    int Day = 0;
    float Mood = 0;
    double Weight = 0;
    DateKind Kind = DateKind::None;
    std::string Text;
    Date Written;
    std::optional<int> Guests;
    std::shared_ptr<Base> Lock;
    std::vector<std::string> Lines;
    std::vector<bool> Ticks;
    std::array<int, 2> Pages{};
    std::map<std::string, Base> Parts;
    OrderedMap<std::string, int> Counts;
    Json Rest;
    RECORD_OF(Diary, Base, Day, Mood, Weight, Kind, Text, Written, Guests, Lock, Lines, Ticks, Pages, Parts, Counts,
              Rest)
};

TEST(FingerprintTests, EveryChangeThatJsonShowsIsSeen) {
    // The changes build on each other, so their order matters: the lock must exist before it is
    // opened, the tick before it is set, and two counts before they are swapped. Several are easy
    // to miss: a guest count of 0 isn't a missing one, {"ab", ""} and {"a", "b"} hold the same
    // letters, and a list with one `false` isn't empty. Swapping the counts alters only their
    // order, which JSON shows too.
    const std::vector<std::function<void(Diary&)>> changes{
        [](Diary& diary) { diary.IsOpen = true; },
        [](Diary& diary) { diary.Day = -1; },
        [](Diary& diary) { diary.Mood = 0.1f; },
        [](Diary& diary) { diary.Weight = 0.1; },
        [](Diary& diary) { diary.Kind = DateKind::Utc; },
        [](Diary& diary) { diary.Text = "Rain"; },
        [](Diary& diary) { diary.Written.Ticks = 1; },
        [](Diary& diary) { diary.Written.Kind = DateKind::Utc; },
        [](Diary& diary) { diary.Guests = 0; },
        [](Diary& diary) { diary.Lock = std::make_shared<Base>(); },
        [](Diary& diary) { diary.Lock->IsOpen = true; },
        [](Diary& diary) { diary.Lines = {"ab", ""}; },
        [](Diary& diary) { diary.Lines = {"a", "b"}; },
        [](Diary& diary) { diary.Ticks = {false}; },
        [](Diary& diary) { diary.Ticks[0] = true; },
        [](Diary& diary) { diary.Pages[1] = 1; },
        [](Diary& diary) { diary.Parts["a"]; },
        [](Diary& diary) { diary.Parts["a"].IsOpen = true; },
        [](Diary& diary) { diary.Counts = {}, diary.Counts["x"] = 1, diary.Counts["y"] = 2; },
        [](Diary& diary) { std::swap(diary.Counts.front(), diary.Counts.back()); },
        [](Diary& diary) { diary.Rest = {{"any", "thing"}}; },
    };
    Diary diary;
    Fingerprint before = Fingerprint::Of(diary);
    for (std::size_t i = 0; i < changes.size(); ++i) {
        // Taken anew from the unchanged diary: the same value must give the same fingerprint
        // twice.
        EXPECT_EQ(Fingerprint::Of(diary), before);
        changes[i](diary);
        const Fingerprint after = Fingerprint::Of(diary);
        EXPECT_NE(after, before) << "change " << i;
        before = after;
    }
    // A diary that went through JSON is equal in content but lies elsewhere in memory, so no
    // address may enter the fingerprint.
    EXPECT_EQ(Fingerprint::Of(ReadJson<Diary>(WriteJson(diary))), before);
}

TEST(FingerprintTests, ShortListsOfSmallNumbersDiffer) {
    std::vector<std::vector<int>> lists{{}};
    // Lengthens each list by each of five numbers until the first list of three is reached. That
    // gives 1 + 5 + 25 + 125 = 156 lists, all different.
    for (std::size_t i = 0; lists[i].size() < 3; ++i)
        for (const int next : {0, 1, 2, 3, -1}) {
            lists.push_back(lists[i]);
            lists.back().push_back(next);
        }
    for (const auto& one : lists)
        for (const auto& other : lists)
            ASSERT_EQ(Fingerprint::Of(one) == Fingerprint::Of(other), one == other);
}

}  // namespace
