/*
 * Drives one card prefab with simulated touches and checks its turn, tints, callbacks and loading
 * state. Deal builds the card around Info and lets half a second pass; the tests then pull, let go
 * and read what the callbacks wrote into Diary. The result of a load comes from the test through
 * SlowCard, so a failure and the retry after it happen at chosen moments.
 */
#include "game/DataClasses/CharacterInfo/ISwipeableObject.h"
#include "game/Tabs/CharacterChooserTab/CardSwiper.h"
#include "tests/game/GameUiTest.h"

using testing::ElementsAre;

namespace {

/// A card whose loading the test ends, completely or not.
struct SlowCard : ISwipeableObject {
    bool IsPlayable() const override { return false; }
    bool IsLoaded() const override { return IsWhole; }
    // Each call puts a new Completion into Loading, so a retry waits for its own answer and not
    // for the one that was given before.
    Task<bool> Load(const Referable&) override { return (Loading = {}).GetTask(); }
    void Unload(const Referable&) override {}
    SpriteRef TryGetAvatar() override { return nullptr; }
    SpriteRef TryGetIcon() override { return nullptr; }

    bool IsWhole = true;
    Completion<bool> Loading;
};

class CardSwiperTest : public GameUiTest {
protected:
    // A test that wants a card that isn't loaded must clear IsWhole before this call, since Setup
    // hands Info to the card here.
    void Deal() {
        ShowWithGame(R"(<CanvasGroup name="Table" size="984 1576">
                            <Include name="Card" path="Prefabs/Deck/CommonCard"/></CanvasGroup>)");
        Card = &Find<CardSwiper>("Card");
        Card->OnChoose.Add(&Info, [this](CardSwiper&, CardChoose choice) {
            Diary.emplace_back(choice == CardChoose::Approve ? "yes" : "no");
        });
        Card->OnChooseComplete.Add(&Info, [this](CardSwiper&, CardChoose) { Diary.emplace_back("gone"); });
        Card->OnClick.Add(&Info, [this] { Diary.emplace_back("tap"); });
        Card->Setup(Info);
        Pass(0.5);
    }
    /// Drags the card by this distance, and keeps the finger down.
    void Pull(float way) { Drag("Card", {way + std::copysign(Pointers::DragThreshold, way), 0}, 0); }
    // The threshold is added in the direction of the pull, as the card's way counts from there:
    // for -120 the finger goes 120 plus the threshold to the left, and the card stands at -120.
    float AlphaOf(const char* name) { return Find<CanvasGroup>(name).GetAlpha(); }

    SlowCard Info;
    Ref<CardSwiper> Card;
    std::vector<std::string> Diary;
};

}  // namespace

TEST_F(CardSwiperTest, TurnsAndTintsWithTheFinger) {
    Deal();
    const struct {
        // The rows fit one degree per 12 units, against the direction of the pull and capped at
        // 25: 60 / 12 = 5, while 450 / 12 = 37.5 gives 25. The tint is half at 60 and full by 120.
        float Way, Rotation, Yes, No;
    } cases[] = {{60, -5, 0.5f, 0}, {-120, 10, 0, 1}, {300, -25, 1, 0}, {-450, 25, 0, 1}};
    for (const auto& one : cases) {
        Pull(one.Way);
        EXPECT_NEAR(Card->Place().Position().X, one.Way, 0.01);
        EXPECT_NEAR(Card->Place().Rotation(), one.Rotation, 0.01);
        EXPECT_NEAR(AlphaOf("Approve"), one.Yes, 0.01);
        EXPECT_NEAR(AlphaOf("Decline"), one.No, 0.01);
        EXPECT_NEAR(AlphaOf("Sign"), 1 - one.Yes - one.No, 0.01);
        // Let go at 120 or more, an unlocked card would fly off, and the next row would have none
        // to pull.
        Card->SetInteractable(false);
        Release();
        Card->SetInteractable(true);
        Pass(0.3);
        EXPECT_EQ(Card->Place().Rotation(), 0);
    }
    EXPECT_THAT(Diary, ElementsAre()) << "it was locked each time before it was let go";
}

TEST_F(CardSwiperTest, ADraggedCardStaysUnderTheFinger) {
    Deal();
    const auto middle = [&] { return Card->Place().WorldBox().Centre(); };
    const Vec2 before = middle();
    Pull(280);
    EXPECT_NEAR(middle().X - before.X, 280, Pointers::DragThreshold);
    EXPECT_NEAR(middle().Y, before.Y, Pointers::DragThreshold);
}

TEST_F(CardSwiperTest, FliesOffOnlyAfterALongEnoughDrag) {
    Deal();
    Tap("Card");
    Pull(-99);
    Release();
    Pass(0.3);
    EXPECT_EQ(Card->Place().Position(), Vec2());

    Pull(-100.1f);
    Release();
    // The release has already made the choice, so this second one must leave no other "no" in the
    // diary.
    Card->Choose(CardChoose::Decline);
    EXPECT_THAT(Diary, ElementsAre("tap", "no"));
    Pass(0.6);
    EXPECT_THAT(Diary, ElementsAre("tap", "no", "gone"));
    EXPECT_LT(Card->Place().WorldBox().Max.X, 0);
}

TEST_F(CardSwiperTest, ACardThatLoadsIncompletelyCanBeLoadedAgain) {
    Info.IsWhole = false;
    Deal();
    EXPECT_FALSE(Card->IsDraggable());
    // Both signals come while the load is still open. The card must nevertheless end in Error once
    // that load reports false.
    Info.OnError();
    Info.OnUpdated();
    Info.Loading.Complete(false);
    Pass(0.1);
    EXPECT_EQ(Card->State(), LoadingState::Error);

    // Far enough for a choice, but on a failed card the drag starts a new load instead.
    Pull(-400);
    Release();
    EXPECT_EQ(Card->State(), LoadingState::Loading);
    Info.IsWhole = true;
    Info.Loading.Complete(true);
    Pass(0.5);
    EXPECT_EQ(Card->State(), LoadingState::Ready);
    EXPECT_EQ(AlphaOf("Content"), 1);
    EXPECT_THAT(Diary, ElementsAre()) << "that drag was no answer";
}
