/*
 * Checks how StorageMigrator recognises the version of a save and brings older data into today's
 * form. Given a JSON object, Migrate keeps its items and adds a missing version; given null, it
 * gathers the items from the separate files of the first layout. The tests compare whole results,
 * so an item that is lost, renamed or added shows up.
 */
#include "game/Storage/StorageMigrator.h"
#include "tests/game/Storage/SaveFolder.h"

#include <gtest/gtest.h>

namespace {

TEST(StorageMigratorTests, ReadsTheNumberBehindTheLastPoint) {
    // Only the part behind the last point counts, and it must be a number to its end: 7.3.12 gives
    // 12, while 0.0.1b gives -1. A version that is missing or isn't a text gives -1 too, without
    // an exception.
    const std::pair<const char*, int> cases[] = {{R"({"__version":"0.0.1"})", 1},
                                                 {R"({"__version":"7.3.12"})", 12},
                                                 {R"({"__version":"0.0.x"})", -1},
                                                 {R"({"__version":"0.0.1b"})", -1},
                                                 {R"({"__version":""})", -1},
                                                 {R"({"__version":1})", -1},
                                                 {"{}", -1},
                                                 {"null", -1}};
    for (const auto& [text, version] : cases)
        EXPECT_EQ(StorageMigrator::TryReadVersion(Json::parse(text)), version) << text;
}

TEST(StorageMigratorTests, KeepsItemsWhoseVersionIsMissing) {
    const SaveFolder folder;
    const auto migrate = [&](const char* text) {
        return StorageMigrator::Migrate(Json::parse(text), folder.Path).dump();
    };
    EXPECT_EQ(migrate(R"({"__version":"0.0.1","A":{"b":1}})"), R"({"__version":"0.0.1","A":{"b":1}})");
    // Compared as text, so the order counts: an added version goes behind the items, while one
    // that was there keeps its place.
    EXPECT_EQ(migrate(R"({"A":{"b":1}})"), R"({"A":{"b":1},"__version":"0.0.1"})");
    EXPECT_EQ(migrate("null"), R"({"__version":"0.0.1"})");
    // A list can't hold named items, so it is refused instead of being replaced by an empty save.
    EXPECT_ANY_THROW(migrate("[]"));
}

TEST(StorageMigratorTests, CollectsTheFirstLayout) {
    const SaveFolder folder;
    folder.Write("Player/PlayerData.json", R"({"data":{"Gems":3}})");
    // This item changes its name to BundlesCache and loses a level: only the map inside
    // BundleIdToHash is kept.
    folder.Write("Bundles/BundlesDownloading.json", R"({"data":{"BundleIdToHash":{"a/b":"f00"}}})");
    // Neither this damaged file nor the empty one below gives an item, and neither keeps the
    // others from being collected.
    folder.Write("Ads/AdsData.json", "{ damaged");
    folder.Write("Boosts/BoostManager.json", "");
    // Lists of objects with a single key become one object, and names of states become numbers in
    // text form, so Matched turns into "3". A bare id in the queue gets isBlindDate false, and the
    // date of a match moves to matchEndTime. Unknown fields such as "other" pass through.
    folder.Write("Characters/Characters.json", R"({"data":{"charStates":[{"mia":"Matched"},{"leo":"InPool"}],
        "charQueue":["kim"],"matches":[{"mia":"2024-03-05T10:00:00Z"}],"other":1}})");
    folder.Write("Chats/ChatStates.json", R"({"data":{"chatStates":[{"mia":{"state":"Completed","unread":2}}]}})");

    EXPECT_EQ(StorageMigrator::Migrate(nullptr, folder.Path), Json::parse(R"({
        "BundlesCache":{"a/b":"f00"},
        "CharactersStoreData":{"charStates":{"mia":"3","leo":"0"},"charQueue":[{"id":"kim","isBlindDate":false}],
            "matches":[{"id":"mia","isBlindDate":false,"matchEndTime":"2024-03-05T10:00:00Z"}],"other":1},
        "ChatsManagerData":{"chatStates":{"mia":{"state":"3","unread":2}}},
        "PlayerData":{"Gems":3},
        "__version":"0.0.1"})"));

    // Lists that have today's form stay; a state that never was costs only its own file.
    const std::string lists = R"("charQueue":[{"id":"kim","isBlindDate":true}],"matches":[{"id":"mia"}])";
    folder.Write("Characters/Characters.json", R"({"data":{"charStates":[],)" + lists + "}}");
    // No number exists for this state, so the whole ChatsManagerData item is left out. PlayerData
    // still comes from the file written further up.
    folder.Write("Chats/ChatStates.json", R"({"data":{"chatStates":[{"mia":{"state":"Sleeping"}}]}})");
    const Json items = StorageMigrator::Migrate(nullptr, folder.Path);
    EXPECT_EQ(items["CharactersStoreData"], Json::parse(R"({"charStates":{},)" + lists + "}"));
    EXPECT_FALSE(items.contains("ChatsManagerData"));
    EXPECT_TRUE(items.contains("PlayerData"));
}

}  // namespace
