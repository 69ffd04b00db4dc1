/*
 * Publishes a handful of bundles for one character, then loads chats and dates from them and
 * checks what comes back, which popups appear and which bundles stay referenced. The fixture
 * publishes first, opens the catalogue next and makes the loader last, since the character is
 * looked up in that catalogue. A load leaves references in the character's name as well as in the
 * returned content, so a test that looks for leftovers has to drop both and then let time pass.
 * Popups are recorded in a list instead of being shown.
 */
#include "game/AssetBundles/BundlesHandler.h"
#include "game/AssetBundles/ContentMessage.h"
#include "game/Chat/ContentLoading/CutsceneContentLoader.h"
#include "game/Chat/InkSave/ChatResourceLoader.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Cutscene/CutsceneManager.h"
#include "tests/game/Characters/CatalogueTest.h"

using testing::ElementsAre;
using testing::IsEmpty;

namespace {

/// Anna has a photo and two chapters. The first chapter has a date and a voice message.
class ChatContentLoaderTest : public CatalogueTest {
protected:
    ChatContentLoaderTest() {
        // Show is a static hook, so replacing it catches the popups of the code under test. Each
        // popup also checks that the input blocker is already off, because a player could not
        // answer a popup while input is blocked.
        ContentMessage::Show = [this](ContentMessage message) -> Task<> {
            Popups.emplace_back(message.SubType);
            EXPECT_FALSE(Blocker->IsBlockerActive());
            co_return;
        };
        // The story is declared with two chapters and two are published below, which makes chapter
        // 3 the first one past the end.
        PublishPeople({{"en", R"({"characters": [{"id": "anna"}], "storiesManifest": {"charactersForStoriesId": [
                           {"groupId": "anna", "chaptersAmount": 2, "charactersIds": ["anna"]}]}})"}});
        PublishAll();
        OpenCatalogue();
        Loader = MakeOwn<ChatContentLoader>(*Blocker);
        Anna = Catalogue().GetCharInfoById("anna");
    }
    // The replacement captures this, so leaving it in place would let a later test write to a
    // destroyed list.
    ~ChatContentLoaderTest() override { ContentMessage::Show = _show; }

    // Also serves as the repair step between the troubles further down: publishing the same ids
    // again overwrites whatever a case has spoilt.
    void PublishAll() {
        const auto png = Pixels::Blank(4, 6).EncodePng();
        const std::string picture(png.begin(), png.end());
        const std::string icons = "characters/anna/character_icons";
        Publish(icons, BundleWriter(icons).AddIcons("character_icons", picture, picture, {}).Write());
        // Both chapters name the date D1, while its manifest is published under d1, so the id from
        // a chapter has to reach the bundle in lower case.
        for (const auto& [id, text] : std::map<std::string, std::string>{
                 {"characters/anna/descriptions/en_character_info", R"({"characterName": "Anna Reed"})"},
                 {"characters/anna/photos/photo_manifest", R"({"photoInfos": [{"photoId": "p1"}]})"},
                 {"characters/anna/chat_preview_image", ""},
                 {"characters/anna/emotions/Smile", ""},
                 {"graphics/backgrounds/cafe", ""},
                 {"stories/anna/manifests/1",
                  R"({"chapterNumber": 1, "cutscenes": ["D1"], "audioMessages": [{"id": "v"}]})"},
                 {"stories/anna/manifests/2", R"({"chapterNumber": 2, "cutscenes": ["D1"]})"},
                 {"stories/anna/chapters/en/1", "{}"},
                 {"stories/anna/chapters/en/2", "{}"},
                 {"stories/anna/audio_messages/audio_messages_manifest",
                  R"({"audioMessages": [{"id": "v", "languages": ["en"]}]})"},
                 {"stories/anna/manifests/cutscenes/d1",
                  R"({"cutsceneId": "D1", "characterEmotions": ["Smile"], "backgroundIds": ["cafe"]})"}})
            PublishText(id, text);
    }
    // Returns the running task without waiting for it, so a test can look at the blocker or cancel
    // Ending while the load is under way.
    auto Open(int chapter = 1) { return Loader->LoadContent(*Anna, chapter, Ending.Token()); }
    // Keeps the order of the bundles, because the expectations compare a sequence and not just a
    // set.
    static std::vector<std::string> Names(const std::vector<BundleRef>& bundles) {
        std::vector<std::string> names;
        for (const BundleRef& bundle : bundles)
            names.push_back(bundle->Name());
        return names;
    }
    /// The bundles that are still referenced.
    std::vector<std::string> Left() {
        // Asks for six fixed ids, so an empty result speaks for these alone. The bundles of
        // chapter 2, for example, are not looked at.
        std::vector<std::string> left;
        for (const char* id : {"characters/anna/character_icons", "characters/anna/chat_preview_image",
                               "characters/anna/photos/photo_manifest", "stories/anna/manifests/1",
                               "stories/anna/chapters/en/1", "stories/anna/manifests/cutscenes/d1"})
            if (Content->TryGetLoadedBundle(id)) left.emplace_back(id);
        return left;
    }

