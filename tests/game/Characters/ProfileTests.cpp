/*
 * Plays through the profile of one matched character, its gallery and the popups around it, mostly
 * by taps and drags on real screens. The fixture makes the match before each test, and helpers
 * open a screen and pass enough time for it to settle. Purchases, resets and sharing are checked
 * by their lasting effects, such as gems, tickets, blurred photos and analytics events, often
 * after a double tap that must count once. Some tests cut off the content servers to see how a
 * screen recovers.
 */
#include "engine/Ui/Image.h"
#include "game/Characters/ContentSharingController.h"
#include "game/Chat/CharacterNewContentBadgeView.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/PopUps/CharacterConfirm/UnmatchConfirmPopup.h"
#include "game/PopUps/People/CharacterPreviewPopup.h"
#include "game/Screens/People/CharacterGalleryScreen.h"
#include "game/Screens/People/ProfileScreen.h"
#include "game/Tabs/CharacterProfileTabs/ProfileContentTab.h"
#include "services/InstallTracker.h"
#include "services/Sharing.h"
#include "tests/game/Characters/PeopleTest.h"

namespace {

class ProfileTest : public PeopleTest {
protected:
    void SetUp() override {
        PeopleTest::SetUp();
        // Points into the game that SetUp() started. After Restart(), go by the id instead, as
        // IsBlurred() does.
        Maren = &Match("maren");
    }
    void OpenProfile() {
        ProfileScreen::Show(*Maren);
        Window.Pass(1);
    }
    void OpenGallery(const std::string& photoId) {
        // The photo data is requested first and gets 0.3 seconds, so that the gallery opens with
        // the photos known.
        const Task<bool> photos = Maren->ProcessPhotoData();
        Window.Pass(0.3);
        CharacterGalleryScreen::Show(*Maren, photoId, {}, nullptr, [this](const std::string& id) { ClosedOn = id; });
        Window.Pass(1);
    }
    /// The first photo with a price.
    std::string PaidPhoto(bool isHot) {
        Maren->ProcessPhotoData().Forget();
        Window.Pass(0.3);
        // A paid photo is one that isn't in FreePhotos. The count is compared with a bool, so a
        // hot photo has to be listed exactly once to match.
        for (const std::string& id : Maren->photoIds)
            if (!std::ranges::count(Maren->FreePhotos, id) && std::ranges::count(Maren->HotPhotos, id) == isHot)
                return id;
        throw Error("she has no such photo");
    }
    static bool IsBlurred(const std::string& id) { return Game::ChatsManager()->IsChatPhotoBlurred("maren", id); }
    static bool HasNews(const char* page) { return OnTop(page).FindBelow<CharacterNewContentBadgeView>()->IsShown(); }
    static LoadingState StateOf(const char* page) { return OnTop(page).Get<ProfileContentTab>()->State(); }

    CharacterInfo* Maren = nullptr;
    // Starts with a text that is no photo id, because the gallery may also close with an empty id.
    std::string ClosedOn = "still open";
};

}  // namespace

TEST_F(ProfileTest, APhotoIsPaidOnceAndStaysOpenAfterAKill) {
    const std::string id = PaidPhoto(false);
    OpenGallery(id);
    // One gem is not enough: the tap must leave the photo blurred. It brings another screen up
    // over the gallery, which is closed before the next try.
    SetGems(1);
    ASSERT_TRUE(Play("tap #ForGems\npass 0.5"));
    EXPECT_TRUE(IsBlurred(id));
    Game::ScreenManager()->GetTopScreen()->CloseScreen();

    SetGems(1000);
    PhotoManager photos;
    photos.Init(*Maren);
    // Asked before the purchase, through a separate PhotoManager, and used for the sum at the end.
    const int price = photos.GetPhotoPrice(id).gems;
    // The second tap of the pair must not pay again or open anything over the gallery.
    ASSERT_TRUE(Play("pass 0.5\ndoubletap #ForGems\npass 0.2"));
    EXPECT_EQ(Top(), "CharacterGalleryScreen");
    // Both the large picture and its preview have to lose the blur, without opening the gallery
    // anew.
    EXPECT_FALSE(OnTop("Main").FindBelow<BlurImage>()->IsBlurred() || OnTop(id).FindBelow<BlurImage>()->IsBlurred());
    Restart();
    EXPECT_FALSE(IsBlurred(id));
    EXPECT_EQ(Game::Player()->Gems(), 1000 - price);
}

