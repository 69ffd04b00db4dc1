/*
 * Tests the cache of photo loaders: which loading states a listener hears, how long photos stay in
 * memory and how often a bundle is downloaded. The fixture publishes small bundles; a test then
 * takes a loader for one character from Photos, registers Follow on it and calls Request, which
 * lets ten seconds of frames pass. Follow writes the reported states into News, so it has to come
 * before Request.
 */
#include "game/Helpers/AssetAsyncLoad/AudioAsyncLoader.h"
#include "game/Helpers/AssetAsyncLoad/PhotoAsyncLoader.h"
#include "tests/game/AssetBundles/ContentTest.h"

using testing::ElementsAre;
using testing::IsEmpty;

namespace {

class AssetAsyncLoaderTest : public ContentTest {
protected:
    AssetAsyncLoaderTest() {
        const auto png = Pixels::Blank(4, 6).EncodePng();
        _picture.assign(png.begin(), png.end());
        const std::string icons = "characters/anna/character_icons";
        Publish(icons, BundleWriter(icons).AddIcons("character_icons", _picture, _picture, {}).Write());
        PublishPhoto("p1");
        PublishPhoto("p2");
    }

    void PublishPhoto(const std::string& photo) {
        const std::string id = "characters/anna/photos/" + photo;
        Publish(id, BundleWriter(id).AddSprite(photo, _picture).Write());
    }
    void Follow(PhotoAsyncLoader& loader) {
        loader.OnAssetLoadingStateChanged.Add(
            &Ears, [this](const std::string& id, LoadingState state, const SpriteRef& photo) {
                News.push_back(id + " " + NameOf(state));
                // A sprite comes with Ready and with no other state.
                EXPECT_EQ(photo != nullptr, state == LoadingState::Ready);
            });
    }
    /// The states that were reported after a request.
    std::vector<std::string> Request(PhotoAsyncLoader& loader, const std::string& id) {
        // News is cleared first, so the result holds just what this request set off, including
        // states of other photos that the loader takes up again.
        News.clear();
        loader.Request(id);
        Pass(10);
        return News;
    }

    PhotoAsyncLoaderCache Photos{Connection};
    Own<CharacterInfo> Anna = MakeOwn<CharacterInfo>(CharacterInfoVO{.id = "Anna"}, "Anna");
    std::vector<std::string> News;

private:
    std::string _picture;
};

}  // namespace

TEST_F(AssetAsyncLoaderTest, ScreensShareALoaderUntilTheLastOneReleasesIt) {
    auto gallery = Photos.Get(*Anna);
    auto chat = Photos.Get(*Anna);
    EXPECT_EQ(gallery, chat);
    Follow(*gallery);
    // A weak pointer watches the sprite without keeping it alive, so it expires when the loader
    // lets go.
    std::weak_ptr<const Sprite> photo;
    gallery->OnAssetLoadingStateChanged.Add(
        &Ears, [&](const std::string&, LoadingState, const SpriteRef& sprite) { photo = sprite; });
    EXPECT_THAT(Request(*gallery, "p1"), ElementsAre("p1 Loading", "p1 Ready"));
    // Both names mean one loader, so the listener added through gallery hears this too. The photo
    // is in memory, and Ready comes without Loading.
    EXPECT_THAT(Request(*chat, "p1"), ElementsAre("p1 Ready"));
    EXPECT_EQ(Downloads(), 1u);
    gallery = nullptr;
    EXPECT_FALSE(photo.expired());
    chat = nullptr;
    EXPECT_TRUE(photo.expired());
    EXPECT_FALSE(Content->TryGetLoadedBundle("characters/anna/photos/p1"));

    // A load that is still running must not report anything.
    gallery = Photos.Get(*Anna);
    Follow(*gallery);
    News.clear();
    gallery->Request("p2");
    gallery = nullptr;
    Pass(10);
    EXPECT_THAT(News, ElementsAre("p2 Loading"));
}

TEST_F(AssetAsyncLoaderTest, AFailedAssetIsRetriedOnceThePhoneIsOnline) {
    const auto loader = Photos.Get(*Anna);
    Follow(*loader);
    Switch("down");
    Connection.IsUp = false;
    EXPECT_THAT(Request(*loader, "p1"), ElementsAre("p1 Loading", "p1 Error"));
    // While offline, a failed photo gives its Error again without a new Loading.
    EXPECT_THAT(Request(*loader, "p1"), ElementsAre("p1 Error"));
    Switch("up");
    Connection.IsUp = true;
    // Asking for p2 also restarts the failed p1. The order between the two isn't fixed, hence the
    // unordered match.
    EXPECT_THAT(Request(*loader, "p2"),
                testing::UnorderedElementsAre("p1 Loading", "p2 Loading", "p1 Ready", "p2 Ready"));
}

TEST_F(AssetAsyncLoaderTest, AListenerMayRequestTheSameAssetAgain) {
    const auto loader = Photos.Get(*Anna);
    Follow(*loader);
    int asked = 0;
    loader->OnAssetLoadingStateChanged.Add(&Ears, [&](const std::string& id, LoadingState, const SpriteRef&) {
        // Asks again at the first Loading and at the first Ready, which is the third call. The
        // repeats cause calls two and four, where the condition ends the recursion.
        if (++asked == 1 || asked == 3) loader->Request(id);
    });
    EXPECT_THAT(Request(*loader, "p1"), ElementsAre("p1 Loading", "p1 Loading", "p1 Ready", "p1 Ready"));
    EXPECT_EQ(Downloads(), 1u);
}

TEST_F(AssetAsyncLoaderTest, TheAvatarIsAPhotoToo) {
    const auto loader = Photos.Get(*Anna);
    Follow(*loader);
    EXPECT_THAT(Request(*loader, CharacterInfo::AvatarId), ElementsAre("avatar Loading", "avatar Error"));
    // The avatar comes from the icons, so it fails until they are loaded. The single download
    // counted below is theirs.
    EXPECT_TRUE(Wait(Anna->LoadIcons(Ears)));
    EXPECT_THAT(Request(*loader, CharacterInfo::AvatarId),
                ElementsAre("avatar Loading", "avatar Loading", "avatar Ready"));
    EXPECT_EQ(Downloads(), 1u);
}