    Own<ChatContentLoader> Loader;
    CharacterInfo* Anna = nullptr;
    std::vector<std::string> Popups;

private:
    // Member initialisers run before the constructor's body, so this copies the hook before the
    // body replaces it.
    std::function<Task<>(ContentMessage)> _show = ContentMessage::Show;
};

}  // namespace

TEST_F(ChatContentLoaderTest, LoadsAllContentOfAChatAndReleasesIt) {
    std::vector<std::string> dates;
    // Joins the date's id and the chapter's number: D1 in chapter 1 gives "D11" and in chapter 2
    // "D12". A date that two chapters name is thus reported once for each of them.
    CutsceneContentLoader::OnCutscenesRead.Add(&Ears, [&](CharacterInfo&, const auto& cutscenes) {
        for (const CutsceneManifestTuple& data : cutscenes)
            dates.push_back(data.Cutscene.cutsceneId + std::to_string(data.Chapter.chapterNumber));
    });
    {
        // The enclosing block ends the life of the task and its content. Held any longer, their
        // bundle references would still show up in Left.
        const auto load = Open();
        EXPECT_TRUE(Blocker->IsBlockerActive());
        const auto content = Wait(load);
        ASSERT_TRUE(content);
        EXPECT_EQ(content->Manifest->chapterNumber, 1);
        // The manifest of D1 is listed once although both chapters name it.
        EXPECT_THAT(Names(content->Bundles),
                    ElementsAre("stories/anna/manifests/1", "characters/anna/chat_preview_image",
                                "stories/anna/chapters/en/1", "stories/anna/manifests/cutscenes/d1",
                                "stories/anna/manifests/2", "stories/anna/chapters/en/2"));
    }
    EXPECT_FALSE(Blocker->IsBlockerActive());
    EXPECT_THAT(Popups, IsEmpty());
    EXPECT_THAT(dates, ElementsAre("D11", "D12"));
    EXPECT_EQ(Anna->CharName, "Anna Reed");
    EXPECT_THAT(Anna->photoIds, ElementsAre("p1"));
    EXPECT_EQ(Anna->audioMessagesForCurrentLanguage.size(), 1u);

    // Gives back the reference that the load took in the character's name. The release isn't
    // immediate, so time has to pass before the check.
    Anna->Unload(ChatContentLoader::CharacterUsageReference);
    Pass(21);
    EXPECT_FALSE(Anna->IsLoaded());
    EXPECT_THAT(Left(), IsEmpty());

    // A chapter past the end is no failure: the content is there but its manifest is empty, so
    // callers have to test both.
    const auto beyond = Wait(Open(3));
    EXPECT_TRUE(beyond && !beyond->Manifest);
}

TEST_F(ChatContentLoaderTest, RequestsRunInParallelOnASlowConnection) {
    // Loading the character beforehand keeps her own requests out of the count.
    ASSERT_TRUE(Wait(Anna->Load(Ears)));
    const std::size_t before = Questions();
    ASSERT_TRUE(Wait(Open()));
    EXPECT_LE(Questions() - before, 3u);  // one for everything, then one or two for the dates that the chapters name
}

TEST_F(ChatContentLoaderTest, MissingContentIsReportedOnceAndNothingIsKept) {
    const std::string some = "BundlesErrorPopup";
    // Both helpers return an action to be run later, so they copy their arguments; the strings
    // passed to hide are temporaries that are gone by then.
    const auto publish = [&](const char* id, const char* text) { return [=, this] { PublishText(id, text); }; };
    const auto hide = [&](const std::string& id) { return [=, this] { Switch("hide?id=" + id); }; };
    const std::tuple<const char*, std::function<void()>, std::string> troubles[] = {
        {"no pictures of her", hide("characters/anna/character_icons"), some},  // they are asked for only once
        {"a chapter that reads as nothing", publish("stories/anna/manifests/2", "null"), some},
        {"a chapter that can't be read", publish("stories/anna/manifests/1", "Chapter one"), some},
        {"an unreadable date", publish("stories/anna/manifests/cutscenes/d1", "null"), some},
        {"no photos", publish("characters/anna/photos/photo_manifest", "{}"), some},
        {"one photo twice",
         publish("characters/anna/photos/photo_manifest", R"({"photoInfos": [{"photoId": "p1"}, {"photoId": "p1"}]})"),
         some},
        {"no story", hide("stories/anna/chapters/en/2"), some},
        {"no voices", hide("stories/anna/audio_messages/audio_messages_manifest"), some},
        {"the studio is down", [this] { Switch("down"), Connection.IsUp = false; }, "BundlesNetworkErrorPopup"}};
    for (const auto& [name, make, popup] : troubles) {
        SCOPED_TRACE(name);
        make();
        EXPECT_FALSE(Wait(Open()));
        // Taking the list out while comparing leaves it empty for the next case, and one element
        // means that several failed parts still give one popup.
        EXPECT_THAT(std::exchange(Popups, {}), ElementsAre(popup));
        EXPECT_FALSE(Anna->IsInUse() || Blocker->IsBlockerActive());
        Pass(21);
        EXPECT_THAT(Left(), IsEmpty());
        // Without this, a bundle hidden by the next case could still be read from the copy that an
        // earlier case left on disk.
        std::filesystem::remove_all(Folder / "_bundlesCache/stories");
        Switch("up");
        Connection.IsUp = true;
        PublishAll();
    }
    // The same loader and character must work again after all the failures.
    EXPECT_TRUE(Wait(Open()));
}

