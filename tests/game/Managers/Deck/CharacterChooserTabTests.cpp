/*
 * Plays the deck tab inside a whole game, from a swipe to the screens, gems and saved data that
 * follow from it. SetUp deals the first cards and opens the hub; the helpers then choose on the
 * top card or press a named object, and let the window's time run. The lengths of time matter: 0.1
 * seconds catches the tab in the middle of a flight, while 0.6 or more shows the result. Tests
 * that need a VIP pass, a video or a sale hand their own provider to the game.
 */
#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"
#include "game/Ads/AdManager.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Chat/ChatScreen.h"
#include "game/Managers/Deck/SwipesCurrencyManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Screens/CharacterSelectionScreen/CharacterSelectionScreen.h"
#include "game/Screens/Gifts/WelcomeBonusScreen.h"
#include "game/Screens/MainScreen.h"
#include "game/Screens/MatchScreens/MultipleMatchScreen.h"
#include "game/Screens/MatchScreens/PremiumMatchScreen.h"
#include "game/Tabs/CharacterChooserTab/CharacterChooserTab.h"
#include "game/Tabs/CharacterChooserTab/Onboarding/CharacterChooserTabOnboarding.h"
#include "game/Tabs/CharacterChooserTab/SwipeBackScreen.h"
#include "game/Utils/Dice.h"
#include "tests/game/Managers/LiveOpsEvents/TestEvents.h"
#include "tests/game/WholeGameTest.h"

namespace {

// Has no effect until a test registers it with the BenefitsManager. That moment plays the part of
// the purchase, also while a screen is open.
struct TestVip : IBenefitsProvider {
    bool IsProvidingBenefits(SubscriptionBenefits benefits) override {
        return benefits == SubscriptionBenefits::VipPass;
    }
};

struct TestVideos : AdManager {
    bool IsPlacementReadyAndAvailable(std::string_view) const override { return true; }
    // Showing a video just keeps the callback, so the test decides when it ends and with which
    // result by calling End. The next video replaces the callback.
    void ShowRewardedVideo(std::string_view, Callback callback, bool) override { End = std::move(callback); }
    Callback End;
};

struct TestSale : TestEvents {
    bool IsEventActualNow(const std::string& name) const override {
        return name == GameEventIds::UnlimitedSwipesLiveOpsSale;
    }
};

/// A player at the hub, with the first five cards and 400 gems.
class DeckTabTest : public WholeGameTest {
protected:
    // The 400 gems are the base of the later sums: a blind date leaves 250 of them, so it costs
    // 150, and unlocking a premium character leaves 50, so that costs 350.
    void SetUp() override {
        ASSERT_TRUE(Start());
        Player& player = *Game::Player();
        player.FinishTutorial();
        player.SetPreferredGender(Gender::Female);
        player.SetWelcomeBonusCollected(true);
        player.AddGems(400, "");
        Deck().FirstTimeLoad();
        Hub = Game::ScreenManager()->CreateScreenAndDestroyOthers<MainScreen>();
        Window.Pass(1);
    }

    static SwipesManager& Deck() { return *Game::SwipesManager(); }
    static CharacterInfo& Who(const char* id) { return *Game::GameBalance()->Characters()->GetCharInfoById(id); }
    static std::string Top() { return std::string(Game::ScreenManager()->GetTopScreen()->GetClass().Name); }
    // Asks the tab anew at each call, because another card is current after a swipe. It is null
    // when the deck is empty, so callers that go on to use the card need one to be there.
    Ref<CardSwiper> Card() const { return Hub->FindBelow<CharacterChooserTab>()->CurrentCard(); }
    // Chooses without a touch, so the rules for drags and taps are not part of it. The default
    // time is long enough for the card to fly off; a shorter one leaves it in flight.
    void Swipe(CardChoose choice, double thenSeconds = 0.6) {
        Card()->Choose(choice);
        Window.Pass(thenSeconds);
    }
    void EmptyDeck() {
        // The number is read once, before the first swipe. Cards that come in meanwhile don't
        // prolong the loop.
        for (int cards = Deck().GetCharactersInQueueCount(); cards > 0; --cards)
            Swipe(CardChoose::Decline);
    }
    // Searches the top screen alone, so the same name can mean another object once a screen has
    // opened. The object must exist, even if it is inactive, as the result is dereferenced.
    static Object& Named(const char* name) {
        return *Game::ScreenManager()->GetTopScreen()->GetObject().FindByName(name);
    }
    void Press(const char* name) {
        // A failed ASSERT leaves just this helper; the test that called it goes on with its next
        // line.
        ASSERT_TRUE(Named(name).IsActiveInScene()) << name;
        Named(name).Get<Button>()->Click();
        Window.Pass(1);
    }