TEST_F(ProfileTest, AHotPhotoTakesHotTicketsAndAGoldenTicketNothing) {
    CurrenciesManager& wallet = *Game::CurrenciesManager();
    wallet.AddCurrency(CurrencyType::PhotoTickets, 500, "test");
    wallet.AddCurrency(CurrencyType::HotPhotoTickets, 500, "test");
    int revealed = 0;
    Game::ChatsManager()->OnHotPhotoRevealed.Add(&Window, [&] { ++revealed; });
    // Both ids are found before the gallery opens, one for each kind of ticket.
    const std::string hot = PaidPhoto(true), plain = PaidPhoto(false);
    OpenGallery(hot);
    ASSERT_TRUE(Play("tap #ForTickets\npass 0.2"));
    EXPECT_FALSE(IsBlurred(hot));
    EXPECT_EQ(revealed, 1);
    EXPECT_LT(wallet.GetAmount(CurrencyType::HotPhotoTickets), 500);

    // The gallery stays open and moves to the plain photo. The golden ticket arrives after that,
    // so the free button has to appear on a photo that is already shown.
    Game::ScreenManager()->FindScreen<CharacterGalleryScreen>()->SelectPreview(plain);
    Window.Pass(1);
    Game::ChatsManager()->SetGoldenTicketPurchased("maren", 1, true);
    ASSERT_TRUE(Play("tap #ForFree"));
    EXPECT_FALSE(IsBlurred(plain));
    EXPECT_EQ(Ear->Count("open_photo_golden_ticket"), 1);
    // Still the full 500: the hot photo took hot tickets, and the golden ticket made the plain one
    // free.
    EXPECT_EQ(wallet.GetAmount(CurrencyType::PhotoTickets), 500);
}

TEST_F(ProfileTest, TheGalleryClosesWhenItIsDraggedFarEnough) {
    // An unknown id opens the first page, which comes before the photos. The counter therefore
    // shows one page more than there are photo ids.
    OpenGallery("unknown");
    ASSERT_TRUE(Play(fmt::format("see \"1/{}\"\ndrag #Viewer down 249\npass 0.6", Maren->photoIds.size() + 1)));
    EXPECT_EQ(ClosedOn, "still open");
    // The limit lies between 249 and 251. The shorter drag springs back and the background is
    // fully opaque again; the longer one closes the gallery, upwards as well as down. The first
    // page is no photo, so the reported id is empty.
    EXPECT_TRUE(OnTop("Night").Get<CanvasGroup>()->GetAlpha() == 1 && Play("drag #Viewer up 251"));
    EXPECT_EQ(ClosedOn, "");

    OpenGallery("unknown");
    EXPECT_FALSE(OnTop("ZoomHint").IsActive());
    // A drag to the left turns to the second page, which is the first photo, and closing reports
    // its id.
    ASSERT_TRUE(Play("drag #Viewer left 500\npass 0.8\ntap #Close"));
    EXPECT_EQ(ClosedOn, Maren->photoIds.front());
}

TEST_F(ProfileTest, APhotoThatDoesNotLoadIsNotForSale) {
    const std::string id = PaidPhoto(false);
    Switch("down?at=cdn");
    Switch("down?at=cdnalt");
    OpenGallery(id);
    // Long enough for the load to give up with both content servers down. The photo must not be
    // sold while it can't be shown.
    Window.Pass(30);
    EXPECT_FALSE(OnTop("ForGems").Get<Button>()->IsInteractable());
    Switch("up");
    EXPECT_TRUE(Play("tap #Retry\npass 2\nsee \"Photo for you\""));
    // After the retry has loaded the photo, it can be bought without opening the gallery again.
    EXPECT_TRUE(OnTop("ForGems").Get<Button>()->IsInteractable());
}

TEST_F(ProfileTest, ATabThatFailedLoadsAgainAndClearsOnlyItsOwnBadge) {
    Switch("down?at=cdn");
    Switch("down?at=cdnalt");
    OpenProfile();
    Window.Pass(30);
    EXPECT_EQ(StateOf("Photos"), LoadingState::Error);
    EXPECT_FALSE(OnTop("ToTickets").IsActive());
    Switch("up");
    ASSERT_TRUE(Play("tap \"Try again\"\npass 2"));
    EXPECT_TRUE(OnTop("ToTickets").IsActive());
    // One square more than there are photos, like the pages of the gallery.
    EXPECT_EQ(OnTop("Squares").ChildCount(), Maren->photoIds.size() + 1);
    EXPECT_TRUE(Play("see \"Maren Holm\""));

    // The voices become news only once their data is processed. The photos tab is open at that
    // time, so its own badge is already cleared.
    Maren->ProcessAudioMessagesData().Forget();
    Window.Pass(1);
    EXPECT_TRUE(!HasNews("PhotosTab") && HasNews("VoicesTab"));
    ASSERT_TRUE(Play("tap #VoicesTab\npass 0.5"));
    EXPECT_FALSE(HasNews("VoicesTab") || OnTop("Photos").IsActive());
}