TEST_F(ChatContentLoaderTest, NothingIsReportedOrKeptWhenTheGameEnds) {
    const auto load = Open();
    // Lets the load get under way first, so that the cancellation meets it in the middle. The
    // result is empty as after a failure, but without a popup.
    Tasks::Run();
    Ending.Cancel();
    EXPECT_FALSE(Wait(load));
    EXPECT_THAT(Popups, IsEmpty());
    EXPECT_FALSE(Anna->IsInUse());
}

TEST_F(ChatContentLoaderTest, LoadsAllPicturesOfADate) {
    const auto date = Wait(CutsceneContentLoader::LoadCutsceneContent(*Anna, "D1"));
    ASSERT_TRUE(date);
    EXPECT_THAT(Names(date->Bundles), ElementsAre("characters/anna/chat_preview_image",
                                                  "characters/anna/emotions/Smile", "graphics/backgrounds/cafe"));
    EXPECT_EQ(date->Version, Version::Default);
    EXPECT_EQ(Wait(CutsceneContentLoader::LoadManifest(*Anna, "D1"))->backgroundIds.at(0), "cafe");
    // Reading the manifest of an unknown date gives nothing and stays silent. Loading the content
    // of the same date, two lines below, is what brings the popup.
    EXPECT_FALSE(Wait(CutsceneContentLoader::LoadManifest(*Anna, "D2")));
    EXPECT_THAT(Popups, IsEmpty());
    EXPECT_FALSE(Wait(CutsceneContentLoader::LoadCutsceneContent(*Anna, "D2")));
    EXPECT_THAT(Popups, ElementsAre("BundlesErrorPopup"));

    // A chapter that isn't written yet ends the list.
    PublishText("stories/anna/manifests/2", "null");
    // The one entry left is D1 of chapter 1. In a chat the same "null" makes the whole load fail;
    // here it just ends the list.
    EXPECT_EQ(Wait(CutsceneContentLoader::LoadCutsceneDataIfExists(*Anna, {}))->size(), 1u);
}

TEST_F(ChatContentLoaderTest, ADateRemovedFromTheStoryDoesNotBlockTheChat) {
    const auto dates = MakeOwn<CutsceneManager>(*Storage);
    ASSERT_TRUE(dates->GetOrNew(*Anna, "D1")->IsOnOffer());
    // The answer has three states: nullopt while the manifests haven't been read, then true or
    // false. The last check needs a real false, which is what lets the chat go on.
    EXPECT_EQ(dates->IsOnVergeOfCutscene("anna"), std::nullopt);
    // Neither chapter names a date any more, although D1 was put on offer before.
    for (const char* chapter : {"1", "2"})
        PublishText(std::string("stories/anna/manifests/") + chapter, "{}");
    dates->ProcessCutsceneManifests(*Anna);
    Pass(1);
    EXPECT_EQ(dates->IsOnVergeOfCutscene("anna"), false);
}

TEST_F(ChatContentLoaderTest, AChapterWithoutItsNewStoryIsOutdated) {
    const std::string words = "stories/anna/chapters/en/1";
    const std::string name = BundlePathConstructor::GetLocalizedStoryChapterName("anna", 1);
    // The text carries the localized chapter name, by which the resource loader recognises a
    // current story.
    Publish(words, BundleWriter(words).AddText(name, "{}").Write());
    for (const bool areLate : {false, true}) {
        // The order of the rounds matters: the good bundle is loaded first, then an HTML page
        // takes its place. The load must still succeed, and the story must count as outdated.
        if (areLate) Publish(words, "<html>Welcome to our hotel!</html>");
        const auto content = Wait(Open());
        ASSERT_TRUE(content);
        const auto handler = MakeOwn<BundlesHandler>();
        handler->FillBundlesList(content->Bundles);
        EXPECT_EQ(ChatResourceLoader(*handler).IsStoryOutdated(*Anna, 1), areLate);
        // Releases the character so that the next round loads afresh.
        Anna->Unload(ChatContentLoader::CharacterUsageReference);
        Pass(21);
    }
}
