/*
 * Follows premium, epic and ultimate characters from the offer to the chat: passes paid in gems,
 * access through VIP, store purchases and their refunds, sales and the badges on the walls.
 * Purchases are handed straight to the bank controller as the store would deliver them, and the
 * managers are then asked what the player owns. Cases that must survive a kill go through
 * Restart(). The catalogue is cut down to six such characters, so the expected counts depend on
 * that list.
 */
#include "engine/Ui/Particles.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/People/PremiumCharactersManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Screens/EpicCharacter/DiscountSwitcher.h"
#include "game/Screens/EpicCharacter/EpicCharacterOfferScreen.h"
#include "game/Screens/People/PremiumCharacterAccessScreen.h"
#include "game/Tabs/CharactersTab/CharactersTab.h"
#include "game/UIElements/CounterBadge.h"
#include "tests/game/Characters/PeopleTest.h"
#include "tests/game/Managers/LiveOpsEvents/TestEvents.h"

using enum PremiumCharacterMatchSource;

namespace {

class SpecialPeopleTest : public PeopleTest {
protected:
    // Stands in for the event manager and runs the epic sale until End, measured by the game's
    // clock.
    struct Sale : TestEvents {
        Date End;
        bool IsEventActualNow(const std::string& name) const override {
            return name == GameEventIds::EpicCharactersLiveOpsSale && Game::TimeManager()->Now() < End;
        }
        /// The next one is four weeks later.
        Date GetEndDate(const std::string&) const override {
            // At exactly End the sale is over but its own end is still returned. Any later, the
            // date jumps to the next sale, so a countdown can't rely on this date alone to notice
            // the end.
            return Game::TimeManager()->Now() <= End ? End : End + TimeSpan::Days(28);
        }
    };

    static PremiumCharactersManager& Premium() { return *Game::PremiumCharactersManager(); }
    static EpicCharactersManager& Epic() { return *Game::EpicCharactersManager(); }
    static std::string Price(const std::string& product) {
        return Game::BankController()->GetPriceText("com.brakvold.halvoria." + product).value();
    }
    // The payload is passed on as raw text, so a test can also send broken JSON.
    static PurchaseData Purchase(const std::string& product, const std::string& payload) {
        return {.ProductID = "com.brakvold.halvoria." + product, .Purchase = {.DeveloperPayload = payload}};
    }
    static void OpenAccess(std::string_view id) {
        Game::ScreenManager()->CreateScreen<PremiumCharacterAccessScreen>()->Init(Person(id), CHAT_SCREEN);
    }
};

class SpecialWomenTest : public SpecialPeopleTest {
protected:
    SpecialWomenTest() { Wanted = Gender::Female; }
};

}  // namespace

TEST_F(SpecialPeopleTest, APassIsPaidOnceAndKeptAcrossAKill) {
    EXPECT_EQ(Premium().GetPremiumCharacterUnlockPrice(Person("haru"), CHAT_SCREEN), 250);
    EXPECT_EQ(Premium().GetPremiumCharacterUnlockPrice(Person("haru"), DECK), 350);
    // From the deck the pass costs 350, so 349 is one gem short and she stays locked.
    SetGems(349);
    Premium().PurchaseOneTimePass(Person("haru"), DECK);
    EXPECT_TRUE(Premium().IsPremiumCharacterLocked(Person("haru")));

    // 800 gems would pay for two passes. The 450 left after the restart show that the second call
    // took nothing.
    SetGems(800);
    Premium().PurchaseOneTimePass(Person("haru"), DECK);
    Premium().PurchaseOneTimePass(Person("haru"), DECK);
    Restart();
    EXPECT_EQ(Game::Player()->Gems(), 450);
    EXPECT_FALSE(Premium().IsPremiumCharacterLocked(Person("haru")));
    // A bought character leaves the list, so of the two premium ones only zola remains.
    EXPECT_THAT(Premium().GetCharacters(), testing::ElementsAre(&Person("zola")));
}

