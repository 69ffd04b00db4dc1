/*
 * Checks how the length of a story picks the kind of ticket it takes, and how that ticket is
 * spent. The tests set two thresholds in the config, ask the manager for a tier or an activation,
 * and then read the wallet to see what was paid. Activation takes two things: a chat with the
 * character and a ticket of the right tier.
 */
#include "game/Managers/Offers/GoldenTicketsManager.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

namespace {

/// Maren's story has three chapters.
class GoldenTicketsTest : public ShopTest {
protected:
    static GoldenTicketsManager& Tickets() { return *Game::GoldenTicketsManager(); }
    static int Have(CurrencyType ticket) { return Game::CurrenciesManager()->GetAmount(ticket); }
    static void Give(CurrencyType ticket) { Game::CurrenciesManager()->AddCurrency(ticket, 1, ""); }
    void SetThresholds(int tier1, int tier2) {
        Configure("golden_tickets_config",
                  fmt::format(R"({{"minChaptersForTier1": {}, "minChaptersForTier2": {}}})", tier1, tier2));
    }
};

}  // namespace

TEST_F(GoldenTicketsTest, TheLengthOfAStoryDecidesWhichTicketItTakes) {
    EXPECT_EQ(Tickets().GetTicketTier(Person("maren")), 1);
    // Three chapters meet a threshold of 3 but not one of 4. In the last row tier 2 is reached
    // through -1 although 9 is out of reach for tier 1, so the second threshold is tested
    // independently of the first.
    for (const auto& [tier1, tier2, expected] :
         {std::array{1, 3, 2}, std::array{3, 4, 1}, std::array{4, 9, 0}, std::array{9, -1, 2}}) {
        SetThresholds(tier1, tier2);
        EXPECT_EQ(Tickets().GetTicketTier(Person("maren")), expected) << tier1 << " and " << tier2;
    }
}

TEST_F(GoldenTicketsTest, OneTicketOpensOneCharacterForGood) {
    CharacterInfo& maren = Match("maren");
    Give(CurrencyType::GoldenTicketTier2);
    EXPECT_FALSE(Tickets().TryActivateGoldenTicket(maren, "")) << "the player has only the other kind of ticket";
    Window.Pass(0.5);
    EXPECT_EQ(Top(), "MinistorePopup");
    EXPECT_FALSE(Game::ChatsManager()->IsGoldenTicketPurchased(maren));
    Game::ScreenManager()->GetTopScreen()->CloseScreen();
    Window.Pass(0.5);

    Give(CurrencyType::GoldenTicketTier1);
    EXPECT_TRUE(Tickets().TryActivateGoldenTicket(maren, ""));
    // The reference maren was taken before this restart, so the lines after it look her up again
    // by id.
    Restart();
    EXPECT_TRUE(Game::ChatsManager()->IsGoldenTicketPurchased("maren"));
    EXPECT_EQ(Have(CurrencyType::GoldenTicketTier1), 0);

    Give(CurrencyType::GoldenTicketTier1);
    EXPECT_FALSE(Tickets().TryActivateGoldenTicket(Person("maren"), "")) << "a ticket is already used";
    EXPECT_EQ(Have(CurrencyType::GoldenTicketTier1), 1);
    // With 1 and 1 an unopened story of three chapters would take tier 2.
    SetThresholds(1, 1);
    EXPECT_EQ(Tickets().GetTicketTier(Person("maren")), 1) << "the tier of a used ticket doesn't change";
}

TEST_F(GoldenTicketsTest, NoTicketIsSpentOnACharacterWithoutAChat) {
    Give(CurrencyType::GoldenTicketTier1);
    EXPECT_FALSE(Tickets().TryActivateGoldenTicket(Person("maren"), ""));
    EXPECT_EQ(Have(CurrencyType::GoldenTicketTier1), 1);
}
