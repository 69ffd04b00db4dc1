/*
 * Checks how the bundles manager chooses between memory, the disk cache and the studio. Each test
 * publishes bundles, loads them through the helpers of ContentTest and compares the text, often
 * also the number of requests: Questions counts those that ask what has changed, Downloads those
 * that fetch files. Switch makes the studio misbehave, and RestartGame replaces the managers while
 * the files on disk stay. Together the tests fix the rule that a usable old file beats an error,
 * but never counts as the newest version.
 */
#include "game/AssetBundles/ContentExceptions.h"
#include "game/Chat/ContentLoading/ContentLoaderErrorHandler.h"
#include "tests/game/AssetBundles/ContentTest.h"

using testing::HasSubstr;

namespace {

class BundlesManagerTest : public ContentTest {};

/// A save item of the same name in another format.
struct OldCache {
    std::vector<int> Numbers{1};
    RECORD(OldCache, Numbers)
    SAVE_ITEM("BundlesCache")
};

}  // namespace

TEST_F(BundlesManagerTest, LoadsOfOneFrameShareOneRequest) {
    for (const char* id : {"a", "b", "c", "d"})
        PublishText(id, id);
    // Nothing runs the tasks between these calls, so all three loads wait for the same question.
    // "a" is wanted twice but fetched once, which gives 3 downloads for a, b and c.
    const auto a = Content->LoadAndReturnBundleOrNull("a"), b = Content->LoadAndReturnBundleOrNull("b");
    const auto both = Content->Load({"c", "a"});
    EXPECT_EQ(Wait(a)->Name(), "a");
    EXPECT_EQ(Wait(b)->Name(), "b");
    const auto bundles = Wait(both);
    EXPECT_EQ(bundles[0]->Name(), "c");
    // The results follow the order of the requested ids, and both loads share the same bundle
    // object.
    EXPECT_EQ(bundles[1], a.Get());
    EXPECT_EQ(Questions(), 1u);
    EXPECT_EQ(Downloads(), 3u);
    // A load that starts after the first answer needs a question of its own.
    EXPECT_EQ(Load("d"), "d");
    EXPECT_EQ(Questions(), 2u);
}

TEST_F(BundlesManagerTest, OnlyWhatChangedIsDownloaded) {
    PublishText("news", "old");
    PublishText("rules", "be kind");
    EXPECT_EQ(Load("news") + Load("rules"), "oldbe kind");
    EXPECT_EQ(Load("news"), "old");
    EXPECT_EQ(Downloads(), 2u);

    RestartGame();
    // The count is taken after the restart, so requests made by the start itself don't disturb the
    // sum. Each of the two loads is waited for alone and therefore asks once.
    const std::size_t before = Questions();
    EXPECT_EQ(Load("rules"), "be kind");
    EXPECT_EQ(Load("news"), "old");
    EXPECT_EQ(Questions(), before + 2);
    EXPECT_EQ(Downloads(), 2u);

    PublishText("news", "new");
    EXPECT_EQ(Load("news"), "new");
    // The studio has nothing newer here, but without the file the bundle must be fetched again: 2
    // downloads before, one for the new "news", one for "rules".
    std::filesystem::remove(CachedFile("rules"));
    EXPECT_EQ(Load("rules"), "be kind");
    EXPECT_EQ(Downloads(), 4u);
}

TEST_F(BundlesManagerTest, AnIdCanBeCheckedOnlyOnceASession) {
    PublishText("face", "young");
    EXPECT_EQ(Load("face", true), "young");
    PublishText("face", "older");
    // With the flag set the second load asks nothing, so the change stays unseen until a load
    // without the flag asks again.
    EXPECT_EQ(Load("face", true), "young");
    EXPECT_EQ(Questions(), 1u);
    EXPECT_EQ(Load("face"), "older");
}