    // Each roll gives the middle, for example 2 of 5 and 0 of 1, so the same cards come in the
    // same order in each run and the tests can name them.
    Dice::Loaded Luck{[](int count) { return count / 2; }};
    TestVip Vip;
    Ref<MainScreen> Hub;
};

}  // namespace

TEST_F(DeckTabTest, AMatchBlocksTheOtherCardsUntilItsScreenHasOpened) {
    EXPECT_EQ(Card()->GetObject().FindByName("Name")->Get<Label>()->Text(), "Maren Holm");
    EXPECT_TRUE(Named("SwipeHint").IsActive());
    // Stops halfway through the flight: the match screen isn't open yet, and the card that is now
    // current must refuse to be dragged.
    Swipe(CardChoose::Approve, 0.3);
    EXPECT_FALSE(Card()->IsDraggable());
    EXPECT_TRUE(Game::Player()->CardSwipeOnboardingCompleted());
    Window.Pass(0.3);
    ASSERT_EQ(Top(), "MatchScreen");
    Game::ScreenManager()->GetTopScreen()->CloseScreen();
    EXPECT_TRUE(Card()->IsDraggable());

    // The tab is left 0.1 seconds after the choice, before the match screen could open. The match
    // must still be shown.
    Swipe(CardChoose::Approve, 0.1);
    Hub->ToProfile();
    Window.Pass(0.1);
    EXPECT_EQ(Top(), "MatchScreen") << "also when the tab was left meanwhile";
}

TEST_F(DeckTabTest, AnOldVersionsPreferenceStaysUntilTheSaveKnowsIt) {
    const char* key = CharacterChooserTabOnboarding::Key;
    const auto openHub = [] { Game::ScreenManager()->CreateScreenAndDestroyOthers<MainScreen>(); };
    AppPlayerPrefs::SetInt(key, 3);
    // A folder with something in it stands where the save wants its temporary file, so writing
    // fails. The old preference must survive that, or the finished onboarding would be recorded
    // nowhere.
    std::filesystem::create_directories(Folder / "save/data.temp/in the way");  // as on a full disk
    openHub();
    EXPECT_EQ(AppPlayerPrefs::GetInt(key), 3);
    std::filesystem::remove_all(Folder / "save/data.temp");
    // Opening the hub again repeats the move. With the save written, the old key reads 0 and the
    // flag is found on the disk.
    openHub();
    EXPECT_EQ(AppPlayerPrefs::GetInt(key), 0);
    EXPECT_TRUE(Disk().GetOrNew<PlayerData>()->CardSwipeOnboardingCompleted);
}

TEST_F(DeckTabTest, AMatchIsSavedBeforeItIsShown) {
    Swipe(CardChoose::Decline);  // the very first swipe completes the onboarding, which saves
    Card()->Choose(CardChoose::Approve);
    // No time has passed since the choice, so the match screen can't have opened. Reading the disk
    // instead of the manager shows that the match would outlast a closed game.
    const Json deck = ParseJson(Disk().ItemText("CharactersStoreData"));
    EXPECT_EQ(deck.at("pendingMatches").size(), 1u);
}

TEST_F(DeckTabTest, FollowsChangesThatOtherFeaturesMakeToTheDeck) {
    // The changes below arrive while the first card is still flying. With maren declined, yuna
    // removed and imani matched from the store, wanda is the next in line and must be ready to
    // drag.
    Swipe(CardChoose::Decline, 0.1);
    Game::GameBalance()->Characters()->RemoveCharacterImmediate("yuna");
    Deck().LikeCharacter(Who("imani"), "store");
    Deck().CompleteMatch(Who("imani"));
    Window.Pass(1);
    EXPECT_EQ(Card()->Card().Id, "wanda");
    EXPECT_TRUE(Card()->IsDraggable());
}

