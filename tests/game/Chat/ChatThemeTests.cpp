/*
 * Checks how chat themes are previewed, selected, bought and drawn. One helper puts a theme on and
 * leaves the character's manager acquired, as an open screen would; the other acquires it just to
 * read the current id and releases it again. Some tests call the managers directly, and others tap
 * through the selector and then compare the widgets, the gems, the saved data and the managers.
 * The balance of Acquire and Release matters, because a preview is expected to end with the last
 * holder while a selected theme is found again later.
 */
#include "engine/Assets/Sprites.h"
#include "engine/Ui/Plate.h"
#include "game/Chat/ChatObjects/ChatBubble.h"
#include "game/Managers/ChatThemes/ChatThemeManager.h"
#include "game/Screens/People/ProfileScreen.h"
#include "game/UIElements/ChatTheme/ChatThemeApplier.h"
#include "tests/game/Characters/PeopleTest.h"
#include "tests/game/Chat/ChatScreenTest.h"

using ChatThemeTest = PeopleTest;
using ChatThemeSelectorTest = ChatScreenTest;

// Leaves the manager acquired, so the caller has to release it. The theme is only a preview until
// SelectCurrentTheme is called on the returned manager.
static ChatThemeLocalManager& TryOn(const std::string& character, const std::string& theme) {
    ChatThemeLocalManager& local = Game::ChatThemeManager()->Acquire(character);
    local.SetCurrentTheme(local.GetThemeById(theme));
    return local;
}

// The id is copied before the release, since the manager may not outlive it.
static std::string ThemeOf(const std::string& character) {
    const std::string id = Game::ChatThemeManager()->Acquire(character).GetCurrentTheme().Id;
    Game::ChatThemeManager()->Release(character);
    return id;
}

TEST_F(ChatThemeTest, APreviewedThemeLastsUntilTheLastScreenCloses) {
    TryOn("maren", "park");
    EXPECT_EQ(ThemeOf("maren"), "park");
    EXPECT_EQ(ThemeOf("priya"), "general");
    Game::ChatThemeManager()->Release("maren");
    Game::ChatThemeManager()->Release("maren");
    EXPECT_EQ(ThemeOf("maren"), "general");
}

// Losing VIP hides a selected theme but doesn't erase it: maren falls back to general and has park
// again once VIP returns.
TEST_F(ChatThemeTest, VipThemesAreAvailableOnlyWithVip) {
    SetVip(true);
    // Priya takes hut for herself and then beach as the default, so beach has to replace her own
    // earlier choice. Maren's park must survive that default, and yuna, who chose nothing, must
    // get it.
    for (const auto& [who, theme, isDefault] :
         {std::tuple{"maren", "park", false}, {"priya", "hut", false}, {"priya", "beach", true}}) {
        TryOn(who, theme).SelectCurrentTheme(who, isDefault);
        Game::ChatThemeManager()->Release(who);
    }
    SetVip(false);
    EXPECT_EQ(ThemeOf("maren"), "general");
    SetVip(true);
    EXPECT_EQ(ThemeOf("maren"), "park");
    EXPECT_EQ(ThemeOf("priya"), "beach");
    EXPECT_EQ(ThemeOf("yuna"), "beach");
}