TEST_F(SpecialPeopleTest, VipGivesAccessToPremiumCharactersOnlyWhileItLasts) {
    OpenAccess("zola");
    SetGems(1000);
    Window.Pass(0.1);
    // Buying haru must not close the screen that offers zola. It goes away when something gives
    // access to zola herself, here VIP.
    Premium().PurchaseOneTimePass(Person("haru"), CHAT_SCREEN);
    EXPECT_EQ(Top(), "PremiumCharacterAccessScreen");
    SetVip(true);
    EXPECT_NE(Top(), "PremiumCharacterAccessScreen");
    EXPECT_TRUE(Premium().CheckHasUnblocked(Person("zola"), DECK));
    SetVip(false);
    // Saved on purpose: had the visit under VIP been stored as a purchase, zola would be unlocked
    // after the restart.
    Game::Storage()->Save();
    Restart();
    EXPECT_TRUE(Premium().IsPremiumCharacterLocked(Person("zola")));

    OpenAccess("zola");
    EXPECT_TRUE(Play("pass 1\ntap #Unlock\nwait ActivitiesScreen"));
    EXPECT_TRUE(Premium().IsPurchased("zola"));
}

TEST_F(SpecialPeopleTest, AnOldSaveKeepsThePremiumPeopleOfItsChats) {
    Match("zola");
    Match("maren");
    // An empty storage in a folder of its own, so the new manager finds no record of purchases,
    // while the chats come from the running game.
    const auto old = MakeOwn<Storage>(Folder / "old");
    PremiumCharactersManager migrated(*old, *Game::Player(), *Game::ChatsManager(), *Game::SwipesManager(),
                                      *Game::ScreenManager());
    migrated.InitOnStart();
    EXPECT_TRUE(migrated.IsPurchased("zola"));
    // Maren has a chat but isn't premium, and haru is premium but has no chat.
    EXPECT_FALSE(migrated.IsPurchased("maren") || migrated.IsPurchased("haru"));
}

TEST_F(SpecialPeopleTest, OnlyACompletedPurchaseWithACharacterCounts) {
    BankController& bank = *Game::BankController();
    bank.OnPurchaseSuccessReceived(Purchase("huge_diamond_pack", R"({"CharacterId": "odile"})"));
    // Read after the diamond pack, so that its own gems don't disturb the sums below. The pack
    // names odile too, but must not unlock her.
    const int gems = Game::Player()->Gems();
    // The first payload can't be parsed and the second names nobody. No character can be given for
    // either, so both pay 1150 gems.
    bank.OnPurchaseSuccessReceived(Purchase("exclusive_character", "{"));
    bank.OnPurchaseSuccessReceived(Purchase("exclusive_character", "{}"));
    EXPECT_EQ(Game::Player()->Gems(), gems + 2 * 1150) << "each is refunded in gems";
    bank.OnPendingPurchaseReceived(Purchase("exclusive_character", R"({"CharacterId": "odile"})"));
    EXPECT_FALSE(Epic().ContainsInPurchasedCharacters("odile") || Epic().ContainsInPurchasedCharacters(""));

    bank.OnPurchaseSuccessReceived(Purchase("exclusive_character", R"({"CharacterId": "gone"})"));
    // An id that the catalogue doesn't know is still recorded as bought, in addition to the
    // refund.
    EXPECT_TRUE(Epic().ContainsInPurchasedCharacters("gone"));
    EXPECT_EQ(Game::Player()->Gems(), gems + 3 * 1150) << "there is no such character any more";
    for (const char* id : {"ximena", "anton"}) {
        // Checked before each purchase: the ultimate sale makes sense as long as one of the two is
        // not yet owned. Epic characters are counted separately and remain for sale.
        EXPECT_TRUE(Epic().IsAnyUltimateCharacterEligibleForLiveOpsSale());
        bank.OnPurchaseSuccessReceived(Purchase("ultimate_character", fmt::format(R"({{"CharacterId": "{}"}})", id)));
        EXPECT_TRUE(Game::SwipesManager()->IsMatchCompleted(Person(id)));
    }
    EXPECT_FALSE(Epic().IsAnyUltimateCharacterEligibleForLiveOpsSale());
    EXPECT_TRUE(Epic().IsAnyEpicCharacterEligibleForLiveOpsSale());
}