TEST_F(DeckTabTest, TheExplanationOfACardClosesWhenAnotherCardIsOnTop) {
    Swipe(CardChoose::Decline);
    Deck().AddCharacterToTopQueue(Who("odile"), false);
    Window.Pass(1);
    EXPECT_TRUE(Named("Explanation").IsActive());
    // This card has no explanation of its own, so the one opened for odile has to close and not
    // stay above the wrong card.
    Deck().AddCharacterToTopQueue(Who("priya"), false);
    Window.Pass(1);
    EXPECT_FALSE(Named("Explanation").IsActive());
}

TEST_F(DeckTabTest, ABlindDateThatCannotBePaidStays) {
    EmptyDeck();
    Deck().AddCharacterToQueue(&Who("maren"), true);
    // Leaves 100 gems, less than the 150 a blind date costs. The approval must then neither use up
    // the card nor leave a pending match.
    Game::Player()->AddGems(-300, "");
    Window.Pass(1);
    Swipe(CardChoose::Approve);
    EXPECT_EQ(Deck().GetCurrentCharacter(), "maren");
    EXPECT_EQ(Deck().GetPendingMatchesNumber(), 0);
}

TEST_F(DeckTabTest, ARewardedVideoOrASwipeBringsACard) {
    auto& films = Game::Instance()->Build<TestVideos>();
    Game::Instance()->HandOut<AdManager>(films);
    // With a swipe in stock the empty deck offers to use it and hides the purchase of a single
    // card. Once it is spent, the video takes its place.
    Game::SwipesCurrencyManager()->AddSwipes(1, "");
    EmptyDeck();
    EXPECT_FALSE(Named("BuyOne").IsActive());
    Press("UseSwipe");
    EXPECT_EQ(Game::SwipesCurrencyManager()->SwipesCount(), 0);
    EXPECT_EQ(Deck().GetCharactersInQueueCount(), 1);

    EmptyDeck();
    EXPECT_FALSE(Named("UseSwipe").IsActive());
    Press("WatchAd");
    // A cancelled video brings no card and leaves the button usable for the next try.
    films.End(AdvertisementResult::Canceled);
    EXPECT_FALSE(Deck().IsAnyCharsInQueue());
    Press("WatchAd");
    // The video ends after the tab has been left, so the reward must not depend on the tab still
    // being there.
    Hub->ToProfile();
    Window.Pass(0.1);
    films.End(AdvertisementResult::Success);
    EXPECT_EQ(Deck().GetCharactersInQueueCount(), 1) << "although the tab has gone";
}

TEST_F(DeckTabTest, UnlimitedSwipesNeverRunOut) {
    UnlimitedSwipesManager& unlimited = *Game::UnlimitedSwipesManager();
    // Matches people just until a quarter of the characters is reached, the share from which the
    // discount applies during the sale. The names after that point are skipped.
    for (const char* id : {"kwame", "jonas", "elio", "arjun", "micah", "ugo", "wim", "yuna", "imani", "priya"})
        if (unlimited.GetMatchedCharactersPercentage() < 25) Deck().CompleteMatch(Who(id));
    EXPECT_EQ(unlimited.GetStoreItemName(), "UnlimitedSwipes");
    Game::Instance()->HandOut<EventManager>(Game::Instance()->Build<TestSale>());
    EXPECT_EQ(unlimited.GetStoreItemSku(), UnlimitedSwipesManager::UnlimitedSwipesDiscount1Sku) << "a quarter is met";

    // With the deck emptied first, the cards counted below come from the unlimited swipes. The
    // pack includes these, so they can no longer be bought on their own.
    EmptyDeck();
    unlimited.RestoreProduct(UnlimitedSwipesManager::UltraLavishPackSku);
    EXPECT_FALSE(unlimited.IsProductAvailableForPurchase(UnlimitedSwipesManager::UnlimitedSwipesSku));
    Window.Pass(0.5);
    for (int cards = 0; cards < 45; ++cards) {
        // Each decline must be made up for at once: the queue is back at 3 and the next card is
        // ready after 0.1 seconds, while the last one is still in flight.
        ASSERT_EQ(Deck().GetCharactersInQueueCount(), 3);
        ASSERT_TRUE(Card()->IsDraggable()) << cards;
        Swipe(CardChoose::Decline, 0.1);
    }
}

