/*
 * Checks the helpers that search, copy and merge containers, then the random helpers that draw
 * through Dice. Inputs are small enough to work out each result by hand. A Dice::Loaded object
 * answers the draws with a given function, which makes shuffles predictable; the last test has
 * none in scope and checks the spread of real draws.
 */
#include "game/Extensions/CollectionExtensions.h"
#include "game/Extensions/RandomExtensions.h"

#include <gmock/gmock.h>
#include <map>
#include <string>

using testing::ElementsAre;
using Map = std::map<std::string, int>;

static bool IsEven(int number) {
    return number % 2 == 0;
}
static bool IsLarge(int number) {
    return number > 9;
}

TEST(CollectionExtensions, FindsAndCollects) {
    std::vector<int> list{1, 2, 3, 4};
    EXPECT_THAT(Where(list, IsEven), ElementsAre(2, 4));
    EXPECT_THAT(Select(list, [](int n) { return std::to_string(n); }), ElementsAre("1", "2", "3", "4"));
    // Each number is repeated n % 3 times: 1 once, 2 twice, 3 not at all and 4 once.
    EXPECT_THAT(SelectMany(list, [](int n) { return std::vector<int>(n % 3, n); }), ElementsAre(1, 2, 2, 4));

    *TryGetFirst(list, IsEven) = 20;
    EXPECT_EQ(First(list, IsEven), 20);
    EXPECT_EQ(FirstOrDefault(list, IsEven), 20);
    // The 20 written through the found pointer would satisfy IsLarge too, so 2 is put back before
    // the searches that must find nothing.
    list[1] = 2;
    EXPECT_FALSE(TryGetFirst(list, IsLarge));
    EXPECT_THROW(First(list, IsLarge), Error);
    EXPECT_EQ(FirstOrDefault(list, IsLarge), 0);

    EXPECT_EQ(*TryGetByIndex(list, 3), 4);
    EXPECT_FALSE(TryGetByIndex(list, 4));
    EXPECT_FALSE(TryGetByIndex(list, -1));

    EXPECT_TRUE(AddIfNotPresent(list, 5));
    EXPECT_FALSE(AddIfNotPresent(list, 5));
    // The second 6 meets the one just added and 1 is already there, so a single 6 is appended.
    AddFromRangeIfNotPresent(list, std::vector{6, 6, 1});
    EXPECT_THAT(list, ElementsAre(1, 2, 3, 4, 5, 6));
}

TEST(CollectionExtensions, MergesAndComparesMaps) {
    const Map origin{{"a", 1}, {"b", 2}};
    EXPECT_EQ(MergeWith(origin, {{"b", 5}, {"c", 6}}), (Map{{"a", 1}, {"b", 5}, {"c", 6}}));
    // The result holds what the second map adds or changes: "a" is equal and drops out. Keys
    // missing from the second map are not reported, hence the empty result below.
    EXPECT_EQ(CompareWith(origin, {{"a", 1}, {"b", 3}, {"c", 4}}), (Map{{"b", 3}, {"c", 4}}));
    EXPECT_EQ(CompareWith(origin, {}), Map{});
    EXPECT_EQ(GetOrDefault(origin, "b"), 2);
    EXPECT_EQ(GetOrDefault(origin, "x"), 0);
    EXPECT_EQ(GetOrDefault(origin, "x", 7), 7);
}

TEST(RandomExtensions, EachDrawHasItsBound) {
    std::vector<int> bounds;
    const Dice::Loaded first([&](int count) {
        bounds.push_back(count);
        return 0;
    });
    std::vector<int> list{1, 2, 3};
    Shuffle(list);
    // This is the order left by swapping from the end with index 0: a bound of 3 gives 3, 2, 1,
    // then a bound of 2 gives 2, 3, 1.
    EXPECT_THAT(list, ElementsAre(2, 3, 1));
    EXPECT_EQ(GetRandomElement(list), 2);
    EXPECT_THAT(bounds, ElementsAre(3, 2, 3));

    std::vector<int> one{1}, none;
    Shuffle(one);
    Shuffle(none);
    EXPECT_EQ(GetRandomElement(none), 0);
    // Still the three draws from above: lists of one or no element are handled without drawing.
    EXPECT_EQ(bounds.size(), 3u);
    EXPECT_EQ(Dice::Fraction(), 0);
    EXPECT_ANY_THROW(Dice::Below(0));

    // The highest draw swaps each element with itself, so the order stays.
    const Dice::Loaded last([](int count) { return count - 1; });
    Shuffle(list);
    EXPECT_THAT(list, ElementsAre(2, 3, 1));
    EXPECT_EQ(Dice::Fraction(), 1);
}

TEST(Dice, EverySideFalls) {
    std::map<int, int> falls;
    for (int i = 0; i < 6000; ++i)
        ++falls[Dice::Below(6)];
    ASSERT_EQ(falls.size(), 6u);
    // 6000 / 6 = 1000 falls are expected for a side, with a standard deviation of about 29, so a
    // margin of 250 does not fail by chance.
    for (const auto& [side, count] : falls)
        EXPECT_NEAR(count, 1000, 250) << side;
}
