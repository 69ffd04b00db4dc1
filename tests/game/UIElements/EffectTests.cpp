/*
 * Picture effects and layout helpers are checked by the values they leave behind: corners of a
 * mesh, the kind of a material, shared sprites, touch settings and sizes. No image is compared.
 * Most tests build a small page, change one thing, let a moment pass for the component to react
 * and read the result; the mesh test calls its component directly instead, and the blur test needs
 * no page.
 */
#include "engine/Assets/Sprites.h"
#include "engine/Ui/CanvasGroup.h"
#include "game/Managers/Chat/BlurredSpritesManager.h"
#include "game/UIElements/Animations/LightSweep.h"
#include "game/UIElements/Animations/ShineEffect.h"
#include "game/UIElements/MatchBackgroundSprite.h"
#include "tests/game/GameUiTest.h"

using EffectTest = GameUiTest;

TEST_F(EffectTest, APanelShowsThePartOfTheBackgroundThatItCovers) {
    Show(R"(<Object stretch="all"><Image name="Background" sprite="Shapes/plain" stretch="all"/>
              <Image name="Panel" sprite="Shapes/plain" anchors="0.5 0 1 1" size="0 0" MatchBackgroundSprite.background="#Background"/></Object>)");
    Image& panel = Find<Image>("Panel");
    Mesh mesh;
    // The quad starts with the whole picture, 0 to 1 both ways, and opaque white, so differences
    // found below come from ChangeMesh.
    mesh.AddQuad(panel.Place().Local(), {{0, 0}, {1, 1}}, Color::White);
    Find<MatchBackgroundSprite>("Panel").ChangeMesh(mesh, panel);
    for (const Vertex& corner : mesh.Vertices) {
        const bool isLeft = corner.Position.X < panel.Place().Local().Centre().X;
        const bool isLow = corner.Position.Y < panel.Place().Local().Centre().Y;
        // The panel covers the right half of the background at full height, so U runs from 0.5 to
        // 1. V is 0 at the top and 1 at the bottom, and the lower corners fade to transparent.
        EXPECT_NEAR(corner.Uv.X, isLeft ? 0.5 : 1, 1e-4);
        EXPECT_NEAR(corner.Uv.Y, isLow ? 1 : 0, 1e-4);
        EXPECT_FLOAT_EQ(corner.Tint.A, isLow ? 0 : 1);
    }
}

TEST_F(EffectTest, AShineThatIsStartedWhileHiddenPlaysWhenShown) {
    // The type is passed as an empty tag, so that the same steps run for both kinds of shine.
    const auto test = [this]<class Shine>(std::type_identity<Shine>) {
        Object& picture = Show(R"(<Image sprite="Shapes/plain"/>)");
        auto& shine = picture.Add<Shine>();
        Pass(10);
        // Clears what earlier shines have left and keeps a reference to the picture's own
        // material, not to a copy. Shine can then be found in it only if it was set after this
        // point.
        Material& material = picture.Get<Image>()->GetMaterial() = {};
        picture.SetActive(false);
        shine.StartShine();
        picture.SetActive(true);
        // StartShine is not called again: the request made while hidden has to be remembered.
        Pass(0.2);
        EXPECT_EQ(material.Kind, Effect::Shine) << Shine::Info().Name;
    };
    test(std::type_identity<ShineEffect>());
    test(std::type_identity<LightSweep>());
}

TEST_F(EffectTest, ABlurredCopyIsSharedAndFreedWithItsLastUser) {
    BlurredSpritesManager manager;
    const SpriteRef source = Sprites::Make("Photo", Pixels::Blank(250, 188));
    SpriteRef one = manager.GetBlurredSprite(source, 4, 8);
    EXPECT_EQ(one, manager.GetBlurredSprite(source, 4, 8));
    // The copies are told apart by their settings too, not just by their source.
    EXPECT_NE(one, manager.GetBlurredSprite(source, 2, 8));
    // A fourth of 250 by 188, rounded down: 62 by 47.
    EXPECT_EQ(one->Part.Size(), (Vec2{62, 47}));
    // A weak pointer doesn't keep the sprite alive. It expires as soon as the last user lets go,
    // which shows that the manager holds no owning reference of its own.
    const std::weak_ptr<const Sprite> copy = one;
    one = nullptr;
    EXPECT_TRUE(copy.expired());
    EXPECT_EQ(manager.GetBlurredSprite(nullptr, 4, 8), nullptr);
}

TEST_F(EffectTest, ACardThatIsMostlyOutsideTakesNoTouches) {
    Show(R"(<DisableRaycastsWhenNotFullyOnScreen name="Card" anchor="left" size="100 100"/>)");
    // The card is 100 wide at the left edge. At -21 it shows 79 percent and lets touches through,
    // at -19 it shows 81 and catches them. The order makes it switch off and on more than once.
    const std::pair<float, bool> cases[] = {{-21, false}, {-19, true}, {-200, false}, {0, true}};
    for (const auto& [x, catches] : cases) {
        Page->GetObject().FindByName("Card")->Place().SetPosition({x, 0});
        Pass(0.01);
        EXPECT_EQ(Find<CanvasGroup>("Card").CatchesTouches(), catches) << x;
    }
}

TEST_F(EffectTest, ASpacerKeepsTheHeightOfItsMaster) {
    Show(R"(<Object size="400 400">
              <Column><Object name="Spacer" LayoutElement.least="10 0"/></Column>
              <Plate name="Master" size="200 90" LayoutElementHeightUpdater.slaveRectLayoutElement="#Spacer"
                     LayoutElementHeightUpdater.masterRect="#Master" LayoutElementHeightUpdater.verticalPadding="20"/></Object>)");
    for (const float height : {90.f, 130.f}) {
        Page->GetObject().FindByName("Master")->Place().SetHeight(height);
        Pass(0.1);
        // The padding of 20 is added to the master's height: 90 gives 110, and 130 gives 150. The
        // second round shows that later changes are followed as well.
        EXPECT_EQ(Page->GetObject().FindByName("Spacer")->Place().Size().Y, height + 20);
    }
}