TEST_F(DeckTabTest, UnlimitedSwipesAreSoldOnlyWhileACharacterCanBeMatched) {
    const UnlimitedSwipesManager& unlimited = *Game::UnlimitedSwipesManager();
    const auto matchAll = [](auto isMeant) {
        for (CharacterInfo* who : Game::GameBalance()->Characters()->AllCharInfos())
            if (isMeant(*who) && Deck().IsCharCanBeMatched(*who)) Deck().CompleteMatch(*who);
    };
    matchAll([](const CharacterInfo& who) { return who.IsCommon(); });
    EXPECT_TRUE(unlimited.AreUnlimitedSwipesAvailableForPurchase()) << "epic and premium characters are left";
    // Takes the women of the other types too. Men who could still be matched don't count for this
    // player, so there is nothing left to sell.
    matchAll([](const CharacterInfo& who) { return who.SexTag == "female"; });
    EXPECT_FALSE(unlimited.AreUnlimitedSwipesAvailableForPurchase()) << "the player prefers women";

    // The pack already brings unlimited swipes. Restoring them a second time can't add anything,
    // so the player gets gems for them.
    Game::UnlimitedSwipesManager()->RestoreProduct(UnlimitedSwipesManager::UltraLavishPackSku);
    const int gems = Game::Player()->Gems();
    Game::UnlimitedSwipesManager()->RestoreProduct(UnlimitedSwipesManager::UnlimitedSwipesSku);
    EXPECT_GT(Game::Player()->Gems(), gems) << "they were bought on two phones";

    // This time without the check used above, so that the characters the player doesn't prefer are
    // matched as well and the deck has nobody left to bring.
    for (CharacterInfo* who : Game::GameBalance()->Characters()->AllCharInfos())
        Deck().CompleteMatch(*who);
    EmptyDeck();
    ASSERT_FALSE(Card());
    EXPECT_FALSE(Named("MoreCards").IsActive()) << "it would sell what the player has";
}

TEST_F(DeckTabTest, VipBoughtOnTheSwipeBackScreenReturnsTheCard) {
    Swipe(CardChoose::Decline);
    SwipeBackScreen::Open();
    Window.Pass(0.5);
    Press("Vip");
    // The provider appears while the screen is open. The screen must notice it, return the card
    // without taking gems and close by itself.
    Game::BenefitsManager()->RegisterBenefitsProvider(Vip);
    Window.Pass(0.5);
    EXPECT_EQ(Deck().GetCurrentCharacter(), "maren");
    EXPECT_FALSE(Deck().SwipeBackInfo());
    EXPECT_FALSE(Game::ScreenManager()->HasScreen<SwipeBackScreen>());
    EXPECT_EQ(Game::Player()->Gems(), 400);
}

TEST_F(DeckTabTest, OnlyCommonCharactersCostGemsToTakeBack) {
    EXPECT_FALSE(SwipeBackScreen::IsFree(&Who("gwen")));
    EXPECT_FALSE(SwipeBackScreen::IsFree(&Who("oksana"))) << "also without a story";
    EXPECT_TRUE(SwipeBackScreen::IsFree(&Who("zola")));
    // The same character becomes free once she is queued as a blind date, so the answer depends on
    // the deck and not on the character alone.
    Deck().AddCharacterToQueue(&Who("gwen"), true);
    EXPECT_TRUE(SwipeBackScreen::IsFree(&Who("gwen"))) << "a blind date";
}

TEST_F(DeckTabTest, GemsOrVipUnlockAPremiumCharacter) {
    // The first way: the card is approved and the character is paid for with gems. The part below
    // opens the screen from the store instead and lets the VIP pass unlock it.
    Deck().AddCharacterToTopQueue(Who("zola"), false);
    Window.Pass(1);
    Swipe(CardChoose::Approve, 1);
    Press("Unlock");
    EXPECT_EQ(Game::Player()->Gems(), 50);
    EXPECT_FALSE(Named("Unlock").IsActiveInScene());
    Press("SayHello");
    EXPECT_EQ(Top(), "ChatScreen");
    // Back at the deck, the premium card is used up and the card it was put on top of is current
    // again.
    Game::ScreenManager()->CloseScreensExceptMain()->ToSwipe();
    Window.Pass(0.5);
    EXPECT_EQ(Card()->Card().Id, "maren");

    PremiumMatchScreen::Open(Who("haru"), PremiumCharacterMatchSource::STORE);
    Window.Pass(1);
    Game::BenefitsManager()->RegisterBenefitsProvider(Vip);
    Window.Pass(0.5);
    EXPECT_TRUE(Deck().IsMatchCompleted(Who("haru")));
    EXPECT_TRUE(Named("SayHello").IsActiveInScene());
}

