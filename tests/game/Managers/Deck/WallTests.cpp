/*
 * Tests the walls that sell characters inside the running game: prefabs are opened, buttons are
 * tapped by script, and time is passed by hand. OpenWall fills Wall, which the helpers read in two
 * ways: Lines takes the rows from the model, while Cards and HasBadge look at the card objects
 * themselves. Purchases go through the managers or a test store, and Restart shows what was saved.
 * Four characters recur on the Epic wall: odile and rafael are Epic, ximena and anton Ultimate.
 */
#include "engine/Scene/Template.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/CharactersCardsPackManager/CharactersCardsPackManager.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/TimeManager.h"
#include "game/PopUps/Deck/CharactersCardsPackPurchasePopup.h"
#include "game/Screens/EpicCharacter/EpicCharacterOfferScreen.h"
#include "game/Tabs/WallTab/WallTab.h"
#include "tests/game/Characters/PeopleTest.h"
#include "tests/game/Managers/LiveOpsEvents/TestEvents.h"

namespace {

const std::string PackOfTwo = "com.brakvold.halvoria.characters_pack_2";

class WallTest : public PeopleTest {
protected:
    struct Sales : TestEvents {
        std::set<std::string> Running;
        // Set when the object is made, so a sale ends two hours after that, whatever its name.
        Date End = Game::TimeManager()->Now() + TimeSpan::Hours(2);
        bool IsEventActualNow(const std::string& name) const override { return Running.contains(name); }
        Date GetEndDate(const std::string&) const override { return End; }
    };

    static CharactersCardsPackManager& Packs() { return *Game::CharactersCardsPackManager(); }
    static EpicCharactersManager& Epic() { return *Game::EpicCharactersManager(); }

    void OpenWall(const std::string& kind) {
        Wall = &Template::Create("Prefabs/Tabs/" + kind + "WallTab", &OnTop("ActivitiesScreen"));
        Window.Pass(0.5);
    }
    /// A row is the number of its cards.
    std::string Lines() const {
        std::vector<std::string> lines;
        for (const WallItemModel& item : Wall->FindBelow<WallItemModelProvider>()->Items())
            lines.push_back(item.Characters.empty() ? NameOf(item.Type) : std::to_string(item.Characters.size()));
        return fmt::format("{}", fmt::join(lines, " "));
    }
    std::multiset<std::string> Cards() const {
        std::multiset<std::string> ids;
        for (const WallCharacterCard* card : Wall->FindAllBelow<WallCharacterCard>(false))
            ids.insert(card->Character()->Id);
        return ids;
    }
    bool HasBadge(const std::string& text) const {
        // Searches below the cards only, so a discount on a plate does not count, and the text has
        // to match a whole label.
        return std::ranges::any_of(Wall->FindAllBelow<WallCharacterCard>(false), [&](const WallCharacterCard* card) {
            return std::ranges::count(card->GetObject().FindAllBelow<Label>(false), text, &Label::PlainText) > 0;
        });
    }
    static std::vector<std::string> Ids(const std::vector<CharacterInfo*>& characters) {
        std::vector<std::string> ids;
        for (const CharacterInfo* character : characters)
            ids.push_back(character->Id);
        return ids;
    }

    Ref<Object> Wall;
};

}  // namespace

TEST_F(WallTest, RowsFollowTheWidthAndCloseUpWhenACharacterIsBought) {
    OpenWall("Epic");
    EXPECT_EQ(Lines(), "EpicCharactersCardsPack 2 2");
    Placement& area = Wall->FindByName("Area")->Place();
    // Four cards go two by two up to a width of 1560; one unit more fits three in a row and leaves
    // one over. The last width proves that the rows also change back.
    for (const auto& [width, lines] : {std::pair(1560.f, "2 2"), {1561.f, "3 1"}, {1080.f, "2 2"}}) {
        area.SetWidth(width);
        Window.Pass(0.05);
        EXPECT_EQ(Lines(), std::string("EpicCharactersCardsPack ") + lines);
    }

    // The offer covers the wall, as in the game.
    ASSERT_TRUE(Play("tap \"Odile\"\nwait EpicCharacterOfferScreen\npass 1.5"));
    Epic().SetCharacterPurchased("odile", false);
    ASSERT_TRUE(Play("tap #Close\npass 0.5"));
    EXPECT_EQ(Lines(), "EpicCharactersCardsPack 2 1");
    EXPECT_EQ(Cards(), (std::multiset<std::string>{"anton", "rafael", "ximena"}));
}

