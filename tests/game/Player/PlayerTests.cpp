/*
 * Tests the player record alone, without screens or a running game: a real storage in a temporary
 * folder, a clock set by hand and analytics that only record. Start saves and rebuilds the player,
 * which stands for a new launch of the game. The tests then compare the player's values, the
 * events it raises and the parameters it reports.
 */
#include "game/Player/Player.h"
#include "game/Purchases/IBenefits.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/BaseScreen.h"
#include "game/Screens/Chat/IStorySession.h"
#include "game/Storage/Storage.h"
#include "tests/game/Managers/RemoteConfig/StudioTest.h"
#include "tests/game/Player/AnalyticsEar.h"

#include <limits>

using testing::ElementsAre;

namespace {

class PlayerTest : public StudioTest {
protected:
    // The recorder is set before the player exists, because creating the player already reports
    // "reg_date".
    PlayerTest() {
        Services::Use<AnalyticsService>(Ear);
        Start();
    }
    /// Creates the player from the saved record, as the game does.
    void Start() {
        // The order matters: the player goes before the storage it was built on, and the old
        // storage is written and closed before a new one reads the same folder. On the first call
        // there is nothing to save.
        Who.reset();
        if (Save) Save->Save();
        Save.reset();
        Save = std::make_unique<Storage>(Folder + "/save");
        Who = std::make_unique<Player>(*Save, Analytics, Time);
    }
    // The extra parameter "more" lets a test check that the caller's own values come last.
    bool Buy(int price, const PurchaseSourceInfo& info = {}, const BaseScreen* screen = nullptr) {
        return Who->TryPurchaseWithGems(price, GemsSpentReason::BlowKiss, info, screen, {{"more", 1}});
    }

    std::shared_ptr<AnalyticsEar> Ear = std::make_shared<AnalyticsEar>();
    AnalyticsController Analytics;
    HandClock Time;
    // Declared before the player, so it is destroyed after it.
    std::unique_ptr<Storage> Save;
    std::unique_ptr<Player> Who;
    Referable Listener;
};

// A screen that is also a story session, which is what adds "session_number" to a purchase.
struct StoryPage : BaseScreen, IStorySession {
    int CurrentSessionNumber() const override { return 7; }
};

}  // namespace

TEST_F(PlayerTest, OnlyTheFirstSessionGivesThePlayerAnIdAndItsDates) {
    EXPECT_TRUE(Who->IsFirstSession());
    EXPECT_EQ(Who->UserId(), Services::Device().UniqueId());
    const Date installed = Who->InstallDate();
    EXPECT_EQ(installed, Time.Time);
    EXPECT_EQ(Who->StartLastDaySessionDate().Kind, DateKind::Local);

    Time.Time = Time.Time + TimeSpan::Days(3);
    Start();
    EXPECT_FALSE(Who->IsFirstSession());
    EXPECT_EQ(Who->InstallDate(), installed);
    EXPECT_EQ(Who->GetTimeSinceInstall(), TimeSpan::Days(3));
}

TEST_F(PlayerTest, TheSaveKeepsTheNamesThatOtherDevicesRead) {
    Who->SetName("Jo");
    Who->SetPreferredGender(Gender::Male);
    // The format is shared, so the order of the keys, the number behind a gender, null for an
    // avatar never chosen and year 1 for a date never set all have to stay.
    const Json saved = ParseJson(Save->GetFullState().at("PlayerData"));
    EXPECT_EQ(saved.begin().key(), "Name");
    EXPECT_EQ(saved.at("PreferredGender"), 3);
    EXPECT_TRUE(saved.at("CurrentAvatarId").is_null());
    EXPECT_EQ(saved.at("LastEntryToGameDate"), "0001-01-01T00:00:00");
}

TEST_F(PlayerTest, APurchaseOfAnOldSaveCountsAsOne) {
    // Such a save has the flag but no number of payments, so loading has to derive 1 from it.
    Save->GetOrNew<PlayerData>()->HasBoughtSomething = true;
    Start();
    EXPECT_EQ(Who->HasPaidTimes(), 1);
}