TEST_F(DeckTabTest, APackOpensTheChatOfTheShownCharacter) {
    Deck().CompleteMatch(Who("odile"));
    Deck().CompleteMatch(Who("ximena"));
    Game::ScreenManager()->CreateScreen<MultipleMatchScreen>()->Init({&Who("odile"), &Who("ximena")});
    Window.Pass(2);
    // Moves from odile to ximena. The chat must open for the character on view and not for the
    // first of the pack.
    Press("Next");
    Press("SayHello");
    ASSERT_EQ(Top(), "ChatScreen");
    EXPECT_EQ(Game::ScreenManager()->FindScreen<ChatScreen>()->CharacterInfo().Id, "ximena");
}

TEST_F(DeckTabTest, AChatThatCannotBeLoadedLeavesTheMatchInTheList) {
    // Without the content the chat can't open. The match itself must not be lost with it: the
    // player ends in the hub's list of chats.
    std::filesystem::remove(Folder / "content");
    Swipe(CardChoose::Approve, 2);
    Press("SayHello");
    Window.Pass(15);
    Answer.Complete();
    Window.Pass(1);
    EXPECT_TRUE(Deck().IsMatchCompleted(Who("maren")));
    EXPECT_EQ(Top(), "MainScreen");
    EXPECT_EQ(Hub->CurrentState(), MainScreen::State::Chats);
}

TEST_F(DeckTabTest, ACardThatIsCoveredDuringADragReturnsToItsPlace) {
    const Vec2 middle = Card()->Place().WorldBox().Centre();
    Pointers::Main().Down(0, middle, true);
    // Far enough to approve the card if it were let go here, so the test would see a new card if
    // the covered drag still counted.
    Pointers::Main().Move(0, middle + Vec2{250, 0});
    ASSERT_TRUE(Card()->IsDragging());
    // The footer takes no touches during a drag. It has to get them back even though the finger is
    // lifted while another screen lies on top.
    EXPECT_FALSE(Named("Footer").Get<CanvasGroup>()->CatchesTouches());
    BaseScreen& cover = Game::ScreenManager()->CreateScreen("ActivitiesScreen");
    Window.Pass(1);
    Pointers::Main().Up(0, middle + Vec2{250, 0});
    cover.CloseScreen();
    Window.Pass(1);
    EXPECT_FALSE(Card()->IsDragging());
    EXPECT_EQ(Card()->Place().Rotation(), 0);
    EXPECT_TRUE(Named("Footer").Get<CanvasGroup>()->CatchesTouches());
    EXPECT_EQ(Card()->Card().Id, "maren");
}

TEST_F(DeckTabTest, NewerTextsDoNotInterruptADrag) {
    // Kept across the change of texts, so that the comparison below shows whether the tab still
    // has the same card or built a new one under the finger.
    const Ref<CardSwiper> card = Card();
    const Vec2 middle = card->Place().WorldBox().Centre();
    Pointers::Main().Down(0, middle, true);
    Pointers::Main().Move(0, middle + Vec2{100, 0});
    LocalizationManager::OnLocalized();
    Window.Pass(0.5);
    EXPECT_EQ(Card(), card);
    EXPECT_TRUE(card && card->IsDragging());
    // The drag was too short for a choice, so the card goes back and stays the current one.
    Pointers::Main().Up(0, middle + Vec2{100, 0});
    Window.Pass(1);
    EXPECT_EQ(Card()->Card().Id, "maren");
}

TEST_F(DeckTabTest, NeitherACancelledTouchNorTheOtherMouseButtonPaysForABlindDate) {
    EmptyDeck();
    Deck().AddCharacterToQueue(&Who("maren"), true);
    Window.Pass(1);
    const Vec2 middle = Card()->Place().WorldBox().Centre();
    Pointers::Main().Down(0, middle, true);
    Pointers::Main().Move(0, middle + Vec2{250, 0});
    // The finger has gone far enough to approve. A cancelled touch must count as no release at
    // all, or the system could spend the player's gems.
    Pointers::Main().Cancel();
    Window.Pass(1);
    ASSERT_EQ(Game::Player()->Gems(), 400);

    Pointers::Main().Down(2, middle, false);
    Pointers::Main().Up(2, middle + Vec2{250, 0});
    Window.Pass(1);
    EXPECT_EQ(Game::Player()->Gems(), 400);
}

