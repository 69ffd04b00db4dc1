#pragma once

#include "engine/Ui/Image.h"
#include "game/Screens/BaseScreen.h"
#include "game/Screens/Initial/ProgressLoaderHandler.h"

/// One look of the loading screen. Its object holds only this.
class InitialScreenStyle : public Component {
    COMPONENT(InitialScreenStyle, Component, backgrounPath, color, pivot)

public:
    std::string backgrounPath;  ///< a packaged picture
    Color color = Color::White;
    Vec2 pivot{0.5f, 0.5f};
};

/// The looks that belong to a style of the content.
class StylizedInitialScreenStyle : public Component {
    COMPONENT(StylizedInitialScreenStyle, Component, contentStyleId, backgroundStyles)

public:
    std::string contentStyleId;
    std::vector<Ref<InitialScreenStyle>> backgroundStyles;

    bool IsValid() const { return !contentStyleId.empty() && !backgroundStyles.empty(); }
};

/// Covers the start of the game, and hands over to the hub, or to the first questions for a new player.
class InitialScreen : public BaseScreen {
    COMPONENT(InitialScreen, BaseScreen, _progressLoaderHandler, _backgroundRoot, _background, _colorAcceptors,
              _styleSettings, _stylizedContentStyleSettings)

public:
    /// The style of the content as it was last time, since the save files aren't open yet; "" for none.
    static inline std::function<std::string()> FindAppliedStyle;

    /// Puts it over everything, right after the game's scene was built.
    static void Open();

protected:
    void OnCreate() override;
    void OnDestroy() override;

private:
    void ChooseBackground();
    bool TryApplyBackground(const InitialScreenStyle& style);
    void ShowNextScreen();
    Task<> TellIfStartFails();

    Ref<ProgressLoaderHandler> _progressLoaderHandler;
    Ref<Object> _backgroundRoot;
    Ref<Image> _background;
    std::vector<Ref<Graphic>> _colorAcceptors;
    std::vector<Ref<InitialScreenStyle>> _styleSettings;
    std::vector<Ref<StylizedInitialScreenStyle>> _stylizedContentStyleSettings;
};
