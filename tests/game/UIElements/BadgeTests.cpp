/*
 * A counter badge and a coloured badge are given values, and the tests check whether they are
 * visible and how they look. The counter badge doesn't take its text from the event it is
 * subscribed to: the event merely makes it ask TextUpdater, after which it fades in or out.
 * TextUpdater therefore has to be set before Subscribe, as the fixture does.
 */
#include "game/UIElements/ColorBadge.h"
#include "game/UIElements/CounterBadge.h"
#include "tests/game/GameUiTest.h"

class BadgeTest : public GameUiTest {
protected:
    BadgeTest() {
        Show(R"(<Include name="Badge" path="UIElements/CounterBadge"/>)");
        Badge = &Find<CounterBadge>("Badge");
        Badge->TextUpdater = [this] { return Text; };
        Badge->Subscribe(OnChanged);
    }
    void Change(std::string text) {
        Text = std::move(text);
        // The number is arbitrary, as the badge shows what TextUpdater returns.
        OnChanged(7);
    }

    std::string Text;
    Event<int> OnChanged;
    Ref<CounterBadge> Badge;
};

TEST_F(BadgeTest, OnlySomethingToCountIsShown) {
    // The repeated empty text checks that a badge which is already hidden stays hidden.
    const std::pair<const char*, bool> cases[] = {{"1", true}, {"0", false}, {"12", true}, {"", false}, {"", false}};
    for (const auto& [text, isShown] : cases) {
        Change(text);
        Pass(0.4);
        EXPECT_EQ(Badge->GetObject().IsActive(), isShown) << text;
        EXPECT_FLOAT_EQ(Badge->Get<CanvasGroup>()->GetAlpha(), isShown ? 1 : 0);
        EXPECT_EQ(Badge->Get<Caption>()->Text(), text);
    }
}

TEST_F(BadgeTest, TheLastChangeCounts) {
    Change("3");
    Pass(0.4);
    Change("0");
    Pass(0.15);
    // The badge is still fading out here. The end of that fade must not switch off the badge that
    // has just been asked to show again.
    Change("1");
    Pass(0.4);
    EXPECT_TRUE(Badge->GetObject().IsActive());
    EXPECT_FLOAT_EQ(Badge->Get<CanvasGroup>()->GetAlpha(), 1);
}

TEST_F(BadgeTest, ADestroyedBadgeIsUnsubscribed) {
    bool wasAsked = false;
    Badge->TextUpdater = [&] { return wasAsked = true, "1"; };
    Badge->GetObject().Destroy();
    // Raised once right after Destroy and once after some frames, so the badge must be silent from
    // the start.
    OnChanged(1);
    Pass(0.1);
    OnChanged(1);
    EXPECT_FALSE(wasAsked);
}

TEST_F(BadgeTest, WithoutATextTheBadgeDoesNotSubscribe) {
    Badge->TextUpdater = nullptr;
    Event<> other;
    Badge->Subscribe(other);
    EXPECT_FALSE(other.HasListeners());
    EXPECT_THAT(TakeErrors(), testing::HasSubstr("TextUpdater is not set"));
}

TEST_F(GameUiTest, AStrongerDiscountLooksStronger) {
    Show(R"(<Caption name="Badge" style="Chip" ColorBadge.badgeColors="50 Pine White 10 Dew Pine 30 Mint Ink"/>)");
    // The colours come from the lowest listed limit that is not below the value, whatever the
    // order of the list: 5 uses the entry for 10, 30 still its own, 31 the one for 50. Above the
    // highest limit, as with 70, that last entry stays in use.
    const std::tuple<float, const char*, const char*> cases[] = {
        {5, "Dew", "Pine"}, {30, "Mint", "Ink"}, {31, "Pine", "White"}, {70, "Pine", "White"}};
    for (const auto& [value, plate, ink] : cases) {
        Find<ColorBadge>("Badge").Setup(value, "text");
        EXPECT_EQ(Find<Plate>("Badge").GetColor(), Style::FindColor(plate)) << value;
        EXPECT_EQ(Find<Caption>("Badge").Ink(), Style::FindColor(ink)) << value;
    }
}