TEST_F(BundlesManagerTest, AWorkingFileIsNotReplacedByABrokenOne) {
    const std::string good = BundleWriter("photo").AddText("text", "new").Write();
    // Each entry makes the update of "photo" fail in another way. Where the content itself is
    // fine, it is published first and the trouble concerns only its delivery from the cdn.
    const std::pair<const char*, std::function<void()>> troubles[] = {
        {"no bundle", [&] { Publish("photo", "<html>Welcome to our hotel!</html>"); }},
        {"empty", [&] { Publish("photo", ""); }},
        {"another bundle", [&] { Publish("photo", BundleWriter("lamp").AddText("text", "on").Write()); }},
        {"cut", [&] { Publish("photo", good), Switch("cut?at=cdn"); }},
        {"damaged", [&] { Publish("photo", good), Switch("garble?at=cdn"); }},
        {"refused", [&] { Publish("photo", good), Switch("fail?at=cdn&times=99&status=404"); }},
        {"unreachable", [&] { Publish("photo", good), Switch("down?at=cdn"); }}};
    for (const auto& [name, make] : troubles) {
        SCOPED_TRACE(name);
        PublishText("photo", "old");
        ASSERT_EQ(Load("photo"), "old");
        make();
        EXPECT_EQ(Load("photo"), "old");
        // The player sees the old text, yet the manager remembers that a newer version exists.
        EXPECT_TRUE(Content->IsOutdated("photo"));
        Switch("up");
        RestartGame();
        // Reading from disk after a restart shows that the failed update did not overwrite the
        // file, which the copy in memory could have hidden.
        EXPECT_EQ(Wait(Content->LoadFromDiskAsync("photo"))->Load<TextAsset>("text")->Text, "old");
        // The old file must not count as the newest version.
        Publish("photo", good);
        EXPECT_EQ(Load("photo"), "new");
        EXPECT_FALSE(Content->IsOutdated("photo"));
    }
}

TEST_F(BundlesManagerTest, ADamagedFileIsReplaced) {
    PublishText("song", "la la");
    EXPECT_EQ(Load("song"), "la la");
    // Opening the stream truncates the file, so only two bytes of the bundle are left.
    std::ofstream(CachedFile("song")) << "la";
    EXPECT_EQ(Load("song"), "la la");
    EXPECT_EQ(Downloads(), 2u);

    std::ofstream(CachedFile("song")) << "la";
    Switch("down?at=bma");
    Connection.IsUp = false;
    EXPECT_THAT(Load("song"), HasSubstr("No Internet"));
    Switch("up");
    // Connection.IsUp is still false here: a studio that answers is enough, whatever the
    // connection reports.
    EXPECT_EQ(Load("song"), "la la");
}

TEST_F(BundlesManagerTest, WithoutTheStudioTheDiskCacheIsUsed) {
    PublishText("map", "here");
    EXPECT_EQ(Load("map"), "here");
    // The new manager has nothing in memory, so the first load below has to take the bundle from
    // disk.
    RestartGame();
    for (const char* trouble : {"down", "fail?times=99&at=public/getChangedPublishedBundles", "garble?at=bma"}) {
        SCOPED_TRACE(trouble);
        Switch(trouble);
        EXPECT_EQ(Load("map"), "here");
        Switch("up");
    }
    Switch("hide?id=map");
    EXPECT_EQ(Load("map"), "here");
    // This bundle was never published or cached, so there is nothing to fall back on and the load
    // ends with an error.
    EXPECT_EQ(Load("treasure"),
              "No content available on server bundle: treasure || : No content available on server bundle: treasure");
}

TEST_F(BundlesManagerTest, ASlowAnswerIsWaitedFor) {
    PublishText("map", "old");
    EXPECT_EQ(Load("map"), "old");
    PublishText("map", "new");
    Switch("slow?seconds=2&at=bma");
    const auto map = Content->LoadAndReturnBundleOrNull("map");
    Tasks::Run();
    // Twenty seconds on the game's clock must not make the load give up and return the old file
    // while the answer is still on its way.
    Clock::Step(20);
    Tasks::Run();
    EXPECT_FALSE(map.IsDone());
    EXPECT_EQ(Wait(map)->Load<TextAsset>("text")->Text, "new");
}

