/*
 * Loads one complete character as a chat, a gallery, a phone and a date would, then checks that
 * nothing of her stays in memory. LoadWhole does both halves and is repeated with a healthy
 * studio, from the disk cache alone, with a slow or failing studio and after a failed attempt. It
 * relies on the catalogue that the constructor opens from prepared content.
 */
#include "game/AssetBundles/ContentMessage.h"
#include "game/Chat/ContentLoading/CutsceneContentLoader.h"
#include "game/Helpers/AssetAsyncLoad/AudioAsyncLoader.h"
#include "game/Helpers/AssetAsyncLoad/PhotoAsyncLoader.h"
#include "tests/game/Characters/CatalogueTest.h"

using testing::ElementsAre;
using testing::IsEmpty;
using testing::Not;

namespace {

/// Maren, as the studio publishes her.
class WholePersonTest : public CatalogueTest {
protected:
    WholePersonTest() {
        const std::string content = BINARY_DIR "/test-people";
        std::filesystem::remove(Folder / "content");
        // The target must be absolute, because a relative one would be resolved from the folder of
        // the link.
        std::filesystem::create_directory_symlink(std::filesystem::absolute(content), Folder / "content");
        OpenCatalogue();
        const Json published = Json::parse(std::ifstream(content + "/index.json"));
        for (const Json& bundle : published["bundles"])
            if (const std::string id = bundle["id"]; id.find("settings") == id.npos) _hers.push_back(id);
    }

    template <class Loader>
    int CountReady(Loader& loader, const std::vector<std::string>& ids) {
        int ready = 0;
        // Each Ready adds one, so the sum equals the number of ids only if every one arrives and
        // none is reported twice.
        loader.OnAssetLoadingStateChanged.Add(
            &Ears, [&](const std::string&, LoadingState state, const auto&) { ready += state == LoadingState::Ready; });
        for (const std::string& id : ids)
            loader.Request(id);
        Pass(10);
        // The handler refers to the local counter and must be gone before the method returns.
        loader.OnAssetLoadingStateChanged.Clear();
        return ready;
    }
    std::vector<std::string> InMemory() {
        std::vector<std::string> ids;
        for (const std::string& id : _hers)
            if (Content->TryGetLoadedBundle(id)) ids.push_back(id);
        return ids;
    }
    void LoadWhole() {
        CharacterInfo& maren = *Catalogue().GetCharInfoById("maren");
        // Both caches live outside the block below. They still exist at the final check, so the
        // memory must be freed by their own release and not by their destruction.
        PhotoAsyncLoaderCache photos(Connection);
        AudioAsyncLoaderCache voices(Connection);
        {
            const auto chat = Wait(MakeOwn<ChatContentLoader>(*Blocker)->LoadContent(maren, 1, Ending.Token()));
            ASSERT_TRUE(chat);
            EXPECT_THAT(maren.DescLong, Not(IsEmpty()));
            EXPECT_GE(maren.photoIds.size(), 5u);
            const auto gallery = photos.Get(maren);
            // A copy, because the avatar is added for this check only and must not end up in the
            // character's own list.
            std::vector<std::string> ids = maren.photoIds;
            ids.emplace_back(CharacterInfo::AvatarId);
            EXPECT_EQ(CountReady(*gallery, ids), static_cast<int>(ids.size()));
            ids.clear();
            for (const AudioMessageVO& voice : maren.audioMessagesForCurrentLanguage)
                ids.push_back(voice.id);
            EXPECT_THAT(ids, Not(IsEmpty()));
            const auto phone = voices.Get(maren);
            EXPECT_EQ(CountReady(*phone, ids), static_cast<int>(ids.size()));

            const auto dates = Wait(CutsceneContentLoader::LoadCutsceneDataIfExists(maren, {}));
            ASSERT_THAT(dates, testing::Optional(Not(IsEmpty())));
            const auto date =
                Wait(CutsceneContentLoader::LoadCutsceneContent(maren, dates->front().Cutscene.cutsceneId));
            ASSERT_TRUE(date);
            // Bundles of a date are expected to start with a picture, so one sprite from each
            // shows that it can really be read.
            for (const BundleRef& bundle : date->Bundles)
                EXPECT_TRUE(bundle->Load<Sprite>(bundle->AssetNames().front())) << bundle->Name();
        }
        // The content of the chat is gone with the block, but the character still holds what was
        // loaded for this reference until it is unloaded by name.
        maren.Unload(ChatContentLoader::CharacterUsageReference);
        Pass(21);
        EXPECT_THAT(InMemory(), IsEmpty());
        EXPECT_FALSE(maren.TryGetIcon());
    }

private:
    std::vector<std::string> _hers;
};

}  // namespace

TEST_F(WholePersonTest, APersonIsLoadedCompletelyAndReleased) {
    LoadWhole();
    RestartGame();
    const std::size_t downloads = Downloads();
    LoadWhole();
    // The second round may ask the studio for changes but must not fetch a single file again.
    EXPECT_EQ(Downloads(), downloads);

    RestartGame();
    // Now not even the question gets an answer, and the cache on disk has to be enough for
    // everything.
    Switch("down");
    Connection.IsUp = false;
    LoadWhole();
}

TEST_F(WholePersonTest, ASlowOrUnreliableStudioOnlyTakesLonger) {
    Switch("slow?seconds=0.05");
    // The cdn refuses with 503 a limited number of times. LoadWhole demands the same as with a
    // healthy studio, so the loads have to try again by themselves.
    Switch("fail?at=cdn&times=2&status=503");
    LoadWhole();
}

TEST_F(WholePersonTest, WithoutTheStudioAPersonIsNotLoadedAndOnePopupOpens) {
    std::vector<std::string> popups;
    // The exchange installs the recorder and returns the old function, which is put back below
    // before the list goes out of scope.
    const auto show = std::exchange(ContentMessage::Show, [&](ContentMessage message) -> Task<> {
        popups.emplace_back(message.SubType);
        co_return;
    });
    Switch("down");
    Connection.IsUp = false;
    CharacterInfo& maren = *Catalogue().GetCharInfoById("maren");
    EXPECT_FALSE(Wait(MakeOwn<ChatContentLoader>(*Blocker)->LoadContent(maren, 1, Ending.Token())));
    ContentMessage::Show = show;
    EXPECT_THAT(popups, ElementsAre("BundlesNetworkErrorPopup"));
    // The failed load must not leave its usage behind, or the character could never be released.
    EXPECT_FALSE(maren.IsInUse());
    Switch("up");
    Connection.IsUp = true;
    LoadWhole();
}