TEST_F(ChatThemeTest, EveryThemeColoursEveryViewAndCanBeRemoved) {
    ChatThemeLocalManager& local = Game::ChatThemeManager()->Acquire("maren");
    Object& views = Object::Create("Views", nullptr);
    for (const char* name : {"InBubble", "OutBubble", "Narration", "SystemMessage", "PaidSessionMessage", "Typing",
                             "CharEmoji", "PlayerEmoji", "AudioMessage", "OptionButtons"})
        Template::Create(std::string("Prefabs/Chat/") + name, &views).Get<ChatThemeApplier>()->Init(local);
    // Gathers the colours in the order of the graphics. Comparing two lists also compares their
    // lengths, so a decoration that is left behind shows up even if no other colour changed.
    const auto colors = [&] {
        std::vector<Color> all;
        for (const Graphic* graphic : views.FindAllBelow<Graphic>())
            all.push_back(graphic->GetColor());
        return all;
    };
    const std::vector<Color> plain = colors();
    for (const ChatThemeConfig& theme : local.Themes()) {
        EXPECT_TRUE(Sprites::Has(theme.Icon) && Sprites::Has(theme.Cover) && Sprites::Has(theme.Background));
        // The appliers are called directly here, so the manager's current theme stays as it was
        // while the views change.
        for (ChatThemeApplier* applier : views.FindAllBelow<ChatThemeApplier>())
            EXPECT_NO_THROW(applier->SetTheme(theme)) << theme.Id;
        EXPECT_NE(colors(), plain) << theme.Id;
    }

    auto& bubble = *views.FindByName("OutBubble")->Get<ChatBubble>();
    bubble.Init("Bold", 700, true);
    EXPECT_EQ(bubble.FindBelow<Label>()->GetColor(), Style::FindColor("Ink"));
    bubble.Init("Shy", 700, false);
    EXPECT_EQ(bubble.FindBelow<Label>()->GetColor(), Color::White);

    // The rooftop and the hut have the same star.
    local.SetCurrentTheme(local.GetThemeById("rooftop"));
    Window.Pass(0.05);
    // A Ref becomes false when its object is destroyed, which lets the test tell a star that was
    // kept from one that was made anew.
    const Ref<Object> star = &views.FindByName("Regular")->Child(0);
    local.SetCurrentTheme(local.GetThemeById("hut"));
    EXPECT_TRUE(star);
    local.SetCurrentTheme(local.GeneralTheme());
    Window.Pass(0.05);
    EXPECT_FALSE(star);
    EXPECT_EQ(colors(), plain);
}

TEST_F(ChatThemeSelectorTest, BuyingUnlocksWithoutChoosingAndCancelRestores) {
    // The order names a theme that doesn't exist, which must be skipped so that beach follows
    // park. Park has two prices and the first one counts: 100 gems become 60, not 93.
    Remote["chat_themes_remote_config"] = R"({"version": {"major": 1}, "order": ["park", "gone"],
        "prices": [{"Key": "park", "Value": 40}, {"Key": "park", "Value": 7}]})";
    Meet();
    SetGems(100);
    Open(true);
    // This extra hold keeps the manager alive after the chat closes, so the reference can still be
    // read at the end.
    const ChatThemeLocalManager& local = Game::ChatThemeManager()->Acquire("maren");
    EXPECT_EQ(local.Themes()[0].Id, "park");
    EXPECT_EQ(local.Themes()[1].Id, "beach");
    EXPECT_FALSE(local.CheckIfHasNewTheme());
    const Button& use = *Chat->GetObject().FindByName("UseLook")->Get<Button>();
    EXPECT_FALSE(use.IsInteractable());
    ASSERT_TRUE(Play("tap #ForAllChats"));
    EXPECT_TRUE(use.IsInteractable());

    // The second tap must neither charge again nor press the button that replaces the purchase, so
    // the chat has to be still open with the theme unselected.
    ASSERT_TRUE(Play("tap #park\ndoubletap #BuyLook\nsee \"Use this look\""));
    EXPECT_EQ(Game::Player()->Gems(), 60);
    EXPECT_NE(Disk().ItemText("ChatThemeManagerData").find(R"("purchasedThemes":["park"])"), std::string::npos);
    EXPECT_FALSE(Chat->GetObject().FindByName("park")->FindByName("Lock")->IsActive());
    ASSERT_TRUE(Play("tap #CloseLooks\nwait ProfileScreen"));
    EXPECT_FALSE(Chat);
    // The purchase stays on disk, but closing the selector drops the preview of park.
    EXPECT_EQ(local.GetCurrentTheme().Id, "general");
}

TEST_F(ChatThemeTest, TheLocksComeBackWhenVipEndsInTheSelector) {
    SetVip(true);
    CharacterInfo& maren = Match("maren");
    ProfileScreen::Show(maren);
    ASSERT_TRUE(Play("tap #Look\nwait ChatScreen\ntap #park\npass 0.5\nsee \"Use this look\""));
    EXPECT_FALSE(OnTop("park").FindByName("Lock")->IsActive());
    // No time passes between this change and the next check, so the lock has to return at once,
    // without waiting for a frame or another tap.
    SetVip(false);
    EXPECT_TRUE(OnTop("park").FindByName("Lock")->IsActive());
    ASSERT_TRUE(Play("tap #beach\npass 0.5\nunsee \"Use this look\"\ntap #CloseLooks\nwait ProfileScreen"));
    EXPECT_EQ(ThemeOf("maren"), "general");
}