TEST_F(SpecialPeopleTest, ABoughtCharacterStaysBesideAnotherOneWithTheSameStory) {
    ChatsManager& chats = *Game::ChatsManager();
    Match("maren");
    Game::BankController()->OnPurchaseSuccessReceived(Purchase("exclusive_character", R"({"CharacterId": "odile"})"));
    // Two characters of one story normally compete for a place, so the migration runs with each of
    // them as the last one opened. A bought one must neither vanish nor push the other out.
    Person("odile").GroupId = Person("maren").GroupId;
    for (const char* lastOpened : {"maren", "odile"}) {
        chats.SetLastOpenedDate(lastOpened, Game::TimeManager()->UtcNow());
        chats.MigrateHiddenCharacters();
        EXPECT_TRUE(chats.FindChat("maren") && chats.FindChat("odile")) << lastOpened;
        // Keeps the two dates apart, so that odile is clearly the later one in the second round.
        Window.Pass(1);
    }
}

TEST_F(SpecialPeopleTest, PacksThatArriveBeforeTheOnboardingGiveAllCharacters) {
    Reinstall();
    Switch("forget");
    Services::Gdpr().OnAgreementAccepted(false);
    // Both packs are bought before the game starts. The first names its characters; the second
    // leaves the choice to the game, which has to wait for the preferred gender.
    BuyElsewhere("characters_pack_2", R"({"CharacterIds": ["odile", "ximena"]})");
    BuyElsewhere("characters_pack_3");
    ASSERT_TRUE(Start());
    EXPECT_TRUE(Game::ChatsManager()->FindChat("odile") && Game::ChatsManager()->FindChat("ximena"));
    Window.Pass(1.1);
    EXPECT_FALSE(Game::ChatsManager()->FindChat("rafael")) << "the player has no preferred gender yet";

    const int gems = Game::Player()->Gems();
    Game::Player()->SetPreferredGender(Gender::Everyone);
    Window.Pass(1.1);
    // The first pack took odile and ximena, so of the four epic and ultimate characters two are
    // left for a pack of three.
    EXPECT_TRUE(Game::ChatsManager()->FindChat("rafael") && Game::ChatsManager()->FindChat("anton"));
    EXPECT_EQ(Game::Player()->Gems(), gems + 921) << "a third of $22.99 for the missing character";
}

TEST_F(SpecialPeopleTest, ACharacterWhoWasPaidTwiceIsRefundedInGems) {
    const int gems = Game::Player()->Gems();
    // The same purchase arrives twice, as if made on two devices. The first gives the character,
    // the second 1150 gems.
    for (int phone = 0; phone < 2; ++phone)
        Game::BankController()->OnPurchaseSuccessReceived(
            Purchase("exclusive_character", R"({"CharacterId": "odile"})"));
    EXPECT_EQ(Game::Player()->Gems(), gems + 1150);
}