TEST_F(ProfileTest, ThePreviewPopupShowsAPictureThatLoadsLate) {
    CharacterInfo& odile = Person("odile");
    auto& preview = *Game::ScreenManager()->CreateScreen<CharacterPreviewPopup>();
    // The test means nothing if the picture is there already, so it stops here in that case.
    ASSERT_FALSE(odile.TryGetAvatar());
    preview.Setup(odile);
    odile.Load(preview).Forget();
    Window.Pass(1);
    // Searches every image of the popup, since it doesn't matter which one shows the picture. The
    // sprite must not be null, or an empty image would match an avatar that never loaded.
    EXPECT_TRUE(std::ranges::any_of(preview.GetObject().FindAllBelow<Image>(), [&](const Image* image) {
        return image->IsWorking() && image->GetSprite() && image->GetSprite() == odile.TryGetAvatar();
    }));
    odile.Unload(preview);

    preview.Setup(Person("priya"));
    EXPECT_EQ(OnTop("Sign").Get<Caption>()->Text(), "Scorpio,") << "the LGBT label follows";
}

TEST_F(ProfileTest, TheChatReplacesTheGalleryAndTheProfile) {
    OpenProfile();
    // Two taps on the button must still lead to a single chat.
    ASSERT_TRUE(Play("tap #avatar\nwait CharacterGalleryScreen\npass 0.5\ndoubletap #Write\nwait ChatScreen"));
    Window.Pass(1);
    // The chat and one screen below it. With the gallery or the profile left open, there would be
    // more.
    EXPECT_EQ(Game::ScreenManager()->Screens().size(), 2u);
    EXPECT_FALSE(Game::ChatsManager()->IsChatLoading());
}

TEST_F(ProfileTest, AQuestionIsConfirmedOnce) {
    OpenProfile();
    ASSERT_TRUE(Play("tap #StartOver\nwait ResetStoryConfirmPopup\npass 0.5\ndoubletap #Confirm\npass 0.5"));
    EXPECT_EQ(Ear->Count("chat_history_reset"), 1);
    // Right after the reset there is nothing to start over, so the button is disabled.
    EXPECT_FALSE(OnTop("StartOver").Get<Button>()->IsInteractable());

    Game::ScreenManager()->CreateScreen<UnmatchConfirmPopup>()->Init(Person("otto"));
    // The name arrives after the popup was set up, so the title has to follow a late localization.
    Person("otto").LoadLocalization().Forget();
    Window.Pass(1);
    EXPECT_THAT(OnTop("Title").Get<Label>()->Text(), testing::StartsWith("Otto"));
}

TEST_F(ProfileTest, SharingAsksForOneLinkAndCountsOnlyWhatWasSent) {
    struct Tracker : KVODAppsFlyer {
        int Links = 0;
        void SetDelegate(Delegate<IKVODAppsFlyerDelegate>) override {}
        void TrackEvent(std::string_view, const Parameters&) override {}
        std::string CustomerUserID() const override { return "me"; }
        Task<std::string> GenerateUserInviteLink(const KVODAppsFlyerLinkOptions&) override {
            // The first request fails and later ones succeed, so a failure must not be remembered
            // as the link.
            if (++Links == 1) throw Error("no link today");
            co_return "https://link";
        }
    };
    struct Sheet : Sharing {
        std::vector<std::string> Texts;
        Task<Result> ShowShareSheet(Content content) override {
            Texts.push_back(content.Text);
            // The text is added before the comparison, so it is the first sheet that gets
            // cancelled.
            co_return Result{.IsCancelled = Texts.size() == 1};
        }
    };
    const auto tracker = std::make_shared<Tracker>();
    const auto sheet = std::make_shared<Sheet>();
    Services::Use<KVODAppsFlyer>(tracker);
    Services::Use<Sharing>(sheet);
    // The link is static and could be left over from an earlier test, in which case no link would
    // be requested.
    ContentSharingController::UserInviteLink.clear();
    // "failed" gets no link, so no sheet opens. The empty body requests a second link and shares
    // it alone, but that sheet is cancelled. "Look" reuses the link and is sent. That makes two
    // requests, two sheets and one counted share.
    for (const char* body : {"failed", "", "Look"})
        ContentSharingController::ShareContent({.body = body}, {}).Get();
    EXPECT_EQ(tracker->Links, 2);
    EXPECT_THAT(sheet->Texts, testing::ElementsAre("https://link", "Look\nhttps://link"));
    EXPECT_EQ(Ear->Count("social_network_char_share"), 1);
}

TEST_F(ProfileTest, AScreenThatOpensWithoutACharacterClosesAtOnce) {
    for (const char* name : {"ProfileScreen", "CharacterGalleryScreen", "PremiumCharacterAccessScreen",
                             "EpicCharacterOfferScreen", "CharacterPreviewPopup", "ResetStoryConfirmPopup"}) {
        // Created by name and never given a character. The screen has to notice this within 0.1
        // seconds and leave the hub on top.
        Game::ScreenManager()->CreateScreen(*ClassInfo::Find(name));
        Window.Pass(0.1);
        EXPECT_EQ(Top(), "ActivitiesScreen") << name;
    }
}