TEST_F(PlayerTest, GemsAreSpentToTheLastOneAndNotFurther) {
    int missing = 0, changes = 0;
    Who->OnGemsMissing.Add(&Listener, [&](int count, const PurchaseSourceInfo&) { missing = count; });
    Who->OnGemsChanged.Add(&Listener, [&] { ++changes; });
    // Adding nothing raises no event. 25, -5 and 10 make 30 gems and three changes, and only the
    // gift with a named source is reported. A price of 42 then lacks 12 and takes nothing. The
    // last three purchases each count as a change, even at 0 or -5, which gives 6.
    Who->AddGems(0, "gift");
    EXPECT_EQ(changes, 0);
    Who->AddGems(25, "");
    Who->AddGems(-5, "");
    EXPECT_EQ(Ear->Count("diamonds_get"), 0);
    Who->AddGems(10, "gift", {{"day", 2}});
    EXPECT_THAT(Ear->LastKeys(3), ElementsAre("source", "amount", "day"));

    EXPECT_FALSE(Buy(42));
    EXPECT_EQ(missing, 12);
    EXPECT_EQ(Who->Gems(), 30);
    EXPECT_EQ(changes, 3);
    EXPECT_TRUE(Buy(30));
    EXPECT_TRUE(Buy(0));
    EXPECT_TRUE(Buy(-5)) << "a price like this gives nothing";
    EXPECT_EQ(Who->Gems(), 0);
    EXPECT_EQ(changes, 6);
}

TEST_F(PlayerTest, AnalyticsReceivesWhereGemsWereSpent) {
    PurchaseSourceInfo info("deck");
    EXPECT_TRUE(Buy(0, info));
    EXPECT_THAT(Ear->LastKeys(9), ElementsAre("source", "type", "character_name", "character_id", "lgbt", "gender",
                                              "price", "discount", "more"));
    info.Id = "kiss";
    const StoryPage chat;
    EXPECT_TRUE(Buy(0, info, &chat));
    EXPECT_THAT(Ear->LastKeys(11), ElementsAre("source", "type", "character_name", "character_id", "lgbt", "gender",
                                               "price", "discount", "session_number", "id", "more"));
}

TEST_F(PlayerTest, GemsStopAtTheHighestNumber) {
    constexpr int most = std::numeric_limits<int>::max();
    Who->AddGems(most, "");
    // The sum would overflow an int, so the number stays at its maximum and can still be spent
    // completely.
    Who->AddGems(most, "");
    EXPECT_EQ(Who->Gems(), most);
    EXPECT_TRUE(Buy(most));
    EXPECT_EQ(Who->Gems(), 0);
}

TEST_F(PlayerTest, OnlyAHigherPriceIsTheNewMaximum) {
    // All three payments count, but the maximum is reported once: 4.99 again is not higher, and 0
    // is lower.
    for (const float price : {4.99f, 4.99f, 0.f})
        Who->CommitPurchase(price);
    EXPECT_EQ(Who->HasPaidTimes(), 3);
    EXPECT_EQ(Who->MaxPayment(), 4.99f);
    EXPECT_THAT(Ear->Properties, ElementsAre("reg_date", "max_payment"));
}

TEST_F(PlayerTest, AVipAvatarIsReplacedWhenVipEnds) {
    struct : IBenefits {
        bool IsVip = true;
        bool HasBenefits(SubscriptionBenefits benefits) const override {
            return IsVip && benefits == SubscriptionBenefits::SilverVipPass;
        }
    } benefits;
    Who->SetCurrentAvatarId("vip");
    Who->SetBenefitsManager(benefits);
    benefits.IsVip = false;
    // Changing the flag tells nobody, so the event is raised by hand. Without a free avatar to
    // return to, the VIP one stays.
    benefits.OnBenefitsChanged();
    EXPECT_EQ(Who->CurrentAvatarId(), "vip") << "there never was a free one";
    Who->SetLastFreeAvatarId("free");
    benefits.OnBenefitsChanged();
    EXPECT_EQ(Who->CurrentAvatarId(), "free");
}

TEST_F(PlayerTest, AnUnchangedValueRaisesNoEvent) {
    std::string heard;
    Who->OnLgbtStatusChanged.Add(&Listener, [&] { heard += "l"; });
    Who->OnAvatarChanged.Add(&Listener, [&] { heard += "a"; });
    Who->OnPreferredGenderChanged.Add(&Listener, [&](Gender) { heard += "g"; });
    for (int i = 0; i < 2; ++i) {
        Who->SetIsLgbtPreferred(false);
        Who->SetCurrentAvatarId("one");
        Who->SetPreferredGender(Gender::Everyone);
    }
    // One letter for each setter, in the order of the calls. Even false is news the first time,
    // and the second round adds nothing.
    EXPECT_EQ(heard, "lag");
}

TEST_F(PlayerTest, HintsThatWereShownAreCountedUntilTheyAreReset) {
    Who->SetIsCharacterSelectionCompleted(true);
    Who->SetIsCharacterSelectionCompleted(true);
    EXPECT_EQ(Save->GetOrNew<PlayerData>()->ShownCharacterSelectionCount, 2);
    Who->SetIsCharacterSelectionCompleted(false);
    EXPECT_FALSE(Who->IsCharacterSelectionCompleted());
}