TEST_F(WallTest, PlatesAndCardsShowSalesAndVipDiscounts) {
    Sales sales;
    Game::Instance()->HandOut<EventManager>(sales);
    OpenWall("Epic");
    EXPECT_FALSE(HasBadge("-20%"));
    SetVip(true);
    EXPECT_TRUE(Play("pass 0.1\nsee \"-20% on everybody here\""));
    EXPECT_TRUE(HasBadge("-20%"));

    sales.Running = {GameEventIds::EpicCharactersLiveOpsSale};
    Epic().OnPricesChanged();
    // The running sale covers Epic characters only, so the VIP discount keeps a row for the
    // Ultimate ones.
    EXPECT_EQ(Lines(), "EpicLiveOpsSaleDiscount SubscriptionDiscount EpicCharactersCardsPack 2 2");
    EXPECT_TRUE(Play("pass 0.1\nsee \"-30% on Epic stories\"\nsee \"-20% on Ultimate stories\""));
    EXPECT_TRUE(HasBadge("-30%"));

    sales.Running.insert(GameEventIds::UltimateCharactersLiveOpsSale);
    // With these two gone only Ultimate characters are left. Their sale takes the place of the VIP
    // discount, and the Epic sale has nothing to apply to, so both of those rows go.
    for (const char* id : {"odile", "rafael"})
        Epic().SetCharacterPurchased(id, false);
    EXPECT_EQ(Lines(), "UltimateLiveOpsSaleDiscount EpicCharactersCardsPack 2");
    // sales is a local object that was handed to the game, so the scene is replaced while it still
    // exists.
    Scene::LoadNow([] {});
}

TEST_F(WallTest, VipUnlocksAllCharactersOfThePremiumWall) {
    OpenWall("Premium");
    EXPECT_TRUE(Play("see \"Meet them all with VIP\""));
    SetVip(true);
    EXPECT_TRUE(Lines().starts_with("SubscriptionWidget PremiumCharacterAccess 2"));
    auto others = Cards();
    // Erasing by value removes all copies, so the 1 also proves that zola was shown once. The rest
    // is what has to remain at the end.
    EXPECT_EQ(others.erase("zola"), 1u);
    EXPECT_TRUE(Play("pass 0.1\nsee \"You’re VIP\"\ntap \"Zola\"\npass 1.5\nsee \"Say hello\"\ntap #Close\npass 0.5"));
    EXPECT_EQ(Cards(), others);
}

TEST_F(WallTest, APackTakesItsShareOfUltimateCharactersAndMoreOnlyWhenTheEpicOnesRunOut) {
    const auto select = [](int amount, int share) {
        const std::vector people{&Person("odile"), &Person("ximena"), &Person("anton"), &Person("rafael")};
        CharacterPackConfig pack;
        pack.charactersAmount = amount;
        pack.maxUltimateCharactersAmount = share;
        return fmt::format("{}", fmt::join(Ids(CharactersCardsPackManager::SelectCharacters(pack, people)), " "));
    };
    EXPECT_EQ(select(2, 0), "odile rafael");
    // Ultimate characters come first, up to the share, and Epic ones follow. Asking for 5 with a
    // share of 1 uses up both Epic ones, so anton is added beyond the share and the pack ends with
    // 4.
    EXPECT_EQ(select(3, 1), "ximena odile rafael");
    EXPECT_EQ(select(5, 1), "ximena odile rafael anton");
    EXPECT_EQ(select(3, 3), "ximena anton odile");

    OpenWall("Epic");
    EXPECT_EQ(Ear->Count("characters_offer_changed"), 3);
    Epic().SetCharacterPurchased("anton", false);
    EXPECT_EQ(Packs().GetAvailablePacks().size(), 2u);
    Packs().OnCharactersCardsPackDataUpdated();
    EXPECT_EQ(Ear->Count("characters_offer_changed"), 3) << "no new character is offered";
}

TEST_F(WallTest, APackSurvivesAKillWhileTheSuccessPopupIsOpen) {
    SetGems(0);
    OpenWall("Epic");
    ASSERT_TRUE(Play("tap #More\ntap #Buy\ntap \"Buy for $15.99\"\nwait UniversalPopUpView"));
    // The game ends here before the popup is closed, so the match, the chats and the 200 gems must
    // already have been saved.
    Restart();
    EXPECT_TRUE(Game::SwipesManager()->IsMatchCompleted(Person("ximena")) && Game::ChatsManager()->FindChat("odile"));
    EXPECT_EQ(Game::Player()->Gems(), 200);
    OpenWall("Epic");
    EXPECT_TRUE(Play("see \"0/2\"\ntap #StartChat\nwait MultipleMatchScreen"));
}