TEST_F(BundlesManagerTest, AFailedRequestDoesNotAffectOthersAndKeepsNoBundles) {
    PublishText("a", "a");
    PublishText("b", "b");
    const auto shared = Content->Load({"a", "b"});
    // Both loads want "a" and "b", but only this one also asks for a bundle that doesn't exist. It
    // must fail alone.
    const auto failing = Content->Load({"a", "b", "missing"});
    std::vector<BundleRef> bundles = Wait(shared);
    BundlesLoadingError kind = BundlesLoadingError::None;
    try {
        Wait(failing);
    } catch (...) {
        // The handler sorts the exception into a kind, and std::current_exception has a value only
        // inside the catch block.
        kind = ContentLoaderErrorHandler::LogException(std::current_exception());
    }
    EXPECT_EQ(kind, BundlesLoadingError::MissingContent);
    EXPECT_EQ(bundles[1]->Load<TextAsset>("text")->Text, "b");
    EXPECT_EQ(Content->TryGetLoadedBundle("a"), bundles[0]);
    bundles.pop_back();
    EXPECT_TRUE(Content->TryGetLoadedBundle("a"));
}

TEST_F(BundlesManagerTest, BundlesWithoutReferencesAreUnloaded) {
    PublishText("a", "a");
    PublishText("b", "b");
    {
        // A repeated id gets its own entry in the result, so three ids give three references to
        // two bundles.
        const auto first = Wait(Content->Load({"a", "b", "a"}));
        const auto second = Wait(Content->Load({"b"}));
        EXPECT_EQ(first[1], second[0]);
        EXPECT_EQ(first.size(), 3u);
    }
    // The references ended with the block above; the manager gets a moment to notice before the
    // check.
    Pass(0.1);
    EXPECT_FALSE(Content->TryGetLoadedBundle("a"));
    EXPECT_FALSE(Content->TryGetLoadedBundle("b"));
}

TEST_F(BundlesManagerTest, NoIdPointsOutsideTheCache) {
    // The system resolves "_bundlesCache/../secret" only if the folder exists. Without it the last
    // check could pass merely because the path was invalid.
    std::filesystem::create_directory(Folder / "_bundlesCache");
    for (const std::string id : {"../secret", "a/../../secret", "/etc/passwd", "a//b", ".", "", "a\\b", "a/"}) {
        SCOPED_TRACE(id);
        if (!id.empty()) Publish(id, BundleWriter(id).AddText("text", "stolen").Write());
        EXPECT_THAT(Load(id), HasSubstr("There can't be a bundle called"));
    }
    // The ids are refused before any download, although the studio has content for all but the
    // empty one.
    EXPECT_EQ(Downloads(), 0u);
    EXPECT_FALSE(std::filesystem::exists(Folder / "secret"));
}

TEST_F(BundlesManagerTest, ContentThatCantBeSavedIsStillUsed) {
    Write("_bundlesCache/people", "a file where a folder should be");
    PublishText("people/anna", "hello");
    EXPECT_EQ(Load("people/anna"), "hello");
    std::stringstream crashes;
    crashes << std::ifstream(Folder / "crashes.jsonl").rdbuf();
    EXPECT_THAT(crashes.str(), HasSubstr("SavingBundleException"));
    // Nothing could be saved, so this load downloads the bundle a second time instead of finding
    // it on disk.
    EXPECT_EQ(Load("people/anna"), "hello");
    EXPECT_EQ(Downloads(), 2u);
}

TEST_F(BundlesManagerTest, AnUnreadableHashTableOnlyCausesDownloads) {
    PublishText("a", "a");
    EXPECT_EQ(Load("a"), "a");
    Pass(2);
    // The storage is closed before its folder is removed. A new one then writes an item with the
    // name of the manager's table but other fields, and StartGame has to cope with it.
    Storage = {};
    std::filesystem::remove_all(Folder / "save");
    Storage = MakeOwn<LocalStorage>(Folder / "save");
    Storage->GetOrNew<OldCache>();
    Storage->Save();
    StartGame();
    EXPECT_EQ(Load("a"), "a");
}

TEST_F(BundlesManagerTest, NothingIsLoadedOnceTheGameEnds) {
    PublishText("a", "a");
    const auto load = Content->Load({"a"});
    Tasks::Run();
    Ending.Cancel();
    // The end of the game is not an error: the load finishes with an empty list instead of an
    // exception.
    EXPECT_TRUE(Wait(load).empty());
}