TEST_F(SpecialPeopleTest, TheOfferFollowsVipAndTheEndOfASale) {
    Sale sale;
    // The sale lasts 4 seconds: the first look comes after 1.5, the second after 5.5, with the
    // same screen open throughout.
    sale.End = Game::TimeManager()->Now() + TimeSpan::Seconds(4);
    Game::Instance()->HandOut<EventManager>(sale);
    EpicCharacterOfferScreen::Open(Person("odile"));
    const auto shows = [&](const std::string& product) {
        return Play("see \"Get both for " + Price("exclusive_character_and_diamonds" + product) + "\"");
    };
    Window.Pass(1.5);
    EXPECT_TRUE(shows("_for_sale") && Play("see \"-30%\""));
    Window.Pass(4);
    // The ordinary price is back, and the label now advertises the VIP discount instead of the
    // sale.
    EXPECT_TRUE(shows("") && Play("see \"-20%\""));

    const DiscountSwitcher& switcher = *OnTop("VipSwitch").Get<DiscountSwitcher>();
    EXPECT_TRUE(Play("tap #VipSwitch\nwait NoVipDiscountPopup\ntap #NotNow\npass 0.6"));
    // Declining VIP must put the switch back, because the discount isn't granted.
    EXPECT_FALSE(switcher.IsActive());
    SetVip(true);
    EXPECT_TRUE(switcher.IsActive() && shows("_for_vip"));
    EXPECT_TRUE(Play("tap #VipSwitch\nwait HasVipDiscountPopup"));
    // Leaves the game while sale still exists. It is a local variable, and TearDown() would run
    // only after it is gone.
    Scene::LoadNow([] {});
}

TEST_F(SpecialPeopleTest, APendingPaymentIsShownAndStartsNoChat) {
    EpicCharacterOfferScreen::Open(Person("ximena"));
    Window.Pass(1);
    EXPECT_EQ(Top(), "UltimateCharacterOfferScreen");
    // The payment is pending while the offer is open, so the player can confirm but not start a
    // chat.
    Epic().SetCharacterPending("ximena");
    EXPECT_TRUE(Play("pass 1.2\nsee \"Got it\"\nunsee \"Say hello\"\ntap #Close"));

    EpicCharacterOfferScreen::Open(Person("ximena"));
    Window.Pass(1);
    // Opening the offer again during a pending payment doesn't celebrate. The purchase that
    // completes afterwards does, on the open screen.
    EXPECT_FALSE(OnTop("Joy").IsActive());
    Epic().SetCharacterPurchased("ximena", false);
    EXPECT_TRUE(OnTop("Joy").IsActive() && OnTop("Confetti").Get<Particles>()->IsPlaying());
    EXPECT_TRUE(Play("pass 0.1\nsee \"Say hello\"\ntap #Close"));

    const auto* again = EpicCharacterOfferScreen::Open(Person("ximena"));
    Window.Pass(0.05);
    // For a character who is already bought, the offer goes straight to the match and hides the
    // packs.
    EXPECT_EQ(again->CurrentState(), EpicCharacterOfferScreen::State::Match);
    EXPECT_FALSE(OnTop("Packs").IsActive());
}

TEST_F(SpecialWomenTest, TheWallsCountNewCharactersAndFirstVisits) {
    auto& tab = Template::Create<CharactersTab>("Prefabs/Tabs/CharactersTab", &OnTop("ActivitiesScreen"));
    // The two badge texts are joined, premium first, so "11" means one and one, not eleven.
    const auto badge = [](const char* page) { return OnTop(page).FindBelow<CounterBadge>()->TextUpdater(); };
    EXPECT_EQ(badge("PremiumPage") + badge("EpicPage"), "11");

    tab.SelectTab(CharactersTabId::Premium);
    // Selecting the open tab again is no second visit.
    tab.SelectTab(CharactersTabId::Premium);
    EXPECT_EQ(tab.PremiumCharactersWallTabVisits(), 1);
    // Seeing the premium wall clears its badge and leaves the epic one alone.
    EXPECT_EQ(badge("PremiumPage") + badge("EpicPage"), "01");

    Game::Player()->SetPreferredGender(Gender::Male);
    // Another preferred gender brings characters who weren't seen yet: one premium and three epic.
    // Viewing anton takes the epic count down to 2.
    EXPECT_EQ(badge("PremiumPage") + badge("EpicPage"), "13");
    Epic().ViewedCharactersManager().MarkAsViewed(Person("anton"));
    EXPECT_EQ(OnTop("EpicPage").FindBelow<Caption>()->Text(), "2");
}