TEST_F(DeckTabTest, AQuickSwipeDoesNotPayForABlindDate) {
    EmptyDeck();
    Deck().AddCharacterToQueue(&Who("maren"), true);
    // Long enough for the card to be there, too short for the player to have read its price.
    Window.Pass(0.4);
    const auto swipe = [this] {
        // Down and up come without a frame between them, so the whole way of 400 is made in one
        // step.
        const Vec2 middle = Card()->Place().WorldBox().Centre();
        Pointers::Main().Down(0, middle, true);
        Pointers::Main().Up(0, middle + Vec2{400, 0});
        Window.Pass(1);
    };
    swipe();
    EXPECT_EQ(Game::Player()->Gems(), 400) << "its price couldn't be read yet";
    // Reports the card as loaded again, which starts the wait for the price anew. The second swipe
    // is therefore too early as well; its own second of waiting lets the third one pay, 400 - 150
    // = 250.
    Card()->OnStateChange(LoadingState::Ready);
    swipe();
    EXPECT_EQ(Game::Player()->Gems(), 400) << "the price appears once the card has loaded";
    EXPECT_EQ(Deck().GetCurrentCharacter(), "maren");
    swipe();
    EXPECT_EQ(Game::Player()->Gems(), 250);
}

TEST_F(DeckTabTest, ASecondTapOnTheEmptyDeckDoesNotSwipeTheNewCard) {
    EmptyDeck();
    Window.Pass(1);
    Named("BuyMany").Get<Button>()->Click();
    Window.Pass(0.15);
    const Vec2 no = Named("Dislike").Place().WorldBox().Centre();
    const int cards = Deck().GetCharactersInQueueCount();
    // The new card must already accept a choice. Otherwise the tap would be ignored for that
    // reason, and the test would pass without proving anything.
    ASSERT_TRUE(Card()->IsDraggable());
    Pointers::Main().Down(0, no, true);
    Pointers::Main().Up(0, no);
    EXPECT_EQ(Deck().GetCharactersInQueueCount(), cards);
}

TEST_F(DeckTabTest, NoHintIsShownBetweenTwoGreetings) {
    // The daily gift is one of the two. It comes by day, and not in a process that has shown the welcome bonus, as an
    // earlier test may have done.
    const Date now = Game::TimeManager()->Now();
    // Goes to noon of the next day, 36 hours after the last midnight. At 20:00 that is a step of
    // 36 - 20 = 16 hours.
    Clock::Step((now.Midnight() + TimeSpan::Hours(36) - now).TotalSeconds());
    Game::EventManager()->SlowUpdate();
    // The flag belongs to the process and not to the game of this test, so it has to be cleared by
    // hand.
    WelcomeBonusScreen::WasShownInCurrentSession() = false;
    CharacterSelectionScreen::RegisterToShowInCurrentSession();
    Hub->ToProfile();
    Hub->ToSwipe();
    Game::StartScreensQueueManager()->StartShowingQueue().Forget();
    Window.Pass(1);
    int greetings = 0;
    // Closes one greeting after another until the hub is on top. The hint is looked up in the hub
    // itself, as Named would search the greeting.
    for (; Top() != "MainScreen"; ++greetings) {
        EXPECT_FALSE(Hub->GetObject().FindByName("SwipeHint")->IsActive()) << Top();
        Game::ScreenManager()->GetTopScreen()->CloseScreen();
        Window.Pass(1);
    }
    EXPECT_GE(greetings, 2);
    EXPECT_TRUE(Named("SwipeHint").IsActive());
}

TEST_F(DeckTabTest, ACardWithoutPicturesCanStillBeSwiped) {
    std::filesystem::remove(Folder / "content");
    Deck().AddCharacterToTopQueue(Who("noor"), false);
    Window.Pass(15);
    // Makes sure that the loading has really failed, since a card that is still loading would be
    // another case. The button must work without a picture.
    ASSERT_EQ(Card()->State(), LoadingState::Error);
    Press("Dislike");
    EXPECT_EQ(Card()->Card().Id, "maren");
}