TEST_F(WallTest, APacksBadgeIsTheConfiguredOneAndTrueAlsoWhenNoUltimateCharacterIsLeft) {
    const auto priceOf = [](const std::string& sku) { return Game::BankController()->GetProduct(sku)->PriceMicros; };
    const double oneEpic = priceOf(Epic().SelectSku(Person("odile"), false));
    for (const auto& pack : Packs().GetAvailablePacks()) {
        // Compares the pack with the same number of single Epic purchases. At 7.99 for two instead
        // of 4.99 each, 100 * (1 - 7.99 / 9.98) is 19.94, which the added 0.1 lets pass as 20.
        const double saved = 100 * (1 - priceOf(pack.Config->sku) / (oneEpic * pack.Config->charactersAmount));
        // Prices that end in 99 miss a round number slightly.
        EXPECT_GE(saved + 0.1, pack.Config->discountSize) << pack.Config->sku;
    }

    SetVip(true);
    OpenWall("Epic");
    EXPECT_TRUE(Play("see \"-20%\"\ntap #More\npass 0.6\nsee \"-20%\""));
}

TEST_F(WallTest, ACharacterIsNotSoldAgainWhileThePaymentIsPending) {
    OpenWall("Epic");
    ASSERT_TRUE(Play("tap \"Odile\"\npass 1.5\ntap #Buy\ntap \"Pay later\"\nwait UniversalPopUpView"));
    Restart();
    EXPECT_EQ(std::ranges::count(Packs().GetRelevantCharacters(), &Person("odile")), 0);
    EpicCharacterOfferScreen::Open(Person("odile"));
    EXPECT_TRUE(Play("pass 0.5\nsee \"Almost there\"\nunsee \"Just Odile\"\ntap #Close"));

    // rafael is sold under the same product as odile, so the product alone cannot tell whose
    // payment is pending; it has to stay with odile.
    EpicCharacterOfferScreen::Open(Person("rafael"));
    ASSERT_TRUE(Play("pass 1.5\ntap #Buy\nsee \"Payment pending\"\ntap \"Got it\"\npass 0.5"));
    EXPECT_TRUE(Epic().IsCharacterPending("odile")) << "the same product was requested for another character";
    EXPECT_FALSE(Epic().IsCharacterPending("rafael"));
    Switch("store?do=forget");
    // Time has to pass before the game learns what became of the payment.
    Window.Pass(12);
    EXPECT_FALSE(Epic().IsCharacterPending("odile")) << "the payment was withdrawn";
}

TEST_F(WallTest, APendingPackReservesItsCharacters) {
    OpenWall("Epic");
    ASSERT_TRUE(Play("tap #More\ntap #Buy\ntap \"Pay later\"\nwait UniversalPopUpView"));
    EXPECT_FALSE(Game::ScreenManager()->HasScreen<CharactersCardsPackPurchasePopup>());
    // The characters of the pending pack leave the wall, and the two that remain fill one row. The
    // row that offers packs goes too.
    EXPECT_EQ(Lines(), "2");
    EXPECT_EQ(Cards(), (std::multiset<std::string>{"anton", "rafael"}));
    Switch("store?do=paid");
    Window.Pass(12);
    EXPECT_TRUE(Game::ChatsManager()->FindChat("ximena") && Game::ChatsManager()->FindChat("odile"));
}

TEST_F(WallTest, ACharacterThatIsBoughtWhileAPackIsPendingIsReplacedInIt) {
    OpenWall("Epic");
    ASSERT_TRUE(Play("tap #More\ntap #Buy\ntap \"Pay later\"\nwait UniversalPopUpView"));
    // A pending pack does not make its characters purchased, so odile can still be bought alone.
    EXPECT_FALSE(Epic().ContainsInPurchasedCharacters("ximena"));
    Epic().SetCharacterPurchased("odile", false);
    Game::Instance()->SaveAllToStorage();
    Restart();
    PurchaseData paid;
    paid.ProductID = PackOfTwo;
    // The payload still names odile, who was bought separately in the meantime. rafael, the only
    // Epic character left, fills that place, so the pack still brings two new characters.
    paid.Purchase.DeveloperPayload = R"({"CharacterIds": ["ximena", "odile"]})";
    Game::BankController()->OnPurchaseSuccessReceived(paid);
    EXPECT_EQ(Ids(Packs().GetPurchasedCharactersFromPack(PackOfTwo)), (std::vector<std::string>{"ximena", "rafael"}));
    EXPECT_TRUE(Game::ChatsManager()->FindChat("rafael"));
}
