#include "game/AssetBundles/AssetBundleReader.h"
#include "game/Chat/ContentLoading/ChatContentLoader.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Content/Model/Character/CharacterPhotoManifest.h"
#include "game/Content/Model/Cutscene/CutsceneManifest.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "tests/game/AssetBundles/ContentTest.h"

using testing::IsEmpty;
using testing::Not;

namespace {

using Paths = BundlePathConstructor;

/// Maren as the studio publishes her.
class WholePersonTest : public ContentTest {
protected:
    WholePersonTest() {
        const std::string content = BINARY_DIR "/test-people";
        static const int packed = std::system(
            ("nice " BINARY_DIR "/studio/studio-packer " SOURCE_DIR "/studio " + content + " --only maren > /dev/null")
                .c_str());
        EXPECT_EQ(packed, 0);
        std::filesystem::remove(Folder / "content");
        std::filesystem::create_directory_symlink(content, Folder / "content");
    }

    template <class T>
    T Read(const std::string& id) {
        return AssetBundleReader(Wait(Content->LoadAndReturnBundleOrNull(id))).ReadText<T>().value();
    }
    /// Everything that her chats and dates ask for.
    std::vector<std::string> FindAll() {
        std::vector<std::string> ids{Paths::GetCharacterChatPreviewAssetPath("maren")};
        const auto photos = Read<CharacterPhotoManifest>(Paths::GetCharacterPhotoManifestPath("maren"));
        for (const PhotoInfo& photo : photos.photoInfos)
            ids.push_back(Paths::GetCharacterPhotoPath("maren", photo.photoId));
        const auto voices = Read<AudioMessageManifest>(Paths::GetAudioMessagesManifestPath("maren"));
        for (const AudioMessageVO& voice : voices.audioMessages)
            ids.push_back(Paths::GetAudioMessagePath("maren", voice.id));
        for (int chapter = 1; chapter <= 2; ++chapter) {
            ids.push_back(Paths::GetLocalizedStoryChapterPath("maren", chapter));
            const auto manifest = Wait(ChatContentLoader::LoadChapterManifest(*Maren, chapter)).value();
            for (const std::string& date : manifest.cutscenes) {
                const auto needs = Read<CutsceneManifest>(Paths::GetCutsceneManifestPath("maren", date));
                for (const std::string& place : needs.backgroundIds)
                    ids.push_back(Paths::GetCutsceneBackgroundPath(place));
                for (const std::string& emotion : needs.characterEmotions)
                    ids.push_back(Paths::GetCharacterEmotionPath("maren", emotion));
            }
        }
        return ids;
    }
    /// How many photos, places and emotions, voices and texts are really there.
    static std::array<int, 3> Count(const std::vector<BundleRef>& bundles) {
        std::array<int, 3> counts{};
        for (const BundleRef& bundle : bundles) {
            const AssetBundleReader reader(bundle);
            const auto clip = reader.LoadAsset<Clip>();
            counts[0] += reader.LoadAsset<Sprite>() != nullptr;
            counts[1] += clip && !clip->IsStandIn();
            counts[2] += reader.LoadAsset<TextAsset>() != nullptr;
        }
        return counts;
    }
    void LoadWhole() {
        ASSERT_TRUE(Wait(Maren->Load(Card)));
        EXPECT_TRUE(Maren->TryGetAvatar());
        EXPECT_THAT(Maren->DescLong, Not(IsEmpty()));
        const std::vector<std::string> ids = FindAll();
        {
            const auto bundles = Wait(Content->Load(ids));
            const auto [pictures, voices, stories] = Count(bundles);
            EXPECT_GT(pictures, 8);
            EXPECT_GT(voices, 0);
            EXPECT_EQ(stories, 2);
            EXPECT_EQ(static_cast<std::size_t>(pictures + voices + stories), ids.size());
        }
        Maren->Unload(Card);
        Pass(21);
        for (const std::string& id : ids)
            EXPECT_FALSE(Content->TryGetLoadedBundle(id)) << id;
        EXPECT_FALSE(Content->TryGetLoadedBundle(Paths::GetCharacterIconsAssetPath("maren")) || Maren->TryGetIcon());
    }

    Own<CharacterInfo> Maren = MakeOwn<CharacterInfo>(CharacterInfoVO{.id = "maren"}, "maren");
    Referable Card;
};

}  // namespace

TEST_F(WholePersonTest, SheComesWholeAndLeavesNothingBehind) {
    LoadWhole();
    RestartGame();
    const std::size_t downloads = Downloads(), questions = Questions();
    LoadWhole();
    EXPECT_EQ(Downloads(), downloads);
    EXPECT_EQ(Questions(), questions + 1);

    RestartGame();
    Switch("down");
    Connection.IsUp = false;
    LoadWhole();
}

TEST_F(WholePersonTest, ASlowStudioOrOneThatFailsNowAndThenOnlyTakesLonger) {
    Switch("slow?seconds=0.05");
    Switch("fail?at=cdn&times=2&status=503");
    LoadWhole();
}

TEST_F(WholePersonTest, WithoutTheStudioNobodyComes) {
    Switch("down");
    EXPECT_FALSE(Wait(Maren->Load(Card)));
    Switch("up");
    LoadWhole();
}
