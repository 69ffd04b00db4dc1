/*
 * Checks the classes that hold bundles on behalf of a screen or a chat. ContentLoader keeps one
 * bundle, reports its states and opens popups for errors; BundlesHandler keeps several for as long
 * as its object lives; ChatContentLoader turns a manifest into a chapter. TryGetLoadedBundle shows
 * from outside whether a holder has really let go of a bundle. The fixture records states and
 * popups in order, so the tests can compare whole histories.
 */
#include "engine/Scene/Object.h"
#include "game/AssetBundles/BundlesHandler.h"
#include "game/AssetBundles/ContentLoader.h"
#include "game/AssetBundles/ContentMessage.h"
#include "game/Chat/ContentLoading/ChatContentLoader.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "tests/game/AssetBundles/ContentTest.h"

using testing::ElementsAre;

namespace {

class ContentLoaderTest : public ContentTest {
protected:
    ContentLoaderTest() {
        // The replacement only notes the popup and finishes at once, so no load waits for a
        // player's answer. Show is shared by the whole process, hence the destructor puts the old
        // function back.
        ContentMessage::Show = [this](ContentMessage message) -> Task<> {
            Popups.emplace_back(message.SubType);
            co_return;
        };
        Loader->OnStateChanged.Add(&Ears, [this](LoadingState state) { States.push_back(state); });
    }
    ~ContentLoaderTest() override { ContentMessage::Show = _show; }

    std::string LoadText(const std::string& id, const std::string& asset = "text") {
        const auto text = Wait(Loader->LoadAssetAsync<TextAsset>(id, asset, true));
        return text ? text->Text : "nothing";
    }

    Own<ContentLoader> Loader = MakeOwn<ContentLoader>();
    std::vector<LoadingState> States;
    std::vector<std::string> Popups;

private:
    // Member initializers run before the constructor's body, so this still catches the original
    // function.
    std::function<Task<>(ContentMessage)> _show = ContentMessage::Show;
};

}  // namespace

TEST_F(ContentLoaderTest, KeepsOneBundleAtATimeAndReportsItsState) {
    using enum LoadingState;
    PublishText("a", "A");
    PublishText("b", "B");
    EXPECT_EQ(LoadText("a"), "A");
    EXPECT_TRUE(Content->TryGetLoadedBundle("a"));
    EXPECT_EQ(LoadText("b"), "B");
    EXPECT_FALSE(Content->TryGetLoadedBundle("a"));
    // The bundle is there but has no such asset. That is an error state without a popup, unlike
    // the missing bundle "c" below.
    EXPECT_EQ(LoadText("b", "photo"), "nothing");
    EXPECT_TRUE(Popups.empty());
    EXPECT_EQ(LoadText("c"), "nothing");
    Switch("down");
    Connection.IsUp = false;
    EXPECT_EQ(LoadText("d"), "nothing");
    EXPECT_THAT(Popups, ElementsAre("BundlesErrorPopup", "BundlesNetworkErrorPopup"));
    Loader->Release();
    EXPECT_FALSE(Content->TryGetLoadedBundle("b"));
    // Five loads give two states each. None comes only from Release, not between one bundle and
    // the next.
    EXPECT_THAT(States,
                ElementsAre(Loading, Ready, Loading, Ready, Loading, Error, Loading, Error, Loading, Error, None));
}

TEST_F(ContentLoaderTest, ALoadThatEndsAfterTheReleaseIsDropped) {
    PublishText("late", "late");
    PublishText("next", "next");
    Switch("slow?seconds=0.3&at=cdn/Android/late");
    const auto late = Loader->LoadAssetAsync<TextAsset>("late", "text");
    // The result is read without waiting: while "late" is loading, a second request is turned down
    // at once with null.
    EXPECT_FALSE(Loader->LoadAssetAsync<TextAsset>("next", "text").Get()) << "one at a time";
    Loader->Release();
    EXPECT_EQ(LoadText("next"), "next");
    // Its download ends after the release, so the caller gets nothing, and the state and bundle of
    // "next" stay untouched.
    EXPECT_FALSE(Wait(late));
    EXPECT_EQ(Loader->State(), LoadingState::Ready);
    EXPECT_TRUE(Content->TryGetLoadedBundle("next"));
    EXPECT_FALSE(Content->TryGetLoadedBundle("late"));
}

TEST_F(ContentLoaderTest, AScreenFindsAssetsInAllItsBundlesAndReleasesThem) {
    PublishText("stories/x/manifests/10", "ten");
    PublishText("stories/x/manifests/1", "one");
    // The optional lets the test destroy the screen at a chosen moment, and the handler with it.
    auto screen = std::make_optional<Object>("Screen");
    auto& handler = screen->Add<BundlesHandler>();
    handler.FillBundlesList(
        Wait(Content->Load({"stories/x/manifests/10", "stories/x/manifests/1", "stories/x/manifests/1"})));
    // The name is also the beginning of ".../10", which comes first in the list, so an exact match
    // must win over a partial one.
    EXPECT_EQ(handler.GetBundleWithBundleName("stories/x/manifests/1")->Name(), "stories/x/manifests/1");
    // Part of a name is enough when no bundle has exactly that name, and the first in the list is
    // taken.
    EXPECT_EQ(handler.GetBundleWithBundleName("manifests")->Name(), "stories/x/manifests/10");
    EXPECT_FALSE(handler.GetBundleWithBundleName("photos"));
    EXPECT_EQ(handler.LoadAsset<TextAsset>("text")->Text, "ten");
    EXPECT_FALSE(handler.LoadAsset<TextAsset>("photo"));
    // Three references were passed in, but the repeated bundle is kept once.
    EXPECT_EQ(handler.Bundles().size(), 2u);
    EXPECT_TRUE(Content->TryGetLoadedBundle("stories/x/manifests/1"));
    screen.reset();
    EXPECT_FALSE(Content->TryGetLoadedBundle("stories/x/manifests/1"));
}

TEST_F(ContentLoaderTest, AChapterManifestIsRead) {
    CharacterInfo anna({.id = "anna"}, "Anna");
    PublishText("stories/anna/manifests/1", R"({"chapterNumber": 1, "version": {"major": 2}, "cutscenes": ["d1"],
        "sessions": [{"id": 2, "sessionEntranceType": 1}], "audioMessages": [{"id": "v", "languages": ["en"]}]})");
    PublishText("stories/anna/manifests/2", "null");
    const auto chapter = Wait(ChatContentLoader::LoadChapterManifest(anna, 1));
    ASSERT_TRUE(chapter);
    // Parts of the version that the manifest leaves out become zero, so {"major": 2} reads as
    // 2.0.0.
    EXPECT_EQ(chapter->version, (Version{2, 0, 0}));
    EXPECT_EQ(chapter->sessions.at(0).sessionEntranceType, SessionEntranceType::PaidGems);
    EXPECT_EQ(chapter->audioMessages.at(0).languages.at(0), "en");
    // A manifest of "null" gives no chapter, while chapter 3, which has no bundle at all, throws.
    EXPECT_FALSE(Wait(ChatContentLoader::LoadChapterManifest(anna, 2)));
    EXPECT_ANY_THROW(Wait(ChatContentLoader::LoadChapterManifest(anna, 3)));
}
